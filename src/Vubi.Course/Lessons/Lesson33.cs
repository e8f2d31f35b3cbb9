using Vubi.Course.Activities;
using Vubi.Course.Texts;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 33: w.</summary>
public sealed class SoundManagerL33D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerW", "w", Place.Middle, InView: true),
        new("ManagerU", "u"),
    ];

    /// <summary>The last syllable leaves while it is still being said.</summary>
    public override IEnumerable<Utterance> Said(string item, Timeline lights) => item == "wu"
        ? [new(Speech.OfSounds("u"), 0), new(Speech.OfSyllable(item), 1)]
        : base.Said(item, lights);

    protected override Steps Explain()
    {
        In("ManagerU");
        yield return Tell(Pick(opening, 0));
        Out("ManagerU");
        yield return Tell(Pick(opening, 1));
    }
}

public sealed class SoundManagerL33D1R2 : PracticeDirector;

public sealed class SoundManagerL33D1R3 : SpeakingDirector;

public sealed class SoundManagerL33D2R1 : ReadingDirector;

public sealed class SoundManagerL33D2R2 : ReadAloudDirector;

public sealed class SoundManagerL33D2R3 : SliderDirector;

public sealed class SoundManagerL33D3R1 : ReadingDirector;

public sealed class SoundManagerL33D3R2 : ReadAloudDirector;

public sealed class SoundManagerL33D3R3 : SliderDirector;
