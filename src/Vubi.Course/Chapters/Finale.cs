using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Chapters;

/// <summary>All who live at the end of the level are glad with Vavoruv, each a little after the other.</summary>
public sealed class Finale : Component
{
    public void Begin()
    {
        foreach (var lantern in Object.AllBelow<Lantern>())
            lantern.Light();
        foreach (var (i, friend) in Object.AllBelow<Greeting>().Index())
            RunTask(Cheer(friend, i * .17f));
    }

    static Steps Cheer(Greeting friend, float late)
    {
        yield return Wait.Seconds(late);
        while (true)
        {
            friend.Greet();
            yield return Wait.Seconds(1.2);
        }
    }
}
