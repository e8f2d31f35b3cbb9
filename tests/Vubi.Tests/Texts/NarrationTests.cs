/*
 * Checks that the mixed narration fits the lights on the screen. Narration.Script turns a text and
 * its timeline into utterances, each with a speech and the room it has, and Narration.Mix puts
 * their samples into one track. The tests measure that track, or the script alone, using real
 * recordings except where a plain tone makes the result easy to calculate.
 */
using Vubi.Course.Texts;

namespace Vubi.Tests.Texts;

public class NarrationTests
{
    [Theory]
    [InlineData(1, 1)] // mamá
    [InlineData(10, 1)] // mariposa
    [InlineData(26, 4)] // chocolate
    [InlineData(31, 5)] // panza
    public void A_letter_is_heard_when_it_lights_up(int lesson, int number)
    {
        var word = Content.Course.Words(lesson).Single(word => word.Number == number);
        var narration = Narration.Mix(Narration.Script(word.Text, word.Listen), Content.Load);

        // Starting with a wait of 1 makes the first beat count as one after a pause, so it is
        // checked too.
        var (time, wait) = (0.0, 1.0);
        foreach (var beat in word.Listen.Beats)
        {
            // Within a second the letters of one word follow each other.
            if (wait >= 1 && beat.Actions.OfType<Glow>().Any())
            {
                Assert.True(Loudness(narration, time, time + .15) > .01, $"silent at {time} s");
                // The .09 s before a letter must be nearly silent. At time 0 there is nothing
                // before it to measure.
                Assert.True(time == 0 || Loudness(narration, time - .1, time - .01) < .002, $"still talking at {time} s");
            }
            wait = beat.Hold.Seconds;
            time += wait;
        }
    }

    [Fact]
    public void A_sentence_is_heard_letter_by_letter_then_word_by_word_then_whole()
    {
        var sentence = Content.Course.Sentences(1)[1];

        var script = Narration.Script(sentence.Text, sentence.Listen).Select(utterance => utterance.Speech.Text);

        Assert.Equal(["[m]", "[i]", "[mi]", "[m]", "[a]", "[m]", "[a]", "mamá", "[m]", "[e]", "[me]", "[a]", "[m]", "[a]", "ama", "Mi mamá me ama"], script);
    }

    [Fact]
    public void The_fluent_reading_keeps_up_with_the_letters()
    {
        foreach (var text in Enumerable.Range(1, CourseTexts.Lessons).SelectMany(Content.Course.Sentences))
        {
            // The last utterance is the whole sentence. Below 1.5 it still fits its room, as that
            // is the most that Mix speeds up.
            var whole = Narration.Script(text.Text, text.Listen)[^1];
            Assert.True(Content.Seconds(whole.Speech) / whole.Room < 1.5, whole.Speech.Text);
        }
    }

    /// <summary>
    /// 2 s in a room of .5 would need four times the speed, but it stops at 1.5 times: 2 / 1.5 =
    /// 1.33 s. What is shorter than its room keeps its length.
    /// </summary>
    [Theory]
    [InlineData(2, 1.5, 1.5)]
    [InlineData(2, .5, 2 / 1.5)] // no faster than a child can follow
    [InlineData(1, 3, 1)]
    public void What_is_too_long_is_said_faster_but_not_higher(double seconds, double room, double expected)
    {
        var tone = Enumerable.Range(0, (int)(seconds * Narration.SampleRate)).Select(i => .5f * MathF.Sin(i * 2 * MathF.PI * 300 / Narration.SampleRate)).ToArray();

        var said = Narration.Mix([new Utterance(Speech.OfWord("u"), 0, room)], _ => tone);

        Assert.Equal(expected, said.Length / (double)Narration.SampleRate, .01);
        // A wave rises through zero once, so this counts waves; at an unchanged pitch there are
        // 300 for each second of the result.
        var waves = said.Zip(said.Skip(1)).Count(pair => pair.First < 0 && pair.Second >= 0);
        Assert.Equal(300, waves / expected, 6.0);
        // Even the quietest chunk must peak near the tone's .5, so a dip where pieces are joined
        // would show. The ends are left out.
        Assert.InRange(said.Skip(1000).SkipLast(1000).Chunk(441).Min(Enumerable.Max), .4f, .55f);
    }

    static double Loudness(float[] samples, double from, double to) =>
        Math.Sqrt(samples[(int)(from * Narration.SampleRate)..(int)(to * Narration.SampleRate)].Average(sample => (double)sample * sample));
}
