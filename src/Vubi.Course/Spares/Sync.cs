using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Does things later, at most one in a frame.</summary>
public sealed class Sync : Component
{
    readonly List<(double Due, Action Action)> tasks = [];

    /// <summary>Something to be done so many seconds from now.</summary>
    public void Nueva(float tiempo, Action accion) => tasks.Add((Time.Now + tiempo, accion));

    protected override void OnFrame()
    {
        var next = tasks.FindIndex(task => task.Due < Time.Now);
        if (next < 0)
            return;
        var action = tasks[next].Action;
        tasks.RemoveAt(next);
        action();
    }
}
