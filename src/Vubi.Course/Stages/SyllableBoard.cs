using System.Numerics;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>All syllables of a lesson on one board. Each lights up while the guide tells about it.</summary>
static class SyllableBoard
{
    /// <summary>Seconds until he says the first syllable on it, and from one to the next.</summary>
    const float FirstSaid = 3, EachSaid = 3;

    /// <summary>Comes in with "In" and leaves with "Out".</summary>
    public static Animator AddSyllableBoard(this SceneObject canvas, Vector2 at, IReadOnlyList<string> syllables) => canvas.Add("Silabas", at, place =>
    {
        var reading = new Motion("Reading", 22).Opacity("Board", Still(1)).Scale("Board", Spring(.3f, 1, .5f));
        place.Add("Board", board =>
        {
            board.AddImage("Paper", default, "kit/board", new(1180, 560));
            for (var i = 0; i < syllables.Count; i++)
            {
                var (name, said) = ($"Syllable{i + 1}", FirstSaid + i * EachSaid);
                var syllable = board.AddText(name, i < 3 ? new((i - 1) * 345, 105) : new((i - 3.5f) * 345, -105), new(320, 200), syllables[i], 170);
                syllable.Style = syllable.Style with { Bold = true };
                reading.Tint(name, t => t >= said && t < said + EachSaid ? LetterTiles.Joined : Text.Ink)
                    .Scale(name, Keys((said, 1), (said + .2f, 1.2f), (said + .5f, 1.1f), (said + EachSaid - .3f, 1.1f), (said + EachSaid, 1)));
            }
        });
        place.Add<Animator>(a => a.Plan =
        [
            new AnimatorLayer()
                .State(new Motion("Away", 1).Opacity("Board", Still(0))).State(reading)
                .State(new Motion("Leaving", .35f).Opacity("Board", Keys((.15f, 1), (.35f, 0))).Scale("Board", Keys((0, 1), (.1f, 1.08f), (.35f, .2f))))
                .On("In", "Reading").On("Out", "Leaving").Then("Leaving", "Away"),
        ]);
    }).Get<Animator>();
}
