/*
 * Builds the hidden page for grown-ups: some advice, a row about the copy on this device and a row
 * to erase everything. Beginning a copy goes through the age check, whose panel AddAgeCheck makes
 * and DatePickerUI drives; ending it calls SocialScript directly. Erasing opens a question of its
 * own, and nothing is erased before its Yes button is pressed.
 */
using System.Numerics;
using Vubi.Course.Profiles;
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Letters;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages.Home;

/// <summary>What grown-ups should know, a copy of the children's progress, and a way to erase it all.</summary>
static class ParentsCanvas
{
    public static SceneObject Build(Scene scene, CanvasMenuController menu, SocialScript social) =>
        scene.AddCanvas("canvasParents", canvas =>
        {
            canvas.AddImage("Paper", new(0, -20), "kit/panel", new(1560, 900)).Object.PopsUp();
            canvas.AddRibbon(new(0, 420), "Para adultos", "panel-title-grape");
            canvas.AddText("About", new(0, 190), new(1340, 330),
                "Cada lección enseña una letra en tres días. Un día a la vez es suficiente: así se afianza lo aprendido. " +
                "Lo que el niño dice al micrófono se escucha una vez y no se guarda.", 58).Style = new(58, Across.Left);
            canvas.AddRoundButton("ParentsBack", new(-850, 430), "sky", "back", 160, menu.ParentsBack);

            // Made before the rows, because SignIn needs its CheckPlatform. Its panel still comes
            // in front of them, since AddPanel gives it a higher Order.
            var age = AddAgeCheck(canvas);
            // The row is an object of its own, with button and words placed relative to it, so
            // switching it off hides both.
            SceneObject Row(string name, float y, string color, string icon, string words, Action clicked) => canvas.Add(name + "Row", new(0, y), row =>
            {
                row.AddRoundButton(name, new(-580, 0), color, icon, 170, clicked);
                row.AddText("Words", new(110, 0), new(1120, 140), words, 58).Style = new(58, Across.Left);
            });
            // Both rows stand at -90 and would cover each other if shown together, so SocialScript
            // gets them as a pair: 0 to begin the copy, 1 to end it.
            social.Loggin =
            [
                Row("SignIn", -90, "leaf", "login", "Guardar en este aparato una copia del progreso", age.CheckPlatform),
                Row("SignOut", -90, "sea", "logout", "La copia está en este aparato. Dejar de guardarla", social.LogginOut),
            ];
            // Declared ahead, because the row's action and the panel's own buttons refer to it.
            SceneObject erase = null!;
            Row("Erase", -300, "coral", "trash", "Borrar todos los perfiles y ajustes", () => erase.SetActive(true));
            erase = canvas.AddPanel("EraseAll", new(1100, 640), null, sheet =>
            {
                sheet.AddText("Question", new(0, 200), new(940, 110), "¿Borrar todo?", 80);
                sheet.AddText("Words", new(0, 50), new(940, 170), "Los tres perfiles y sus estrellas se pierden para siempre.", 56);
                // The harmless answer is the larger one, 500 by 170 against 340 by 130, and just
                // closes the question.
                sheet.AddWordButton("EraseNo", new(-200, -170), new(500, 170), "No, volver", Kit.Leaf, () => erase.SetActive(false));
                sheet.AddWordButton("EraseYes", new(270, -170), new(340, 130), "Sí, borrar", Kit.Coral, () =>
                {
                    // LoadState must follow clearkey, so that the menu loads what is there after
                    // erasing. The other way round it would go on with the values from before.
                    social.clearkey();
                    menu.LoadState();
                    erase.SetActive(false);
                });
            });
            canvas.SetActive(false);
        });

    /// <summary>
    /// Puts DatePickerUI on an object beside the panel, not on it, so the component's object stays
    /// active while the panel is hidden. The panel's parts go into the component's fields as they
    /// are made.
    /// </summary>
    static DatePickerUI AddAgeCheck(SceneObject canvas)
    {
        var age = canvas.Add("AgeCheck").Add<DatePickerUI>();
        var size = new Vector2(1100, 700);
        age.CanvasEdad = canvas.AddPanel("CanvasEdad", size, null, sheet =>
        {
            sheet.AddText("Question", new(0, 230), new(900, 110), "¿Cuándo nació usted?", 80);
            sheet.AddText("Why", new(0, 130), new(940, 80), "Solo un adulto puede guardar la copia.", 56);
            sheet.AddRoundButton("Calendar", new(-280, -60), "sea", "calendar", 220, age.MostrarCalendario);
            // Both answers take the same place between the two buttons, so no more than one should
            // be shown at a time; both are hidden below.
            SceneObject Answer(string name, string icon, string words) => sheet.Add(name, answer =>
            {
                answer.AddImage("Icon", new(0, -60), icon, new(200));
                answer.AddText("Words", new(0, -250), new(940, 80), words, 56);
            });
            age.ImagenMayorDeEdad = Answer("Adult", "kit/icon-parents", "Gracias. Ya puede seguir.");
            age.ImagenMenorDeEdad = Answer("Minor", "kit/icon-lock", "Pide ayuda a un adulto.");
            age.ImagenMayorDeEdad.SetActive(false);
            age.ImagenMenorDeEdad.SetActive(false);
            // Works out the age first and then closes the panel. The button is kept in the
            // component so that it can be unlocked from there.
            age.continuar = sheet.AddRoundButton("Continue", new(280, -60), "leaf", "next", 220, () =>
            {
                age.CalcularEdad();
                age.CanvasEdad.SetActive(false);
            });
            // Locked at first, so nobody goes on to CalcularEdad before a date has been dealt
            // with.
            age.continuar.Interactable = false;
            // Leaves without CalcularEdad, so closing the panel gives no answer about the age.
            sheet.AddClose(size, () => age.CanvasEdad.SetActive(false));
        }, "panel-title-grape");
        return age;
    }
}
