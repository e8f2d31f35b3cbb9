using System.Collections.Concurrent;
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
public sealed class PictureStore(GraphicsDevice device, Log log, Func<IEnumerable<Picture>> loaded) : IDisposable
{
    /// <summary>Textures (21 MB each) that are kept although no loaded scene needs them, since the child may turn back.</summary>
    const int IdlePages = 1;

    /// <summary>Frames from one tidying to the next, and how long what was shown is still kept.</summary>
    const int TidyEvery = 240;

    /// <summary>A picture with more pixels than this for each one shown is worth drawing anew.</summary>
    const float MuchTooLarge = 4;

    readonly Dictionary<Picture, List<Drawn>> pictures = [];
    readonly List<PicturePage> pages = [];
    readonly ConcurrentQueue<(Picture Picture, float Scale, List<Patch> Patches)> finished = [];
    readonly HashSet<Picture> underWay = [];
    readonly TaskFactory workers = new(new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount - 1)).ConcurrentScheduler);
    long frame;

    /// <summary>Window pixels for one pixel of the view.</summary>
    public float WindowScale { get; set; } = 1;

    /// <summary>Takes over what the other threads have drawn. Once a frame.</summary>
    public void Update()
    {
        frame++;
        while (finished.TryDequeue(out var done))
        {
            underWay.Remove(done.Picture);
            Keep(done.Picture, done.Scale, done.Patches);
        }
        if (frame % TidyEvery == 0)
            Tidy();
    }

    /// <summary>Has pictures drawn on other threads. The answer turns true when all are there.</summary>
    public Func<bool> Prepare(IEnumerable<(Picture Picture, float Detail)> wanted)
    {
        var waiting = new HashSet<Picture>();
        foreach (var (picture, detail) in wanted)
            if (Best(picture, detail) is { } best && IsFine(best, detail))
                Touch(best);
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
            Touch(best);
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

    void Touch(Drawn drawn) => drawn.LastUsed = frame;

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
            log.Error(picture.Name, e);
            return [];
        }
    }

    void Keep(Picture picture, float scale, List<Patch> patches)
    {
        var pieces = new Piece[patches.Count];
        for (var i = 0; i < pieces.Length; i++)
        {
            var (page, corner) = Place(patches[i]);
            pieces[i] = new Piece(page, new Rectangle(corner.X, corner.Y, patches[i].Width, patches[i].Height), patches[i].Area);
        }
        if (!pictures.TryGetValue(picture, out var all))
            pictures.Add(picture, all = []);
        all.RemoveAll(d => d.Scale == scale);
        all.Add(new Drawn(scale, pieces) { LastUsed = frame });
    }

    (PicturePage, Point) Place(Patch patch)
    {
        foreach (var page in pages)
            if (page.TryAdd(patch, out var corner))
                return (page, corner);
        var added = new PicturePage(device);
        pages.Add(added);
        added.TryAdd(patch, out var first);
        return (added, first);
    }

    /// <summary>Lets go of the textures that neither the screen nor a loaded scene has needed for a while.</summary>
    void Tidy()
    {
        if (pages.Count <= IdlePages)
            return;
        var wanted = loaded().ToHashSet();
        foreach (var page in pages)
            page.LastUsed = 0;
        foreach (var (picture, all) in pictures)
        {
            // of a picture that is only out of sight now, the size shown last is enough
            if (wanted.Contains(picture))
                all.MaxBy(d => d.LastUsed)!.LastUsed = frame;
            foreach (var drawn in all)
                foreach (var piece in drawn.Pieces)
                    piece.Page.LastUsed = Math.Max(piece.Page.LastUsed, drawn.LastUsed);
        }
        foreach (var page in pages.Where(p => p.LastUsed <= frame - TidyEvery).OrderByDescending(p => p.LastUsed).Skip(IdlePages).ToList())
            Drop(page);
    }

    void Drop(PicturePage page)
    {
        pages.Remove(page);
        page.Dispose();
        foreach (var (picture, all) in pictures)
            if (all.RemoveAll(d => d.Pieces.Any(p => p.Page == page)) > 0 && all.Count == 0)
                pictures.Remove(picture);
    }

    public void Dispose() => pages.ForEach(p => p.Dispose());

    /// <summary>A picture as it was drawn at one scale.</summary>
    sealed record Drawn(float Scale, Piece[] Pieces)
    {
        /// <summary>The frame in which it was last shown, or kept for a scene.</summary>
        public long LastUsed { get; set; }
    }
}
