/*
 * Ties six lessons, levels 19 to 24, to the shared BookMap as book 4. Stars and LessonOperations
 * list them in the same order, and that order must be kept in both: index 2 is level 21 in each,
 * and its operation opens lesson 3.
 */
using Vubi.Runtime.Interface;

namespace Vubi.Course.Shell;

public sealed class MapManager_Book4 : BookMap
{
    public readonly Image[]
        level19Stars = new Image[3],
        level20Stars = new Image[3],
        level21Stars = new Image[3],
        leveL22Stars = new Image[3],
        leveL23Stars = new Image[3],
        leveL24Stars = new Image[3];

    public override int Book => 4;
    /// <summary>
    /// The outer array is built anew at each read, but its rows are the fields above, so an image
    /// put into a row is seen through either.
    /// </summary>
    public override Image[][] Stars => [level19Stars, level20Stars, level21Stars, leveL22Stars, leveL23Stars, leveL24Stars];
    public override Action[] LessonOperations => [checkLoadLeveL19, checkLoadLeveL20, checkLoadLevel21, checkLoadLevel22, checkLoadLevel23, checkLoadLevel24];
    public bool Book4Complete => Complete;

    public void checkLoadLeveL19() => OpenLesson(1);
    public void checkLoadLeveL20() => OpenLesson(2);
    public void checkLoadLevel21() => OpenLesson(3);
    public void checkLoadLevel22() => OpenLesson(4);
    public void checkLoadLevel23() => OpenLesson(5);
    public void checkLoadLevel24() => OpenLesson(6);

    public void LockButton() => SetInteractable(false);
}
