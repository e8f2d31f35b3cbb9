/*
 * Turns the text of a Speech into one Take in one of three ways. A lone bracketed sound comes from
 * SpokenSounds; text with times goes to Follow, which fits each word to its moment; anything else
 * is cut into parts that are joined in one buffer, with writing going through Speak. Speak and
 * Follow both have the engine perform a sentence, let Intone reshape its pitch and hand it to a
 * Vocoder. Each way passes through Finish.
 */
using System.Text.RegularExpressions;
using Vubi.Course.Texts;

namespace Vubi.Voices;

/// <summary>Records what a character says: ordinary writing, sounds in brackets and times in braces, as <see cref="Speech"/> explains.</summary>
sealed partial class Recorder(Engine engine, IReadOnlyDictionary<Speaker, Character> characters)
{
    const int Rate = Vocoder.SampleRate;

    /// <summary>The breath before and after a sound that stands in a line: "Suena así: mmm."</summary>
    const double Breath = .22;

    const double BetweenSentences = .28;

    /// <summary>Frames of silence at a comma. Who speaks slowly pauses no longer for it.</summary>
    const int LongestPause = 48;

    /// <summary>How far the voice rises in a question, as a part of its frequency's logarithm.</summary>
    const double Rise = .3;

    /// <summary>Frames of silence before and after a sentence whose words have their times.</summary>
    const int Around = 20;

    readonly SpokenSounds sounds = new(engine);

    public Take Record(Speech speech)
    {
        var character = characters[speech.Speaker];
        if (SoundPattern().Match(speech.Text) is { Success: true } alone)
        {
            var sound = alone.Groups[1].Value;
            var recorded = Finish(sounds.Say(character, sound));
            // Finish levels the recording, so the sound's own level is applied after it, not
            // before.
            Studio.Scale(recorded, SpokenSounds.Level(sound));
            return new(recorded, []);
        }

        if (speech.Times is { } times)
            return Follow(character, speech.Text.Split(' '), times);

        var samples = new List<float>();
        var heard = new List<SaidSound>();
        foreach (Match part in PartPattern().Matches(speech.Text))
        {
            if (part.Groups["time"].Success)
            {
                // Times are whole seconds from the start of the buffer. With 2 s recorded, {3}
                // makes late minus one second's samples, and that much silence is added.
                var late = samples.Count - int.Parse(part.Groups["time"].Value) * Rate;
                if (late > 0)
                    throw new InvalidOperationException($"The words before {part.Value} take {late / (double)Rate:0.0} s too long: {speech.Text}");
                samples.AddRange(new float[-late]);
            }
            else if (part.Groups["sounds"].Success)
            {
                var name = part.Groups["sounds"].Value;
                var sound = sounds.Say(character, name);
                Studio.Level(sound);
                Studio.Scale(sound, SpokenSounds.Level(name));
                if (samples.Count > 0)
                    samples.AddRange(new float[(int)(Breath * Rate)]);
                heard.Add(new(name, (double)samples.Count / Rate));
                samples.AddRange([.. sound, .. new float[(int)(Breath * Rate)]]);
            }
            else if (part.Value.Any(char.IsLetterOrDigit))
            {
                samples.AddRange(Speak(character, part.Value));
            }
        }
        return new(Finish([.. samples]), heard);
    }

    float[] Speak(Character character, string text)
    {
        if (text.Any(char.IsDigit))
            throw new InvalidOperationException($"Numbers are said when they are written as words: {text}");
        var isLine = text.Trim().Contains(' ');
        var samples = new List<float>();
        foreach (var sentence in Pronunciation.OfText(text))
        {
            var said = engine.Perform(sentence, isLine ? character.Lines : character.Words);
            var spoken = new Vocoder(character).Sound(Intone(said, isLine ? character.Melody : 1, sentence.Asks)).ToList();
            // Goes backwards, since cutting samples moves all that follow. A pause of 60 frames
            // loses 12 from its middle and keeps 24 at either end.
            foreach (var pause in said.Phones.Reverse().Where(phone => phone.Name == Performance.Pause && phone.Frames > LongestPause))
                spoken.RemoveRange((pause.Start + LongestPause / 2) * Vocoder.Hop, (pause.Frames - LongestPause) * Vocoder.Hop);
            samples.AddRange([.. samples.Count > 0 ? new float[(int)(BetweenSentences * Rate)] : [], .. Studio.Trim([.. spoken])]);
        }
        float[] all = [.. samples];
        Studio.Level(all);
        return all;
    }

    /// <summary>Says a line so that each word begins at its time, and notes when it does.</summary>
    Take Follow(Character character, string[] line, IReadOnlyList<double> times)
    {
        // Performed at the usual speed only to learn how long each phone lasts by itself. Words,
        // rhythm and line are matched by index, so each item of the line must hold exactly one
        // word.
        var words = Pronunciation.OfText(string.Join(' ', line)).SelectMany(sentence => PacedWord.Of(sentence, engine.Perform(sentence, character.Lines))).ToList();
        var rhythm = Rhythm.Of(words, [.. times.Select(time => (int)Math.Round(time * Performance.FramesPerSecond))]);
        // A comma stands where he pauses now, and nowhere else.
        var text = string.Join(' ', line.Zip(rhythm, (word, said) => Pronunciation.WithoutPauses(word) + (said.Pause > 0 ? "," : "")));

        var samples = new float[(rhythm[^1].End + 2 * Around) * Vocoder.Hop];
        var first = 0;
        foreach (var sentence in Pronunciation.OfText(text))
        {
            var last = first + sentence.Phrases.Sum(phrase => phrase.Words.Count) - 1;
            // One length for each label the engine gets: phones, pauses at the new commas and the
            // silence around. A pause after the sentence's last word is left out, as the closing
            // silence stands there.
            var frames = Enumerable.Range(first, last - first + 1)
                .SelectMany(i => words[i].Stretch(rhythm[i].Length).Concat(i < last && rhythm[i].Pause > 0 ? [rhythm[i].Pause] : []));
            var said = engine.Perform(sentence, [Around, .. frames, Around]);
            var sound = new Vocoder(character).Sound(Intone(said, character.Melody, sentence.Asks));
            var start = (rhythm[first].Start - Around) * Vocoder.Hop;
            // A first word at frame 0 puts start 20 frames before the buffer, and that much is
            // skipped. Sounds are added up because the silences around neighbouring sentences may
            // overlap.
            for (var i = Math.Max(0, -start); i < sound.Length; i++)
                samples[start + i] += sound[i];
            first = last + 1;
        }
        Studio.Level(samples);
        return new(Finish(samples), [.. line.Zip(rhythm, (word, said) => new SaidSound(string.Concat(word.Where(char.IsLetter)), said.Start / Performance.FramesPerSecond))]);
    }

    static Performance Intone(Performance said, double melody, bool asks)
    {
        var notes = said.Pitch.OfType<double>().Order().ToList();
        if (notes.Count == 0)
            return said;
        // The median, from which melody scales each note: with 5.0 in the middle, 5.2 at melody
        // 0.5 becomes 5.1.
        var middle = notes[notes.Count / 2];
        // A question climbs from its last stressed vowel to the end. Otherwise the ramp starts at
        // the end, and the tiny addend below keeps that frame from dividing zero by zero.
        var rising = asks ? said.Phones.Last(phone => phone is { IsVowel: true, Stressed: true }).Start : said.End;
        return said.Sing((frame, note) => middle + melody * (note - middle) + Rise * Math.Clamp((frame - rising) / (said.End - rising + 1e-9), 0, 1));
    }

    static float[] Finish(float[] samples)
    {
        Studio.RoundEdges(samples);
        samples = Studio.Warm(samples);
        Studio.Level(samples);
        return Studio.EndWithSound(samples);
    }

    [GeneratedRegex(@"^\[([^\]]+)\]$")]
    private static partial Regex SoundPattern();

    /// <summary>
    /// The named groups tell Record which kind a part is; plain writing runs up to the next opening
    /// bracket or brace.
    /// </summary>
    [GeneratedRegex(@"\[(?<sounds>[^\]]+)\]|\{(?<time>\d+)\}|[^\[{]+")]
    private static partial Regex PartPattern();
}
