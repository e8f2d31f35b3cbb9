using Vubi.Runtime.Objects;

namespace Vubi.Course.Stages.Home;

/// <summary>Tells grown-ups when nothing that the child achieves can be kept.</summary>
sealed class SavingSign : Component
{
    public required SceneObject Sign { get; init; }

    protected override void OnFrame() => Sign.SetActive(Game.Preferences.Failing);
}
