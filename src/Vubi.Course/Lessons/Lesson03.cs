/*
 * Binds lesson 3's scenes to the shared activity bases by class name, with a few waits and one
 * count set apart.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 3: s.</summary>
public sealed class SoundManagerL3D1R1 : LetterPresentation;

public sealed class SoundManagerL3D1R2 : FirstFlights;

public sealed class SoundManagerL3D1R3 : SpeakingDirector
{
    /// <summary>
    /// Gives 2 in lesson 3, and needs Place to be set first.
    /// </summary>
    protected override int? LessonsDone => Place.Lesson - 1;
}

public sealed class SoundManagerL3D2R1 : WordDirector;

public sealed class SoundManagerL3D2R2 : FirstWordsAloud;

public sealed class SoundManagerL3D2R3 : SliderWithGoodbye
{
    /// <summary>
    /// Follows timeLapseVoice at each read instead of holding a fixed number.
    /// </summary>
    protected override double Breath => timeLapseVoice;
}

public sealed class SoundManagerL3D3R1 : SentenceDirector
{
    protected override double Arrival => 5;

    protected override double Answer => 0;
}

public sealed class SoundManagerL3D3R2 : SentencesAloud;

public sealed class SoundManagerL3D3R3 : SliderWithGoodbye;
