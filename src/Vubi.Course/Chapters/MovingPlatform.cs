using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Course.Chapters;

/// <summary>Takes along whatever stands on it. What moves the platform is the scene's affair.</summary>
public class MovingPlatform : Component
{
    protected override void OnContactEnter(Contact contact) => contact.Other.SetParent(Object);

    protected override void OnContactExit(Contact contact) => contact.Other.SetParent(null);
}
