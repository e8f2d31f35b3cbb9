/*
 * Puts together the Vavoruv whom the child steers. AddScholar makes one object with body, capsule,
 * figure and sound sources, adds the three controllers it is given and fills their fields with
 * these parts. Scholar and director get to know each other here, and LostParagraphs shares the
 * scholar's step sound. The level's paragraphs have to stand before the call, since their
 * colliders, animators and particles are gathered at once.
 */
using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Stages.Chapters;

/// <summary>Vavoruv as the child plays him. The level is made for his measures: he jumps 3 units high and 4.5 far.</summary>
static class ScholarKit
{
    const float Size = .75f, Width = .7f, Height = 1.7f, Gravity = 24;

    /// <summary>To the right of the walk buttons, which would hide his feet.</summary>
    const float Start = 5.6f;

    static readonly ParticleStyle Dust = new()
    {
        Pictures = ["flight/puff"], Colors = [Kit.Paper.WithAlpha(.8f)], Burst = 5, Life = (.25f, .5f), Speed = (.6f, 1.8f), Direction = (10, 170), Size = (.25f, .5f), Spread = .35f,
    };

    public static void AddScholar(
        this Scene scene, Scholar scholar, LostParagraphs paragraphs, RiriContacts contacts, ChapterDirector director, LevelKit level) =>
        scene.Add("Vavoruv", new(Start, LevelKit.Floor), o =>
        {
            o.Tag = Scholar.Player;
            o.Order = 100;
            o.Add<Body>(b => b.Gravity = Gravity);
            // The object's own place is at his feet: a capsule 1.7 high is lifted by .85, so its
            // lower end lies at 0.
            o.Add<CapsuleCollider>(c => (c.Size, c.Offset) = (new(Width, Height), new(0, Height / 2)));
            o.Add(scholar);
            scholar.soundManager = director;
            director.vavoruv = scholar;
            scholar.vavoruv = o.Add("Figure");
            scholar.animator = scholar.vavoruv.AddVavoruv(Size);
            scholar.groundCheck = o.Add("Feet");
            o.Add(new Landing { Scholar = scholar, Dust = scholar.groundCheck.Add(new ParticleSystem { Style = Dust }) });
            (scholar.wallDetection1, scholar.wallDetection2) = (o.Add("Low", new Vector2(0, .25f)), o.Add("High", new Vector2(0, 1.5f)));
            scholar.raycastDistance = .4f;
            // The steps loop while this source is enabled. It begins disabled, so they are turned
            // on and off through Enabled.
            scholar.footSource = o.Add("Steps").Add<SoundSource>(s =>
                (s.Clip, s.Loop, s.PlaysWhenEnabled, s.Group, s.Volume, s.Enabled) = (scene.Game.Sounds["effects/steps"], true, true, Volumes.Of(scene.Game).Effects, .5f, false));

            o.Add(paragraphs);
            paragraphs.soundManager = director;
            paragraphs.FxMix4Foot = scholar.footSource;
            paragraphs.soundParrafo = o.Add("Found").Add<SoundSource>(s => (s.Clip, s.Group) = (scene.Game.Sounds["effects/magic"], Volumes.Of(scene.Game).Effects));
            // The same index means the same paragraph in all three lists, so each has to be taken
            // from level.Paragraphs in the same order.
            paragraphs.boxColliderParrafo = [.. level.Paragraphs.Select(p => p.Get<BoxCollider>())];
            // The animator wanted is known by being disabled still, so this has to run before
            // anything enables it. First throws if none is.
            paragraphs.animatorParrafo = [.. level.Paragraphs.Select(p => p.AllBelow<Animator>().First(a => !a.Enabled))];
            paragraphs.particleSystemParrafo = [.. level.Paragraphs.Select(p => p.Child("Page")!.Child("Found")!.Get<ParticleSystem>())];

            o.Add(contacts);
            contacts.fx = o.AddSource("Laugh", Volumes.Of(scene.Game).Voice);
            contacts.clipVoice = scene.Game.RecordLine("chapters", "laugh", 34);
        });
}
