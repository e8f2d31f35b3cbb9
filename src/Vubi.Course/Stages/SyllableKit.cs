using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Stages;

/// <summary>The lesson's syllables on tiles, as a child reads them, and how the guide reads them to it.</summary>
public static class SyllableKit
{
    /// <summary>What the child reads. Nobody says wu: w goes with four vowels only.</summary>
    public static IReadOnlyList<string> Syllables(LessonLetters letters) =>
        [.. letters.Items.Where(item => item != "wu")];

    /// <summary>How the tiles light up while a syllable is read out: sound by sound, then as one. Letters that sound as one light together.</summary>
    public static Timeline Lights(string syllable)
    {
        var (steps, first) = ("", 0);
        var sounds = Phonics.Letters(syllable);
        for (var i = 1; i <= syllable.Length; i++)
            if (i == syllable.Length || sounds[i] != Phonics.Silence)
            {
                // the ü slips in between two others
                steps += $"a{first}-{i - 1}/{(syllable[first] == 'ü' ? ".8" : "1")} ";
                first = i;
            }
        return Timeline.Of($"{steps}b0-{syllable.Length - 1}/1");
    }

    /// <summary>What is heard meanwhile.</summary>
    public static IReadOnlyList<Utterance> Said(string syllable) => Narration.Script(ReadingText.Parse(syllable), Lights(syllable));

    /// <param name="width">Where the longest syllable must fit in.</param>
    /// <param name="inView">The tiles that can be seen at once.</param>
    public static LetterRow AddSyllables(this SceneObject canvas, Vector2 at, IReadOnlyList<string> syllables, float width, params int[] inView)
    {
        var count = syllables.Max(syllable => syllable.Length);
        var scale = Math.Min(width / count / (LetterTiles.Size + 16), 1.1f);
        return canvas.Add("Syllables", at).AddRow(syllables, scale, (LetterTiles.Size + 16) * scale, inView);
    }

    /// <param name="step">From the middle of one tile to the next.</param>
    public static LetterRow AddRow(this SceneObject place, IReadOnlyList<string> syllables, float scale, float step, int[] inView) =>
        place.Add<LetterRow>(row =>
        {
            row.Step = step;
            row.Tiles = [.. Enumerable.Range(0, syllables.Max(syllable => syllable.Length)).Select(i => place.AddTile($"Tile{i + 1}", default,
                [.. syllables.Select(syllable => i < syllable.Length ? $"{syllable[i]}" : "")], inView.Contains(i), scale))];
            row.Set(0);
        });

    /// <summary>The syllables of a drill as he reads them, each in time with its lights.</summary>
    public static void RecordSyllables(this DrillDirector director, IReadOnlyList<string> syllables)
    {
        var (game, place) = (director.Game, director.Place);
        director.lights = [.. syllables.Select((_, i) => CourseBook.Of(game).Texts.LetterTimes.Of(place.Day, place.Lesson, i))];
        director.letters = [.. syllables.Zip(director.lights, (syllable, lights) =>
            game.Record(syllable, director.Said(syllable, lights), lights.Seconds(director.timeLapseVoice)))];
    }
}
