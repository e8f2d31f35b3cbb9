/*
 * Tells a film as a row of pictures, which Tell sets up in the order of the story. Each Picture
 * gets a length in seconds, a place and an action that puts up its actors and, through At and Say,
 * books what they do; the times count from the picture's own beginning. Friends, Reader, Leaf and
 * Strike put up what several pictures share and are called from within such an action. Ways and
 * poses are given apart, so their times have to be kept in agreement by hand.
 */
using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Scenes;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages.Chapters;

/// <summary>The story before the chapters: who Vavoruv is, how his book lost its leaves, and why he needs the child.</summary>
public sealed class StoryStage : FilmStage
{
    /// <summary>
    /// Breathing: the width swings between .988 and 1.012 and the height, shifted against it,
    /// between .975 and 1.025. A swing takes 2.4 s like the motion itself, so the loop closes
    /// without a jerk; change both together.
    /// </summary>
    static readonly AnimatorLayer Calm = new AnimatorLayer().State(new Motion("Calm", 2.4f, loop: true)
        .Scale("", Swing(.012f, 2.4f, 1), Swing(.025f, 2.4f, 1, .5f)));

    /// <summary>Two hops and a rest.</summary>
    static readonly AnimatorLayer Merry = new AnimatorLayer().State(new Motion("Merry", 1.6f, loop: true)
        .Move("", y: Keys((0, 0), (.2f, .45f), (.4f, 0), (.5f, 0), (.68f, .3f), (.86f, 0)))
        .Scale("", Keys((0, 1.1f), (.12f, .95f), (.4f, 1.08f), (.6f, .97f), (.88f, 1.07f), (1.1f, 1)),
            Keys((0, .88f), (.12f, 1.07f), (.4f, .9f), (.6f, 1.05f), (.88f, .92f), (1.1f, 1))));

    static readonly AnimatorLayer Sad = new AnimatorLayer().State(new Motion("Sad", 3, loop: true)
        .Scale("", Swing(.01f, 3, 1.04f), Swing(.02f, 3, .9f)));

    /// <summary>
    /// The page's width runs from 1 through 0 to -1, which turns it over into its mirror image. It
    /// is shown only for these .7 s of every 3.2 s.
    /// </summary>
    static readonly AnimatorLayer Reading = new AnimatorLayer().State(new Motion("Reading", 3.2f, loop: true)
        .Scale("page-turn", Keys((0, 1), (.7f, -1))).Show("page-turn", (0, .7f)));

    static readonly AnimatorLayer Flutter = new AnimatorLayer().State(new Motion("Flutter", 1.3f, loop: true)
        .Turn("", Swing(24, 1.3f)).Scale("", y: Swing(.12f, .65f, .95f)));

    static readonly AnimatorLayer Flash = new AnimatorLayer().State(new Motion("Flash", .5f).Opacity("", Keys((0, .7f), (.5f, 0))));

    static readonly ParticleStyle Sparks = new()
    {
        Pictures = ["flight/sparkle", "flight/magic"], Colors = [Kit.Sun, Color.White], Burst = 22, Life = (.5f, 1.1f), Speed = (2, 7), Size = (.5f, 1.2f),
    };

    StoryStage(Scene scene) : base(scene, "story", "breeze") { }

    public static void Build(Scene scene) => new StoryStage(scene).Tell();

    void Tell()
    {
        Picture(6, ChapterPlace.Wood, () =>
        {
            // Each point is seconds, x and y. The guide comes from the left and arrives at 1.6 s;
            // the turn to the front at 1.5 s and the speech at 1.8 s are timed to that.
            var vubi = Actor((0, -12, 2), (1.6f, 0, .2f)).AddGuide(2);
            At(0, vubi.lateral);
            At(1.5f, vubi.frontal);
            Say(1.8f, vubi.hablaRapido, vubi.frontal);
        });

        Picture(7, ChapterPlace.Wood, () =>
        {
            var vavoruv = Actor((0, -11, Floor), (2.5f, -1, Floor), (7, .5f, Floor)).AddVavoruv(1.3f);
            At(0, () => vavoruv.Play("Correr_D"));
            Thing("wood/snail", 7, 1.2f, Calm);
            Thing("wood/owl", 13, 1.2f, Merry);
            Thing("wood/sign", 19, 1.4f, Calm);
            Say(.8f);
        }, pace: 3);

        Picture(6, ChapterPlace.Wood, () =>
        {
            Friends(Merry);
            Reader(Vavoruv.Habla);
            Say(.4f);
        });

        Picture(5.5f, ChapterPlace.Storm, () =>
        {
            var riri = Actor((0, 4, 8), (1.6f, 1.5f, .4f), (5.5f, .6f, .1f)).AddRiri(2);
            At(3, () => riri.Play("Normal", .1f));
            Say(.4f);
        }, pace: .4f);

        Picture(4.2f, ChapterPlace.Storm, () =>
        {
            var riri = Actor((0, 0, -.6f)).AddRiri(2.8f);
            At(0, () => riri.Play("Sonriendo"));
            Say(.3f);
        }, pace: .4f);

        Picture(6.5f, ChapterPlace.Wood, () =>
        {
            var riri = Actor((0, 0, 3)).AddRiri(.9f);
            Friends(Calm);
            var (vavoruv, book) = Reader(Vavoruv.Neutro);
            At(0, () => riri.Play("Rayo"));
            At(1.3f, () => riri.Play("Sonriendo", .2f));
            // The bolt falls for .2 s and lands at .85 s, when the book is emptied, Vavoruv is
            // startled and the first leaf flies up. Move one of these times and the others have to
            // follow.
            Strike(.65f, new(0, 2), new(0, Floor + 1));
            At(.85f, () =>
            {
                vavoruv.Fire(Vavoruv.Asombrado);
                Empty(book);
            });
            for (var i = 0; i < 8; i++)
            {
                // Even leaves go left and odd ones right, each .5 higher than the one before. For
                // i = 3, side is 1 and high is 2.7, so the leaf passes (3.2, 1.7) and (5.2, 2.7)
                // and ends at (12, 5.2).
                var (side, high) = (i % 2 * 2 - 1, 1.2f + i * .5f);
                Leaf(.85f + i * .1f, 1.1f, (0, 0, Floor + 1.2f), (1, side * (2 + i * .4f), high - 1), (2.8f, side * (4 + i * .4f), high), (5, side * 12, high + 2.5f));
            }
            Say(.3f);
        });

        Picture(4.5f, ChapterPlace.Wood, () =>
        {
            Thing("wood/flowers", -5.5f, 1.5f, Calm);
            Thing("wood/mushroom", 6, 1.6f, Calm);
            Leaf(0, 1.6f, (0, -5, 5), (.7f, -2, 2), (1.4f, 3, 0), (2, 1, Floor + .3f));
            // Waits high up and drops at the same x where the leaf has come down at 2 s, so it
            // lands on it at 2.3 s.
            Put(Actor((0, 1, 8), (1.7f, 1, 8), (2.3f, 1, Floor + .15f)), "wood/frog", 2, Calm);
            Say(.3f);
        });

        Picture(4, ChapterPlace.Storm, () =>
        {
            Thing("storm/flag", 1.6f, 1.8f, Calm);
            Thing("storm/goat", -3, 1.7f, Calm);
            Leaf(0, 1.6f, (0, 7, 5), (1, 4, 3), (1.8f, 1.6f, .8f), (2.5f, 2.5f, -.2f));
            At(2, () => Sound("thunder-soft"));
            Say(.3f);
        });

        Picture(4, ChapterPlace.Night, () =>
        {
            Thing("night/reeds", -5.5f, 1.6f, Calm);
            Thing("night/owl", 4.8f, 1.6f, Calm);
            Put(Actor((0, -3, 0), (4, 1, .6f)), "night/fireflies", 1.6f, Merry);
            Leaf(0, 1.6f, (0, -7, 4), (1.2f, -3, 2.4f), (2.2f, 1.4f, .6f), (3.2f, 0, Floor + .5f));
            Say(.3f);
        });

        Picture(6, ChapterPlace.Wood, () =>
        {
            Friends(Sad);
            Empty(Reader(Vavoruv.Triste).Book);
            Say(.4f);
        });

        Picture(6, ChapterPlace.Wood, () =>
        {
            var vavoruv = Actor((0, 0, -5.4f)).AddVavoruvPortrait(3.4f);
            // The first action goes with the beginning of the speech and the second with its end,
            // so that he does not go on talking into the silence.
            Say(.4f, () => vavoruv.Fire(Vavoruv.Habla), () => vavoruv.Fire(Vavoruv.Neutro));
        });

        Picture(5, ChapterPlace.Wood, () =>
        {
            var vavoruv = Actor((0, -3.4f, Floor)).AddVavoruvPortrait(1.9f);
            var vubi = Actor((0, 12, 2), (1, 2.8f, -.2f)).AddGuide(1.9f);
            At(0, vubi.frontal);
            Say(.6f, vubi.hablaRapido, vubi.celSuave);
            At(1.5f, () => vavoruv.Fire(Vavoruv.Alegre));
        });

        Picture(8, ChapterPlace.Wood, () =>
        {
            // Has to equal the pace given to Picture below, since it works out where on the moving
            // ground a thing must stand to meet him at a given second.
            const float pace = 4.5f, x = -2;
            var vavoruv = Actor((0, -11, Floor), (1.2f, x, Floor), (1.6f, x, Floor), (2.1f, x, Floor + 2.4f), (2.6f, x, Floor),
                (3.6f, x, Floor), (4.1f, x, Floor + 2.4f), (4.6f, x, Floor)).AddVavoruv(1.1f);
            At(0, () => vavoruv.Play("Correr_D"));
            // The same seconds as in his way above: he leaves the ground at jump, is highest half
            // a second later and lands after a whole one.
            foreach (var jump in (float[])[1.6f, 3.6f])
            {
                At(jump, () => vavoruv.Play("Saltar_D"));
                At(jump + 1, () => vavoruv.Play("Correr_D"));
                // The ground slides back by pace units a second. For the jump at 1.6 s the leaf
                // stands 2.1 * 4.5 = 9.45 further on, so at 2.1 s, when he is highest, it is just
                // .4 in front of him.
                var leaf = Put(Ground.Add("Leaf", new Vector2(x + .4f + (jump + .5f) * pace, Floor + 3.6f)), "leaf", 1.2f, Calm);
                Put(Ground.Add("Step", new Vector2(x + (jump + .5f) * pace, Floor)), "wood/mushroom", 1.3f, Calm);
                At(jump + .5f, () =>
                {
                    leaf.SetActive(false);
                    Sound("pickup1");
                });
            }
            var riri = Actor((0, 12, 3), (4, 12, 3), (5, x + .4f, 3), (8, x + 1, 3.2f)).AddRiri(1.1f);
            At(5, () => riri.Play("Rayo"));
            Strike(5.6f, new(x, 2), new(x, Floor + 2.2f));
            Say(.4f);
        }, pace: 4.5f);

        Picture(6, ChapterPlace.Night, () =>
        {
            Reader(Vavoruv.Habla);
            Thing("night/lantern#on", -3.8f, 1.05f, Calm);
            Thing("night/frog", 3.9f, 1.4f, Merry);
            Actor((0, 7, 6), (2, 5.4f, .8f)).AddRiri(1.2f);
            Say(.4f);
        });

        // the clouds that come after it find everybody still hopping
        Picture(VideoVavoruv.Seconds + 2 - End, ChapterPlace.Wood, () =>
        {
            var vavoruv = Actor((0, 0, Floor)).AddVavoruvPortrait(1.9f);
            var vubi = Actor((0, -4.6f, 0)).AddGuide(1.6f);
            Thing("wood/frog", 4.6f, 1.6f, Merry);
            Say(.4f, () => vavoruv.Fire(Vavoruv.Habla), () => vavoruv.Fire(Vavoruv.Alegre));
            At(1.6f, vubi.CelFuerte);
        });
    }

    // ---- who and what comes more than once

    void Friends(AnimatorLayer moves)
    {
        Thing("wood/hedgehog", -6.7f, 1.55f, moves);
        // The Sad layer itself is the sign for the sad picture; other moves get the usual frog.
        Thing(moves == Sad ? "wood/frog-sad" : "wood/frog", -4, 1.6f, moves);
        Thing("wood/snail", 4, 1.55f, moves);
        Thing("wood/owl", 6.6f, 1.6f, moves);
    }

    /// <summary>Vavoruv with his large book.</summary>
    (Animator Vavoruv, SceneObject Book) Reader(string mood)
    {
        var vavoruv = Actor((0, 0, Floor + .75f)).AddVavoruvPortrait(1.95f);
        At(0, () => vavoruv.Fire(mood));
        var book = Actor((0, 0, Floor - .1f));
        book.LocalScale = new(1.05f);
        book.AddFigure("chapters/book");
        book.Add<Animator>(a => a.Plan = [Reading]);
        return (vavoruv, book);
    }

    static void Empty(SceneObject book)
    {
        foreach (var part in (string[])["pages", "page-turn"])
            book.Child(part)!.SetActive(false);
    }

    void Leaf(float from, float size, params (float At, float X, float Y)[] way)
    {
        // The times of the way count from the leaf's start: with from at .85, a point at 1 is
        // reached at 1.85 s.
        var leaf = Put(Actor([.. way.Select(point => (point.At + from, point.X, point.Y))]), "leaf", size, Flutter);
        // A leaf that starts later is hidden until then; it would otherwise hang at its first
        // point from the beginning.
        leaf.SetActive(from == 0);
        At(from, () => leaf.SetActive(true));
    }

    /// <summary>A bolt falls, and all is bright for a moment.</summary>
    void Strike(float at, Vector2 from, Vector2 to)
    {
        const float fall = .2f;
        var bolt = Put(Actor((at, from.X, from.Y), (at + fall, to.X, to.Y)), "bolt", 1.8f, Calm);
        bolt.SetActive(false);
        var sparks = Actor((0, to.X, to.Y)).Add(new ParticleSystem { Style = Sparks });
        var light = Actor((0, 0, 0));
        light.Add<Sprite>(s => s.Picture = s.Game.Pictures["kit/plain"]);
        light.LocalScale = new(200);
        light.Add<Animator>(a => a.Plan = [Flash]);
        // Flash fades once from .7 to nothing and does not loop, so the light sleeps until the
        // bolt lands; awake from the start, it would have faded long before.
        light.SetActive(false);
        At(at, () => bolt.SetActive(true));
        At(at + fall, () =>
        {
            bolt.SetActive(false);
            sparks.Play();
            light.SetActive(true);
            Sound("thunder-soft");
        });
    }
}
