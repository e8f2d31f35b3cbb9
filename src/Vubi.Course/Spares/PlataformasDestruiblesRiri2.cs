/*
 * Waits for a contact with an object that has the lightning's tag, plays a sound in the family's
 * effects group and then runs Vanish, which removes the platform. The animation's trigger and the
 * waiting time are shared with PlataformasDestruiblesRiri.
 */
using Vubi.Course.Chapters;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Spares;

/// <summary>A platform that lightning makes vanish for good.</summary>
public sealed class PlataformasDestruiblesRiri2 : Component
{
    public Clip sonidoColision = null!;
    public Animator animator = null!;
    public Collider boxCollider = null!;

    protected override void OnContactEnter(Contact contact)
    {
        if (contact.Other.Tag != Rayo_Controller.Rayo)
            return;
        Game.Voices.PlayOnce(this, sonidoColision, group: Shell.Volumes.Of(Game).Effects);
        Run(Vanish());
    }

    Steps Vanish()
    {
        // Switched off before the animation, so that nothing can stand on the platform, or strike
        // it again, while it fades.
        boxCollider.Enabled = false;
        animator.Fire(PlataformasDestruiblesRiri.Desaparece);
        yield return Wait.Seconds(PlataformasDestruiblesRiri.Gone);
        Object.Destroy();
    }
}
