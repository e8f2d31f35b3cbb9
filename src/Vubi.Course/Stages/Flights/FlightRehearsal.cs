/*
 * Runs a flight with no task at the book: Build wires stage, director and level table together,
 * OnStart begins the music and sets him off after 1.5 seconds, and each arrival at the book runs
 * Rest, which ends by letting him fly on.
 */
using Vubi.Course.Flight;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages.Flights;

/// <summary>A flight by itself: at the book the guide is glad, and flies on.</summary>
public sealed class FlightRehearsal : FlightDirector
{
    public static void Build(Scene scene, LessonScene lesson)
    {
        var director = scene.Add("Director").Add<FlightRehearsal>();
        var stage = new FlightStage(scene, lesson, director);
        var table = scene.Add("LevelManager").Add<LevelManager>();
        stage.AtBook += () => director.Run(director.Rest());
        stage.Left += () => table.ALoadLevel((lesson with { Activity = 3 }).Name);
        // Only now can the pause be added: the stage's constructor is what gives the director
        // these two sound sources.
        stage.Display.Canvas.AddPause(lesson.Book, director.voiceSource, director.musicSource);
    }

    protected override void OnStart()
    {
        backGroundMusic(Game.Sounds["music/" + Stages.Landscapes.Of(LessonScene.BookOf(Player.Profile.Lesson))]);
        Run(Begin());
    }

    Steps Begin()
    {
        yield return Seconds(1.5);
        LetFly();
    }

    Steps Rest()
    {
        vubi.CelFuerte();
        yield return Seconds(2.5);
        vubi.lateral();
        FlyOn();
    }
}
