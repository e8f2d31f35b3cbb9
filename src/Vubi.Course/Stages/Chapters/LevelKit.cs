/*
 * Turns a drawn level into the objects of a scene. Build checks the drawings, lays the floor and
 * the joined ground, then makes one object for each stretch and passes its things to Add, which
 * chooses a builder by the sign in the drawing. Regions, Paragraphs and the open lifts grow from
 * call to call, so the order in which things are read matters. Floor, ground, end walls and
 * barriers hang on the scene itself and stay when a stretch is switched off. The animator layers
 * at the top find their parts by name, so the builders must name children to match.
 */
using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages.Chapters;

/// <summary>Builds what a chapter's level is made of.</summary>
sealed class LevelKit(Scene scene, ChapterPlace place)
{
    /// <summary>The height of the floor, which runs below everything.</summary>
    public const float Floor = -3.2f;

    /// <summary>What a platform is thick, and how high an unseen marker stands: nobody jumps over it.</summary>
    const float Thickness = .5f, MarkerHeight = 24, MarkerWidth = .3f;

    /// <summary>
    /// Kept apart from the other signs: Build joins these pieces over the whole level, and leaves
    /// them out when it fills the stretches.
    /// </summary>
    const char Ground = '%';

    /// <summary>From the level's left end to the first place where he is seen whole.</summary>
    const float Margin = .8f;

    /// <summary>Units a second of what carries him.</summary>
    const float LiftSpeed = 1.6f;

    /// <summary>
    /// Found is a single burst, while Glimmer goes on at 3 sparkles a second. Rustle is Glimmer at
    /// 24, eight times as dense, so a change to Glimmer's pictures, colours, life or size reaches
    /// it too.
    /// </summary>
    static readonly ParticleStyle
        Found = new() { Pictures = ["flight/sparkle"], Colors = [Kit.Sun, Color.White], Burst = 16, Life = (.5f, 1), Speed = (1.5f, 4), Size = (.4f, 1) },
        Glimmer = new() { Pictures = ["flight/sparkle"], Colors = [Kit.Sun, Color.White], Rate = 3, Life = (.6f, 1), Speed = (.1f, .4f), Size = (.3f, .6f), Spread = .6f },
        Rustle = Glimmer with { Rate = 24, Speed = (.5f, 1.6f), Spread = 1 };

    /// <summary>
    /// Moves the child "Moving" and leaves "Look" below it alone, so that Taken can play on "Look"
    /// without the two overwriting each other.
    /// </summary>
    static readonly AnimatorLayer Floats = new AnimatorLayer()
        .State(new Motion("Floats", 3, loop: true).Move("Moving", y: Swing(.12f, 3)).Turn("Moving", Swing(6, 3, ahead: .2f)));

    /// <summary>
    /// Its event comes at second 0, when the motion starts, so listeners act at once and not after
    /// the .9 seconds in which the drawing rises, turns once and shrinks to nothing.
    /// </summary>
    static readonly AnimatorLayer Taken = new AnimatorLayer()
        .State(new Motion("Taken", .9f).Event(0, "Taken").Move("Look", y: Keys((0, 0), (.9f, 1.6f))).Scale("Look", Keys((0, 1), (.2f, 1.4f), (.5f, 1.2f), (.9f, 0))).Turn("Look", Keys((0, 0), (.9f, 360))));

    /// <summary>
    /// Goes round in a circle: There, Vanishing for half a second, Gone, Coming for half a second,
    /// There. Nothing follows Gone by itself; it lasts until Aparece is triggered.
    /// </summary>
    static readonly AnimatorLayer Comes = new AnimatorLayer()
        .State(new Motion("There", 4, loop: true).Scale("Look", Swing(.02f, 2, 1)))
        .State(new Motion("Vanishing", .5f).Scale("Look", Keys((0, 1), (.1f, 1.12f), (.5f, .2f))).Opacity("Look", Keys((.15f, 1), (.5f, 0))))
        .State(new Motion("Gone", 1).Opacity("Look", Still(0)))
        .State(new Motion("Coming", .5f).Scale("Look", Spring(.3f, 1, .5f)).Opacity("Look", Keys((0, 0), (.15f, 1))))
        .On(PlataformasDestruiblesRiri.Desaparece, "Vanishing").Then("Vanishing", "Gone")
        .On(PlataformasDestruiblesRiri.Aparece, "Coming").Then("Coming", "There");

    /// <summary>Grows out of the ground.</summary>
    static readonly AnimatorLayer Grows = new AnimatorLayer()
        .State(new Motion("Grows", .7f).Scale("Look", Spring(.7f, 1, .6f), Spring(0, 1, .7f)));

    /// <summary>Is glad that somebody comes by.</summary>
    static readonly AnimatorLayer Greets = new AnimatorLayer()
        .State(new Motion("Waits", 4, loop: true).Scale("Look", y: Swing(.015f, 2, 1)))
        .State(new Motion("Greets", .9f)
            .Move("Look", y: Keys((0, 0), (.12f, 0), (.34f, .5f), (.56f, 0), (.9f, 0)))
            .Scale("Look", Keys((0, 1), (.12f, 1.12f), (.34f, .94f), (.58f, 1.1f), (.9f, 1)), Keys((0, 1), (.12f, .86f), (.34f, 1.08f), (.58f, .88f), (.9f, 1))))
        .On(Greeting.Greets, "Waits", "Greets").Then("Greets", "Waits").On(Greeting.Greets, "Greets", "Greets");

    /// <summary>
    /// The leap carries "Look" 2.2 units to the right between .1 and .6 seconds. Away holds it at
    /// the same 2.2; with another number there it would jump when the leap ends.
    /// </summary>
    static readonly AnimatorLayer Hops = new AnimatorLayer()
        .State(new Motion("Sits", 2, loop: true).Scale("Look", y: Swing(.03f, 1, 1)))
        .State(new Motion("Hops", .7f).Move("Look", Keys((.1f, 0), (.6f, 2.2f)), Keys((0, 0), (.1f, 0), (.35f, 1.5f), (.6f, 0)))
            .Scale("Look", Keys((0, 1), (.1f, 1.15f), (.3f, .92f), (.62f, 1.12f), (.7f, 1)), Keys((0, 1), (.1f, .8f), (.3f, 1.1f), (.62f, .85f), (.7f, 1))))
        .State(new Motion("Away", 2, loop: true).Move("Look", Still(2.2f)).Scale("Look", y: Swing(.03f, 1, 1)))
        .On(Greeting.Greets, "Sits", "Hops").Then("Hops", "Away").Elsewhere(Greeting.Greets);

    static readonly AnimatorLayer Ripples = new AnimatorLayer()
        .State(new Motion("Still", 3, loop: true).Move("Look", y: Swing(.05f, 3)))
        .State(new Motion("Splash", .8f).Scale("Look", y: Keys((0, 1), (.15f, 1.18f), (.4f, .94f), (.8f, 1))))
        .On(Greeting.Greets, "Splash").Then("Splash", "Still");

    /// <summary>
    /// No transition leads back to Dark, so a lantern that has been lit stays lit.
    /// </summary>
    static readonly AnimatorLayer Lights = new AnimatorLayer()
        .State(new Motion("Dark", 1).Show("off").Hide("on"))
        .State(new Motion("Light", 3, loop: true).Hide("off").Show("on").Scale("on", Swing(.02f, 1.5f, 1)))
        .On(Lantern.Lights, "Light");

    readonly MixerGroup effects = Volumes.Of(scene.Game).Effects;

    /// <summary>Lifts whose other end hasn't come yet.</summary>
    readonly Dictionary<char, Moving_Platform_Diago> lifts = [];

    /// <summary>The stretches of the level, from left to right, with all that stands on them.</summary>
    public List<SceneObject> Stretches { get; } = [];

    /// <summary>In each region: the barriers behind Vavoruv, where Riri comes and leaves, and where he throws his bolts.</summary>
    public List<Region> Regions { get; } = [];

    /// <summary>
    /// In the order they are read. The count runs on through all stretches and gives each its
    /// number, beginning at 1.
    /// </summary>
    public List<SceneObject> Paragraphs { get; } = [];

    /// <summary>
    /// Opened by '[' and filled in by the signs that follow it, up to ']'.
    /// </summary>
    public sealed class Region
    {
        /// <summary>
        /// Right is null until ']' has been read, so a region is complete only with both brackets.
        /// </summary>
        public SceneObject Left = null!, Right = null!;
        /// <summary>
        /// Both stay at (0, 0) where a drawing leaves out its E or its S.
        /// </summary>
        public Vector2 Entrance, Exit;
        public readonly List<Vector2> Bolts = [];
    }

    /// <summary>
    /// Zero until Build has run; then the right end of the last stretch.
    /// </summary>
    public float Length { get; private set; }

    public void Build(Level level)
    {
        // An empty line by mistake would cut a drawing in two, and the first half would most
        // likely lack its page. So each stretch but the last must hold a P; the last may do
        // without, and so may a level of a single stretch.
        if (level.Stretches.SkipLast(1).FirstOrDefault(stretch => stretch.Things.All(thing => thing.Sign != 'P')) is { } endless)
            throw endless.Line.Mistake("a drawing ends here without its page, P: an empty line parts two drawings");
        // A last stretch that begins at 90 and is 30 wide gives 120.
        AddFloor(Length = level.Stretches[^1].Left + level.Stretches[^1].Width);
        // Taken from all stretches at once, so that ground running over a border between two of
        // them can be joined.
        AddGround(level.Stretches.SelectMany(stretch => stretch.Things).Where(thing => thing.Sign == Ground).Select(thing => thing.Place));
        foreach (var stretch in level.Stretches)
        {
            // Names count from 1, the list from 0: Stretches[0] is "Stretch1". Things are placed
            // below it with coordinates of the whole level, so it has to stay where it is made and
            // not move to the stretch's left end.
            var o = scene.Add($"Stretch{Stretches.Count + 1}");
            Stretches.Add(o);
            foreach (var thing in stretch.Things.Where(thing => thing.Sign != Ground))
                Add(o, thing);
        }
    }

    /// <summary>From the bottom of the water to its surface.</summary>
    static readonly Vector2 Afloat = new(0, .7f);

    /// <summary>The height in the drawing becomes one in the world.</summary>
    static Vector2 Foot(Area place) => new(place.X + place.Width / 2, Floor + place.Y);

    /// <summary>
    /// The signs below have a fixed meaning. Any other needs a name given above the drawings: after
    /// "t tree", each t becomes a sight with the picture "tree" from the place's folder.
    /// </summary>
    void Add(SceneObject stretch, Level.Thing thing)
    {
        // The middle of the lower edge. A place at X 10 and Y 3 that is 2 wide gives (11, -.2).
        var at = Foot(thing.Place);
        switch (thing.Sign)
        {
            case '#': AddBlock(stretch, thing.Place); break;
            case '=': AddLedge(stretch, "Ledge", "ledge", thing.Place); break;
            case '~': AddCloud(stretch, thing.Place); break;
            case >= '0' and <= '9': AddLift(stretch, thing); break;
            case 'w': AddWater(stretch, thing.Place); break;
            case 'o': AddLeaf(stretch, at); break;
            case 'g': AddFrog(stretch, at); break;
            case 'R': AddFriend(stretch, at); break;
            case 'L': AddLantern(stretch, at); break;
            // Only the x of a marker counts. It reaches from the floor 24 units up, whatever
            // height the sign has in the drawing.
            case 'v': AddMarker(stretch, "Remark", at.X).Tag = Scholar.Remark; break;
            case 'r': AddMarker(stretch, RiriContacts.Laugh, at.X); break;
            case 'P': AddParagraph(stretch, at); break;
            case '[':
                // This must be read before the E, !, S and ] of its region. They write to the last
                // region in the list, and throw if there is none.
                Regions.Add(new Region { Left = AddBarrier(at) });
                break;
            case 'E':
                Regions[^1].Entrance = at;
                // The count already includes the region just opened, so the first one's marker
                // ends in 1, and its exit's does too.
                AddMarker(stretch, RiriContacts.Entrance + Regions.Count, at.X);
                break;
            case '!': Regions[^1].Bolts.Add(at); break;
            case 'S':
                Regions[^1].Exit = at;
                AddMarker(stretch, RiriContacts.Exit + Regions.Count, at.X);
                break;
            case ']': Regions[^1].Right = AddBarrier(at); break;
            // Has to stand before the default, which would set the lotus on the floor and not on
            // the water's surface.
            case var _ when thing.Name == "lotus": AddSight(stretch, at + Afloat, thing.Name); break;
            default: AddSight(stretch, at, thing.Name ?? throw thing.Line.Mistake($"\"{thing.Sign}\" has no name: above the drawings belongs a line such as \"t tree\"")); break;
        }
    }

    // ---- what carries him

    void AddFloor(float length)
    {
        // Centred 2 below the floor's height and 4 thick, so its upper edge is just at Floor. It
        // is 60 longer than the level, 30 beyond each end.
        scene.Add("Floor", new Vector2(length / 2, Floor - 2), o =>
        {
            o.Layer = Scholar.GroundLayer;
            o.Add<BoxCollider>(c => c.Size = new(length + 60, 4));
        });
        // The wall is 1 wide and stands at .3, so its inner face is at .8, the Margin. The one at
        // the other end has its face half a unit beyond the length.
        AddWall(scene.Add("Start"), Margin - .5f);
        AddWall(scene.Add("End"), length + 1);
    }

    /// <summary>Where it goes on at the same height it is one piece, however many stretches it crosses.</summary>
    void AddGround(IEnumerable<Area> pieces)
    {
        var ground = new List<Area>();
        // A piece is only ever joined to the right end of an area, so the pieces must come from
        // left to right.
        foreach (var piece in pieces.OrderBy(piece => piece.X))
        {
            // Joins only what touches exactly and has the same foot and height: a piece from 0 to
            // 10 and one from 10 to 16 become one area 16 wide. A step in height begins a new one.
            var before = ground.FindIndex(area => area.X + area.Width == piece.X && area.Y == piece.Y && area.Height == piece.Height);
            if (before < 0)
                ground.Add(piece);
            else
                ground[before] = ground[before] with { Width = ground[before].Width + piece.Width };
        }
        // Belongs to no stretch, because one joined area may cross several of them.
        var o = scene.Add("Ground");
        // at the foot of a cliff it runs on below it, so that no gap is seen
        foreach (var area in ground.OrderBy(area => area.Height))
            AddBlock(o, ground.Exists(next => next.X == area.X + area.Width) ? area with { Width = area.Width + 1 } : area);
    }

    /// <summary>
    /// Placed by its middle, as collider and picture both spread from there. Stones come in every
    /// second row, in steps of 5, beginning at 3 in the first row and at 2 in the next; a block
    /// less than 3 high has none.
    /// </summary>
    void AddBlock(SceneObject stretch, Area area) => stretch.Add("Block", Foot(area) + new Vector2(0, area.Height / 2), o =>
    {
        Carries(o, area.Size);
        AddLook(o, "block", area.Size);
        // a large one has stones in it
        for (var y = 1; y + 2 <= area.Height; y += 2)
            for (var x = 1 + y % 4 * 2 % 5; x + 1 <= area.Width; x += 5)
                o.Add("Grain", new Vector2(x - area.Width / 2 + .1f, y - area.Height / 2)).Add<Sprite>(s => s.Picture = Art("grain"));
    });

    /// <summary>He stands on the upper edge of its place in the drawing.</summary>
    SceneObject AddLedge(SceneObject stretch, string name, string picture, Area area, Action<SceneObject>? build = null) =>
        stretch.Add(name, Foot(area) + new Vector2(0, area.Height - Thickness / 2), o =>
        {
            // The object's middle lies half a thickness below the upper edge. An area at Y 3 with
            // height 1 has its top at .8 and its middle at .55.
            Carries(o, new(area.Width, Thickness));
            // drawn a little thicker than it is, from its upper edge down
            var height = Art(picture).Size.Y / DrawList.PixelsPerUnit;
            // Moves the picture down until the upper edges meet: one .8 high is shifted by -.15,
            // so its top is at .25, half the thickness.
            AddLook(o, picture, new(area.Width, height), (Thickness - height) / 2);
            build?.Invoke(o);
        });

    /// <summary>
    /// Tag and layer together make something both ground and wall. AddLift takes the tag away again
    /// afterwards.
    /// </summary>
    static void Carries(SceneObject o, Vector2 size)
    {
        (o.Tag, o.Layer) = (Scholar.Wall, Scholar.GroundLayer);
        o.Add<BoxCollider>(c => c.Size = size);
    }

    /// <summary>
    /// The child must be called "Look", the name by which Comes and Ripples find what they move.
    /// </summary>
    void AddLook(SceneObject o, string picture, Vector2 size, float y = 0)
    {
        var look = o.AddRoom("Look", new(0, y), size).Add<Image>(i => i.Picture = Art(picture));
        look.CatchesTouches = false;
    }

    void AddCloud(SceneObject stretch, Area area) => AddLedge(stretch, "Cloud", "puff", area, o => o.Add<PlataformasDestruiblesRiri>(p =>
    {
        p.animator = o.Add<Animator>(a => a.Plan = [Comes]);
        // AddLedge calls back only after Carries has added the collider, so it is there to be
        // found.
        p.boxCollider = o.Get<BoxCollider>();
        p.AudioSourcePlataforma = AddSound(o, "effects/whoosh-out");
    }));

    /// <summary>Drawn twice: it goes to and fro between both places.</summary>
    void AddLift(SceneObject stretch, Level.Thing thing)
    {
        var end = new Vector2(Foot(thing.Place).X, Foot(thing.Place).Y + thing.Place.Height - Thickness / 2);
        // The first drawing of a digit makes the lift, the second only sets its other end; its
        // width there is not used. Removing the entry frees the digit, so a third drawing starts a
        // new lift.
        if (lifts.Remove(thing.Sign, out var lift))
        {
            lift.posB.Position = end;
            return;
        }
        AddLedge(stretch, "Lift", place.Lift, thing.Place, o =>
        {
            // he can always get away from below it, so it is no wall
            o.Tag = "";
            // Both ends hang on the stretch and not on the lift, or they would travel with it.
            // They start at the same point, and a digit drawn only once leaves them so.
            lifts[thing.Sign] = o.Add<Moving_Platform_Diago>(p =>
                (p.posA, p.posB, p.speed) = (stretch.Add("From", end), stretch.Add("To", end), LiftSpeed));
            o.Add<JumpedThrough>();
        });
    }

    /// <summary>So shallow that he wades through it.</summary>
    void AddWater(SceneObject stretch, Area area) => stretch.Add("Water", Foot(area) + new Vector2(0, area.Height / 2 - .2f), o =>
    {
        o.Order = 140;
        AddLook(o, "water", area.Size);
        // A trigger, so it notices him without stopping him.
        o.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (area.Size, true));
        o.Add<Greeting>(g =>
        {
            g.animator = o.Add<Animator>(a => a.Plan = [Ripples]);
            g.sound = AddSound(o, "effects/splash");
        });
    });

    // ---- what he finds

    SceneObject AddLeaf(SceneObject stretch, Vector2 at) => stretch.Add("Leaf", at + new Vector2(0, .9f), o =>
    {
        o.Order = 80;
        SceneObject taken = null!;
        // Three levels for two motions: Floats moves "Moving", Taken moves "Look" from the object
        // between them, and the two add up.
        o.Add("Moving", moving => taken = moving.Add("Taken", t => t.Add("Look", look => look.Add<Sprite>(s => s.Picture = Shared("leaf")))));
        o.Add<Animator>(a => a.Plan = [Floats]);
        o.Add<Windblown>();
        o.Add<TrozoCollider>(t =>
        {
            t.fx = o.Add<SoundSource>(s => s.Group = effects);
            t.audioClip = scene.Game.Sounds["effects/paper"];
            t.particulas1 = o.Add(new ParticleSystem { Style = Found });
            t.particulas2 = o.Add(new ParticleSystem { Style = Glimmer, StartsItself = true });
            // Off at first, since Taken is the plan's only state and would play as soon as the
            // animator ran.
            t.animatorTrozo = taken.Add<Animator>(a => (a.Plan, a.Enabled) = ([Taken], false));
            t.collider = o.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (.8f, true));
            (t.l34, t.l35, t.l36) = (place.Chapter == 34, place.Chapter == 35, place.Chapter == 36);
        });
    });

    /// <summary>Nobody gets past it. It glows and rustles as soon as he touches it.</summary>
    void AddParagraph(SceneObject stretch, Vector2 at) => Paragraphs.Add(stretch.Add($"{LostParagraphs.Paragraph}{Paragraphs.Count + 1}", at, o =>
    {
        o.Order = 90;
        // Solid, unlike a leaf's trigger, and 24 high from its foot, so he can neither walk
        // through nor jump over it.
        o.Add<BoxCollider>(c => (c.Size, c.Offset) = (new(MarkerWidth, MarkerHeight), new(0, MarkerHeight / 2)));
        o.Add("Page", new(.9f, 1.5f), page =>
        {
            Animator taken = null!;
            page.Add("Moving", moving => moving.Add("Taken", t =>
            {
                t.Add("Look", look => look.Add<Sprite>(s => s.Picture = Shared("page")));
                taken = t.Add<Animator>(a => (a.Plan, a.Enabled) = ([Taken], false));
            }));
            page.Add<Animator>(a => a.Plan = [Floats]);
            page.Add("Found").Add(new ParticleSystem { Style = Found with { Burst = 40, Speed = (2, 6) } });
            var glimmer = page.Add(new ParticleSystem { Style = Glimmer, StartsItself = true });
            var glow = page.Add("Rustle").Add(new ParticleSystem { Style = Rustle });
            o.Add<Rustling>(r => (r.glow, r.sound) = (glow, AddSound(o, "effects/paper")));
            // Without these two the sparkles would go on round a page that is no longer there.
            taken.Bind("Taken", glimmer.Stop);
            taken.Bind("Taken", glow.Stop);
        });
    }));

    void AddSight(SceneObject stretch, Vector2 at, string name) => AddGreeter(stretch, at, name, Greets);

    void AddGreeter(SceneObject stretch, Vector2 at, string name, AnimatorLayer plan, float radius = 1) => stretch.Add(name, at, o =>
    {
        o.Order = -50;
        o.Add("Look", look => look.Add<Sprite>(s => s.Picture = Art(name)));
        o.Add<Greeting>(g => g.animator = o.Add<Animator>(a => a.Plan = [plan]));
        o.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (radius, true));
    });

    /// <summary>Riri has come down from the sky.</summary>
    static void AddFriend(SceneObject stretch, Vector2 at) => stretch.Add("Friend", at + new Vector2(0, .8f), o =>
    {
        // Greets with Riri's own trigger, because her animator comes from AddRiri and not from a
        // plan here. The radius of 4 lets her notice him from further off than a sight does.
        o.Order = 50;
        o.Add<Greeting>(g => (g.animator, g.trigger) = (o.AddRiri(.8f), Riri.Good));
        o.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (4, true));
    });

    /// <summary>It sits on a leaf, and makes room for whoever comes.</summary>
    void AddFrog(SceneObject stretch, Vector2 at)
    {
        // Replaces the order 80 that AddLeaf gives, so that the leaf lies behind the frog, which
        // has -50.
        AddLeaf(stretch, at - new Vector2(0, .35f)).Order = -60;
        // More than twice the usual radius, so it leaps while he is still on his way to the leaf.
        AddGreeter(stretch, at, "frog", Hops, 2.2f);
    }

    void AddLantern(SceneObject stretch, Vector2 at) => stretch.Add("Lantern", at, o =>
    {
        o.Order = -40;
        // The figure needs parts named "on" and "off", which Lights shows and hides.
        o.AddFigure($"chapters/{place.Art}/lantern");
        o.Add<BoxCollider>(c => (c.Size, c.Offset, c.IsTrigger) = (new(1.2f, 4), new(0, 2), true));
        o.Add<Lantern>(l =>
        {
            l.animator = o.Add<Animator>(a => a.Plan = [Lights]);
            l.sound = AddSound(o, "effects/sparkle");
        });
    });

    // ---- what he doesn't see, or only behind his back

    static SceneObject AddMarker(SceneObject stretch, string name, float x) => stretch.Add(name, new(x, Floor + MarkerHeight / 2), o =>
        o.Add<BoxCollider>(c => c.Size = new(MarkerWidth, MarkerHeight)));

    /// <summary>
    /// Stands on the floor and reaches as high as the markers, so it can't be jumped over.
    /// </summary>
    static void AddWall(SceneObject o, float x)
    {
        o.Position = new(x, Floor + MarkerHeight / 2);
        Carries(o, new(1, MarkerHeight));
    }

    SceneObject AddBarrier(Vector2 at) => scene.Add("Barrier", at, o =>
    {
        o.Order = 60;
        (o.Tag, o.Layer) = (Scholar.Wall, Scholar.GroundLayer);
        o.Add<BoxCollider>(c => (c.Size, c.Offset) = (new(.8f, MarkerHeight), new(0, MarkerHeight / 2)));
        o.Add("Look", look => look.Add<Sprite>(s => s.Picture = Art("hedge")));
        o.Add<Animator>(a => a.Plan = [Grows]);
        // Heard each time the barrier is switched on, together with its growing.
        AddSound(o, "effects/whoosh-in").PlaysWhenEnabled = true;
        // Must come last, after all is added: a barrier waits unseen and doesn't block the way
        // until it is switched on.
        o.SetActive(false);
    });

    SoundSource AddSound(SceneObject o, string clip) => o.Add<SoundSource>(s => (s.Clip, s.Group) = (scene.Game.Sounds[clip], effects));

    /// <summary>
    /// From the folder of this place, so each place needs its own picture of the same name, such as
    /// chapters/wood/hedge. Shared takes those that are alike everywhere.
    /// </summary>
    Picture Art(string name) => scene.Game.Pictures[$"chapters/{place.Art}/{name}"];

    Picture Shared(string name) => scene.Game.Pictures["chapters/" + name];
}
