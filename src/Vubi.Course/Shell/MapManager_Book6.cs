/*
 * Ties levels 31 to 36 to the shared BookMap as book 6, whose second half follows rules of its
 * own. The first three go through OpenLesson, the last three straight to the level manager, and
 * the overrides below change when lessons open and how their stars are won.
 */
using Vubi.Runtime.Interface;

namespace Vubi.Course.Shell;

public sealed class MapManager_Book6 : BookMap
{
    public readonly Image[]
        level31Stars = new Image[3],
        level32Stars = new Image[3],
        level33Stars = new Image[3],
        level34Stars = new Image[3],
        level35Stars = new Image[3],
        level36Stars = new Image[3];

    public override int Book => 6;
    public override Image[][] Stars => [level31Stars, level32Stars, level33Stars, level34Stars, level35Stars, level36Stars];
    public override Action[] LessonOperations => [checkLoadLeveL31, checkLoadLeveL32, checkLoadLevel33, checkLoadLevel34, checkLoadLevel35, checkLoadLevel36];
    public bool Book6Complete => Complete;

    public void checkLoadLeveL31() => OpenLesson(1);
    public void checkLoadLeveL32() => OpenLesson(2);
    public void checkLoadLevel33() => OpenLesson(3);
    public void checkLoadLevel34() => _LevelManager.L34();
    public void checkLoadLevel35() => _LevelManager.L35();
    public void checkLoadLevel36() => _LevelManager.L36();

    public void LockButton() => SetInteractable(false);

    protected override void OnFrame() => SetStars();

    /// <summary>
    /// Lessons 5 and 6 count on from LastLesson: 5 opens at LastLesson + 1 and 6 at LastLesson + 2.
    /// </summary>
    protected override int OpensAt(int k) => k <= 4 ? base.OpensAt(k) : LastLesson + k - 4;

    /// <summary>
    /// From lesson 4 on it is all or nothing: three stars once the player's level is past the
    /// opening one, and still 0 while the two are equal.
    /// </summary>
    protected override int WonStars(int k) => k <= 3 ? base.WonStars(k) : PlayerLevel > OpensAt(k) ? 3 : 0;

    protected override int FinishedAt => LastChapter;
}
