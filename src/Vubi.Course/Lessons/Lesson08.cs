using Vubi.Course.Activities;
using Vubi.Runtime.Animation;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 8: b.</summary>
public sealed class SoundManagerL8D1R1 : LetterPresentation;

public sealed class SoundManagerL8D1R2 : PracticeDirector
{
    protected override double BookWait => 1;

    /// <summary>The stars fly ahead to the book.</summary>
    protected override Steps Introduce()
    {
        yield return Run(base.Introduce());
        progressBar.Object.SetActive(true);
        progressBar.Object.Get<Animator>().Fire("OUT");
    }
}

public sealed class SoundManagerL8D1R3 : SpeakingDirector;

public sealed class SoundManagerL8D2R1 : ReadingDirector;

public sealed class SoundManagerL8D2R2 : ReadAloudDirector;

public sealed class SoundManagerL8D2R3 : SliderDirector;

public sealed class SoundManagerL8D3R1 : ReadingDirector;

public sealed class SoundManagerL8D3R2 : ReadAloudDirector;

public sealed class SoundManagerL8D3R3 : SliderDirector;
