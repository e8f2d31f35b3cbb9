/*
 * Puts the home scene together: view, music, levels, guide and canvases, joined by the components
 * on one GameController object. The components come first, because the canvas builders take them
 * as arguments and fill their fields. The canvases that come back are stored in the menu, and
 * HomeGuide picks the guide's place by which of them is active.
 */
using Vubi.Course.LessonServices;
using Vubi.Course.Profiles;
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages.Home;

/// <summary>The guide waits in front of his country; from here it goes to the books, and for grown-ups to all settings.</summary>
public static class HomeStage
{
    public static void Build(Scene scene)
    {
        scene.AddView("landscapes/home");
        scene.AddMusic("home");
        var table = scene.AddLevels();
        scene.Add("GameController", controller =>
        {
            var menu = controller.Add<CanvasMenuController>();
            var books = controller.Add<CanvasLeccionesManager>();
            var social = controller.Add<SocialScript>(s => s.Enabled = false);
            var mix = controller.Add<MixLevels>();
            var gate = controller.Add<ParentalGateRandom>();
            // HomeGuide reads menu.canvasMenu and menu.canvasLecciones in its OnFrame, so both
            // must be set below before the first frame.
            scene.Add("Vubi", HomeGuide.ByTheMenu, o =>
            {
                o.AddGuide(2.1f);
                o.Add(new HomeGuide { Menu = menu });
            });
            // Given to the menu's play button and to the one on a child's record, so both take the
            // same steps into the books.
            void Play()
            {
                menu.Lecciones();
                books.SetArt();
            }
            menu.canvasMenu = MenuCanvas.Build(scene, menu, social, Play, gate);
            menu.canvasLecciones = BooksCanvas.Build(scene, menu, books, table);
            menu.canvasProfile = ProfilesCanvas.Build(scene, menu, social, Play);
            menu.canvasOpciones = OptionsCanvas.Build(scene, menu, mix, gate);
            menu.canvasParents = ParentsCanvas.Build(scene, menu, social);
            GatePanels.Build(scene, menu, gate);
            menu.panelIntroAndriod = scene.AddCanvas("Welcome").AddWelcome();
        });
    }
}
