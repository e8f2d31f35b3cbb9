using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Passes by sideways and begins again after its length, as clouds do.</summary>
public class Done_BGScroller : Component
{
    Vector2 startPosition;

    /// <summary>Units a second.</summary>
    public float scrollSpeed;

    public float tileSizeX;

    protected virtual Vector2 Direction => Vector2.UnitX;

    protected override void OnStart() => startPosition = Object.Position;

    protected override void OnFrame()
    {
        var way = Time.Now * scrollSpeed;
        Object.Position = startPosition + Direction * (float)(way - Math.Floor(way / tileSizeX) * tileSizeX);
    }
}
