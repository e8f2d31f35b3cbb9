/*
 * Emits, moves and draws particles, kept in an array whose first count entries are the living
 * ones. OnCreated has to run before the first particle comes, since it fills the pictures and the
 * unit that Emit reads. Play sends the burst and leaves Playing set if the style has a rate;
 * OnTurn then feeds the stream, ages what flies and drops what is spent, and Draw shows the rest.
 */
using System.Numerics;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Particles;

/// <summary>Sparkles, dust and magic. Those that fly stay where they are in the scene when their object moves on.</summary>
public sealed class ParticleSystem : Drawable
{
    struct Particle
    {
        /// <summary>
        /// Place is relative to Origin, so Draw has to add it again.
        /// </summary>
        public Vector2 Place, Velocity;
        public float Age, Life, Size, Turn, Spin;
        public Picture Picture;
        public Color Color;
    }

    Particle[] particles = new Particle[16];
    Picture[] pictures = [];
    int count;
    /// <summary>
    /// Seconds since Play, the fraction of a particle carried over to the next turn, and the factor
    /// from units to the object's own measure.
    /// </summary>
    float time, owed, unit = 1;

    public required ParticleStyle Style { get; init; }

    /// <summary>What they fly along with, such as a bar that stays where it is in the picture; null is the scene itself.</summary>
    public SceneObject? Around { get; init; }

    /// <summary>Begins by itself when it is enabled.</summary>
    public bool StartsItself { get; init; }

    /// <summary>New ones are still coming.</summary>
    public bool Playing { get; private set; }

    /// <summary>How many fly now.</summary>
    public int Count => count;

    public override IEnumerable<Picture> Pictures => Style.Pictures.Select(name => Game.Pictures[name]);

    protected internal override void OnCreated()
    {
        pictures = [.. Pictures];
        unit = Object.StandsOnCanvas ? DrawList.PixelsPerUnit : 1;
    }

    protected internal override void OnEnabled()
    {
        if (StartsItself)
            Play();
    }

    protected internal override void OnDisabled() => (Playing, count) = (false, 0);

    /// <summary>Begins; if it plays already, it just goes on.</summary>
    public void Play()
    {
        if (Playing || !On)
            return;
        (Playing, time, owed) = (true, 0, 0);
        for (var i = 0; i < Style.Burst; i++)
            Emit();
        // Without a rate nothing follows the burst, so Play can burst again at once; with one, it
        // does nothing until the stream ends.
        Playing = Style.Rate > 0;
    }

    /// <summary>No more come; those that fly fade in their own time.</summary>
    public void Stop() => Playing = false;

    Vector2 Origin => Around?.Position ?? default;

    void Emit()
    {
        // Doubles the room when it is full: 16, 32, 64. This must not happen while OnTurn holds a
        // reference into the array, so it emits before it moves.
        if (count == particles.Length)
            Array.Resize(ref particles, count * 2);
        var chance = Game.Chance;
        var (sin, cos) = MathF.SinCos(chance.Between(Style.Direction.From, Style.Direction.To) * MathF.PI / 180);
        var speed = chance.Between(Style.Speed.From, Style.Speed.To) * unit;
        var (sinFrom, cosFrom) = MathF.SinCos(chance.Between(0, MathF.Tau));
        particles[count++] = new Particle
        {
            Place = Object.Position - Origin + new Vector2(cosFrom, sinFrom) * chance.Between(0, Style.Spread) * unit,
            Velocity = new Vector2(cos, sin) * speed,
            Life = chance.Between(Style.Life.From, Style.Life.To),
            Size = chance.Between(Style.Size.From, Style.Size.To),
            Turn = chance.Between(-30, 30),
            Spin = chance.Between(-Style.Spin, Style.Spin),
            Picture = pictures[chance.Whole(0, pictures.Length)],
            Color = Style.Colors[chance.Whole(0, Style.Colors.Length)],
        };
    }

    internal override Turn? Turn => Objects.Turn.Particles;

    internal override void OnTurn()
    {
        var seconds = Time.Delta;
        if (Playing)
        {
            time += seconds;
            // Whole particles leave and the rest is kept: at a rate of 10, a turn of .25 seconds
            // owes 2.5, sends two and carries .5 over.
            for (owed += seconds * Style.Rate; owed >= 1; owed--)
                Emit();
            Playing = Style.Duration <= 0 || time < Style.Duration;
        }
        // Runs backwards because a spent particle is overwritten by the last living one, which has
        // had its turn already. Forwards, the one moved in would be skipped.
        for (var i = count - 1; i >= 0; i--)
        {
            ref var p = ref particles[i];
            p.Age += seconds;
            if (p.Age >= p.Life)
            {
                p = particles[--count];
                continue;
            }
            p.Velocity.Y -= Style.Gravity * unit * seconds;
            p.Place += p.Velocity * seconds;
            p.Turn += p.Spin * seconds;
        }
    }

    protected internal override void Draw(DrawList list)
    {
        var origin = Origin;
        for (var i = 0; i < count; i++)
        {
            ref readonly var p = ref particles[i];
            var age = p.Age / p.Life;
            // Grows over the first sixth of its life and shrinks over the last two fifths: with a
            // life of 1.2 seconds it is full from .2 to .72.
            var size = p.Size * Math.Min(1, Math.Min(age * 6, (1 - age) * 2.5f));
            list.AddFree(p.Picture, p.Color * Color, origin + p.Place, p.Turn, size);
        }
    }
}
