/*
 * Compares the content folder with what the course uses: recordings with the speech, drawings with
 * the rasterizer and the signs in texts with the letterforms. Reading the texts comes first and
 * throws at their first mistake, as nothing else can be compared without them. The three checks
 * then return their mistakes as lines of text, and the test fails with up to fifty of them at
 * once.
 */
using Vubi.Course;
using Vubi.Course.Texts;
using Vubi.Desktop.Pictures;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Letters;
using Vubi.Tests.Host;

namespace Vubi.Tests.Content;

public class ContentTests
{
    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>For whoever has changed a text, a picture or a recording: all that doesn't fit together, in one list.</summary>
    [Fact]
    public void All_content_is_there_and_fits_together()
    {
        // these read every text with its timing, and name the file and line of a mistake
        var course = new CourseTexts(Path.Combine(Folder, "course"));
        var lines = new SpokenLines(Path.Combine(Folder, "lines"), course);

        string[] mistakes = [.. Recordings(course, lines), .. Pictures(), .. Letters()];
        Assert.True(mistakes.Length == 0, $"{mistakes.Length} mistakes:\n{string.Join('\n', mistakes.Take(50))}");
    }

    static IEnumerable<string> Recordings(CourseTexts course, SpokenLines lines)
    {
        var voices = Path.Combine(Folder, "voices");
        // A recording is known by its path below voices, without the four signs of ".ogg" and with
        // forward slashes on any system, so that it can be compared with the names in Speech.
        var recorded = Directory.EnumerateFiles(voices, "*.ogg", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(voices, path)[..^4].Replace('\\', '/')).ToHashSet();
        // ToDictionary throws if two speeches have the same recording name, so names must be
        // unique.
        var said = Speech.All(course, lines).ToDictionary(speech => speech.Recording, speech => speech.Text);
        // The difference is taken both ways: speech without a recording, and recordings that no
        // speech uses.
        return said.Keys.Except(recorded).Select(missing => $"voices/{missing}.ogg: run tools/Voices, nobody says \"{said[missing]}\" yet")
            .Concat(recorded.Except(said.Keys).Select(idle => $"voices/{idle}.ogg: run tools/Voices, this is said no more"));
    }

    static IEnumerable<string> Pictures()
    {
        var art = Path.Combine(Folder, "art");
        var book = new PictureBook(art);
        return Directory.EnumerateFiles(art, "*.svg", SearchOption.AllDirectories).AsParallel().SelectMany(path =>
        {
            var file = Path.GetRelativePath(art, path)[..^4].Replace('\\', '/');
            try
            {
                // A drawing with parts is checked part by part, one without as a whole. The ToList
                // has to stay inside the try: left lazy, the drawing would be done after the catch
                // is out of reach, and one bad file would end the whole check.
                return book.Parts(file).DefaultIfEmpty(book[file]).Where(picture => Rasterizer.Draw(picture, .25f).Count == 0)
                    .Select(picture => $"art/{picture} is empty").ToList();
            }
            catch (Exception e)
            {
                return [$"art/{file}.svg: {e.Message}"];
            }
        });
    }

    /// <summary>Every sign that the child reads, and every one on a button or panel, has a letterform.</summary>
    static IEnumerable<string> Letters()
    {
        var letters = new Letterforms(Path.Combine(Folder, "letters", "letters.txt"));
        var read = Directory.EnumerateFiles(Path.Combine(Folder, "course"), "*.txt")
            .SelectMany(path => TextLine.Read(path), (path, line) => (Where: $"{line.File}, line {line.Number}", line.Text));
        var shown = SceneList.All.Keys.AsParallel().SelectMany(scene =>
        {
            using var game = CourseGame.Open(scene);
            // The texts are copied to a list before the game is disposed at the end of this block.
            return game.Game.Scenes.Loaded.SelectMany(s => s.Roots).SelectMany(root => root.AllBelow<Text>())
                .Select(text => (Where: scene, Text: text.Value)).ToList();
        });
        // These signs may stand in a text without having a letterform, so they are passed over.
        const string notShown = "{}∅";
        const string school = "aábcdeéfghiíjklmnñoópqrstuúüvwxyzAÁBCDEÉFGHIÍJKLMNÑOÓPQRSTUÚÜVWXYZ0123456789¿¡.,;:!?-\"«»()";
        // A missing sign is told once, with the first place found, however often it occurs. The
        // school letters are added as a text of their own because a child may write a letter that
        // no text contains.
        return read.Concat(shown).Append((Where: "what children write", Text: school))
            .SelectMany(text => text.Text.Where(sign => !char.IsWhiteSpace(sign) && !notShown.Contains(sign) && !letters.Has(sign)), (text, sign) => (sign, text.Where))
            .DistinctBy(missing => missing.sign).Select(missing => $"There is no letter {missing.sign}: {missing.Where}");
    }
}
