using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Drawing;

/// <summary>Collects what a frame shows, back to front. The lists are used again, frame after frame.</summary>
public sealed class DrawList(Game game)
{
    /// <summary>The view is a full-HD screen: 10 units of the world are 1080 pixels high.</summary>
    public const float PixelsPerUnit = 108;
    public static readonly Vector2 ViewSize = new(1920, 1080);

    /// <summary>Whatever stands on the screen is nearer than whatever stands in the world.</summary>
    const long OnScreen = 1L << 60;

    readonly record struct Shown(Drawable Drawable, float Opacity);

    readonly List<DrawItem> items = [];
    readonly List<SceneObject> roots = [];
    long[] keys = new long[256];
    Shown[] sorted = new Shown[256];

    int found;
    Matrix3x2 world, space, pixels;
    float opacity;

    public IReadOnlyList<DrawItem> Items => items;

    /// <summary>From the world to view pixels, as the camera stands now.</summary>
    public Matrix3x2 WorldView { get; private set; }

    /// <summary>From a canvas, whose middle is 0,0, to view pixels.</summary>
    public static readonly Matrix3x2 CanvasView = new(1, 0, 0, -1, ViewSize.X / 2, ViewSize.Y / 2);

    internal void Collect()
    {
        items.Clear();
        found = 0;
        WorldView = Matrix3x2.CreateTranslation(-game.View) * Matrix3x2.CreateScale(PixelsPerUnit) * CanvasView;
        roots.Clear();
        game.Scenes.AddRoots(roots);
        foreach (var root in roots)
            Find(root, 0, 1, false);

        Array.Sort(keys, sorted, 0, found);
        for (var i = 0; i < found; i++)
        {
            (var drawable, opacity) = sorted[i];
            var onScreen = keys[i] >= OnScreen / 2;
            pixels = Matrix3x2.CreateScale(onScreen ? 1 : 1 / PixelsPerUnit);
            space = onScreen ? CanvasView : WorldView;
            world = drawable.Object.World * space;
            drawable.Call(static (c, list) => ((Drawable)c).Draw(list), this);
        }
        Array.Clear(sorted, 0, found);
    }

    void Find(SceneObject o, int order, float opacity, bool onScreen)
    {
        if (!o.Active || o.Stillborn)
            return;
        order += o.Order;
        opacity *= o.Opacity;
        if (opacity <= 0)
            return;
        onScreen |= o.IsCanvas;
        for (var i = 0; i < o.Components.Count; i++)
            if (o.Components[i] is Drawable { On: true, Visible: true } drawable)
            {
                if (found == keys.Length)
                {
                    Array.Resize(ref keys, keys.Length * 2);
                    Array.Resize(ref sorted, keys.Length);
                }
                keys[found] = (onScreen ? OnScreen : 0) + ((long)order << 24) + found;
                sorted[found++] = new Shown(drawable, Math.Min(1, opacity));
            }
        for (var i = 0; i < o.Children.Count; i++)
            Find(o.Children[i], order, opacity, onScreen);
    }

    /// <summary>The whole picture, its pivot at the object's place.</summary>
    public void Add(Picture picture, Color color, Vector2 scale) =>
        Add(picture, color, new Area(Vector2.Zero, picture.Size), -picture.Pivot, scale);

    /// <summary>
    /// A piece of the picture. <paramref name="corner"/> is where the piece's upper left corner stands, in the picture's
    /// pixels from the object's place, y down.
    /// </summary>
    public void Add(Picture picture, Color color, Area source, Vector2 corner, Vector2 scale)
    {
        if (color.A <= 0 || source.Width <= 0 || source.Height <= 0)
            return;
        var place = new Matrix3x2(scale.X, 0, 0, -scale.Y, corner.X * scale.X, -corner.Y * scale.Y) * pixels * world;
        Add(picture, color, source, Matrix3x2.CreateTranslation(-source.X, -source.Y) * place, Detail(place));
    }

    /// <summary>A picture with a place of its own in the world, or on the canvas that the object stands on.</summary>
    public void AddFree(Picture picture, Color color, Vector2 place, float degrees, float size)
    {
        var kept = world;
        world = Matrix3x2.CreateRotation(degrees * MathF.PI / 180) * Matrix3x2.CreateTranslation(place) * space;
        Add(picture, color, new Vector2(size));
        world = kept;
    }

    static float Detail(Matrix3x2 m) => MathF.Sqrt(Math.Max(m.M11 * m.M11 + m.M12 * m.M12, m.M21 * m.M21 + m.M22 * m.M22));

    void Add(Picture picture, Color color, Area source, Matrix3x2 view, float detail)
    {
        // what is out of sight costs nothing
        var a = Vector2.Transform(new(source.X, source.Y), view);
        var b = Vector2.Transform(new(source.X + source.Width, source.Y), view);
        var c = Vector2.Transform(new(source.X, source.Y + source.Height), view);
        var d = b + c - a;
        var least = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var most = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        if (most.X <= 0 || most.Y <= 0 || least.X >= ViewSize.X || least.Y >= ViewSize.Y)
            return;
        items.Add(new DrawItem(picture, source, view, color with { A = Math.Min(1, color.A) * opacity }, detail));
    }

    /// <summary>The picture stretched to a size around the object's place; its corners keep their shape if it is a panel.</summary>
    /// <param name="size">In the object's own units.</param>
    /// <param name="pivot">0,0 is the lower left corner, 1,1 the upper right.</param>
    /// <param name="shown">How much is shown, from the left and from below: 1,1 is all of it.</param>
    public void AddStretched(Picture picture, Color color, Vector2 size, Vector2 pivot, Vector2 shown)
    {
        var corner = new Vector2(-size.X * pivot.X, size.Y * (1 - pivot.Y));
        var end = new Vector2(corner.X + size.X * shown.X, corner.Y - size.Y * (1 - shown.Y));
        var slice = (float)picture.Slice;
        if (slice == 0)
        {
            AddCut(picture, color, new Area(Vector2.Zero, picture.Size), new Area(corner, size), end, 0);
            return;
        }
        // a small panel has smaller corners
        var edge = Math.Min(slice * pixels.M11, Math.Min(size.X, size.Y) / 2);
        // and a shorter middle, since a squeezed one would be blurred
        var middle = Vector2.Min(picture.Size - new Vector2(2 * slice), (size - new Vector2(2 * edge)) * slice / edge);
        Span<float> fromX = [0, slice, picture.Size.X - slice], fromY = [0, slice, picture.Size.Y - slice];
        Span<float> wide = [slice, middle.X, slice], high = [slice, middle.Y, slice];
        Span<float> toX = [0, edge, size.X - edge, size.X], toY = [0, edge, size.Y - edge, size.Y];
        for (var y = 0; y < 3; y++)
            for (var x = 0; x < 3; x++)
                AddCut(picture, color,
                    new Area(fromX[x], fromY[y], wide[x], high[y]),
                    new Area(corner.X + toX[x], corner.Y - toY[y], toX[x + 1] - toX[x], toY[y + 1] - toY[y]),
                    end, edge / slice);
    }

    /// <summary>Of a picture on an area, only what lies left of and below a point: a bar that fills.</summary>
    void AddCut(Picture picture, Color color, Area source, Area target, Vector2 end, float detail)
    {
        var right = Math.Clamp((end.X - target.X) / target.Width, 0, 1);
        var above = Math.Clamp((target.Y - end.Y) / target.Height, 0, 1);
        AddPatch(picture, color,
            new Area(source.X, source.Y + source.Height * above, source.Width * right, source.Height * (1 - above)),
            new Area(target.X, target.Y - target.Height * above, target.Width * right, target.Height * (1 - above)), detail);
    }

    /// <summary>A piece of a picture on an area of the object, given by its upper left corner and size, y up.</summary>
    internal void AddPatch(Picture picture, Color color, Area source, Area target, float detail)
    {
        if (source.Width <= 0 || source.Height <= 0 || target.Width <= 0 || target.Height <= 0 || color.A <= 0)
            return;
        var (sx, sy) = (target.Width / source.Width, target.Height / source.Height);
        var place = new Matrix3x2(sx, 0, 0, -sy, target.X, target.Y) * world;
        var sharp = detail == 0 ? Detail(place) : detail * Detail(world);
        Add(picture, color, source, Matrix3x2.CreateTranslation(-source.X, -source.Y) * place, sharp);
    }

    /// <summary>The picture rolled through itself: what leaves at one side comes in at the other.</summary>
    public void AddScrolled(Picture picture, Color color, Vector2 scale, Vector2 scroll)
    {
        var size = picture.Size;
        var cut = new Vector2(scroll.X - MathF.Floor(scroll.X), scroll.Y - MathF.Floor(scroll.Y)) * size;
        var corner = -picture.Pivot;
        Add(picture, color, new Area(cut, size - cut), corner, scale);
        Add(picture, color, new Area(0, cut.Y, cut.X, size.Y - cut.Y), corner + new Vector2(size.X - cut.X, 0), scale);
        Add(picture, color, new Area(cut.X, 0, size.X - cut.X, cut.Y), corner + new Vector2(0, size.Y - cut.Y), scale);
        Add(picture, color, new Area(0, 0, cut.X, cut.Y), corner + size - cut, scale);
    }
}
