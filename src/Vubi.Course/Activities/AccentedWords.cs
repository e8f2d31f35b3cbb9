using Vubi.Runtime.Objects;

namespace Vubi.Course.Activities;

/// <summary>The first words with an accent: he shows it.</summary>
public abstract class AccentedWords : WordDirector
{
    /// <summary>Points at the accent of the first word.</summary>
    public SceneObject tilde = null!;

    protected override Steps Explain()
    {
        vubi.hablaRapido();
        PlaySingleVoice(Pick(comment, 0));
        yield return Seconds(2.5);
        tilde.SetActive(true);
        yield return Seconds(.2);
        tilde.SetActive(false);
        yield return Seconds(.2);
        tilde.SetActive(true);
        yield return Silence;
        tilde.SetActive(false);
    }
}
