/*
 * Puts Riri above one region of a level and defines the two templates his attack is made of.
 * AddRiri fills the RiriController it is given with his figure, his voice, the region's left and
 * right, and the joystick and music of the director. Two movers steer the same object: entrada
 * calls the controller's Rayo at each place for a bolt, and salida leads him off beyond the
 * region's exit. Both are left disabled, so he stays outside until one is enabled.
 */
using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages.Chapters;

/// <summary>Riri above one region of a level, his ways and his lightning.</summary>
static class RiriKit
{
    const float Speed = 4.5f;

    static readonly ParticleStyle Electric = new()
    {
        Pictures = ["flight/sparkle"], Colors = [Kit.Sun, Color.White], Burst = 14, Life = (.2f, .5f), Speed = (2, 5), Size = (.4f, .9f), Spread = .8f,
    };

    /// <summary>The flash where a bolt strikes, and what flies up there.</summary>
    static readonly Template Strike = new("Strike", o =>
    {
        o.Order = 130;
        o.Add("Flash", flash =>
        {
            flash.PopsUp();
            flash.Add<Sprite>(s => s.Picture = o.Game.Pictures["chapters/strike"]);
            flash.Destroy(.35f);
        });
        o.Add(new ParticleSystem { Style = Electric, StartsItself = true });
        // Outlasts the flash, which goes after .35 s, because the sparks live for up to .5 s and
        // would be cut off if both went together.
        o.Destroy(1.5f);
    });

    /// <summary>It leans a little as it falls, so that it slips off whoever is below.</summary>
    static readonly Template Bolt = new("Rayo", o =>
    {
        o.Tag = Rayo_Controller.Rayo;
        o.Order = 110;
        o.Add<Body>(b => (b.Gravity, b.Velocity) = (14, new(.8f, -5)));
        o.Add<Rayo_Controller>(r =>
        {
            r.sprite = o.Add<Sprite>(s => s.Picture = o.Game.Pictures["chapters/bolt"]);
            r.colliderRayo = o.Add<CapsuleCollider>(c => c.Size = new(.4f, 1));
            r.sonidoColision = o.Game.Sounds["effects/hit"];
            r.rayoDestroy = Strike;
        });
    });

    /// <summary>He waits out of sight, and goes to and fro between the places where he throws his bolts until Vavoruv is past.</summary>
    public static RiriController AddRiri(this Scene scene, RiriController riri, LevelKit.Region region, ChapterDirector director)
    {
        var outside = region.Entrance + new Vector2(14, 16);
        scene.Add("Riri", outside, o =>
        {
            o.Order = 120;
            o.Add(riri);
            riri.riri = o.Add("Figure");
            riri.animator = riri.riri.AddRiri();
            riri.electric_Rayo = o.Add(new ParticleSystem { Style = Electric });
            riri.objetoAInstanciar = Bolt;
            riri.joystick = director.joystick;
            (riri.music, riri.music2) = (director.musicSource, director.musicSource2!);
            riri.fx = o.AddSource("Voice", Volumes.Of(scene.Game).Voice);
            riri.clipVoice = scene.Game.RecordLine("chapters", "riri", director.text.Number);
            (riri.bloqueoLateralIzq, riri.bloqueoLateralDer) = (region.Left, region.Right);

            Waypoint Throws(Vector2 at) => new Waypoint(at).Calling(riri.Rayo);
            var bolts = region.Bolts.OrderBy(at => at.X).ToList();
            // The places are sorted from left to right and then taken backwards without repeating
            // the last: a, b, c becomes a, b, c, b, a. The round ends where it began, so starting
            // it again makes no leap.
            riri.entrada = o.Add(new PathMover { Speed = Speed, moveToPath = true, StartsItself = true, Waypoints = [.. bolts.Concat(bolts.SkipLast(1).Reverse()).Select(Throws)] });
            // Each end starts the next round, and nothing in this method ends them.
            riri.entrada.Ended += riri.entrada.StartMove;
            riri.salida = o.Add(new PathMover
            {
                Speed = 8,
                moveToPath = true,
                StartsItself = true,
                Waypoints = [new(region.Exit + new Vector2(6, 7)), new(region.Exit + new Vector2(24, 18))],
            });
            // Both paths start themselves, and both move this one object. They are switched off
            // here so that they do not pull at him together.
            riri.entrada.Enabled = riri.salida.Enabled = false;
        });
        return riri;
    }
}
