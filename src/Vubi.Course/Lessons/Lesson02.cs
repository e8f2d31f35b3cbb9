/*
 * Gives lesson 2 its nine directors, which Directors.Of finds by class name: a renamed class
 * leaves its scene without one. Shared bases run the activities, and the overrides here change
 * single steps.
 */
using Vubi.Course.Activities;
using Vubi.Course.Texts;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 2: p.</summary>
public sealed class SoundManagerL2D1R1 : LetterPresentation;

public sealed class SoundManagerL2D1R2 : FirstFlights;

public sealed class SoundManagerL2D1R3 : SpeakingDirector
{
    /// <summary>
    /// Worked out when it is read, since Place is set after the constructor has run; in lesson 2 it
    /// gives 1.
    /// </summary>
    protected override int? LessonsDone => Place.Lesson - 1;
}

public sealed class SoundManagerL2D2R1 : AccentedWords;

public sealed class SoundManagerL2D2R2 : WordsAloud
{
    /// <summary>When all is read, the accent of "pío" blinks as he tells about it.</summary>
    protected override Steps Close()
    {
        const int accent = 2;
        SendMicrophoneAway();
        yield return Tell(Pick(farewell, 0));
        var aboutAccent = Pick(farewell, 1);
        PlaySingleVoice(aboutAccent);
        // The line is already playing. A round takes .4 s, so after .8 s the accent stays lit.
        for (var blink = 0; blink < 2; blink++)
        {
            yield return Seconds(.2);
            board.Hide([accent]);
            yield return Seconds(.2);
            board.Light(new Glow(Tint.Fluent, [accent]));
        }
        // Counts the line's whole length from here, .8 s after it began; a missing line adds 0 s.
        yield return Seconds(aboutAccent?.Length ?? 0);
        yield return Run(CloseBeforeParty(Pick(closing, 0)));
    }
}

public sealed class SoundManagerL2D2R3 : SliderWithTime;

public sealed class SoundManagerL2D3R1 : SentenceDirector;

public sealed class SoundManagerL2D3R2 : SentencesAloud;

public sealed class SoundManagerL2D3R3 : SliderWithGoodbye
{
    protected override bool EndsGreatly => false;
}
