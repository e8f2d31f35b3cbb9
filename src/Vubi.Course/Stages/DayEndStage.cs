using System.Numerics;
using Vubi.Course.Activities;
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

/// <summary>The third activity of every day: the guide listens on one side, what the child reads stands on the other.</summary>
static class DayEndStage
{
    static readonly Vector2 GuidePlace = new(-6, -.7f);

    /// <summary>The middle of the child's side.</summary>
    public static readonly Vector2 Middle = new(310, 60);

    static readonly AnimatorLayer Rays = new AnimatorLayer().State(new Motion("Turning", 24, loop: true).Turn("", t => t * -15));

    /// <summary>The small stars have run together when it appears.</summary>
    static readonly AnimatorLayer DayStar = new AnimatorLayer().State(Shine("DayStar", .5f));

    /// <summary>Those of the first two days come before it.</summary>
    static readonly AnimatorLayer LessonStars = new AnimatorLayer().State(
        Shine("LessonStars", 1.3f).Scale("First", t => Spring(0, 1, .5f)(t - .5f)).Scale("Second", t => Spring(0, 1, .5f)(t - .9f))
            .Turn("First", Swing(6, 3)).Turn("Second", Swing(-6, 3)));

    static Motion Shine(string name, float at) => new Motion(name, 12)
        .Scale("Star", t => Spring(0, 1, .5f)(t - at)).Scale("Rays", t => Spring(0, 1, .6f)(t - at - .2f)).Event(at, "Shines");

    /// <param name="activity">Whose lines he says.</param>
    /// <param name="addTexts">Puts up what the child reads, and says how much it is.</param>
    public static void Build(
        Scene scene, LessonScene place, DayEndDirector director, string activity, Func<SceneObject, int> addTexts)
    {
        director.levelmanager = scene.AddLevels();
        scene.AddStage(place.Book);
        scene.Add("SoundManager", o =>
        {
            o.Add(director);
            AddSounds(director, place, activity);
        });
        AddGuide(scene, director);
        scene.AddCanvas("Canvas", canvas =>
        {
            AddDayStar(canvas, director);
            director.magicD1 = canvas.AddMagic(Middle);
            director.progressBar = canvas.AddStars(new(Middle.X, 466), addTexts(canvas));
            (director.iconVoice, director.rec) = canvas.AddVoiceIcon(new(Middle.X, -420));
            director.boton = canvas.AddBegin(Middle, director.Play);
            canvas.AddFade();
            canvas.AddPause(director.levelmanager, place.Book, director.voiceSource, director.musicSource);
        });
    }

    static void AddSounds(DayEndDirector director, LessonScene place, string activity)
    {
        var game = director.Game;
        director.AddSounds(place.Landscape);
        director.jingleSource = director.Object.AddSource("Jingle", Volumes.Of(game).Effects);
        director.jingleSource.Volume = .7f;
        director.recAndPlay = game.Sounds["effects/listen"];
        director.estrella = game.Sounds["effects/star"];
        director.terminarRound = game.Sounds["effects/end-of-round"];
        director.ParteInicial = game.Record(activity, "intro", place.Lesson);
        director.Aciertos = game.Record(activity, "praise", place.Lesson);
        director.ParteFinal = game.Record(activity, "closing", place.Lesson);
    }

    /// <summary>He flies in, and the activity begins with him. When he has told what to do, he makes room for it.</summary>
    static void AddGuide(Scene scene, DayEndDirector director)
    {
        var path = scene.AddGuide(director, new(-12, 2));
        path.Waypoints =
        [
            new Waypoint(new(-12, 2)).Calling(director.Dialogo_Inicial),
            new(new(-4, .2f)),
            // a quick child has the first board at once, and he hurries out of its way
            new Waypoint(new(-1, -.7f)) { Halts = true }.Calling(() => path.Speed = 16),
            new(GuidePlace),
        ];
    }

    static void AddDayStar(SceneObject canvas, DayEndDirector director)
    {
        var endsLesson = director.Place.Day == 3;
        var party = endsLesson ? canvas.Scene.AddGreatParty("Party") : canvas.Scene.Add("Behind").AddParty("Party");
        director.panelFinish = canvas.Add("PanelFinish", Middle, panel =>
        {
            panel.Add("Rays", rays => rays.AddImage("Picture", default, "shell/map-rays", new(900)).Object.Add<Animator>(a => a.Plan = [Rays]));
            if (endsLesson)
            {
                panel.AddImage("First", new(-360, -70), "kit/star", new(300));
                panel.AddImage("Second", new(360, -70), "kit/star", new(300));
            }
            var star = panel.AddImage("Star", default, "kit/star", new(480)).Object;
            if (endsLesson)
            {
                var letter = star.AddText("Letter", new(0, -14), new(215, 240), string.Join(' ', CourseBook.Of(canvas.Game).Texts.Letters(director.Place.Lesson).Letters), 240);
                letter.Style = letter.Style with { Bold = true };
            }
            panel.Add<Animator>(a =>
            {
                a.Plan = [endsLesson ? LessonStars : DayStar];
                a.Bind("Shines", () =>
                {
                    director.PlaySingleJingle(canvas.Game.Sounds["effects/jingle"]);
                    party.SetActive(true);
                });
            });
            panel.SetActive(false);
        });
    }
}
