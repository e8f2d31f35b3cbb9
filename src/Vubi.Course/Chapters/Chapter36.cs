using Vubi.Runtime.Animation;

namespace Vubi.Course.Chapters;

/// <summary>Chapter 36, at the pond by night, and the end of the course: the page comes nearer while it is read.</summary>
public sealed class SoundManagerL36 : ChapterDirector
{
    /// <summary>The box with which the second half of the text begins.</summary>
    const int SecondHalf = 5;

    /// <summary>Brings the page nearer.</summary>
    public Animator parrafoAnimatorZoom = null!;

    protected override int Chapter => 36;

    protected override Steps BeginText()
    {
        parrafoAnimatorZoom.Fire("1_Titulo");
        yield return Seconds(1);
        parrafoAnimator.Fire("Entrada");
        yield return Seconds(1);
    }

    protected override Steps TurnTo(int box)
    {
        if (box == SecondHalf)
            parrafoAnimatorZoom.Fire("2_Parte");
        return base.TurnTo(box);
    }

    protected override Steps AfterSentence()
    {
        yield return Seconds(1);
    }

    protected override void EndText()
    {
        parrafoAnimator.Fire("Salida");
        base.EndText();
        parrafoAnimatorZoom.Fire("3_Final");
    }

    protected override void AfterRepeating() => parrafoAnimatorZoom.Fire("3_Final");
}

public sealed class ParrafosPerdidosL36 : LostParagraphs;

public sealed class Vavoruv_PlayerControllerL36 : LateScholar
{
    protected override void Flip()
    {
        Game.Log.Write("entro");
        base.Flip();
    }
}

public sealed class Riri_ControllerL36 : LateRiriController;

public sealed class Vavoruv_Riri_ControllerL36 : RiriContacts;
