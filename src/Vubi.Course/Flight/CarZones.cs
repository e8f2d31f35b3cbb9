using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight;

/// <summary>Cars on the way that have something to say, too.</summary>
public sealed class CarZones : Component
{
    public const string Car = "Car";

    public Runner runner = null!;

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag == Car)
            runner.SayNext(runner.SoundManager.Carros);
    }
}
