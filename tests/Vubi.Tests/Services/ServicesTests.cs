/*
 * Tries the runtime's services through a TestGame: the date picker by pressing what it shows,
 * sign-in and cloud by direct calls. Callbacks and events write down what they are told, and the
 * tests compare that record.
 */
using Vubi.Runtime.Interface;
using Vubi.Runtime.Services;
using Vubi.Tests.Host;

namespace Vubi.Tests.Services;

public class ServicesTests
{
    [Fact]
    public void A_parent_chooses_a_birth_date()
    {
        var told = new List<string>();
        using var game = new TestGame(scene => scene.AddCanvas("Age", canvas =>
        {
            // The variable has to exist before the lambda that hands it to DatePicker.Show; it is
            // filled by the time of a click.
            Button button = null!;
            button = canvas.AddButton("Calendar", new(0, 0), "kit/button-sun", "kit/icon-calendar", clicked: () =>
                DatePicker.Show(button, date => told.Add($"{date:d/M/yyyy}"), date => told.Add($"closed {date:d/M/yyyy}")));
        }));
        // With time standing still the picker has to work without game time.
        game.Game.Time.Scale = 0;

        game.Press("Calendar");
        // The day is cut to fit the month: 31 January 1988 becomes 29 February, and 28 February in
        // 1987. Pressing "29" tells nothing, as that day is already chosen.
        foreach (var touch in new[] { "1988", "enero", "31", "DateMonth", "febrero", "29", "DateYear", "1987", "DateDone" })
            game.Press(touch);

        Assert.Equal(["14/3/1988", "14/1/1988", "31/1/1988", "29/2/1988", "28/2/1987", "closed 28/2/1987"], told);
        Assert.False(game.Sees("DatePicker"));
        game.Press("Calendar");
    }

    [Fact]
    public void The_stand_ins_answer_within_the_request()
    {
        using var game = new TestGame(_ => { });
        bool? synchronized = null;
        // Null means no answer yet. No frame is played before the check, so the event has to be
        // raised inside Synchronize.
        game.Game.Cloud.Synchronized += good => synchronized = good;

        game.Game.SignIn.SignIn();
        game.Game.Cloud.Synchronize();
        Assert.Equal((true, true), (game.Game.SignIn.SignedIn, synchronized));

        game.Game.Cloud.Set("Player1Name", "Ana");
        game.Game.Cloud.Remove("Player1Name");
        game.Game.SignIn.SignOut();
        // A removed key reads as an empty text and as 0, and only Has tells it from a stored
        // value.
        Assert.Equal(("", 0, false, false), (game.Game.Cloud.Text("Player1Name"), game.Game.Cloud.Number("Player1Name"), game.Game.Cloud.Has("Player1Name"), game.Game.SignIn.SignedIn));
    }
}
