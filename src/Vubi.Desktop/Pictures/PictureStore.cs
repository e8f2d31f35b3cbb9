using System.Collections.Concurrent;
using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Vubi.Runtime;
using Vubi.Runtime.Drawing;

namespace Vubi.Desktop.Pictures;

/// <summary>
/// Keeps pictures as textures, each as sharp as it is shown. They are drawn on other threads while a scene loads; what is
/// asked for unprepared is drawn on the spot, so that nothing is ever missing on the screen.
/// </summary>
/// <param name="loaded">Every picture that a loaded scene may want to show.</param>
public sealed class PictureStore(IGraphicsDeviceService graphics, Log log, Func<IEnumerable<Picture>> loaded) : IDisposable
{
    /// <summary>Frames after which a picture that no loaded scene may want makes room for others.</summary>
    const int Idle = 3;

    /// <summary>A picture with more pixels than this for each one shown is worth drawing anew.</summary>
    const float MuchTooLarge = 4;

    /// <summary>Bytes of pixels that have gone into textures, after which what they leave behind is worth clearing away.</summary>
    const long MuchDrawn = 12 << 20;

    static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(10);

    readonly Dictionary<Picture, List<Drawn>> pictures = [];
    readonly List<PicturePage> pages = [];
    readonly ConcurrentQueue<(Picture Picture, float Scale, List<Patch> Patches)> finished = [];
    readonly HashSet<Picture> underWay = [];
    readonly TaskFactory workers = new(new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 2)).ConcurrentScheduler);
    long frame, tidied, drawnBytes;

    /// <summary>Window pixels for one pixel of the view.</summary>
    public float WindowScale { get; set; } = 1;

    /// <summary>Takes over what the other threads have drawn. Once a frame, and no more than a frame has time for.</summary>
    public void Update()
    {
        frame++;
        for (var begin = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(begin) < Patience && finished.TryDequeue(out var done);)
        {
            underWay.Remove(done.Picture);
            Keep(done.Picture, done.Scale, done.Patches);
        }
        // by itself, the memory would be given back only minutes later
        if (drawnBytes > MuchDrawn && underWay.Count == 0)
        {
            drawnBytes = 0;
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: true, compacting: false);
        }
    }

    /// <summary>Has pictures drawn on other threads. The answer turns true when all are there.</summary>
    public Func<bool> Prepare(IEnumerable<(Picture Picture, float Detail)> wanted)
    {
        var waiting = new HashSet<Picture>();
        // the largest take longest, so they begin first
        foreach (var (picture, detail) in wanted.OrderByDescending(w => w.Picture.Size.X * w.Picture.Size.Y * w.Detail * w.Detail))
            if (Best(picture, detail) is { } best && IsFine(best, detail))
                best.LastUsed = frame;
            else
            {
                DrawAside(picture, detail);
                waiting.Add(picture);
            }
        return () =>
        {
            waiting.RemoveWhere(p => !underWay.Contains(p));
            return waiting.Count == 0;
        };
    }

    /// <summary>Has the pictures of a frame at hand before it is drawn.</summary>
    public void Fetch(IReadOnlyList<DrawItem> items)
    {
        List<DrawItem>? missing = null;
        for (var i = 0; i < items.Count; i++)
            if (!pictures.ContainsKey(items[i].Picture))
                (missing ??= []).Add(items[i]);
        if (missing is null)
            return;
        // the others must not make room for these
        foreach (var item in items)
            if (Best(item.Picture, item.Detail) is { } there)
                there.LastUsed = frame;
        var drawn = missing.GroupBy(i => i.Picture).AsParallel()
            .Select(g => (g.Key, Scale: Step(g.Max(i => i.Detail)), Patches: Draw(g.Key, Step(g.Max(i => i.Detail))))).ToList();
        foreach (var (picture, scale, patches) in drawn)
            Keep(picture, scale, patches);
    }

    /// <summary>The pieces of a fetched picture in the textures.</summary>
    public Piece[] this[Picture picture, float detail]
    {
        get
        {
            var best = Best(picture, detail)!;
            if (!IsFine(best, detail))
                DrawAside(picture, detail);
            best.LastUsed = frame;
            return best.Pieces;
        }
    }

    /// <summary>The smallest that is sharp enough, or else the sharpest.</summary>
    Drawn? Best(Picture picture, float detail)
    {
        Drawn? best = null;
        if (pictures.TryGetValue(picture, out var all))
            foreach (var drawn in all)
                if (best is null || (IsSharp(best, detail) ? IsSharp(drawn, detail) && drawn.Scale < best.Scale : drawn.Scale > best.Scale))
                    best = drawn;
        return best;
    }

    bool IsSharp(Drawn drawn, float detail) => drawn.Scale >= Math.Min(detail * WindowScale, Sharpest) * 0.98f;

    bool IsFine(Drawn drawn, float detail) => IsSharp(drawn, detail) && drawn.Scale <= Step(detail) * MuchTooLarge;

    const float Sharpest = 4;

    /// <summary>
    /// Pictures are drawn in steps of a half more, so that one that breathes or grows isn't drawn anew for each frame. A
    /// picture shown as it was designed gets exactly the window's pixels.
    /// </summary>
    float Step(float detail) =>
        Math.Clamp(WindowScale * MathF.Pow(2, MathF.Ceiling(MathF.Log2(Math.Max(detail, 1 / 64f)) * 2 - 0.05f) / 2), 1 / 32f, Sharpest);

    void DrawAside(Picture picture, float detail)
    {
        if (!underWay.Add(picture))
            return;
        var scale = Step(detail);
        workers.StartNew(() => finished.Enqueue((picture, scale, Draw(picture, scale))));
    }

    List<Patch> Draw(Picture picture, float scale)
    {
        try
        {
            return Rasterizer.Draw(picture, scale);
        }
        catch (Exception e)
        {
            log.Error($"{picture} can't be drawn: {e.Message}");
            return picture.IsPlain ? [] : Rasterizer.Draw(Picture.Plain(picture.Name), scale);
        }
    }

    void Keep(Picture picture, float scale, List<Patch> patches)
    {
        var pieces = new Piece[patches.Count];
        for (var i = 0; i < pieces.Length; i++)
        {
            var (page, corner) = Place(patches[i]);
            drawnBytes += patches[i].Levels[0].Length;
            pieces[i] = new Piece(page, new Rectangle(corner.X, corner.Y, patches[i].Width, patches[i].Height), patches[i].Area);
        }
        if (!pictures.TryGetValue(picture, out var all))
            pictures.Add(picture, all = []);
        if (all.Find(d => d.Scale == scale) is { } old)
            Drop(old, all);
        all.Add(new Drawn(scale, pieces) { LastUsed = frame });
    }

    (PicturePage, Point) Place(Patch patch)
    {
        if (Find(patch) is { } found)
            return found;
        // old pictures go only when the pages are full: a child who turns back to the last scene finds them still drawn
        if (tidied < frame)
        {
            tidied = frame;
            DropIdle();
            if (Find(patch) is { } made)
                return made;
        }
        AddPage();
        return Find(patch)!.Value;
    }

    /// <summary>Makes room for pictures, which takes a moment.</summary>
    public void AddPage() => pages.Add(new PicturePage(graphics.GraphicsDevice));

    (PicturePage, Point)? Find(Patch patch) =>
        pages.Where(p => p.Waste(patch) is not null).MinBy(p => p.Waste(patch)) is { } page ? (page, page.Add(patch)) : null;

    /// <summary>Forgets what no loaded scene may want to show any more.</summary>
    public void DropIdle()
    {
        var wanted = loaded().ToHashSet();
        foreach (var (picture, all) in pictures)
        {
            // of a picture that is only out of sight now, the size shown last is enough
            var kept = wanted.Contains(picture) ? all.MaxBy(d => d.LastUsed) : null;
            foreach (var drawn in all.Where(d => d != kept && d.LastUsed < frame - Idle).ToList())
                Drop(drawn, all);
            if (all.Count == 0)
                pictures.Remove(picture);
        }
        foreach (var page in pages.Where(p => p.IsEmpty).Skip(1).ToList())
        {
            pages.Remove(page);
            page.Dispose();
        }
    }

    static void Drop(Drawn drawn, List<Drawn> all)
    {
        all.Remove(drawn);
        foreach (var piece in drawn.Pieces)
            piece.Page.Remove(piece.Texels);
    }

    public void Dispose() => pages.ForEach(p => p.Dispose());

    /// <summary>A picture as it was drawn at one scale.</summary>
    sealed record Drawn(float Scale, Piece[] Pieces)
    {
        /// <summary>The frame in which it was last shown, or kept for a scene.</summary>
        public long LastUsed { get; set; }
    }
}
