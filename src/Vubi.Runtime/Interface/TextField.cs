using System.Numerics;
using Vubi.Runtime.Input;

namespace Vubi.Runtime.Interface;

/// <summary>A line to type in, once it has been touched. What it asks for stands in it until something is typed.</summary>
public sealed class TextField : Control
{
    const double Blink = 0.5;
    const float CursorGap = 8;

    /// <summary>What has been typed.</summary>
    public Text Typed { get; set; } = null!;

    /// <summary>Stands there as long as nothing is typed.</summary>
    public Text Placeholder { get; set; } = null!;

    /// <summary>Blinks where the next letter will stand.</summary>
    public Image? Cursor { get; set; }

    public int MaximumLength { get; set; } = 20;

    public event Action<string>? Changed;

    public string Value
    {
        get => Typed.Value;
        set
        {
            if (value == Typed.Value)
                return;
            Typed.Value = value;
            Fire(Changed, value);
        }
    }

    public bool IsTyping => Game.Controls.Typing == this;

    protected internal override void OnPointerDown(Touch touch)
    {
        Game.Controls.Typing = this;
        base.OnPointerDown(touch);
    }

    protected internal override void OnFrame()
    {
        if (IsTyping)
            Type(Game.Input.Typed);
        Placeholder.Visible = Value == "";
        if (Cursor is null)
            return;
        Cursor.Visible = IsTyping && Time.RealNow % (2 * Blink) < Blink;
        var words = Typed.Extent;
        Cursor.Object.LocalPosition = Typed.Object.LocalPosition + new Vector2(words.X + words.Width + CursorGap - Typed.Rect.Size.X * Typed.Rect.Pivot.X, 0);
    }

    void Type(string typed)
    {
        foreach (var character in typed)
            if (character == '\b')
                Value = Value.Length == 0 ? "" : Value[..^1];
            else if (character is '\r' or '\n')
                Game.Controls.Typing = null;
            // the game has no letterforms for emoji, which arrive in two halves
            else if (!char.IsControl(character) && !char.IsSurrogate(character) && Value.Length < MaximumLength)
                Value += character;
    }

    protected internal override void OnDisabled()
    {
        if (IsTyping)
            Game.Controls.Typing = null;
        base.OnDisabled();
    }
}
