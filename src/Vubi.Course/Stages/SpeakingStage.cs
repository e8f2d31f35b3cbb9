using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Lessons;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Scenes;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>Day 1, activity 3: the guide listens on one side, the tiles and the microphone stand on the other.</summary>
public static class SpeakingStage
{
    const string Activity = "letter-speaking";

    static readonly Vector2 GuidePlace = new(-6, -.7f), Middle = new(310, 60);

    static readonly AnimatorLayer Rays = new AnimatorLayer().State(new Motion("Turning", 24, loop: true).Turn("", t => t * -15));

    /// <summary>The small stars have run together when it appears.</summary>
    static readonly AnimatorLayer DayStar = new AnimatorLayer().State(
        new Motion("DayStar", 2).Scale("Star", t => Spring(0, 1, .5f)(t - .5f)).Scale("Rays", t => Spring(0, 1, .6f)(t - .7f)).Event(.5f, "Shines"));

    public static void Build(Scene scene, LessonScene place)
    {
        var director = Directors.Of<SpeakingDirector>(place);
        director.Place = place;
        director.levelmanager = scene.AddLevels();
        scene.AddStage(place.Book);
        scene.Add("SoundManager", o =>
        {
            o.Add(director);
            AddSounds(director, place);
        });
        AddGuide(scene, director);
        scene.AddCanvas("Canvas", canvas =>
        {
            AddDayStar(canvas, director);
            var syllables = SyllableKit.Syllables(CourseBook.Of(scene.Game).Texts.Letters(place.Lesson));
            director.Syllables = syllables.Count;
            director.magicD1 = canvas.AddMagic(Middle);
            director.row = canvas.AddSyllables(Middle, syllables, 1100);
            director.progressBar = canvas.AddStars(new(Middle.X, 420), syllables.Count);
            (director.iconVoice, director.rec) = canvas.AddVoiceIcon(new(Middle.X, -330));
            AddBegin(canvas, director);
            canvas.AddPause(director.levelmanager, place.Book, director.voiceSource, director.musicSource);
            if (place.Lesson is >= 2 and <= 6)
                canvas.AddFade();
        });
    }

    static void AddSounds(SpeakingDirector director, LessonScene place)
    {
        var game = director.Game;
        director.AddSounds(place.Landscape);
        director.jingleSource = director.Object.AddSource("Jingle", Volumes.Of(game).Effects);
        director.jingleSource.Volume = .7f;
        director.recAndPlay = game.Sounds["effects/listen"];
        director.estrella = game.Sounds["effects/star"];
        director.terminarRound = game.Sounds["effects/end-of-round"];
        director.DialogoInicial = game.Record(Activity, "intro", place.Lesson);
        director.Aciertos = game.Record(Activity, "praise", place.Lesson);
        director.DialogoFinal = game.Record(Activity, "closing", place.Lesson);
    }

    /// <summary>He flies in, and the activity begins with him. When he has told what to do, he makes room for it.</summary>
    static void AddGuide(Scene scene, SpeakingDirector director)
    {
        scene.AddGuide(director, new(-12, 2)).Waypoints =
        [
            new Waypoint(new(-12, 2)).Calling(director.Dialogo_Inicial),
            new(new(-4, .2f)),
            new Waypoint(new(-1, -.7f)) { Halts = true },
            new(GuidePlace),
        ];
    }

    static void AddDayStar(SceneObject canvas, SpeakingDirector director)
    {
        var party = canvas.AddParty("Party");
        director.panelFinish = canvas.Add("PanelFinish", Middle, panel =>
        {
            panel.Add("Rays", rays => rays.AddImage("Picture", default, "shell/map-rays", new(900)).Object.Add<Animator>(a => a.Plan = [Rays]));
            panel.AddImage("Star", default, "kit/star", new(480));
            panel.Add<Animator>(a =>
            {
                a.Plan = [DayStar];
                a.Bind("Shines", () =>
                {
                    director.PlaySingleJingle(canvas.Game.Sounds["effects/jingle"]);
                    party.SetActive(true);
                });
            });
            panel.SetActive(false);
        });
    }

    static void AddBegin(SceneObject canvas, SpeakingDirector director)
    {
        var button = director.boton = canvas.AddRoundButton("Begin", Middle, "sun", "play", 380, director.Play);
        button.Clicked += () => button.Object.SetActive(false);
        button.Object.AddHand(new(70, -110));
        button.Object.Hops().SetActive(false);
    }
}
