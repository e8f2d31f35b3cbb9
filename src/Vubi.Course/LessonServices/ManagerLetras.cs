using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;

namespace Vubi.Course.LessonServices;

/// <summary>A tile with a letter on it that lights up while it is said. It comes and goes by an animator of its own.</summary>
public sealed class ManagerLetras : Component
{
    int letterCount;

    public ParticleSystem? particlesInIzq, particlesInDer, particlesUltima;

    /// <summary>Lies under the letter, and keeps its own colour.</summary>
    public Sprite mark = null!;

    public Text letterValue = null!;

    /// <summary>At rest, at first, while it is said, and when it is done.</summary>
    public Color[] color = [];

    /// <summary>What it can show, each with its mark.</summary>
    public string[] letterValues = [];
    public Picture[] letterMarks = [];

    public void SetOriginalColor() => letterValue.Color = color[0];

    public void SetInitColor() => letterValue.Color = color[1];

    public void SetMiddleColor() => letterValue.Color = color[2];

    public void SetFinalColor() => letterValue.Color = color[3];

    /// <summary>Shows one of its letters; it keeps the present one where there is none of that number.</summary>
    public void ChangeLetter(int letterCount)
    {
        if (letterCount < 0 || letterCount >= letterValues.Length)
            return;
        mark.Picture = letterMarks[letterCount];
        letterValue.Value = letterValues[letterCount];
    }

    /// <summary>Steps on to the next one.</summary>
    public void ChangeLetter() => ChangeLetter(++letterCount);

    public void _ParticlesInIzq() => particlesInIzq?.Play();

    public void _ParticlesInDer() => particlesInDer?.Play();

    public void _ParticlesUltima() => particlesUltima?.Play();
}
