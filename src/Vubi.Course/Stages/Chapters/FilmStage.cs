using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages.Chapters;

/// <summary>
/// A film in a picture book's frame, and the words to tell it in: pictures of a few seconds, who comes into them, and what is
/// said. Within a picture, times count from its beginning.
/// </summary>
public abstract class FilmStage
{
    /// <summary>Where the walkers' feet are.</summary>
    protected const float Floor = -3.2f;

    /// <summary>A page turns: the picture is covered for a moment.</summary>
    static readonly AnimatorLayer Turning = new AnimatorLayer()
        .State(new Motion("Clear", 1).Opacity("", Still(0)))
        .State(new Motion("Cut", Cover * 2).Opacity("", Keys((0, 0), (Cover * .8f, 1), (Cover * 1.2f, 1), (Cover * 2, 0))));

    const float Cover = .25f;

    /// <summary>
    /// Seconds from a picture's making to its beginning, in which its landscape is drawn. All landscapes at once would fill
    /// the memory of a small machine.
    /// </summary>
    const float Ahead = 2.5f;

    readonly Scene scene;
    readonly Film film;
    readonly Animator cover;
    readonly SoundSource voice, effects;
    readonly Queue<Clip> lines;

    SceneObject? picture;
    float begin;
    int depth;

    /// <param name="activity">Its lines are the "film" of this file in content/lines.</param>
    protected FilmStage(Scene scene, string activity, string music)
    {
        this.scene = scene;
        var volumes = Volumes.Of(scene.Game);
        film = scene.Add("Film").Add<Film>();
        (voice, effects) = (film.Object.AddSource("Voice", volumes.Voice), film.Object.AddSource("Effects", volumes.Effects));
        effects.Volume = .6f;
        lines = new(scene.Game.Record(activity, "film", 1));
        var (sound, levels) = (scene.AddMusic(music, .22f), scene.AddLevels());
        film.Object.Add(new VideoVavoruv { levelmanager = levels });
        var canvas = scene.AddCanvas("Canvas");
        var page = canvas.AddImage("Page", default, "kit/plain", DrawList.ViewSize);
        (page.Color, page.CatchesTouches) = (Kit.Paper, false);
        cover = page.Object.Add<Animator>(a => a.Plan = [Turning]);
        canvas.AddImage("Frame", default, "kit/book-frame").CatchesTouches = false;
        canvas.AddPause(levels, 6, voice, effects, sound);
    }

    /// <summary>Where the next picture begins.</summary>
    protected float End { get; private set; }

    /// <summary>The ground of the picture that is being made. It passes where somebody walks.</summary>
    protected SceneObject Ground { get; private set; } = null!;

    /// <summary>The next picture. Within it, times count from its beginning.</summary>
    /// <param name="pace">How fast the ground passes, where somebody walks.</param>
    protected void Picture(float seconds, ChapterPlace place, Action build, float pace = 0)
    {
        var from = End;
        End += seconds;
        if (from == 0)
            Make();
        else
            film.At(from - Ahead, Make);

        void Make()
        {
            var last = picture;
            (begin, depth) = (from, 0);
            if (last is not null)
            {
                At(-Cover, () =>
                {
                    cover.Play("Cut");
                    Sound("page");
                });
                At(0, () => last.Destroy());
            }
            scene.Add("Picture", next =>
            {
                picture = next;
                At(0, () => next.SetActive(true));
                AddPlace(place, pace);
                build();
                next.SetActive(last is null);
            });
            if (last is not null)
                scene.Game.Scenes.PrepareSoon?.Invoke(picture!);
        }
    }

    void AddPlace(ChapterPlace place, float pace)
    {
        // each picture shows another part of the place
        var (passing, elsewhere) = (new Motion("Passing", 60), begin * 2.3f);
        picture!.Order = -10000;
        var (daylight, passed) = (place.AddSky(picture), begin / VideoVavoruv.Seconds);
        daylight.Passed = () => passed;
        foreach (var (name, speed) in (ValueTuple<string, float>[])[("far", .12f), ("mid", .3f), ("near", .6f), ("floor", 1)])
        {
            picture.Add(name, new(0, -5), layer =>
            {
                layer.Order = NextDepth;
                daylight.Country.Add(layer.Add(new Backdrop { Picture = scene.Game.Pictures[$"chapters/{place.Art}/{name}"] }));
            });
            passing.Move(name, t => -(t * pace + elsewhere) * speed);
        }
        Ground = picture.Add("ground", o => o.Order = NextDepth);
        passing.Move("ground", t => -t * pace);
        picture.Add<Animator>(a => a.Plan = [new AnimatorLayer().State(passing)]);
    }

    protected void At(float seconds, Action happens) => film.At(begin + seconds, happens);

    /// <summary>The next line. Whoever says it begins to talk, and stops when it is said.</summary>
    protected void Say(float at, Action? talk = null, Action? stop = null)
    {
        var line = lines.Dequeue();
        At(at, () => voice.Play(line));
        if (talk is not null)
            At(at, talk);
        if (stop is not null)
            At(at + line.Length, stop);
    }

    /// <summary>A place for somebody, in front of all before, that passes through points at their seconds.</summary>
    protected SceneObject Actor(params (float At, float X, float Y)[] way)
    {
        var path = new Motion("Way", way[^1].At)
            .Move("", Keys([.. way.Select(point => (point.At, point.X))]), Keys([.. way.Select(point => (point.At, point.Y))]));
        var place = picture!.Add("Way", o => o.Order = NextDepth);
        place.Add<Animator>(a => a.Plan = [new AnimatorLayer().State(path)]);
        return place.Add("Actor");
    }

    /// <summary>Figures have many parts, so each stands well before the next.</summary>
    int NextDepth => depth += 100;

    /// <summary>Stands on the ground, and passes with it.</summary>
    protected void Thing(string name, float x, float size, AnimatorLayer moves) =>
        Put(Ground.Add("Thing", new Vector2(x, Floor)), name, size, moves);

    /// <summary>A drawing from "chapters" on its place.</summary>
    protected static SceneObject Put(SceneObject place, string name, float size, AnimatorLayer moves)
    {
        place.LocalScale = new(size);
        return place.Add("Thing", o =>
        {
            o.Add<Sprite>(s => s.Picture = o.Game.Pictures["chapters/" + name]);
            o.Add<Animator>(a => a.Plan = [moves]);
        });
    }

    protected void Sound(string name) => effects.Play(scene.Game.Sounds["effects/" + name]);
}
