/*
 * Builds the map of one book: the landscape, six lesson buttons along the path, a back button and
 * the panels that open over them. The state lives in a BookMap, whose fields Build and its helpers
 * fill; the arrays in it run in parallel, so index i means the same lesson in each. Everything is
 * first drawn as if only the first lesson were open. Lessons are numbered through all books, six
 * to a book, and those beyond CourseTexts.Lessons get a star instead of a number and a panel
 * without activities.
 */
using System.Globalization;
using System.Numerics;
using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>A book's country from above, with its six lessons along a path.</summary>
public static class MapStage
{
    /// <summary>
    /// The side of a lesson's button.
    /// </summary>
    const float LessonSize = 190;

    /// <summary>Where the lessons stand if the drawing doesn't say it.</summary>
    const string Stations = "270,760 540,560 810,760 1080,560 1350,760 1620,560";

    /// <summary>As somebody does who is asleep and is nudged.</summary>
    static readonly AnimatorLayer Sleep = new AnimatorLayer().State(new Motion("Sleep", 0))
        .State(new Motion("Stir", .7f)
            .Move("", Keys((0, 0), (.1f, -12), (.28f, 10), (.46f, -5), (.7f, 0)))
            .Turn("", Keys((0, 0), (.1f, 10), (.28f, -8), (.46f, 4), (.7f, 0))));

    public static void Build(Scene scene, int book)
    {
        var landscape = Landscapes.Of(book);
        var picture = $"landscapes/{landscape}/map";
        scene.AddView(picture);
        var table = scene.AddLevels();
        var canvas = scene.AddCanvas("CanvasLecciones");
        scene.Add("Map", o =>
        {
            var map = NewMap(o, book);
            map._LevelManager = table;
            map.canvasLecciones = canvas;
            map.musicSource = o.Add<SoundSource>(s => (s.Loop, s.Volume, s.Group) = (true, .3f, Volumes.Of(scene.Game).Music));
            map.efxSource = o.Add<SoundSource>(s => s.Group = Volumes.Of(scene.Game).Effects);
            (map.musicClip, map.star) = (scene.Game.Sounds["music/" + landscape], scene.Game.Sounds["effects/win"]);
            // A note in the drawing wins over Stations. It needs at least six points, since
            // AddLessons reads stations[0] to stations[5], with exactly one space between them: a
            // second space yields an empty entry, which Place can't parse.
            AddLessons(canvas, map, [.. (scene.Game.Pictures.Note(picture, "data-stations") ?? Stations).Split(' ').Select(Place)]);
            map.buttonBack = canvas.AddRoundButton("Back", new(-850, 430), "sky", "back", 160, table.BackLesson1Map).Object;
            map.BackPointer = map.buttonBack.AddHand(new(50, -50));
            AddPanels(canvas, map);
        });
    }

    /// <summary>
    /// Any number outside 1 to 5 gets the map of book 6.
    /// </summary>
    static BookMap NewMap(SceneObject o, int book) => book switch
    {
        1 => o.Add<MapManager_Book1>(),
        2 => o.Add<MapManager_Book2>(),
        3 => o.Add<MapManager_Book3>(),
        4 => o.Add<MapManager_Book4>(),
        5 => o.Add<MapManager_Book5>(),
        _ => o.Add<MapManager_Book6>(),
    };

    /// <summary>The drawing counts from its upper left corner.</summary>
    static Vector2 Place(string station)
    {
        // Moves the origin to the middle of a 1920 by 1080 picture and turns y upwards: "270,760"
        // becomes (-690, -220). The invariant culture keeps the point as decimal sign whatever the
        // device's language.
        var at = station.Split(',');
        return new(float.Parse(at[0], CultureInfo.InvariantCulture) - 960, 540 - float.Parse(at[1], CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Expects LessonOperations and Stars of the map to hold six entries already; the other arrays
    /// are made here.
    /// </summary>
    static void AddLessons(SceneObject canvas, BookMap map, Vector2[] stations)
    {
        var pictures = canvas.Game.Pictures;
        ButtonLook Look(string part) => new(pictures["shell/map-lesson#" + part], pictures["shell/map-lesson#" + part], pictures["shell/map-lesson#closed"]);
        (map.NextLook, map.DoneLook) = (Look("today"), Look("done"));
        (map.StarWon, map.StarToWin) = (pictures["kit/star"], pictures["kit/star-empty"]);
        (map.baseImage, map.buttonLecciones, map.Pointers) = (new SceneObject[6], new SceneObject[6], new SceneObject[6]);
        for (var i = 0; i < 6; i++)
        {
            var at = stations[i];
            var first = i == 0;
            map.baseImage[i] = canvas.AddImage("Rays", at, "shell/map-rays").Object;
            map.baseImage[i].Opacity = 0;
            map.baseImage[i].Add<Rotate>(r => (r.z, r.Enabled) = (12, first));
            // The number through all books: in book 2 the fourth button, i = 3, is lesson 6 * 1 +
            // 3 + 1 = 10.
            var lesson = 6 * (map.Book - 1) + i + 1;
            var button = canvas.AddPictureButton($"Lesson{lesson}", at, new(LessonSize), "shell/map-lesson#open", map.LessonOperations[i]);
            (button.Look, button.Interactable) = (Look("open"), first);
            map.buttonLecciones[i] = button.Object;
            // The hopping is made ready but switched off. This stands before AnswersWhileClosed,
            // which adds a second Animator to the same object, so that Get finds the hopping one.
            button.Object.Hops().Get<Animator>().Enabled = false;
            AnswersWhileClosed(button);
            if (lesson <= CourseTexts.Lessons)
                button.Object.AddText("Number", new(0, 4), new(110, 110), $"{lesson}", 84).Style = new(84, Bold: true);
            else
                button.Icon = button.Object.AddImage("Chapter", default, "kit/star-chapter", new(116));
            // Three stars under an arch: x is -66, 0 and 66, and the middle one sits 20 higher. At
            // first only the first star of the first lesson is visible.
            for (var star = 0; star < 3; star++)
            {
                var shown = button.Object.AddImage("Star", new(-66 + 66 * star, star == 1 ? 118 : 98), "kit/star-empty", new(78));
                shown.Object.Twinkles();
                shown.Visible = first && star == 0;
                map.Stars[i][star] = shown;
            }
            map.Pointers[i] = AddPointer(canvas, at, stations);
            map.Pointers[i].SetActive(first);
        }
        // The hands go to the end of the canvas only after the loop, because each later lesson is
        // added after the hands of the earlier ones and would otherwise cover them.
        map.FlechaLevel = map.Pointers[0];
        foreach (var hand in map.Pointers)
            hand.SiblingIndex = int.MaxValue;
    }

    /// <summary>A closed lesson stirs under the finger and sleeps on: a child who can't read sees that nothing is broken.</summary>
    static void AnswersWhileClosed(Button lesson)
    {
        var game = lesson.Game;
        var sleeper = lesson.Object.Add<Animator>(a => a.Plan = [Sleep]);
        lesson.Object.Add<Control>().Pressed += _ =>
        {
            // Asked at each press, not when the button is built, so the same handler falls silent
            // once the lesson is opened.
            if (lesson.Interactable)
                return;
            sleeper.Play("Stir");
            game.Voices.PlayOnce(lesson, game.Sounds["effects/error-soft"], .5f, Volumes.Of(game).Effects);
        };
    }

    /// <summary>A hand from below: from the right, or from the left where it would lie on another lesson's stars.</summary>
    static SceneObject AddPointer(SceneObject canvas, Vector2 at, Vector2[] stations)
    {
        // Compares where the hand would lie with the middle of every lesson's stars. The lesson
        // itself can't trigger this, for its own stars are about 274 away. With the default
        // stations the second lesson's hand is about 179 from the third's stars, so it stays on
        // the right.
        var hidesStars = stations.Any(other => Vector2.Distance(other + new Vector2(0, 110), at + new Vector2(100, -145)) < 150);
        // The left hand is mirrored through its parent, and that parent is returned, so showing or
        // hiding it takes the hand along.
        return hidesStars
            ? canvas.Add("Pointer", at + new Vector2(-60, -50), side => side.AddHand(default).Parent!.LocalScale = new(-1, 1))
            : canvas.AddHand(Kit.HandInSight(at + new Vector2(60, -50)));
    }

    static void AddPanels(SceneObject canvas, BookMap map)
    {
        // Closing a panel also brings the back button into view again, so each panel that can
        // cover it should close through here.
        void Close(SceneObject panel)
        {
            panel.SetActive(false);
            map.buttonBack.SetActive(true);
        }

        // The button's action reads map.panelMuyBien when it is pressed, not while the sheet is
        // built, when the field isn't set yet. The same holds for panelFinish below.
        map.panelMuyBien = canvas.AddPanel("panelMuyBien", new(1000, 700), "¡Muy bien!", sheet =>
        {
            sheet.Speaks("panels", "day");
            sheet.AddImage("Star", new(-340, 60), "kit/star", new(200)).Object.Hops();
            sheet.AddImage("Star", new(340, 60), "kit/star", new(200)).Object.Hops();
            sheet.AddCheeringGuide(new(0, 50), 1.5f);
            sheet.AddRoundButton("MuyBienClose", new(0, -250), "leaf", "next", 190, () => Close(map.panelMuyBien)).Object.Hops();
        });
        map.panelFinish = canvas.AddPanel("panelFinish", new(1000, 760), "¡Libro terminado!", sheet =>
        {
            sheet.Speaks("panels", "book");
            sheet.AddImage("Book", new(0, 70), $"shell/book{map.Book}");
            sheet.AddImage("Star", new(-320, 90), "kit/star", new(220));
            sheet.AddImage("Star", new(320, 90), "kit/star", new(220));
            sheet.AddRoundButton("FinishClose", new(0, -280), "leaf", "next", 190, () => Close(map.panelFinish)).Object.Hops();
        });
        // One panel for each lesson in the order of buttonLecciones, so that both share an index:
        // book 3 gives lessons 13 to 18.
        map.Sublecciones = [.. Enumerable.Range(6 * (map.Book - 1) + 1, 6).Select(lesson => AddParts(canvas, map, lesson, Close))];
    }

    /// <summary>The nine activities of a finished lesson, to be played again: a row for each day.</summary>
    static SceneObject AddParts(SceneObject canvas, BookMap map, int lesson, Action<SceneObject> close)
    {
        // Picked by activity - 1, so both lists need an entry for each of the three activities.
        string[] icons = ["book", "fly", "microphone"], colors = ["sea", "leaf", "coral"];
        var size = new Vector2(1120, 880);
        SceneObject panel = null!;
        return panel = canvas.AddPanel($"Sublecciones{lesson}", size, $"Lección {lesson}", sheet =>
        {
            // A lesson without texts still gets its panel, with just a title and a close button,
            // so that the list keeps six entries.
            if (lesson <= CourseTexts.Lessons)
                for (var day = 1; day <= 3; day++)
                {
                    // The rows lie at 210, -30 and -270. Each begins with as many stars as its
                    // day, centred on x = -400: for day 3 at -442, -400 and -358.
                    var y = 450 - 240 * day;
                    for (var star = 0; star < day; star++)
                        sheet.AddImage("Day", new(-400 + 42 * (star - (day - 1) / 2f), y), "kit/star", new(80));
                    for (var activity = 1; activity <= 3; activity++)
                    {
                        // Declared inside the loop, so each button's action keeps the name of its
                        // own scene.
                        var scene = new LessonScene(lesson, day, activity).Name;
                        sheet.AddRoundButton(scene, new(-400 + 240 * activity, y), colors[activity - 1], icons[activity - 1], 210,
                            () => map._LevelManager.ALoadLevel(scene));
                    }
                }
            // The action reads panel only when pressed; by then AddPanel has returned and the
            // variable is set.
            sheet.AddClose(size, () => close(panel));
        }, "panel-title-sea");
    }
}
