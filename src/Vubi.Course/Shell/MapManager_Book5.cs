/*
 * Ties six lessons, levels 25 to 30, to the shared BookMap as book 5. A level's place in Stars
 * must be its place in LessonOperations: level 28 is at index 3 in both, and its operation opens
 * lesson 4, as lessons count from 1.
 */
using Vubi.Runtime.Interface;

namespace Vubi.Course.Shell;

public sealed class MapManager_Book5 : BookMap
{
    public readonly Image[]
        level25Stars = new Image[3],
        level26Stars = new Image[3],
        level27Stars = new Image[3],
        level28Stars = new Image[3],
        level29Stars = new Image[3],
        level30Stars = new Image[3];

    public override int Book => 5;
    public override Image[][] Stars => [level25Stars, level26Stars, level27Stars, level28Stars, level29Stars, level30Stars];
    public override Action[] LessonOperations => [checkLoadLeveL25, checkLoadLeveL26, checkLoadLevel27, checkLoadLevel28, checkLoadLevel29, checkLoadLevel30];
    public bool Book5Complete => Complete;

    public void checkLoadLeveL25() => OpenLesson(1);
    public void checkLoadLeveL26() => OpenLesson(2);
    public void checkLoadLevel27() => OpenLesson(3);
    public void checkLoadLevel28() => OpenLesson(4);
    public void checkLoadLevel29() => OpenLesson(5);
    public void checkLoadLevel30() => OpenLesson(6);

    public void LockButton() => SetInteractable(false);

    /// <summary>
    /// Calls SetStars anew in each frame, and doesn't pass the frame on to the base's own OnFrame.
    /// </summary>
    protected override void OnFrame() => SetStars();
}
