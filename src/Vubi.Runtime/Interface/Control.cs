using Vubi.Runtime.Input;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Interface;

/// <summary>
/// Something on the screen that a finger can hold. Whoever got the press gets its moves and its end, wherever the finger
/// goes. Hiding or disabling a control ends its press without a word.
/// </summary>
public class Control : Component
{
    /// <summary>Held by something else than a finger, such as a key.</summary>
    const int NoFinger = -1;

    bool interactable = true;

    /// <summary>A disabled control can be seen, but a finger does nothing to it.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            interactable = value;
            if (!value)
                Finger = null;
            ShowState();
        }
    }

    public event Action<Touch>? Pressed;
    public event Action<Touch>? Dragged;
    public event Action<Touch>? Released;

    /// <summary>The finger that holds it has slid off.</summary>
    public event Action<Touch>? Exited;

    public Rect Rect => field ??= Object.Get<Rect>();

    /// <summary>The finger that holds it.</summary>
    internal int? Finger { get; set; }

    /// <summary>That finger is over it.</summary>
    internal bool Over { get; set; }

    public bool IsPressed => Finger is not null;

    /// <summary>Holds it as a finger would, until it is released.</summary>
    public void Press()
    {
        if (!On || !Interactable || IsPressed)
            return;
        (Finger, Over) = (NoFinger, true);
        this.Call(static c => ((Control)c).OnPointerDown(default));
    }

    /// <summary>Lets go of it as if the finger had been lifted; nothing if it isn't there to be touched.</summary>
    public void Release()
    {
        if (!On)
            return;
        (Finger, Over) = (null, false);
        this.Call(static c => ((Control)c).OnPointerUp(default));
    }

    protected internal virtual void OnPointerDown(Touch touch) => Fire(Pressed, touch);

    protected internal virtual void OnPointerDrag(Touch touch) => Fire(Dragged, touch);

    protected internal virtual void OnPointerUp(Touch touch) => Fire(Released, touch);

    protected internal virtual void OnPointerExit(Touch touch) => Fire(Exited, touch);

    protected internal override void OnDisabled()
    {
        Finger = null;
        ShowState();
    }

    /// <summary>Looks pressed, disabled or neither.</summary>
    private protected virtual void ShowState() { }
}
