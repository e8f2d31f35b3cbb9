/*
 * Checks how presses, drags and clicks find their way from a finger to a button, and what stops
 * them on the way. Most tests build a small menu through Menu, whose button writes what it hears
 * into a shared list, and then compare the list's order. A change to the menu is passed in as an
 * action that runs while the scene is built, after the button exists. The two tables of such
 * changes hold opposite cases: those that must block a press, with the reason expected, and those
 * that must let it through.
 */
using System.Numerics;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Tests.Host;

namespace Vubi.Tests.Interface;

public class ControlTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so the list starts empty each
    /// time.
    /// </summary>
    readonly List<string> heard = [];

    /// <summary>A menu with one button that tells what it hears.</summary>
    TestGame Menu(Action<SceneObject>? andThen = null) => new(scene => scene.AddCanvas("Menu", menu =>
    {
        var button = menu.AddButton("Jugar", new(300, -100), "kit/button-leaf", "kit/icon-play", clicked: () => heard.Add("click"));
        button.Pressed += _ => heard.Add("down");
        button.Dragged += _ => heard.Add("drag");
        button.Exited += _ => heard.Add("exit");
        button.Released += _ => heard.Add("up");
        andThen?.Invoke(menu);
    }));

    [Fact]
    public void A_click_reaches_every_binding_even_after_one_that_fails()
    {
        // This handler is bound after the menu's own "click" and before "second click", so the
        // exception falls between the two that must be heard.
        using var game = Menu(menu => menu.Child("Jugar")!.Get<Button>().Clicked += () => throw new InvalidOperationException("a slip"));
        game.See("Jugar").Get<Button>().Clicked += () => heard.Add("second click");
        // Must come before the press, because the log is checked after each frame; Dispose then
        // fails if the error never came.
        game.ExpectError("a slip");

        game.Press("Jugar");

        Assert.Equal(["down", "up", "click", "second click"], heard);
    }

    /// <summary>
    /// Both buttons write "click", so 1 means that only the first tap counted. The second tap is
    /// swallowed 0.2 s after the first one ends and accepted after 0.6 s.
    /// </summary>
    [Theory]
    [InlineData(0.2, 1)]
    [InlineData(0.6, 2)]
    public void The_second_of_two_quick_taps_doesnt_reach_what_the_first_brought_up(double pause, int clicks)
    {
        using var game = Menu(menu =>
        {
            // Lies 10 pixels beside the first button, so a child's second tap would land on it.
            var next = menu.AddButton("Seguir", new(310, -100), "kit/button-coral", clicked: () => heard.Add("click"));
            next.Object.SetActive(false);
            menu.Child("Jugar")!.Get<Button>().Clicked += () => next.Object.SetActive(true);
        });
        game.Press("Jugar", seconds: 0.05);
        game.Play(pause);
        game.Press("Seguir", seconds: 0.05);
        Assert.Equal(clicks, heard.Count("click".Equals));
    }

    [Fact]
    public void A_finger_that_slides_off_still_belongs_to_the_button_but_clicks_nothing()
    {
        using var game = Menu(menu => menu.AddButton("Salir", new(0, -100), "kit/button-coral", clicked: () => heard.Add("wrong")));

        game.Hold("Jugar");
        // At 60 frames a second or fewer the whole way fits into one frame, which gives exactly
        // one "drag". The finger ends on the other button, which would write "wrong" if it took
        // the click.
        game.MoveTo(new(0, -100), seconds: 1 / 60.0);
        game.LetGo();

        Assert.Equal(["down", "drag", "exit", "up"], heard);
    }

    /// <summary>
    /// The last three cover the button from the same canvas, from a canvas added later, and from
    /// one that is first among its siblings but has the higher Order, which therefore must outweigh
    /// sibling position.
    /// </summary>
    public static readonly TheoryData<string, Action<SceneObject>> Unreachable = new()
    {
        { "hidden", menu => menu.Child("Jugar")!.SetActive(false) },
        { "hidden", menu => menu.SetActive(false) },
        { "hidden", menu => menu.Child("Jugar")!.Get<Button>().Enabled = false },
        { "disabled", menu => menu.Child("Jugar")!.Get<Button>().Interactable = false },
        { "off the screen", menu => menu.LocalPosition = new(800, 0) },
        { "covered by Scene/Panel", menu => menu.AddImage("Panel", new(200, 0), "kit/panel") },
        { "covered by Scene/Panel", menu => menu.Scene.Add("Behind", o => o.IsCanvas = true).AddImage("Panel", new(200, 0), "kit/panel") },
        { "covered by Scene/Panel", menu => menu.Scene.AddCanvas("Behind", o => (o.Order, o.SiblingIndex) = (1, 0)).AddImage("Panel", new(200, 0), "kit/panel") },
    };

    [Theory]
    [MemberData(nameof(Unreachable))]
    public void What_a_child_cant_reach_cant_be_pressed(string reason, Action<SceneObject> change)
    {
        using var game = Menu(change);

        Assert.Contains(reason, Assert.ThrowsAny<Exception>(() => game.Press("Jugar")).Message);
        // Press failed before any finger went down, so this touch is free to begin. It goes
        // straight to the button's usual place, past the check for reach, and must still wake
        // nothing.
        game.Touch(new(300, -100));
        game.LetGo();
        Assert.Empty(heard);
    }

    /// <summary>
    /// The first four lay a full-size panel over the button that is transparent, vanished, deaf to
    /// touches or ordered behind. The last has no panel: it shifts, flips, shrinks and turns the
    /// menu, so the button must be found through its parent's transform.
    /// </summary>
    public static readonly TheoryData<Action<SceneObject>> NotInTheWay = new()
    {
        menu => menu.AddImage("Faded", Vector2.Zero, "kit/panel", new(1920, 1080)).Color = new(0, 0, 0, 0),
        menu => menu.AddImage("Vanished", Vector2.Zero, "kit/panel", new(1920, 1080)).Object.Opacity = 0,
        menu => menu.AddImage("Sparkle", Vector2.Zero, "kit/panel", new(1920, 1080)).CatchesTouches = false,
        menu => menu.AddImage("Background", Vector2.Zero, "kit/panel", new(1920, 1080)).Object.Order = -1,
        menu => (menu.LocalPosition, menu.LocalScale, menu.LocalRotation) = (new(100, 50), new(-0.5f), 30),
    };

    [Theory]
    [MemberData(nameof(NotInTheWay))]
    public void What_covers_nothing_lets_the_finger_through(Action<SceneObject> change)
    {
        using var game = Menu(change);
        game.Press("Jugar");
        Assert.Contains("click", heard);
    }

    [Fact]
    public void Hiding_a_control_ends_its_press_without_a_word()
    {
        using var game = Menu();

        game.Hold("Jugar");
        game.See("Menu").SetActive(false);
        game.PlayFrame();
        // See finds only active objects, so the hidden menu has to be fetched as the scene's root.
        game.Game.Scenes.Find("Scene")!.Roots[0].SetActive(true);
        game.LetGo();
        // The finger was still down when the menu came back, yet lifting it brings no "up": the
        // press ended with the hiding.
        Assert.Equal(["down"], heard);

        game.Press("Jugar");
        Assert.Equal(["down", "down", "up", "click"], heard);
    }

    [Fact]
    public void A_button_can_be_let_go_by_code_once_and_not_while_it_is_hidden()
    {
        using var game = Menu();
        var button = game.See("Jugar").Get<Button>();

        game.Hold("Jugar");
        button.Release();
        game.LetGo();
        // Release by code gives "up" without a click, and the real lift afterwards adds nothing.
        Assert.Equal(["down", "up"], heard);

        button.Object.SetActive(false);
        button.Release();
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void A_button_in_the_world_is_pressed_where_the_camera_shows_it()
    {
        var clicks = 0;
        using var game = new TestGame(scene => scene.Add("Sign", new(20, 3), sign =>
        {
            sign.Add<Rect>(r => r.Size = new(2, 1));
            sign.Add<Button>(b => b.Clicked += () => clicks++);
        }));
        Assert.Contains("off the screen", Assert.ThrowsAny<Exception>(() => game.Press("Sign")).Message);

        game.Game.View = new(18, 3);
        // With the view at (18, 3) and 108 pixels to a unit, this is the world point (20.9, 3.4),
        // just inside the sign, which reaches from 19 to 21 across and from 2.5 to 3.5 up.
        game.Touch(new(2.9f * 108, 0.4f * 108));
        game.LetGo();

        Assert.Equal(1, clicks);
    }
}
