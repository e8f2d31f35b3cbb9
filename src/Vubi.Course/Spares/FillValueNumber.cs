using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Tells how full an image is, out of a hundred.</summary>
public sealed class FillValueNumber : Component
{
    public Image TargetImage = null!;

    protected override void OnFrame() => Object.Get<Text>().Value = (TargetImage.FillAmount * 100).ToString("F0", Time.Culture);
}
