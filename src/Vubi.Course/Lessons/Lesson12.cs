/*
 * Directs lesson 12 with nine empty classes, so the shared bases decide all that happens; the
 * names alone tie them to their scenes, and Directors.Of throws if one is missing.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 12: f.</summary>
public sealed class SoundManagerL12D1R1 : LetterPresentation;

public sealed class SoundManagerL12D1R2 : PracticeDirector;

public sealed class SoundManagerL12D1R3 : SpeakingDirector;

public sealed class SoundManagerL12D2R1 : WordDirector;

public sealed class SoundManagerL12D2R2 : WordsAloud;

public sealed class SoundManagerL12D2R3 : SliderWithGoodbye;

public sealed class SoundManagerL12D3R1 : SentenceDirector;

public sealed class SoundManagerL12D3R2 : SentencesAloud;

public sealed class SoundManagerL12D3R3 : SliderDirector;
