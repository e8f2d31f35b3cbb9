/*
 * Sets up a book activity in which a lesson's syllables are shown and read out. Build picks the
 * director for the lesson, derives the syllables from the lesson's letters and hands their count
 * to BookStage, whose canvas callback puts the row of tiles on the director. Record then gives the
 * director its spoken lines and, for each syllable, a light timeline and a clip. Two directors get
 * extras on the canvas that BookStage returns.
 */
using Vubi.Course.Activities;
using Vubi.Course.Lessons;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages;

/// <summary>Day 1, activity 2: the book shows the lesson's syllables.</summary>
public static class PracticeStage
{
    const string Activity = "letter-practice";

    public static void Build(Scene scene, LessonScene place)
    {
        var director = Directors.Of<PracticeDirector>(place);
        director.timeLapseVoice = .5f;
        var syllables = SyllableKit.Syllables(CourseBook.Of(scene.Game).Texts.Letters(place.Lesson));
        var flight = BookStage.Build(scene, place, director, syllables.Count,
            canvas => director.row = canvas.AddSyllables(BookStage.Pages, syllables, 1010));
        Record(director, place);

        var canvas = flight.Display.Canvas;
        switch (director)
        {
            case SoundManagerL1D1R2 first:
                first.tutorial_Video = true;
                canvas.AddTutorials(2, 3);
                break;
            case SoundManagerL26D1R2 ch:
                ch.Silabas = canvas.AddSyllableBoard(BookStage.Pages, syllables);
                break;
        }
    }

    static void Record(PracticeDirector director, LessonScene place)
    {
        var (game, lesson) = (director.Game, place.Lesson);
        director.parteInicial = game.Record(Activity, "intro", lesson);
        director.steering = game.Record(Activity, "steering", lesson);
        director.book = game.Record(Activity, "book", lesson);
        director.aciertos = game.Record(Activity, "praise", lesson);
        director.between = game.Record(Activity, "between", lesson);
        director.closing = game.Record(Activity, "closing", lesson);

        var letters = CourseBook.Of(game).Texts.Letters(lesson);
        var shown = SyllableKit.Syllables(letters);
        // Lights come first because each clip takes its length from the timeline at the same
        // index, so both arrays must keep the order of the syllables.
        director.lights = [.. shown.Select(SyllableKit.Lights)];
        director.letters = [.. shown.Select((syllable, i) => game.Record(syllable, SyllableKit.Said(syllable), director.lights[i].Seconds()))];
    }
}
