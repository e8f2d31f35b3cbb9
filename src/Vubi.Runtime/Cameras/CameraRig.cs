using System.Numerics;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Cameras;

/// <summary>The scene's eye. It follows what it is told to, and rolls the landscape's layers past at their own speeds.</summary>
public sealed class CameraRig : Component
{
    /// <summary>Of the picture, in units of the world; and how near its edge something is still in sight.</summary>
    static readonly Vector2 Half = DrawList.ViewSize / DrawList.PixelsPerUnit / 2, Margin = Vector2.One;

    /// <summary>Where the middle of the picture is, before any cinematic.</summary>
    Vector2 eye;

    Cinematic? cinematic;

    public List<SceneObject> Targets { get; init; } = [];

    /// <summary>How far it looks ahead of its targets.</summary>
    public float OffsetX { get; set; }

    /// <summary>About how many seconds it lags behind; 0 follows at once.</summary>
    public float HorizontalFollowSmoothness { get; set; }

    public bool FollowsVertically { get; set; }

    /// <summary>The part of the world that may be seen, if that is not all.</summary>
    public Area? Limits { get; set; }

    /// <summary>Stays in the picture, also while a cinematic looks elsewhere.</summary>
    public SceneObject? InSight { get; set; }

    public List<ParallaxLayer> Layers { get; init; } = [];

    protected internal override void OnCreated()
    {
        Game.SetInstance(this);
        eye = Object.Position;
        foreach (var layer in Layers)
            layer.Start = layer.Object.Position;
    }

    protected internal override void OnEnabled() => Look(float.PositiveInfinity);

    protected internal override void OnDestroyed()
    {
        if (Game.Instance<CameraRig>() is null)
            Game.View = Vector2.Zero;
    }

    internal void Play(Cinematic sequence) => cinematic = sequence;

    internal override Turn? Turn => Objects.Turn.Camera;

    internal override void OnTurn() => Look(Time.Delta);

    void Look(float seconds)
    {
        if (Targets.Count > 0)
        {
            var sum = Vector2.Zero;
            var count = 0;
            foreach (var target in Targets)
                if (target.Alive)
                {
                    sum += target.Position;
                    count++;
                }
            if (count > 0)
            {
                var wanted = sum / count + new Vector2(OffsetX, 0);
                var part = HorizontalFollowSmoothness <= 0 ? 1 : 1 - MathF.Exp(-seconds * 2 / HorizontalFollowSmoothness);
                eye = new(eye.X + (wanted.X - eye.X) * part, FollowsVertically ? eye.Y + (wanted.Y - eye.Y) * part : eye.Y);
            }
        }
        eye = Within(eye);
        var view = eye;
        if (cinematic is not null && !cinematic.Advance(seconds, eye, ref view))
            cinematic = null;
        if (InSight is { Alive: true } kept)
            view = Vector2.Clamp(view, kept.Position - Half + Margin, kept.Position + Half - Margin);
        Game.View = Object.Position = view;
        foreach (var layer in Layers)
            layer.Object.Position = layer.Start + view * (1 - layer.Speed);
    }

    Vector2 Within(Vector2 point)
    {
        if (Limits is not { } limits)
            return point;
        return new(Between(point.X, limits.X + Half.X, limits.X + limits.Width - Half.X),
            Between(point.Y, limits.Y + Half.Y, limits.Y + limits.Height - Half.Y));
    }

    static float Between(float value, float least, float most) => least > most ? (least + most) / 2 : Math.Clamp(value, least, most);
}
