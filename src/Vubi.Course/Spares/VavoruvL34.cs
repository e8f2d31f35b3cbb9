
namespace Vubi.Course.Spares;

/// <summary>He jumps equally high with the button, however he stands.</summary>
public sealed class VavoruvL34 : CircleScholar
{
    protected override void KeyJump() => rigidbody.AddImpulse(Object.Up * jumpForce);

    protected override void ButtonJump()
    {
        rigidbody.Velocity = rigidbody.Velocity with { Y = jumpForce };
        Game.Log.Write("salto1");
    }

    public override void clickUp()
    {
        Game.Log.Write("exit");
        base.clickUp();
    }
}
