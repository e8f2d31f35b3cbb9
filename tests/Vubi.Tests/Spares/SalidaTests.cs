using Vubi.Course.Spares;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;
using Vubi.Tests.Host;

namespace Vubi.Tests.Spares;

public class SalidaTests
{
    [Fact]
    public void The_outro_shows_its_badges_and_fades_after_35_and_a_half_seconds()
    {
        Animator fade = null!, vubi = null!;
        using var game = new TestGame(scene =>
        {
            // Only the states and triggers the test needs, one second each. Rest comes first and
            // is therefore where an animator stands until it is triggered.
            Animator Stage(string name) => scene.Add(name).Add<Animator>(a => a.Plan =
                [new AnimatorLayer().State(new Motion("Rest", 1)).State(new Motion("HablaRapido", 1)).State(new Motion("Salida", 1)).State(new Motion("FadeIn", 1))
                    .On("HablaRapido", "HablaRapido").On("Salida", "Salida").On("FadeIn", "FadeIn")]);
            SceneObject Badge(string name) => scene.Add(name, o => o.SetActive(false));
            SoundSource Sound() => scene.Add("Sound").Add<SoundSource>();
            (fade, vubi) = (Stage("Fade"), Stage("Vubi"));
            scene.Add("Outro").Add(new Salida
            {
                vubianimator = vubi, fade = fade,
                Like = Badge("Like"), Suscribe = Badge("Suscribe"), stores = Badge("Stores"),
                audioSourceVubiEntra = Sound(), audioSourceVubi = Sound(), audioSourceBoton = Sound(), audioSourceSalida = Sound(),
            });
        });
        // The guide's state followed by the visible badges in a fixed order, so one text compares
        // everything at once.
        string Seen() => string.Join(' ', new[] { "Like", "Suscribe", "Stores" }.Where(game.Sees).Prepend(vubi.State));
        // Pairs of moments close around a change, such as 7.4 and 7.7, show that it comes neither
        // early nor late.
        foreach (var (at, seen) in new[] { (7.4, "HablaRapido"), (7.7, "HablaRapido Like"), (15.4, "HablaRapido Like"), (15.7, "HablaRapido Like Suscribe"), (27.7, "Salida Like Suscribe"), (29.7, "Salida Like Suscribe Stores"), (35.3, "Salida Like Suscribe Stores") })
        {
            // Plays only what is missing up to the moment, so rounding to whole frames doesn't add
            // up over the list.
            game.Play(at - game.Game.Time.RealNow);
            Assert.Equal(seen, Seen());
        }
        Assert.Equal("Rest", fade.State);
        // From 35.3 to 35.7, across the moment when the fade begins.
        game.Play(.4);
        Assert.Equal("FadeIn", fade.State);
    }
}
