using Vubi.Runtime.Input;

namespace Vubi.Runtime.Interface;

/// <summary>A click is a press and a release on it. It gives way a little under the finger.</summary>
public sealed class Button : Control
{
    /// <summary>How small it gets while it is pressed, and how fast it comes back.</summary>
    const float Squeezed = 0.94f, PerSecond = 1;

    /// <summary>The pressed button's face lies lower, and its icon with it.</summary>
    const float IconSinks = 8;

    ButtonLook? look;

    public event Action? Clicked;

    /// <summary>The pictures that its image shows; without them the image stays as the scene sets it.</summary>
    public ButtonLook? Look
    {
        get => look;
        set
        {
            look = value;
            ShowState();
        }
    }

    /// <summary>What stands on the button's face.</summary>
    public Image? Icon { get; set; }

    /// <summary>The image that shows the button itself.</summary>
    public Image Image => field ??= Object.Get<Image>();

    protected internal override void OnPointerDown(Touch touch)
    {
        ShowState();
        base.OnPointerDown(touch);
    }

    protected internal override void OnPointerUp(Touch touch)
    {
        ShowState();
        base.OnPointerUp(touch);
        if (Over && On && Interactable)
            Fire(Clicked);
    }

    protected internal override void OnFrame()
    {
        var size = IsPressed && Over ? Squeezed : 1;
        if (Object.Squeeze == size)
            return;
        // down at once, back softly
        Object.Squeeze = Math.Min(size, Object.Squeeze + PerSecond * Time.RealDelta);
        ShowState();
    }

    protected internal override void OnDisabled()
    {
        Object.Squeeze = 1;
        base.OnDisabled();
    }

    private protected override void ShowState()
    {
        if (look is null)
            return;
        var down = IsPressed && Over;
        Image.Picture = !Interactable ? look.Off : down ? look.Down : look.Up;
        if (Icon is null)
            return;
        Icon.Object.LocalPosition = new(0, down ? -IconSinks * Rect.Size.Y / look.Up.Size.Y : 0);
        Icon.Object.Opacity = Interactable ? 1 : 0.5f;
    }
}
