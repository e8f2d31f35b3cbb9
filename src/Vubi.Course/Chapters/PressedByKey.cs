using Vubi.Runtime.Input;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Chapters;

/// <summary>A key holds the button as a finger would, as long as the button can be seen.</summary>
public sealed class PressedByKey : Component
{
    Control button = null!;
    bool held;

    /// <summary>Any of these.</summary>
    public required Key[] Keys { get; init; }

    protected override void OnCreated() => button = Object.Get<Control>();

    /// <summary>Whoever still holds the key when the button comes back walks on.</summary>
    protected override void OnEnabled() => held = false;

    protected override void OnFrame()
    {
        var down = Array.Exists(Keys, Game.Input.IsDown);
        if (down == held)
            return;
        held = down;
        // a finger that holds it already keeps it
        if (down)
            button.Press();
        else if (button.IsPressed)
            button.Release();
    }
}
