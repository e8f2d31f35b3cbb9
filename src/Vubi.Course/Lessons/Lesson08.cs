using Vubi.Course.Activities;
using Vubi.Runtime.Animation;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 8: b.</summary>
public sealed class SoundManagerL8D1R1 : LetterPresentation;

public sealed class SoundManagerL8D1R2 : PracticeDirector
{
    protected override double BookWait => 1;

    /// <summary>The stars fly ahead to the book.</summary>
    protected override Steps Introduce()
    {
        yield return Run(base.Introduce());
        progressBar.Object.SetActive(true);
        progressBar.Object.Get<Animator>().Fire("OUT");
    }
}

public sealed class SoundManagerL8D1R3 : SpeakingDirector;
