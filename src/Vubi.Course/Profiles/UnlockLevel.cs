using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Profiles;

/// <summary>For teachers: once both hidden places have been held, a third child starts at a given point of the course.</summary>
public sealed class UnlockLevel : Component
{
    public SocialScript socialScript = null!;
    public SoundSource enabledhack = null!;

    /// <summary>Finished lessons, and progress.</summary>
    public int levelStat, level;

    /// <summary>The two places. It happens once, while <see cref="x"/> is true.</summary>
    public bool a, b, x = true;

    protected override void OnFrame()
    {
        if (!a || !b || !x)
            return;
        x = false;
        // any child can hold a finger there
        if (!socialScript.IsFree(2))
            return;
        socialScript.clearkeyperfil3();
        Game.Preferences.Set("Player3LevelStat", levelStat);
        Game.Preferences.Set("Player3Level", level);
        socialScript.Refresh();
        enabledhack.Play();
    }
}
