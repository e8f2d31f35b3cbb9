using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>A lost paragraph answers at the first touch, some seconds before it is read. From then on Vavoruv stops at it as at a wall.</summary>
public sealed class Rustling : Component
{
    public ParticleSystem glow = null!;
    public SoundSource sound = null!;

    protected override void OnContactEnter(Contact contact)
    {
        if (contact.Other.Tag != Scholar.Player || glow.Playing)
            return;
        glow.Play();
        sound.Play();
        (Object.Tag, Object.Layer) = (Scholar.Wall, Scholar.GroundLayer);
    }
}
