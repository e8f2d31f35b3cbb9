/*
 * Checks how a flight ends after the book: he goes on flying in the camera's view, says goodbye,
 * and only then leaves. AtTheBook brings a flight to the book, the test adds its handlers, and
 * GoOn starts the way out, so the handlers must be set before that call.
 */
using Vubi.Course.Flight;
using Vubi.Runtime.Routines;

namespace Vubi.Tests.Flight;

public class WayOutTests
{
    /// <summary>However much he has to say, the child sees him say it; then he leaves, and only then the scene ends.</summary>
    [Theory]
    [InlineData(4, 2)]
    [InlineData(19, 2)]
    [InlineData(26, 2)]
    public void He_flies_on_beside_the_child_until_he_has_said_goodbye(int lesson, int day)
    {
        using var flight = AtTheBook(lesson, day);
        var (said, left) = (false, false);
        Steps Goodbye()
        {
            // Longer than the flight out needs by itself, so the ending has to wait for the
            // farewell.
            yield return Wait.Seconds(20);
            said = true;
        }
        flight.Stage.Farewell = Goodbye;
        flight.Stage.Left += () => left = true;
        flight.SoundManager.GoOn();
        var from = flight.Flyer.Position.X;
        while (!said)
        {
            flight.Game.PlayFrame();
            // Checked in each frame, because a short jump out of view would not show at the end.
            Assert.InRange(flight.Flyer.Position.X - flight.Camera.Object.Position.X, -5, 2);
            Assert.False(left);
        }
        // Twenty seconds at 3 units each make 60, so he kept flying and didn't hover.
        Assert.True(flight.Flyer.Position.X > from + 60);
        flight.Game.PlayUntil(() => left, 6);
    }

    [Fact]
    public void In_lesson_24_he_leaves_the_last_book_as_a_star()
    {
        using var flight = AtTheBook(24, 3);
        var left = false;
        flight.Stage.Left += () => left = true;
        flight.SoundManager.GoOn();
        flight.Game.PlayUntil(() => flight.Runner.vubi.animatorVubi.Clip == "PowerUpStar", 3);
        flight.Play(2);
        // Two seconds after turning into a star he must still be in view; leaving comes after
        // that.
        Assert.InRange(flight.Flyer.Position.X - flight.Camera.Object.Position.X, -5, 2);
        flight.Game.PlayUntil(() => left, 3);
        Assert.Equal((true, "PowerUpStar"), (flight.Flyer.Get<SceneStar>().PowerUpStars2.Playing, flight.Runner.vubi.animatorVubi.Clip));
    }

    static TestFlight AtTheBook(int lesson, int day)
    {
        // A course of length 5 instead of 1000 brings the book within seconds. The caller owns the
        // flight and disposes it.
        var flight = new TestFlight(lesson, day, 5);
        var there = false;
        flight.Stage.AtBook += () => there = true;
        flight.Game.PlayUntil(() => there, 10);
        return flight;
    }
}
