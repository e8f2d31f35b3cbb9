using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Stages;

/// <summary>The pause button of every activity, and what it opens.</summary>
public static class PauseKit
{
    /// <param name="sources">The voices and musics that a pause holds; never the child's own take.</param>
    public static Pause AddPause(this SceneObject canvas, LevelManager levels, int book, params SoundSource[] sources)
    {
        return canvas.Add("Pause", o => o.Add<Pause>(pause =>
        {
            pause.audioSource = sources;
            pause.pauseButton = canvas.AddRoundButton("PauseButton", new(860, 440), "sky", "pause", 130, pause.OnPause).Object;
            pause.pausePanel = canvas.AddPanel("PausePanel", new(900, 560), "Pausa", sheet =>
            {
                sheet.AddRoundButton("Exit", new(-210, -30), "grape", "home", 220, () =>
                {
                    // the way to the map passes in the game's time
                    pause.OnUnPause();
                    levels.ALoadLevel(LessonScene.MapOf(book));
                });
                sheet.AddRoundButton("Resume", new(170, -30), "leaf", "play", 330, pause.OnUnPause).Object.Hops();
            });
        })).Get<Pause>();
    }
}
