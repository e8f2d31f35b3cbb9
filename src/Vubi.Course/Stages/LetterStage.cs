/*
 * Builds the whole scene of one letter-presentation activity and fills the fields that its
 * director later works with. Build puts the director into the scene first, then records its
 * voices, lays the guide's path and draws the canvas, since each of these steps reads or sets
 * something on the director. During play the path drives the activity: its waypoints call methods
 * of the director, and its end loads the next activity. The boards are placed by arithmetic around
 * one middle point, with limits that keep them clear of the guide and the pause button.
 */
using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Lessons;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages;

/// <summary>The stage of a lesson's first activity: the guide at the left, large, and the letters beside him.</summary>
public static class LetterStage
{
    const string Activity = "letter-presentation";

    /// <summary>The middle of the letters, in pixels of the screen.</summary>
    static readonly Vector2 Letters = new(330, -30);

    /// <summary>Where two boards above the letters meet, seen from there.</summary>
    const float Seam = -180;

    /// <summary>So far to the right a board may reach, seen from there; then comes the pause button.</summary>
    const float Edge = 450;

    /// <summary>So wide a board may be beside the guide.</summary>
    const float Widest = 1060;

    /// <summary>
    /// A copy of the tiles' sparkles with a bigger, longer burst: 70 particles instead of 26, and
    /// three times the spread. Pictures, gravity and size still come from LetterTiles.Sparkles, so
    /// a change there shows here too.
    /// </summary>
    static readonly ParticleStyle Magic = LetterTiles.Sparkles with { Burst = 70, Spread = 3.6f, Speed = (3, 6), Life = (.9f, 1.8f) };

    public static void Build(Scene scene, LessonScene place)
    {
        scene.AddStage(place.Book);
        var director = Directors.Of<LetterPresentation>(place);
        scene.Add("SoundManager", o =>
        {
            director.timeLapseVoice = .5f;
            o.Add(director);
            Record(director, place.Lesson);
            director.AddSounds(place.Landscape);
            director.jingleSource = o.AddSource("Jingle", Volumes.Of(scene.Game).Music);
        });
        var levels = scene.AddLevels();
        AddGuide(scene, director, place, levels);
        scene.AddCanvas("Canvas", canvas =>
        {
            AddLetters(canvas, director, place.Lesson);
            AddProgress(canvas, director);
            // Only this director gets the help button. AddGuide makes the same type test to let
            // the guide call Vavoruv on his way, so the two tests must stay alike.
            if (director is SoundManagerL1D1R1 first)
                AddHelp(canvas, first);
            // The sources are read at this moment, so each must be set by now; one that is
            // assigned later would play on through a pause.
            canvas.AddPause(levels, place.Book, director.voiceSource, director.efxSource, director.musicSource, director.jingleSource!);
        });
    }

    // ---- what is heard

    static void Record(LetterPresentation director, int lesson)
    {
        var game = director.Game;
        director.intro = game.Record(Activity, "intro", lesson);
        director.opening = game.Record(Activity, "opening", lesson);
        director.between = game.Record(Activity, "between", lesson);
        director.closing = game.Record(Activity, "closing", lesson);
        director.RecordSyllables(CourseBook.Of(game).Texts.Letters(lesson).Items);
    }

    // ---- what is seen

    static void AddGuide(Scene scene, LetterPresentation director, LessonScene place, LevelManager levels)
    {
        // He starts at the same point as the first waypoint, left of the picture, so that he
        // doesn't jump when the path begins.
        var path = scene.AddGuide(director, new(-13, 1.5f));
        path.Waypoints =
        [
            // he takes a breath on the way, and speaks as soon as he is there
            new Waypoint(new(-13, 1.5f)).Calling(director.vubi.lateral).Calling(director.voiceParte1),
            new Waypoint(new(-5.9f, -.7f)) { Halts = true }.Calling(director.vubi.frontal),
            director is SoundManagerL1D1R1 first
                ? new Waypoint(new(-5.7f, .4f)) { HaltSeconds = 1.2f }.Calling(director.vubi.frontal).Calling(first.Vavoruv)
                : new(new(-5.7f, .6f)),
            new Waypoint(new(-5.6f, -.9f)) { Halts = true }.Calling(director.vubi.frontal).Calling(director.ParteInteractiva),
            new(new(0, -.4f)),
            new(new(13, 1.5f)),
        ];
        // Follows the last waypoint, far to the right, so the next activity loads only after he
        // has walked off.
        path.Ended += () => levels.ALoadLevel(place.Next.Name);
    }

    static void AddLetters(SceneObject canvas, LetterPresentation director, int lesson)
    {
        // The same items that Record hands to RecordSyllables, so sounds and tiles agree. There
        // must be at least one, for Max throws on an empty list. Items of up to two characters are
        // drawn at 1.3, which gives a step of 366 * 1.3 + 20 = 495.8; longer ones at 1, with a
        // step of 386.
        var items = CourseBook.Of(canvas.Game).Texts.Letters(lesson).Items;
        var scale = items.Max(item => item.Length) > 2 ? 1 : 1.3f;
        var step = LetterTiles.Size * scale + 20;
        // from behind the tiles, so that the letters stay readable
        director.magicD1 = canvas.Add("Magic", Letters).Add(new ParticleSystem { Style = Magic });
        // Row and boards share this parent, so their positions count from the middle of the
        // letters. Besides the director's own boards there is one named Learned, which shows all
        // the items with spaces between them.
        canvas.Add("Letters", Letters, place =>
        {
            director.row = place.AddRow(items, scale, step, director.InView);
            director.row.Staying = director.Staying;
            foreach (var board in director.Boards.Append(new(LetterPresentation.Learned, string.Join(' ', items), Spot.Middle)))
                director.boards.Add(board.Name, AddBoard(place, director, board, scale, step));
        });
    }

    /// <summary>
    /// A single letter beside the guide becomes a tile, half a step from the middle, so that a left
    /// and a right one stand as neighbours in a row do. Everything else becomes a reading board,
    /// and only those go into director.readings.
    /// </summary>
    static Animator AddBoard(SceneObject place, LetterPresentation director, LetterBoard board, float scale, float step)
    {
        // Relies on the order of the enum: each spot from Above onwards counts as above the
        // letters.
        var above = board.Spot >= Spot.Above;
        if (!above && board.Letters.Length == 1)
            return place.AddTile(board.Name, new(board.Spot switch { Spot.Left => -step / 2, Spot.Right => step / 2, _ => 0 }, 0),
                [board.Letters], board.InView, scale).Object.Get<Animator>();
        // drawn larger than shown, for its pegs are made for a whole sentence
        var size = above || !board.Letters.Contains(' ')
            ? new Vector2(Math.Max(460, 260 + board.Letters.Sum(letter => letter == ' ' ? 60 : 130)), 420)
            : new Vector2(1280, 760);
        // Shrinks a board only where .8 would make it wider than Widest. Eight letters give a
        // width of 260 + 8 * 130 = 1300 and keep .8; nine give 1430 and shrink to about .74.
        var scaleOfBoard = above ? .56f : Math.Min(.8f, Widest / size.X);
        var beside = size.X / 2 * scaleOfBoard + 20;
        // A middle board moves left only if it would pass Edge. A sentence is 1280 * .8 = 1024
        // wide, so beside is 532 and x is 450 - 532 = -82, which leaves its right side 20 short of
        // Edge.
        var x = board.Spot switch
        {
            Spot.Left => -beside,
            Spot.Right => beside,
            Spot.AboveLeft => Seam - beside,
            Spot.AboveRight => Seam + beside,
            _ => Math.Min(0, Edge - beside),
        };
        var reading = place.AddReadingBoard(board.Name, new(x, above ? 392 : 0), size, ReadingText.Parse(board.Letters), 290, board.InView);
        reading.Object.LocalScale = new(scaleOfBoard);
        director.readings.Add(reading);
        return reading.Animator;
    }

    /// <summary>Vavoruv explains how the letters light up; he can be asked again.</summary>
    static void AddHelp(SceneObject canvas, SoundManagerL1D1R1 director)
    {
        var tutorials = canvas.AddTutorials(1);
        var button = canvas.AddButton("Vavoruv", new(-850, -430), "kit/button-grape", scale: .8f, clicked: tutorials.tutorial_1).Object;
        button.Add("Portrait", new Vector2(0, -108), o =>
        {
            o.LocalScale = new(.68f);
            o.AddFigure("vavoruv/front");
            foreach (var part in o.AllBelow<Sprite>())
                part.Visible &= part.Picture!.Part is not ("leg-left" or "leg-right" or "arm-left" or "arm-right" or "body" or "satchel");
        });
        // Hidden from the start; the director holds the button and can bring it into view.
        button.SetActive(false);
        director.button_Vavoruv = button;
    }

    static void AddProgress(SceneObject canvas, LetterPresentation director)
    {
        var bar = canvas.Add("ProgressBar", new Vector2(Letters.X, -500), o => o.LocalScale = new(.75f));
        director.progresBar = bar.ComesAndGoes(true, moving =>
        {
            moving.AddImage("Back", default, "kit/bar-back");
            director.progress = moving.AddImage("Fill", default, "kit/bar-fill");
            director.progress.FillAmount = 0;
            moving.AddImage("Frame", default, "kit/bar-frame");
        });
    }
}
