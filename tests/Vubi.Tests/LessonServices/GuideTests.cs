/*
 * Checks in which state the guide's animator comes to rest after triggers fired in the same
 * instant. After builds a fresh game for each sequence, fires the triggers with no frame between
 * them, plays 3 s and returns the state. The table of wishes gives the expected end for each
 * trigger, and the tests run through pairs of them and through sequences that enter and leave the
 * star.
 */
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Tests.Host;

namespace Vubi.Tests.LessonServices;

public class GuideTests
{
    const string Star = "PowerUpStar";

    /// <summary>What he is asked for, and what he does after a while; some things end by themselves.</summary>
    static readonly Dictionary<string, string> Wishes = new()
    {
        ["Frontal"] = "Frontal",
        ["Espera"] = "Espera",
        ["HablaLento"] = "HablaLento",
        ["HablaRapido"] = "HablaRapido",
        ["CelSuave"] = "Frontal",
        ["CelFuerte"] = "Frontal",
        ["Lateral"] = "Lateral",
        ["LateralChoque"] = "Lateral",
        ["In_Star"] = Star,
        ["Salida"] = "Salida",
        ["Salida_Star"] = "Salida_Star",
    };

    public static TheoryData<string> All => [.. Wishes.Keys];

    /// <summary>Directors often turn him and let him talk in the same step.</summary>
    [Theory, MemberData(nameof(All))]
    public void Asked_for_two_things_at_once_he_ends_with_the_later(string first)
    {
        // The later trigger wins, with one exception: after In_Star, both Lateral and
        // LateralChoque leave him a star. The trigger's name is compared along with the state so
        // that a failure tells which pair it was.
        foreach (var (later, end) in Wishes)
            Assert.Equal((later, first == "In_Star" && end == "Lateral" ? Star : end), (later, After(first, later)));
    }

    /// <summary>
    /// The third case shows that Out_Star does nothing to one who is no star, and the fourth that
    /// an idle Out_Star doesn't linger and end a star that begins later.
    /// </summary>
    [Theory]
    [InlineData("In_Star Out_Star", "Lateral")]
    [InlineData("In_Star LateralChoque Out_Star", "Lateral")]
    [InlineData("Frontal Out_Star", "Frontal")]
    [InlineData("Out_Star In_Star", Star)]
    public void He_is_a_star_until_the_power_ends(string triggers, string state) => Assert.Equal(state, After(triggers.Split(' ')));

    static string After(params string[] triggers)
    {
        Animator guide = null!;
        using var game = new TestGame(scene => scene.Add("Vubi", o => guide = o.AddGuide().animatorVubi));
        foreach (var trigger in triggers)
            guide.Fire(trigger);
        game.Play(3);
        return guide.State;
    }
}
