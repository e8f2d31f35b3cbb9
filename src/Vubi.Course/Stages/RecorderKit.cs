using System.Numerics;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Sound;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>The microphone that a child sees, and the ear behind it.</summary>
public static class RecorderKit
{
    public static AudioRepeater AddRecorder(this SceneObject canvas, Vector2 at, MixerGroup? group = null)
    {
        var icon = canvas.Add("Microphone", at, place =>
        {
            place.Add("Moving", moving => moving.AddFigure("kit/mic"));
            place.Add<Animator>(a => a.Plan = [Icon]);
        });
        return canvas.Add("Repeater", o =>
        {
            o.Add<SoundSource>(s => s.Group = group);
            // Tried with a fan's noise: at -47 dB it starts no take, and a child who speaks softly is still heard.
            // What is said as soon as the microphone shows is heard, too. A beginner who says "m, í, o, mío" as the guide does
            // is quiet for over two seconds in the middle.
            o.Add(new VoiceRepeater { initialTimeToListen = .5f, mute = .02f, leadIn = .25f, maxTimeWithoutRecord = 2.5f });
            o.Add(new AudioRepeater { iconAnimator = icon.Get<Animator>() });
            var notes = icon.Add("Notes").Add(new ParticleSystem { Style = Notes });
            var repeater = o.Get<VoiceRepeater>();
            repeater.startListenEvent += notes.Play;
            repeater.startTalkingEvent += notes.Stop;
        }).Get<AudioRepeater>();
    }

    /// <summary>The child's voice flies up as long as it is heard.</summary>
    static readonly ParticleStyle Notes = new()
    {
        Pictures = ["flight/note", "flight/note", "flight/sparkle"],
        Burst = 2,
        Rate = 10,
        Spread = .7f,
        Direction = (20, 160),
        Speed = (2.5f, 4.5f),
        Life = (.5f, .9f),
        Size = (1.3f, 2),
    };

    /// <summary>The child's turn, then an ear for its own voice, then well done.</summary>
    static readonly AnimatorLayer Icon = new AnimatorLayer()
        .State(new Motion("Away", 1).Opacity("Moving", Still(0)))
        .State(Show("Speak", "talk", loop: true).Scale("Moving", Swing(.06f, 1.2f, 1)))
        .State(Show("Hear", "listen", loop: true).Turn("Moving", Swing(5, 1.2f)))
        .State(Show("Done", "stop", loop: false).Scale("Moving", Keys((0, .8f), (.2f, 1.15f), (.4f, 1), (1, 1), (1.2f, .2f))).Opacity("Moving", Keys((1, 1), (1.2f, 0))))
        .On(AudioRepeater.Listen, "Speak", .2f).On(AudioRepeater.Talk, "Hear", .1f).On(AudioRepeater.Stop, "Done").Then("Done", "Away");

    static Motion Show(string name, string part, bool loop)
    {
        var motion = new Motion(name, 1.2f, loop).Opacity("Moving", Still(1));
        foreach (var each in (string[])["listen", "talk", "stop"])
            motion.Show(each, each == part);
        return motion;
    }
}
