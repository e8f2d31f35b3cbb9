/*
 * Keeps the particle styles that the flyer and the things on his way share, and wraps a style in a
 * short-lived object where one is needed. Styles with a Burst throw out a fixed number of pieces,
 * those with a Rate stream. Builders either put a style into a particle system of their own and
 * start it when its moment comes, or use Template, which starts and removes itself.
 */
using Vubi.Course.Flight.Things;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;

namespace Vubi.Course.Stages.Flights;

/// <summary>All that sparkles, puffs and rises in a flight.</summary>
static class Sparkles
{
    public static readonly ParticleStyle
        Taken = new() { Pictures = ["flight/sparkle"], Colors = [Kit.Sun, Color.White], Burst = 7, Life = (.3f, .6f), Speed = (1.5f, 4), Size = (.4f, .9f) },
        Puff = new() { Pictures = ["flight/puff", "flight/puff", "flight/hit"], Burst = 8, Life = (.35f, .7f), Speed = (.8f, 2.2f), Size = (.5f, 1.1f) },
        Praise = new() { Pictures = ["flight/heart", "flight/note", "flight/sparkle"], Burst = 14, Life = (.7f, 1.4f), Speed = (2, 5), Size = (.5f, 1), Gravity = 3 },
        Star = new() { Pictures = ["flight/sparkle"], Colors = [Kit.Sun, Kit.Coral, Kit.Sea, Kit.Grape], Rate = 34, Duration = 9, Life = (.5f, 1.1f), Speed = (.3f, 1.5f), Size = (.5f, 1.1f), Spread = .7f },
        Magnet = new() { Pictures = ["flight/magic"], Rate = 16, Life = (.5f, .9f), Speed = (.2f, .8f), Size = (.5f, 1.1f), Spread = 1.4f },
        Fire = new() { Pictures = ["flight/sparkle", "flight/puff"], Colors = [Kit.Coral, Kit.Sun], Rate = 30, Life = (.3f, .6f), Speed = (1, 3), Direction = (150, 210), Size = (.4f, .9f), Spread = .4f },
        Beam = new() { Pictures = ["flight/sparkle", "flight/magic"], Colors = [Kit.Sun, Color.White], Rate = 70, Duration = 1.6f, Life = (.4f, .7f), Speed = (7, 9), Direction = (-93, -87), Size = (.5f, 1), Spread = .25f },
        Lost = new() { Pictures = ["flight/sparkle"], Colors = [Kit.Sun], Burst = 5, Life = (.4f, .8f), Speed = (.5f, 1.5f), Size = (.3f, .6f), Gravity = 4 },
        Hit = new() { Pictures = ["flight/hit", "flight/puff"], Burst = 9, Life = (.4f, .8f), Speed = (2, 5), Size = (.5f, 1.2f), Gravity = 5 };

    /// <summary>A burst that goes away by itself.</summary>
    public static Template Template(string name, ParticleStyle style) => new(name, o =>
    {
        // In front of the flyer at 100 and of a ring's front half at 110.
        o.Order = 120;
        o.Add(new ParticleSystem { Style = style, StartsItself = true });
        // Has to outlast the longest Life of the style, or pieces vanish in mid-air; the longest
        // here is 1.4 seconds, in Praise.
        o.Add<DestroyByTime>(d => d.lifetime = 2);
    });
}
