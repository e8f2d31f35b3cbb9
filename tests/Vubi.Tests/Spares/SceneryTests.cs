/*
 * Checks small helpers of the scenery in a running game: a scrolling background, a thing that
 * moves by frames, a queue of delayed actions and a timer that remembers a moment. Each test adds
 * the helper to an almost empty scene, lets time or single frames pass and reads what has changed.
 */
using System.Globalization;
using System.Numerics;
using Vubi.Course.Spares;
using Vubi.Runtime.Objects;
using Vubi.Tests.Host;

namespace Vubi.Tests.Spares;

public class SceneryTests
{
    [Fact]
    public void A_background_is_back_where_it_began_after_its_length()
    {
        SceneObject clouds = null!;
        using var game = new TestGame(scene => clouds = scene.Add("Clouds", new Vector2(3, 1), o => o.Add(new Done_BGScroller { scrollSpeed = 2, tileSizeX = 10 })));
        var begin = clouds.Position.X;
        // At 2 units a second it is 4 away after 2 seconds. After 5 seconds it would be 10 away,
        // which is exactly its length, so it stands at the beginning again.
        game.Play(2);
        Assert.Equal(begin + 4, clouds.Position.X, .01f);
        game.Play(3);
        Assert.Equal(begin, clouds.Position.X, .01f);
    }

    [Fact]
    public void What_moves_by_frames_is_slower_with_fewer_of_them()
    {
        SceneObject thing = null!;
        // The speed is meant per frame: .1 over 60 frames makes 6, and over 30 frames only 3 in
        // the same second.
        using var game = new TestGame(scene => thing = scene.Add("Thing", o => o.Add(new Translate { speed = .1f, arriba = true, derecha = true })));
        float Way()
        {
            var from = thing.Position;
            game.Play(1);
            // Up and to the right are both set and must go equally far.
            Assert.Equal(thing.Position.X - from.X, thing.Position.Y - from.Y, .001f);
            return thing.Position.Y - from.Y;
        }
        Assert.Equal(6, Way(), .01f);
        game.Game.Time.TargetFrameRate = 30;
        Assert.Equal(3, Way(), .01f);
    }

    [Fact]
    public void Of_two_things_due_one_is_done_in_each_frame()
    {
        Sync sync = null!;
        var done = "";
        using var game = new TestGame(scene => sync = scene.Add("Sync").Add<Sync>());
        // Asked for first but due last: an action that still waits must not hold up those behind
        // it.
        sync.Nueva(.5f, () => done += "later");
        sync.Nueva(0, () => done += "a");
        sync.Nueva(0, () => done += "b");
        // Both actions are due at once, yet a frame does only one of them, in the order they were
        // asked for.
        game.PlayFrame();
        Assert.Equal("a", done);
        game.PlayFrame();
        Assert.Equal("ab", done);
        game.Play(.6);
        Assert.Equal("ablater", done);
    }

    /// <summary>
    /// Besides hours that have passed, this covers nothing kept, text that is no number, and a
    /// number with more ticks than a date can hold; all three count as no time passed. 50 hours are
    /// 2 days and 2 hours, and only the 2 hours are seen.
    /// </summary>
    [Theory]
    [InlineData(null, 0)]
    [InlineData("yesterday", 0)]
    [InlineData("9223372036854775807", 0)]
    [InlineData("-3h", 3)]
    [InlineData("-50h", 2)]
    public void A_moment_is_kept_and_whole_days_do_not_count(string? kept, int hours)
    {
        // The full name is needed because System.Threading has a Timer too.
        Vubi.Course.Spares.Timer timer = null!;
        using var game = new TestGame(scene => scene.Add("First"));
        // An entry ending in h is an offset from the game's clock and is turned into the kept
        // form, a date as a binary number in text. Other entries are kept as they stand.
        if (kept is not null)
            game.Game.Preferences.Set("sysString", kept.EndsWith('h')
                ? game.Game.Time.Clock().AddHours(int.Parse(kept.TrimEnd('h'))).ToBinary().ToString(CultureInfo.InvariantCulture)
                : kept);
        // Added only after the preference is set, since the difference is read right away without
        // a frame in between.
        timer = game.See("First").Add<Vubi.Course.Spares.Timer>();
        Assert.Equal(hours, timer.difference.Hours);
        // One hour more than has passed, so the time can't be up.
        timer.hours = hours + 1;
        Assert.False(timer.checkTime());
        timer.SetTime();
        Assert.Equal(game.Game.Time.Clock(), DateTime.FromBinary(long.Parse(game.Game.Preferences.Text("sysString"), CultureInfo.InvariantCulture)));
    }
}
