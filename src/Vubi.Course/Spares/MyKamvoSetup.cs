using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Brings the camera back to the guide after a flight.</summary>
public sealed class MyKamvoSetup : Component
{
    protected override void OnCreated() => Game.SetInstance(this);

    public void SetOffSetReset() => Game.Instance<CameraRig>()!.OffsetX = 0;

    public void FollowYSmootnessReset() => Game.Instance<CameraRig>()!.HorizontalFollowSmoothness = 0;
}
