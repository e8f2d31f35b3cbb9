/*
 * A touch by something tagged as lightning starts two routines side by side: one takes the
 * platform away and brings it back, the other plays its sound.
 */
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>A platform that lightning makes vanish for four seconds.</summary>
public sealed class PlataformasDestruiblesRiri : Component
{
    public const string Desaparece = "Desaparece", Aparece = "Aparece";

    /// <summary>Seconds that it is gone.</summary>
    internal const double Gone = 4;

    public Animator animator = null!;
    public Collider boxCollider = null!;
    public SoundSource AudioSourcePlataforma = null!;

    protected override void OnContactEnter(Contact contact)
    {
        if (contact.Other.Tag != Rayo_Controller.Rayo)
            return;
        Run(Vanish());
        Run(Sonido());
    }

    Steps Vanish()
    {
        // Solidity ends at once, not with the animation, and returns only after the wait.
        boxCollider.Enabled = false;
        animator.Fire(Desaparece);
        yield return Wait.Seconds(Gone);
        boxCollider.Enabled = true;
        animator.Fire(Aparece);
    }

    Steps Sonido()
    {
        // Counted from the strike, so it sounds with three of the four seconds still to go.
        yield return Wait.Seconds(1);
        AudioSourcePlataforma.Play();
    }
}
