namespace Vubi.Runtime.Animation;

/// <summary>Makes the functions of time that a motion is drawn with.</summary>
public static class Curve
{
    /// <summary>Passes softly through values at their seconds, and stays at the last.</summary>
    public static Func<float, float> Keys(params (float At, float Value)[] keys) => time =>
    {
        if (time <= keys[0].At)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
            if (time < keys[i].At)
            {
                var part = (time - keys[i - 1].At) / (keys[i].At - keys[i - 1].At);
                part = part * part * (3 - 2 * part);
                return keys[i - 1].Value + (keys[i].Value - keys[i - 1].Value) * part;
            }
        return keys[^1].Value;
    };

    /// <summary>Swings to and fro around a middle, beginning there.</summary>
    public static Func<float, float> Swing(float width, float seconds, float middle = 0, float ahead = 0) =>
        time => middle + width * MathF.Sin((time / seconds + ahead) * MathF.Tau);

    public static Func<float, float> Still(float value) => _ => value;

    /// <summary>Comes to its place with a little overshoot, as a thing does that is pleased to be there.</summary>
    public static Func<float, float> Spring(float from, float to, float seconds) => time =>
    {
        var t = Math.Clamp(time / seconds, 0, 1) - 1;
        return from + (to - from) * (1 + 2.7f * t * t * t + 1.7f * t * t);
    };
}
