using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>Something small that is glad when Vavoruv comes by.</summary>
public sealed class Greeting : Component
{
    public const string Greets = "Greets";

    public Animator animator = null!;
    public SoundSource? sound;

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag != Scholar.Player)
            return;
        animator.Fire(Greets);
        sound?.Play();
    }
}
