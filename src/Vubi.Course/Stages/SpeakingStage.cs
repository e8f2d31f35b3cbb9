/*
 * Sets up the speaking activity on the shared DayEndStage, whose canvas callback adds the row of
 * syllable tiles and returns their number.
 */
using Vubi.Course.Activities;
using Vubi.Course.Lessons;
using Vubi.Course.Texts;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages;

/// <summary>Day 1, activity 3: the syllables stand on tiles.</summary>
public static class SpeakingStage
{
    public static void Build(Scene scene, LessonScene place)
    {
        var director = Directors.Of<SpeakingDirector>(place);
        DayEndStage.Build(scene, place, director, "letter-speaking", canvas =>
        {
            var syllables = SyllableKit.Syllables(CourseBook.Of(scene.Game).Texts.Letters(place.Lesson));
            director.row = canvas.AddSyllables(DayEndStage.Middle, syllables, 1100);
            // The count goes both to the director and back to DayEndStage, so the two agree.
            return director.Syllables = syllables.Count;
        });
    }
}
