using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Finds who directs a lesson's scene: the class that is named after it. A lesson without one of its own shares that of lesson 1.</summary>
public static class Directors
{
    public static T Of<T>(LessonScene scene) where T : ActivityDirector =>
        (T)Activator.CreateInstance(Find(scene) ?? Find(scene with { Lesson = 1 })!)!;

    static Type? Find(LessonScene scene) => typeof(Directors).Assembly.GetType($"{typeof(Directors).Namespace}.SoundManager{scene.Name}");
}
