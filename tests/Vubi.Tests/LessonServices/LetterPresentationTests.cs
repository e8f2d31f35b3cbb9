/*
 * Plays the opening scene of each of the 33 lessons until the next one is loaded; a logged error
 * or too long a wait fails it.
 */
using Vubi.Tests.Host;

namespace Vubi.Tests.LessonServices;

public class LetterPresentationTests
{
    public static TheoryData<int> Lessons => [.. Enumerable.Range(1, 33)];

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Each_plays_to_its_end_and_leads_on_to_the_flight(int lesson)
    {
        using var game = CourseGame.Open($"L{lesson}D1R1");
        if (lesson == 1)
        {
            // The first lesson stops at a tutorial that needs a press to go on.
            game.PlayUntil(() => game.Sees("Tutorial1"), 60);
            game.Play(1);
            game.Press("Go");
        }
        game.PlayUntil(() => game.Game.Scenes.Find($"L{lesson}D1R2") is not null, 240);
    }
}
