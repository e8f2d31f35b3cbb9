using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Words that come and go softly, in white light.</summary>
public sealed class TextAlpha : Component
{
    public Text AlphaText = null!;

    protected override void OnFrame() => AlphaText.Color = new Color(255, 255, 255, Alpha.Pulse(Time.Now, .8f));
}
