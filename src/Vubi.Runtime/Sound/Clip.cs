namespace Vubi.Runtime.Sound;

/// <summary>A recording. Its length is known at once; the samples of a file are read only when somebody needs them.</summary>
public sealed class Clip
{
    readonly float[]? own;
    readonly Func<IEnumerable<ReadOnlyMemory<float>>>? read;
    readonly WeakReference<float[]> lastRead = new([]);
    Task<float[]>? ahead;

    /// <summary>A silent clip, to be filled through <see cref="Data"/>.</summary>
    /// <param name="samples">For each channel.</param>
    public Clip(string name, int samples, int channels = 1, int frequency = 44100)
        : this(name, new float[samples * channels], channels, frequency) { }

    public Clip(string name, float[] data, int channels = 1, int frequency = 44100)
    {
        (Name, Samples, Channels, Frequency) = (name, data.Length / channels, channels, frequency);
        own = data;
    }

    /// <param name="read">Gives the samples in parts. They are let go when nobody uses them any more, and read again when needed.</param>
    public Clip(string name, int samples, int channels, int frequency, Func<IEnumerable<ReadOnlyMemory<float>>> read)
    {
        (Name, Samples, Channels, Frequency) = (name, samples, channels, frequency);
        this.read = read;
    }

    public string Name { get; }
    public int Samples { get; }
    public int Channels { get; }
    public int Frequency { get; }

    /// <summary>Seconds at normal pitch.</summary>
    public float Length => (float)Samples / Frequency;

    /// <summary>From -1 to 1, the channels in turn.</summary>
    public float[] Data
    {
        get
        {
            if (own is not null)
                return own;
            lock (lastRead)
            {
                if (lastRead.TryGetTarget(out var data) && data.Length == Samples * Channels)
                    return data;
                data = new float[Samples * Channels];
                var done = 0;
                foreach (var part in read!())
                {
                    part.CopyTo(data.AsMemory(done));
                    done += part.Length;
                }
                lastRead.SetTarget(data);
                return data;
            }
        }
    }

    /// <summary>The same part by part, for whoever needn't have a whole piece of music in memory. A part holds until the next is asked for.</summary>
    public IEnumerable<ReadOnlyMemory<float>> Parts =>
        own is not null ? [own] : Interlocked.Exchange(ref ahead, null) is { } done ? [done.Result] : read!();

    /// <summary>Reads the samples on another thread and keeps them until it is played, so that one that takes long to read begins in time.</summary>
    public void ReadAhead()
    {
        if (own is null)
            ahead ??= Task.Run(() => Data);
    }

    public override string ToString() => Name;
}
