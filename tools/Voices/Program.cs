// Makes the recordings of everything that is said in the game, where they are missing or their text has changed.
// README.md tells what it needs. Run it from the project's folder:
//     dotnet run --project tools/Voices [-- --voice PATH]
using System.Globalization;
using Vubi.Course.Texts;
using Vubi.Voices;

// Count this up after a change to how voices are made, and all of them are made anew; or only what has letter sounds in it,
// or what follows lights.
const int edition = 4, soundsEdition = 2, rhythmEdition = 1;

var tool = Path.GetFullPath(Path.Combine("tools", "Voices"));
var voice = args switch
{
    [] => Path.Combine(tool, "voice.data"),
    ["--voice", var path] => path,
    _ => null,
};
if (voice is null)
{
    Console.Error.WriteLine("The only switch is --voice PATH.");
    return 1;
}

var content = Path.GetFullPath("content");
var course = new CourseTexts(Path.Combine(content, "course"));
var wanted = Speech.All(course, new SpokenLines(Path.Combine(content, "lines"), course));
var characters = Enum.GetValues<Speaker>().ToDictionary(speaker => speaker, speaker => File.ReadAllText(Path.Combine(tool, "characters", speaker.ToString().ToLowerInvariant())));
var shelf = new Shelf(Path.Combine(content, "voices"));

string Source(Speech speech) =>
    $"{edition}{(speech.Text.Contains('[') ? $".{soundsEdition}" : speech.Times is null ? "" : $".{rhythmEdition}")}\n{speech.Text}\n{characters[speech.Speaker]}" +
    string.Concat(speech.Times?.Select(time => string.Create(CultureInfo.InvariantCulture, $" {time:0.##}")) ?? []);

var missing = wanted.Where(speech => shelf.Needs(speech.Recording, Source(speech))).ToList();
// Also when all are there: what is thrown away below could never be made again.
if (!File.Exists(voice))
{
    Console.Error.WriteLine($"The trained voice is missing: there is no {voice}. tools/Voices/README.md tells about it. {missing.Count} recordings are to be made; nothing was changed.");
    return 1;
}

var recorder = new Recorder(new Engine(voice), characters.ToDictionary(character => character.Key, character => Character.Parse(character.Value)));
try
{
    Parallel.ForEach(missing, speech => shelf.Put(speech.Recording, Source(speech), recorder.Record(speech)));
}
catch (AggregateException mistakes)
{
    foreach (var mistake in mistakes.InnerExceptions)
        Console.Error.WriteLine(mistake.Message);
    return 1;
}
foreach (var recording in shelf.Tidy(wanted.Select(speech => speech.Recording).ToHashSet()))
    Console.WriteLine($"Nobody says {recording} any more; it is not ours to throw away.");
shelf.Save();
Console.WriteLine($"{wanted.Count} recordings, {missing.Count} of them made now.");
return 0;
