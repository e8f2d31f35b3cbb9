/*
 * Moves a body from input read in each frame. OnFrame turns the keys into a direction for
 * MoverPersonaje, which looks ahead with a ray before it calls Go; the pointer methods only set
 * flags, for which OnFrame calls Go to the side. haSaltado bars a second jump until OnContactEnter
 * meets the ground.
 */
using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Course.Spares;

/// <summary>Moves its body by keys in all directions, and by two buttons to the sides. One jump until it lands.</summary>
public sealed class Vavoruv_PlayerController : Component
{
    Body rb = null!;
    bool haSaltado;

    public float velocidad = 5, fuerzaSalto = 10;

    /// <summary>The button is held.</summary>
    public bool derecha, izquierda;

    protected override void OnStart() => rb = Object.Get<Body>();

    protected override void OnFrame()
    {
        var direccion = new Vector2(Game.Input.Horizontal.Value, Game.Input.Vertical.Value);
        // Normalizing a zero vector would divide by zero. Otherwise the length becomes 1, so a
        // diagonal (1, 1) turns into about (.71, .71) and is no faster than a straight way.
        direccion = direccion.Length() > .00001f ? Vector2.Normalize(direccion) : Vector2.Zero;
        if (Game.Input.Jumped)
            Saltar();
        MoverPersonaje(direccion);
        if (derecha)
            Go(Object.Right);
        if (izquierda)
            Go(-Object.Right);
    }

    void Saltar()
    {
        if (haSaltado)
            return;
        rb.AddImpulse(new(0, fuerzaSalto));
        haSaltado = true;
    }

    void MoverPersonaje(Vector2 direccion)
    {
        // The ray is just as long as this frame's step: at speed 5 and .02 seconds, .1.
        if (direccion != Vector2.Zero && Game.Physics.Ray(Object.Position, direccion, velocidad * Time.Delta) is null)
            Go(direccion);
    }

    void Go(Vector2 direction) => rb.MoveTo(Object.Position + direction * velocidad * Time.Delta);

    /// <summary>
    /// Ground makes the right side false and so allows the next jump; other layers leave haSaltado
    /// as it was.
    /// </summary>
    protected override void OnContactEnter(Contact contact) => haSaltado &= contact.Collider.Object.Layer != Scholar.GroundLayer;

    public void PointerDownDerecha() => derecha = true;

    public void PointerUpDerecha() => derecha = false;

    public void PointerDownIzquierda() => izquierda = true;

    public void PointerUpIzquierda() => izquierda = false;
}
