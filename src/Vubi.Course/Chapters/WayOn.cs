using Vubi.Runtime.Objects;

namespace Vubi.Course.Chapters;

/// <summary>Points at the walk buttons at first, and again when the child gets no further for a while.</summary>
public sealed class WayOn : Component
{
    /// <summary>Seconds until it points, and how many units are a way further.</summary>
    const double Patience = 20;
    const float Further = 1;

    float furthest;
    double since;

    public Scholar scholar = null!;

    /// <summary>An arrow above each button.</summary>
    public readonly List<SceneObject> hints = [];

    protected override void OnStart() => (furthest, since) = (scholar.Object.Position.X, Time.Now);

    protected override void OnFrame()
    {
        if (scholar.Object.Position.X > furthest + Further)
            (furthest, since) = (scholar.Object.Position.X, Time.Now);
        else if (Time.Now > since + Patience)
        {
            since = Time.Now;
            foreach (var hint in hints)
                hint.SetActive(true);
        }
    }
}
