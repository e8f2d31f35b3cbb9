using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Flight;
using Vubi.Course.LessonServices;
using Vubi.Course.Lessons;
using Vubi.Course.Shell;
using Vubi.Course.Stages.Flights;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Scenes;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>Day 1, activity 2: a flight to a book. It opens, and its pages show the syllables.</summary>
public static class PracticeStage
{
    const string Activity = "letter-practice";

    /// <summary>The middle of the open book, and how far the camera turns to it, so that the guide stands beside it.</summary>
    static readonly Vector2 Pages = new(280, 20);
    const float Turn = 3.4f;

    public static void Build(Scene scene, LessonScene place)
    {
        var game = scene.Game;
        var director = Directors.Of<PracticeDirector>(place);
        director.Lesson = place.Lesson;
        director.timeLapseVoice = .5f;
        scene.Add("SoundManager").Add(director);

        var flight = new FlightStage(scene, place, director);
        flight.AtBook += director.PlayInteractive1Part1;
        flight.AtBook += () => flight.Camera.lerpSetOffSetx(0, Turn);
        flight.Left += () => game.Objects.Find<LevelManager>()!.ALoadLevel((place with { Activity = 3 }).Name);

        Record(director, place);
        var canvas = flight.Display.Canvas;
        var syllables = SyllableKit.Syllables(CourseBook.Of(game).Texts.Letters(place.Lesson));
        var far = AddFarBook(canvas);
        flight.AtBook += () => far.SetActive(true);
        AddBook(canvas, director, far);
        // behind the tiles, which can still be read
        director.magicD1 = canvas.Add("Star2", Pages).Add(new ParticleSystem { Style = LetterTiles.Sparkles with { Burst = 70, Spread = 3.4f } });
        director.row = canvas.AddSyllables(Pages, syllables, 1010);
        director.progressBar = canvas.AddStars(new(Pages.X, 410), syllables.Count);
        (director.iconVoice, director.rec) = canvas.AddVoiceIcon(new(Pages.X, -395));
        if (place.Lesson is not (23 or 27))
            director.zoom = canvas.AddParty("Zoom");
        canvas.AddPause(place.Book, director.voiceSource, director.musicSource, director.musicPowerUpSource, director.powerUpSource);
        switch (director)
        {
            case SoundManagerL1D1R2 first:
                first.ireIntro = AddFirstSpark(scene);
                first.tutorial_Video = place.Lesson == 1;
                if (first.tutorial_Video)
                    canvas.AddTutorials(2, 3);
                break;
            case SoundManagerL26D1R2 dragons:
                (dragons.parte1, dragons.SpawnPoint3) = (flight.Course, flight.Dragons!.SpawnPoint3);
                flight.AtBook += dragons.destroyParte1;
                dragons.Silabas = AddAllSyllables(canvas, syllables);
                break;
        }
    }

    static void Record(PracticeDirector director, LessonScene place)
    {
        var (game, lesson) = (director.Game, place.Lesson);
        director.musicSource.Clip = game.Sounds["music/" + place.Landscape];
        // where the sky is the country, it has its wind already
        if (lesson < 32)
            (director.musicSource2!.Clip, director.musicSource2.Volume) = (game.Sounds["music/breeze"], .5f);
        director.Ire_magia = game.Sounds["effects/magic"];
        director.recAndPlay = game.Sounds["effects/listen"];
        director.parteInicial = game.Record(Activity, "intro", lesson);
        director.steering = lesson is 22 or 24 ? game.Record(Activity, "steering", lesson) : [];
        director.book = game.Record(Activity, "book", lesson);
        director.aciertos = game.Record(Activity, "praise", lesson);
        director.between = lesson == 17 ? game.Record(Activity, "between", lesson) : [];
        director.closing = game.Record(Activity, "closing", lesson);

        var letters = CourseBook.Of(game).Texts.Letters(lesson);
        var shown = SyllableKit.Syllables(letters);
        director.lights = [.. shown.Select(SyllableKit.Lights)];
        director.letters = [.. shown.Select((syllable, i) => game.Record(letters.Items[i], SyllableKit.Said(syllable, letters.Items[i]), director.lights[i].Seconds))];
    }

    /// <summary>Larger than the others, and right in front of him: he takes it as he sets off.</summary>
    static SceneObject AddFirstSpark(Scene scene) => scene.Add("IreIntro", new Vector2(3.2f, 0), o =>
    {
        o.Tag = Runner.Spark;
        o.LocalScale = new(2);
        o.Add("Look", look => look.PopsUp()).Add<Sprite>().Picture = scene.Game.Pictures["flight/spark"];
        o.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (.4f, true));
        o.SetActive(false);
    });

    // ---- the book

    const float OpenSize = 1.25f;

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
        .On("In", "Flying").Then("Flying", "Waiting").On("Open", "Opening").Then("Opening", "Reading").On("Out", "Leaving").Then("Leaving", "Gone");

    static Motion Closed(string name, float length = 1, bool loop = false) =>
        new Motion(name, length, loop).Opacity("Closed", Still(1)).Opacity("Open", Still(0)).Opacity("Hand", Still(0));

    /// <summary>He tells about a book, and there it is: it comes flying, and plays in the distance until he has told all.</summary>
    static readonly AnimatorLayer FarMoves = new AnimatorLayer()
        .State(new Motion("Coming", 3).Move("Far", Keys((0, 700), (3, 0)), Keys((0, 120), (1.5f, -60), (3, 0))).Scale("Far", Keys((0, .5f), (3, 1))).Turn("Far", Keys((0, -20), (3, 0))))
        .State(new Motion("Playing", 4, loop: true).Move("Far", Swing(-70, 4), Swing(35, 2)).Turn("Far", Swing(10, 4)))
        .Then("Coming", "Playing");

    const float FarSize = .45f;

    static SceneObject AddFarBook(SceneObject canvas) => canvas.Add("FarBook", new Vector2(520, 270), place =>
    {
        place.Add("Far", far =>
        {
            far.Add(new ParticleSystem { StartsItself = true, Style = LetterTiles.Sparkles with { Burst = 0, Rate = 9, Speed = (.2f, 1), Spread = .6f } });
            far.AddImage("Picture", default, "kit/book-closed", canvas.Game.Pictures["kit/book-closed"].Size * 1.2f * FarSize).CatchesTouches = false;
        });
        place.Add<Animator>(a => a.Plan = [FarMoves]);
        place.SetActive(false);
    });

    static void AddBook(SceneObject canvas, PracticeDirector director, SceneObject far)
    {
        var pictures = canvas.Game.Pictures;
        director.Book = canvas.AddRoom("Book", Pages, pictures["kit/book-closed"].Size * 1.2f);
        var button = director.Book.Add<Button>(b => b.Interactable = false);
        director.Book.Add("Closed", o => o.AddImage("Picture", default, "kit/book-closed", pictures["kit/book-closed"].Size * 1.2f).CatchesTouches = false);
        director.Book.Add("Open", o => o.AddImage("Picture", default, "kit/book-open", pictures["kit/book-open"].Size * OpenSize).CatchesTouches = false);
        director.Book.AddHand(new(60, -90));
        director.Book.Add(new PathMover { Seconds = 1.2f, Soft = true, Waypoints = [new(new(700, 160)), new(Pages)] });
        director.Book.Add<Animator>(a =>
        {
            a.Plan = [BookMoves];
            a.Bind("There", () =>
            {
                director.Book.Position = far.Child("Far")!.Position;
                far.SetActive(false);
                director.ControlBookIn();
            });
            button.Clicked += () => a.Fire("Open");
        });
        button.Clicked += () =>
        {
            director.PlaySingleFx(canvas.Game.Sounds["effects/open-book"]);
            // the stars come where the bar of magic was
            canvas.Game.Instance<ProgressBar>()?.progressBarAnimator.SetActive(false);
            director.progressBar.Come();
        };
        button.Clicked += director.PlayInteractive1Part2;
        director.Book.SetActive(false);
    }

    // ---- the board with all syllables, where the book was

    /// <summary>Seconds until he says the first syllable on it, and from one to the next.</summary>
    const float FirstSaid = 3, EachSaid = 3;

    static Animator AddAllSyllables(SceneObject canvas, IReadOnlyList<string> syllables) => canvas.Add("Silabas", Pages, place =>
    {
        var reading = new Motion("Reading", 22).Opacity("Board", Still(1)).Scale("Board", Spring(.3f, 1, .5f));
        place.Add("Board", board =>
        {
            board.AddImage("Paper", default, "kit/board", new(1180, 560));
            for (var i = 0; i < syllables.Count; i++)
            {
                var (name, said) = ($"Syllable{i + 1}", FirstSaid + i * EachSaid);
                board.AddText(name, i < 3 ? new((i - 1) * 330, 105) : new((i - 3.5f) * 330, -105), new(320, 200), syllables[i], 165);
                reading.Tint(name, t => t >= said && t < said + EachSaid ? LetterTiles.Joined : Text.Ink)
                    .Scale(name, Keys((said, 1), (said + .2f, 1.2f), (said + .5f, 1.1f), (said + EachSaid - .3f, 1.1f), (said + EachSaid, 1)));
            }
        });
        place.Add<Animator>(a => a.Plan =
        [
            new AnimatorLayer()
                .State(new Motion("Away", 1).Opacity("Board", Still(0))).State(reading)
                .State(new Motion("Leaving", .35f).Opacity("Board", Keys((.15f, 1), (.35f, 0))).Scale("Board", Keys((0, 1), (.1f, 1.08f), (.35f, .2f))))
                .On("In", "Reading").On("Out", "Leaving").Then("Leaving", "Away"),
        ]);
    }).Get<Animator>();
}
