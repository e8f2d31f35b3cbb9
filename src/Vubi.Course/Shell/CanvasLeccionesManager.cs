using Vubi.Course.Profiles;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Shell;

/// <summary>The six books to choose from. A book wakes up when the lessons before it are finished.</summary>
public sealed class CanvasLeccionesManager : Component
{
    const int LessonsInBook = 6;

    public SceneObject Manager = null!;

    /// <summary>The child's finished lessons, as they were when the books were last looked at.</summary>
    public int PlayerLevelStat;

    public Button[] Lessons = [];

    /// <summary>Four covers for each book: it gets brighter with what the child has done in it.</summary>
    public Picture[] ImageB1 = [], ImageB2 = [], ImageB3 = [], ImageB4 = [], ImageB5 = [], ImageB6 = [];

    public SceneObject panelAdvertencia = null!;

    /// <summary>The book that the warning is about.</summary>
    public Image Asleep = null!;

    public bool Debug;

    /// <summary>Lie over the books that sleep.</summary>
    public SceneObject[] Sleeping = [];

    /// <summary>Show the book to go on with, which also hops. After the last one there is none.</summary>
    public SceneObject[] Pointers = [];

    Picture[][] Covers => [ImageB1, ImageB2, ImageB3, ImageB4, ImageB5, ImageB6];

    public void SetArt()
    {
        Manager = Game.Objects.Find("Manager")!;
        PlayerLevelStat = Game.Preferences.Int("PlayerLevelStat");
        Debug = Manager.Get<CloudServiceGame>().debug;
        for (var b = 0; b < Lessons.Length; b++)
        {
            var open = b == 0 || PlayerLevelStat >= LessonsInBook * b;
            Lessons[b].Interactable = open;
            Sleeping[b].SetActive(!open);
            var next = b == Math.Max(0, PlayerLevelStat / LessonsInBook);
            Pointers[b].SetActive(next);
            Lessons[b].Object.Get<Animator>().Enabled = next;
        }
        if (PlayerLevelStat is < 0 or > 36)
            return;
        for (var b = 0; b < Lessons.Length; b++)
            Lessons[b].Image.Picture = Covers[b][Stage(b)];
    }

    /// <summary>A step for every two lessons. The last book has three lessons before its chapters: a step for each.</summary>
    int Stage(int b)
    {
        var done = PlayerLevelStat - LessonsInBook * b;
        return Math.Clamp(b == 5 ? done : done / 2, 0, 3);
    }

    public void CheckBook2() => CheckBook(2);
    public void CheckBook3() => CheckBook(3);
    public void CheckBook4() => CheckBook(4);
    public void CheckBook5() => CheckBook(5);
    public void CheckBook6() => CheckBook(6);

    void CheckBook(int book)
    {
        if (!Debug && PlayerLevelStat < LessonsInBook * (book - 1))
        {
            Asleep.Picture = Covers[book - 1][0];
            panelAdvertencia.SetActive(true);
        }
        else
            ManagerScene.Of(Game).loadScene(LessonScene.MapOf(book));
    }
}
