using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Lessons;

/// <summary>Lessons 1 to 6: m, p, s, t, l and n.</summary>
public sealed class SoundManagerL1D1R1 : LetterPresentation
{
    /// <summary>Shows the help again; only the first lesson has it.</summary>
    public SceneObject? button_Vavoruv;

    /// <summary>Called by the path before the first letters light up.</summary>
    public void Vavoruv() => Run(_Vavoruv());

    Steps _Vavoruv()
    {
        button_Vavoruv!.SetActive(true);
        yield return Seconds(1);
        Game.Instance<TutorialManager>()!.tutorial_1();
    }
}
