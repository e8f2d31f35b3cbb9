/*
 * Gives BookMap the stars and actions for lessons 7 to 12. Names count through the course, but
 * OpenLesson takes the place within the book, from 1 to 6.
 */
using Vubi.Runtime.Interface;

namespace Vubi.Course.Shell;

public sealed class MapManager_Book2 : BookMap
{
    public readonly Image[]
        level7Stars = new Image[3],
        level8Stars = new Image[3],
        level9Stars = new Image[3],
        leveL10Stars = new Image[3],
        leveL11Stars = new Image[3],
        leveL12Stars = new Image[3];

    public override int Book => 2;
    /// <summary>
    /// The outer array is built anew at each read, but it holds the same six star arrays.
    /// </summary>
    public override Image[][] Stars => [level7Stars, level8Stars, level9Stars, leveL10Stars, leveL11Stars, leveL12Stars];
    public override Action[] LessonOperations => [checkLoadLeveL7, checkLoadLeveL8, checkLoadLevel9, checkLoadLevel10, checkLoadLevel11, checkLoadLevel12];
    public bool Book2Complete => Complete;

    public void checkLoadLeveL7() => OpenLesson(1);
    public void checkLoadLeveL8() => OpenLesson(2);
    /// <summary>
    /// Lesson 9 is the third here: 9 - 6 = 3.
    /// </summary>
    public void checkLoadLevel9() => OpenLesson(3);
    public void checkLoadLevel10() => OpenLesson(4);
    public void checkLoadLevel11() => OpenLesson(5);
    public void checkLoadLevel12() => OpenLesson(6);

    public void LockButton() => SetInteractable(false);
    public void LinkEncuesta() => WebSite.Open(Game, "/");
}
