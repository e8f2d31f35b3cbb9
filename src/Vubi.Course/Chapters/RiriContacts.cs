using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>Sits on Vavoruv. Where he touches an unseen marker Riri comes, leaves, or only laughs.</summary>
public abstract class RiriContacts : Component
{
    /// <summary>Names of the markers; the first two end with the region's number.</summary>
    public const string Entrance = "EntradaR", Exit = "SalidaR", Laugh = "RiriRisa";

    /// <summary>Who plays region 1, 2 and 3.</summary>
    public RiriController[] riri = [];

    public SoundSource fx = null!;
    public Clip? clipVoice;

    protected override void OnContactEnter(Contact contact)
    {
        var marker = contact.Other;
        if (marker.Name == Laugh)
        {
            marker.Destroy();
            fx.Play(clipVoice);
            return;
        }
        for (var region = 1; region <= riri.Length; region++)
            if (marker.Name == Entrance + region || marker.Name == Exit + region)
            {
                Game.Instance<Scholar>()!.clickUp();
                marker.Destroy();
                if (marker.Name == Entrance + region)
                    riri[region - 1].ActivarEntradaRiri();
                else
                    riri[region - 1].ActivarSalidaRiri(region);
            }
    }
}
