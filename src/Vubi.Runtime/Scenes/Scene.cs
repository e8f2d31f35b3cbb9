using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Scenes;

/// <summary>A loaded scene, or one that is on its way.</summary>
public sealed class Scene
{
    internal readonly List<SceneObject> RootList = [];

    internal Scene(Game game, string name) => (Game, Name) = (game, name);

    /// <summary>While the scene is held back: the components that wait for their creation.</summary>
    internal Component[]? Held { get; set; }

    /// <summary>It is there to be seen and found.</summary>
    internal bool Begun { get; set; }

    /// <summary>Unloaded: its objects go at the end of the frame, with whatever still comes into it.</summary>
    internal bool Ending { get; set; }

    public Game Game { get; }
    public string Name { get; }
    public IReadOnlyList<SceneObject> Roots => RootList;

    public SceneObject Add(string name, Action<SceneObject>? build = null) => Game.Objects.Make(this, name, null, build);

    public SceneObject Add(string name, Vector2 at, Action<SceneObject>? build = null) =>
        Add(name, made =>
        {
            made.LocalPosition = at;
            build?.Invoke(made);
        });

    /// <summary>Takes back what was built so far, for a builder that has to begin anew.</summary>
    public void Clear() => Game.Objects.Discard(this);

    public override string ToString() => Name;
}
