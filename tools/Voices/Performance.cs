namespace Vubi.Voices;

/// <summary>How something is said, frame by frame: what the engine gives and <see cref="Vocoder"/> turns into sound.</summary>
/// <param name="Phones">What is said when.</param>
/// <param name="Mouth">The shape of the mouth in each frame, as 31 numbers.</param>
/// <param name="Pitch">The logarithm of the voice's frequency; null where there is no voice.</param>
/// <param name="Breath">The share of noise in decibels, in seven bands.</param>
sealed record Performance(IReadOnlyList<Phone> Phones, float[][] Mouth, double?[] Pitch, float[][] Breath)
{
    public const string Pause = "pau";

    public const double FramesPerSecond = 200;

    /// <summary>How much further the mouth moves when a sound is said distinctly, and the frames around that it is compared with.</summary>
    const float Distinctness = 1.2f;

    const int Reach = 8;

    public int Frames => Mouth.Length;

    /// <summary>The first frame that is spoken.</summary>
    public int Start => Phones[0].End;

    /// <summary>The first frame that is silent again.</summary>
    public int End => Phones[^1].Start;

    /// <summary>Said as to somebody who learns to speak: each movement of the mouth goes further.</summary>
    public Performance Articulate() => this with { Mouth = [.. Mouth.Select((shape, frame) => Exaggerate(shape, frame))] };

    float[] Exaggerate(float[] shape, int frame)
    {
        var around = Enumerable.Range(frame - Reach, 2 * Reach + 1).Where(near => near >= 0 && near < Frames)
            .Select(near => (Shape: Mouth[near], Weight: Reach + 1 - Math.Abs(near - frame))).ToList();
        var weight = around.Sum(near => near.Weight);
        // The first number is the loudness, which stays.
        return [.. shape.Select((value, i) => i == 0 ? value : value + Distinctness * (value - around.Sum(near => near.Weight * near.Shape[i]) / weight))];
    }

    /// <summary>The same said on other notes; what has no voice gets none.</summary>
    /// <param name="note">Of a frame and its pitch.</param>
    public Performance Sing(Func<int, double, double> note) =>
        this with { Pitch = [.. Pitch.Select((pitch, frame) => pitch is { } voiced ? note(frame, voiced) : (double?)null)] };
}

/// <param name="Start">Its first frame.</param>
/// <param name="End">The first frame after it.</param>
sealed record Phone(string Name, int Start, int End, bool Stressed)
{
    public int Frames => End - Start;

    public bool IsVowel => Pronunciation.IsVowel(Name);
}
