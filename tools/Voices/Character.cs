using System.Globalization;

namespace Vubi.Voices;

/// <summary>What makes a character's voice out of the speaker's; each has a small file in characters/.</summary>
/// <param name="Pitch">How many times higher.</param>
/// <param name="Size">How many times smaller the mouth is.</param>
/// <param name="Melody">How many times livelier a line rises and falls.</param>
/// <param name="Words">The speed of a single word. The speaker's own is 1.</param>
/// <param name="Lines">The speed of a line.</param>
sealed record Character(double Pitch, double Size, double Melody, double Words, double Lines)
{
    public static Character Parse(string text)
    {
        var values = text.Split('\n').Where(line => line.Length > 0 && line[0] != '#').Select(line => line.Split(' '))
            .ToDictionary(pair => pair[0], pair => double.Parse(pair[1], CultureInfo.InvariantCulture));
        return new(values["pitch"], values["size"], values["melody"], values["words"], values["lines"]);
    }
}
