/*
 * Passes the flyer's entry into the trigger on to an animator as "Open".
 */
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

/// <summary>A gate that opens for the flyer.</summary>
public sealed class obstaculoOpen : Component
{
    /// <summary>
    /// Assigned from outside, so it may sit on another object, unlike Palanca's.
    /// </summary>
    public Animator animator = null!;

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag == Runner.Player)
            animator.Fire("Open");
    }
}
