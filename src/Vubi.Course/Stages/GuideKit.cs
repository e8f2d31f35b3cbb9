using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages;

/// <summary>The guide in the activities that he tells standing, large and at the left.</summary>
public static class GuideKit
{
    /// <summary>He flies in from outside at once. The way is the scene's, and calls the activity's parts.</summary>
    public static PathMover AddGuide(this Scene scene, ActivityDirector director, Vector2 from)
    {
        var guide = scene.Add("Vubi", from);
        director.vubi = guide.AddGuide(1.75f);
        return director.path = guide.Add(new PathMover { Speed = 7, Soft = true, StartsItself = true });
    }
}
