/*
 * Checks how a lesson scene finds its director: the class name must end in the scene's name
 * without its first letter, as in "13D1R2" for L13D1R2.
 */
using Vubi.Course;
using Vubi.Course.Activities;
using Vubi.Course.Lessons;

namespace Vubi.Tests.Activities;

public class DirectorTests
{
    [Fact]
    public void Every_scene_of_the_lessons_has_its_own_director() =>
        Assert.All(LessonScene.All, scene => Assert.EndsWith(scene.Name[1..], Directors.Of<ActivityDirector>(scene).GetType().Name));

    [Fact]
    public void A_missing_director_is_named() =>
        Assert.Contains("SoundManagerL40D1R1", Assert.Throws<InvalidOperationException>(() => Directors.Of<ActivityDirector>(new(40, 1, 1))).Message);
}
