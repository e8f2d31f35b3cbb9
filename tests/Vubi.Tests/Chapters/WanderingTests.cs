/*
 * Looks for places in chapters 34 to 36 where a player could get stuck. Random keys are held for
 * up to 240 game seconds, then a Child takes over from wherever the scholar has ended and must
 * reach the reading within 90.
 */
using Vubi.Course.Chapters;
using Vubi.Runtime.Input;
using Vubi.Tests.Host;

namespace Vubi.Tests.Chapters;

public class WanderingTests
{
    /// <summary>
    /// Right is listed twice, so it is drawn two times in five against one for Left, and he drifts
    /// onwards.
    /// </summary>
    static readonly Key[] Keys = [Key.Left, Key.Right, Key.Right, Key.Up, Key.Space];

    /// <summary>Runs to and fro and jumps everywhere for minutes; then it wants to go on, and nothing holds it.</summary>
    [Theory]
    [InlineData(34)]
    [InlineData(35)]
    [InlineData(36)]
    public void Whoever_plays_about_is_caught_nowhere(int chapter)
    {
        // One run by default; a larger SEEDS searches more.
        var seeds = int.Parse(Environment.GetEnvironmentVariable("SEEDS") ?? "1");
        for (var seed = 0; seed < seeds; seed++)
        {
            using var game = CourseGame.Open($"L{chapter}", 300, 36);
            game.PlayUntil(() => game.Sees("Joystick"));
            // The seed follows from chapter and run, so a failure can be repeated: chapter 35 in
            // run 2 uses 235.
            var chance = new Random(chapter + 100 * seed);
            var director = game.Game.Instance<ChapterDirector>()!;
            for (var end = game.Game.Time.Now + 240; game.Game.Time.Now < end && !director.Reading;)
            {
                var key = Keys[chance.Next(Keys.Length)];
                game.Hold(key);
                game.Play(chance.NextDouble() * (key is Key.Left or Key.Right ? 1.6 : .3));
                if (chance.Next(2) == 0)
                {
                    game.Hold(Key.Up);
                    game.Play(.1);
                    game.LetGo(Key.Up);
                }
                game.LetGo(key);
            }
            var child = new Child(game);
            var at = game.Game.Instance<Scholar>()!.Object.Position;
            // Whatever stops the child is reported as the run and the two positions, which is what
            // is needed to find the spot.
            try { child.PlayUntil(() => director.Reading, 90); }
            catch (Exception) { Assert.Fail($"seed {seed}: from {at} to {game.Game.Instance<Scholar>()!.Object.Position}"); }
        }
    }
}
