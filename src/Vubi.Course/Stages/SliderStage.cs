using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Lessons;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Scenes;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>Days 2 and 3, activity 3: a board for each word or sentence, and the slider that uncovers it.</summary>
public static class SliderStage
{
    static readonly Vector2 BoardPlace = new(280, 100), Board = new(1310, 546);

    /// <summary>From the board's middle down to the slider.</summary>
    const float SliderBelow = 363;

    /// <summary>The way of the knob: a short word isn't over at once, and a sentence takes all the room.</summary>
    const float LeastWay = 620, SentenceWay = 1100;

    /// <summary>The letters come one by one, even to a finger that taps at the end.</summary>
    const float Crossing = .8f;

    public static void Build(Scene scene, LessonScene place)
    {
        var director = Directors.Of<SliderDirector>(place);
        var texts = CourseBook.Of(scene.Game).Texts;
        var (activity, toRead) = place.Day == 2 ? ("word-slider", texts.Words(place.Lesson)) : ("sentence-slider", texts.Sentences(place.Lesson));
        DayEndStage.Build(scene, place, director, activity, canvas =>
        {
            var magic = canvas.AddMagic(BoardPlace);
            director.oraciones = [.. toRead.OrderBy(text => text.Turn).Select(text => canvas.AddSlider(text, magic))];
            if (director is SoundManagerL1D2R3)
                canvas.AddTutorials(4);
            return director.oraciones.Length;
        });
    }

    static SliderController AddSlider(this SceneObject canvas, TimedText text, ParticleSystem magic)
    {
        var board = canvas.AddReadingBoard($"Oracion{text.Number}", BoardPlace, Board, text.Text, 345);
        // a word's letters appear right above the finger
        var way = text.Text.Words.Count > 1 ? SentenceWay : Math.Max(board.Letters.Extent.Size.X, LeastWay);
        SliderController controller = null!;
        board.Letters.Object.Parent!.Add("Slider", new Vector2(0, -SliderBelow), room =>
        {
            room.Add<Rect>(r => r.Size = new(way, 200));
            room.AddImage("Track", default, "kit/scroll-track", new(way + 80, 80));
            var fill = room.AddImage("Fill", default, "kit/slider-fill", new(way + 60, 76));
            var knob = room.AddImage("Knob", default, "kit/scroll-knob", new(190)).Object;
            var hand = knob.Add("Hand", o =>
            {
                o.Add("Moving", moving =>
                {
                    moving.AddImage("Knob", default, "kit/scroll-knob", new(190)).CatchesTouches = false;
                    moving.AddImage("Finger", new(52, -104), "kit/pointer-hand").CatchesTouches = false;
                });
                o.Add<Animator>(a => a.Plan = [new AnimatorLayer().State(Pull(() => way / 2 - knob.LocalPosition.X))]);
            });
            var slider = room.Add<Slider>(s => (s.Knob, s.Fill, s.Crossing) = (knob, fill, Crossing));
            controller = room.Add(new SliderController { Board = board, Slider = slider, Hand = hand, Thresholds = text.Slider, magic = magic });
        });
        return controller;
    }

    /// <summary>The knob swells: take me. Then a shadow of it goes to the right with a hand, at most to the end.</summary>
    static Motion Pull(Func<float> left)
    {
        var along = Keys((.6f, 0), (1.8f, 360));
        return new Motion("Pull", 2.6f, loop: true)
            .Scale("Moving", Keys((0, 1), (.25f, 1.18f), (.5f, 1)))
            .Move("Finger", y: Keys((0, -60), (.5f, 0))).Opacity("Finger", Keys((0, 0), (.25f, 1)))
            .Move("Moving", t => Math.Min(along(t), left())).Opacity("Moving", Keys((.6f, 1), (.9f, .75f), (1.8f, .75f), (2.2f, 0)));
    }
}
