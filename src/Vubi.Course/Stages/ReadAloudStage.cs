/*
 * Sets up the book activity for reading words on day 2 and sentences on any other day. Build puts
 * the texts on the director first, since the count given to BookStage, the board's first text and
 * the recordings of the texts are taken from that array. Record fetches the fixed lines and makes
 * one clip for each text, in the same order.
 */
using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Lessons;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Stages;

/// <summary>Days 2 and 3, activity 2: the book shows words or sentences, on a sheet over both pages.</summary>
public static class ReadAloudStage
{
    static readonly Vector2 Card = new(1050, 540);

    public static void Build(Scene scene, LessonScene place)
    {
        var director = Directors.Of<ReadAloudDirector>(place);
        var course = CourseBook.Of(scene.Game).Texts;
        // Texts without Repeat are dropped here, which is what lets Record use text.Repeat!
        // without a check. At least one must remain, because the board opens with texts[0].
        director.texts = [.. (place.Day == 2 ? course.Words(place.Lesson) : course.Sentences(place.Lesson)).Where(text => text.Repeat is not null)];
        var flight = BookStage.Build(scene, place, director, director.texts.Length,
            canvas => director.board = canvas.AddReadingPage("Board", BookStage.Pages + new Vector2(0, 12), Card, director.texts[0].Text));
        Record(director, place);
        if (director is WordsAloud { SaysFarewell: true } words)
            flight.Farewell = words.FunParteFinal;
    }

    static void Record(ReadAloudDirector director, LessonScene place)
    {
        var (game, activity) = (director.Game, place.Day == 2 ? "word-practice" : "sentence-practice");
        Clip[] Lines(string moment) => game.Record(activity, moment, place.Lesson);
        (director.parteInicial, director.book, director.aciertos, director.closing) = (Lines("intro"), Lines("book"), Lines("praise"), Lines("closing"));
        director.turn = game.RecordLine("book", "turn", place.Lesson);
        if (director is WordsAloud words)
            words.farewell = Lines("farewell");
        // a sentence can last a minute: each is put together while the one before it is read
        director.oraciones = [.. director.texts.Select((text, i) =>
            game.Record(text.Text.Spoken, Narration.Script(text.Text, text.Repeat!), text.Repeat!.Seconds(), ahead: i == 0))];
    }
}
