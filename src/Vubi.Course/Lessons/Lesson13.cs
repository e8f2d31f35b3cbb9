/*
 * Directs lesson 13 by the shared bases alone, through empty classes that are looked up by scene
 * name.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 13: v.</summary>
public sealed class SoundManagerL13D1R1 : LetterPresentation;

public sealed class SoundManagerL13D1R2 : PracticeDirector;

public sealed class SoundManagerL13D1R3 : SpeakingDirector;

public sealed class SoundManagerL13D2R1 : WordDirector;

public sealed class SoundManagerL13D2R2 : WordsAloud;

public sealed class SoundManagerL13D2R3 : SliderDirector;

/// <summary>
/// Found by the second title, SM, after the search for SoundManagerL13D3R1 has given nothing.
/// </summary>
public sealed class SML13D3R1 : SentenceDirector;

public sealed class SoundManagerL13D3R2 : SentencesAloud;

public sealed class SoundManagerL13D3R3 : SliderDirector;
