using NVorbis;
using Vubi.Course.Texts;

namespace Vubi.Tests.Texts;

public class RecordingTests
{
    [Fact]
    public void Recordings_can_be_heard_and_are_as_the_game_plays_them()
    {
        foreach (var speech in Speech.All(Content.Course, Content.Lines).Where((_, index) => index % 10 == 0))
        {
            using var reader = new VorbisReader(Path.Combine(Content.Folder, "voices", speech.Recording + ".ogg"));
            Assert.Equal((1, Narration.SampleRate), (reader.Channels, reader.SampleRate));
            Assert.True(Content.Load(speech.Recording).Max(Math.Abs) is > .05f and < 1 || speech.Text == "[h]", speech.Recording);
        }
    }

    /// <summary>Here the scene goes on after a fixed time, whatever is still being said.</summary>
    [Theory]
    [InlineData("letter-presentation", "opening", 10, 32)]
    [InlineData("letter-practice", "closing", 26, 38)]
    public void A_long_line_ends_before_its_scene_goes_on(string activity, string moment, int lesson, double seconds) =>
        Assert.InRange(Content.Seconds(Content.Lines.Of(activity, moment, lesson).Single()), seconds - 5, seconds);

    /// <summary>
    /// A child can't put "pe" and "a" together to pa. So a letter is said as its sound, which for some is short and without
    /// any voice. What is measured: how long it can be heard, and how much of that is sung on a pitch, as vowels are.
    /// </summary>
    [Theory]
    [InlineData("pa", "p", .02, .12, 0)]
    [InlineData("ta", "t", .02, .12, 0)]
    [InlineData("ka", "k", .02, .12, 0)]
    [InlineData("ca", "k", .02, .12, 0)]
    [InlineData("que", "k", .02, .12, 0)]
    [InlineData("cha", "ch", .05, .2, 0)]
    [InlineData("ce", "s", .3, .6, 0)]
    [InlineData("ja", "j", .3, .6, 0)]
    [InlineData("ge", "j", .3, .6, 0)]
    [InlineData("fa", "f", .3, .6, 0)]
    [InlineData("ga", "g", .05, .16, 1)]
    [InlineData("ba", "b", .05, .16, 1)]
    [InlineData("da", "d", .05, .16, 1)]
    [InlineData("ma", "m", .4, .7, 1)]
    [InlineData("la", "l", .4, .7, 1)]
    public void A_letter_is_said_as_its_sound(string syllable, string sound, double shortest, double longest, double sung)
    {
        var said = Speech.OfParts(syllable)[0].Recording;
        Assert.Equal($"sounds/{sound}", said);

        var samples = Content.Load(said);
        var steps = samples.Chunk(441).Select(step => step.Max(Math.Abs)).ToList();
        var heard = Enumerable.Range(0, steps.Count).Where(i => steps[i] > .15 * steps.Max()).ToList();
        Assert.InRange((heard[^1] - heard[0] + 1) * .01, shortest, longest);
        Assert.Equal(sung, heard.Average(i => IsSung(samples.AsSpan(i * 441)) ? 1 : 0), .25);
    }

    /// <summary>Letters light up when their recording starts.</summary>
    [Fact]
    public void Sounds_syllables_and_words_begin_at_once()
    {
        var late = Speech.All(Content.Course, Content.Lines).Where(speech => speech.Recording.StartsWith("sounds/") || speech.Recording.StartsWith("words/"))
            .Where(speech => speech.Text != "[h]" && FirstHeard(Content.Load(speech.Recording)) > .07);
        Assert.Empty(late.Select(speech => speech.Recording));
    }

    /// <summary>What the tool noted of each word, and what is heard: after every pause a word begins, and the last one is heard in full.</summary>
    [Fact]
    public void The_words_of_the_chapters_are_said_when_they_light_up()
    {
        const double unnoticed = .1, pause = .15, hurried = .038;
        var noted = 0;
        foreach (var breath in Content.Course.Chapters.SelectMany(chapter => chapter.Boxes).SelectMany(box => box.Breaths))
        {
            var recording = Speech.OfBreath(breath).Recording;
            foreach (var (word, light) in Content.Sounds.In(recording).Zip(breath.Lights))
                Assert.True(Math.Abs(word.Seconds - light) < unnoticed, $"\"{word.Sound}\" in {breath.Text} is said at {word.Seconds} s, lit at {light} s");
            foreach (var (word, next) in Content.Sounds.In(recording).Zip(Content.Sounds.In(recording).Skip(1)))
                Assert.True(next.Seconds - word.Seconds >= hurried * word.Sound.Length, $"\"{word.Sound}\" in {breath.Text} is rushed");
            noted += Content.Sounds.In(recording).Count;

            var steps = Steps(Content.Load(recording));
            var heard = Enumerable.Range(0, steps.Count).Where(i => steps[i] > steps.Max() / 1000).Select(i => i * .01).ToList();
            var begins = heard.Where((time, i) => i == 0 || time - heard[i - 1] > pause);
            // Lips may stay closed for a moment before a p.
            Assert.All(begins, time => Assert.Contains(breath.Lights, light => Math.Abs(time - light) < unnoticed + .02));
            Assert.True(heard[^1] > breath.Lights[^1] + .15, $"{breath.Text} is over before its last word lights up");
        }
        Assert.NotEqual(0, noted);
    }

    [Fact]
    public void Nobody_speaks_louder_than_the_others()
    {
        var lines = Speech.All(Content.Course, Content.Lines).Where((speech, index) => !speech.Recording.StartsWith("sounds/") && index % 15 == 0)
            .Select(speech => Decibels(Content.Load(speech.Recording))).ToList();
        Assert.InRange(lines.Max() - lines.Min(), 0, 3);
    }

    [Fact]
    public void The_letter_h_says_nothing() =>
        Assert.True(Content.Load(Speech.OfParts("ha")[0].Recording).Max(Math.Abs) < .03);

    /// <summary>The second at which it is no more than 30 decibels below its loudest.</summary>
    static double FirstHeard(float[] samples)
    {
        var steps = Steps(samples);
        return steps.FindIndex(energy => energy > steps.Max() / 1000) * .01;
    }

    /// <summary>Of what is spoken, without the pauses.</summary>
    static double Decibels(float[] samples)
    {
        var steps = Steps(samples);
        return 10 * Math.Log10(steps.Where(energy => energy > steps.Max() / 100).Average());
    }

    static List<double> Steps(float[] samples) => [.. samples.Chunk(441).Select(step => step.Average(sample => (double)sample * sample))];

    /// <summary>Does the wave repeat itself from 100 to 450 times a second?</summary>
    static bool IsSung(ReadOnlySpan<float> wave)
    {
        const int length = 882;
        for (var period = 98; period < 441 && period + length <= wave.Length; period++)
        {
            double alike = 0, first = 1e-9, second = 1e-9;
            for (var i = 0; i < length; i++)
            {
                alike += wave[i] * wave[i + period];
                first += wave[i] * wave[i];
                second += wave[i + period] * wave[i + period];
            }
            if (alike > .7 * Math.Sqrt(first * second))
                return true;
        }
        return false;
    }
}
