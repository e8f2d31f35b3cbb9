using System.Numerics;
using Vubi.Runtime.Scenes;

namespace Vubi.Runtime.Objects;

/// <summary>
/// A thing in a scene: a place in a tree, and components that make it do something. y points up, angles are in degrees
/// and turn left.
/// </summary>
public sealed class SceneObject
{
    readonly List<Component> components = [];
    readonly List<SceneObject> children = [];
    Vector2 localPosition;
    Vector2 localScale = Vector2.One;
    float localRotation, squeeze = 1;
    Matrix3x2 world;
    float rotation;
    bool mirrored, placed;
    bool activeSelf = true;

    internal SceneObject(Game game, Scene scene, string name, SceneObject? parent)
    {
        Game = game;
        Scene = scene;
        Name = name;
        Parent = parent;
        (parent?.children ?? scene.RootList).Add(this);
        Active = parent?.Active ?? true;
    }

    public Game Game { get; }
    public Scene Scene { get; private set; }
    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>0 to 31, for the masks of rays and overlaps.</summary>
    public int Layer { get; set; }

    /// <summary>Higher is nearer to the child's eye. It adds to the parent's; equals are drawn in the order of the tree.</summary>
    public int Order { get; set; }

    /// <summary>It and all below it stand on the screen, in full-HD pixels from the middle, not in the world.</summary>
    public bool IsCanvas { get; set; }

    public bool StandsOnCanvas => IsCanvas || Parent is { StandsOnCanvas: true };

    /// <summary>How much of it and all below it is seen, from 0 to 1.</summary>
    public float Opacity { get; set; } = 1;

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// <summary>False once it is destroyed.</summary>
    public bool Alive { get; private set; } = true;

    /// <summary>Will be gone at the end of this frame.</summary>
    internal bool Doomed { get; private set; }

    /// <summary>Destroyed while it was being made: it hears nothing more and can't be found.</summary>
    internal bool Stillborn { get; private set; }

    // ---- place

    public Vector2 LocalPosition
    {
        get => localPosition;
        set { localPosition = value; Moved(); }
    }

    public float LocalRotation
    {
        get => localRotation;
        set { localRotation = value; Moved(); }
    }

    /// <summary>A negative x mirrors the object and its children.</summary>
    public Vector2 LocalScale
    {
        get => localScale;
        set { localScale = value; Moved(); }
    }

    /// <summary>A passing change of size, such as a pressed button's, apart from the scale that scenes and animations set.</summary>
    internal float Squeeze
    {
        get => squeeze;
        set { squeeze = value; Moved(); }
    }

    public Vector2 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public float Rotation
    {
        get { Place(); return rotation; }
        set => LocalRotation = Parent is null ? value : Parent.Mirrored ? Parent.Rotation - value : value - Parent.Rotation;
    }

    /// <summary>From the object's own space to the world's.</summary>
    public Matrix3x2 World
    {
        get { Place(); return world; }
    }

    /// <summary>Right and up follow the rotation, not the mirroring.</summary>
    public Vector2 Right => Direction(Rotation);
    public Vector2 Up => Direction(Rotation + 90);

    /// <summary>Counts its moves, so that others needn't compare places.</summary>
    internal int Moves { get; private set; }

    bool Mirrored
    {
        get { Place(); return mirrored; }
    }

    public void Turn(float degrees) => LocalRotation += degrees;

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, World);

    public Vector2 ToLocal(Vector2 point) =>
        Matrix3x2.Invert(World, out var inverse) ? Vector2.Transform(point, inverse) : point - Position;

    static Vector2 Direction(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(cos, sin);
    }

    void Place()
    {
        if (placed)
            return;
        var (sin, cos) = MathF.SinCos(localRotation * MathF.PI / 180);
        world = new Matrix3x2(
            localScale.X * squeeze * cos, localScale.X * squeeze * sin,
            -localScale.Y * squeeze * sin, localScale.Y * squeeze * cos,
            localPosition.X, localPosition.Y);
        rotation = localRotation;
        mirrored = localScale.X * localScale.Y < 0;
        if (Parent is not null)
        {
            world *= Parent.World;
            rotation = Parent.mirrored ? Parent.rotation - localRotation : Parent.rotation + localRotation;
            mirrored ^= Parent.mirrored;
        }
        placed = true;
    }

    void Moved()
    {
        Moves++;
        if (!placed)
            return;
        placed = false;
        foreach (var child in children)
            child.Moved();
    }

    // ---- tree

    /// <summary>Makes a child. What it is made of is said in <paramref name="build"/>; then its creation handlers run.</summary>
    public SceneObject Add(string name, Action<SceneObject>? build = null) => Game.Objects.Make(Scene, name, this, build);

    public SceneObject Add(string name, Vector2 at, Action<SceneObject>? build = null) =>
        Add(name, child =>
        {
            child.LocalPosition = at;
            build?.Invoke(child);
        });

    /// <summary>Moves it below another parent, or out of the tree with null. It stays where it stands in the world.</summary>
    public void SetParent(SceneObject? parent, bool keepPlace = true)
    {
        for (var up = parent; up is not null; up = up.Parent)
            if (up == this)
                throw new InvalidOperationException($"{Where}: an object can't be its own parent");
        var (position, turn, size) = (Position, Rotation, WorldScale);
        (Parent?.children ?? Scene.RootList).Remove(this);
        Parent = parent;
        if (parent is not null)
            Enter(parent.Scene);
        (parent?.children ?? Scene.RootList).Add(this);
        Moved();
        if (keepPlace)
        {
            var outer = parent?.WorldScale ?? Vector2.One;
            LocalScale = new(outer.X == 0 ? 0 : size.X / outer.X, outer.Y == 0 ? 0 : size.Y / outer.Y);
            Position = position;
            Rotation = turn;
        }
        Refresh();
    }

    Vector2 WorldScale
    {
        get
        {
            var size = localScale;
            for (var up = Parent; up is not null; up = up.Parent)
                size *= up.localScale;
            return size;
        }
    }

    /// <summary>Its place among its siblings; what comes later is drawn over the others.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            Siblings.Remove(this);
            Siblings.Insert(Math.Clamp(value, 0, Siblings.Count), this);
        }
    }

    List<SceneObject> Siblings => Parent?.children ?? Scene.RootList;

    /// <summary>Takes it out of its scene: no change of scenes removes it any more.</summary>
    public void Survive()
    {
        if (Parent is not null)
            SetParent(null);
        Scene.RootList.Remove(this);
        Enter(Game.Scenes.Survivors);
        Scene.RootList.Add(this);
    }

    void Enter(Scene scene)
    {
        Scene = scene;
        foreach (var child in children)
            child.Enter(scene);
    }

    // ---- active or not

    /// <summary>Itself and all its parents are active.</summary>
    public bool Active { get; private set; }

    /// <summary>How often the object has become active, so that its animators know to begin anew.</summary>
    internal int Activations { get; private set; }

    /// <summary>Its own switch, whatever its parents say.</summary>
    public bool ActiveSelf => activeSelf;

    public void SetActive(bool active)
    {
        if (activeSelf == active || !Alive)
            return;
        activeSelf = active;
        Refresh();
    }

    internal void Refresh()
    {
        var active = Alive && activeSelf && (Parent?.Active ?? true);
        if (active == Active)
            return;
        Active = active;
        Activations += active ? 1 : 0;
        for (var i = 0; i < components.Count; i++)
            components[i].Refresh();
        for (var i = 0; !active && i < components.Count; i++)
            Game.Routines.EndAll(components[i], tasksToo: false);
        for (var i = 0; i < children.Count; i++)
            children[i].Refresh();
    }

    // ---- components

    public T Add<T>(Action<T>? setup = null) where T : Component, new() => Add(new T(), setup);

    /// <summary>Takes a component that is set up already: <c>Add(new Sprite { Picture = tree })</c>.</summary>
    public T Add<T>(T component, Action<T>? setup = null) where T : Component
    {
        component.Object = this;
        components.Add(component);
        Game.Objects.Adopt(component, () => setup?.Invoke(component));
        return component;
    }

    /// <summary>The first component of a kind on this object.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && component.Alive)
                return found;
        return null;
    }

    /// <summary>The first component of a kind on this object; it must be there.</summary>
    public T Get<T>() where T : class => Find<T>() ?? throw new InvalidOperationException($"{Where} has no {typeof(T).Name}");

    /// <summary>The first on this object or, depth first, below it.</summary>
    public T? FindBelow<T>() where T : class
    {
        if (Find<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.FindBelow<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first on this object or above it.</summary>
    public T? FindAbove<T>() where T : class => Find<T>() ?? Parent?.FindAbove<T>();

    /// <summary>Every component of a kind on this object and below it.</summary>
    public IEnumerable<T> AllBelow<T>() where T : class =>
        components.OfType<T>().Concat(children.SelectMany(c => c.AllBelow<T>()));

    /// <summary>The child of that name, directly below.</summary>
    public SceneObject? Child(string name) => children.Find(c => c.Name == name);

    // ---- end

    /// <summary>Takes it away at the end of this frame, or later. Until then it can be used; a second call does nothing.</summary>
    public void Destroy(float afterSeconds = 0)
    {
        if (!Alive || Doomed)
            return;
        if (afterSeconds > 0)
        {
            Game.Objects.DestroyLater(this, afterSeconds);
            return;
        }
        Doomed = true;
        if (components.Exists(c => c.BeingCreated) && !components.Exists(c => c.On))
            BeStillborn();
        Game.Objects.Doom(this);
    }

    void BeStillborn()
    {
        Stillborn = true;
        foreach (var child in children)
            child.BeStillborn();
    }

    internal void End()
    {
        if (!Alive)
            return;
        foreach (var child in children.ToArray())
            child.End();
        Siblings.Remove(this);
        activeSelf = false;
        Refresh();
        Alive = false;
        for (var i = components.Count - 1; i >= 0; i--)
            components[i].End();
    }

    internal void Forget(Component component) => components.Remove(component);

    public string Where => $"{Scene.Name}/{Name}";

    public override string ToString() => Where;
}
