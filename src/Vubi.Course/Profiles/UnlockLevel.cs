using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Profiles;

/// <summary>For teachers: once both hidden places have been held, the third child starts anew at a given point of the course.</summary>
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
        socialScript.clearkeyperfil3();
        Game.Preferences.Set("Player3LevelStat", levelStat);
        Game.Preferences.Set("Player3Level", level);
        socialScript.Refresh();
        enabledhack.Play();
    }
}
