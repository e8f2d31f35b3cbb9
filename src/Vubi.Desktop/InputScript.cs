using System.Globalization;
using System.Numerics;
using Vubi.Runtime;
using Vubi.Runtime.Input;
using Vubi.Runtime.Sound;

namespace Vubi.Desktop;

/// <summary>
/// A child's hands and voice from a text file, so that a scene can be played the same way again and again. Each line is a
/// time in seconds of game time and what happens then; <see cref="Format"/> lists them. '#' begins a remark.
/// </summary>
public sealed class InputScript
{
    public const string Format = """
              5 press 960 540              press a place of the 1920x1080 picture, counted from its upper left
              6 drag 300 540 900 540 1.5   from one place to another within 1.5 seconds
              8 key Right 2                hold a key: an arrow, A D W S, Space, Enter or Escape
              11 type Ana                  write something
              12 say FILE                  speak a recording, .wav or .ogg, into the microphone
        """;

    const double PressLength = 0.1, MoveEvery = 1 / 60.0;

    List<(double At, Action<Game> Do)> events = [];
    int next;

    /// <summary>Sounds that are being spoken, and how many of their samples have been.</summary>
    readonly List<(float[] Samples, int Spoken)> speaking = [];
    double samplesDue;

    public static InputScript Load(string file)
    {
        if (!File.Exists(file))
            throw new ArgumentException($"There is no file {file}");
        var script = new InputScript();
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            var words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0)
                continue;
            try
            {
                script.Read(words, Path.GetDirectoryName(Path.GetFullPath(file))!);
            }
            catch (Exception e) when (e is FormatException or IndexOutOfRangeException or ArgumentException or IOException or ContentException)
            {
                throw new ArgumentException($"{file}, line {number}: can't read \"{line.Trim()}\" ({e.Message})");
            }
        }
        // what happens at the same time keeps its order: a word is typed letter by letter
        script.events = [.. script.events.OrderBy(e => e.At)];
        return script;
    }

    void Read(string[] words, string folder)
    {
        var at = Number(words[0]);
        switch (words[1])
        {
            case "press":
                Drag(at, Place(words, 2), Place(words, 2), PressLength);
                break;
            case "drag":
                Drag(at, Place(words, 2), Place(words, 4), Number(words[6]));
                break;
            case "key":
                var key = Enum.Parse<Key>(words[2], ignoreCase: true);
                events.Add((at, game => game.Input.KeyDown(key)));
                events.Add((at + (words.Length > 3 ? Number(words[3]) : PressLength), game => game.Input.KeyUp(key)));
                if (key == Key.Enter)
                    events.Add((at, game => game.Input.Type('\r')));
                break;
            case "type":
                foreach (var character in string.Join(' ', words[2..]))
                    events.Add((at, game => game.Input.Type(character)));
                break;
            case "say":
                var samples = Recording.Load(Path.Combine(folder, words[2]));
                events.Add((at, _ => speaking.Add((samples, 0))));
                break;
            default:
                throw new FormatException($"\"{words[1]}\" is not something to do");
        }
    }

    void Drag(double at, Vector2 from, Vector2 to, double seconds)
    {
        // each press is a finger of its own: one can hold something while another taps
        var finger = events.Count;
        events.Add((at, game => game.Input.PointerDown(finger, from)));
        for (var passed = MoveEvery; passed < seconds && from != to; passed += MoveEvery)
        {
            var place = Vector2.Lerp(from, to, (float)(passed / seconds));
            events.Add((at + passed, game => game.Input.PointerMove(finger, place)));
        }
        events.Add((at + seconds, game => game.Input.PointerMove(finger, to)));
        events.Add((at + seconds, game => game.Input.PointerUp(finger, to)));
    }

    static Vector2 Place(string[] words, int index) => Letterbox.ToCanvas(new((float)Number(words[index]), (float)Number(words[index + 1])));

    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>Lets happen what is due before the game's next frame.</summary>
    public void Play(Game game, double seconds)
    {
        game.Microphone.Devices = ["script"];
        for (; next < events.Count && events[next].At <= game.Time.RealNow + 1e-6; next++)
            events[next].Do(game);

        samplesDue += seconds * Microphone.Frequency;
        var heard = new float[(int)samplesDue];
        samplesDue -= heard.Length;
        // a room is never quite silent; a microphone that gives nothing at all counts as none
        Array.Fill(heard, 0.0001f);
        for (var i = speaking.Count - 1; i >= 0; i--)
        {
            var (samples, spoken) = speaking[i];
            var count = Math.Min(heard.Length, samples.Length - spoken);
            for (var k = 0; k < count; k++)
                heard[k] += samples[spoken + k];
            speaking[i] = (samples, spoken + count);
            if (spoken + count == samples.Length)
                speaking.RemoveAt(i);
        }
        game.Microphone.Hear(heard);
    }
}
