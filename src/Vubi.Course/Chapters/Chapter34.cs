/*
 * Sets what chapter 34 does differently in the reading that ChapterDirector leads. Round there
 * runs BeginText, then TurnTo and AfterBox for each box, and EndText last; the overrides here move
 * the page along with the boxes. EnterStretch changes the level, and the other types adjust their
 * bases or take them as they are.
 */
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Chapters;

/// <summary>Chapter 34, in the wood: the level changes stretch by stretch, and the page is turned while it is read.</summary>
public sealed class SoundManagerL34 : ChapterDirector
{
    /// <summary>The level's stretches, and the scene of the closing words. Only one is there at a time.</summary>
    public SceneObject R1 = null!, R2 = null!, R3 = null!, R3Final = null!;

    protected override int Chapter => 34;
    public override int ReadingFrameRate => 60;
    protected override int ClosingSoundWith => 4;
    protected override Wait AfterReadingAlone => Seconds(0);

    protected override Steps _Parte1()
    {
        Game.Log.Write("?");
        return base._Parte1();
    }

    /// <summary>
    /// Takes 2 to 4: with 2, R2 comes and R1 goes. Stretch 1 has none before it, so 1 would reach
    /// for index -1 and throw.
    /// </summary>
    protected override void EnterStretch(int number)
    {
        SceneObject[] stretches = [R1, R2, R3, R3Final];
        stretches[number - 1].SetActive(true);
        stretches[number - 2].SetActive(false);
    }

    protected override Steps BeginText()
    {
        parrafoAnimator.Fire("Titulo");
        yield return Seconds(3);
    }

    /// <summary>
    /// The new box comes before the old one goes, so both are in for half a second; the base sends
    /// the old one out first.
    /// </summary>
    protected override Steps TurnTo(int box)
    {
        Game.Log.Write($"Cuadro {box + 1}");
        cuadroTexto[box].Fire(In);
        yield return Seconds(.5);
        if (box > 0)
            cuadroTexto[box - 1].Fire(Out);
    }

    /// <summary>
    /// Adds four seconds after box 0, two after box 2 and none after the others.
    /// </summary>
    protected override Steps AfterBox(int box)
    {
        if (box == 0)
        {
            yield return Seconds(2);
            parrafoAnimator.Fire("Parte1");
            yield return Seconds(2);
        }
        else if (box == 2)
        {
            parrafoAnimator.Fire("Parte2");
            yield return Seconds(2);
        }
    }

    protected override void EndText()
    {
        parrafoAnimator.Fire("Final");
        base.EndText();
    }
}

public sealed class ParrafosPerdidosL34 : LostParagraphs
{
    /// <summary>The scene says how the first reading goes.</summary>
    protected override void SetMode(int paragraph)
    {
        // Paragraph 3 is logged and still goes on to the base; 0 and 1 never reach it.
        if (paragraph == 3)
            Game.Log.Write("1");
        if (paragraph > 1)
            base.SetMode(paragraph);
    }
}

public sealed class Vavoruv_PlayerControllerL34 : Scholar;

public sealed class Riri_ControllerL34 : RiriController
{
    protected override Exit TimesOf(int region) => region == 1 ? new(Path: 1, Barrier: 0, Controls: 2) : new(Path: 2, Barrier: 0, Controls: 3);
}

public sealed class Vavoruv_Riri_ControllerL34 : RiriContacts;
