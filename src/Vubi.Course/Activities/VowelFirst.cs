using Vubi.Course.Texts;

namespace Vubi.Course.Activities;

/// <summary>A letter that the child knows stands behind the vowel now: "en". Both tiles are there at first, and come anew for each syllable.</summary>
public abstract class VowelFirst : LetterPresentation
{
    public override int[] Staying => [];

    public override int[] InView => [0, 1];

    protected override int[] Letter => [1];

    protected override Steps Opening()
    {
        row.Light(new Glow(Tint.Sound, Letter));
        yield return Tell(Pick(opening, 0));
        row.LeaveAll();
        vubi.frontal();
        yield return Seconds(1);
    }
}
