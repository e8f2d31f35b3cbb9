/*
 * Builds the help panels of a scene and ties them to one TutorialManager. AddTutorials gives the
 * manager its sounds, then AddHelp makes a panel for each number asked for, and the panel and its
 * leaving animator go into the manager's fields. A help has two animators: one loops a showing
 * inside the sheet, the other takes the panel away. Letters, Flying, Reading and Slider first add
 * their pictures, then return a motion that finds them by name, so object names, motion paths and
 * event names must change together.
 */
using System.Numerics;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>The first lesson's four helps. Each shows what to do, again and again, until the child goes on.</summary>
public static class TutorialKit
{
    static readonly Vector2 Sheet = new(1240, 760);

    /// <summary>Seconds of one showing.</summary>
    const float Length = 6;

    /// <param name="numbers">Which of the helps the scene has: 1 the letters light up, 2 flying, 3 the book and the microphone, 4 the slider.</param>
    public static TutorialManager AddTutorials(this SceneObject canvas, params int[] numbers) =>
        canvas.Add("Tutorials", o =>
        {
            var tutorials = new TutorialManager();
            AddSounds(o, tutorials);
            o.Add(tutorials);
            // Fills only the fields of the helps asked for. A number given twice builds a second
            // panel, and the manager then holds just the later one.
            foreach (var number in numbers)
                switch (number)
                {
                    case 1:
                        (tutorials.tutorial1, tutorials.AnimTutorial1) = AddHelp(canvas, tutorials, 1, "letters", "Mira y escucha", Letters, tutorials.FinTutorial_1);
                        break;
                    case 2:
                        (tutorials.tutorial2, tutorials.AnimTutorial2) = AddHelp(canvas, tutorials, 2, "flying", "Vuela", Flying, tutorials.FinTutorial_2);
                        break;
                    case 3:
                        (tutorials.tutorial3, tutorials.AnimTutorial3) = AddHelp(canvas, tutorials, 3, "reading", "Escucha y repite", Reading, tutorials.FinTutorial_3);
                        break;
                    // Takes 4, but also every number other than 1 to 3, so a mistyped number shows
                    // the slider and raises no error.
                    default:
                        (tutorials.tutorial4, tutorials.AnimTutorial4) = AddHelp(canvas, tutorials, 4, "slider", "Descubre y lee", Slider, tutorials.FinTutorial_4);
                        break;
                }
        }).Get<TutorialManager>();

    static void AddSounds(SceneObject o, TutorialManager tutorials)
    {
        var volumes = Volumes.Of(o.Game);
        // Each sound gets a child object of its own, with its clip and mixer group set as the
        // source is added.
        SoundSource Play(string name, Clip clip, MixerGroup group) => o.Add(name).Add<SoundSource>(s => (s.Clip, s.Group) = (clip, group));
        SoundSource Source(string name, string effect) => Play(name, o.Game.Sounds["effects/" + effect], volumes.Effects);
        tutorials.musicaBackGround = Play("Music", o.Game.Sounds["music/home"], volumes.Music);
        (tutorials.musicaBackGround.Volume, tutorials.musicaBackGround.Loop) = (.25f, true);
        tutorials.clickDedo = Source("Click", "press");
        tutorials.salida = Source("Exit", "whoosh-out");
        tutorials.entradaPapel = Source("Paper", "paper");
        tutorials.entradaLibro = Source("Book", "open-book");
        tutorials.esquivaObstaculo_Ire = Source("Spark", "pickup1");
        tutorials.magia = Source("Magic", "sparkle");
        tutorials.recAndPlay = Source("Listen", "listen");
        // A spoken syllable rather than an effect, so it goes to the voice group and follows that
        // volume. Both Letters and Reading raise it.
        tutorials.letraMA = Play("Ma", o.Game.Record(Speech.OfSounds("ma")), volumes.Voice);
        tutorials.finBarra = Source("Done", "done");
    }

    static (SceneObject, Animator) AddHelp(
        SceneObject canvas, TutorialManager tutorials, int number, string line, string title, Func<SceneObject, TutorialManager, Motion> show, Action close)
    {
        var panel = canvas.AddPanel($"Tutorial{number}", Sheet, title, sheet =>
        {
            sheet.Speaks("tutorials", line);
            sheet.Add("Showing", new Vector2(0, 20), showing =>
            {
                // Runs before the animator is added because it creates the objects that the motion
                // moves. Their paths, such as "M/Letter", start from the showing.
                var motion = show(showing, tutorials);
                showing.Add<Animator>(a => (a.Plan, a.RealTime) = ([new AnimatorLayer().State(motion)], true));
                var animator = showing.Get<Animator>();
                // These names are what the motions raise with Event. All are bound in each help,
                // though a showing raises only one to three of them, so a motion can take up
                // another sound without a change here.
                animator.Bind("ClickDedo", tutorials.ClickDedo);
                animator.Bind("EntradaLibro", tutorials.EntradaLibro);
                animator.Bind("EsquivaObstaculo_Ire", tutorials.EsquivaObstaculo_Ire);
                animator.Bind("EntradaVubi", tutorials.EntradaVubi);
                animator.Bind("RecAndPlay", tutorials.RecAndPlay);
                animator.Bind("LetraMA", tutorials.LetraMA);
                animator.Bind("FinBarra", tutorials.FinBarra);
            });
            sheet.AddRoundButton("Go", new(0, -330), "leaf", "play", 200, close).Object.Hops();
        });
        // Stays in "Open", which moves nothing, until "Salida" is triggered. Then the sheet dips
        // by 40 for .12 seconds and goes 1200 the other way, more than its own height of 760,
        // while the veil fades out by .5, just before the motion ends at .6.
        var leaving = panel.Add<Animator>(a => (a.Plan, a.RealTime) =
        (
            [
                new AnimatorLayer().State(new Motion("Open", 1))
                    .State(new Motion("Salida", .6f).Move("Sheet", y: Keys((0, 0), (.12f, -40), (.6f, 1200))).Opacity("Veil", Keys((0, 1), (.5f, 0))))
                    .On("Salida", "Salida"),
            ],
            true));
        return (panel, leaving);
    }

    // ---- what they show

    /// <summary>m, a, and then both together.</summary>
    static Motion Letters(SceneObject showing, TutorialManager tutorials)
    {
        Vector2 left = new(-210, 20), right = new(210, 20);
        var m = showing.AddTile("M", left, ["m"]);
        var a = showing.AddTile("A", right, ["a"]);
        // Both tiles take their colours from m's. M has its sound colour from second 1 and A from
        // 2.5; at 4 both change to the whole colour as "LetraMA" is raised, and after 5.5 both
        // rest until the loop starts again. Beat swells a tile by at most 12 percent, a quarter of
        // a second after each of its moments.
        var (rest, sound, whole) = (m.color[0], m.color[2], m.color[3]);
        return new Motion("Letters", Length, loop: true)
            .Tint("M/Letter", t => t is < 1 or > 5.5f ? rest : t < 4 ? sound : whole)
            .Tint("A/Letter", t => t is < 2.5f or > 5.5f ? rest : t < 4 ? sound : whole)
            .Scale("M", Beat(1, 4)).Scale("A", Beat(2.5f, 4))
            .Event(4, "LetraMA");
    }

    /// <summary>The hand moves, and he follows it to a spark.</summary>
    static Motion Flying(SceneObject showing, TutorialManager tutorials)
    {
        showing.Add("Spark", new Vector2(330, 110)).AddImage("Picture", default, "flight/spark", new(170, 170));
        var vubi = showing.Add("Vubi", new Vector2(-60, -60));
        vubi.LocalScale = new(1.15f);
        vubi.AddFigure("vubi/side");
        showing.AddImage("Joystick", new(-420, -90), "kit/joystick-base", new(300, 300));
        showing.AddImage("Hand", new(-380, -180), "kit/pointer-hand");
        // The share of the way covered at each second, used by hand and figure alike. The figure
        // reads it .15 seconds late, so he seems to obey the hand: it arrives at 2.2 and he at
        // 2.35. Both are back at 0 before second 6, so the loop closes without a jump, and the
        // spark returns at 5.6, once he has left it.
        var way = Keys((0, 0), (1, 0), (2.2f, 1), (4, 1), (5.2f, 0), (6, 0));
        return new Motion("Flying", Length, loop: true)
            .Move("Hand", t => 50 * way(t), t => 90 * way(t))
            .Move("Vubi", t => 250 * way(t - .15f), t => 150 * way(t - .15f))
            .Opacity("Spark", t => t is > 2.2f and < 5.6f ? 0 : 1)
            .Event(1, "ClickDedo").Event(2.2f, "EsquivaObstaculo_Ire");
    }

    /// <summary>The book, the guide's word, and the child's.</summary>
    static Motion Reading(SceneObject showing, TutorialManager tutorials)
    {
        showing.AddImage("Book", new(-330, 10), "kit/book-open", new(470, 280));
        showing.AddText("Word", new(-330, 20), new(400, 200), "ma", 170);
        showing.AddImage("Arrow", new(0, 10), "kit/arrow", new(130, 130)).Object.LocalRotation = 90;
        showing.AddImage("Microphone", new(300, 10), "kit/mic#talk", new(300, 300));
        showing.AddImage("Hand", new(-280, -130), "kit/pointer-hand");
        // The hand is down from .6 to .8, and the book's sound falls between, at .7. It fades out
        // once it has drawn back and fades in again by second 6, where the next round begins. The
        // word and the microphone swell at 2 and 3.5, together with their sounds.
        return new Motion("Reading", Length, loop: true)
            .Move("Hand", y: Keys((0, -60), (.6f, 0), (.8f, 0), (1.4f, -60))).Opacity("Hand", Keys((1.2f, 1), (1.6f, 0), (5.6f, 0), (6, 1)))
            .Scale("Word", Beat(2, 9)).Scale("Microphone", Beat(3.5f, 4.5f))
            .Event(.7f, "EntradaLibro").Event(2, "LetraMA").Event(3.5f, "RecAndPlay");
    }

    /// <summary>The knob goes to the right, and the word appears.</summary>
    static Motion Slider(SceneObject showing, TutorialManager tutorials)
    {
        const float way = 760;
        var letters = "mamá";
        for (var i = 0; i < letters.Length; i++)
        {
            // The 1.5 centres four letters: they stand at -270, -90, 90 and 270. A word of another
            // length needs another middle.
            var letter = showing.AddText($"Letter{i}", new((i - 1.5f) * 180, 120), new(220, 270), letters[i].ToString(), 260);
            letter.Style = letter.Style with { Bold = true };
        }
        showing.AddImage("Track", new(0, -100), "kit/scroll-track", new(way + 80, 80));
        showing.AddImage("Knob", new(-way / 2, -100), "kit/scroll-knob", new(130, 130));
        showing.AddImage("Hand", new(-way / 2 + 40, -195), "kit/pointer-hand");
        // The knob's share of its way, from -380 to 380. It sets off at .8 with the click, arrives
        // at 3.8 with "FinBarra", waits so that the word can be read, and is back at 5.9, before
        // the loop restarts.
        var along = Keys((0, 0), (.8f, 0), (3.8f, 1), (5.6f, 1), (5.9f, 0));
        var motion = new Motion("Slider", Length, loop: true).Move("Knob", t => way * along(t)).Move("Hand", t => way * along(t))
            .Event(.8f, "ClickDedo").Event(3.8f, "FinBarra");
        for (var i = 0; i < letters.Length; i++)
        {
            // Gives .24, .49, .73 and .98 of the way. Dividing by 4.1 rather than 4 lets the last
            // letter appear just before the knob arrives, instead of hanging on a share of exactly
            // 1. The local also gives each function its own value; i itself would be shared by all
            // of them and have moved on by the time they run.
            var shownFrom = (i + 1) / 4.1f;
            motion.Opacity($"Letter{i}", t => along(t) >= shownFrom ? 1 : 0);
        }
        return motion;
    }

    /// <summary>Grows a little at its moments.</summary>
    static Func<float, float> Beat(params float[] moments) => time =>
        1 + .12f * moments.Max(at => time < at || time > at + .5f ? 0 : MathF.Sin((time - at) * MathF.Tau));
}
