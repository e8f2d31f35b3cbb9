/// <summary>Plays a score and mixes it, at one loudness for all.</summary>
static class Studio
{
    public const int Rate = 44100;
    const double Target = -20;
    const double Ceiling = 0.84;

    /// <summary>
    /// Music, in stereo, whose end runs into its beginning: what still rings at the end is heard under the first notes.
    /// </summary>
    public static float[][] Loop(Score score)
    {
        var length = (int)Math.Round(score.Seconds * Rate);
        // The loop is cut a moment before the first beat, where nothing begins.
        var (left, right, room) = Mix(score, length, lead: 0.06);
        var reverb = new Reverb();
        for (var i = length - 4 * Rate; i < length; i++)
            reverb.Next(room[i]);
        for (var i = 0; i < length; i++)
        {
            var (echoLeft, echoRight) = reverb.Next(room[i]);
            left[i] += (float)echoLeft;
            right[i] += (float)echoRight;
        }
        float[][] channels = [MakeRoomForVoice(left), MakeRoomForVoice(right)];
        return Level(channels, Loudness.Mean(channels));
    }

    /// <summary>An effect, in mono, as long as it can be heard.</summary>
    public static float[][] Effect(Score score)
    {
        var (left, right, room) = Mix(score, (int)((score.Seconds + 4) * Rate), lead: 0);
        var reverb = new Reverb();
        var sound = new float[left.Length];
        for (var i = 0; i < sound.Length; i++)
        {
            var (echoLeft, echoRight) = reverb.Next(room[i]);
            sound[i] = (float)((left[i] + right[i] + echoLeft + echoRight) / 2);
        }
        var audible = sound.Max(Math.Abs) / 300;
        sound = sound[..(Array.FindLastIndex(sound, value => Math.Abs(value) > audible) + 1)];
        var fade = Math.Min(Rate / 20, sound.Length / 4);
        for (var i = 1; i <= fade; i++)
            sound[^i] *= (float)i / fade;
        return Level([sound], Loudness.Peak([sound]));
    }

    static (float[] Left, float[] Right, float[] Room) Mix(Score score, int length, double lead)
    {
        var (left, right, room) = (new float[length], new float[length], new float[length]);
        for (var n = 0; n < score.Notes.Count; n++)
        {
            var note = score.Notes[n];
            // The same chance for the same note, so that a score always makes the same file.
            var random = new Random(n);
            var sound = Instruments.All[note.Part.Instrument](new(
                Pitch.Hertz(note.Pitch), Pitch.Hertz(note.ToPitch), note.End - note.Start, note.Strength, random));
            var level = note.Strength * Math.Pow(10, note.Part.Level / 20) * (0.94 + 0.12 * random.NextDouble());
            var angle = (note.Part.Pan + 1) * Math.PI / 4;
            var (toLeft, toRight, toRoom) = (level * Math.Cos(angle), level * Math.Sin(angle), level * note.Part.Far);
            var start = (int)((note.Start + lead + 0.006 * random.NextDouble()) * Rate);
            for (var i = 0; i < sound.Length; i++)
            {
                var at = (start + i) % length;
                left[at] += (float)(toLeft * sound[i]);
                right[at] += (float)(toRight * sound[i]);
                room[at] += (float)(toRoom * sound[i]);
            }
        }
        return (left, right, room);
    }

    static float[] MakeRoomForVoice(float[] loop)
    {
        Filter[] filters = [Filter.HighPass(45), Filter.Bell(2000, 0.7, -3)];
        // Once round to settle, so that the seam stays smooth.
        for (var i = loop.Length - Rate; i < loop.Length; i++)
            Next(loop[i]);
        return [.. loop.Select(Next)];

        float Next(float sound) => (float)filters.Aggregate((double)sound, (value, filter) => filter.Next(value));
    }

    static float[][] Level(float[][] channels, double loudness)
    {
        var loudest = channels.Max(channel => channel.Max(Math.Abs));
        var gain = (float)Math.Min(Math.Pow(10, (Target - loudness) / 20), Ceiling / loudest);
        return [.. channels.Select(channel => channel.Select(value => value * gain).ToArray())];
    }
}
