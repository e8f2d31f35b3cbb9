using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

/// <summary>A rock that breaks. Its first child is what breaks off it.</summary>
public sealed class Dissolve : Component
{
    bool broken;

    /// <summary>Ends the whole rock, once: of a volley's three bullets more than one can hit it.</summary>
    public new void Destroy()
    {
        if (broken)
            return;
        broken = true;
        var part = Object.Children[0];
        part.SetParent(null);
        part.Destroy();
        Object.Destroy();
    }
}
