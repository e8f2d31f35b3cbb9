using Vubi.Runtime.Physics;

namespace Vubi.Course.Spares;

/// <summary>He jumps higher from a run, and only while the button is held.</summary>
public sealed class Vavoruv_PlayerControllerL36New : CircleScholar
{
    const float RunningJump = 9;

    public Vavoruv_PlayerControllerL36New() => layerMask = 23;

    /// <summary>What he touched last was an enemy.</summary>
    public bool deathState { get; private set; }

    public void PointerUpSalto() => salto = false;

    protected override void KeyJump() => rigidbody.AddForce(Object.Up * jumpForce);

    protected override void ButtonJump()
    {
        rigidbody.AddImpulse(Object.Up * (pasos ? RunningJump : jumpForce));
        Game.Log.Write(pasos ? "salto2" : "salto1");
    }

    protected override void OnContactEnter(Contact contact) => deathState = contact.Other.Tag == "Enemy";
}
