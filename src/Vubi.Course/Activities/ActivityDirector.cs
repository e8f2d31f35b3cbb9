using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>
/// Leads an activity by routines that read like a script: <c>yield return Tell(line); vubi.frontal(); yield return
/// Seconds(1);</c>. The scene gives it the guide, his path and its sounds.
/// </summary>
public abstract class ActivityDirector : Component
{
    public Vubi vubi = null!;

    /// <summary>Carries the guide. Its waypoints begin the activity's parts; each part lets it go on.</summary>
    public PathMover path = null!;

    /// <summary>Sparkles when something is done.</summary>
    public ParticleSystem magicD1 = null!;

    public SoundSource voiceSource = null!, efxSource = null!, musicSource = null!;

    /// <summary>Sounds with the first music, where the scene has two.</summary>
    public SoundSource? musicSource2;

    /// <summary>Plays the short tunes, where the scene has some.</summary>
    public SoundSource? jingleSource;

    /// <summary>Listens to the child.</summary>
    public AudioRepeater rec = null!;

    /// <summary>Tells that it is the child's turn.</summary>
    public Clip? recAndPlay;

    /// <summary>For whoever tries an activity out: skips the introduction and the child's turns.</summary>
    public bool debug;

    public float lowPitchRange = .95f, highPitchRange = 1.05f;

    /// <summary>Seconds to breathe between two things that are said.</summary>
    public float timeLapseVoice = 1;

    public void PlaySingleFx(Clip? clip) => efxSource.Play(clip);

    public void PlaySingleVoice(Clip? clip) => voiceSource.Play(clip);

    public void PlaySingleJingle(Clip? clip) => jingleSource?.Play(clip);

    /// <summary>Any of the effects, never quite the same.</summary>
    public void RandomizeSfx(IReadOnlyList<Clip> clips) => Randomize(efxSource, clips);

    public void backGroundMusic(Clip? clip) => musicSource.Play(clip);

    public void backGroundMusic2(Clip? clip) => musicSource2?.Play(clip);

    public void PauseSound()
    {
        musicSource.Pause();
        musicSource2?.Pause();
    }

    public void UnPauseSound()
    {
        musicSource.Resume();
        musicSource2?.Resume();
    }

    /// <summary>Any of the clips, each time a little higher or lower. The source keeps that pitch.</summary>
    protected void Randomize(SoundSource source, IReadOnlyList<Clip> clips)
    {
        if (clips.Count == 0)
            return;
        source.Pitch = Game.Chance.Between(lowPitchRange, highPitchRange);
        source.Play(Game.Chance.Any(clips));
    }

    // ---- the words of a script

    protected static Wait Seconds(double seconds) => Wait.Seconds(seconds);

    protected Wait Lapse => Wait.Seconds(timeLapseVoice);

    /// <summary>Says something, and waits until it is said.</summary>
    /// <param name="extra">Seconds more.</param>
    protected Wait Say(Clip? clip, double extra = 0)
    {
        PlaySingleVoice(clip);
        return Wait.Seconds((clip?.Length ?? 0) + extra);
    }

    /// <summary>The same with the guide's mouth moving.</summary>
    protected Wait Tell(Clip? clip, double extra = 0)
    {
        vubi.hablaRapido();
        return Say(clip, extra);
    }

    /// <summary>One of a list of clips. One that isn't there is logged and takes no time.</summary>
    protected Clip? Pick(IReadOnlyList<Clip> clips, int index)
    {
        if (index < clips.Count)
            return clips[index];
        Game.Log.Error($"{Object.Scene.Name}: there are only {clips.Count} of the clips of which number {index} should be heard");
        return null;
    }

    /// <summary>The child speaks and hears itself; the music is silent meanwhile.</summary>
    /// <param name="show">What the child sees of its turn.</param>
    protected Steps ChildsTurn(Action show)
    {
        PlaySingleFx(recAndPlay);
        rec.BeginTalk();
        show();
        yield return Wait.Until(() =>
        {
            // again and again, since the pause panel brings all music back when it closes
            PauseSound();
            return !rec.canRec;
        });
        rec.canRec = true;
        UnPauseSound();
    }

    // ---- words and sentences that light up

    /// <summary>More frames a second while sentences light up, so that their short steps keep time with the voice.</summary>
    protected void Hasten(int lesson) => Time.TargetFrameRate = lesson < 31 ? 90 : 120;

    protected void Calm() => Time.TargetFrameRate = 60;

    /// <summary>Also when the child leaves in the middle of a sentence.</summary>
    protected override void OnDestroyed() => Calm();

    /// <summary>Lights a text up by its timeline, from the moment at which its recording starts.</summary>
    protected Steps Light(ILights board, Timeline timeline)
    {
        foreach (var beat in timeline.Beats)
        {
            foreach (var action in beat.Actions)
                if (action is Glow glow)
                    board.Light(glow);
                else
                    Perform(((Perform)action).Cue, board);
            if (beat.Hold is { For: HoldFor.Seconds, Seconds: 0 })
                continue;
            yield return beat.Hold.For switch
            {
                HoldFor.Pause => Lapse,
                HoldFor.Clip => Wait.Until(() => voiceSource is { Playing: false, Paused: false }),
                HoldFor.Frame => Wait.EndOfFrame,
                _ => Wait.Seconds(beat.Hold.Seconds),
            };
        }
    }

    /// <summary>What a timeline asks for beside its colours.</summary>
    protected virtual void Perform(Cue cue, ILights board)
    {
        switch (cue)
        {
            case Cue.Sparkle: magicD1.Play(); break;
            case Cue.Out: board.Leave(); break;
            case Cue.Talk: vubi.hablaRapido(); break;
            case Cue.Slow: vubi.habla(); break;
            case Cue.Cheer: vubi.celSuave(); break;
            case Cue.Big: vubi.CelFuerte(); break;
            case Cue.Front: vubi.frontal(); break;
            case Cue.Side: vubi.lateral(); break;
            case Cue.Hush: vubi.calla(); break;
            case Cue.Rest: vubi.espera(); break;
            case Cue.Closing: SayClosing(); break;
            case Cue.Go: path.Resume(); break;
        }
    }

    /// <summary>The line that ends the activity, where a timeline asks for it.</summary>
    protected virtual void SayClosing() => Game.Log.Error($"{Object.Scene.Name} has no closing line");
}
