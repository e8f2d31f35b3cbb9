/*
 * Runs hts_engine as a separate process on the lines from Labels.Of and reads its four output
 * files back as a Performance. Both Perform overloads end in Run: one leaves the durations to the
 * engine at a given speed, the other writes a start and end time before each label. Every run
 * works in a temporary folder of its own, which is deleted even when the run fails.
 */
using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Vubi.Voices;

/// <summary>hts_engine with the trained voice: it knows how a Spanish speaker would move, frame by frame.</summary>
/// <param name="voice">The file voice.data.</param>
sealed class Engine(string voice)
{
    public const int MouthValues = 31;

    const int BreathValues = 7;

    /// <summary>A frame in the engine's unit of time, a ten-millionth of a second.</summary>
    const int Frame = 50_000;

    /// <param name="speed">1 is the speaker's own.</param>
    public Performance Perform(Sentence sentence, double speed) =>
        Run(Labels.Of(sentence), ["-r", speed.ToString(CultureInfo.InvariantCulture)]);

    /// <param name="frames">How long each phone lasts.</param>
    public Performance Perform(Sentence sentence, IEnumerable<int> frames)
    {
        var start = 0L;
        // Zip stops at the shorter list, so frames needs an entry for each label, pauses included.
        // Lengths of 20 and 10 give the times 0 to 1000000 and 1000000 to 1500000.
        return Run([.. Labels.Of(sentence).Zip(frames, (label, length) => $"{start} {start += (long)length * Frame} {label}")], ["-vp"]);
    }

    Performance Run(IReadOnlyList<string> labels, string[] arguments)
    {
        var folder = Directory.CreateTempSubdirectory("vubi-voices").FullName;
        try
        {
            string In(string name) => Path.Combine(folder, name);
            File.WriteAllLines(In("labels"), labels);
            using (var engine = Process.Start(new ProcessStartInfo("hts_engine",
                ["-m", voice, .. arguments, "-od", In("times"), "-om", In("mouth"), "-of", In("pitch"), "-ol", In("breath"), In("labels")])
                { RedirectStandardError = true })!)
            {
                // Read to its end before waiting, or a full pipe would block the engine and the
                // wait with it.
                var complaint = engine.StandardError.ReadToEnd();
                engine.WaitForExit();
                if (engine.ExitCode != 0)
                    throw new InvalidOperationException($"hts_engine failed: {complaint}");
            }
            // The spreads read the files now, before the folder goes. A phone's name stands
            // between the first - and +.
            return new(
                [.. File.ReadLines(In("times")).Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                    .Select(line => new Phone(line[2].Split('-', '+')[1], (int)(long.Parse(line[0]) / Frame), (int)(long.Parse(line[1]) / Frame), line[2].Contains("/B:1-")))],
                [.. Floats(In("mouth")).Chunk(MouthValues)],
                [.. Floats(In("pitch")).Select(pitch => pitch > 0 ? pitch : (double?)null)],
                [.. Floats(In("breath")).Chunk(BreathValues)]);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    static float[] Floats(string path) => MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(path)).ToArray();
}
