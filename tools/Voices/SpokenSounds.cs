using Vubi.Course.Texts;

namespace Vubi.Voices;

/// <summary>Says the letters and syllables of <see cref="Phonics"/>, all in one calm tone.</summary>
sealed class SpokenSounds(Engine engine)
{
    const int Rate = Vocoder.SampleRate;

    /// <summary>
    /// For a child that hears a syllable for the first time. Holding its vowel or consonant longer makes it harder to
    /// understand, not easier.
    /// </summary>
    const double SyllableSpeed = .75;

    /// <summary>The frequency at which a sound begins, before it is raised to the character's voice.</summary>
    const double Hertz = 147;

    /// <summary>A letter's sound alone is cut out of a made-up word.</summary>
    /// <param name="Word">Its last syllable is stressed.</param>
    /// <param name="Seconds">The lengths of its phones, with the pauses around them.</param>
    /// <param name="First">The phone at which the cut begins.</param>
    /// <param name="Last">The phone at which it ends.</param>
    /// <param name="Cut">What the cut leaves out at both ends.</param>
    /// <param name="After">How much of the vowel that follows is heard.</param>
    /// <param name="Voiced">True or false where the whole sound has a voice or none.</param>
    /// <param name="Level">Against a vowel: a hiss as loud as a vowel hurts.</param>
    sealed record Alone(
        string Word, double[] Seconds, int First, int Last, double Level, bool? Voiced = null,
        double Cut = 0, double After = 0, double FadeIn = .003, double FadeOut = .02);

    /// <summary>How loud a sound is beside speech.</summary>
    public static double Level(string sounds) => Find(sounds)?.Level ?? 1;

    public float[] Say(Character character, string sounds) =>
        Find(sounds) is { } alone ? SayAlone(character, sounds, alone) : SaySyllables(character, sounds);

    static Alone? Find(string sound) => sound switch
    {
        "m" or "n" or "ñ" or "l" => Held(sound, .6, .8, true),
        "y" => Held(sound, .45, .7, true),
        "rr" => Held(sound, .5, .7, true),
        "f" => Held(sound, .5, .35, false),
        "s" => Held(sound, .5, .4, false),
        "j" => Held(sound, .45, .4, false),
        Phonics.Silence => Held("f", .3, .06, false),
        "p" or "t" or "k" => Short(sound, .14, .6, false),
        "ch" => Short(sound, .2, .45, false),
        "b" or "d" or "g" => Short(sound, .1, .6) with { After = .05 },
        "r" => Short(sound, .05, .6) with { After = .035 },
        "ks" => new("ak-sa", [.1, .12, .1, .3, .15, .1], 2, 3, .4, false),
        "kr" => new("a-kra", [.1, .12, .14, .05, .15, .1], 2, 3, .6, After: .035),
        _ => null,
    };

    static Alone Held(string sound, double seconds, double level, bool voiced) =>
        new($"a-{sound}a", [.1, .12, seconds + .08, .15, .1], 2, 2, level, voiced, Cut: .04, FadeIn: voiced ? .04 : .1, FadeOut: .09);

    static Alone Short(string sound, double seconds, double level, bool? voiced = null) =>
        new($"{sound}a", [.15, seconds, .15, .1], 1, 1, level, voiced);

    float[] SayAlone(Character character, string sound, Alone alone)
    {
        var word = Pronunciation.OfSounds(alone.Word, alone.Word.Contains('-') ? 1 : 0);
        var said = engine.Perform(word, alone.Seconds.Select(Frames));
        var (first, last) = (said.Phones[alone.First], said.Phones[alone.Last]);
        if (alone.Voiced is { } voiced)
            said = said with { Pitch = [.. said.Pitch.Select((pitch, frame) => frame < first.Start || frame >= last.End ? pitch : voiced ? 0 : null)] };
        var (from, to) = (Seconds(first.Start) + alone.Cut, Seconds(last.End) - alone.Cut + alone.After);
        var samples = Sing(character, said, from, to, .1);
        if (sound is "p" or "t" or "k")
            samples = Studio.Pop(samples);
        Studio.Fade(samples, alone.FadeIn, alone.FadeOut);
        return samples;
    }

    float[] SaySyllables(Character character, string sounds)
    {
        // At the very beginning a consonant would be swallowed: the voice says "a" first, which is then cut off.
        var word = Pronunciation.OfSounds(sounds, 0);
        var first = word.Phrases[0].Words[0].Syllables[0].Phones[0];
        var led = !Pronunciation.IsVowel(first) && !Pronunciation.IsGlide(first);
        if (led)
            word = Pronunciation.OfSounds($"a-{sounds}", 1);
        var said = engine.Perform(word, SyllableSpeed);
        // While the lips are still closed for a p, the "a" rings on.
        var start = Seconds(said.Phones[led ? 2 : 1].Start) + (first is "p" or "t" or "k" or "ch" ? .04 : 0);
        var samples = Studio.Trim(Sing(character, said, start, Seconds(said.Frames), .2));
        Studio.Fade(samples, .003, .05);
        return samples;
    }

    /// <summary>The part of it between two times, in a tone that falls evenly.</summary>
    static float[] Sing(Character character, Performance said, double from, double to, double fall)
    {
        var sung = said.Articulate().Sing((frame, _) => Math.Log(Hertz) - fall * Math.Clamp((Seconds(frame) - from) / (to - from), 0, 1));
        return Studio.StartWithSound(new Vocoder(character).Sound(sung)[(int)(from * Rate)..(int)(to * Rate)]);
    }

    static double Seconds(int frames) => frames / Performance.FramesPerSecond;

    static int Frames(double seconds) => (int)Math.Round(seconds * Performance.FramesPerSecond);
}
