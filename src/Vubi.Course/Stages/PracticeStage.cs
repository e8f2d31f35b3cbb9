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
        AddBook(canvas, director);
        // behind the tiles, which can still be read
        director.magicD1 = canvas.Add("Star2", Pages).Add(new ParticleSystem { Style = LetterTiles.Sparkles with { Burst = 70, Spread = 3.4f } });
        director.row = canvas.AddSyllables(Pages, syllables, 1010);
        director.progressBar = canvas.AddStars(new(Pages.X, 410), syllables.Count);
        (director.iconVoice, director.rec) = canvas.AddVoiceIcon(new(Pages.X, -395));
        if (place.Lesson is not (23 or 27))
            director.zoom = AddParty(canvas);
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
        .State(Closed("Flying", 1.3f).Turn("Closed", Keys((0, -40), (1.1f, 8), (1.3f, 0))))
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

    static void AddBook(SceneObject canvas, PracticeDirector director)
    {
        var pictures = canvas.Game.Pictures;
        director.Book = canvas.AddRoom("Book", new(1300, 420), pictures["kit/book-closed"].Size * 1.2f);
        var button = director.Book.Add<Button>(b => b.Interactable = false);
        director.Book.Add("Closed", o => o.AddImage("Picture", default, "kit/book-closed", pictures["kit/book-closed"].Size * 1.2f).CatchesTouches = false);
        director.Book.Add("Open", o => o.AddImage("Picture", default, "kit/book-open", pictures["kit/book-open"].Size * OpenSize).CatchesTouches = false);
        director.Book.AddHand(new(60, -90));
        director.Book.Add(new PathMover { Seconds = 1.2f, Soft = true, Waypoints = [new(new(1300, 420)), new(new(700, 330)), new(Pages)] });
        director.Book.Add<Animator>(a =>
        {
            a.Plan = [BookMoves];
            a.Bind("There", director.ControlBookIn);
            button.Clicked += () => a.Fire("Open");
        });
        button.Clicked += () =>
        {
            // the stars come where the bar of magic was
            canvas.Game.Instance<ProgressBar>()?.progressBarAnimator.SetActive(false);
            director.progressBar.Come();
        };
        button.Clicked += director.PlayInteractive1Part2;
        director.Book.SetActive(false);
    }

    /// <summary>A board that stands where the book was.</summary>
    static Animator AddAllSyllables(SceneObject canvas, IReadOnlyList<string> syllables) =>
        canvas.Add("Silabas", Pages).ComesAndGoes(inView: false, moving =>
        {
            moving.AddImage("Board", default, "kit/board", new(1120, 560));
            moving.AddText("First", new(0, 110), new(1000, 230), string.Join("  ", syllables.Take(3)), 175);
            moving.AddText("Last", new(0, -110), new(1000, 230), string.Join("  ", syllables.Skip(3)), 175);
        });

    /// <summary>Confetti over the whole screen.</summary>
    static SceneObject AddParty(SceneObject canvas) => canvas.Add("Zoom", new Vector2(0, 560), o =>
    {
        o.Add(new ParticleSystem
        {
            StartsItself = true,
            Style = new ParticleStyle { Pictures = ["flight/sparkle", "flight/heart", "kit/star"], Rate = 40, Duration = 2, Spread = 9, Direction = (250, 290), Speed = (2, 5), Gravity = 2, Life = (2, 3), Size = (.3f, .8f) },
        });
        o.SetActive(false);
    });
}
