using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.LessonServices;

/// <summary>
/// The child's turn: it reads aloud and then hears itself. Whoever begins a turn waits until <see cref="canRec"/> is false,
/// sets it to true again, and goes on.
/// </summary>
public sealed class AudioRepeater : Component
{
    public const string Listen = "LISTEN", Talk = "TALK", Stop = "STOP";

    /// <summary>Seconds in which a child reads aloud where nothing hears it.</summary>
    const double Unheard = 3;

    VoiceRepeater repeater = null!;

    /// <summary>Shows the child when to speak and when to listen.</summary>
    public Animator iconAnimator = null!;

    public bool canRec = true;

    protected override void OnCreated()
    {
        repeater = Object.Get<VoiceRepeater>();
        repeater.startTalkingEvent += StartTalking;
        repeater.endTalkingEvent += StopTalking;
        repeater.deafEvent += StopTalking;
    }

    public void BeginTalk() => Run(Grabar());

    Steps Grabar()
    {
        yield return Wait.Seconds(1);
        iconAnimator.Fire(Listen);
        Game.Microphone.Seek();
        if (Game.Microphone.Available)
        {
            repeater.StartTalking();
            yield break;
        }
        yield return Wait.Seconds(Unheard);
        StopTalking();
    }

    void StartTalking() => iconAnimator.Fire(Talk);

    /// <summary>Also where nothing can be heard: the lesson goes on.</summary>
    void StopTalking()
    {
        iconAnimator.Fire(Stop);
        repeater.StopTalking();
        canRec = false;
    }
}
