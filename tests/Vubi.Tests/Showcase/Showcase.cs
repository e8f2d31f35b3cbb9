/*
 * Runs the game program with one scene per page of samples, so that pictures, figures, controls
 * and letters can be looked at. Run hands the pages to GameProgram; a page's scene goes through
 * Build, which lays the ground, lets the page fill the scene and adds a button that leads to the
 * next page. Many pages only give Grid a list of names and a way to fill one cell: Grid works out
 * the places, and Picture, Figure or Landscape fits the content into them. Figures with states
 * carry an Again, which starts their state over from the frame loop.
 */
using System.Numerics;
using Vubi.Course;
using Vubi.Course.LessonServices;
using Vubi.Course.Stages;
using Vubi.Desktop;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;

namespace Vubi.Tests.Showcase;

/// <summary>
/// All that the game's pictures are put together from, to be looked at in its own window, page by page:
/// dotnet run --project tests/Vubi.Tests -- showcase [--scene Vubi]. The game's other switches work as well.
/// </summary>
static class Showcase
{
    /// <summary>
    /// Each name is used as a button's color and also inside a picture name, so a new entry needs a
    /// picture such as kit/button-sun with a part called down.
    /// </summary>
    static readonly string[] Colors = ["sun", "leaf", "sea", "coral", "grape", "sky", "stone"];

    /// <summary>
    /// The order is the order of turning, and the first page is the one shown at the start. Names
    /// must differ, since they become the keys of the scenes. Pages made with Files follow the
    /// folder's content: a new svg there appears without a change here, sorted by its path.
    /// </summary>
    static readonly (string Name, Action<Scene> Build)[] Pages =
    [
        ("Together", TogetherPage),
        ("Vubi", GuidePage),
        ("Vavoruv", VavoruvPage),
        ("Riri", RiriPage),
        ("Dragons", scene => Grid(scene, 4, ["verde", "rojo", "purpura", "naranja"], (cell, name) => cell.Figure("dragons/" + name, 1.8f))),
        ("Buttons", ButtonsPage),
        ("Icons", scene => Grid(scene, 9, Files(scene, "kit", "icon-"), Picture)),
        ("Kit", scene => Grid(scene, 9, [.. Files(scene, "kit").Where(f => !f.StartsWith("kit/icon-") && !f.StartsWith("kit/button-") && f is not ("kit/mic" or "kit/plain"))], Picture)),
        ("Panels", PanelsPage),
        ("Flight", scene => Grid(scene, 6, Files(scene, "flight"), Picture)),
        ("Avatars", scene => Grid(scene, 5, Files(scene, "avatars"), Picture)),
        ("Books", scene => Grid(scene, 4, Files(scene, "shell"), Picture)),
        ("Landscapes", scene => Grid(scene, 3, [.. Enumerable.Range(1, 6).Select(Landscapes.Of)], Landscape)),
        ("Maps", scene => Grid(scene, 3, [.. Enumerable.Range(1, 6).Select(b => $"landscapes/{Landscapes.Of(b)}/map")], Picture)),
        ("Stages", scene => Grid(scene, 3, [.. Enumerable.Range(1, 6).Select(b => $"landscapes/{Landscapes.Of(b)}/stage")], Picture)),
        ("Wood", scene => Grid(scene, 7, Files(scene, "chapters/wood"), Picture)),
        ("Storm", scene => Grid(scene, 7, Files(scene, "chapters/storm"), Picture)),
        ("Night", scene => Grid(scene, 7, Files(scene, "chapters/night"), Picture)),
        ("Letters", LettersPage),
    ];

    /// <summary>
    /// Each page's own method is wrapped in Build, so a page never has to add the ground or the
    /// button itself. ToDictionary throws if two pages share a name.
    /// </summary>
    public static int Run(string[] switches) => new GameProgram
    {
        Scenes = Pages.ToDictionary(page => page.Name, page => (Action<Scene>)(scene => Build(scene, page.Build))),
        FirstScene = Pages[0].Name,
    }.Run(switches);

    static void Build(Scene scene, Action<Scene> page)
    {
        // The order of -1000 keeps the ground behind what the page adds, and the scale of 120
        // spreads the small plain picture far beyond the window.
        scene.Add("Ground", o =>
        {
            o.Order = -1000;
            o.LocalScale = new(120);
            o.Add<Sprite>(s => (s.Picture, s.Color) = (scene.Game.Pictures["kit/plain"], Kit.Sky));
        });
        page(scene);
        // The scene's name is the page's name, which is how the page finds its own place in the
        // list. The remainder leads from the last page back to the first: with 19 pages, index 18
        // gives 19 % 19 = 0. A name that isn't found gives -1 and so the first page as well.
        var next = Pages[(Array.FindIndex(Pages, p => p.Name == scene.Name) + 1) % Pages.Length].Name;
        scene.AddCanvas("Turning", canvas => canvas.AddRoundButton("Next", new(905, -485), "sun", "next", 80, () => scene.Game.Scenes.LoadOnly(next)));
    }

    // ---- figures

    /// <summary>All that the guide does, each over and over.</summary>
    static void GuidePage(Scene scene) =>
        Grid(scene, 4, ["Frontal", "Espera", "HablaLento", "HablaRapido", "Calla", "CelSuave", "CelFuerte", "Lateral", "LateralChoque", "PowerUpStar", "Salida", "Salida_Star"],
            (cell, state) => scene.Add("Guide", cell.Position / DrawList.PixelsPerUnit, o =>
            {
                // The guide is added to the scene and not to the cell, so the cell's place in
                // canvas pixels was divided by PixelsPerUnit to get a place in the world.
                o.AddGuide(.95f);
                o.Add(new Again { State = state });
            }));

    /// <summary>The three belong together, and to their landscape.</summary>
    static void TogetherPage(Scene scene)
    {
        scene.AddStage(3);
        scene.Add("Vubi", new(-4.5f, -.4f), o => o.AddGuide(1.3f));
        scene.Add("Vavoruv", new(-.3f, -2.9f), o => o.AddVavoruvPortrait(1.5f));
        scene.Add("Riri", new(3.6f, 1), o => o.AddRiri(1.5f));
    }

    /// <summary>
    /// The list mixes the states of two different figures, told apart by their ending. As on the
    /// guide's page, the figures stand in the world at the cell's place; here they are moved 1.6
    /// units down.
    /// </summary>
    static void VavoruvPage(Scene scene) => Grid(scene, 5,
        ["Idle_D", "Correr_D", "Saltar_D", "Aire_D", "Hablar_D", Vavoruv.Neutro, Vavoruv.Habla, Vavoruv.Alegre, Vavoruv.Triste, Vavoruv.Asombrado],
        (cell, state) => scene.Add("Vavoruv", cell.Position / DrawList.PixelsPerUnit - new Vector2(0, 1.6f), o =>
        {
            // Only the figure made by AddVavoruv is given the states that end in _D; the others go
            // to the portrait. A new name in the list has to keep to this ending.
            if (state.EndsWith("_D"))
                o.AddVavoruv(1.3f);
            else
                o.AddVavoruvPortrait(1.3f);
            o.Add(new Again { State = state });
        }));

    static void RiriPage(Scene scene) => Grid(scene, 3, ["Normal", "Sonriendo", "Sorprendido", "Vista", "Rayo", Riri.Good],
        (cell, state) => scene.Add("Riri", cell.Position / DrawList.PixelsPerUnit - new Vector2(0, .8f), o =>
        {
            o.AddRiri(1.4f);
            o.Add(new Again { State = state });
        }));

    /// <summary>
    /// Puts a figure under the object at the given scale. On a canvas the figure is also shifted so
    /// that the middle of its picture, and not its pivot, lies in the middle of the object.
    /// </summary>
    static void Figure(this SceneObject o, string file, float size) =>
        o.Add("Figure", figure =>
        {
            // The pattern always matches and only gives the picture a name. The pivot counts from
            // the upper left with y downwards, while the canvas has y upwards, hence the turned
            // sign. A picture of 200 x 100 with its pivot at (50, 80) gives (50 - 100, 50 - 80) =
            // (-50, -30), which at size 1.8 is (-90, -54).
            if (o.StandsOnCanvas && o.Game.Pictures[file] is var whole)
                figure.LocalPosition = new Vector2(whole.Pivot.X - whole.Size.X / 2, whole.Size.Y / 2 - whole.Pivot.Y) * size;
            figure.LocalScale = new(size);
            figure.AddFigure(file);
        });

    // ---- the kit

    static void ButtonsPage(Scene scene) => scene.AddCanvas("Buttons", canvas =>
    {
        var pictures = scene.Game.Pictures;
        for (var i = 0; i < Colors.Length; i++)
        {
            // Seven columns, 240 apart, run from -810 to 630, which leaves the right edge to the
            // Next button at 905.
            var x = -810 + i * 240;
            canvas.AddRoundButton(Colors[i], new(x, 380), Colors[i], "play", 200, () => { });
            // The pressed look is shown as a plain image, because a button would have it only
            // while somebody holds it down.
            canvas.AddImage("Down", new(x, 150), $"kit/button-{Colors[i]}#down", new(200));
            canvas.AddRoundButton("Off", new(x, -80), Colors[i], "play", 200, () => { }).Interactable = false;
        }
        foreach (var (name, x) in new[] { ("listen", -800f), ("talk", -550f), ("stop", -300f) })
            canvas.AddImage(name, new(x, -350), "kit/mic#" + name);
        canvas.AddSlider("Slider", new(100, -280), 420).Value = .6f;
        canvas.AddTextField("Field", new(100, -420), 420, "Tu nombre");
        canvas.AddWordButton("Words", new(600, -350), new(420, 130), "Página web", Kit.Sea, () => { });
    });

    static void PanelsPage(Scene scene) => scene.AddCanvas("Panels", canvas =>
    {
        canvas.AddImage("Paper", new(-470, 120), "kit/panel", new(800, 640));
        canvas.AddRibbon(new(-470, 430), "Mi cuaderno");
        canvas.AddCheeringGuide(new(-470, 100), 1.3f);
        canvas.AddImage("Board", new(470, 280), "kit/board-wide", new(860, 300)).Object.AddText("Sentence", default, new(720, 150), "¿Te gusta mi ñandú?", 80);
        canvas.AddImage("Square", new(130, -150), "kit/board", new(380, 380));
        // The places are moved by 120 below, so the tiles stand at -740, -500 and -260.
        foreach (var (letter, at) in new[] { ("m", -860f), ("a", -620f), ("g", -380f) })
            canvas.AddTile(letter, new(at + 120, -370), [letter], scale: .6f);
        canvas.AddHand(new(550, -200));
        canvas.AddRibbon(new(620, 40), "Música", "panel-title-sea");
        canvas.AddRibbon(new(560, -430), "Familia", "panel-title-grape");
    });

    static void LettersPage(Scene scene) => scene.AddCanvas("Letters", canvas =>
    {
        // Covers the whole view, so that the letters are judged on one plain color and not on the
        // ground.
        canvas.AddImage("Paper", default, "kit/plain", DrawList.ViewSize);
        canvas.AddText("Large", new(0, 300), new(1800, 440), "baúl ¿pg?", 400);
        canvas.AddText("Middle", new(0, -80), new(1800, 260), "aábcdeéfghiíjklmnñoópqrstuúüvwxyz ABCDEFGHIJKLMNÑOPQRSTUVWXYZ 0123456789 ¿? ¡! . , ; : - \" « » ( ) Il", 72);
        canvas.AddText("Small", new(0, -340), new(1800, 200),
            "El pingüino Benito quería volar, ¡y un día voló! «¿Adónde vas?», dijo la niña. Lulú lee; la lluvia cae. (1234567890)\nBoda, dedo, papá, queso, bodega, abdomen, Ilusión, lápiz.", 36);
        canvas.AddText("Smallest", new(0, -470), new(1800, 60), "El pingüino Benito quería volar, ¡y un día voló! «¿Adónde vas?», dijo la niña. Boda, dedo, papá, queso.", 24);
    });

    // ---- a page of many

    static string[] Files(Scene scene, string folder, string start = "") =>
        [.. Directory.GetFiles(Path.Combine(scene.Game.Content, "art", folder), start + "*.svg").Order().Select(path => $"{folder}/{Path.GetFileNameWithoutExtension(path)}")];

    /// <summary>Cells of equal size from the upper left, each with its name below.</summary>
    static void Grid(Scene scene, int columns, string[] names, Action<SceneObject, string> fill) => scene.AddCanvas("Page", canvas =>
    {
        // Rounds up, so a last row that is only partly filled gets its height too: 12 names in 5
        // columns give (12 + 4) / 5 = 3 rows. Without names there are no rows, but the loop below
        // then doesn't run either.
        var rows = (names.Length + columns - 1) / columns;
        var cell = new Vector2(1860f / columns, 1060f / rows);
        for (var i = 0; i < names.Length; i++)
        {
            // The middle of the cell, counted from the upper left corner at (-930, 530). With 12
            // names in 4 columns a cell is 465 x 353.3, and name 5 is in column 1 of row 1: x =
            // -930 + 465 * 1.5 = -232.5 and y = 530 - 353.3 * 1.5 = 0.
            var at = new Vector2(-930 + cell.X * (i % columns + .5f), 530 - cell.Y * (i / columns + .5f));
            // The room is 54 lower than the cell and sits 12 higher, which leaves a strip of 39 at
            // the bottom for the name. The content goes into a child of the room, so Picture and
            // Landscape can ask the parent for the size they may fill.
            canvas.AddRoom(names[i], at + new Vector2(0, 12), cell - new Vector2(24, 54)).Add("Shown", o => fill(o, names[i]));
            canvas.AddText("Name", at - new Vector2(0, cell.Y / 2 - 16), new(cell.X, 28), names[i].Split('/')[^1], 24);
        }
    });

    static void Picture(SceneObject cell, string name)
    {
        // Relies on being called with a child of a room, as Grid does: the parent must exist and
        // have a Rect.
        var (room, size) = (cell.Parent!.Get<Rect>().Size, cell.Game.Pictures[name].Size);
        // The smaller of the two ratios keeps the whole picture inside the room with its
        // proportions, and 1.2 limits how far a small one grows. In a room of 400 x 200, a picture
        // of 100 x 100 would allow min(4, 2) = 2, but is shown at 120 x 120.
        cell.AddImage("Picture", default, name, size * Math.Min(1.2f, Math.Min(room.X / size.X, room.Y / size.Y)));
    }

    /// <summary>All layers over each other, as a flight shows them.</summary>
    static void Landscape(SceneObject cell, string name)
    {
        var size = cell.Parent!.Get<Rect>().Size;
        // Takes the full width and makes the height fit 16:9, without asking whether the room is
        // that high. With three columns and two rows it is: 596 wide gives 335 high, and the room
        // has 476.
        size = size with { Y = size.X * 9 / 16 };
        foreach (var layer in (string[])["sky", "far", "mid", "near", "ground", "front"])
        {
            var picture = cell.Game.Pictures[$"landscapes/{name}/{layer}"];
            // Layers are drawn for a view 1080 high, so a layer of 540 takes half of the cell's
            // view.
            var height = picture.Size.Y / 1080 * size.Y;
            // Moves the layer so that its lower edge lies on the lower edge of the view, whatever
            // its height. At half height the shift is a quarter of the view downwards.
            cell.AddRoom(layer, new(0, (height - size.Y) / 2), new(size.X, height)).Add(new Part { Picture = picture });
        }
    }

    /// <summary>The left end of a picture that is wider than the screen.</summary>
    sealed class Part : Drawable
    {
        public required Picture Picture { get; init; }

        public override IEnumerable<Picture> Pictures => [Picture];

        protected override void Draw(DrawList list)
        {
            // Only the width is cut, and only if the picture is wider than the view; a narrower
            // one is shown whole.
            var shown = new Area(default, Picture.Size with { X = Math.Min(DrawList.ViewSize.X, Picture.Size.X) });
            // The cut piece is centered on the object and stretched to its Rect, each direction by
            // its own factor.
            list.Add(Picture, Color, shown, -shown.Size / 2, Object.Get<Rect>().Size / shown.Size);
        }
    }

    /// <summary>Begins a state anew every two seconds: what ends by itself can be looked at, too.</summary>
    sealed class Again : Component
    {
        /// <summary>
        /// Seconds until the state is played again. It begins at zero, so the first frame already
        /// plays it.
        /// </summary>
        float left;

        public required string State { get; init; }

        protected override void OnFrame()
        {
            if ((left -= Time.Delta) > 0)
                return;
            // The pause is 2.4 seconds of the game's time, counted from this frame; a state that
            // lasts longer is cut off by its own new beginning.
            left = 2.4f;
            Object.Get<Animator>().Play(State);
        }
    }
}
