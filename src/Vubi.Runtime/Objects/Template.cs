using System.Numerics;

namespace Vubi.Runtime.Objects;

/// <summary>Something that can be made again and again, such as a bullet. A copy is named "Bullet(Clone)".</summary>
public sealed record Template(string Name, Action<SceneObject> Build)
{
    /// <summary>Makes one in the scene of whoever asks.</summary>
    public SceneObject Copy(Component maker, Vector2 position, float rotation = 0) =>
        maker.Game.Objects.Make(maker.Object.Scene, Name + "(Clone)", null, copy =>
        {
            copy.LocalPosition = position;
            copy.LocalRotation = rotation;
            Build(copy);
        });
}
