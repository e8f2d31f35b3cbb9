/*
 * Builds the canvas with the six books and hands its parts to CanvasLeccionesManager, which holds
 * the buttons, sleeping covers, hands, cover pictures and the warning panel in its fields. The
 * arrays count from 0, while object names and picture keys count from 1. The canvas is left
 * hidden.
 */
using System.Numerics;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages.Home;

/// <summary>Six books. The one to go on with hops; those that come later are asleep.</summary>
static class BooksCanvas
{
    static readonly Vector2 Size = new Vector2(360, 460) * .92f;

    public static SceneObject Build(Scene scene, CanvasMenuController menu, CanvasLeccionesManager books, LevelManager table) =>
        scene.AddCanvas("canvasLecciones", canvas =>
        {
            // Book 1 goes straight to its map; the others pass through a check in the manager.
            Action[] open = [table.Lesson1Map, books.CheckBook2, books.CheckBook3, books.CheckBook4, books.CheckBook5, books.CheckBook6];
            (books.Lessons, books.Sleeping, books.Pointers) = (new Button[6], new SceneObject[6], new SceneObject[6]);
            for (var b = 0; b < 6; b++)
            {
                // Three columns and two rows: b = 4 is column 1 of the lower row, at (305, -245).
                var at = new Vector2(-100 + b % 3 * 405, b < 3 ? 245 : -245);
                books.Lessons[b] = canvas.AddPictureButton($"Book{b + 1}", at, Size, $"shell/book{b + 1}", open[b]);
                var book = books.Lessons[b].Object;
                // Each book gets its hop here but starts still; enabling its Animator sets it
                // going.
                book.Hops().Get<Animator>().Enabled = false;
                // A child of the book at the same size, so it covers the book while active. It
                // runs the same action, so a press on a sleeping book still reaches the check.
                books.Sleeping[b] = book.AddPictureButton($"Sleeping{b + 1}", default, Size, "shell/book-sleeping", open[b]).Object;
                // HandInSight works in canvas coordinates, but the hand is the book's child, so
                // the book's place is added first and taken off after. For b = 5, at (710, -245),
                // the wish (838, -375) is held to (800, -305), which leaves (90, -60).
                books.Pointers[b] = book.AddHand(Kit.HandInSight(at + new Vector2(128, -130)) - at);
            }
            var covers = Enumerable.Range(1, 6).Select(b => BookCovers.Of(scene.Game.Pictures, b)).ToArray();
            (books.ImageB1, books.ImageB2, books.ImageB3) = (covers[0], covers[1], covers[2]);
            (books.ImageB4, books.ImageB5, books.ImageB6) = (covers[3], covers[4], covers[5]);
            canvas.AddRoundButton("BooksBack", new(-850, 430), "sky", "back", 160, menu.LeccionesBack);

            books.panelAdvertencia = canvas.AddPanel("panelAdvertencia", new(900, 620), "¡Shhh!", sheet =>
            {
                sheet.Speaks("panels", "asleep");
                books.Asleep = sheet.AddImage("Book", new(-230, -20), "shell/book2", Size * .8f);
                sheet.AddImage("Asleep", new(-230, -20), "shell/book-sleeping", Size * .8f);
                sheet.AddText("Words", new(190, 40), new(420, 300), "Este libro duerme. Despertará cuando termines el anterior.", 54);
                sheet.AddRoundButton("WarningClose", new(190, -200), "leaf", "ok", 160, () => books.panelAdvertencia.SetActive(false));
            });
            canvas.SetActive(false);
        });
}
