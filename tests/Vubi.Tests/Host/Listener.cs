using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Runtime.Sound;

namespace Vubi.Tests.Host;

/// <summary>
/// Hears all that a child hears, and notes what would disturb it: a line that is broken off, two voices at once, and music
/// that covers a voice.
/// </summary>
public sealed class Listener
{
    /// <summary>Seconds at its end that nobody misses.</summary>
    const double Echo = .15;

    /// <summary>Music and voices are recorded equally loud; this is 9 decibels less.</summary>
    const float Loudest = .35f;

    readonly TestGame game;
    readonly HashSet<string?> cries;
    readonly Dictionary<SoundSource, (int Plays, Clip Clip, double Left)> speaking = [];

    public Listener(TestGame game)
    {
        this.game = game;
        cries = [.. CourseBook.Of(game.Game).Lines.Of("flight", "bump").Select(line => "voices/" + line.Recording)];
        game.FramePassed += Listen;
    }

    /// <summary>Each once, however often it happened.</summary>
    public SortedSet<string> Complaints { get; } = new(StringComparer.Ordinal);

    void Listen()
    {
        var voice = Volumes.Of(game.Game).Voice;
        var sounding = game.Game.Voices.Sounding;
        var now = sounding.Where(source => source.Group == voice && source.Clip is { Samples: > 0 }).ToList();
        foreach (var (source, (plays, clip, left)) in speaking.ToList())
            if (!now.Contains(source) || source.Plays != plays)
            {
                speaking.Remove(source);
                // a panel that the child closes falls silent; a bump is cried out at once, and nobody waits for the end of it
                if (left > Echo && !(source.Alive && !source.Object.Active) && !cries.Contains(clip.Name) && !cries.Contains(source.Clip?.Name))
                    Complain($"{left:0.0} s are missing of \"{clip.Name}\"");
            }
        foreach (var source in now)
            speaking[source] = (source.Plays, source.Clip!, source.Clip!.Length - (double)source.Position / source.Clip.Frequency);

        var heard = now.Where(source => source.Playing).ToList();
        if (heard.Count > 1)
            Complain($"\"{heard[0].Clip!.Name}\" and \"{heard[1].Clip!.Name}\" are said at once");
        if (heard.Count > 0)
            foreach (var music in sounding.Where(source => source.Playing && source.Clip!.Name.StartsWith("music/") && source.Gain > Loudest * heard[0].Gain))
                Complain($"{music.Clip!.Name} covers \"{heard[0].Clip!.Name}\"");
    }

    void Complain(string what) => Complaints.Add($"{game.Scene()}: {what}");
}
