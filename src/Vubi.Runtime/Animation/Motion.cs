using Vubi.Runtime.Drawing;

namespace Vubi.Runtime.Animation;

/// <summary>
/// How the parts of a figure move for a while. Places, turns and sizes are told from the figure at rest; what a motion
/// doesn't name returns to rest. A part is named as the object below the animator's, "side/arm-left" if there are several ("" is
/// the animator's own object).
/// </summary>
public sealed class Motion(string name, float length, bool loop = false)
{
    internal enum Channel : byte { X, Y, Turn, ScaleX, ScaleY, Opacity, Shown }

    internal readonly record struct Track(string Part, Channel Channel, Func<float, float> Value);

    internal readonly List<Track> Tracks = [];
    internal readonly List<(string Part, Func<float, Color> Color)> Tints = [];
    internal readonly List<(string Part, Func<float, string> Picture)> Pictures = [];
    internal readonly List<(float At, string Name)> Events = [];

    public string Name { get; } = name;
    public float Length { get; } = length;
    public bool Loop { get; } = loop;

    /// <summary>In the object's units: pixels on a canvas, world units else.</summary>
    public Motion Move(string part, Func<float, float>? x = null, Func<float, float>? y = null) =>
        Add(part, Channel.X, x).Add(part, Channel.Y, y);

    /// <summary>Degrees, to the left.</summary>
    public Motion Turn(string part, Func<float, float> degrees) => Add(part, Channel.Turn, degrees);

    public Motion Scale(string part, Func<float, float>? x = null, Func<float, float>? y = null) =>
        Add(part, Channel.ScaleX, x).Add(part, Channel.ScaleY, y);

    public Motion Scale(string part, Func<float, float> both) => Scale(part, both, both);

    /// <summary>Of the part and all below it.</summary>
    public Motion Opacity(string part, Func<float, float> value) => Add(part, Channel.Opacity, value);

    /// <summary>Shows the part between each pair of moments, and hides it at any other.</summary>
    public Motion Show(string part, params (float From, float To)[] moments) =>
        Add(part, Channel.Shown, time =>
        {
            foreach (var (from, to) in moments)
                if (time >= from && time < to)
                    return 1;
            return 0;
        });

    public Motion Show(string part, bool shown = true) => Add(part, Channel.Shown, Curve.Still(shown ? 1 : 0));

    public Motion Hide(string part) => Show(part, false);

    public Motion Tint(string part, Func<float, Color> color)
    {
        Tints.Add((part, color));
        return this;
    }

    public Motion Picture(string part, Func<float, string> name)
    {
        Pictures.Add((part, name));
        return this;
    }

    /// <summary>Calls what the scene has bound to the name, each time that the motion passes this moment.</summary>
    public Motion Event(float at, string name)
    {
        Events.Add((at, name));
        return this;
    }

    /// <summary>Takes over everything of another motion, to be varied.</summary>
    public Motion With(Motion other)
    {
        Tracks.AddRange(other.Tracks);
        Tints.AddRange(other.Tints);
        Pictures.AddRange(other.Pictures);
        return this;
    }

    Motion Add(string part, Channel channel, Func<float, float>? value)
    {
        if (value is null)
            return this;
        Tracks.RemoveAll(t => t.Part == part && t.Channel == channel);
        Tracks.Add(new Track(part, channel, value));
        return this;
    }
}
