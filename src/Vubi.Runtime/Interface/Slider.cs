using Vubi.Runtime.Input;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Interface;

/// <summary>A knob on a track, from <see cref="Least"/> at the left to <see cref="Most"/> at the right.</summary>
public sealed class Slider : Control
{
    /// <summary>So near to the end, it is the end: no child hits the last pixel.</summary>
    const float Snap = 12;

    float value;

    /// <summary>Where the knob is still to go.</summary>
    float? goal;

    /// <summary>The knob runs after the finger, and crosses the track in so many seconds; 0 has it there at once.</summary>
    public float Crossing { get; set; }

    public float Least { get; set; }
    public float Most { get; set; } = 1;

    /// <summary>It stops only at whole numbers.</summary>
    public bool Whole { get; set; }

    /// <summary>Moves along the track.</summary>
    public SceneObject? Knob { get; set; }

    /// <summary>Shows how far it is.</summary>
    public Image? Fill { get; set; }

    /// <summary>The value has changed, by hand or by code.</summary>
    public event Action<float>? Changed;

    public float Value
    {
        get => value;
        set
        {
            var next = Math.Clamp(Whole ? MathF.Round(value) : value, Least, Most);
            if (next == this.value)
                return;
            this.value = next;
            Arrange();
            Fire(Changed, next);
        }
    }

    protected internal override void OnCreated()
    {
        value = Math.Clamp(value, Least, Most);
        Arrange();
    }

    protected internal override void OnPointerDown(Touch touch)
    {
        Follow(touch);
        base.OnPointerDown(touch);
    }

    protected internal override void OnPointerDrag(Touch touch)
    {
        Follow(touch);
        base.OnPointerDrag(touch);
    }

    void Follow(Touch touch)
    {
        var along = Rect.FromScreen(touch.Position).X + Rect.Size.X * Rect.Pivot.X;
        var to = along >= Rect.Size.X - Snap ? Most : Math.Clamp(Least + (Most - Least) * along / Rect.Size.X, Least, Most);
        if (Crossing == 0)
            Value = to;
        else
            goal = to;
    }

    protected internal override void OnFrame()
    {
        if (goal is not { } to || !Interactable)
            return;
        var step = (Most - Least) * Time.Delta / Crossing;
        if (Math.Abs(to - value) <= step)
            (Value, goal) = (to, null);
        else
            Value += to > value ? step : -step;
    }

    void Arrange()
    {
        var part = Most > Least ? (value - Least) / (Most - Least) : 0;
        if (Fill is not null)
            Fill.FillAmount = part;
        if (Knob is not null)
            Knob.LocalPosition = Knob.LocalPosition with { X = Rect.Size.X * (part - Rect.Pivot.X) };
    }
}
