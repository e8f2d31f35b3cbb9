/// <summary>One note as it is played; it slides to another pitch if ToPitch differs. Times in seconds.</summary>
sealed record Note(Part Part, double Start, int Pitch, int ToPitch, double Strength)
{
    public double End { get; set; }

    /// <summary>The chord it stands over, if its pitch was written out and not taken from the chord.</summary>
    public Chord? WrittenOver { get; init; }

    public int Bar { get; init; }
    public double Beat { get; init; }
}

/// <summary>Who plays: an instrument, how loud (decibels), where (-1 left to 1 right), from which pitch up, how far away (0 to 1).</summary>
sealed record Part(string Instrument, double Level = 0, double Pan = 0, int From = 60, double Far = 0.2);
