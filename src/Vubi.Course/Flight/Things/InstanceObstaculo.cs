/*
 * Once started, a routine copies the first three templates in turn to where the spawn object then
 * stands.
 */
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Flight.Things;

/// <summary>Sends out three obstacles, one after the other.</summary>
public sealed class InstanceObstaculo : Component
{
    /// <summary>
    /// Needs at least three entries: the loop reads indices 0 to 2 whatever the length.
    /// </summary>
    public Template[] obstaculo = [];
    public SceneObject SpawnObstaculo = null!;

    /// <summary>Seconds between two.</summary>
    public float SpeedSpawn = 1;

    protected override void OnStart() => Run(Obstaculos());

    Steps Obstaculos()
    {
        for (var i = 0; i < 3; i++)
        {
            // No wait before the first: with SpeedSpawn 1 they come at about 0, 1 and 2 seconds.
            if (i > 0)
                yield return Wait.Seconds(SpeedSpawn);
            obstaculo[i].Copy(this, SpawnObstaculo.Position, SpawnObstaculo.Rotation);
        }
    }
}
