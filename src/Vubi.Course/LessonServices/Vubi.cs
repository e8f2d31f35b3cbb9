using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;

namespace Vubi.Course;

/// <summary>The guide, as the lessons speak to him: one operation for each thing he can do. None waits until it is done.</summary>
public sealed class Vubi : Component
{
    public const string Frontal = "Frontal", Espera = "Espera", Fuerte = "CelFuerte", Suave = "CelSuave",
        Lento = "HablaLento", Rapido = "HablaRapido", Lateral = "Lateral", Choque = "LateralChoque", Salida = "Salida",
        InStar = "In_Star", OutStar = "Out_Star", SalidaStar = "Salida_Star",
        Calla = "Calla";

    public required Animator animatorVubi { get; init; }

    /// <summary>Talks slowly.</summary>
    public void habla() => animatorVubi.Fire(Lento);

    public void hablaRapido() => animatorVubi.Fire(Rapido);

    /// <summary>Faces the child.</summary>
    public void frontal() => animatorVubi.Fire(Frontal);

    /// <summary>Turns to fly.</summary>
    public void lateral() => animatorVubi.Fire(Lateral);

    /// <summary>A gentle cheer.</summary>
    public void celSuave() => animatorVubi.Fire(Suave);

    /// <summary>A big cheer.</summary>
    public void CelFuerte() => animatorVubi.Fire(Fuerte);

    /// <summary>Lays a finger on his mouth, for a letter that says nothing.</summary>
    public void calla() => animatorVubi.Fire(Calla);

    /// <summary>Waits for the child.</summary>
    public void espera() => animatorVubi.Fire(Espera);

    /// <summary>Bumps into something in flight.</summary>
    public void choque() => animatorVubi.Fire(Choque);

    /// <summary>Leaves.</summary>
    public void salida() => animatorVubi.Fire(Salida);

    /// <summary>Drops what he was still asked for, but for facing the child.</summary>
    public void resetAnimations()
    {
        foreach (var trigger in (string[])[Espera, Fuerte, Suave, Lento, Rapido, Lateral, Choque, Salida, InStar, OutStar, SalidaStar])
            animatorVubi.Clear(trigger);
    }
}
