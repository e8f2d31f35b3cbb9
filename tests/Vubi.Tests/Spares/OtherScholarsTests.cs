/*
 * Steers several player components over a small floor and checks their jumps and stops by where
 * the body ends up. OnFloor builds the game with the component under test, gives it the parts its
 * type needs and lets the test change its settings before the first frame. The tests press keys or
 * call the button methods, let time pass and compare positions.
 */
using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Course.LessonServices;
using Vubi.Course.Spares;
using Vubi.Runtime.Input;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Sound;
using Vubi.Tests.Host;

namespace Vubi.Tests.Spares;

/// <summary>The ways of steering Vavoruv that no chapter uses yet: on a bare floor that ends at x = 5.</summary>
public class OtherScholarsTests
{
    static (TestGame Game, T Scholar) OnFloor<T>(float height = .1f, Action<T>? setup = null) where T : Component, new()
    {
        // Filled while the scene is being built, which has happened by the time the game is
        // returned.
        T made = null!;
        var game = new TestGame(scene =>
        {
            // The middle lies at y = -1 and the height is 2, so the top of the floor is at y = 0.
            scene.Add("Floor", new Vector2(0, -1), o =>
            {
                o.Layer = Scholar.GroundLayer;
                o.Add<BoxCollider>(c => c.Size = new(10, 2));
            });
            scene.Add("Vavoruv", new Vector2(0, height), o =>
            {
                o.Tag = Scholar.Player;
                o.Add<Body>(b => b.Gravity = 24);
                // The box is 1.7 high and moved up by half of that, so the object's position is at
                // its feet: standing on the floor means y = 0.
                o.Add<BoxCollider>(c => (c.Size, c.Offset) = (new(.7f, 1.7f), new(0, .85f)));
                made = o.Add<T>();
                // A Walker gets its feet, figure and step sound as children; other components have
                // to bring what they need through setup.
                if (made is Walker walker)
                {
                    walker.groundCheck = o.Add("Feet");
                    walker.animator = o.Add("Figure").AddVavoruv();
                    walker.footSource = o.Add("Steps").Add<SoundSource>();
                }
                if (made is CircleScholar scholar)
                    scholar.botones = true;
                // Comes last, so a test can overrule what was set above.
                setup?.Invoke(made);
            });
        });
        return (game, made);
    }

    [Fact]
    public void A_jump_asked_for_in_the_air_is_made_on_landing()
    {
        var (game, scholar) = OnFloor<VavoruvL34>(height: 1);
        // After .05 seconds of falling from 1 the scholar is only about .03 lower, so the button
        // is surely pressed in the air.
        game.Play(.05);
        scholar.PointerDownSalto();
        // The button is never let go here. Landing alone has to set off the jump, which .2 seconds
        // later is more than 1 high.
        game.PlayUntil(() => scholar.isGrounded, 1);
        game.Play(.2);
        Assert.True(scholar.Object.Position.Y > 1);
    }

    [Fact]
    public void Or_only_while_its_button_is_held()
    {
        var (game, scholar) = OnFloor<Vavoruv_PlayerControllerL36New>(height: 1);
        game.Play(.05);
        scholar.PointerDownSalto();
        // Let go before landing, so the wish is forgotten and the scholar stays on the floor.
        scholar.PointerUpSalto();
        game.PlayUntil(() => scholar.isGrounded, 1);
        game.Play(.2);
        Assert.Equal(0, scholar.Object.Position.Y, .1f);
    }

    [Fact]
    public void Whoever_has_just_run_off_the_edge_can_still_jump()
    {
        var (game, player) = OnFloor<PlayerController>(setup: p =>
        {
            (p.speed, p.jumpForce, p.groundCheckRadius, p.whatIsGround) = (6, 10, .2f, 1 << Scholar.GroundLayer);
            // The object's own position serves as the feet, because the box stands on it.
            p.groundCheck = p.Object;
        });
        game.Hold(Key.Right);
        // The floor ends at 5. From 5.3 a radius of .2 reaches back only to 5.1, so the check no
        // longer finds ground and the jump must come from the time allowed after leaving it.
        game.PlayUntil(() => player.Object.Position.X > 5.3f, 3);
        game.Hold(Key.Space);
        game.Play(.2);
        Assert.True(player.Object.Position.Y > .5f);
    }

    /// <summary>As far as it was asked to and not a hair further.</summary>
    [Fact]
    public void One_stops_dead_when_the_key_is_let_go()
    {
        var (game, player) = OnFloor<PlatformerController>(setup: p => p.groundLayer = 1 << Scholar.GroundLayer);
        game.Hold(Key.Right);
        game.Play(.5);
        game.LetGo(Key.Right);
        var stop = player.Object.Position.X;
        game.Play(.5);
        // Half a second of running takes it 2 to 3 units; after that it may slide no more than
        // .05.
        Assert.InRange(stop, 2, 3);
        Assert.Equal(stop, player.Object.Position.X, .05f);
        game.Hold(Key.Space);
        game.Play(.2);
        Assert.True(player.Object.Position.Y > 1);
    }

    [Fact]
    public void One_jumps_only_once_until_it_lands()
    {
        var (game, player) = OnFloor<Vavoruv_PlayerController>();
        // Time to fall the .1 from the starting height and stand before the first press.
        game.Play(.3);
        for (var i = 0; i < 3; i++)
        {
            game.Hold(Key.Space);
            game.Play(.1);
            game.LetGo(Key.Space);
        }
        // Three presses within .3 seconds: one jump reaches at least 1, while a further jump in
        // the air would carry it past 2.2.
        Assert.InRange(player.Object.Position.Y, 1, 2.2f);
    }
}
