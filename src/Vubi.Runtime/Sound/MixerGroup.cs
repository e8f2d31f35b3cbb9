namespace Vubi.Runtime.Sound;

/// <summary>Sounds that are turned up and down together, within the group above.</summary>
public sealed class MixerGroup(MixerGroup? parent = null, float level = 0)
{
    /// <summary>Nothing is heard at this level or below it.</summary>
    public const float Silence = -80;

    /// <summary>Decibels; 0 leaves a sound as it is.</summary>
    public float Level { get; set; } = level;

    /// <summary>What a sound of this group is multiplied with.</summary>
    public float Gain => (Level <= Silence ? 0 : MathF.Pow(10, Level / 20)) * (parent?.Gain ?? 1);
}
