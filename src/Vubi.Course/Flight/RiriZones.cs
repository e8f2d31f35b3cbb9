/*
 * Makes figures perform when the flyer enters a zone tagged Riri1 to Riri4. The tag gives the
 * zone's number, and the lesson's profile decides who answers: the figure below zone 1, part of
 * the numbered group, or the figure below whichever zone it is, with a sound.
 */
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Flight;

/// <summary>Riri is about. He shows what he can do when the flyer comes by.</summary>
public sealed class RiriZones : Component
{
    public enum Kind { None, OneFigure, FourGroups, AnyMarkerWithSound }

    /// <summary>How many of each group take part.</summary>
    public static readonly int[] GroupSizes = [5, 4, 5, 4];

    public static string Tag(int number) => $"Riri{number}";

    public Runner runner = null!;

    /// <summary>The figures of zone 1, zone 2...</summary>
    public Animator[][] Groups = [];

    public Clip? riri;

    protected override void OnTriggerEnter(SceneObject other)
    {
        // "Riri3" gives 3; "Riri", "Riri7" and "Car" give 0, which ends the call.
        var number = other.Tag.StartsWith("Riri") && int.TryParse(other.Tag[4..], out var n) && n is >= 1 and <= 4 ? n : 0;
        if (number == 0)
            return;
        switch (runner.Profile.Riri)
        {
            case Kind.OneFigure when number == 1:
                other.FindBelow<Animator>()!.Fire(Riri.Good);
                break;
            case Kind.FourGroups:
                // Zone 2 takes the first 4 figures of Groups[1]; a shorter group fires all it has,
                // but a missing group throws.
                foreach (var figure in Groups[number - 1].Take(GroupSizes[number - 1]))
                    figure.Fire(Riri.Good);
                break;
            case Kind.AnyMarkerWithSound:
                other.FindBelow<Animator>()!.Fire(Riri.Good);
                runner.SoundManager.PlaySingleFx2(riri);
                break;
        }
    }
}
