using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Lessons;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages;

/// <summary>Days 2 and 3, activity 1: the guide at the left, and beside him first the syllables and then the words or sentences.</summary>
public static class ReadingStage
{
    /// <summary>The middle of all that is read, in pixels of the screen.</summary>
    static readonly Vector2 Middle = new(300, -50);

    static readonly Vector2 WordBoard = new(1250, 520), SentenceBoard = new(1250, 740);

    /// <summary>Comes from behind the letters, so that they stay readable, and flies out all around the widest board.</summary>
    static readonly ParticleStyle AroundBoard = LetterTiles.Sparkles with { Burst = 110, Spread = 5.6f, Speed = (3, 6), Life = (.9f, 1.8f) };

    public static void Build(Scene scene, LessonScene place)
    {
        scene.AddStage(place.Book);
        var director = Directors.Of<ReadingDirector>(place);
        scene.Add("SoundManager", o =>
        {
            o.Add(director);
            director.AddSounds(place.Landscape);
            Record(director);
        });
        var levels = scene.AddLevels();
        AddGuide(scene, director, levels);
        scene.AddCanvas("Canvas", canvas =>
        {
            director.magicD1 = canvas.Add("Magic", Middle).Add(new ParticleSystem { Style = AroundBoard });
            director.row = canvas.AddSyllables(Middle, SyllableKit.Syllables(CourseBook.Of(scene.Game).Texts.Letters(place.Lesson)), 1150, director.InView);
            director.row.Staying = director.Staying;
            var size = place.Day == 2 ? WordBoard : SentenceBoard;
            director.board = canvas.AddReadingBoard("Board", Middle, size, director.texts[0].Text);
            if (director is AccentedWords accented)
                accented.tilde = AddTilde(director.board);
            foreach (var board in director.Boards)
            {
                var reading = canvas.AddReadingBoard(board.Name, Middle, size, ReadingText.Parse(board.Letters));
                director.boards.Add(board.Name, reading.Animator);
                director.readings.Add(reading);
            }
            director.boton = canvas.AddBegin(Middle, director.FunParteInteractiva2);
            canvas.AddPause(levels, place.Book, director.voiceSource, director.efxSource, director.musicSource);
        });
    }

    static void Record(ReadingDirector director)
    {
        var (game, place) = (director.Game, director.Place);
        var activity = place.Day == 2 ? "word-reading" : "sentence-reading";
        director.intro = game.Record(activity, "intro", place.Lesson);
        director.task = game.Record(activity, "task", place.Lesson);
        director.lead = game.Record(activity, "lead", place.Lesson);
        director.comment = game.Record(activity, "comment", place.Lesson);
        director.closing = game.Record(activity, "closing", place.Lesson);
        if (place.Day == 2)
            director.praise = game.Record(activity, "praise", place.Lesson);

        var texts = CourseBook.Of(game).Texts;
        director.RecordSyllables(SyllableKit.Syllables(texts.Letters(place.Lesson)));
        director.texts = place.Day == 2 ? texts.Words(place.Lesson) : texts.Sentences(place.Lesson);
        // long ones: each is put together while the one before it sounds
        director.oraciones = [.. director.texts.Select(text => game.Record(
            text.Text.Spoken, Narration.Script(text.Text, text.Listen, director.timeLapseVoice), text.Listen.Seconds(director.timeLapseVoice), ahead: false))];
    }

    /// <summary>An arrow, hidden at first, whose tip is at the accent of the first word.</summary>
    static SceneObject AddTilde(ReadingBoard board)
    {
        var tilde = board.Letters.Object.AddImage("Tilde", board.Letters.PlaceOf(board.Letters.Value.IndexOf('´')) + new Vector2(0, 135), "kit/arrow").Object;
        tilde.Hops().SetActive(false);
        return tilde;
    }

    /// <summary>He flies in and greets the child on his way, and leaves when all is read.</summary>
    static void AddGuide(Scene scene, ReadingDirector director, LevelManager levels)
    {
        var path = scene.AddGuide(director, new(-13, 1.5f));
        path.Waypoints =
        [
            new Waypoint(new(-13, 1.5f)).Calling(director.vubi.lateral).Calling(director.FunParteInicial),
            new Waypoint(new(-6.1f, -.7f)) { Halts = true }.Calling(director.vubi.frontal),
            new(new(-5.9f, .6f)),
            new Waypoint(new(-6.2f, -.9f)) { Halts = true }.Calling(director.vubi.frontal).Calling(director.FunParteInteractiva1),
            new(new(0, -.4f)),
            new(new(13, 1.5f)),
        ];
        path.Ended += () => levels.ALoadLevel(director.Place.Next.Name);
    }
}
