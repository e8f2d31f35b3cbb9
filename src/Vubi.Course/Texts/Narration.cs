namespace Vubi.Course.Texts;

/// <summary>
/// Puts a narration together from recordings, so that the voice says each thing when it lights up. What lights as a sound is
/// heard alone; syllables that light in a row are heard as their word; the fluent reading is one recording.
/// </summary>
public static class Narration
{
    public const int SampleRate = 44100;

    /// <summary>Faster than this a child can't follow; what is still too long rings on under what comes next.</summary>
    const double FastestPace = 1.5;

    /// <summary>What is said when, while a word or sentence lights up.</summary>
    /// <param name="pause">The seconds of the scene's own pause.</param>
    public static IReadOnlyList<Utterance> Script(ReadingText text, Timeline timeline, double pause = 1)
    {
        var utterances = new List<Utterance>();
        var run = new List<(Glow Glow, double Start, double End)>();
        var time = 0.0;
        foreach (var beat in timeline.Beats)
        {
            var end = time + beat.Hold.Lasts(pause);
            foreach (var glow in beat.Actions.OfType<Glow>())
            {
                if (run.Count > 0 && run[^1].Glow.Tint != glow.Tint)
                    Flush();
                run.Add((glow, time, end));
            }
            time = end;
        }
        // Nothing lights after the last step, so the voice may take its time there, whatever the step waits for.
        if (run.Count > 0)
            run[^1] = run[^1] with { End = run.Count == 1 ? double.PositiveInfinity : Math.Max(run[^1].End, run[^1].Start + 1) };
        Flush();
        return utterances;

        void Flush()
        {
            if (run.Count > 0)
                utterances.AddRange(run[0].Glow.Tint switch
                {
                    Tint.Fluent => [new Utterance(Speech.OfText(text), run[0].Start, Room(run))],
                    Tint.Syllable => ByWord(text, run),
                    _ => run.Select(lit => new Utterance(Speech.OfSounds(Heard(text, lit.Glow.Pieces)), lit.Start)),
                });
            run.Clear();
        }
    }

    /// <summary>Lays recordings over each other at their times.</summary>
    /// <param name="recordings">Gives the samples of a recording, mono at <see cref="SampleRate"/>.</param>
    /// <param name="seconds">How long the result lasts at least.</param>
    public static float[] Mix(IReadOnlyList<Utterance> utterances, Func<string, float[]> recordings, double seconds = 0)
    {
        var mix = new float[Length(utterances, recording => recordings(recording).Length, seconds)];
        foreach (var utterance in utterances)
        {
            var samples = recordings(utterance.Speech.Recording);
            if (PaceOf(utterance, samples.Length) is > 1 and var pace)
                samples = Pace.Change(samples, pace, SampleRate);
            var start = (int)(utterance.Start * SampleRate);
            for (var i = 0; i < samples.Length; i++)
                mix[start + i] = Math.Clamp(mix[start + i] + samples[i], -1, 1);
        }
        return mix;
    }

    /// <summary>The samples of the whole, known before it is put together.</summary>
    /// <param name="recordings">Gives the length of a recording.</param>
    public static int Length(IReadOnlyList<Utterance> utterances, Func<string, int> recordings, double seconds = 0) =>
        utterances.Select(utterance =>
        {
            var samples = recordings(utterance.Speech.Recording);
            return (int)(utterance.Start * SampleRate) + (int)(samples / PaceOf(utterance, samples));
        }).Append((int)(seconds * SampleRate)).Max();

    static double PaceOf(Utterance utterance, int samples) =>
        Math.Clamp(samples / (utterance.Room * SampleRate), 1, FastestPace);

    /// <summary>Syllables that light in a row: the whole word where all of it lights, otherwise that part of it.</summary>
    static IEnumerable<Utterance> ByWord(ReadingText text, List<(Glow Glow, double Start, double End)> run)
    {
        foreach (var part in run.GroupBy(lit => text.Words.First(word => lit.Glow.Pieces[0] <= word.Last)))
        {
            var lit = part.SelectMany(step => step.Glow.Pieces).ToHashSet();
            var letters = Enumerable.Range(part.Key.First, part.Key.Last - part.Key.First + 1).Where(piece => text.Pieces[piece].HasLetter);
            var speech = part.Count() > 1 && letters.All(lit.Contains)
                ? Speech.OfWord(part.Key.Spelling)
                : Speech.OfSounds(string.Join('-', part.Select(step => Heard(text, step.Glow.Pieces))));
            yield return new Utterance(speech, part.First().Start, Room([.. part]));
        }
    }

    static double Room(List<(Glow Glow, double Start, double End)> run) => run[^1].End - run[0].Start;

    static string Heard(ReadingText text, IReadOnlyList<int> pieces)
    {
        var heard = new List<string>();
        foreach (var word in text.Words)
        {
            var sounds = Phonics.Letters(word.Spelling);
            var next = 0;
            for (var piece = word.First; piece <= word.Last; piece++)
            {
                if (!text.Pieces[piece].HasLetter)
                    continue;
                var letters = text.Pieces[piece].Letters.Count(char.IsLetter);
                if (pieces.Contains(piece))
                    heard.AddRange(sounds.Skip(next).Take(letters));
                next += letters;
            }
        }
        return Phonics.Join(heard);
    }
}
