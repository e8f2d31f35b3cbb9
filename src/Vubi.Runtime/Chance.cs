namespace Vubi.Runtime;

/// <summary>Chance, repeatable when seeded.</summary>
public sealed class Chance(int? seed = null)
{
    readonly Random random = seed is { } s ? new Random(s) : new Random();

    /// <summary>A whole number from the bottom up to, not including, the top.</summary>
    public int Whole(int bottom, int top) => top <= bottom ? bottom : random.Next(bottom, top);

    /// <summary>A number between two bounds, both included.</summary>
    public float Between(float a, float b) => a + (b - a) * (random.Next(1 << 24) / (float)((1 << 24) - 1));

    /// <summary>Any of the things; nothing where there are none.</summary>
    public T? Any<T>(IReadOnlyList<T> things) => things.Count == 0 ? default : things[Whole(0, things.Count)];
}
