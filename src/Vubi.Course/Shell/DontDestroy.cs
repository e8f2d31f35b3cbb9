using Vubi.Runtime.Objects;

namespace Vubi.Course.Shell;

/// <summary>Keeps its object for the whole run. There is one in a game: a later one removes itself.</summary>
public sealed class DontDestroy : Component
{
    protected override void OnCreated()
    {
        if (Game.Instance<DontDestroy>() is not null)
        {
            Object.Destroy();
            return;
        }
        Game.SetInstance(this);
        Object.Survive();
    }
}
