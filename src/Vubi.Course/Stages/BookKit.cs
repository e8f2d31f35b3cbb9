/*
 * Builds the two books of a flight and the motions they go through. AddFarBook makes the small one
 * that plays in the distance; AddBook makes the real one, hidden, and hands it to the director.
 * When the real book's animator enters Coming, its event puts the book where the far one is, hides
 * that one and calls ControlBookIn. A press on the book then opens it and starts the director's
 * next part. AddFarBook has to come first, as AddBook needs its result.
 */
using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Flight;
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Paths;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>The book in the middle of a flight: it is seen from afar, comes, waits to be pressed, and opens.</summary>
public static class BookKit
{
    /// <summary>
    /// FarSize ties the two books together: the far picture is drawn at 1.2 * .45 of its size, and
    /// the real one, drawn at 1.2, starts Flying at scale .45. Both are .54 of the picture, so the
    /// change from one to the other doesn't show.
    /// </summary>
    const float OpenSize = 1.25f, FarSize = .45f;

    /// <summary>
    /// No transition leads to Coming, so it can only be where the plan begins. Out leads to
    /// Leaving, but the rule for Gone keeps a book that has left where it is; Leaving begins with
    /// the open book in full view and would show it again.
    /// </summary>
    static readonly AnimatorLayer BookMoves = new AnimatorLayer()
        .State(Closed("Coming").Event(0, "There"))
        .State(Closed("Flying", 1.3f).Scale("Closed", Keys((0, FarSize), (1, 1))).Turn("Closed", Keys((0, 0), (.4f, -20), (1.1f, 8), (1.3f, 0))))
        // it hops, and a hand shows what to do
        .State(Closed("Waiting", 2.2f, loop: true)
            .Move("Closed", y: Keys((0, 0), (.1f, 0), (.32f, 40), (.54f, 0), (.62f, 0), (.8f, 22), (.98f, 0)))
            .Opacity("Hand", Still(1)))
        .State(new Motion("Opening", .5f).Opacity("Closed", Keys((0, 1), (.12f, 0))).Opacity("Hand", Still(0))
            .Opacity("Open", Keys((0, 0), (.1f, 1))).Scale("Open", Spring(.45f, 1, .5f)))
        .State(new Motion("Reading", 1).Opacity("Closed", Still(0)).Opacity("Hand", Still(0)).Opacity("Open", Still(1)))
        .State(new Motion("Leaving", .8f).Opacity("Closed", Still(0)).Opacity("Open", Keys((.6f, 1), (.8f, 0)))
            .Scale("Open", Keys((0, 1), (.15f, 1.06f), (.8f, .1f))).Move("Open", y: Keys((.15f, 0), (.8f, 500))).Turn("Open", Keys((.15f, 0), (.8f, -90))))
        .State(new Motion("Gone", 1).Opacity("Closed", Still(0)).Opacity("Open", Still(0)))
        .On("In", "Flying").Then("Flying", "Waiting").On("Open", "Opening").Then("Opening", "Reading").On("Out", "Leaving").On("Out", "Gone", "Gone").Then("Leaving", "Gone");

    /// <summary>
    /// Sets the opacity of all three parts, so that a state made with it doesn't depend on what was
    /// seen before. Waiting shows the hand again on top of this.
    /// </summary>
    static Motion Closed(string name, float length = 1, bool loop = false) =>
        new Motion(name, length, loop).Opacity("Closed", Still(1)).Opacity("Open", Still(0)).Opacity("Hand", Still(0));

    /// <summary>He tells about a book, and there it is: it comes flying, and plays in the distance until he has told all.</summary>
    static readonly AnimatorLayer FarMoves = new AnimatorLayer()
        .State(new Motion("Coming", 3).Move("Far", Keys((0, 700), (3, 0)), Keys((0, 120), (1.5f, -60), (3, 0))).Scale("Far", Keys((0, .5f), (3, 1))).Turn("Far", Keys((0, -20), (3, 0))))
        .State(new Motion("Playing", 4, loop: true).Move("Far", Swing(-70, 4), Swing(35, 2)).Turn("Far", Swing(10, 4)))
        .Then("Coming", "Playing");

    /// <summary>Hidden until he begins to tell.</summary>
    public static SceneObject AddFarBook(this SceneObject canvas) => canvas.Add("FarBook", new Vector2(520, 270), place =>
    {
        // FarMoves moves this child, not its place, so its keys count from the place: Coming ends
        // at (0, 0), which is the place itself.
        place.Add("Far", far =>
        {
            far.Add(new ParticleSystem { StartsItself = true, Style = LetterTiles.Sparkles with { Burst = 0, Rate = 9, Speed = (.2f, 1), Spread = .6f } });
            far.AddImage("Picture", default, "kit/book-closed", canvas.Game.Pictures["kit/book-closed"].Size * 1.2f * FarSize).CatchesTouches = false;
        });
        place.Add<Animator>(a => a.Plan = [FarMoves]);
        place.SetActive(false);
    });

    /// <param name="pages">The middle of the open book.</param>
    /// <param name="far">It comes from where this one is.</param>
    public static void AddBook(this SceneObject canvas, Vector2 pages, BookDirector director, SceneObject far)
    {
        var pictures = canvas.Game.Pictures;
        director.Book = canvas.AddRoom("Book", pages, pictures["kit/book-closed"].Size * 1.2f);
        var button = director.Book.Add<Button>(b => b.Interactable = false);
        // The pictures let touches through to the button, which sits on Book itself.
        director.Book.Add("Closed", o => o.AddImage("Picture", default, "kit/book-closed", pictures["kit/book-closed"].Size * 1.2f).CatchesTouches = false);
        director.Book.Add("Open", o => o.AddImage("Picture", default, "kit/book-open", pictures["kit/book-open"].Size * OpenSize).CatchesTouches = false);
        director.Book.AddHand(new(60, -90));
        // The 1.2 seconds fit within the 1.3 of the Flying motion; change the two together, or
        // Waiting may begin with the book still on its way.
        var flight = director.Book.Add(new PathMover { Seconds = 1.2f, Soft = true, Waypoints = [new(new(700, 160)), new(pages)] });
        director.Book.Add<Animator>(a =>
        {
            a.Plan = [BookMoves];
            a.Bind("There", () =>
            {
                // Far swings about within its place, so its own position is read, and before
                // ControlBookIn, which would otherwise find the book somewhere else.
                director.Book.Position = far.Child("Far")!.Position;
                far.SetActive(false);
                director.ControlBookIn();
            });
            button.Clicked += () =>
            {
                // a quick child touches it while it is still flying
                flight.Stop();
                // Comes after the stop, as a running flight would carry the book off again.
                // Wherever it was touched, it opens at the middle of the pages.
                director.Book.Position = pages;
                a.Fire("Open");
            };
        });
        button.Clicked += () =>
        {
            director.PlaySingleFx(canvas.Game.Sounds["effects/open-book"]);
            // the stars come where the bar of magic was
            canvas.Game.Instance<ProgressBar>()?.progressBarAnimator.SetActive(false);
            director.progressBar.Come();
        };
        // Handlers run in the order they are added: the book is opening and the stars are called
        // before the director goes on.
        button.Clicked += director.PlayInteractive1Part2;
        director.touch = canvas.Game.Record("book", "touch", director.Place.Lesson);
        director.Book.SetActive(false);
    }
}
