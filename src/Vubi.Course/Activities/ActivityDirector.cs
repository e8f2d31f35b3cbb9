using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>Leads an activity together with the guide: <c>yield return Tell(line); vubi.frontal(); yield return Seconds(1);</c></summary>
public abstract class ActivityDirector : SceneDirector
{
    /// <summary>Where in the course it is.</summary>
    public LessonScene Place { get; internal set; }

    public Vubi vubi = null!;

    /// <summary>Carries the guide. Its waypoints begin the activity's parts; each part lets it go on.</summary>
    public PathMover path = null!;

    /// <summary>Sparkles when something is done.</summary>
    public ParticleSystem magicD1 = null!;

    /// <summary>Tells that it is the child's turn.</summary>
    public Clip? recAndPlay;

    /// <summary>Seconds to breathe between two things that are said.</summary>
    public float timeLapseVoice = 1;

    /// <summary>Seconds that a letter or syllable takes within a line, at most.</summary>
    const double LongestSound = .9;

    // ---- the words of a script

    protected Wait Lapse => Wait.Seconds(timeLapseVoice);

    /// <summary>Says something with the guide's mouth moving.</summary>
    protected Wait Tell(Clip? clip, double extra = 0)
    {
        vubi.hablaRapido();
        return Say(clip, extra);
    }

    /// <summary>Until nothing is said any more.</summary>
    protected Wait Silence => Wait.Until(() => voiceSource is { Playing: false, Paused: false });

    public override void PlaySingleVoice(Clip? clip)
    {
        base.PlaySingleVoice(clip);
        if (clip is not null && clip.Name.StartsWith(Recordings.Folder) && CourseBook.Of(Game).Sounds.In(clip.Name[Recordings.Folder.Length..]) is { Count: > 0 } sounds)
            Run(Follow(clip, sounds));
    }

    Steps Follow(Clip line, IReadOnlyList<SaidSound> sounds)
    {
        // a board that comes with the line is there then
        yield return Wait.Frame;
        foreach (var (sound, seconds) in sounds)
        {
            yield return Wait.Until(() => voiceSource.Clip != line || voiceSource.Position >= seconds * line.Frequency);
            if (voiceSource.Clip != line)
                yield break;
            Hear(sound);
        }
        yield return Wait.Until(() => voiceSource.Clip != line || voiceSource is { Playing: false, Paused: false }
            || voiceSource.Position >= (sounds[^1].Seconds + LongestSound) * line.Frequency);
        EndHearing();
    }

    /// <summary>He says a letter or syllable in the middle of a line: what shows it can move.</summary>
    protected virtual void Hear(string sound) { }

    /// <summary>He speaks of other things again.</summary>
    protected virtual void EndHearing() { }

    /// <summary>The child speaks and hears itself.</summary>
    /// <param name="show">What the child sees of its turn.</param>
    protected Steps ChildsTurn(Action show) => ChildsTurn(recAndPlay, show);

    /// <summary>The same for a syllable, where the child hears itself sooner.</summary>
    protected Steps ChildsTurn(LetterRow syllable)
    {
        rec.Object.Get<VoiceRepeater>().maxTimeWithoutRecord = 1.5f;
        return ChildsTurn(() => syllable.Paint(Tint.Sound));
    }

    // ---- words and sentences that light up

    /// <summary>More frames a second while sentences light up, so that their short steps keep time with the voice; from lesson 31 on even more.</summary>
    protected void Hasten() => Time.TargetFrameRate = Place.Lesson < 31 ? 90 : 120;

    /// <summary>Lights a text up by its timeline, from the moment at which its recording starts.</summary>
    protected Steps Light(ILights board, Timeline timeline)
    {
        // Counted from the beginning: if each step only waited for itself, the parts of frames would add up, and the letters
        // would fall behind the voice.
        var due = Time.Now;
        foreach (var beat in timeline.Beats)
        {
            foreach (var action in beat.Actions)
                if (action is Glow glow)
                    board.Light(glow);
                else
                    Perform(((Perform)action).Cue, board);
            if (beat.Hold.For is HoldFor.Clip or HoldFor.Frame)
            {
                yield return beat.Hold.For == HoldFor.Clip ? Silence : Wait.EndOfFrame;
                due = Time.Now;
            }
            else if (beat.Hold.Lasts(timeLapseVoice) is > 0 and var seconds)
            {
                due += seconds;
                yield return Wait.Seconds(due - Time.Now);
            }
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
