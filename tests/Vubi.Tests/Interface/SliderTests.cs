/*
 * Checks how a slider turns a drag, or a value set by code, into its own value and into Changed
 * events. Options builds one slider with the range asked for and collects the values it reports in
 * a list, which the tests compare with what the slider holds.
 */
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Interface;

public class SliderTests
{
    readonly List<float> changes = [];

    TestGame Options(float least = 0, float most = 1) => new(scene => scene.AddCanvas("Options", options =>
    {
        var slider = options.AddSlider("Volume", new(-200, 0), 600);
        (slider.Least, slider.Most) = (least, most);
        // Bound after the range is set, so the list holds only what happens from then on.
        slider.Changed += changes.Add;
    }));

    /// <summary>
    /// The finger starts in the middle, and the track is 600 pixels wide: 150 to the right gives
    /// 0.5 + 150 / 600 = 0.75, or -5 between -80 and 20. At 290 the sum is only 0.983, but so near
    /// the end it must snap to the end.
    /// </summary>
    [Theory]
    [InlineData(0, 1, -500, 0)]
    [InlineData(0, 1, 150, 0.75f)]
    [InlineData(0, 1, 285, 0.975f)]
    [InlineData(0, 1, 290, 1)]
    [InlineData(0, 1, 800, 1)]
    [InlineData(-80, 20, 150, -5)]
    [InlineData(-80, 20, 290, 20)]
    public void The_value_follows_the_finger_and_ends_exactly_at_the_end(float least, float most, float by, float value)
    {
        using var game = Options(least, most);
        game.Drag("Volume", new(by, 40));
        // The upper end must be met exactly; elsewhere rounding is allowed.
        Assert.Equal(value, game.See("Volume").Get<Slider>().Value, value == most ? 0 : 1e-4f);
        Assert.Equal(value, changes[^1], 1e-4f);
    }

    [Fact]
    public void A_knob_that_runs_after_the_finger_takes_its_time_and_arrives()
    {
        using var game = Options();
        var slider = game.See("Volume").Get<Slider>();
        slider.Crossing = 2;
        game.Drag("Volume", new(500, 0));
        // A full crossing takes 2 s, so the 0.3 s drag brings it to about 0.15, and the frames of
        // touching and lifting add a little.
        Assert.InRange(slider.Value, .15f, .3f);
        game.Play(2);
        Assert.Equal(1, slider.Value);
    }

    [Fact]
    public void A_change_is_told_once_also_on_a_hidden_screen()
    {
        using var game = Options();
        var slider = game.See("Volume").Get<Slider>();
        game.See("Options").SetActive(false);

        // The first 0, the second 0.5 and the 1 change nothing, since 7 was already cut to 1; -1
        // is cut to 0.
        foreach (var value in new[] { 0, 0.5f, 0.5f, 7, 1, -1 })
            slider.Value = value;

        Assert.Equal([0.5f, 1, 0], changes);
    }

    [Fact]
    public void Disabling_it_ends_the_drag()
    {
        using var game = Options();
        game.Hold("Volume");
        game.See("Volume").Get<Slider>().Interactable = false;
        game.MoveTo(new(50, 0));
        game.LetGo();
        // The 0.5 comes from touching the middle; the later move is ignored.
        Assert.Equal([0.5f], changes);
    }
}
