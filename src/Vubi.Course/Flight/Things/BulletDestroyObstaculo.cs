using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Flight.Things;

/// <summary>A rock that vanishes when it is hit or, where the scene gives a value, stays as a faded picture that stops nobody.</summary>
public sealed class BulletDestroyObstaculo : Component
{
    const float Vanishes = -.1f;

    Sprite material = null!;
    bool broken;

    public float value = Vanishes;

    protected override void OnStart() => material = Object.Get<Sprite>();

    public new void Destroy()
    {
        if (broken)
            return;
        broken = true;
        var part = Object.Children[0];
        part.SetParent(null);
        part.Destroy();
        Object.Get<BoxCollider>().Enabled = false;
        Run(Fade());
    }

    Steps Fade()
    {
        if (value == Vanishes)
        {
            yield return Wait.Frame;
            Object.Destroy();
        }
        else
        {
            value += .5f;
            material.Fade = 1 - value;
        }
    }
}
