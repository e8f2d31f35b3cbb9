/*
 * Turns scene names into methods without parameters. Each hands a fixed string to Go, which asks
 * ManagerScene to load that scene behind the curtain. The methods keep no state and leave progress
 * alone: ASetLevel and ASetStatLevel have to be called separately. A call made while another
 * change is under way is dropped, and a name that the game doesn't know is logged and leads
 * nowhere, so a string has to match its scene exactly.
 */
namespace Vubi.Course.Shell;

// One way to each scene, named after it, for a button or a path to be bound to. The game uses those to the chapters, to the
// maps of the first and the last book, and home; to the lessons it goes by their names, through ALoadLevel.
public sealed partial class LevelManager
{
    /// <summary>
    /// Lessons 1 to 33 have nine methods each, with D and R both running from 1 to 3. L1D1R1 goes
    /// through Go and loadScene to Begin, which starts _loadScene: the curtain closes, the old
    /// scenes are unloaded, the new one is loaded and the curtain opens.
    /// </summary>
    public void L1D1R1() => Go("L1D1R1");
    public void L1D1R2() => Go("L1D1R2");
    public void L1D1R3() => Go("L1D1R3");
    /// <summary>
    /// Nothing here ties one scene to the next: L1D1R3 leads to L1D2R1 only if something calls it.
    /// </summary>
    public void L1D2R1() => Go("L1D2R1");
    public void L1D2R2() => Go("L1D2R2");
    public void L1D2R3() => Go("L1D2R3");
    public void L1D3R1() => Go("L1D3R1");
    public void L1D3R2() => Go("L1D3R2");
    public void L1D3R3() => Go("L1D3R3");

    /// <summary>
    /// The compiler doesn't compare a method's name with its string. If L2D1R1 held "L2D1R2", the
    /// wrong scene would open without an error, because Begin knows that name too.
    /// </summary>
    public void L2D1R1() => Go("L2D1R1");
    public void L2D1R2() => Go("L2D1R2");
    public void L2D1R3() => Go("L2D1R3");
    public void L2D2R1() => Go("L2D2R1");
    public void L2D2R2() => Go("L2D2R2");
    public void L2D2R3() => Go("L2D2R3");
    public void L2D3R1() => Go("L2D3R1");
    public void L2D3R2() => Go("L2D3R2");
    public void L2D3R3() => Go("L2D3R3");

    /// <summary>
    /// Of two quick calls, say L3D1R1 and then L3D1R2, the first wins. Begin returns while its
    /// routine is still running, and the second name isn't queued.
    /// </summary>
    public void L3D1R1() => Go("L3D1R1");
    public void L3D1R2() => Go("L3D1R2");
    public void L3D1R3() => Go("L3D1R3");
    public void L3D2R1() => Go("L3D2R1");
    public void L3D2R2() => Go("L3D2R2");
    public void L3D2R3() => Go("L3D2R3");
    public void L3D3R1() => Go("L3D3R1");
    public void L3D3R2() => Go("L3D3R2");
    public void L3D3R3() => Go("L3D3R3");

    /// <summary>
    /// A call returns before the scene changes, and the old scene runs on for about a second.
    /// Meanwhile Close keeps setting Time.Scale to 1, so a paused scene can be left as well.
    /// </summary>
    public void L4D1R1() => Go("L4D1R1");
    public void L4D1R2() => Go("L4D1R2");
    public void L4D1R3() => Go("L4D1R3");
    public void L4D2R1() => Go("L4D2R1");
    public void L4D2R2() => Go("L4D2R2");
    public void L4D2R3() => Go("L4D2R3");
    public void L4D3R1() => Go("L4D3R1");
    public void L4D3R2() => Go("L4D3R2");
    public void L4D3R3() => Go("L4D3R3");

    /// <summary>
    /// PlayerLevel and PlayerLevelStat are copies from when the scene opened, and a change of scene
    /// doesn't refresh them. The next scene's own LevelManager reads the preferences again in
    /// OnStart.
    /// </summary>
    public void L5D1R1() => Go("L5D1R1");
    public void L5D1R2() => Go("L5D1R2");
    public void L5D1R3() => Go("L5D1R3");
    public void L5D2R1() => Go("L5D2R1");
    public void L5D2R2() => Go("L5D2R2");
    public void L5D2R3() => Go("L5D2R3");
    public void L5D3R1() => Go("L5D3R1");
    public void L5D3R2() => Go("L5D3R2");
    public void L5D3R3() => Go("L5D3R3");

    /// <summary>
    /// The last lesson of the first book. With six lessons to a book, lesson n lies in book (n - 1)
    /// / 6 + 1 in whole numbers: 6 gives book 1, and 7 gives book 2.
    /// </summary>
    public void L6D1R1() => Go("L6D1R1");
    public void L6D1R2() => Go("L6D1R2");
    public void L6D1R3() => Go("L6D1R3");
    public void L6D2R1() => Go("L6D2R1");
    public void L6D2R2() => Go("L6D2R2");
    public void L6D2R3() => Go("L6D2R3");
    public void L6D3R1() => Go("L6D3R1");
    public void L6D3R2() => Go("L6D3R2");
    public void L6D3R3() => Go("L6D3R3");

    /// <summary>
    /// The second book begins here. CanvasLeccionesManager wakes it at a PlayerLevelStat of 6, but
    /// Go doesn't look at progress: L7D1R1 opens its scene at any level, so a lock is up to the
    /// caller.
    /// </summary>
    public void L7D1R1() => Go("L7D1R1");
    public void L7D1R2() => Go("L7D1R2");
    public void L7D1R3() => Go("L7D1R3");
    public void L7D2R1() => Go("L7D2R1");
    public void L7D2R2() => Go("L7D2R2");
    public void L7D2R3() => Go("L7D2R3");
    public void L7D3R1() => Go("L7D3R1");
    public void L7D3R2() => Go("L7D3R2");
    public void L7D3R3() => Go("L7D3R3");

    /// <summary>
    /// The number counts through the whole course, while a map counts within its book: lesson 8 is
    /// 8 - 6 = 2 in MapManager_Book2, which calls OpenLesson(2) for it.
    /// </summary>
    public void L8D1R1() => Go("L8D1R1");
    public void L8D1R2() => Go("L8D1R2");
    public void L8D1R3() => Go("L8D1R3");
    public void L8D2R1() => Go("L8D2R1");
    public void L8D2R2() => Go("L8D2R2");
    public void L8D2R3() => Go("L8D2R3");
    public void L8D3R1() => Go("L8D3R1");
    public void L8D3R2() => Go("L8D3R2");
    public void L8D3R3() => Go("L8D3R3");

    public void L9D1R1() => Go("L9D1R1");
    public void L9D1R2() => Go("L9D1R2");
    public void L9D1R3() => Go("L9D1R3");
    public void L9D2R1() => Go("L9D2R1");
    public void L9D2R2() => Go("L9D2R2");
    public void L9D2R3() => Go("L9D2R3");
    public void L9D3R1() => Go("L9D3R1");
    public void L9D3R2() => Go("L9D3R2");
    public void L9D3R3() => Go("L9D3R3");

    /// <summary>
    /// From here on the lesson number has two digits. Code that takes a name apart can't rely on
    /// fixed positions: the D is at index 2 in L9D1R1 and at index 3 in L10D1R1.
    /// </summary>
    public void L10D1R1() => Go("L10D1R1");
    public void L10D1R2() => Go("L10D1R2");
    public void L10D1R3() => Go("L10D1R3");
    public void L10D2R1() => Go("L10D2R1");
    public void L10D2R2() => Go("L10D2R2");
    public void L10D2R3() => Go("L10D2R3");
    public void L10D3R1() => Go("L10D3R1");
    public void L10D3R2() => Go("L10D3R2");
    public void L10D3R3() => Go("L10D3R3");

    /// <summary>
    /// A test for names that begin with "L1" would also catch lessons 10 to 19; with the D
    /// included, "L1D" fits lesson 1 alone.
    /// </summary>
    public void L11D1R1() => Go("L11D1R1");
    public void L11D1R2() => Go("L11D1R2");
    public void L11D1R3() => Go("L11D1R3");
    public void L11D2R1() => Go("L11D2R1");
    public void L11D2R2() => Go("L11D2R2");
    public void L11D2R3() => Go("L11D2R3");
    public void L11D3R1() => Go("L11D3R1");
    public void L11D3R2() => Go("L11D3R2");
    public void L11D3R3() => Go("L11D3R3");

    public void L12D1R1() => Go("L12D1R1");
    public void L12D1R2() => Go("L12D1R2");
    public void L12D1R3() => Go("L12D1R3");
    public void L12D2R1() => Go("L12D2R1");
    public void L12D2R2() => Go("L12D2R2");
    public void L12D2R3() => Go("L12D2R3");
    public void L12D3R1() => Go("L12D3R1");
    public void L12D3R2() => Go("L12D3R2");
    public void L12D3R3() => Go("L12D3R3");

    /// <summary>
    /// The third book, lessons 13 to 18, wakes at 6 * 2 = 12 finished lessons. Its map subtracts
    /// the same 12: lesson 13 is its first.
    /// </summary>
    public void L13D1R1() => Go("L13D1R1");
    public void L13D1R2() => Go("L13D1R2");
    public void L13D1R3() => Go("L13D1R3");
    public void L13D2R1() => Go("L13D2R1");
    public void L13D2R2() => Go("L13D2R2");
    public void L13D2R3() => Go("L13D2R3");
    public void L13D3R1() => Go("L13D3R1");
    public void L13D3R2() => Go("L13D3R2");
    public void L13D3R3() => Go("L13D3R3");

    public void L14D1R1() => Go("L14D1R1");
    public void L14D1R2() => Go("L14D1R2");
    public void L14D1R3() => Go("L14D1R3");
    public void L14D2R1() => Go("L14D2R1");
    public void L14D2R2() => Go("L14D2R2");
    public void L14D2R3() => Go("L14D2R3");
    public void L14D3R1() => Go("L14D3R1");
    public void L14D3R2() => Go("L14D3R2");
    public void L14D3R3() => Go("L14D3R3");

    public void L15D1R1() => Go("L15D1R1");
    public void L15D1R2() => Go("L15D1R2");
    public void L15D1R3() => Go("L15D1R3");
    public void L15D2R1() => Go("L15D2R1");
    public void L15D2R2() => Go("L15D2R2");
    public void L15D2R3() => Go("L15D2R3");
    public void L15D3R1() => Go("L15D3R1");
    public void L15D3R2() => Go("L15D3R2");
    public void L15D3R3() => Go("L15D3R3");

    /// <summary>
    /// Asking for the scene that is already open isn't refused: it is unloaded with the others and
    /// loaded again. ReloadScene takes another road, through IReloadScene.
    /// </summary>
    public void L16D1R1() => Go("L16D1R1");
    public void L16D1R2() => Go("L16D1R2");
    public void L16D1R3() => Go("L16D1R3");
    public void L16D2R1() => Go("L16D2R1");
    public void L16D2R2() => Go("L16D2R2");
    public void L16D2R3() => Go("L16D2R3");
    public void L16D3R1() => Go("L16D3R1");
    public void L16D3R2() => Go("L16D3R2");
    public void L16D3R3() => Go("L16D3R3");

    public void L17D1R1() => Go("L17D1R1");
    public void L17D1R2() => Go("L17D1R2");
    public void L17D1R3() => Go("L17D1R3");
    public void L17D2R1() => Go("L17D2R1");
    public void L17D2R2() => Go("L17D2R2");
    public void L17D2R3() => Go("L17D2R3");
    public void L17D3R1() => Go("L17D3R1");
    public void L17D3R2() => Go("L17D3R2");
    public void L17D3R3() => Go("L17D3R3");

    public void L18D1R1() => Go("L18D1R1");
    public void L18D1R2() => Go("L18D1R2");
    public void L18D1R3() => Go("L18D1R3");
    public void L18D2R1() => Go("L18D2R1");
    public void L18D2R2() => Go("L18D2R2");
    public void L18D2R3() => Go("L18D2R3");
    public void L18D3R1() => Go("L18D3R1");
    public void L18D3R2() => Go("L18D3R2");
    public void L18D3R3() => Go("L18D3R3");

    /// <summary>
    /// The fourth book starts here. CheckBook(4) compares PlayerLevelStat with 6 * 3 = 18: at 17 it
    /// shows the warning, unless Debug is on, and at 18 it opens the map.
    /// </summary>
    public void L19D1R1() => Go("L19D1R1");
    public void L19D1R2() => Go("L19D1R2");
    public void L19D1R3() => Go("L19D1R3");
    public void L19D2R1() => Go("L19D2R1");
    public void L19D2R2() => Go("L19D2R2");
    public void L19D2R3() => Go("L19D2R3");
    public void L19D3R1() => Go("L19D3R1");
    public void L19D3R2() => Go("L19D3R2");
    public void L19D3R3() => Go("L19D3R3");

    public void L20D1R1() => Go("L20D1R1");
    public void L20D1R2() => Go("L20D1R2");
    public void L20D1R3() => Go("L20D1R3");
    public void L20D2R1() => Go("L20D2R1");
    public void L20D2R2() => Go("L20D2R2");
    public void L20D2R3() => Go("L20D2R3");
    public void L20D3R1() => Go("L20D3R1");
    public void L20D3R2() => Go("L20D3R2");
    public void L20D3R3() => Go("L20D3R3");

    public void L21D1R1() => Go("L21D1R1");
    public void L21D1R2() => Go("L21D1R2");
    public void L21D1R3() => Go("L21D1R3");
    public void L21D2R1() => Go("L21D2R1");
    public void L21D2R2() => Go("L21D2R2");
    public void L21D2R3() => Go("L21D2R3");
    public void L21D3R1() => Go("L21D3R1");
    public void L21D3R2() => Go("L21D3R2");
    public void L21D3R3() => Go("L21D3R3");

    /// <summary>
    /// With 21 lessons finished, the fourth book's cover stands at (21 - 18) / 2 = 1 in whole
    /// numbers; the end of this lesson takes it to 2.
    /// </summary>
    public void L22D1R1() => Go("L22D1R1");
    public void L22D1R2() => Go("L22D1R2");
    public void L22D1R3() => Go("L22D1R3");
    public void L22D2R1() => Go("L22D2R1");
    public void L22D2R2() => Go("L22D2R2");
    public void L22D2R3() => Go("L22D2R3");
    public void L22D3R1() => Go("L22D3R1");
    public void L22D3R2() => Go("L22D3R2");
    public void L22D3R3() => Go("L22D3R3");

    public void L23D1R1() => Go("L23D1R1");
    public void L23D1R2() => Go("L23D1R2");
    public void L23D1R3() => Go("L23D1R3");
    public void L23D2R1() => Go("L23D2R1");
    public void L23D2R2() => Go("L23D2R2");
    public void L23D2R3() => Go("L23D2R3");
    public void L23D3R1() => Go("L23D3R1");
    public void L23D3R2() => Go("L23D3R2");
    public void L23D3R3() => Go("L23D3R3");

    public void L24D1R1() => Go("L24D1R1");
    public void L24D1R2() => Go("L24D1R2");
    public void L24D1R3() => Go("L24D1R3");
    public void L24D2R1() => Go("L24D2R1");
    public void L24D2R2() => Go("L24D2R2");
    public void L24D2R3() => Go("L24D2R3");
    public void L24D3R1() => Go("L24D3R1");
    public void L24D3R2() => Go("L24D3R2");
    public void L24D3R3() => Go("L24D3R3");

    /// <summary>
    /// The fifth book, lessons 25 to 30, wakes at 24.
    /// </summary>
    public void L25D1R1() => Go("L25D1R1");
    public void L25D1R2() => Go("L25D1R2");
    public void L25D1R3() => Go("L25D1R3");
    public void L25D2R1() => Go("L25D2R1");
    public void L25D2R2() => Go("L25D2R2");
    public void L25D2R3() => Go("L25D2R3");
    public void L25D3R1() => Go("L25D3R1");
    public void L25D3R2() => Go("L25D3R2");
    public void L25D3R3() => Go("L25D3R3");

    public void L26D1R1() => Go("L26D1R1");
    public void L26D1R2() => Go("L26D1R2");
    public void L26D1R3() => Go("L26D1R3");
    public void L26D2R1() => Go("L26D2R1");
    public void L26D2R2() => Go("L26D2R2");
    public void L26D2R3() => Go("L26D2R3");
    public void L26D3R1() => Go("L26D3R1");
    public void L26D3R2() => Go("L26D3R2");
    public void L26D3R3() => Go("L26D3R3");

    public void L27D1R1() => Go("L27D1R1");
    public void L27D1R2() => Go("L27D1R2");
    public void L27D1R3() => Go("L27D1R3");
    public void L27D2R1() => Go("L27D2R1");
    public void L27D2R2() => Go("L27D2R2");
    public void L27D2R3() => Go("L27D2R3");
    public void L27D3R1() => Go("L27D3R1");
    public void L27D3R2() => Go("L27D3R2");
    public void L27D3R3() => Go("L27D3R3");

    /// <summary>
    /// Should the game not know one of these scenes, no curtain closes and the child stays where it
    /// is. Begin leaves its routine field as it was, so the next call can still go somewhere.
    /// </summary>
    public void L28D1R1() => Go("L28D1R1");
    public void L28D1R2() => Go("L28D1R2");
    public void L28D1R3() => Go("L28D1R3");
    public void L28D2R1() => Go("L28D2R1");
    public void L28D2R2() => Go("L28D2R2");
    public void L28D2R3() => Go("L28D2R3");
    public void L28D3R1() => Go("L28D3R1");
    public void L28D3R2() => Go("L28D3R2");
    public void L28D3R3() => Go("L28D3R3");

    public void L29D1R1() => Go("L29D1R1");
    public void L29D1R2() => Go("L29D1R2");
    public void L29D1R3() => Go("L29D1R3");
    public void L29D2R1() => Go("L29D2R1");
    public void L29D2R2() => Go("L29D2R2");
    public void L29D2R3() => Go("L29D2R3");
    public void L29D3R1() => Go("L29D3R1");
    public void L29D3R2() => Go("L29D3R2");
    public void L29D3R3() => Go("L29D3R3");

    public void L30D1R1() => Go("L30D1R1");
    public void L30D1R2() => Go("L30D1R2");
    public void L30D1R3() => Go("L30D1R3");
    public void L30D2R1() => Go("L30D2R1");
    public void L30D2R2() => Go("L30D2R2");
    public void L30D2R3() => Go("L30D2R3");
    public void L30D3R1() => Go("L30D3R1");
    public void L30D3R2() => Go("L30D3R2");
    public void L30D3R3() => Go("L30D3R3");

    /// <summary>
    /// The sixth book wakes at 30. It has only three lessons of nine scenes, 31 to 33, and each
    /// moves its cover a whole step: 31 finished gives 1, 32 gives 2 and 33 gives 3.
    /// </summary>
    public void L31D1R1() => Go("L31D1R1");
    public void L31D1R2() => Go("L31D1R2");
    public void L31D1R3() => Go("L31D1R3");
    public void L31D2R1() => Go("L31D2R1");
    public void L31D2R2() => Go("L31D2R2");
    public void L31D2R3() => Go("L31D2R3");
    public void L31D3R1() => Go("L31D3R1");
    public void L31D3R2() => Go("L31D3R2");
    public void L31D3R3() => Go("L31D3R3");

    public void L32D1R1() => Go("L32D1R1");
    public void L32D1R2() => Go("L32D1R2");
    public void L32D1R3() => Go("L32D1R3");
    public void L32D2R1() => Go("L32D2R1");
    public void L32D2R2() => Go("L32D2R2");
    public void L32D2R3() => Go("L32D2R3");
    public void L32D3R1() => Go("L32D3R1");
    public void L32D3R2() => Go("L32D3R2");
    public void L32D3R3() => Go("L32D3R3");

    public void L33D1R1() => Go("L33D1R1");
    public void L33D1R2() => Go("L33D1R2");
    public void L33D1R3() => Go("L33D1R3");
    public void L33D2R1() => Go("L33D2R1");
    public void L33D2R2() => Go("L33D2R2");
    public void L33D2R3() => Go("L33D2R3");
    public void L33D3R1() => Go("L33D3R1");
    public void L33D3R2() => Go("L33D3R2");
    public void L33D3R3() => Go("L33D3R3");

    /// <summary>
    /// The chapters have one scene each, so no D or R. The book's cover is at its brightest before
    /// them: 34 finished gives 34 - 30 = 4, which Stage clamps to 3.
    /// </summary>
    public void L34() => Go("L34");
    public void L35() => Go("L35");
    public void L36() => Go("L36");
    /// <summary>
    /// Only opens the scene; nothing is stored about its having been seen.
    /// </summary>
    public void VideoVavoruv() => Go("VideoVavoruv");

    /// <summary>
    /// In these six the number is that of a book, not of a lesson: Lesson2Map opens the map for
    /// lessons 7 to 12. Method and string also differ in form, so neither can be derived by copying
    /// the other.
    /// </summary>
    public void Lesson1Map() => Go("L1_Map");
    public void Lesson2Map() => Go("L2_Map");
    public void Lesson3Map() => Go("L3_Map");
    public void Lesson4Map() => Go("L4_Map");
    public void Lesson5Map() => Go("L5_Map");
    /// <summary>
    /// Opens the map whatever the progress. The way that minds the lock is CheckBook6 in
    /// CanvasLeccionesManager, which wants 30 finished lessons.
    /// </summary>
    public void Lesson6Map() => Go("L6_Map");

    /// <summary>
    /// Called alone, it leaves BackLesson as it is. BackLesson1Map sets that mark to 1 first, and
    /// CanvasMenuController then shows the books instead of the menu.
    /// </summary>
    public void HomeScreen() => Go("HomeScreen");
    /// <summary>
    /// Not the same scene as HomeScreen, which is the one that Intro opens and the maps return to.
    /// </summary>
    public void MainScreen() => Go("MainScreen");
}
