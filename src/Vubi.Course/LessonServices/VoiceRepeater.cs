using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.LessonServices;

/// <summary>
/// Hears when the child begins to speak, records until it falls quiet, and plays the take back at once. Its sound source
/// sits on the same object.
/// </summary>
public sealed class VoiceRepeater : Component
{
    /// <summary>A living microphone always whispers a little; one that gives nothing at all for so long is none.</summary>
    const double DeafAfter = 5;

    /// <summary>Seconds without a word. The child doesn't want to speak, or can't be heard.</summary>
    const double Patience = 30;

    /// <summary>Seconds after which a take hears no more, if its text isn't a long one.</summary>
    public const float UsualTake = 30;

    /// <summary>Seconds that are kept after the last word, which ends softly. Nobody wants to hear more of the quiet.</summary>
    const double Echo = .5;

    SoundSource audioSource = null!;
    float[] heard = [], data = [];
    Hearing hearing = null!;
    bool start, readyToRecord, record, playing, alive;
    int posSamplesToPlay, voiceEnd, lastSampleLips;
    double lastVoice, timeToStartRecord, endTimeToTalking, nextAnimation;

    /// <summary>So many quiet seconds end a take.</summary>
    public float maxTimeWithoutRecord = .5f;

    /// <summary>A sample this strong is speech, unless the room itself is as loud.</summary>
    public float mute = 0.008f;

    /// <summary>Seconds before it listens, at first and after a take.</summary>
    public float initialTimeToListen = 2, timeToListenAgain = 1;

    /// <summary>Seconds after which a take hears no more.</summary>
    public float maxTimeTalking = UsualTake;

    /// <summary>Seconds from before the first loud sample that belong to the take: the s of "sa" is softer than its a.</summary>
    public float leadIn;

    public float timeBetweenEvents = 0.02f;

    /// <summary>How loud the take was at the last look, while it plays.</summary>
    public float max = -1;

    /// <summary>The child begins to speak; the take begins to play; it has been played.</summary>
    public event Action? startListenEvent, startTalkingEvent, endTalkingEvent;

    /// <summary>Nobody can be heard: there is no microphone, or no longer one, or nobody speaks.</summary>
    public event Action? deafEvent;

    /// <summary>While the take plays: how loud it is, above <see cref="mute"/> or not.</summary>
    public event Action<float>? talkingEvent, talkingLevelMuteEvent;

    public IReadOnlyList<string> GetAvailableMicrophones() => Game.Microphone.Devices;

    protected override void OnCreated() => audioSource = Object.Get<SoundSource>();

    protected override void OnDestroyed() => StopTalking();

    /// <summary>Begins to listen, from the beginning if it did already.</summary>
    public void StartTalking(string? microphone = null)
    {
        heard = Game.Microphone.Start(string.IsNullOrEmpty(microphone) ? null : microphone).Data;
        record = playing = readyToRecord = alive = false;
        posSamplesToPlay = 0;
        hearing = new(mute);
        timeToStartRecord = Time.Now + initialTimeToListen;
        start = true;
    }

    public void StopTalking()
    {
        if (!start)
            return;
        start = false;
        Game.Microphone.End();
        audioSource.Stop();
    }

    protected override void OnFrame()
    {
        if (!start)
            return;
        RecordSound();
        if (readyToRecord)
            Listen();
        if (audioSource.Playing)
        {
            if (Time.Now < nextAnimation)
                return;
            nextAnimation = Time.Now + timeBetweenEvents;
            CheckSamplesToLips();
            return;
        }
        if (playing)
        {
            Fire(endTalkingEvent);
            playing = false;
            hearing = new(mute);
            timeToStartRecord = Time.Now + timeToListenAgain;
        }
        readyToRecord |= Time.Now > timeToStartRecord;
    }

    /// <summary>Hears what is new. What is said in a pause isn't read aloud.</summary>
    void RecordSound()
    {
        var (from, to) = (posSamplesToPlay, Game.Microphone.Position);
        posSamplesToPlay = to;
        if (Time.Scale == 0 || playing)
            return;
        if (from > to)
        {
            hearing.Add(heard.AsSpan(from));
            from = 0;
        }
        hearing.Add(heard.AsSpan(from..to));
    }

    void Listen()
    {
        var spoke = CheckSpeak();
        if (record)
        {
            if (Time.Now - lastVoice >= maxTimeWithoutRecord)
                PlayTake();
        }
        else if (spoke)
        {
            endTimeToTalking = Time.Now + maxTimeTalking;
            record = true;
            Fire(startListenEvent);
        }
        else if (IsDeaf())
            Fire(deafEvent);
    }

    /// <summary>Something was said since the last time.</summary>
    bool CheckSpeak()
    {
        if (record && Time.Now >= endTimeToTalking || hearing.VoiceEnd is not { } end || record && end == voiceEnd)
            return false;
        voiceEnd = end;
        lastVoice = Time.Now - (double)(hearing.Length - end) / Microphone.Frequency;
        return true;
    }

    bool IsDeaf()
    {
        alive = alive || heard.AsSpan().ContainsAnyExcept(0f);
        return !Game.Microphone.Available || Time.Now > timeToStartRecord + (alive ? Patience : DeafAfter);
    }

    void PlayTake()
    {
        record = readyToRecord = false;
        playing = true;
        Fire(startTalkingEvent);
        data = hearing.Cut(hearing.VoiceBegin!.Value - (int)(leadIn * Microphone.Frequency), voiceEnd + (int)(Echo * Microphone.Frequency));
        lastSampleLips = 0;
        audioSource.Play(new Clip("", data));
    }

    void CheckSamplesToLips()
    {
        var position = audioSource.Position;
        max = -1;
        for (var i = lastSampleLips; i < position; i++)
            max = Math.Max(max, data[i]);
        Fire(max > mute ? talkingEvent : talkingLevelMuteEvent, max);
        lastSampleLips = position;
    }
}
