using System.Numerics;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Scenes;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>What a child sees around its turns at reading: the microphone, a star for each, sparkles, and a party at the end.</summary>
public static class TurnKit
{
    const float StarSpacing = 120;

    /// <summary>Sparkles when something is read. It comes before the letters: behind them it doesn't hide them.</summary>
    public static ParticleSystem AddMagic(this SceneObject canvas, Vector2 at) =>
        canvas.Add("Magic", at).Add(new ParticleSystem { Style = Magic });

    static readonly ParticleStyle Magic = LetterTiles.Sparkles with { Burst = 70, Spread = 3.4f };

    /// <summary>A star for each thing to read, to be lit one by one. The row springs up when its object is shown.</summary>
    public static StarRow AddStars(this SceneObject canvas, Vector2 at, int count) =>
        canvas.Add("ProgressBar", at, row =>
        {
            row.Add("Moving", moving => row.Add<StarRow>(r =>
            {
                r.stars = [.. Enumerable.Range(0, count).Select(i =>
                {
                    var place = moving.Add($"Place{i + 1}", new Vector2((i - (count - 1) / 2f) * StarSpacing, 0));
                    place.AddImage("Empty", default, "kit/star-empty", new(110));
                    var star = place.AddImage("Star", default, "kit/star", new(124)).Object.PopsUp();
                    star.SetActive(false);
                    return star;
                })];
                // each higher than the one before
                r.chimes = [.. Enumerable.Range(1, count).Select(i => row.Game.Sounds[i < count ? $"effects/pickup{i}" : "effects/cheer"])];
            }));
            row.Add<Animator>(a => a.Plan = [StarsMove(count)]);
            row.SetActive(false);
        }).Get<StarRow>();

    /// <summary>They come one after the other; they leave upwards, or run together into the star of the day.</summary>
    static AnimatorLayer StarsMove(int count)
    {
        var (come, merge) = (new Motion("Coming", .9f).Opacity("Moving", Still(1)), new Motion("Merging", .6f));
        for (var i = 0; i < count; i++)
        {
            var (part, late, way) = ($"Place{i + 1}", i * .1f, ((count - 1) / 2f - i) * StarSpacing);
            come.Scale(part, t => Spring(0, 1, .4f)(t - late));
            merge.Move(part, Keys((0, 0), (.6f, way)), Keys((0, 0), (.2f, 30), (.6f, -330))).Turn(part, Keys((0, 0), (.6f, 200))).Opacity(part, Keys((.45f, 1), (.6f, 0)));
        }
        return new AnimatorLayer()
            .State(come).State(new Motion("There", 1)).State(merge)
            .State(new Motion("Leaving", .6f).Move("Moving", y: Keys((0, 0), (.15f, -20), (.6f, 320))).Opacity("Moving", Keys((.4f, 1), (.6f, 0))))
            .State(new Motion("Gone", 1).Opacity("Moving", Still(0)))
            .Then("Coming", "There").Then("Merging", "Gone").Then("Leaving", "Gone")
            .On("In", "Coming").On("Star", "Merging").On("Out", "Leaving").On("Out", "Gone", "Gone");
    }

    /// <summary>Confetti over the whole screen, as soon as its object is shown. In the world it falls behind the guide, and covers no face.</summary>
    /// <param name="place">The canvas, or what stands in the world where the picture has its middle.</param>
    public static SceneObject AddParty(this SceneObject place, string name) => place.Add(name, place.StandsOnCanvas ? new Vector2(0, 560) : new(0, 5.6f), o =>
    {
        o.Order = place.StandsOnCanvas ? 0 : -1;
        o.Add(new ParticleSystem { StartsItself = true, Style = Confetti });
        o.SetActive(false);
    });

    /// <summary>The end of a lesson: confetti as long as the party lasts, and two fountains of stars. One rises beside the guide, and nothing of it all covers his face.</summary>
    public static SceneObject AddGreatParty(this Scene scene, string name) => scene.Add(name, o =>
    {
        o.Order = -1;
        o.Add("Confetti", new Vector2(0, 5.6f)).Add(new ParticleSystem { StartsItself = true, Style = Confetti with { Duration = 0 } });
        o.Add("Left", new Vector2(-3.3f, -5.6f)).Add(new ParticleSystem { StartsItself = true, Style = Fountain with { Direction = (78, 92) } });
        o.Add("Right", new Vector2(9, -5.6f)).Add(new ParticleSystem { StartsItself = true, Style = Fountain with { Direction = (100, 118) } });
        o.SetActive(false);
    });

    static readonly ParticleStyle Fountain = new()
    {
        Pictures = ["kit/star", "flight/heart", "flight/sparkle", "flight/note"],
        Burst = 14,
        Rate = 16,
        Duration = 5,
        Speed = (8, 11.5f),
        Gravity = 7,
        Life = (2, 3),
        Size = (.35f, .8f),
        Spin = 160,
    };

    static readonly ParticleStyle Confetti = new()
    {
        Pictures = ["flight/sparkle", "flight/heart", "kit/star"],
        Rate = 40,
        Duration = 2,
        Spread = 9,
        Direction = (250, 290),
        Speed = (2, 5),
        Gravity = 2,
        Life = (2, 3),
        Size = (.3f, .8f),
    };

    static readonly AnimatorLayer Icon = new AnimatorLayer()
        .State(new Motion("There", 1)).State(new Motion("Leaving", .4f).Scale("Microphone", Keys((0, 1), (.1f, 1.1f), (.4f, 0))))
        .State(new Motion("Coming", .4f).Scale("Microphone", Spring(0, 1, .4f)))
        .On("OUT", "Leaving").On("IN", "Coming").Then("Coming", "There");

    /// <summary>The microphone and the ear behind it, hidden until they are needed.</summary>
    public static (SceneObject Icon, AudioRepeater Recorder) AddVoiceIcon(this SceneObject canvas, Vector2 at)
    {
        AudioRepeater recorder = null!;
        var icon = canvas.Add("IconVoice", at, o =>
        {
            o.LocalScale = new(.95f);
            recorder = o.AddRecorder(default, Volumes.Of(o.Game).Recordings);
            o.Add<Animator>(a => a.Plan = [Icon]);
            o.SetActive(false);
        });
        return (icon, recorder);
    }
}
