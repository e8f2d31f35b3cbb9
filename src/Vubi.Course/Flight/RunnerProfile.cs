namespace Vubi.Course.Flight;

/// <summary>
/// In what one flight differs from the others. Up to lesson 18 powers lie in the way; from lesson 19 on, sparks also fill a
/// bar that grants them.
/// </summary>
public readonly record struct RunnerProfile(int Lesson, int Day)
{
    (int, int) Scene => (Lesson, Day);

    // ---- the way

    bool NumberedCheckPoints => Lesson <= 18 && Day > 1;

    /// <summary>The zone where the way to the book begins.</summary>
    public string FirstTag => NumberedCheckPoints ? "CheckPoint1" : "CheckPoint";

    /// <summary>The zone where the way out begins.</summary>
    public string ExitTag => NumberedCheckPoints ? "CheckPoint5" : "CheckPointOut";

    /// <summary>A sparkle is heard before the first frame.</summary>
    public bool StartClip => Day == 3 && Lesson is <= 18 and not (2 or 9 or 10);

    /// <summary>How fast he flies by himself in most flights.</summary>
    public const float UsualSpeed = 3;

    /// <summary>How fast he flies by himself, until a power changes it and again after each bump.</summary>
    public float Speed => Scene == (17, 1) ? 6 : UsualSpeed;

    // ---- bumps

    public bool LogsCollisions => Scene == (17, 1);

    public bool DamageFlash => Lesson >= 25;

    // ---- powers

    /// <summary>Sparks fill a bar.</summary>
    public bool Bar => Lesson >= 19;

    public bool StarPickup => Lesson is >= 7 and <= 24 || Lesson >= 31 && Cars == 0;

    public bool FirePickup => Lesson >= 13 && StarPickup;

    public bool MagnetPickup => Lesson >= 19 && StarPickup;

    /// <summary>After the first magnet its bar grants stars alone.</summary>
    public bool OnlyStars => Cars > 0;

    /// <summary>How fast he flies by himself once a power is over.</summary>
    public float SpeedAfterPower => Bar ? UsualSpeed : 6;

    public float StarSpeed => Scene is (8, 3) or (9, 3) ? 12 : 10.5f;

    /// <summary>How long he is a star. Where there is a bar, its icon and the music take a moment more.</summary>
    public float StarSeconds =>
        Bar || Lesson >= 13 && Day == 3 || Scene is (8, 1) or (8, 3) or (9, 2) or (9, 3) or (10, 2) or (10, 3) or (12, 3) ? 10 : 8;

    /// <summary>How many seconds more houses let him through when he isn't a star any longer.</summary>
    public float StarTail => !Bar || Lesson is >= 25 and <= 30 || Day == 1 && Lesson is 19 or 24 or >= 31 ? 1 : .2f;

    /// <summary>The star's sparkles are stopped when he isn't one any longer; else they run out by themselves.</summary>
    public bool StarEndsSparkles => Lesson is >= 25 and <= 30 || Scene is (19, 1) or (23, 3);

    /// <summary>A power's music begins a moment after the country's music has begun to fade.</summary>
    public bool LateMusic => Scene == (28, 1);

    public bool LogsPowers => Lesson is >= 25 and <= 30 && Scene != (26, 1) || Cars > 0;

    /// <summary>The country's music is silent while a power's music plays.</summary>
    public bool DucksMusic => Scene is not ((32, 1) or (32, 2) or (33, 1));

    /// <summary>How many seconds a power's music takes to go.</summary>
    public float PowerMusicFade => Lesson <= 24 ? 5 : 1;

    // ---- what one lesson alone has

    public RiriZones.Kind Riri => Lesson switch
    {
        5 => RiriZones.Kind.OneFigure,
        6 or 11 or 12 => RiriZones.Kind.FourGroups,
        24 => RiriZones.Kind.AnyMarkerWithSound,
        _ => RiriZones.Kind.None,
    };

    /// <summary>Dragons fly against him.</summary>
    public bool Dragons => Lesson == 26;

    /// <summary>The first of them come when he has flown for a while.</summary>
    public bool LateDragons => Scene == (26, 3);

    /// <summary>How many cars drive along with him for a while.</summary>
    public int Cars => Scene == (31, 1) ? 4 : 0;

    /// <summary>He leaves the book as a star that the scene itself makes of him.</summary>
    public bool SceneStar => Scene == (24, 3);
}
