/*
 * Builds a small scene with a button, a hidden panel and looping sounds, calls Pause directly and
 * reads back the time scale, the active flags and the sounds. Begin fills the fields while the
 * game is being constructed, so a test has to call it before it touches them. xUnit makes a new
 * instance for each test, so sources starts empty every time. The last test goes through a lesson
 * by pressing its buttons instead.
 */
using Vubi.Course.LessonServices;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;
using Vubi.Tests.Host;

namespace Vubi.Tests.LessonServices;

public class PauseTests
{
    readonly List<SoundSource> sources = [];
    SceneObject button = null!, panel = null!;
    Pause pause = null!;

    TestGame Begin(int sounds) => new(scene =>
    {
        button = scene.Add("Button");
        panel = scene.Add("Panel", o => o.SetActive(false));
        for (var i = 0; i < sounds; i++)
            sources.Add(scene.Add("Source").Add<SoundSource>(s => (s.Clip, s.Loop, s.PlaysWhenEnabled) = (new Clip("", 44100), true, true)));
        // The spread copies the list as it stands now, so the sources have to be added before this
        // line.
        pause = scene.Add("Pause").Add(new Pause { pauseButton = button, pausePanel = panel, audioSource = [.. sources] });
    });

    [Fact]
    public void One_resume_ends_any_number_of_pauses()
    {
        using var game = Begin(2);
        pause.OnPause();
        pause.OnPause();
        Assert.Equal((0, true, false), (game.Game.Time.Scale, panel.Active, button.Active));
        Assert.All(sources, s => Assert.True(s.Paused));
        pause.OnUnPause();
        Assert.Equal((1, false, true), (game.Game.Time.Scale, panel.Active, button.Active));
        Assert.All(sources, s => Assert.True(s.Playing));
    }

    [Fact]
    public void A_tutorials_pause_leaves_panel_and_button_as_they_are()
    {
        using var game = Begin(1);
        pause.OnPauseTutorial();
        Assert.Equal((0, false, true), (game.Game.Time.Scale, panel.Active, button.Active));
    }

    [Theory]
    [InlineData(2)]
    [InlineData(5)]
    public void A_power_ups_pause_lets_the_first_four_sound_on(int sounds)
    {
        using var game = Begin(sounds);
        // The sources play from the start, so they are paused first; whatever plays afterwards was
        // resumed by OnPausePowerUp. With 5 sources Math.Min gives 4, so one has to stay paused.
        foreach (var source in sources)
            source.Pause();
        pause.OnPausePowerUp();
        Assert.Equal(0, game.Game.Time.Scale);
        Assert.Equal(Math.Min(sounds, 4), sources.Count(s => s.Playing));
    }

    [Fact]
    public void A_child_pauses_a_lesson_goes_on_and_leaves_for_the_map()
    {
        using var game = CourseGame.Open("L8D1R1");
        game.Play(5);
        game.Press("PauseButton");
        var place = game.See("Vubi").Position;
        game.Play(20);
        Assert.Equal(place, game.See("Vubi").Position);
        game.Press("Resume");
        game.Play(1);
        Assert.Equal(1, game.Game.Time.Scale);
        game.Press("PauseButton");
        // Exit is pressed while time stands still, so the map shows whether leaving sets the scale
        // back to 1.
        game.Press("Exit");
        game.Arrive("L2_Map");
        Assert.Equal(1, game.Game.Time.Scale);
    }
}
