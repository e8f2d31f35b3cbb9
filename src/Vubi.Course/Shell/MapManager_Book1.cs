/*
 * Ties lessons 1 to 6 to the map that BookMap runs, giving it the book's number, the stars and the
 * actions that open the lessons.
 */
using Vubi.Runtime.Interface;

namespace Vubi.Course.Shell;

public sealed class MapManager_Book1 : BookMap
{
    /// <summary>
    /// Three places for each lesson, empty until filled; readonly fixes the array, not its
    /// contents.
    /// </summary>
    public readonly Image[]
        level1Stars = new Image[3],
        level2Stars = new Image[3],
        level3Stars = new Image[3],
        level4Stars = new Image[3],
        level5Stars = new Image[3],
        level6Stars = new Image[3];

    public override int Book => 1;
    /// <summary>
    /// Index 0 is lesson 1, here and in LessonOperations, so both lists must keep the same order.
    /// </summary>
    public override Image[][] Stars => [level1Stars, level2Stars, level3Stars, level4Stars, level5Stars, level6Stars];
    public override Action[] LessonOperations => [checkLoadLevel1, checkLoadLevel2, checkLoadLevel3, checkLoadLevel4, checkLoadLevel5, checkLoadLevel6];
    public bool Book1Complete => Complete;

    public void checkLoadLevel1() => OpenLesson(1);
    public void checkLoadLevel2() => OpenLesson(2);
    public void checkLoadLevel3() => OpenLesson(3);
    public void checkLoadLevel4() => OpenLesson(4);
    public void checkLoadLevel5() => OpenLesson(5);
    public void checkLoadLevel6() => OpenLesson(6);

    public void lockButton() => SetInteractable(false);
    /// <summary>
    /// These three only store a 1 under their own keys; calling one again changes nothing.
    /// </summary>
    public void SETl1() => Game.Preferences.Set("SETB1L1D1", 1);
    public void SETl2() => Game.Preferences.Set("SETB1L1D2", 1);
    public void SETl3() => Game.Preferences.Set("SETB1L1D3", 1);
    public void LinkEncuesta() => WebSite.Open(Game, "/");
}
