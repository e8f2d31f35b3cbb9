/*
 * Checks the camera's timed operations as the course's scenes use them: the sliding look-ahead,
 * the delayed change of following, and the zone that plays a cinematic. The first two tests share
 * a scene with a camera rig and a setup object that acts on it; the third builds its own with
 * physics bodies. All of them let game time pass and then read the rig or the game's view.
 */
using Vubi.Course.LessonServices;
using Vubi.Course.Spares;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Tests.Host;

namespace Vubi.Tests.LessonServices;

public class CameraOperationsTests
{
    /// <summary>
    /// Filled while the scene is built, which is finished by the time Begin returns.
    /// </summary>
    CameraRig rig = null!;

    TestGame Begin() => new(scene =>
    {
        rig = scene.Add("Camera").Add<CameraRig>();
        scene.Add("Setup").Add<MyKamvoSetup>();
    });

    [Fact]
    public void The_look_ahead_slides_for_a_second_and_stops_a_hair_short()
    {
        using var game = Begin();
        rig.OffsetX = 2;
        rig.lerpSetOffSetx(0, 4.5f);
        // The slide begins at its first argument at once, whatever the offset was before.
        Assert.Equal(0, rig.OffsetX);
        game.Play(.5);
        game.Game.Time.Scale = 0;
        game.PlayFrame();
        var held = rig.OffsetX;
        // Half a second is half of the slide, so about 4.5 / 2 = 2.25.
        Assert.InRange(held, 2, 2.5f);
        // With the time scale at 0 these 3 s pass only in real time, and the slide must wait.
        game.Play(3);
        Assert.Equal(held, rig.OffsetX);
        game.Game.Time.Scale = 1;
        game.Play(1);
        Assert.InRange(rig.OffsetX, 4.42f, 4.5f);

        game.Game.Instance<MyKamvoSetup>()!.SetOffSetReset();
        Assert.Equal(0, rig.OffsetX);
    }

    [Fact]
    public void It_follows_at_once_after_its_seconds_whatever_was_set_meanwhile()
    {
        using var game = Begin();
        rig.CameraFollowYSetup(2);
        game.Play(1);
        // Despite its name this sets HorizontalFollowSmoothness. It holds at 1.9 s, and is
        // overwritten with 0 once the 2 s given above are over.
        rig.FollowYSmootness(.8f);
        game.Play(.9);
        Assert.Equal(.8f, rig.HorizontalFollowSmoothness);
        game.Play(.2);
        Assert.Equal(0, rig.HorizontalFollowSmoothness);
    }

    [Fact]
    public void A_zone_shows_its_place_each_time_that_Vavoruv_walks_in()
    {
        SceneObject walker = null!;
        using var game = new TestGame(scene =>
        {
            scene.Add("Camera").Add<CameraRig>();
            scene.Add("Zone", new(5, 0), o =>
            {
                o.Add(new BoxCollider { Size = new(1, 1), IsTrigger = true });
                o.Add(new ActivadorCinematica1 { cinematics = o.Add(new Cinematic { Stops = { (new(0, 9), 0, 1) }, ReturnSeconds = 0 }) });
            });
            walker = scene.Add("Riri", o =>
            {
                o.Add(new Body { Kind = BodyKind.Kinematic });
                o.Add(new BoxCollider { Size = new(1, 1) });
            });
        });
        // Walks the same body into the zone under the given name, looks whether the view has risen
        // towards the stop at height 9, then takes the body out and gives the camera 2 s to come
        // back. Leaving matters: the next call must be a fresh entry.
        bool Shows(string name)
        {
            walker.Name = name;
            walker.Position = new(5, 0);
            game.Play(.2);
            var shown = game.Game.View.Y > 8;
            walker.Position = default;
            game.Play(2);
            return shown;
        }
        Assert.False(Shows("Riri"));
        Assert.True(Shows("Vavoruv"));
        Assert.True(Shows("Vavoruv"));
    }
}
