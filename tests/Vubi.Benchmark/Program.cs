/*
 * Times two scenes in turn and prints what a frame of each costs in milliseconds and allocated
 * bytes. Measure makes a new game for each scene and advances it by fixed steps, first unmeasured,
 * then between two readings of clock and allocation counter. Counter and Spin supply the running
 * routines and animation.
 */
using System.Diagnostics;
using Vubi.Course.LessonServices;
using Vubi.Runtime;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Scenes;

// Measures how much of a frame the runtime needs: dotnet run -c Release --project tests/Vubi.Benchmark

const int frames = 6000;
Measure("2,000 sprites, 200 animated, 200 routines, drawn", draws: true, scene =>
{
    // 50 columns and 40 rows; i / 50 is whole division, so 1234 lands in column 34, row 24, at
    // (1.8, 1).
    for (var i = 0; i < 2000; i++)
        scene.Add("sprite", new(i % 50 / 5f - 5, i / 50 / 4f - 5), o =>
        {
            o.Add<Sprite>(s => s.Picture = scene.Game.Pictures["flight/spark"]);
            if (i < 200)
                o.Add<Animator>(a => a.Plan = [Spin.Plan]);
            else if (i < 400)
                o.Add<Counter>();
        });
});
Measure("300 objects, two guides among them, not drawn", draws: false, scene =>
{
    scene.Add("Vubi", o => o.AddGuide());
    scene.Add("Vubi", o => o.AddGuide());
    for (var i = 0; i < 160; i++)
        scene.Add("sprite", o =>
        {
            o.Add<Sprite>(s => s.Picture = scene.Game.Pictures["flight/spark"]);
            o.Add<Counter>();
        });
});

static void Measure(string what, bool draws, Action<Scene> build)
{
    var game = new Game(new GameSetup
    {
        Scenes = new Dictionary<string, Action<Scene>> { ["scene"] = build },
        Content = Path.Combine(AppContext.BaseDirectory, "content"),
    });
    if (draws)
        game.Show();
    game.Scenes.Load("scene");
    // Runs unmeasured, so that JIT compilation and first-time loading weigh less on the result.
    for (var i = 0; i < frames; i++)
        game.Advance(Time.Step);
    // Counts this thread only; what tasks on other threads allocate is left out.
    var allocated = GC.GetAllocatedBytesForCurrentThread();
    var watch = Stopwatch.StartNew();
    for (var i = 0; i < frames; i++)
        game.Advance(Time.Step);
    var seconds = watch.Elapsed.TotalSeconds;
    allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
    // 6000 steps are 100 seconds of game time: done in 0.5 s, they give 0.083 ms a frame and 200
    // times real time.
    Console.WriteLine($"{what}: {seconds * 1000 / frames:0.000} ms and {allocated / frames} bytes a frame, {frames * Time.Step / seconds:0} times real time");
    foreach (var error in game.Log.Errors.Take(3))
        Console.WriteLine(error);
}

sealed class Counter : Component
{
    int count;

    protected override void OnStart() => Run(Count());

    Steps Count()
    {
        while (true)
        {
            count++;
            // About six steps, so that in most frames the routine is only waiting.
            yield return Wait.Seconds(.1);
        }
    }
}

static class Spin
{
    /// <summary>
    /// Built once and shared by the 200 animators.
    /// </summary>
    public static readonly AnimatorLayer Plan = new AnimatorLayer().State(new Motion("Spin", 2, loop: true)
        .Turn("", Curve.Swing(20, 2)).Scale("", Curve.Swing(.1f, 1, 1)));
}
