using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>A lost leaf of the book, to be picked up by Vavoruv.</summary>
public sealed class TrozoCollider : Component
{
    public SoundSource fx = null!;
    public Clip audioClip = null!;

    /// <summary>The first begins when it is picked up, the second ends.</summary>
    public ParticleSystem particulas1 = null!, particulas2 = null!;

    /// <summary>Disabled until then; its first state is what is seen then.</summary>
    public Animator animatorTrozo = null!;

    public CircleCollider collider = null!;

    /// <summary>Whose leaf it is.</summary>
    public bool l34, l35, l36;

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag != Scholar.Player)
            return;
        fx.Play(audioClip);
        particulas1.Play();
        particulas2.Stop();
        animatorTrozo.Enabled = true;
        collider.Enabled = false;
        if (l34)
            Count<SoundManagerL34>();
        if (l35)
            Count<SoundManagerL35>();
        if (l36)
            Count<SoundManagerL36>();
        Run(Leave());
    }

    void Count<T>() where T : ChapterDirector => ((T)Game.Instance<ChapterDirector>()!).ParrafosHUD();

    Steps Leave()
    {
        yield return Wait.Seconds(2);
        Object.Destroy();
    }
}
