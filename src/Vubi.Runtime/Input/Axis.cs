namespace Vubi.Runtime.Input;

/// <summary>Two keys against each other, as a number from -1 to 1.</summary>
public sealed class Axis
{
    /// <summary>From rest to full in a third of a second, so that a key steers as softly as a stick.</summary>
    const float PerSecond = 3;

    /// <summary>Follows the keys at once.</summary>
    public float Raw { get; private set; }

    /// <summary>Follows the keys softly, but turns round at once.</summary>
    public float Value { get; private set; }

    /// <summary>One of its keys is down.</summary>
    public bool Held { get; private set; }

    internal void Follow(bool less, bool more, float seconds)
    {
        Held = less || more;
        Raw = (more ? 1 : 0) - (less ? 1 : 0);
        if (Raw * Value < 0)
            Value = 0;
        var step = PerSecond * seconds;
        Value += Math.Clamp(Raw - Value, -step, step);
    }
}
