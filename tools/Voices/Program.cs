// Makes the recordings of everything that is said in the game, where they are missing or their text has changed.
// Run it from the project's folder:  dotnet run --project tools/Voices
// It needs espeak-ng and vorbis-tools (apt-get install espeak-ng vorbis-tools).
using Vubi.Course.Texts;
using Vubi.Voices;

// Count this up after a change to how voices are made, and all of them are made anew.
const int edition = 3;

var content = Path.GetFullPath("content");
var characters = Path.GetFullPath(Path.Combine("tools", "Voices", "characters"));
var course = new CourseTexts(Path.Combine(content, "course"));
var wanted = Speech.All(course, new SpokenLines(Path.Combine(content, "lines"), course));
var shelf = new Shelf(Path.Combine(content, "voices"));

string Source(Speech speech) =>
    $"{edition}\n{speech.Text}\n{File.ReadAllText(Path.Combine(characters, speech.Speaker.ToString().ToLowerInvariant()))}";

var missing = wanted.Where(speech => shelf.Needs(speech.Recording, Source(speech))).ToList();
using (var synthesizer = new Synthesizer(characters))
{
    var recorder = new Recorder(synthesizer);
    Parallel.ForEach(missing, speech => shelf.Put(speech.Recording, Source(speech), recorder.Record(speech)));
}
foreach (var recording in shelf.Tidy(wanted.Select(speech => speech.Recording).ToHashSet()))
    Console.WriteLine($"Nobody says {recording} any more; it is not ours to throw away.");
shelf.Save();
Console.WriteLine($"{wanted.Count} recordings, {missing.Count} of them made now.");
