namespace Vubi.Voices;

/// <summary>Where the trained voice needs help.</summary>
sealed class Touches
{
    const double SecondsToClear = .1, SecondsBack = .05;

    /// <summary>How often the tongue beats in a second.</summary>
    const double Beats = 26;

    /// <summary>From 0 to 1: an unstressed vowel at the end is muffled and has to be cleared.</summary>
    public double[] Clearing { get; }

    /// <summary>What a frame is louder.</summary>
    public double[] Decibels { get; }

    public Touches(Performance performance)
    {
        Clearing = new double[performance.Frames];
        Decibels = new double[performance.Frames];
        foreach (var phone in performance.Phones)
            for (var frame = phone.Start; frame < phone.End; frame++)
                Decibels[frame] = phone.Name switch
                {
                    // A hard b, d or g hums before it opens, but softly.
                    "b" or "d" or "g" when frame < phone.End - 3 => -8,
                    // The tongue beats in rr.
                    "rr" => -20 * Math.Exp(-Math.Pow(((frame - phone.Start) / Performance.FramesPerSecond * Beats % 1 - .5) / .18, 2)),
                    _ => 0,
                };
        ClearEnd(performance);
    }

    void ClearEnd(Performance performance)
    {
        var at = performance.Phones.ToList().FindLastIndex(phone => phone.IsVowel);
        if (at < 0 || performance.Phones[at].Stressed)
            return;
        var vowel = performance.Phones[at];
        var rise = Math.Min(vowel.Frames / 2.0, SecondsToClear * Performance.FramesPerSecond);
        var open = performance.Phones[at + 1].Name == Performance.Pause;
        for (var frame = vowel.Start; frame < (open ? performance.Frames : vowel.End); frame++)
            Clearing[frame] = Math.Min(Math.Min(1, (frame - vowel.Start) / rise),
                open ? 1 : (vowel.End - frame) / (SecondsBack * Performance.FramesPerSecond));
    }
}
