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

    /// <summary>What makes it glad.</summary>
    public string trigger = Greets;

    public void Greet() => animator.Fire(trigger);

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag != Scholar.Player)
            return;
        Greet();
        sound?.Play();
    }
}
