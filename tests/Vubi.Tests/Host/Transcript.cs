using System.Numerics;
using Vubi.Course;
using Vubi.Runtime.Sound;

namespace Vubi.Tests.Host;

/// <summary>
/// Writes down all that a child sees and hears in every day of the course, the story and the chapters, a file for each. Who
/// changes the code, and not the game, writes it before and after, and compares the folders:
/// dotnet run -c Release --project tests/Vubi.Tests -- transcript FOLDER [L4D2 L35]
/// </summary>
sealed class Transcript
{
    readonly record struct Play(string Name, string Opens, int Level, int Lessons);

    readonly TestGame game;
    readonly TextWriter file;
    readonly Dictionary<SoundSource, int> heard = [];
    int frame;

    public static int Write(string folder, string[] names)
    {
        Directory.CreateDirectory(folder);
        var days = LessonScene.All.Where(scene => scene.Activity == 1)
            .Select(scene => new Play(scene.Name[..^2], scene.Map, scene.LevelAfterDay - 3, scene.Lesson - 1))
            .Concat([new("VideoVavoruv", "VideoVavoruv", 297, 33), new("L34", "L34", 297, 33), new("L35", "L35", 298, 34), new("L36", "L36", 299, 35)]);
        Parallel.ForEach(days.Where(day => names.Length == 0 || names.Contains(day.Name)),
            day =>
            {
                using var file = File.CreateText(Path.Combine(folder, day.Name + ".txt"));
                using var game = CourseGame.Open(day.Opens, day.Level, day.Lessons);
                _ = new Transcript(game, file);
                var child = new Child(game);
                do
                    child.PlayOn(1500);
                while (game.Scene().StartsWith(day.Name + "R"));
            });
        return 0;
    }

    Transcript(TestGame game, TextWriter file)
    {
        (this.game, this.file) = (game, file);
        game.Game.Show();
        game.Game.Log.Written += line => Note($"log {line}");
        game.FramePassed += Look;
    }

    void Look()
    {
        foreach (var source in game.Game.Voices.Sounding)
            if (heard.GetValueOrDefault(source) != source.Plays)
            {
                heard[source] = source.Plays;
                Note($"{source.Object.Name} plays {source.Clip!.Name}, {source.Clip.Length:0.00} s, pitch {source.Pitch:0.000}, volume {source.Gain:0.000}");
            }
        // ten pictures a second
        if (++frame % (game.Game.Time.TargetFrameRate / 10) == 0)
            Note($"picture {Picture():x16}");
    }

    /// <summary>A number that is another one for another picture.</summary>
    ulong Picture()
    {
        var sum = 14695981039346656037;
        foreach (var item in game.Game.Picture!.Items)
        {
            foreach (var letter in item.Picture.Name)
                Add(letter);
            var (view, source, color) = (item.View, item.Source, item.Color);
            foreach (var number in (ReadOnlySpan<float>)[view.M11, view.M12, view.M21, view.M22, view.M31, view.M32,
                source.X, source.Y, source.Width, source.Height, color.R, color.G, color.B, color.A])
                Add(BitConverter.SingleToUInt32Bits(number));
        }
        return sum;

        void Add(uint part) => sum = BitOperations.RotateLeft((sum ^ part) * 1099511628211, 23);
    }

    void Note(string what) => file.WriteLine($"{game.Game.Time.RealNow:0.000} {what}");
}
