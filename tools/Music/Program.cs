// Plays every score and writes it into the game's content. With names, only those.
var root = AppContext.BaseDirectory;
// Climbs from the program's own folder; GetDirectoryName gives null above the top one, which ends
// the search.
while (!File.Exists(Path.Combine(root, "Vubi.slnx")))
    root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("Not inside the game's project.");

// Names are filtered after reading, so a mistake in any score stops the run even if another was
// asked for.
var scores = Directory.GetFiles(Path.Combine(root, "tools/Music/scores"), "*.txt").Order().SelectMany(Score.Read)
    .Where(score => args.Length == 0 || args.Contains(score.Name)).ToList();
// Doubts are only printed; the scores are played regardless.
foreach (var doubt in scores.SelectMany(Harmony.Doubts))
    Console.WriteLine(doubt);

Parallel.ForEach(scores, score =>
{
    var folder = Path.Combine(root, "content", score.IsEffect ? "effects" : "music");
    Directory.CreateDirectory(folder);
    var sound = score.IsEffect ? Studio.Effect(score) : Studio.Loop(score);
    Ogg.Write(Path.Combine(folder, score.Name + ".ogg"), sound);
    Console.WriteLine($"{score.Name}: {(double)sound[0].Length / Studio.Rate:0.0} s");
});
