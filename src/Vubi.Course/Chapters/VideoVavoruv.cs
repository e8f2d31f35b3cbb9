using Vubi.Course.Shell;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Chapters;

/// <summary>After the story the first chapter opens by itself.</summary>
public sealed class VideoVavoruv : Component
{
    /// <summary>How long the story is.</summary>
    public const float Seconds = 83;

    public LevelManager levelmanager = null!;

    protected override void OnStart() => VavoruvIntro();

    public void VavoruvIntro() => Run(Video());

    Steps Video()
    {
        Game.Preferences.Set("FadeVavoruv", 1);
        yield return Wait.Seconds(Seconds);
        levelmanager.L34();
    }
}
