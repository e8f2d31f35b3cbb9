using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>The second activity of every day: a flight, and in its middle a book that the guide and the child read in turns.</summary>
public abstract class BookDirector : FlightDirector
{
    /// <summary>Flies in and waits to be pressed.</summary>
    public SceneObject Book = null!;

    /// <summary>A star for each thing to read. The scene begins without them.</summary>
    public StarRow progressBar = null!;

    /// <summary>Hangs before him when he speaks of sparks. The first lessons have it.</summary>
    public SceneObject? ireIntro;

    /// <summary>The party when all is read, where there is one.</summary>
    public SceneObject? zoom;

    /// <summary>Sounds as the scene begins.</summary>
    public Clip? Ire_magia;

    /// <summary>What is said before the flight, at the book, after each thing that the child has read, and at the end.</summary>
    public Clip[] parteInicial = [], book = [], aciertos = [], closing = [];

    /// <summary>Said when the book can be touched.</summary>
    public Clip[] touch = [];

    // ---- what a day, and a lesson in it, can do differently

    /// <summary>There is a party when all is read.</summary>
    public virtual bool HasParty => true;

    /// <summary>A sparkle is heard as the scene begins. On day 3 the flyer has it.</summary>
    public virtual bool BeginsWithMagic => Place.Day < 3;

    // ---- the script

    /// <summary>Before the flight.</summary>
    protected abstract Steps Introduce();

    /// <summary>The child takes over.</summary>
    protected virtual void Free() => LetFly();

    /// <summary>He has come to the book's place.</summary>
    protected abstract Steps TellOfBook();

    protected virtual void ShowBook()
    {
        vubi.frontal();
        Book.SetActive(true);
    }

    /// <summary>The book is open; the microphone is there.</summary>
    protected abstract Steps Read();

    /// <summary>A flight as a child sees it for the first time: three lines, with a spark and the stars.</summary>
    protected Steps TellOfSparksAndStars()
    {
        yield return Tell(Pick(parteInicial, 0));
        ireIntro?.SetActive(true);
        yield return Say(Pick(parteInicial, 1));
        progressBar.Object.SetActive(true);
        yield return Say(Pick(parteInicial, 2));
        progressBar.Leave();
    }

    /// <summary>The stars fly ahead to the book: a child sees how much there will be to read.</summary>
    protected void SendStarsAhead()
    {
        progressBar.Object.SetActive(true);
        progressBar.Leave();
    }

    protected void Celebrate()
    {
        Run(TurnBack());
        zoom?.SetActive(true);
    }

    /// <summary>The camera comes back to him when the book has flown away: it would hide him.</summary>
    Steps TurnBack()
    {
        yield return Seconds(.8);
        Game.Instance<CameraRig>()!.OffsetX = 0;
    }

    protected override void OnStart()
    {
        musicSource.Play();
        musicSource2?.Play();
        PlaySingleFx(Ire_magia);
        ParteInicial();
    }

    public void ParteInicial() => Run(_ParteInicial());

    Steps _ParteInicial()
    {
        if (!debug)
            yield return Run(Introduce());
        Free();
    }

    /// <summary>Called by the path at the book's place, where it waits.</summary>
    public void PlayInteractive1Part1() => Run(_PlayInteractive1());

    Steps _PlayInteractive1()
    {
        yield return Run(TellOfBook());
        ShowBook();
    }

    /// <summary>Called by the book itself as soon as it is there.</summary>
    public void ControlBookIn()
    {
        Run(Invite());
        Book.Get<Animator>().Fire("In");
        Book.Get<PathMover>().moveToPath = true;
        Book.Get<PathMover>().StartMove();
        Book.Get<Button>().Interactable = true;
    }

    Steps Invite()
    {
        yield return Seconds(1);
        if (!Book.Get<Button>().Interactable)
            yield break;
        yield return Tell(Pick(touch, 0));
        if (Book.Get<Button>().Interactable)
            vubi.frontal();
    }

    /// <summary>Called by the book's button.</summary>
    public void PlayInteractive1Part2()
    {
        Book.Get<Button>().Interactable = false;
        Run(_PlayInteractive2());
    }

    Steps _PlayInteractive2()
    {
        iconVoice.SetActive(true);
        yield return Run(Read());
        vubi.frontal();
        vubi.lateral();
        FlyOn();
    }
}
