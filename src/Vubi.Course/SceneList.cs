using Vubi.Course.Stages;
using Vubi.Course.Stages.Chapters;
using Vubi.Course.Stages.Home;
using Vubi.Runtime;
using Vubi.Runtime.Scenes;

namespace Vubi.Course;

/// <summary>Every scene of the course by name, and who builds it.</summary>
public static class SceneList
{
    /// <summary>The scene that a player begins with.</summary>
    public const string First = "StartUp";

    public static IReadOnlyDictionary<string, Action<Scene>> All { get; } = Build();

    /// <summary>Makes what the start-up scene makes for the whole run, when another scene is opened at once.</summary>
    public static void MakeSurvivors(Game game) => StartUpStage.AddSurvivors(game.Scenes.Survivors);

    /// <summary>An activity says here which lesson scenes are its own.</summary>
    static Action<Scene, LessonScene> StageOf(LessonScene place) => place switch
    {
        { Day: 1, Activity: 1 } => LetterStage.Build,
        { Day: 1, Activity: 2 } => PracticeStage.Build,
        { Day: 1, Activity: 3 } => SpeakingStage.Build,
        { Activity: 1 } => ReadingStage.Build,
        { Activity: 2 } => ReadAloudStage.Build,
        _ => SliderStage.Build,
    };

    /// <summary>A scene that can't be built says why, and leads home.</summary>
    static Action<Scene> Surely(Action<Scene> build) => scene =>
    {
        try
        {
            build(scene);
        }
        catch (Exception e)
        {
            scene.Game.Log.Error(scene.Name, e);
            scene.Clear();
            TroubleStage.Build(scene, e);
        }
    };

    static Dictionary<string, Action<Scene>> Build()
    {
        var scenes = new Dictionary<string, Action<Scene>>
        {
            [First] = StartUpStage.Build,
            ["HomeScreen"] = HomeStage.Build,
            ["VideoVavoruv"] = StoryStage.Build,
            ["L34"] = scene => ChapterStage.Build(scene, 34),
            ["L35"] = scene => ChapterStage.Build(scene, 35),
            ["L36"] = scene => ChapterStage.Build(scene, 36),
        };
        for (var book = 1; book <= 6; book++)
        {
            var shown = book;
            scenes.Add(LessonScene.MapOf(book), scene => MapStage.Build(scene, shown));
        }
        foreach (var place in LessonScene.All)
        {
            var stage = StageOf(place);
            scenes.Add(place.Name, scene => stage(scene, place));
        }
        return scenes.ToDictionary(s => s.Key, s => Surely(s.Value));
    }
}
