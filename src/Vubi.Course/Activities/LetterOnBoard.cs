namespace Vubi.Course.Activities;

/// <summary>The letter is shown alone on a board first. Its tiles come and go with each syllable.</summary>
public abstract class LetterOnBoard : LetterPresentation
{
    public override int[] Staying => [];

    protected override Steps Opening()
    {
        yield return Run(Explain());
        foreach (var board in Boards)
            if (board.InView)
                Out(board.Name);
        vubi.frontal();
        yield return Seconds(1);
    }

    /// <summary>What he tells while the board stands there.</summary>
    protected virtual Steps Explain()
    {
        yield return Tell(Pick(opening, 0));
    }
}
