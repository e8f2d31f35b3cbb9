using System.Numerics;
using Vubi.Course;
using Vubi.Course.Stages.Flights;
using Vubi.Runtime.Input;

namespace Vubi.Tests.Flight;

public class CourseTests
{
    public enum Child { LetsHimFly, FollowsTheSparks, HoldsUp, HoldsDown }

    /// <summary>The flights of every lesson lead to the book, whatever the child does; each of their days has one of these children.</summary>
    [Theory]
    [InlineData(Child.LetsHimFly, 60)]
    [InlineData(Child.FollowsTheSparks, 60)]
    [InlineData(Child.HoldsUp, 110)]
    [InlineData(Child.HoldsDown, 110)]
    public void Every_child_reaches_the_book(Child child, double longest) =>
        Parallel.ForEach(Enumerable.Range(1, 33), lesson =>
        {
            var day = (lesson + (int)child) % 3 + 1;
            var course = FlightCourse.Of(new LessonScene(lesson, day, 2));
            using var played = new TestFlight(lesson, day, course.Length, [.. course.Things]);
            var arrived = false;
            played.Stage.AtBook += () => arrived = true;
            var input = played.Game.Game.Input;
            if (child is Child.HoldsUp or Child.HoldsDown)
                input.KeyDown(child == Child.HoldsUp ? Key.Up : Key.Down);
            var sparks = new Queue<Vector2>(course.Things.Where(t => t.What == Thing.Spark).Select(t => t.At).OrderBy(at => at.X));
            while (!arrived)
            {
                if (child == Child.FollowsTheSparks)
                    Follow(played, sparks);
                played.Game.PlayFrame();
                Assert.True(played.Seconds < longest, $"L{lesson}D{day}: after {longest} s at {played.Flyer.Position.X:0} of {course.Length:0}");
            }
            Assert.InRange(played.Seconds, 25, longest);

            // and from the book out of the picture
            var left = false;
            played.Stage.Left += () => left = true;
            played.SoundManager.GoOn();
            played.Game.PlayUntil(() => left, 8);
            Assert.InRange(played.Flyer.Position.X - played.Camera.Object.Position.X, 10, 20);
        });

    /// <summary>A child of four flies on for the next ring.</summary>
    [Fact]
    public void Praise_is_never_far()
    {
        foreach (var scene in LessonScene.All.Where(scene => scene.Activity == 2))
        {
            var course = FlightCourse.Of(scene);
            var rings = course.Things.Where(t => t.What == Thing.Ring).Select(t => t.At.X).Prepend(0).Append(course.Length).Order().ToList();
            var longest = rings.Zip(rings.Skip(1), (one, next) => next - one).Max();
            Assert.True(longest < (scene.Name == "L17D1R2" ? 65 : 45), $"{scene.Name}: {longest}");
        }
    }

    static void Follow(TestFlight flight, Queue<Vector2> sparks)
    {
        var (place, input) = (flight.Flyer.Position, flight.Game.Game.Input);
        while (sparks.TryPeek(out var passed) && passed.X < place.X + .3f)
            sparks.Dequeue();
        var up = sparks.TryPeek(out var next) ? next.Y - place.Y : 0;
        input.KeyUp(up > 0 ? Key.Down : Key.Up);
        if (Math.Abs(up) > .2f)
            input.KeyDown(up > 0 ? Key.Up : Key.Down);
        else
            input.KeyUp(up > 0 ? Key.Up : Key.Down);
    }
}
