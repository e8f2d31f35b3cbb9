/*
 * Starts the game with the course's scenes and returns the run's result.
 */
using Vubi.Course;
using Vubi.Course.Stages.Home;
using Vubi.Desktop;

return new GameProgram
{
    Scenes = SceneList.All,
    FirstScene = SceneList.First,
    MakeSurvivors = SceneList.MakeSurvivors,
    AlreadyOpen = AlreadyOpenStage.Build,
}.Run(args);
