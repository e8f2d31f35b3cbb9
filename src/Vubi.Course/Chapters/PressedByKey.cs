using Vubi.Runtime.Input;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Chapters;

/// <summary>A key holds the button as a finger would, as long as the button can be seen; in a pause it only lets go.</summary>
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
        // a tap may be over within a frame
        var down = Array.Exists(Keys, key => Game.Input.IsDown(key) || Game.Input.WentDown(key));
        if (down == held || down && Time.Delta == 0)
            return;
        held = down;
        // a finger that holds it already keeps it
        if (down)
            button.Press();
        else if (button.IsPressed)
            button.Release();
    }
}
