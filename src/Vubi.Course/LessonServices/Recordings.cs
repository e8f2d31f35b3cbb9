using Vubi.Course.Texts;
using Vubi.Runtime;
using Vubi.Runtime.Sound;

namespace Vubi.Course.LessonServices;

/// <summary>The recordings of what is said.</summary>
public static class Recordings
{
    internal const string Folder = "voices/";

    /// <summary>A missing recording is logged, and nothing is heard in its place.</summary>
    public static Clip Record(this Game game, Speech speech)
    {
        var name = Folder + speech.Recording;
        if (game.Sounds.Has(name))
            return game.Sounds[name];
        game.Log.Write($"There is no recording {name}.ogg: \"{speech.Text}\"");
        return new Clip(name, 0);
    }

    /// <summary>What is said in one moment of an activity, line by line, from content/lines.</summary>
    public static Clip[] Record(this Game game, string activity, string moment, int lesson) =>
        [.. CourseBook.Of(game).Lines.Of(activity, moment, lesson).Select(game.Record)];

    /// <summary>The same for a moment that has one line.</summary>
    public static Clip RecordLine(this Game game, string activity, string moment, int lesson) =>
        game.Record(CourseBook.Of(game).Lines.LineOf(activity, moment, lesson));

    /// <summary>Several recordings, each at its time, as one. It is put together when it is read.</summary>
    /// <param name="ahead">Begins with that at once. Of several long ones, let each be read while the one before it sounds.</param>
    public static Clip Record(this Game game, string name, IEnumerable<Utterance> utterances, double seconds = 0, bool ahead = true)
    {
        var all = utterances.ToList();
        var clips = all.Select(u => u.Speech).DistinctBy(s => s.Recording).ToDictionary(s => s.Recording, game.Record);
        var clip = new Clip(name, Narration.Length(all, recording => clips[recording].Samples, seconds), 1, Narration.SampleRate,
            () => [Narration.Mix(all, recording => clips[recording].Data, seconds)]);
        if (ahead)
            game.ReadAhead(clip);
        return clip;
    }

    /// <summary>Puts a long recording together while something else still sounds, so that it begins in time.</summary>
    public static void ReadAhead(this Game game, Clip clip)
    {
        if (game.Voices.Heard)
            clip.ReadAhead();
    }
}
