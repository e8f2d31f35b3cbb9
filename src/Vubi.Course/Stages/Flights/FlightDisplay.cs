/*
 * Builds what a flight shows in front of the child: the joystick and, where the profile asks for
 * them, the bar of magic and a blush. The constructor makes everything in one go and keeps the
 * handles in properties. The bar is split: its pictures hang on a place in the world, its
 * ProgressBar on an object of the canvas. Joystick and bar pictures begin inactive, so the touch
 * controller and ProgressBar sit on other objects, which aren't switched off with them.
 */
using System.Numerics;
using Vubi.Course.Flight;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Scenes;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages.Flights;

/// <summary>What stands on the screen in a flight: the joystick, from lesson 19 on the bar of magic, and a blush when he bumps.</summary>
public sealed class FlightDisplay
{
    /// <summary>
    /// Full enough at the start that every child sees what a full bar does: half way, or, where powers lie in the way, soon
    /// after the star.
    /// </summary>
    const float FirstScore = .75f, FirstScoreWithPickups = .45f;

    const float JoystickSize = 270;

    /// <summary>
    /// The bar drops from 220 above its place, dips 14 below it at .5 seconds, just when Shown is
    /// raised, and rests from 1.1 on. The pulse of Again starts only from There, so it can't cut
    /// the entrance short.
    /// </summary>
    static readonly AnimatorLayer Entrance = new AnimatorLayer()
        .State(new Motion("Entrance", 1.2f).Event(.5f, "Shown").Move("", y: Keys((0, 220), (.5f, -14), (.8f, 5), (1.1f, 0))))
        .State(new Motion("Again", .6f).Scale("", Keys((0, 1), (.2f, 1.08f), (.6f, 1))))
        .State(new Motion("There", 1))
        .Then("Entrance", "There").On(ProgressBar.Entrance, "There", "Again").Then("Again", "There");

    /// <summary>
    /// At work the icon swings around 1.16 instead of 1, so it looks bigger as well as livelier.
    /// Out leads away only from There: an icon in its Action state needs StopAction first.
    /// </summary>
    static readonly AnimatorLayer Icon = new AnimatorLayer()
        .State(new Motion("Away", 1).Scale("", Still(0)))
        .State(new Motion("There", 2, loop: true).Scale("", Swing(.03f, 2, 1)))
        .State(new Motion(ProgressBar.Action, .5f, loop: true).Scale("", Swing(.14f, .5f, 1.16f)).Turn("", Swing(9, .5f)))
        .On(ProgressBar.In, "Away", "There", .25f)
        .On(ProgressBar.Action, "There", ProgressBar.Action, .1f)
        .On(ProgressBar.StopAction, ProgressBar.Action, "There", .2f)
        .On(ProgressBar.Out, "There", "Away", .25f);

    /// <summary>A moment's colour at the edges, no more.</summary>
    static readonly AnimatorLayer Blush = new AnimatorLayer()
        .State(new Motion("Calm", 1).Opacity("", Still(0)))
        .State(new Motion("Blush", .7f).Opacity("", Keys((0, 0), (.08f, .55f), (.7f, 0))))
        .On("Damage", "Calm", "Blush").Then("Blush", "Calm");

    /// <summary>
    /// The setup given to AddCanvas has to run before the constructor ends, since it fills the
    /// properties, among them Joystick and JoystickObject, which are declared as not null.
    /// </summary>
    public FlightDisplay(Scene scene, RunnerProfile profile)
    {
        Canvas = scene.AddCanvas("Canvas", canvas =>
        {
            if (profile.DamageFlash)
                Damage = AddBlush(canvas);
            if (profile.Bar)
                Bar = AddBar(canvas, profile.StarPickup ? FirstScoreWithPickups : FirstScore);
            (Joystick, JoystickObject) = AddJoystick(canvas);
        });
    }

    public SceneObject Canvas { get; }
    public SingleJoystick Joystick { get; private set; } = null!;

    /// <summary>Hidden until the child steers.</summary>
    public SceneObject JoystickObject { get; private set; } = null!;

    /// <summary>
    /// Null when the profile has no DamageFlash.
    /// </summary>
    public Animator? Damage { get; private set; }

    /// <summary>The place of the bar of magic. It is in the world, where he flies in front of it: behind it, his eyes wouldn't be seen.</summary>
    public SceneObject? Bar { get; private set; }

    /// <summary>
    /// It covers the whole view, so it must let touches through to the joystick.
    /// </summary>
    static Animator AddBlush(SceneObject canvas)
    {
        var image = canvas.AddImage("Damage", default, "flight/damage", DrawList.ViewSize);
        image.CatchesTouches = false;
        return image.Object.Add<Animator>(a => a.Plan = [Blush]);
    }

    static (SingleJoystick, SceneObject) AddJoystick(SceneObject canvas)
    {
        // Set inside the nested setup below and read after it, which works because Add runs its
        // setup before it returns.
        SingleJoystick joystick = null!;
        var all = canvas.Add("Joystick", o =>
        {
            o.Order = 20;
            // The base takes the touches; the knob, half as wide at 135, lets them through to it.
            var image = o.AddImage("Base", new(-760, -340), "kit/joystick-base", new(JoystickSize));
            image.Object.AddImage("Knob", default, "kit/joystick-knob", new(JoystickSize / 2)).CatchesTouches = false;
            joystick = image.Object.Add<SingleJoystick>(j => (j.Joystick, j.joy1) = (o, image));
            o.SetActive(false);
        });
        // On an object of its own, beside the joystick: under the hidden one it would be inactive
        // too and couldn't answer the first touch.
        canvas.Add("Touch").Add<SingleJoystickTouchController>(t => t.singleJoystick = joystick);
        return (joystick, all);
    }

    static SceneObject AddBar(SceneObject canvas, float score)
    {
        // Dividing place and scale by PixelsPerUnit lets all children keep canvas pixels though
        // they are in the world: an icon at -500 stands 500 / PixelsPerUnit units left of the
        // middle. The order puts the bar 10 behind the flyer.
        var place = canvas.Scene.Add("Bar", new Vector2(0, 470) / DrawList.PixelsPerUnit, o =>
            (o.Order, o.LocalScale) = (FlyerKit.Order - 10, new(1 / DrawList.PixelsPerUnit)));
        var hud = place.Add("ProgressBar", o => o.SetActive(false));
        // Back, fill and frame are added in the order in which they lie on each other.
        var back = Show(hud, "Back", "kit/bar-back");
        var fill = Show(hud, "Fill", "kit/bar-fill");
        Show(hud, "Frame", "kit/bar-frame");
        var moves = hud.Add<Animator>(a => a.Plan = [Entrance]);
        // The field names mislead here: progressBarAnimator takes the object with the pictures,
        // and progressBarHud takes its Animator.
        canvas.Add("ProgressBarControl").Add<ProgressBar>(b =>
        {
            b.score = score;
            // Not interactable, so a finger on the bar can't change the score.
            b.slider = back.Object.Add<Slider>(s => (s.Interactable, s.Fill) = (false, fill));
            (b.progressBarAnimator, b.progressBarHud) = (hud, moves);
            // Both handlers hang on the one Shown event, so neither is called by it before the bar
            // has come down.
            moves.Bind("Shown", b.lerpFill);
            moves.Bind("Shown", b.EntradaProgressBarHud);
            (b.magnetic, b.particle) = (AddIcon(hud, "kit/bar-magnet"), AddIcon(hud, "kit/bar-star"));
            (b.fire, b.ghost) = (AddIcon(hud, "kit/bar-fire"), AddIcon(hud, "kit/bar-ghost"));
            b.particulaMagnetic = AddGlow(hud, Kit.Sea);
            b.particulaParticle = AddGlow(hud, Kit.Sun);
            b.particulaFire = AddGlow(hud, Kit.Coral);
            b.particulaGhost = AddGlow(hud, Kit.Sky);
            b.particulasFill = hud.Add("Filling").Add(new ParticleSystem { Around = hud, Style = Sparkles.Taken });
            b.particulasLoseIre = hud.Add("Loss", new Vector2(300, 0)).Add(new ParticleSystem { Around = hud, Style = Sparkles.Lost });
        });
        return place;
    }

    static Image Show(SceneObject parent, string name, string picture)
    {
        var image = parent.AddImage(name, default, picture);
        image.CatchesTouches = false;
        return image;
    }

    /// <summary>
    /// The four icons share one place at the left of the bar. Each starts in Away with scale 0, so
    /// they don't cover each other until more than one is called in.
    /// </summary>
    static Animator AddIcon(SceneObject hud, string picture)
    {
        var icon = Show(hud, picture, picture);
        icon.Object.LocalPosition = new(-500, 0);
        return icon.Object.Add<Animator>(a => a.Plan = [Icon]);
    }

    /// <summary>
    /// Sibling index 0 puts the glow before the pictures of the bar, and so behind them and the
    /// icon at the same place.
    /// </summary>
    static ParticleSystem AddGlow(SceneObject hud, Color color) => hud.Add("Glow", new(-500, 0), o => o.SiblingIndex = 0)
        .Add(new ParticleSystem
        {
            Around = hud,
            Style = new ParticleStyle { Pictures = ["flight/sparkle"], Colors = [color], Rate = 14, Spread = .5f, Life = (.5f, 1), Speed = (.6f, 1.4f), Size = (.4f, .9f) },
        });
}
