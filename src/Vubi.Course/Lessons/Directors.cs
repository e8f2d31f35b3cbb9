using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Finds who directs a lesson's scene: the class that is named after it.</summary>
public static class Directors
{
    /// <summary>What a director's name begins with; the scene's own name follows.</summary>
    static readonly string[] Titles = ["SoundManager", "SM"];

    public static T Of<T>(LessonScene scene) where T : ActivityDirector
    {
        var found = Titles.Select(title => typeof(Directors).Assembly.GetType($"{typeof(Directors).Namespace}.{title}{scene.Name}")).FirstOrDefault(type => type is not null)
            ?? throw new InvalidOperationException($"Nobody directs {scene}: there is no class {Titles[0]}{scene}");
        var director = (T)Activator.CreateInstance(found)!;
        director.Place = scene;
        return director;
    }
}
