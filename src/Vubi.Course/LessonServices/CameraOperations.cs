using Vubi.Runtime.Cameras;
using Vubi.Runtime.Routines;

namespace Vubi.Course.LessonServices;

/// <summary>What the activities ask of the camera beyond following.</summary>
public static class CameraOperations
{
    /// <summary>Slides the look ahead from one value to another within a second. Its last step stops a hair short.</summary>
    public static void lerpSetOffSetx(this CameraRig rig, float x, float y) => rig.Run(ChangeSpeed(rig, x, y, 1));

    public static Steps ChangeSpeed(this CameraRig rig, float v_start, float v_end, float duration)
    {
        for (var elapsed = 0f; elapsed < duration;)
        {
            rig.OffsetX = v_start + (v_end - v_start) * Math.Clamp(elapsed / duration, 0, 1);
            elapsed += rig.Time.Delta;
            yield return Wait.Frame;
        }
    }

    public static void SetOffSetx(this CameraRig rig, float x) => rig.OffsetX = x;

    /// <summary>After so many seconds it follows at once.</summary>
    public static void CameraFollowYSetup(this CameraRig rig, float x) => rig.Run(FollowAtOnce(rig, x));

    static Steps FollowAtOnce(CameraRig rig, float seconds)
    {
        yield return Wait.Seconds(seconds);
        rig.HorizontalFollowSmoothness = 0;
    }

    public static void FollowY(this CameraRig rig, bool x) => rig.FollowsVertically = x;

    /// <summary>Despite its name it is the horizontal one.</summary>
    public static void FollowYSmootness(this CameraRig rig, float x) => rig.HorizontalFollowSmoothness = x;

    /// <summary>The speed of one of the landscape's layers; the farthest is 1.</summary>
    public static void ChangeSpeedCameraBackGround(this CameraRig rig, int layer, float speed) => rig.Layers[layer - 1].Speed = speed;
}
