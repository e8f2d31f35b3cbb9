/*
 * Flies the courses of the scenes with activity 2 without a window, steered by four kinds of
 * children, and checks that the book is reached in time and left again. The child that follows the
 * sparks looks at the screen every Glance frames, and Follow then sets the keys from a queue of
 * sparks sorted by X. A second test flies nothing and measures the gaps between rings and cars on
 * the same courses.
 */
using System.Numerics;
using Vubi.Course;
using Vubi.Course.Stages.Flights;
using Vubi.Runtime.Input;
using Vubi.Tests.Host;

namespace Vubi.Tests.Flight;

public class CourseTests
{
    /// <summary>
    /// The order counts: the numbers of HoldsUp (2) and HoldsDown (3) help to choose the day that
    /// is flown.
    /// </summary>
    public enum Child { LetsHimFly, FollowsTheSparks, HoldsUp, HoldsDown }

    /// <summary>Frames between two looks of a child at the screen.</summary>
    const int Glance = 12;

    /// <summary>Every flight leads to the book, whatever the child does. Those that steer against houses have a day of each lesson.</summary>
    [Theory]
    [InlineData(Child.LetsHimFly, 70)]
    [InlineData(Child.FollowsTheSparks, 70)]
    [InlineData(Child.HoldsUp, 120)]
    [InlineData(Child.HoldsDown, 120)]
    public void Every_child_reaches_the_book(Child child, double longest) =>
        Parallel.ForEach(LessonScene.All.Where(scene => scene.Activity == 2), scene =>
        {
            var (lesson, day) = (scene.Lesson, scene.Day);
            var steersAgainst = child is Child.HoldsUp or Child.HoldsDown;
            // Picks one day of three for each lesson. In lesson 1, HoldsUp gives (1 + 2) % 3 + 1 =
            // day 1 and HoldsDown gives day 2; the next lesson moves on by one.
            if (steersAgainst && day != (lesson + (int)child) % 3 + 1)
                return;
            var course = FlightCourse.Of(scene);
            using var played = new TestFlight(lesson, day, course.Length, [.. course.Things]);
            var listener = new Listener(played.Game);
            var (arrived, frame) = (false, 0);
            played.Stage.AtBook += () => arrived = true;
            // Pressed once and not released, so the key holds for the whole flight.
            if (steersAgainst)
                played.Game.Game.Input.KeyDown(child == Child.HoldsUp ? Key.Up : Key.Down);
            // Follow looks at the front of the queue only, so the sparks must be sorted by X.
            var sparks = new Queue<Vector2>(course.Things.Where(t => t.What == Thing.Spark).Select(t => t.At).OrderBy(at => at.X));
            while (!arrived)
            {
                if (child == Child.FollowsTheSparks)
                {
                    // True at frames 0, 12, 24 and so on; in between, the keys stay as Follow left
                    // them.
                    if (frame++ % Glance == 0)
                        Follow(played, sparks);
                    Assert.False(played.Bumps, $"{scene}: the sparks lead into something at {played.Flyer.Position}");
                }
                played.Game.PlayFrame();
                // Also ends the loop for a flight that is stuck and would not reach the book.
                Assert.True(played.Seconds < longest, $"{scene}: after {longest} s at {played.Flyer.Position.X:0} of {course.Length:0}");
            }
            Assert.InRange(played.Seconds, 25, longest);
            if (child == Child.FollowsTheSparks)
                Assert.Empty(listener.Complaints);

            // and from the book out of the picture
            var left = false;
            played.Stage.Left += () => left = true;
            played.SoundManager.GoOn();
            played.Game.PlayUntil(() => left, 8);
            Assert.InRange(played.Flyer.Position.X - played.Camera.Object.Position.X, 10, 20);
        });

    /// <summary>A child of four flies on for the next ring, and hears each praise and each greeting of a car to its end.</summary>
    [Fact]
    public void Praise_is_never_far_and_never_cut_off()
    {
        foreach (var scene in LessonScene.All.Where(scene => scene.Activity == 2))
        {
            var course = FlightCourse.Of(scene);
            var heard = course.Things.Where(t => t.What is Thing.Ring or Thing.Car).Select(t => t.At.X).Order().ToList();
            // Pairs each place with the next one: 10, 22 and 40 give 12 and 18.
            var apart = heard.Zip(heard.Skip(1), (one, next) => next - one).ToList();
            Assert.True(apart.Min() >= 9, $"{scene.Name}: {apart.Min()}");
            // The stretches before the first and after the last count too, so a long silence at
            // either end is noticed.
            var longest = apart.Append(heard[0]).Append(course.Length - heard[^1]).Max();
            Assert.True(longest < (scene.Name == "L17D1R2" ? 65 : 45), $"{scene.Name}: {longest}");
        }
    }

    /// <summary>Heads for the next spark.</summary>
    static void Follow(TestFlight flight, Queue<Vector2> sparks)
    {
        var (place, input) = (flight.Flyer.Position, flight.Game.Game.Input);
        // A spark less than half a unit ahead counts as passed: at X 10, those before 10.5 are
        // dropped.
        while (sparks.TryPeek(out var passed) && passed.X < place.X + .5f)
            sparks.Dequeue();
        // With no spark left the difference is 0, so both keys stay up and he flies straight on.
        var up = sparks.TryPeek(out var next) ? next.Y - place.Y : 0;
        input.KeyUp(Key.Up);
        input.KeyUp(Key.Down);
        // Within .3 no key is pressed. The keys then hold until the next look, so a smaller margin
        // would carry him past the spark's height again and again.
        if (Math.Abs(up) > .3f)
            input.KeyDown(up > 0 ? Key.Up : Key.Down);
    }
}
