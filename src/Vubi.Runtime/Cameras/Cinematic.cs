using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Cameras;

/// <summary>Shows the child something elsewhere, and comes back.</summary>
public sealed class Cinematic : Component
{
    float time;

    /// <summary>Each place that is shown: the seconds to get there, and how long it is looked at.</summary>
    public List<(Vector2 Place, float Travel, float Hold)> Stops { get; init; } = [];

    public float ReturnSeconds { get; init; } = 1;

    public event Action? Ended;

    public void Play()
    {
        time = 0;
        Game.Instance<CameraRig>()?.Play(this);
    }

    /// <summary>Where to look now; false when it is over.</summary>
    internal bool Advance(float seconds, Vector2 home, ref Vector2 view)
    {
        if (!Alive)
            return false;
        time += seconds;
        var (left, from) = (time, home);
        foreach (var (place, travel, hold) in Stops)
        {
            if (left < travel + hold)
            {
                view = Vector2.Lerp(from, place, Ease(travel <= 0 ? 1 : left / travel));
                return true;
            }
            left -= travel + hold;
            from = place;
        }
        if (left < ReturnSeconds)
        {
            view = Vector2.Lerp(from, home, Ease(left / ReturnSeconds));
            return true;
        }
        Fire(Ended);
        return false;
    }

    static float Ease(float t) => t >= 1 ? 1 : t * t * (3 - 2 * t);
}
