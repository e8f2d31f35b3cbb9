using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Shell;

/// <summary>Shows the start-up picture for a moment, then opens the home screen.</summary>
public sealed class Intro : Component
{
    public float timeout = 1;

    protected override void OnCreated() => Time.TargetFrameRate = 60;

    protected override void OnStart()
    {
        // the first lesson needn't wait for the texts then
        Task.Run(() => Texts.CourseBook.Of(Game));
        Run(_Intro());
    }

    Steps _Intro()
    {
        yield return Wait.Seconds(timeout);
        ManagerScene.Of(Game).loadScene("HomeScreen");
    }
}
