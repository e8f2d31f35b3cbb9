using Vubi.Runtime;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;

namespace Vubi.Tests.Runtime;

/// <summary>A bare game with small scenes, for testing the runtime itself.</summary>
static class Stage
{
    public const double Frame = 1 / 60.0;

    public static Game Game(params (string Name, Action<Scene> Build)[] scenes) => new(new GameSetup
    {
        Scenes = scenes.ToDictionary(s => s.Name, s => s.Build),
        Content = Path.Combine(AppContext.BaseDirectory, "content"),
        Seed = 1,
    });

    /// <summary>A game that stands in a scene with one object, one frame old.</summary>
    public static (Game Game, SceneObject Object) One(Action<SceneObject>? build = null)
    {
        SceneObject? made = null;
        var game = Game(("one", scene => made = scene.Add("it", build)));
        game.Scenes.Load("one");
        game.Advance(Frame);
        return (game, made!);
    }

    public static void Frames(this Game game, int count, double seconds = Frame)
    {
        for (var i = 0; i < count; i++)
            game.Advance(seconds);
    }
}

/// <summary>A component that does what a test tells it to.</summary>
sealed class Probe : Component
{
    public Action<Probe>? Created, EnabledNow, DisabledNow, Start, Step, Frame, Gone;

    protected override void OnCreated() => Created?.Invoke(this);
    protected override void OnEnabled() => EnabledNow?.Invoke(this);
    protected override void OnDisabled() => DisabledNow?.Invoke(this);
    protected override void OnStart() => Start?.Invoke(this);
    protected override void OnPhysicsStep() => Step?.Invoke(this);
    protected override void OnFrame() => Frame?.Invoke(this);
    protected override void OnDestroyed() => Gone?.Invoke(this);
}
