namespace Vubi.Voices;

/// <summary>
/// When each word of a line is said, if it has to begin at a given time. Where there is too little time the speaker hurries;
/// where there is too much he lingers on the word or pauses after it, whichever sounds more natural.
/// </summary>
/// <param name="Start">The frame at which a word begins.</param>
/// <param name="Length">The frames for which it is heard.</param>
/// <param name="Pause">The silence after it.</param>
sealed record Rhythm(int Start, int Length, int Pause)
{
    /// <summary>A word may begin so many frames before or after its time: a tenth of a second would be noticed.</summary>
    const int Freedom = 18;

    /// <summary>What it costs to use all of the freedom, beside the costs of <see cref="PacedWord"/>.</summary>
    const double Inexact = .5;

    /// <summary>A shorter pause sounds like a stumble.</summary>
    const int ShortestPause = 24;

    public int End => Start + Length;

    /// <param name="times">The frames at which the words should begin.</param>
    public static IReadOnlyList<Rhythm> Of(IReadOnlyList<PacedWord> words, IReadOnlyList<int> times)
    {
        // From the last word to the first: the easiest way to go on from each frame at which a word may begin.
        var ways = Starts(^1).Select(start => new Way(Miss(^1, start), [new(start, words[^1].Length, 0)])).ToList();
        for (var word = words.Count - 2; word >= 0; word--)
            ways = [.. Starts(word).Select(start => ways
                .SelectMany(next => Fill(words[word], start, next.Said[0].Start)
                    .Select(said => new Way(said.Cost + Miss(word, start) + next.Cost, [said.Rhythm, .. next.Said])))
                .MinBy(way => way.Cost)).OfType<Way>()];
        return ways.MinBy(way => way.Cost)?.Said ?? throw new InvalidOperationException("Nobody can speak so fast");

        IEnumerable<int> Starts(Index word) => Enumerable.Range(times[word] - Freedom, 2 * Freedom + 1).Where(start => start >= 0);

        double Miss(Index word, int start) => Inexact * Math.Pow((double)(start - times[word]) / Freedom, 2);
    }

    /// <summary>The ways to spend the time until the next word begins.</summary>
    static IEnumerable<(double Cost, Rhythm Rhythm)> Fill(PacedWord word, int start, int next)
    {
        var room = next - start;
        if (room >= word.Shortest)
            yield return (word.Strain(room) + word.GoingOn, new(start, room, 0));
        var length = Math.Min(word.Length, room - ShortestPause);
        if (length >= word.Shortest)
            yield return (word.Strain(length) + word.Pausing, new(start, length, room - length));
    }

    sealed record Way(double Cost, IReadOnlyList<Rhythm> Said);
}
