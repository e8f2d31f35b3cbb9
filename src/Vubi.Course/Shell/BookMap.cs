using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Shell;

/// <summary>
/// The map of a book: six lessons on a path, and how far the child has come on it. It only ever switches things on; the scene
/// begins with the first lesson open and all else off. Lessons are counted by their place k on the path, from 1 to 6.
/// </summary>
public abstract class BookMap : Component
{
    /// <summary>Progress counts 3 for each day of a lesson, up to the end of the last regular lesson.</summary>
    protected const int Day = 3, Lesson = 3 * Day, LastLesson = CourseTexts.Lessons * Lesson;

    /// <summary>After the lessons come three chapters, one step of progress each.</summary>
    protected const int LastChapter = LastLesson + 3;

    public LevelManager _LevelManager = null!;
    public SceneObject canvasLecciones = null!;
    public SoundSource musicSource = null!, efxSource = null!;
    public Clip musicClip = null!, star = null!;
    public SceneObject[] baseImage = [], buttonLecciones = [], Sublecciones = [];
    public SceneObject buttonBack = null!, panelFinish = null!, panelMuyBien = null!;

    /// <summary>Points at the first lesson until it is finished.</summary>
    public SceneObject FlechaLevel = null!;

    /// <summary>Point at the other lessons, one each.</summary>
    public SceneObject[] Pointers = [];

    /// <summary>Points the way back once the whole book is done, as long as another one follows.</summary>
    public SceneObject BackPointer = null!;

    /// <summary>How a finished lesson looks, and the one to go on with.</summary>
    public ButtonLook DoneLook = null!, NextLook = null!;

    /// <summary>A day's star, and the one that the next day will bring.</summary>
    public Picture StarWon = null!, StarToWin = null!;

    public int PlayerLevel, PlayerLevelStat;

    public abstract int Book { get; }

    /// <summary>The star pictures, three for each lesson.</summary>
    public abstract Image[][] Stars { get; }

    /// <summary>What each lesson's button does.</summary>
    public abstract Action[] LessonOperations { get; }

    /// <summary>The end of the book has been celebrated on this device.</summary>
    protected bool Complete { get; private set; }

    int Base => 6 * Lesson * (Book - 1);

    /// <summary>The progress at which the lesson opens.</summary>
    protected virtual int OpensAt(int k) => Base + Lesson * (k - 1);

    /// <summary>The stars that the child has won in an open lesson: one a day.</summary>
    protected virtual int WonStars(int k) => Math.Min(3, (PlayerLevel - OpensAt(k)) / Day);

    protected virtual int FinishedAt => Base + 6 * Lesson;

    protected override void OnStart()
    {
        var key = $"Book{Book}Complete";
        Complete = Game.Preferences.Int(key) == 1;
        musicSource.Play(musicClip);
        canvasLecciones.SetActive(true);
        PlayerLevel = Game.Preferences.Int("PlayerLevel");
        PlayerLevelStat = Game.Preferences.Int("PlayerLevelStat");
        SetStars();
        ShowNext();
        if (PlayerLevel == Base + Day || PlayerLevel == Base + 2 * Day)
            ShowPanel(panelMuyBien);
        if (PlayerLevel >= Base + Lesson)
            FlechaLevel.SetActive(false);
        if (!Complete && PlayerLevel >= FinishedAt)
        {
            Game.Preferences.Set(key, 1);
            PanelFinal();
        }
    }

    public void SetStars()
    {
        for (var k = 1; k <= 6 && PlayerLevel >= OpensAt(k); k++)
        {
            if (k > 1)
            {
                buttonLecciones[k - 1].Get<Button>().Interactable = true;
                baseImage[k - 1].Get<Rotate>().Enabled = true;
            }
            // the next one to win stands beside them
            var won = WonStars(k);
            for (var i = 0; i < Math.Min(3, won + 1); i++)
            {
                var star = Stars[k - 1][i];
                (star.Visible, star.Picture) = (true, i < won ? StarWon : StarToWin);
                star.Object.Get<Animator>().Enabled = i >= won;
            }
        }
    }

    /// <summary>A child who can't read sees where to go on: the lesson hops, and a hand points at it.</summary>
    void ShowNext()
    {
        for (var k = 1; k <= 6 && PlayerLevel >= OpensAt(k); k++)
        {
            var next = PlayerLevel < (k < 6 ? OpensAt(k + 1) : FinishedAt);
            buttonLecciones[k - 1].Get<Button>().Look = next ? NextLook : DoneLook;
            buttonLecciones[k - 1].Get<Animator>().Enabled = next;
            baseImage[k - 1].Opacity = next ? 1 : 0;
            if (k > 1)
                Pointers[k - 1].SetActive(next);
        }
        BackPointer.SetActive(PlayerLevel >= FinishedAt && PlayerLevel < LastChapter);
    }

    public void PanelFinal()
    {
        ShowPanel(panelFinish);
        PlaySingleFx(star);
    }

    public void PlaySingleFx(Clip clip) => efxSource.Play(clip);

    void ShowPanel(SceneObject panel)
    {
        panel.SetActive(true);
        buttonBack.SetActive(false);
    }

    /// <summary>Goes on with the lesson where the child left off. Of a finished one it offers all parts.</summary>
    protected void OpenLesson(int k)
    {
        var lesson = 6 * (Book - 1) + k;
        var done = PlayerLevel - OpensAt(k);
        if (PlayerLevelStat >= lesson)
            ShowPanel(Sublecciones[k - 1]);
        else if (done is >= 0 and < Lesson)
            _LevelManager.ALoadLevel(new LessonScene(lesson, done / Day + 1, done % Day + 1).Name);
    }

    public void UnlockButton() => SetInteractable(true);

    protected void SetInteractable(bool interactable)
    {
        foreach (var button in buttonLecciones)
            button.Get<Button>().Interactable = interactable;
    }
}
