using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Spares;

/// <summary>Lets something begin to move after five seconds.</summary>
public sealed class activarAnimator : Component
{
    public Animator anim = null!;

    protected override void OnStart() => Run(anima());

    Steps anima()
    {
        yield return Wait.Seconds(5);
        anim.Enabled = true;
    }
}
