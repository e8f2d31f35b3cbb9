using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.LessonServices;

/// <summary>
/// Hears when the child begins to speak, records until it falls quiet, and plays the take back at once. Its sound source
/// sits on the same object.
/// </summary>
public sealed class VoiceRepeater : Component
{
    /// <summary>So many loud samples in a row are a voice, not a click.</summary>
    const int VoiceSamples = 6;

    /// <summary>A living microphone always whispers a little; one that gives nothing at all for so long is none.</summary>
    const double DeafAfter = 5;

    /// <summary>Seconds without a word. The child doesn't want to speak, or can't be heard.</summary>
    const double Patience = 30;

    /// <summary>Seconds that are kept after the last word, which ends softly. Nobody wants to hear more of the quiet.</summary>
    const double Echo = .5;

    SoundSource audioSource = null!;
    float[] heard = [];
    List<float> data = [];
    bool start, readyToRecord, record, playing, alive;
    int posSamplesToPlay, posLastSample, lastSampleLips;
    double lastVoice, timeToStartRecord, endTimeToTalking, nextAnimation;

    /// <summary>So many quiet seconds end a take.</summary>
    public float maxTimeWithoutRecord = .5f;

    /// <summary>A sample this strong is speech.</summary>
    public float mute = 0.008f;

    /// <summary>Seconds before it listens, at first and after a take.</summary>
    public float initialTimeToListen = 2, timeToListenAgain = 1;

    /// <summary>Seconds after which a take hears no more.</summary>
    public float maxTimeTalking = 30;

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
        posSamplesToPlay = posLastSample = 0;
        endTimeToTalking = 0;
        timeToStartRecord = Time.Now + initialTimeToListen;
        start = true;
    }

    /// <summary>For what the child reads next. A beginner stops before each syllable, and longer before each word.</summary>
    /// <param name="seconds">After so many a take hears no more.</param>
    public void GiveTime(int words, double seconds) =>
        (maxTimeWithoutRecord, maxTimeTalking) = (words > 1 ? 2 : 1, (float)seconds);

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
        posLastSample = Game.Microphone.Position;
        // what is said in a pause isn't read aloud
        if (Time.Scale == 0)
            posSamplesToPlay = posLastSample;
        Listen();
        if (record)
            RecordSound();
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
            timeToStartRecord = Time.Now + timeToListenAgain;
        }
        readyToRecord |= Time.Now > timeToStartRecord;
    }

    void Listen()
    {
        if (!readyToRecord)
            return;
        var voice = CheckSpeak();
        if (voice >= 0)
            lastVoice = Time.Now;
        if (record)
        {
            if (Time.Now - lastVoice >= maxTimeWithoutRecord)
                PlayTake();
        }
        else if (voice >= 0)
        {
            endTimeToTalking = Time.Now + maxTimeTalking;
            data = [];
            Fire(startListenEvent);
            posSamplesToPlay = Before(voice);
            record = true;
        }
        else if (IsDeaf())
            Fire(deafEvent);
    }

    /// <summary>Where the take begins: the ring holds one second, and not all of it is older than the voice.</summary>
    int Before(int voice)
    {
        var older = heard.Length - 1 - (posLastSample - voice + heard.Length) % heard.Length;
        var lead = Math.Min((int)(leadIn * Microphone.Frequency), older);
        return (voice - lead + heard.Length) % heard.Length;
    }

    bool IsDeaf()
    {
        alive = alive || heard.AsSpan().ContainsAnyExcept(0f);
        return !Game.Microphone.Available || Time.Now > timeToStartRecord + (alive ? Patience : DeafAfter);
    }

    /// <summary>Where speech was recognised in what is new, or -1. What lies across the ring's seam is heard in two parts.</summary>
    int CheckSpeak()
    {
        if (endTimeToTalking != 0 && Time.Now >= endTimeToTalking)
            return -1;
        if (posSamplesToPlay <= posLastSample)
            return LoopCheckSpeak(posSamplesToPlay, posLastSample);
        var voice = LoopCheckSpeak(posSamplesToPlay, heard.Length);
        return voice >= 0 ? voice : LoopCheckSpeak(0, posLastSample);
    }

    int LoopCheckSpeak(int from, int to)
    {
        for (int i = from, loud = 0; i < to; i++)
        {
            loud = Math.Abs(heard[i]) >= mute ? loud + 1 : 0;
            if (loud == VoiceSamples)
                return i;
        }
        return -1;
    }

    void RecordSound()
    {
        if (posSamplesToPlay > posLastSample)
        {
            data.AddRange(heard.AsSpan(posSamplesToPlay));
            posSamplesToPlay = 0;
        }
        data.AddRange(heard.AsSpan(posSamplesToPlay..posLastSample));
        posSamplesToPlay = posLastSample;
    }

    void PlayTake()
    {
        endTimeToTalking = 0;
        record = readyToRecord = false;
        playing = true;
        Fire(startTalkingEvent);
        RecordSound();
        var quiet = (int)(Math.Max(0, Time.Now - lastVoice - Echo) * Microphone.Frequency);
        audioSource.Play(new Clip("", [.. data.SkipLast(quiet)]));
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
