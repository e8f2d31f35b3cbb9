/*
 * Checks the fade controller in two respects: which of several controllers the game hands out as
 * its instance, and how its two methods move the camera's animator from state to state.
 */
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Sound;
using Vubi.Tests.Host;

namespace Vubi.Tests.LessonServices;

public class FadeTests
{
    [Fact]
    public void The_first_fade_controller_stays_until_its_scene_goes()
    {
        void Scene(Vubi.Runtime.Scenes.Scene scene)
        {
            scene.Add("First").Add<FadeController>();
            scene.Add("Second").Add<FadeController>();
        }
        // Both scenes have the same two controllers, so the scene's name in Where tells whose is
        // meant.
        using var game = new TestGame(new Dictionary<string, Action<Vubi.Runtime.Scenes.Scene>> { ["A"] = Scene, ["B"] = Scene });
        Assert.Equal("A/First", game.Game.Instance<FadeController>()!.Object.Where);
        // The scene is unloaded and a frame passes before B opens, so A's controller is gone when
        // B's are made and B's first can take its place.
        game.Game.Scenes.Unload(game.Game.Scenes.Find("A")!);
        game.PlayFrame();
        game.Open("B");
        Assert.Equal("B/First", game.Game.Instance<FadeController>()!.Object.Where);
    }

    [Fact]
    public void The_picture_fades_at_the_cameras_animator()
    {
        FadeController fade = null!;
        // The animator has only two states, and each is reached by one trigger, so the state shows
        // which trigger the controller fired.
        using var game = new TestGame(scene => fade = scene.Add("Fade").Add(new FadeController
        {
            cameraAnimation = scene.Add("Camera").Add<Animator>(a => a.Plan =
                [new AnimatorLayer().State(new Motion("Open", 1)).State(new Motion("Dark", 1)).On("FadeIn", "Dark").On("FadeOut", "Open")]),
        }));
        fade.fadein();
        // The trigger takes effect as the game advances, so a frame must pass before the state is
        // read.
        game.PlayFrame();
        Assert.Equal("Dark", fade.cameraAnimation.State);
        fade.fadeout();
        game.PlayFrame();
        Assert.Equal("Open", fade.cameraAnimation.State);
    }
}
