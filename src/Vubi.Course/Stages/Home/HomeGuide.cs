using System.Numerics;
using Vubi.Course.Shell;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Stages.Home;

/// <summary>The guide flies to where he has room: beside the play button, beside the books, or out of the grown-ups' way.</summary>
sealed class HomeGuide : Component
{
    public static readonly Vector2 ByTheMenu = new(-4.4f, -1.5f);
    static readonly Vector2 ByTheBooks = new(-5.75f, -2.1f), Away = new(-13, -1);

    /// <summary>How much of the way is left after a second.</summary>
    const float Left = .01f;

    public required CanvasMenuController Menu { get; init; }

    protected override void OnFrame()
    {
        var place = Menu.canvasMenu.Active ? ByTheMenu : Menu.canvasLecciones.Active ? ByTheBooks : Away;
        Object.LocalPosition = Vector2.Lerp(place, Object.LocalPosition, MathF.Pow(Left, Time.Delta));
    }
}
