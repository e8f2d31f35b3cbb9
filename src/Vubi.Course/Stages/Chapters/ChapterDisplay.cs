/*
 * Builds a chapter's screen display and hands its pieces to the director. AddDisplay makes the two
 * rows, the frame and an empty joystick; AddWalkButtons fills that joystick, so it must come
 * later. Row makes the plan of a row and AddRow its pictures, and the two meet only through names
 * such as Leaf1. After that, triggers fired on the animators decide what is seen.
 */
using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Input;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages.Chapters;

/// <summary>What stands on the screen in a chapter: the walk buttons, the leaves found, and how many of its three pages are read.</summary>
static class ChapterDisplay
{
    const int Leaves = 4, Pages = 3;

    /// <summary>A frame as of a picture book, until the child knows its way.</summary>
    static readonly AnimatorLayer Frame = new AnimatorLayer()
        .State(new Motion("There", 1))
        .State(new Motion("Leaving", .8f).Scale("Frame", Keys((0, 1), (.8f, 1.15f))).Opacity("Frame", Keys((0, 1), (.8f, 0))))
        .State(new Motion("Gone", 1).Opacity("Frame", Still(0)))
        .On("Salida", "There", "Leaving").Then("Leaving", "Gone");

    /// <summary>
    /// Each trigger names a total, not a step: Trozo3 shows leaves 1 to 3, whatever was shown
    /// before. TrozoReinicio empties the row.
    /// </summary>
    static readonly AnimatorLayer LeafRow = Row("Leaf", Leaves, (row, leaf) => row.On($"Trozo{leaf}", $"{leaf}")).On("TrozoReinicio", "0");

    /// <summary>What is bound to it happens when the third page is read.</summary>
    public const string Complete = "Complete";

    /// <summary>
    /// R1Out fills one page, R2Out two, and Final all three, as page 3 is no longer below Pages.
    /// </summary>
    static readonly AnimatorLayer PageRow = Row("Page", Pages, (row, page) => row.On(page < Pages ? $"R{page}Out" : "Final", $"{page}"))
        .Elsewhere("R1").Elsewhere("R2").Elsewhere("R3");

    /// <summary>A row of places, filled from the left; the last one filled springs up.</summary>
    static AnimatorLayer Row(string part, int count, Action<AnimatorLayer, int> ways)
    {
        var row = new AnimatorLayer();
        // Makes one state more than there are places: four leaves give "0" to "4", and "0" is the
        // empty row.
        for (var filled = 0; filled <= count; filled++)
        {
            var motion = new Motion($"{filled}", 1);
            // Each state sets all places, also the hidden ones, so the row can go from any state
            // to any other, even back to "0".
            for (var i = 1; i <= count; i++)
                motion.Opacity($"{part}{i}", Still(i <= filled ? 1 : 0));
            // Only the full row has this event. The leaf row gets it as well, with its fourth
            // leaf, but on its own animator.
            if (filled == count)
                motion.Event(0, Complete);
            // State "0" has no last place to spring up; a part such as Leaf0 doesn't exist.
            row.State(filled == 0 ? motion : motion.Scale($"{part}{filled}", Spring(2.2f, 1, .6f)));
        }
        for (var filled = 1; filled <= count; filled++)
            ways(row, filled);
        return row;
    }

    public static void AddDisplay(this SceneObject canvas, ChapterDirector director, string leaf)
    {
        director.trozosHUD = AddRow(canvas, "Leaves", new(-850, 455), "Leaf", Leaves, leaf, leaf, 88, LeafRow);
        director.trozosHUDGO = director.trozosHUD.Object;
        director.trozosHUDGO.SetActive(false);
        // Three places 110 apart, from -110 to 110, so the row has its middle at 0.
        director.vavoruvProgressHUD = AddRow(canvas, "Pages", new(-110, 465), "Page", Pages, "kit/star-chapter", "kit/star-chapter-closed", 110, PageRow);
        // Hidden as a whole, with the buttons and hints that AddWalkButtons puts in it.
        director.joystick = canvas.Add("Joystick", o => o.SetActive(false));
        director.zoomTrigerInicial = AddFrame(canvas);
    }

    /// <summary>
    /// The part must be the same word that Row was given for this plan, and the count the same too,
    /// or the plan names pictures that aren't there.
    /// </summary>
    static Animator AddRow(SceneObject canvas, string name, Vector2 at, string part, int count, string picture, string closed, float size, AnimatorLayer plan) =>
        canvas.Add(name, at, row =>
        {
            for (var i = 1; i <= count; i++)
            {
                var place = new Vector2((i - 1) * size, 0);
                // Marks a place not yet filled. Leaves have no closed picture of their own, so the
                // same one is used at .35 opacity; pages have one, shown in full.
                var empty = row.AddImage("Empty", place, closed, new(size * .9f));
                (empty.Color, empty.CatchesTouches) = (empty.Color.WithAlpha(closed == picture ? .35f : 1), false);
                row.AddImage($"{part}{i}", place, picture, new(size)).CatchesTouches = false;
            }
            row.Add<Animator>(a => a.Plan = [plan]);
        }).Get<Animator>();

    static Animator AddFrame(SceneObject canvas) => canvas.Add("Zoom", o =>
    {
        var frame = o.AddImage("Frame", default, "kit/book-frame", DrawList.ViewSize);
        // The frame is as large as the view and would otherwise take the touches meant for what
        // lies under it.
        frame.CatchesTouches = false;
        o.Add<Animator>(a => a.Plan = [Frame]);
    }).Get<Animator>();

    /// <summary>For a finger, and the arrow keys press them as well.</summary>
    public static void AddWalkButtons(this ChapterDirector director, Scholar scholar)
    {
        var wayOn = director.joystick.Add<WayOn>(w => w.scholar = scholar);
        Button Add(string name, Vector2 at, float size, string color, string icon, Key[] keys, Action pressed, Action? released = null)
        {
            // The size becomes a scale, with 200 as 1: 210 gives 1.05 and 250 gives 1.25.
            var button = director.joystick.AddButton(name, at, "kit/button-" + color, "kit/icon-" + icon, size / 200);
            button.Pressed += _ => pressed();
            button.Released += _ => released?.Invoke();
            button.Object.Add(new PressedByKey { Keys = keys });
            if (name != "Left")
            {
                // Above the button's edge by 100: for Right, 105 + 100 puts it at -400 + 205 =
                // -195. Left gets no hint.
                var hint = director.joystick.Add("Hint", at + new Vector2(0, size / 2 + 100));
                hint.Hops().AddImage("Arrow", default, "kit/arrow", new(100, 130)).CatchesTouches = false;
                button.Pressed += _ => hint.SetActive(false);
                wayOn.hints.Add(hint);
            }
            return button;
        }
        scholar.buttonIzq = Add("Left", new(-800, -400), 210, "sea", "back", [Key.Left, Key.A], scholar.PointerDownAtras, scholar.PointerUpAtras);
        scholar.buttonDer = Add("Right", new(-550, -400), 210, "sea", "next", [Key.Right, Key.D], scholar.PointerDownAdelante, scholar.PointerUpAdelante);
        // Has to stay the last button with a hint, because the Jumped handler hides hints[^1] and
        // means this one. Without a release action, letting go does nothing.
        Add("Jump", new(790, -385), 250, "sun", "jump", [Key.Up, Key.W], scholar.Salta);
        // the space key needs no button
        scholar.Jumped += () => wayOn.hints[^1].SetActive(false);
    }
}
