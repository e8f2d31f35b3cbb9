/*
 * Checks the two ways a birth date decides about signing in: VerificarEdad, which reads typed text
 * and logs its verdict, and the calendar in the parents' area, which unlocks the Continue button.
 * Both end at the game's SignIn service, whose state shows whether the person was let through.
 */
using Vubi.Course.Profiles;
using Vubi.Course.Shell;
using Vubi.Course.Spares;
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Shell;

public class AgeTests
{
    /// <summary>The clock stands at 14 March 2025, 10:00.</summary>
    [Theory]
    [InlineData("2007-03-15", "La persona es menor de edad.")]
    [InlineData("2007/03/14", "La persona es mayor de edad.")]
    [InlineData("2031/01/01", "La persona es menor de edad.")]
    [InlineData("2000/1/31", "El formato de fecha")]
    [InlineData("31/01/2000", "El formato de fecha")]
    [InlineData("2000/01/31 ", "El formato de fecha")]
    public void A_typed_birth_date_is_checked(string typed, string told)
    {
        // On the given day someone born on 14 March 2007 turns 18 and passes, while one day later
        // is still too young, as is a date in the future. Hyphens and slashes both do, but year,
        // two-digit month and two-digit day must come in this order with nothing after them.
        using var game = CourseGame.Open("HomeScreen");
        var log = new List<string>();
        // Listening starts after Open, so lines written while the scene opens can't take the place
        // of log[0].
        game.Game.Log.Written += log.Add;
        var check = game.Game.Scenes.Loaded[0].AddCanvas("Age").Add<VerificarEdad>();
        check.fechaNacimientoInput = check.Object.AddTextField("Birth", default, 600, "");
        check.fechaNacimientoInput.Value = typed;
        check.CalcularEdad();
        Assert.StartsWith(told, log[0]);
        Assert.Equal(told.Contains("mayor"), game.Game.SignIn.SignedIn);
    }

    [Fact]
    public void A_grown_up_signs_in_and_is_not_asked_again()
    {
        // The local level of 12 is there to be found in the cloud after signing in.
        using var game = CourseGame.Open("HomeScreen", ("Player1Name", "Ana"), ("Player1Level", 12));
        var menu = game.See("GameController").Get<CanvasMenuController>();
        menu.Parents();
        game.Play(0.5);
        game.Press("SignIn");
        game.Play(0.5);

        // Picks 1 January of the year, so only the year decides the outcome.
        void Born(int year)
        {
            game.Press("Calendar");
            foreach (var touch in (string[])[$"{year}", "enero", "1", "DateDone"])
                game.Press(touch);
        }
        Assert.False(game.See("Continue").Get<Button>().Interactable);
        Born(2015);
        Assert.True(game.Sees("Minor"));
        Assert.False(game.See("Continue").Get<Button>().Interactable);
        Born(1985);
        Assert.True(game.Sees("Adult"));
        // Opening and closing the calendar without a choice must keep the adult date, or Continue
        // would be locked again.
        game.Press("Calendar");
        game.Press("DateDone");
        game.Press("Continue");
        game.Play(1.5);

        Assert.True(game.See("Manager").Get<CloudServiceGame>().loggin);
        Assert.Equal(12, game.Game.Cloud.Number("Player1Level"));
        game.Press("SignOut");
        Assert.False(game.Game.SignIn.SignedIn);

        // The grown-up has signed out but was checked before, so one press of SignIn is enough
        // this time and CanvasEdad stays away.
        game.Open("HomeScreen");
        game.Play(0.1);
        game.See("GameController").Get<CanvasMenuController>().Parents();
        game.Play(0.5);
        game.Press("SignIn");
        Assert.True(game.Game.SignIn.SignedIn);
        Assert.False(game.Sees("CanvasEdad"));
    }
}
