using System.Runtime.InteropServices;
using Vubi.Runtime.Sound;

namespace Vubi.Course.LessonServices;

/// <summary>
/// All that the microphone hears in one turn, and when somebody speaks in it. A fan, rain or a humming computer isn't a voice:
/// what doesn't stand out from the quietest moment of a few seconds is the room. Since a quiet moment may still come, what is
/// taken for the room can turn out to be a voice later, as a long "mmm" does when it ends. And the child is what is loudest: a
/// television talks on more softly.
/// </summary>
/// <param name="mute">A sample this strong is speech where it is quiet.</param>
sealed class Hearing(float mute)
{
    /// <summary>Samples in a moment, a tenth of a second: what is shorter can be quiet in the middle of a low hum.</summary>
    const int Moment = Microphone.Frequency / 10;

    /// <summary>So many loud samples in a row are a voice, not a click.</summary>
    const int VoiceSamples = 6;

    /// <summary>Moments before and after in which it looks for the quietest one. Few hold a sound for so long.</summary>
    const int Around = 40;

    /// <summary>Moments in which a microphone may only be waking up, and is no measure of the room.</summary>
    const int Waking = 3;

    /// <summary>Tried with fans and rain: they swell to 1.7 times their quietest moment, seldom to 1.9. A voice near the microphone goes far beyond.</summary>
    const float Margin = 1.9f;

    /// <summary>How quickly it follows what lies below a voice, so that a hum or rumble doesn't count: 300 Hz.</summary>
    const float Below = .042f;

    /// <summary>Where the room is so much softer than speech, none of its peaks can be taken for it.</summary>
    const float Quiet = 1 / 20f;

    /// <summary>How quickly it follows a voice. What hisses above it, 3 kHz, hardly counts.</summary>
    const float Above = .35f;

    /// <summary>What has less than this share of the child's strength is a soft "s" or a fading word near a clear one, and else a television.</summary>
    const float Clear = .4f;

    /// <summary>Moments in which a clear word is near.</summary>
    const int Near = 30;

    /// <summary>From moment to moment less is expected of the child's strength: many read on more and more softly.</summary>
    const float Tiring = .995f;

    /// <summary>So much alike are the waves of a voice that holds a sound. Those of a fan are all different.</summary>
    const float Tone = .55f;

    /// <summary>Samples that are taken together to compare waves, and how many of these together a wave of a voice has.</summary>
    const int Together = 10, ShortestWave = 7, LongestWave = 44;

    readonly List<float> samples = [];
    readonly List<(float Peak, float Mean, float Likeness)> moments = [];

    float hum, speech;
    (int First, int Last)? spoken;

    /// <summary>How many samples it has heard.</summary>
    public int Length => samples.Count;

    public void Add(ReadOnlySpan<float> heard)
    {
        samples.AddRange(heard);
        if ((moments.Count + 1) * Moment > samples.Count)
            return;
        do
            moments.Add(Measure(Samples(moments.Count)));
        while ((moments.Count + 1) * Moment <= samples.Count);
        spoken = FindVoice();
    }

    /// <summary>The first sample that is surely a voice.</summary>
    public int? VoiceBegin
    {
        get
        {
            if (spoken is not { First: var first })
                return null;
            for (var (i, loud) = (first * Moment, 0); ; i++)
            {
                loud = Math.Abs(samples[i]) >= mute ? loud + 1 : 0;
                if (loud == VoiceSamples)
                    return i;
            }
        }
    }

    /// <summary>The end of the last moment with a voice in it.</summary>
    public int? VoiceEnd => (spoken?.Last + 1) * Moment;

    public float[] Cut(int from, int to) => [.. CollectionsMarshal.AsSpan(samples)[Math.Max(0, from)..Math.Min(to, samples.Count)]];

    /// <summary>The first and the last moment in which the child speaks.</summary>
    (int First, int Last)? FindVoice()
    {
        var count = moments.Count;
        var (voice, child) = (new bool[count], new float[count]);
        for (var i = 0; i < count; i++)
            if (StandsOut(i))
                (voice[i], child[i]) = (true, moments[i].Mean);
        if (!voice.Contains(true))
            return null;

        for (var i = 1; i < count; i++)
            child[i] = Math.Max(child[i], child[i - 1] * Tiring);
        for (var i = count - 2; i >= 0; i--)
            child[i] = Math.Max(child[i], child[i + 1] * Tiring);
        bool IsClear(int i) => moments[i].Mean >= child[i] * Clear;

        // a sound that is held doesn't stand out from itself, but it goes on from where it does
        bool IsHeld(int i) => IsClear(i) && moments[i].Likeness >= Tone;
        for (var i = 1; i < count; i++)
            voice[i] |= voice[i - 1] && IsHeld(i);
        for (var i = count - 2; i >= 0; i--)
            voice[i] |= voice[i + 1] && IsHeld(i);

        var (first, last) = (0, count - 1);
        while (!voice[first] || !IsClear(first))
            first++;
        while (!voice[last] || !IsClear(last))
            last--;
        return (Array.IndexOf(voice, true, Math.Max(0, first - Near)), Array.LastIndexOf(voice, true, Math.Min(count - 1, last + Near)));
    }

    bool StandsOut(int moment)
    {
        if (moments[moment].Peak < mute)
            return false;
        var room = float.MaxValue;
        for (var i = Math.Max(Waking, moment - Around); i < Math.Min(moments.Count, moment + Around); i++)
            room = Math.Min(room, moments[i].Mean);
        return room < mute * Quiet || moments[moment].Mean >= room * Margin;
    }

    ReadOnlySpan<float> Samples(int moment) => CollectionsMarshal.AsSpan(samples).Slice(moment * Moment, Moment);

    /// <summary>The strength that <see cref="VoiceSamples"/> in a row reach, that of all on average, and how much alike the waves are.</summary>
    (float Peak, float Mean, float Likeness) Measure(ReadOnlySpan<float> moment)
    {
        var (peak, sum) = (0f, 0f);
        Span<float> wave = stackalloc float[Moment / Together];
        wave.Clear();
        for (var i = 0; i < moment.Length; i++)
        {
            hum += (moment[i] - hum) * Below;
            speech += (moment[i] - hum - speech) * Above;
            sum += Math.Abs(speech);
            wave[i / Together] += speech;
            if (i < VoiceSamples - 1)
                continue;
            var weakest = float.MaxValue;
            foreach (var sample in moment.Slice(i - VoiceSamples + 1, VoiceSamples))
                weakest = Math.Min(weakest, Math.Abs(sample));
            peak = Math.Max(peak, weakest);
        }
        return (peak, sum / moment.Length, Likeness(wave));
    }

    /// <summary>How much each wave is like the next one: 1 if they are the same.</summary>
    static float Likeness(ReadOnlySpan<float> wave)
    {
        var best = 0f;
        for (var length = ShortestWave; length <= LongestWave; length++)
        {
            var (alike, one, next) = (0f, 0f, 0f);
            for (var i = length; i < wave.Length; i++)
            {
                alike += wave[i - length] * wave[i];
                one += wave[i - length] * wave[i - length];
                next += wave[i] * wave[i];
            }
            if (alike > 0)
                best = Math.Max(best, alike / MathF.Sqrt(one * next));
        }
        return best;
    }
}
