/*
 * Supplies BookMap with the third book: lessons 13 to 18, their stars and the actions that open
 * them.
 */
using Vubi.Runtime.Interface;

namespace Vubi.Course.Shell;

public sealed class MapManager_Book3 : BookMap
{
    public readonly Image[]
        level13Stars = new Image[3],
        level14Stars = new Image[3],
        level15Stars = new Image[3],
        leveL16Stars = new Image[3],
        leveL17Stars = new Image[3],
        leveL18Stars = new Image[3];

    public override int Book => 3;
    public override Image[][] Stars => [level13Stars, level14Stars, level15Stars, leveL16Stars, leveL17Stars, leveL18Stars];
    /// <summary>
    /// Keeps the order of Stars: index 2 stands for lesson 15 in both.
    /// </summary>
    public override Action[] LessonOperations => [checkLoadLeveL13, checkLoadLeveL14, checkLoadLevel15, checkLoadLevel16, checkLoadLevel17, checkLoadLevel18];
    public bool Book3Complete => Complete;

    public void checkLoadLeveL13() => OpenLesson(1);
    public void checkLoadLeveL14() => OpenLesson(2);
    /// <summary>
    /// The two books before hold 12 lessons, so lesson 15 is number 15 - 12 = 3 here.
    /// </summary>
    public void checkLoadLevel15() => OpenLesson(3);
    public void checkLoadLevel16() => OpenLesson(4);
    public void checkLoadLevel17() => OpenLesson(5);
    public void checkLoadLevel18() => OpenLesson(6);

    public void LockButton() => SetInteractable(false);
}
