using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Letters;
using Vubi.Runtime.Objects;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages.Chapters;

/// <summary>The page on which a chapter's text is read. It covers the level; Vavoruv looks on from his portrait.</summary>
static class PageKit
{
    static readonly Vector2 Size = new(1400, 800), TextSize = new(1180, 560), Place = new(180, -10);

    /// <summary>Over Vavoruv's portrait: what the words tell.</summary>
    static readonly Vector2 PicturePlace = new(-880, 165);

    static readonly AnimatorLayer Veil = new AnimatorLayer()
        .State(new Motion("Away", 1).Opacity("", Still(0)))
        .State(new Motion("Coming", .5f).Opacity("", Keys((0, 0), (.5f, 1))))
        .State(new Motion("There", 1).Opacity("", Still(1)))
        .State(new Motion("Leaving", .5f).Opacity("", Keys((0, 1), (.5f, 0))))
        .On("In", "Coming").Then("Coming", "There").On("Out", "Leaving").Then("Leaving", "Away");

    const string Comes = "Comes";

    /// <summary>Each text sends the last one away, and is there before its first word is heard.</summary>
    static readonly AnimatorLayer Box = new AnimatorLayer()
        .State(new Motion(Cover.Gone, 1).Opacity("Text", Still(0)))
        .State(new Motion("Coming", .45f).Event(0, Comes).Opacity("Text", Keys((.3f, 0), (.45f, 1))).Move("Text", y: Keys((.3f, -40), (.45f, 0))))
        .State(new Motion("Here", 1).Opacity("Text", Still(1)))
        .State(new Motion("Going", .15f).Opacity("Text", Keys((0, 1), (.15f, 0))))
        .On("In", "Coming").Then("Coming", "Here").On("Out", "Coming", "Going").On("Out", "Here", "Going").Then("Going", Cover.Gone).Elsewhere("Out");

    /// <summary>It comes when it is first enabled. While it is read it nods at each new part.</summary>
    static readonly AnimatorLayer Page = Nods(new AnimatorLayer()
        .State(new Motion("Entrance", .8f).Opacity("Moving", Keys((0, 0), (.1f, 1))).Move("Moving", y: Spring(-900, 0, .8f)).Turn("Moving", Spring(-16, 0, .8f)))
        .State(new Motion("There", 1).Opacity("Moving", Still(1)))
        .State(new Motion("Leaving", .6f).Opacity("Moving", Keys((.5f, 1), (.6f, 0))).Move("Moving", y: Keys((0, 0), (.12f, 24), (.6f, -950))))
        .State(new Motion("Gone", 1).Opacity("Moving", Still(0)))
        .Then("Entrance", "There").On("Intro", "Entrance").On("Salida", "Gone", "Gone").On("Salida", "Leaving", "Leaving").On("Salida", "Leaving").Then("Leaving", "Gone"));

    static AnimatorLayer Nods(AnimatorLayer page)
    {
        foreach (var trigger in (string[])["Titulo", "Parte1", "Parte2", "Entrada", "Final"])
            page.State(new Motion(trigger, .6f).Opacity("Moving", Still(1)).Scale("Moving", Keys((0, 1), (.15f, 1.035f), (.4f, .99f), (.6f, 1))))
                .On(trigger, trigger).Then(trigger, "There");
        return page;
    }

    /// <summary>The page comes nearer for the title, and for the second half once more.</summary>
    static readonly AnimatorLayer Zoom = new AnimatorLayer()
        .State("Far", new Motion("Far", 1))
        .State("Near", new Motion("Near", 1).Scale("", Still(1.025f)))
        .State("Nearer", new Motion("Nearer", 1).Scale("", Still(1.05f)))
        .On("1_Titulo", "Near", 1).On("2_Parte", "Nearer", 1).On("3_Final", "Far", 1);

    /// <param name="pictures">The folder with its cover, and a picture for each text.</param>
    public static void AddPage(this SceneObject canvas, ChapterDirector director, string pictures) => canvas.Add("Parrafos", all =>
    {
        all.Order = 30;
        all.Opacity = 0;
        all.AddImage("Veil", default, "kit/plain", DrawList.ViewSize).Color = Text.Ink.WithAlpha(.55f);
        director.canvasParrafos = all.Add<Animator>(a => a.Plan = [Veil]);
        all.Add("Zoom", Place, zoom =>
        {
            if (director is SoundManagerL36 last)
                last.parrafoAnimatorZoom = zoom.Add<Animator>(a => a.Plan = [Zoom]);
            zoom.Add("Page", page =>
            {
                page.Add("Moving", moving =>
                {
                    moving.Opacity = 0;
                    moving.AddImage("Paper", default, "kit/panel", Size);
                    var cover = moving.AddImage("Cover", default, pictures + "/cover").Object;
                    AddText(moving, director, pictures);
                    cover.Add(new Cover { Texts = director.cuadroTexto });
                });
                director.parrafoAnimator = page.Add<Animator>(a => (a.Plan, a.Enabled) = ([Page], false));
            });
        });
        AddPortrait(all, director);
    });

    /// <summary>Vavoruv's portrait beside the page.</summary>
    static void AddPortrait(SceneObject all, ChapterDirector director) =>
        director.vavoruvAnimatorHUD = all.Add("Portrait", new Vector2(-745, -420)).AddVavoruvPortrait(1.5f);

    static void AddText(SceneObject page, ChapterDirector director, string pictures)
    {
        var boxes = new List<Animator>();
        var words = 0;
        foreach (var box in director.text.Boxes)
        {
            var written = string.Join('\n', box.Breaths.Select(breath => breath.Text));
            // the words are parted by single blanks and line ends
            int[] wordOf = [.. written.Select(sign => sign is ' ' or '\n' ? words++ : words)];
            words++;
            var place = page.Add($"Box{boxes.Count}");
            var text = place.AddText("Text", default, TextSize, written);
            text.Style = new TextStyle(boxes.Count == 0 ? 130 : 100, Bold: true);
            text.LookOf = letter => Look(director, wordOf[letter]);
            if (boxes.Count > 0)
                text.Object.AddImage("Picture", PicturePlace, $"{pictures}/text{boxes.Count}", new(300)).Object.LocalRotation = boxes.Count % 2 * 6 - 3;
            var last = boxes.LastOrDefault();
            boxes.Add(place.Add<Animator>(a => a.Plan = [Box]));
            boxes[^1].Bind(Comes, () => last?.Fire("Out"));
        }
        director.cuadroTexto = [.. boxes];
        director.oracion1 = new Color[words];
        director.ResetColorLetras();
    }

    /// <summary>As on the boards of the lessons: what is lit has a rim, and what is being read stands out.</summary>
    static LetterLook Look(ChapterDirector director, int word)
    {
        var color = director.oracion1[word];
        return new(color, Text.Ink.WithAlpha(color == director.c2 ? 0 : 1), word == director.Lit ? 1.12f : 1);
    }
}
