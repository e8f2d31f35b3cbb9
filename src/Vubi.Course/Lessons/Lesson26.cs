using Vubi.Course.Activities;
using Vubi.Course.Flight.Things;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 26: ch.</summary>
public sealed class SoundManagerL26D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerLetrasC", "c", Place.Left, InView: true),
        new("ManagerLetrasH", "h", Place.Right, InView: true),
    ];
}

public sealed class SoundManagerL26D1R2 : PracticeDirector
{
    /// <summary>All syllables on one board.</summary>
    public Animator Silabas = null!;

    /// <summary>Sends the dragons of the way behind the book.</summary>
    public SceneObject SpawnPoint3 = null!;

    /// <summary>What stands on the way to the book.</summary>
    public SceneObject parte1 = null!;

    /// <summary>He has much to tell about these syllables, and flies on afterwards.</summary>
    protected override Steps Close()
    {
        SpawnPoint3.Get<InstantiateSpawnPoint>().Enabled = true;
        Leave();
        yield return Seconds(letters[^1].Length);
        vubi.hablaRapido();
        PlaySingleVoice(Pick(closing, 0));
        yield return Seconds(12);
        Silabas.Fire("In");
        yield return Seconds(22);
        Silabas.Fire("Out");
        Celebrate();
        yield return Seconds(4.2);
    }

    /// <summary>Clears the way to the book, once it can't be seen any more, and all dragons that are about.</summary>
    public void destroyParte1()
    {
        parte1.Destroy();
        foreach (var color in (string[])["Verde", "Purpura", "Rojo", "Naranja"])
            foreach (var dragon in (string[])[$"Dragon{color}(Clone)", $"Dragon{color}2(Clone)"])
                foreach (var found in Game.Objects.FindAll(dragon).ToList())
                    found.Destroy();
    }
}

public sealed class SoundManagerL26D1R3 : SpeakingDirector;

public sealed class SoundManagerL26D2R1 : ReadingDirector;

public sealed class SoundManagerL26D2R2 : ReadAloudDirector;

public sealed class SoundManagerL26D2R3 : SliderDirector;

public sealed class SoundManagerL26D3R1 : ReadingDirector;

public sealed class SoundManagerL26D3R2 : ReadAloudDirector;

public sealed class SoundManagerL26D3R3 : SliderDirector;
