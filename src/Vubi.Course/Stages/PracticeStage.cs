using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Flight;
using Vubi.Course.Lessons;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Course.Stages.Flights;
using Vubi.Course.Texts;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Scenes;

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
        var levels = scene.AddLevels();
        flight.Left += () => levels.ALoadLevel(place.Next.Name);

        Record(director, place);
        var canvas = flight.Display.Canvas;
        var syllables = SyllableKit.Syllables(CourseBook.Of(game).Texts.Letters(place.Lesson));
        var far = canvas.AddFarBook();
        flight.AtBook += () => far.SetActive(true);
        canvas.AddBook(Pages, director, far);
        director.magicD1 = canvas.AddMagic(Pages);
        director.row = canvas.AddSyllables(Pages, syllables, 1010);
        director.progressBar = canvas.AddStars(new(Pages.X, 410), syllables.Count);
        (director.iconVoice, director.rec) = canvas.AddVoiceIcon(new(Pages.X, -395));
        if (place.Lesson is not (23 or 27))
            director.zoom = canvas.AddParty("Zoom");
        canvas.AddPause(levels, place.Book, director.voiceSource, director.musicSource, director.musicPowerUpSource, director.powerUpSource, director.musicSource2!);
        switch (director)
        {
            case SoundManagerL1D1R2 first:
                first.ireIntro = AddFirstSpark(scene);
                first.tutorial_Video = place.Lesson == 1;
                if (first.tutorial_Video)
                    canvas.AddTutorials(2, 3);
                break;
            case SoundManagerL26D1R2 ch:
                ch.Silabas = canvas.AddSyllableBoard(Pages, syllables);
                break;
        }
    }

    static void Record(PracticeDirector director, LessonScene place)
    {
        var (game, lesson) = (director.Game, place.Lesson);
        director.musicSource.Clip = game.Sounds["music/" + place.Landscape];
        // the last two have the country's music alone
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
        director.letters = [.. shown.Select((syllable, i) => game.Record(syllable, SyllableKit.Said(syllable), director.lights[i].Seconds()))];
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
}
