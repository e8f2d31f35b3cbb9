using Vubi.Course.Texts;
using Vubi.Runtime;
using Vubi.Runtime.Sound;

namespace Vubi.Course.LessonServices;

/// <summary>The recordings of what is said.</summary>
public static class Recordings
{
    /// <summary>A missing recording is logged, and nothing is heard in its place.</summary>
    public static Clip Record(this Game game, Speech speech)
    {
        var name = "voices/" + speech.Recording;
        if (game.Sounds.Has(name))
            return game.Sounds[name];
        game.Log.Write($"There is no recording {name}.ogg: \"{speech.Text}\"");
        return new Clip(name, 0);
    }

    /// <summary>What is said in one moment of an activity, line by line, from content/lines.</summary>
    public static Clip[] Record(this Game game, string activity, string moment, int lesson) =>
        [.. CourseBook.Of(game).Lines.Of(activity, moment, lesson).Select(game.Record)];

    /// <summary>Several recordings, each at its time, as one.</summary>
    public static Clip Record(this Game game, string name, IEnumerable<Utterance> utterances, double seconds = 0)
    {
        var all = utterances.ToList();
        var samples = all.Select(u => u.Speech).DistinctBy(s => s.Recording).ToDictionary(s => s.Recording, s => game.Record(s).Data);
        return new Clip(name, Narration.Mix(all, recording => samples[recording], seconds), frequency: Narration.SampleRate);
    }
}
