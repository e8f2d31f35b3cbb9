/*
 * Builds three sets of panels, with one panel for each question, and hands them to
 * ParentalGateRandom as arrays. The sets ask the same questions and differ in the menu action that
 * a right answer runs. Any answer closes its panel, but only the right one goes on to that action.
 */
using System.Numerics;
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages.Home;

/// <summary>The questions in front of what is meant for parents.</summary>
static class GatePanels
{
    /// <summary>The first answer is right. There are so many that a child who taps around seldom finds it.</summary>
    static readonly (string Question, int[] Answers)[] Questions =
    [
        ("¿Cuánto es siete por ocho?", [56, 54, 63, 48, 64, 49]),
        ("¿Cuánto es nueve por seis?", [54, 45, 56, 63, 48, 52]),
        ("¿Cuánto es doce por cuatro?", [48, 44, 36, 52, 46, 58]),
        ("¿Cuánto es ocho por nueve?", [72, 81, 64, 63, 76, 70]),
        ("¿Cuánto es quince más diecisiete?", [32, 22, 33, 42, 30, 27]),
    ];

    public static void Build(Scene scene, CanvasMenuController menu, ParentalGateRandom gate)
    {
        scene.AddCanvas("Gates", canvas =>
        {
            // The index i serves twice: counted from 1 it ends the panel's name, and as turn it
            // shifts the answers.
            SceneObject[] Panels(string name, Action rightAnswer) => [.. Questions.Select((q, i) => Panel(canvas, $"{name}{i + 1}", q.Question, q.Answers, i, rightAnswer))];
            gate.ParentalGateParents = Panels("GateParents", menu.Parents);
            gate.ParentalGatePrivacidad = Panels("GatePrivacy", menu.CondicionesPrivacidad);
            gate.ParentalGateCondiciones = Panels("GateTerms", menu.CondicionesDeUso);
        });
    }

    static SceneObject Panel(SceneObject canvas, string name, string question, int[] answers, int turn, Action rightAnswer)
    {
        var size = new Vector2(1100, 760);
        // Declared ahead because the buttons' actions capture it; they read it when pressed, after
        // it has been assigned.
        SceneObject panel = null!;
        return panel = canvas.AddPanel(name, size, "Para adultos", sheet =>
        {
            sheet.AddText("Question", new(0, 190), new(960, 130), question, 68);
            for (var i = 0; i < answers.Length; i++)
            {
                // the right answer has no place of its own
                var answer = (i + turn) % answers.Length;
                // Answer 0 stands where (i + turn) % 6 is 0: with turn = 2 that is i = 4, the
                // middle of the lower row. It is known by its index, so the right number must stay
                // first in Questions.
                sheet.AddWordButton($"{answers[answer]}", new(-320 + 320 * (i % 3), i < 3 ? 10 : -190), new(270, 160), $"{answers[answer]}", Kit.Sky, () =>
                {
                    // A wrong answer does no more than this, so another try needs a gate to be
                    // opened again.
                    panel.SetActive(false);
                    if (answer == 0)
                        rightAnswer();
                });
            }
            sheet.AddClose(size, () => panel.SetActive(false));
        }, "panel-title-grape");
    }
}
