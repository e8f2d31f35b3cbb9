using System.Runtime.InteropServices;
using Vubi.Runtime.Sound;

namespace Vubi.Course.LessonServices;

/// <summary>
/// All that the microphone hears in one turn, and when somebody speaks in it. A fan, rain or a humming computer isn't a voice:
/// what doesn't stand out from the quietest moment of a few seconds is the room. Since a quiet moment may still come, what is
/// taken for the room can turn out to be a voice later, as a long "mmm" does when it ends.
/// </summary>
sealed class Hearing
{
    /// <summary>Samples in a moment, a tenth of a second: what is shorter can be quiet in the middle of a low hum.</summary>
    const int Moment = Microphone.Frequency / 10;

    /// <summary>So many loud samples in a row are a voice, not a click.</summary>
    const int VoiceSamples = 6;

    /// <summary>Moments before and after in which it looks for the quietest one. Nobody holds a sound for so long.</summary>
    const int Around = 40;

    /// <summary>Moments in which a microphone may only be waking up, and is no measure of the room.</summary>
    const int Waking = 3;

    /// <summary>Tried with fans and rain: they swell to 1.7 times their quietest moment. A voice near the microphone goes far beyond.</summary>
    const float Margin = 1.8f;

    /// <summary>How quickly it follows what lies below a voice, so that a hum or rumble doesn't count: 300 Hz.</summary>
    const float Below = .042f;

    /// <summary>Where the room is so much softer than speech, none of its peaks can be taken for it.</summary>
    const float Quiet = 1 / 20f;

    readonly List<float> samples = [];
    readonly List<(float Peak, float Mean)> moments = [];

    float hum;

    /// <summary>How many samples it has heard.</summary>
    public int Length => samples.Count;

    public void Add(ReadOnlySpan<float> heard)
    {
        samples.AddRange(heard);
        while ((moments.Count + 1) * Moment <= samples.Count)
            moments.Add(Measure(Samples(moments.Count)));
    }

    /// <summary>The first sample that is surely a voice.</summary>
    /// <param name="mute">A sample this strong is speech where it is quiet.</param>
    public int? VoiceBegin(float mute)
    {
        for (var moment = 0; moment < moments.Count; moment++)
            if (IsVoice(moment, mute))
                for (var (i, loud) = (moment * Moment, 0); ; i++)
                {
                    loud = Math.Abs(samples[i]) >= mute ? loud + 1 : 0;
                    if (loud == VoiceSamples)
                        return i;
                }
        return null;
    }

    /// <summary>The end of the last moment with a voice in it.</summary>
    public int? VoiceEnd(float mute)
    {
        for (var moment = moments.Count - 1; moment >= 0; moment--)
            if (IsVoice(moment, mute))
                return (moment + 1) * Moment;
        return null;
    }

    public float[] Cut(int from, int to) => [.. CollectionsMarshal.AsSpan(samples)[Math.Max(0, from)..Math.Min(to, samples.Count)]];

    bool IsVoice(int moment, float mute)
    {
        if (moments[moment].Peak < mute)
            return false;
        var room = float.MaxValue;
        for (var i = Math.Max(Waking, moment - Around); i < Math.Min(moments.Count, moment + Around); i++)
            room = Math.Min(room, moments[i].Mean);
        return room < mute * Quiet || moments[moment].Mean >= room * Margin;
    }

    ReadOnlySpan<float> Samples(int moment) => CollectionsMarshal.AsSpan(samples).Slice(moment * Moment, Moment);

    /// <summary>The strength that <see cref="VoiceSamples"/> in a row reach, and that of all on average.</summary>
    (float Peak, float Mean) Measure(ReadOnlySpan<float> moment)
    {
        var (peak, sum) = (0f, 0f);
        for (var i = 0; i < moment.Length; i++)
        {
            hum += (moment[i] - hum) * Below;
            sum += Math.Abs(moment[i] - hum);
            if (i < VoiceSamples - 1)
                continue;
            var weakest = float.MaxValue;
            foreach (var sample in moment.Slice(i - VoiceSamples + 1, VoiceSamples))
                weakest = Math.Min(weakest, Math.Abs(sample));
            peak = Math.Max(peak, weakest);
        }
        return (peak, sum / moment.Length);
    }
}
