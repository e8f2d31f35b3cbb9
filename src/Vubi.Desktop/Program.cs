using Vubi.Course;
using Vubi.Course.Shell;
using Vubi.Desktop;

return new GameProgram { Scenes = SceneList.All, FirstScene = SceneList.First, MakeSurvivors = SceneList.MakeSurvivors }.Run(args);
