using System.Text;
using Vubi.Course.Texts;

namespace Vubi.Voices;

/// <summary>How the sounds of <see cref="Phonics"/> are asked of the synthesizer.</summary>
static class SpokenSounds
{
    const string Vowels = "aeiou";

    /// <summary>A letter's sound alone, without a vowel where that is possible.</summary>
    /// <param name="Phonemes">What the synthesizer is given.</param>
    /// <param name="Shape">Brings it to its length: held, or cut off where a vowel would begin.</param>
    /// <param name="Level">Against a vowel: a hiss as loud as a vowel hurts.</param>
    public sealed record Alone(string Phonemes, Func<float[], double, float[]> Shape, double Seconds, double Level);

    public static Alone? Find(string sound) => sound switch
    {
        "m" or "n" or "l" => new(Long(sound), Studio.Hum, .6, .8),
        "ñ" => new(Long("n^"), Studio.Hum, .6, .8),
        "y" => new(Long("J^"), Studio.Hum, .5, .7),
        "rr" => new("R2R2R2R2", Studio.Cut, .5, .7),
        "f" => new("f", Studio.Hiss, .5, .35),
        "s" => new("s", Studio.Hiss, .5, .4),
        "j" => new("x", Studio.Hiss, .45, .4),
        "ks" => new("kss", Studio.Cut, .5, .4),
        "ch" => new("tS", Studio.Cut, .3, .45),
        "p" or "t" or "k" => new(sound, Studio.Release, .16, .6),
        "b" or "d" or "g" => new($"{sound}@", Studio.Cut, .12, .6),
        "r" => new("**@", Studio.Cut, .12, .6),
        Phonics.Silence => new("f", Studio.Hiss, .3, .06),
        _ => null,
    };

    /// <summary>The synthesizer knows no long consonants, but joins short ones.</summary>
    private static string Long(string phoneme) => string.Concat(Enumerable.Repeat(phoneme, 40));

    /// <summary>A syllable: "gue" becomes gw'e, with the stress on its main vowel.</summary>
    public static string Syllable(string sounds)
    {
        var phonemes = new StringBuilder();
        for (var i = 0; i < sounds.Length; i++)
        {
            var (letter, next) = (sounds[i], i + 1 < sounds.Length ? sounds[i + 1] : ' ');
            if (Vowels.Contains(letter))
            {
                var glides = letter is 'i' or 'u' && Vowels.Contains(next);
                phonemes.Append(glides ? letter == 'i' ? "j" : "w" : $"'{letter}");
                if (!glides && next is 'i' or 'u')
                {
                    phonemes.Append(char.ToUpperInvariant(next));
                    i++;
                }
                continue;
            }
            phonemes.Append((letter, next) switch
            {
                ('c', 'h') => "tS",
                ('r', 'r') => "R2",
                ('r', _) => "**",
                ('ñ', _) => "n^",
                ('y', _) => "J^",
                ('j', _) => "x",
                ('-', _) => "",
                _ => letter.ToString(),
            });
            if (letter == 'c' || letter == 'r' && next == 'r')
                i++;
        }
        return phonemes.ToString();
    }
}
