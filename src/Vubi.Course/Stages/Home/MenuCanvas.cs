/*
 * Builds the home scene's first canvas and, apart from it, the welcome panel. Most buttons call
 * the menu directly; Play runs the action passed in, and Parents goes to a gate question first.
 * Unlike the books, profiles, options and parents canvases, this one is not hidden at the end of
 * its Build, so the home scene begins with it.
 */
using System.Numerics;
using Vubi.Course.Profiles;
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Letters;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages.Home;

/// <summary>One big button for the child, small ones at the edge for the rest.</summary>
static class MenuCanvas
{
    const float Small = 130;

    public static SceneObject Build(Scene scene, CanvasMenuController menu, SocialScript social, Action play, ParentalGateRandom gate) =>
        scene.AddCanvas("canvasMenu", canvas =>
        {
            canvas.Add("Name", new(180, 270), o => o.Hovers().AddImage("Picture", default, "shell/title", new Vector2(1000, 440) * .84f));
            canvas.Add("Start", new(250, -150), o =>
            {
                o.Hops();
                o.AddRoundButton("Play", default, "sun", "play", 350, play);
            });
            // Hangs on the canvas and not on Start, so it does not move with the hop. It stands
            // 120 to the right of the button's middle and 100 below it.
            canvas.AddHand(new(370, -250));
            // The button's image goes to SocialScript, which can so change the face on the menu.
            social.PlayerOnMenu = canvas.AddPictureButton("Children", new(-840, 420), new(200), "avatars/none", menu.Profile).Image;
            canvas.AddRoundButton("Options", new(700, 450), "sky", "gear", Small, menu.Options);
            canvas.AddRoundButton("Parents", new(860, 450), "grape", "parents", Small, gate.RandomParentalGateParents);
            canvas.AddRoundButton("Exit", new(860, -450), "stone", "exit", Small, menu.Exit);
            // The options use the same test for their privacy and terms buttons.
            if (WebSite.Exists(scene.Game))
                canvas.AddRoundButton("Web", new(700, -450), "stone", "web", Small, menu.Web);
            // The component sits on the canvas and not on the sign, so hiding the sign leaves the
            // component's own object active. It sets the sign anew in each frame, which also takes
            // it away once Failing is false again.
            canvas.Add(new SavingSign
            {
                Sign = canvas.Add("NotSaved", new(150, -470), sign =>
                {
                    sign.AddImage("Paper", default, "kit/panel", new(1120, 110)).Color = Kit.Coral;
                    sign.AddText("Words", new(0, 4), new(1040, 80), "El progreso no se guarda: el disco está lleno o protegido.", 44);
                }),
            });
        });

    /// <summary>Tells grown-ups, at the first start, what they need to know.</summary>
    public static SceneObject AddWelcome(this SceneObject canvas)
    {
        var size = new Vector2(1300, 800);
        SceneObject panel = null!;
        // AddPanel leaves the panel hidden; the home stage keeps it in menu.panelIntroAndriod,
        // through which it can be shown.
        return panel = canvas.AddPanel("panelIntroAndriod", size, "¡Bienvenidos!", sheet =>
        {
            (string Icon, string Color, string Words)[] lines =
            [
                ("children", "sea", "Cada niño tiene su propio perfil, con su nombre y sus estrellas."),
                ("microphone", "coral", "Vubi escucha cuando el niño lee en voz alta. Hace falta un micrófono."),
                ("parents", "grape", "Nada sale de este aparato: ni la voz, ni el nombre."),
            ];
            for (var i = 0; i < lines.Length; i++)
            {
                // Gives 190, 20 and -150. A fourth line would fall at -320, onto the Close button
                // at -330.
                var y = 190 - 170 * i;
                sheet.AddBadge(new(-490, y), 130, lines[i].Color, lines[i].Icon);
                sheet.AddText("Words", new(80, y), new(940, 150), lines[i].Words, 54).Style = new(54, Across.Left);
            }
            sheet.AddRoundButton("Close", new(0, -330), "leaf", "ok", 190, () => panel.SetActive(false));
        });
    }
}
