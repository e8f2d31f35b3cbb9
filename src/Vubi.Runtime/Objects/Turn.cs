namespace Vubi.Runtime.Objects;

/// <summary>Who moves after whom, once the frame handlers and routines have had their say.</summary>
enum Turn
{
    Animation,
    Paths,
    Camera,
    Particles,
}
