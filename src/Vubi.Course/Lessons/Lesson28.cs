/*
 * Introduces one letter on its own board and shows it again at the end of the word activity, among
 * the vowels. The word and sentence activities speak about chosen texts only, picked by the number
 * that a text carries. The reading activity replaces its closing, and the rest is inherited.
 */
using Vubi.Course.Activities;
using Vubi.Course.Texts;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 28: y.</summary>
public sealed class SoundManagerL28D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards => [new("ManagerY", "y", Spot.Middle, InView: true)];
}

public sealed class SoundManagerL28D1R2 : PracticeDirector;

public sealed class SoundManagerL28D1R3 : SpeakingDirector;

public sealed class SoundManagerL28D2R1 : WordDirector
{
    protected override int Told => 3;

    public override LetterBoard[] Boards => [new("VocalesY", "a e i o u y")];

    /// <summary>The y lights up when he comes to speak of it.</summary>
    protected override Steps Explain()
    {
        vubi.celSuave();
        yield return Seconds(1);
        vubi.hablaRapido();
        yield return Say(0, "/2.3 b2");
    }

    /// <summary>The y stands with the vowels, whose sound it can have.</summary>
    protected override Steps End() => EndCheering(
        leaving: () =>
        {
            // The word leaves as the vowel board comes in. Position 5 of "a e i o u y", counted
            // from 0, is the y, and it lights after a delay of .6. The light isn't waited for, so
            // the shared ending goes on meanwhile.
            board.Leave();
            In("VocalesY");
            Run(Light(readings[0], Timeline.Of("/.6 b5")));
        },
        left: () => Out("VocalesY"));
}

public sealed class SoundManagerL28D2R2 : WordsAloud
{
    protected override Steps Close()
    {
        yield return Seconds(2);
        CloseBook();
        // Book and microphone are both put away before the closing line is told.
        SendMicrophoneAway();
        yield return Tell(Pick(closing, 0));
        yield return Run(Party(Pick(farewell, 0)));
    }
}

public sealed class SoundManagerL28D2R3 : SliderDirector;

public sealed class SoundManagerL28D3R1 : SentenceDirector
{
    protected override double Rest => .9;

    /// <summary>There is something to tell about two of the sentences.</summary>
    protected override Steps After(int i)
    {
        yield return Lapse;
        // The choice goes by the number of the text, not by its place i in the list. Texts other
        // than 1 and 3 get just the pause above.
        if (texts[i].Number == 1)
        {
            vubi.habla();
            yield return Say(0, "b11");
            yield return Run(SendOff());
        }
        else if (texts[i].Number == 3)
        {
            yield return Tell(Pick(comment, 1));
            yield return Run(SendOff(2));
        }
    }
}

public sealed class SoundManagerL28D3R2 : SentencesAloud;

public sealed class SoundManagerL28D3R3 : SliderDirector;
