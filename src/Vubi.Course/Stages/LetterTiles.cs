using System.Numerics;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>The tiles and boards that letters are shown on, and how they come and go.</summary>
public static class LetterTiles
{
    /// <summary>The side of a tile, in pixels of the screen.</summary>
    public const float Size = 366;

    /// <summary>Letters that are said as one.</summary>
    public static readonly Color Joined = ReadingBoard.Tints[(int)Tint.Syllable];

    /// <summary>At rest, at first, while its sound is said, and joined to a syllable. All read on cream.</summary>
    static readonly Color[] Colors = [Text.Ink, Color.Hex("#7F7D9E"), Color.Hex("#0A86CC"), Joined];

    /// <summary>Adds a tile to a canvas. Its animator is on the same object.</summary>
    /// <param name="letters">What it can show; it begins with the first.</param>
    /// <param name="inView">False waits for its cue to come in.</param>
    public static ManagerLetras AddTile(
        this SceneObject canvas, string name, Vector2 at, IReadOnlyList<string> letters, bool inView = true, float scale = 1)
    {
        ManagerLetras tile = null!;
        canvas.Add(name, at, place =>
        {
            place.LocalScale = new(scale);
            place.ComesAndGoes(inView, moving =>
            {
                var pictures = place.Game.Pictures;
                moving.Add<Sprite>(s => s.Picture = pictures["kit/tile"]);
                var mark = moving.Add("Mark").Add<Sprite>();
                var letter = moving.AddText("Letter", new(0, 2), new(320, 275), "", 275);
                letter.Style = letter.Style with { Bold = true };
                ParticleSystem Particles(string side, float x) =>
                    moving.Add(side, new Vector2(x, 0)).Add(new ParticleSystem { Style = Sparkles });
                tile = place.Add(new ManagerLetras
                {
                    mark = mark,
                    letterValue = letter,
                    color = Colors,
                    letterValues = [.. letters],
                    letterMarks = [.. letters.Select(text => pictures[text.Any("gjpqy".Contains) ? "kit/tile-mark-tail" : "kit/tile-mark"])],
                    particlesInIzq = Particles("Left", -Size / 2),
                    particlesInDer = Particles("Right", Size / 2),
                    particlesUltima = Particles("Around", 0),
                });
                tile.ChangeLetter(0);
            });
        });
        return tile;
    }

    public static readonly ParticleStyle Sparkles = new()
    {
        Pictures = ["flight/sparkle", "flight/spark"],
        Burst = 26,
        Life = (.7f, 1.4f),
        Speed = (2, 5),
        Spread = 1.2f,
        Gravity = 2,
        Size = (.5f, 1),
    };

    /// <summary>Gives an object the ways in and out, by whichever of its triggers. What moves is built on an object of its own below it.</summary>
    public static Animator ComesAndGoes(this SceneObject o, bool inView, Action<SceneObject> build)
    {
        o.Add("Moving", build);
        return o.Add<Animator>(a => a.Plan = [inView ? Standing : Away]);
    }

    static readonly AnimatorLayer Standing = Ways("Here"), Away = Ways("Gone");

    static AnimatorLayer Ways(string first)
    {
        Motion[] motions =
        [
            new Motion("Here", 1),
            new Motion("Gone", 1).Hidden(),
            // whoever comes in another's place waits until that one is nearly gone
            new Motion("Coming", .55f).Scale("Moving", t => Spring(.2f, 1, .4f)(t - .15f)).Turn("Moving", t => Spring(-14, 0, .4f)(t - .15f)).Opacity("Moving", Keys((.15f, 0), (.22f, 1))),
            new Motion("Going", .25f).Scale("Moving", Keys((0, 1), (.08f, 1.06f), (.25f, .2f))).Opacity("Moving", Keys((.1f, 1), (.22f, 0))),
            new Motion("Hopping", .5f).Scale("Moving", Keys((0, 1), (.12f, 1.1f), (.3f, .98f), (.5f, 1))).Move("Moving", y: Keys((0, 0), (.12f, 16), (.3f, 0))),
            new Motion("Glowing", 1, loop: true).Scale("Moving", t => 1 + .07f * MathF.Abs(MathF.Sin(t * MathF.Tau))),
        ];
        var layer = new AnimatorLayer();
        foreach (var motion in motions.OrderBy(m => m.Name != first))
            layer.State(motion);
        layer.Then("Coming", "Here").Then("Going", "Gone").Then("Hopping", "Here");
        // one that is still coming hops when it is there
        layer.On("Hop", "Here", "Hopping").On("Hop", "Gone", "Gone").On("Hop", "Going", "Going").On("Hop", "Glowing", "Glowing");
        foreach (var trigger in (string[])["In", "LetraIn", "VocalIn"])
            layer.On(trigger, "Gone", "Coming").On(trigger, "Going", "Coming").On(trigger, "Coming", "Coming").On(trigger, "Here", "Here").On(trigger, "Glowing", "Here");
        foreach (var trigger in (string[])["Out", "LetraOut", "VocalOut"])
            layer.On(trigger, "Going").On(trigger, "Gone", "Gone");
        foreach (var trigger in (string[])["LetraDestello", "VocalDestello"])
            layer.On(trigger, "Glowing", .1f).On(trigger, "Gone", "Gone");
        foreach (var trigger in (string[])["LetraDestelloOut", "VocalDestelloOut"])
            layer.On(trigger, "Here", .1f).On(trigger, "Gone", "Gone").On(trigger, "Going", "Going");
        return layer;
    }

    static Motion Hidden(this Motion motion) => motion.Opacity("Moving", Still(0));
}
