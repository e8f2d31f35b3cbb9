using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>Riri's lightning does some good: what it strikes here gives light from then on.</summary>
public sealed class Lantern : Component
{
    public const string Lights = "Lights";

    public Animator animator = null!;
    public SoundSource sound = null!;

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag == Rayo_Controller.Rayo)
            Light();
    }

    public void Light()
    {
        animator.Fire(Lights);
        sound.Play();
    }
}
