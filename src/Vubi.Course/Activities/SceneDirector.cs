using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>
/// Leads a scene by routines that read like a script. What every such script needs stands here: the scene's sounds, and the
/// child's turn at the microphone.
/// </summary>
public abstract class SceneDirector : Component
{
    public SoundSource voiceSource = null!, efxSource = null!, musicSource = null!;

    /// <summary>Sounds with the first music, where the scene has two.</summary>
    public SoundSource? musicSource2;

    /// <summary>Plays the short tunes, where the scene has some.</summary>
    public SoundSource? jingleSource;

    /// <summary>Listens to the child.</summary>
    public AudioRepeater rec = null!;

    /// <summary>The microphone, hidden until the child's turns begin.</summary>
    public SceneObject iconVoice = null!;

    /// <summary>For whoever tries an activity out: skips the introduction and the child's turns.</summary>
    public bool debug;

    public float lowPitchRange = .95f, highPitchRange = 1.05f;

    public void PlaySingleFx(Clip? clip) => efxSource.Play(clip);

    public virtual void PlaySingleVoice(Clip? clip)
    {
        // an exclamation may have changed it
        voiceSource.Pitch = 1;
        voiceSource.Play(clip);
    }

    public void PlaySingleJingle(Clip? clip) => jingleSource?.Play(clip);

    /// <summary>Any of the effects, never quite the same.</summary>
    public void RandomizeSfx(IReadOnlyList<Clip> clips) => Randomize(efxSource, clips);

    /// <summary>Any of the clips, each time a little higher or lower. What is said next sounds as always.</summary>
    public virtual void RandomizeVoice(IReadOnlyList<Clip> clips) => Randomize(voiceSource, clips);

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

    /// <summary>Says something, and waits until it is said.</summary>
    /// <param name="extra">Seconds more.</param>
    protected Wait Say(Clip? clip, double extra = 0)
    {
        PlaySingleVoice(clip);
        return Wait.Seconds((clip?.Length ?? 0) + extra);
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
    /// <param name="cue">Tells that it is the child's turn.</param>
    /// <param name="show">What the child sees of its turn.</param>
    protected Steps ChildsTurn(Clip? cue, Action show)
    {
        PlaySingleFx(cue);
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

    /// <summary>The child has had its turns.</summary>
    protected void SendMicrophoneAway() => iconVoice.Get<Animator>().Fire("OUT");

    /// <summary>Back to the usual frames a second.</summary>
    protected void Calm() => Time.TargetFrameRate = 60;

    /// <summary>Also when the child leaves in the middle of a sentence.</summary>
    protected override void OnDestroyed() => Calm();
}
