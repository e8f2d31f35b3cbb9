using System.Numerics;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>What a child sees while it reads the lesson's syllables: their tiles, and a star for each.</summary>
public static class SyllableKit
{
    const float StarSpacing = 120;

    /// <summary>What the tiles show. The last one of lesson 30 is the g that ends a syllable; w goes with four vowels only.</summary>
    public static IReadOnlyList<string> Syllables(LessonLetters letters) => letters.Lesson switch
    {
        30 => [.. letters.Items.SkipLast(1), "g"],
        33 => [.. letters.Items.SkipLast(1)],
        _ => letters.Items,
    };

    /// <summary>How the tiles light up while a syllable is read out: sound by sound, then as one. Letters that sound as one light together.</summary>
    public static Timeline Lights(string syllable)
    {
        var (steps, first) = ("", 0);
        var sounds = Phonics.Letters(syllable);
        for (var i = 1; i <= syllable.Length; i++)
            if (i == syllable.Length || sounds[i] != Phonics.Silence)
            {
                // the ü slips in between two others
                steps += $"a{first}-{i - 1}/{(syllable[first] == 'ü' ? ".8" : "1")} ";
                first = i;
            }
        return Timeline.Of($"{steps}b0-{syllable.Length - 1}/1");
    }

    /// <summary>What is heard meanwhile: the sounds that the tiles show, and then the whole item.</summary>
    public static IEnumerable<Utterance> Said(string syllable, string item)
    {
        var said = Narration.Script(ReadingText.Parse(syllable), Lights(syllable));
        return [.. said.SkipLast(1), said[^1] with { Speech = Speech.OfSyllable(item) }];
    }

    /// <summary>Sparkles when a syllable is read. It comes before the tiles: behind them it doesn't hide the letters.</summary>
    public static ParticleSystem AddMagic(this SceneObject canvas, Vector2 at) =>
        canvas.Add("Magic", at).Add(new ParticleSystem { Style = Magic });

    static readonly ParticleStyle Magic = LetterTiles.Sparkles with { Burst = 70, Spread = 3.4f };

    /// <param name="width">Where the longest syllable must fit in.</param>
    public static LetterRow AddSyllables(this SceneObject canvas, Vector2 at, IReadOnlyList<string> syllables, float width)
    {
        var count = syllables.Max(syllable => syllable.Length);
        var scale = Math.Min(width / count / (LetterTiles.Size + 16), 1.1f);
        return canvas.Add("Syllables", at, place => place.Add<LetterRow>(row =>
        {
            row.Step = (LetterTiles.Size + 16) * scale;
            row.Tiles = [.. Enumerable.Range(0, count).Select(i => place.AddTile($"Tile{i + 1}", default,
                [.. syllables.Select(syllable => i < syllable.Length ? $"{syllable[i]}" : "")], inView: false, scale))];
        })).Get<LetterRow>();
    }

    /// <summary>A star for each syllable, to be lit one by one. The row springs up when its object is shown.</summary>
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
            .On("In", "Coming").On("Star", "Merging").On("OUT", "Leaving").On("Out", "Leaving").On("Out", "Gone", "Gone");
    }

    /// <summary>Confetti over the whole screen, as soon as its object is shown.</summary>
    public static SceneObject AddParty(this SceneObject canvas, string name) => canvas.Add(name, new Vector2(0, 560), o =>
    {
        o.Add(new ParticleSystem { StartsItself = true, Style = Confetti });
        o.SetActive(false);
    });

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
        .On("OUT", "Leaving");

    /// <summary>The microphone and the ear behind it, hidden until they are needed.</summary>
    public static (SceneObject Icon, AudioRepeater Recorder) AddVoiceIcon(this SceneObject canvas, Vector2 at)
    {
        AudioRepeater recorder = null!;
        var icon = canvas.Add("IconVoice", at, o =>
        {
            o.LocalScale = new(1.1f);
            recorder = o.AddRecorder(default, group: Shell.Volumes.Of(o.Game).Recordings);
            o.Add<Animator>(a => a.Plan = [Icon]);
            o.SetActive(false);
        });
        return (icon, recorder);
    }
}
