/*
 * Builds the opening scene and the objects that handle scene changes. Build shows the intro view,
 * adds a hidden home picture with the guide, and then calls AddSurvivors. AddSurvivors joins a
 * cloud curtain and a SceneController in a ManagerScene, and puts the cloud service on a second
 * object together with DontDestroy. The curtain's animator closes on "FadeIn" and opens on
 * "FadeOut".
 */
using Vubi.Course.LessonServices;
using Vubi.Course.Profiles;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>The first picture, and the two objects that live as long as the game.</summary>
public static class StartUpStage
{
    /// <summary>Where a bank of clouds waits out of sight.</summary>
    const float Aside = 1300, Seconds = .7f;

    public static void Build(Scene scene)
    {
        scene.AddView("shell/intro");
        scene.Add("Intro").Add<Intro>();
        // what the home screen shows first can be drawn meanwhile
        scene.Add("Home", home =>
        {
            home.Add<Sprite>(s => s.Picture = scene.Game.Pictures["landscapes/home"]);
            home.Add("Vubi").AddGuide(2.1f);
            home.SetActive(false);
        });
        AddSurvivors(scene);
    }

    public static void AddSurvivors(Scene scene)
    {
        scene.Add("SceneController", o =>
        {
            var curtain = AddCurtain(o);
            var control = o.Add<SceneController>(c => c.settings = new() { scenes = [.. SceneList.All.Keys] });
            o.Add<ManagerScene>(m => (m.fadeAnimation, m.control) = (curtain, control));
        });
        scene.Add("Manager", o =>
        {
            o.Add<CloudServiceGame>();
            o.Add<DontDestroy>();
        });
    }

    /// <summary>Between two scenes the child flies through clouds.</summary>
    static Animator AddCurtain(SceneObject parent)
    {
        var curtain = parent.Add("Curtain", canvas =>
        {
            canvas.IsCanvas = true;
            canvas.Order = 10000;
            canvas.AddImage("Left", new(-320, 0), "shell/curtain").Visible = false;
            var right = canvas.AddImage("Right", new(320, 0), "shell/curtain");
            (right.Visible, right.Object.LocalScale) = (false, new(-1, 1));
        });
        // Closing has no follow-up state, so the clouds stay shut until "FadeOut" comes, which is
        // answered only from Closing. Opening goes on to Open by itself, where both banks are
        // hidden again.
        return curtain.Add<Animator>(a => a.Plan =
        [
            new AnimatorLayer()
                .State("Open", Clouds("Open", Still(Aside)).Hide("Left").Hide("Right"))
                .State("Closing", Clouds("Closing", Keys((0, Aside), (Seconds, 0))))
                .State("Opening", Clouds("Opening", Keys((0, 0), (Seconds, Aside))))
                .On("FadeIn", "Open", "Closing")
                // somebody is quick to go on
                .On("FadeIn", "Opening", "Closing", blend: Seconds)
                .On("FadeOut", "Closing", "Opening")
                .Then("Opening", "Open"),
        ]);
    }

    /// <summary>
    /// One curve drives both banks in mirror image. In Closing, away is 1300 at time 0, so Left is
    /// moved by -1300 and Right by 1300; at .7 seconds both offsets are 0 and the banks stand in
    /// their own places.
    /// </summary>
    static Motion Clouds(string name, Func<float, float> away) => new Motion(name, Seconds)
        .Move("Left", time => -away(time)).Move("Right", away).Show("Left").Show("Right");
}
