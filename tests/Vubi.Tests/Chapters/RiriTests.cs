/*
 * Times what happens when Vavoruv reaches the marker at a region's end: the way out opens, the
 * barrier behind him closes and the controls return. The test sets him down just before the
 * marker, waits for the joystick to go, and from then on notes when each of the three is first
 * seen. The times are in seconds of game time and differ by chapter and region.
 */
using Vubi.Course.Chapters;
using Vubi.Tests.Host;

namespace Vubi.Tests.Chapters;

public class RiriTests
{
    /// <summary>Seconds after Vavoruv has got past him.</summary>
    [Theory]
    [InlineData(34, 1, 1, 0, 2)]
    [InlineData(34, 2, 2, 0, 3)]
    [InlineData(34, 3, 2, 0, 3)]
    [InlineData(35, 1, 1, 1, 2)]
    [InlineData(35, 3, 2, 3, 4)]
    [InlineData(36, 1, 1, 1, 2)]
    [InlineData(36, 2, 2, 3, 4)]
    public void He_leaves_and_the_way_back_closes(int chapter, int region, double path, double barrier, double controls)
    {
        using var game = CourseGame.Open($"L{chapter}", 300, 36);
        game.PlayUntil(() => game.Sees("Joystick"));
        // In L34 the later regions are switched on by hand, since he is set down there without
        // having played through the first.
        if (game.Game.Instance<ChapterDirector>() is SoundManagerL34 { R2: var second, R3: var third } && region > 1)
            (region == 2 ? second : third).SetActive(true);
        var scholar = game.Game.Instance<Scholar>()!;
        var riri = scholar.Object.Get<RiriContacts>().riri[region - 1];
        var marker = game.See(RiriContacts.Exit + region);
        // He is put a little left of the marker and has to cover the last .2 himself. In chapter
        // 35 he is raised by 3 for each region passed, so by 6 for region 3; the extra .1 keeps
        // him out of the ground.
        scholar.Object.Position = new(marker.Position.X - .2f, scholar.Object.Position.Y + (chapter == 35 ? 3 * (region - 1) : 0) + .1f);
        game.PlayUntil(() => !game.Sees("Joystick"), 1);

        var left = game.Game.Time.Now;
        var seen = new Dictionary<string, double>();
        // The frames must outlast the longest wait in the table, 4 seconds: what is not seen by
        // then has no entry, and the lookup below throws.
        for (var i = 0; i < 300; i++, game.PlayFrame())
        {
            Look("path", riri.salida.Enabled);
            Look("barrier", riri.bloqueoLateralDer.Active);
            Look("controls", game.Sees("Joystick"));
        }
        // his way in is of no more use; that of the first region only stops
        Assert.Equal(region == 1, riri.entrada.Alive);
        Assert.Equal([barrier, path, controls], new[] { seen["barrier"], seen["path"], seen["controls"] }.Select(t => Math.Round(t, 1)));

        void Look(string what, bool there)
        {
            // TryAdd keeps the first time and ignores later frames in which the thing is still
            // there.
            if (there)
                seen.TryAdd(what, game.Game.Time.Now - left);
        }
    }
}
