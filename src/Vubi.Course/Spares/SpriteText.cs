/*
 * Writes the parent's X and Y into this object's Text once, at the start; later moves don't show.
 */
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Tells where its parent stands.</summary>
public sealed class SpriteText : Component
{
    protected override void OnStart()
    {
        var place = Object.Parent!.Position;
        Object.Get<Text>().Value = string.Format(Time.Culture, "{0}, {1}", place.X, place.Y);
    }
}
