using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>The scene's thunder: a new clap takes the place of the last.</summary>
public sealed class SoundRayo : Component
{
    public SoundSource rayo = null!;

    protected override void OnCreated() => Game.SetInstance(this);

    public void RayoSonido() => rayo.Play();
}
