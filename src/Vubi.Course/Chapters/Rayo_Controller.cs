using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>A bolt of Riri's lightning. It ends with thunder where it strikes the ground; nobody is hurt by it.</summary>
public sealed class Rayo_Controller : Component
{
    /// <summary>What it is tagged with. A platform that such a thing touches can vanish.</summary>
    public const string Rayo = "Rayo";

    public Clip sonidoColision = null!;
    public Drawable sprite = null!;
    public Collider colliderRayo = null!;

    /// <summary>The flash where it strikes.</summary>
    public Template rayoDestroy = null!;

    protected override void OnContactEnter(Contact contact)
    {
        if (contact.Collider.Object.Layer != Scholar.GroundLayer)
            return;
        Game.Instance<SoundRayo>()!.RayoSonido();
        Game.Voices.PlayOnce(this, sonidoColision, group: Shell.Volumes.Of(Game).Effects);
        sprite.Visible = false;
        colliderRayo.Enabled = false;
        rayoDestroy.Copy(this, contact.Point);
        Run(Fade());
    }

    Steps Fade()
    {
        yield return Wait.Seconds(2);
        Object.Destroy();
    }
}
