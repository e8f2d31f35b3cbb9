using System.Numerics;
using Vubi.Course.Profiles;
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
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
            canvas.AddRibbon(new(0, 420), "Para padres", "panel-title-grape");
            canvas.AddText("About", new(0, 190), new(1340, 330),
                "Cada lección enseña una letra en tres días. Un día cada vez es suficiente: así lo aprendido se asienta. " +
                "Lo que el niño dice al micrófono se oye una vez y no se guarda.", 58).Style = Words.Left(58);
            canvas.AddRoundButton("ParentsBack", new(-850, 430), "sky", "back", 160, menu.ParentsBack);

            var age = AddAgeCheck(canvas);
            SceneObject Row(string name, float y, string color, string icon, string words, Action clicked) => canvas.Add(name + "Row", new(0, y), row =>
            {
                row.AddRoundButton(name, new(-580, 0), color, icon, 170, clicked);
                row.AddText("Words", new(110, 0), new(1120, 140), words, 58).Style = Words.Left(58);
            });
            social.Loggin =
            [
                Row("SignIn", -90, "leaf", "login", "Guardar una copia del progreso", age.CheckPlatform),
                Row("SignOut", -90, "sea", "logout", "El progreso se copia. Dejar de copiarlo", social.LogginOut),
            ];
            SceneObject erase = null!;
            Row("Erase", -300, "coral", "trash", "Borrar todos los perfiles y ajustes", () => erase.SetActive(true));
            erase = canvas.AddPanel("EraseAll", new(1100, 560), "¿Borrar todo?", sheet =>
            {
                sheet.AddText("Words", new(0, 80), new(940, 200), "Los tres perfiles y sus estrellas se pierden para siempre.", 56);
                sheet.AddRoundButton("EraseNo", new(-160, -130), "sky", "back", 180, () => erase.SetActive(false));
                sheet.AddRoundButton("EraseYes", new(160, -130), "coral", "trash", 180, () =>
                {
                    social.clearkey();
                    erase.SetActive(false);
                });
            });
            canvas.SetActive(false);
        });

    static DatePickerUI AddAgeCheck(SceneObject canvas)
    {
        var age = canvas.Add("AgeCheck").Add<DatePickerUI>();
        var size = new Vector2(1100, 700);
        age.CanvasEdad = canvas.AddPanel("CanvasEdad", size, "Para mayores", sheet =>
        {
            sheet.AddText("Question", new(0, 170), new(900, 130), "¿Cuándo nació usted?", 70);
            sheet.AddRoundButton("Calendar", new(-280, -60), "sea", "calendar", 220, age.MostrarCalendario);
            age.ImagenMayorDeEdad = sheet.AddImage("Adult", new(0, -60), "kit/icon-parents", new(200)).Object;
            age.ImagenMenorDeEdad = sheet.AddImage("Minor", new(0, -60), "kit/icon-lock", new(200)).Object;
            age.ImagenMayorDeEdad.SetActive(false);
            age.ImagenMenorDeEdad.SetActive(false);
            age.continuar = sheet.AddRoundButton("Continue", new(280, -60), "leaf", "next", 220, () =>
            {
                age.CalcularEdad();
                age.CanvasEdad.SetActive(false);
            });
            age.continuar.Interactable = false;
            sheet.AddClose(size, () => age.CanvasEdad.SetActive(false));
        }, "panel-title-grape");
        return age;
    }
}
