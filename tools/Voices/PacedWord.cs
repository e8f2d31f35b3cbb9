namespace Vubi.Voices;

/// <summary>A word of a line as the speaker says it when nothing hurries him, and how it can be said faster or slower.</summary>
/// <param name="GoingOn">What it costs to say the next word at once, as a listener would feel it.</param>
/// <param name="Pausing">What it costs to pause after it.</param>
sealed record PacedWord(IReadOnlyList<Phone> Phones, double GoingOn, double Pausing)
{
    /// <summary>The engine knows no shorter phone.</summary>
    const int ShortestPhone = 5;

    /// <summary>The trained voice closes its mouth for so long before "yo" that the word seems to begin too late.</summary>
    const int LongestY = 18;

    public int Length { get; } = Phones.Sum(phone => phone.Frames);

    public int Shortest => ShortestPhone * Phones.Count;

    public static IEnumerable<PacedWord> Of(Sentence sentence, Performance said)
    {
        var phones = new Queue<Phone>(said.Phones.Where(phone => phone.Name != Performance.Pause)
            .Select(phone => phone.Name == "y" ? phone with { End = Math.Min(phone.End, phone.Start + LongestY) } : phone));
        foreach (var phrase in sentence.Phrases)
            foreach (var word in phrase.Words)
            {
                var (goingOn, pausing) =
                    word != phrase.Words[^1] ? (0, word.Syllables.Any(syllable => syllable.Stressed) ? .3 : 1) // "la" leans on what follows
                    : phrase != sentence.Phrases[^1] ? (.2, 0)
                    : (.5, 0.0);
                yield return new([.. word.Syllables.SelectMany(syllable => syllable.Phones).Select(_ => phones.Dequeue())], goingOn, pausing);
            }
    }

    /// <summary>What it costs to say it in so many frames. Great haste is dear: a rushed word takes time from those around it.</summary>
    public double Strain(int frames) => Math.Pow(frames < Length ? (double)Length / frames - 1 : Math.Log((double)frames / Length), 2);

    /// <summary>The lengths of its phones when it lasts so many frames.</summary>
    public IReadOnlyList<int> Stretch(int frames)
    {
        var shares = Phones.Select(phone => phone.Frames * (frames > Length ? Give(phone) : 1)).ToList();
        var lengths = Phones.Zip(shares, (phone, share) => Math.Max(ShortestPhone, (int)Math.Round(phone.Frames + (frames - Length) * share / shares.Sum()))).ToList();
        while (frames - lengths.Sum() is not 0 and var left)
            lengths[lengths.IndexOf(lengths.Max())] += Math.Sign(left);
        return lengths;
    }

    /// <summary>Who lingers on a word lingers on its vowels. A closed mouth can't be heard.</summary>
    static double Give(Phone phone) => phone.IsVowel ? 1 : phone.Name is "p" or "t" or "k" or "ch" or "b" or "d" or "g" or "r" ? 0 : .6;
}
