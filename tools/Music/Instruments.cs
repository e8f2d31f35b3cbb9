/// <summary>
/// The instruments: each turns one note into sound. They are soft and warm on purpose, with little between 1 and 4 kHz,
/// where a child hears the consonants of the voice.
/// </summary>
static class Instruments
{
    /// <summary>A note to be sounded: pitches as frequencies, sliding from one to the other; strength from 0 to 1.</summary>
    public readonly record struct Tone(double Hertz, double ToHertz, double Seconds, double Strength, Random Random)
    {
        public double HertzAt(double time) =>
            Hertz == ToHertz ? Hertz : Hertz * Math.Pow(ToHertz / Hertz, Math.Min(time / Seconds, 1));
    }

    /// <summary>One way in which a struck body vibrates: how many times the note's frequency, how loud, for how long.</summary>
    readonly record struct Mode(double Ratio, double Level, double Ring);

    public static readonly Dictionary<string, Func<Tone, float[]>> All = new()
    {
        ["marimba"] = tone => Struck(tone, 0.05, new(1, 1, 1.1), new(2, 0.04, 0.5), new(3.95, 0.30, 0.26), new(9.3, 0.05, 0.07)),
        ["kalimba"] = tone => Struck(tone, 0.09, new(1, 1, 1.6), new(2, 0.20, 0.9), new(3, 0.07, 0.5), new(5.6, 0.12, 0.14)),
        ["celesta"] = tone => Struck(tone, 0.02, new(1, 1, 2.2), new(2, 0.12, 1.4), new(4, 0.22, 0.7), new(1.002, 0.3, 2.0)),
        ["bell"] = tone => Struck(tone, 0.01, new(1, 1, 1.5), new(2.76, 0.10, 0.5), new(5.4, 0.03, 0.15)),
        ["drum"] = tone => Struck(tone, 0.06, new(1, 1, 0.35), new(1.6, 0.35, 0.16), new(2.3, 0.12, 0.09)),
        ["wood"] = tone => Struck(tone, 0.10, new(1, 1, 0.10), new(2.6, 0.2, 0.04)),
        ["bubble"] = tone => Struck(tone, 0, new(1, 1, 0.22), new(2, 0.05, 0.1)),

        ["ukulele"] = tone => Plucked(tone, ring: 1.3, dark: 0.24, place: 0.22),
        ["harp"] = tone => Plucked(tone, ring: 2.4, dark: 0.28, place: 0.32),
        ["charango"] = tone => Plucked(tone, ring: 1.1, dark: 0.18, place: 0.18),
        ["pizzicato"] = tone => Plucked(tone, ring: 0.42, dark: 0.34, place: 0.26),
        ["bass"] = tone => Struck(tone, 0.04, new(1, 1, 1.8), new(2, 0.42, 1.0), new(3, 0.16, 0.5), new(4, 0.06, 0.25)),

        ["flute"] = tone => Blown(tone, attack: 0.055, release: 0.10, breath: 0.030, 1, 0.22, 0.07, 0.015),
        ["clarinet"] = tone => Blown(tone, attack: 0.035, release: 0.08, breath: 0.006, 1, 0.03, 0.36, 0.02, 0.12, 0.01, 0.04),
        ["whistle"] = tone => Blown(tone, attack: 0.03, release: 0.08, breath: 0.02, 1, 0.04),
        ["strings"] = tone => Blown(tone, attack: 0.45, release: 0.7, breath: 0, 1, 0.4, 0.2, 0.1, 0.05),

        ["shaker"] = tone => Noise(tone, Filter.BandPass(6500, 0.9), 0.018, 0.035),
        ["brush"] = tone => Noise(tone, Filter.BandPass(5200, 0.6), 0.004, 0.09),
        ["rumble"] = tone => Noise(tone, Filter.LowPass(tone.Hertz, 0.9), 0.12, tone.Seconds / 3),
        ["wind"] = Wind,
        ["paper"] = Paper,
    };

    static float[] Struck(Tone tone, double knock, params Mode[] modes)
    {
        // Long bars and strings ring longer than short ones.
        var size = Math.Clamp(Math.Sqrt(440 / tone.Hertz), 0.6, 1.6);
        var sound = new float[(int)(modes.Max(mode => mode.Ring) * size * Studio.Rate)];
        var soften = Filter.LowPass(1800);
        // A softer touch is also a rounder one.
        var levels = modes.Select(mode => mode.Level * (mode.Ratio > 1.5 ? tone.Strength : 1)).ToArray();
        var decays = modes.Select(mode => Math.Exp(-6.9 / (mode.Ring * size * Studio.Rate))).ToArray();
        var phase = 0.0;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / Studio.Rate;
            phase += 2 * Math.PI * tone.HertzAt(time) / Studio.Rate;
            var sum = 0.0;
            for (var m = 0; m < modes.Length; m++)
            {
                // Far below what can be heard, it needn't be reckoned.
                if (levels[m] > 1e-5)
                    sum += levels[m] * Math.Sin(modes[m].Ratio * phase);
                levels[m] *= decays[m];
            }
            sum += 6 * knock * soften.Next(tone.Random.NextDouble() - 0.5) * Math.Exp(-time / 0.008);
            sound[i] = (float)(sum * Math.Min(time / 0.0015, 1) * Damping(time, tone.Seconds, 0.35));
        }
        return FadeOut(sound);
    }

    /// <summary>A string: the shape it is plucked into runs round and round, and loses its edges on the way.</summary>
    static float[] Plucked(Tone tone, double ring, double dark, double place)
    {
        var turn = 2 * Math.PI * tone.Hertz / Studio.Rate;
        // The averaging below delays a little as well; the rest of the period is the string.
        var averaging = Math.Atan2(dark * Math.Sin(turn), 1 - dark + dark * Math.Cos(turn)) / turn;
        var period = Studio.Rate / tone.Hertz - averaging;
        var length = (int)(period - 0.3);
        var rest = period - length;
        var pass = (1 - rest) / (1 + rest);
        var loss = Math.Pow(10, -3 / (tone.Hertz * ring));

        var shape = new double[length];
        for (var i = 0; i < length; i++)
        {
            var x = (i + 0.5) / length;
            shape[i] = (x < place ? x / place : (1 - x) / (1 - place)) - 0.5 + 0.10 * (tone.Random.NextDouble() - 0.5);
        }

        var sound = new float[(int)((Math.Min(tone.Seconds, ring) + 0.4) * Studio.Rate)];
        var body = Filter.HighPass(150);
        double before = 0, passIn = 0, passOut = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var x = shape[i % length];
            var mean = loss * ((1 - dark) * x + dark * before);
            before = x;
            passOut = pass * (mean - passOut) + passIn;
            passIn = mean;
            shape[i % length] = passOut;
            var time = (double)i / Studio.Rate;
            sound[i] = (float)(2 * body.Next(x) * Math.Min(time / 0.002, 1) * Damping(time, tone.Seconds, 0.06));
        }
        return FadeOut(sound);
    }

    static float[] Blown(Tone tone, double attack, double release, double breath, params double[] harmonics)
    {
        var sound = new float[(int)((tone.Seconds + release) * Studio.Rate)];
        var air = Filter.BandPass(tone.Hertz * 2, 2);
        var phase = 0.0;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / Studio.Rate;
            // The player reaches for the note from just below, and lets it swing once it stands.
            var reach = -0.012 * Math.Exp(-time / 0.03);
            var vibrato = 0.004 * Math.Clamp((time - 0.25) / 0.4, 0, 1) * Math.Sin(2 * Math.PI * 5.1 * time);
            phase += 2 * Math.PI * tone.HertzAt(time) * (1 + reach + vibrato) / Studio.Rate;
            var sum = 0.0;
            for (var h = 0; h < harmonics.Length; h++)
                sum += harmonics[h] * Math.Sin((h + 1) * phase);
            sum += 20 * breath * air.Next(tone.Random.NextDouble() - 0.5);
            var rise = Smooth(time / attack);
            var fall = Smooth((tone.Seconds + release - time) / release);
            sound[i] = (float)(0.6 * sum * rise * fall * (1 + 8 * vibrato));
        }
        return sound;
    }

    static float[] Noise(Tone tone, Filter colour, double attack, double decay)
    {
        var sound = new float[(int)((attack + 7 * decay) * Studio.Rate)];
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / Studio.Rate;
            var loudness = time < attack ? Smooth(time / attack) : Math.Exp((attack - time) / decay);
            sound[i] = (float)(2 * colour.Next(tone.Random.NextDouble() - 0.5) * loudness);
        }
        return FadeOut(sound);
    }

    /// <summary>Air that rushes past, from one height to the other.</summary>
    static float[] Wind(Tone tone)
    {
        var sound = new float[(int)(tone.Seconds * Studio.Rate)];
        double low = 0, band = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / Studio.Rate;
            var cut = 2 * Math.Sin(Math.PI * tone.HertzAt(time) / Studio.Rate);
            low += cut * band;
            band += cut * (tone.Random.NextDouble() - 0.5 - low - 0.3 * band);
            // Loudest where it is highest: what rises arrives, what falls leaves.
            var swell = Math.Sin(Math.PI * Math.Pow(time / tone.Seconds, tone.ToHertz > tone.Hertz ? 1.8 : 0.55));
            sound[i] = (float)(band * swell * swell);
        }
        return sound;
    }

    /// <summary>A sheet that bends: a soft rustle full of tiny creases.</summary>
    static float[] Paper(Tone tone)
    {
        var sound = new float[(int)(tone.Seconds * Studio.Rate)];
        var colour = Filter.BandPass(tone.Hertz, 0.5);
        var soften = Filter.LowPass(3800);
        var crease = 0.0;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / Studio.Rate;
            if (tone.Random.NextDouble() < 160.0 / Studio.Rate)
                crease = tone.Random.NextDouble();
            crease *= 1 - 1 / (0.004 * Studio.Rate);
            var swell = Math.Pow(Math.Sin(Math.PI * Math.Pow(time / tone.Seconds, 0.6)), 1.5);
            sound[i] = (float)(soften.Next(colour.Next(tone.Random.NextDouble() - 0.5)) * (0.35 + 2 * crease) * swell);
        }
        return sound;
    }

    static double Smooth(double x) => x >= 1 ? 1 : x <= 0 ? 0 : x * x * (3 - 2 * x);

    static double Damping(double time, double held, double fade) => time < held ? 1 : Math.Exp((held - time) / fade);

    static float[] FadeOut(float[] sound)
    {
        var length = Math.Min(sound.Length, Studio.Rate / 100);
        for (var i = 1; i <= length; i++)
            sound[^i] *= (float)i / length;
        return sound;
    }
}
