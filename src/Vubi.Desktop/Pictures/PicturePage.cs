using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Vubi.Desktop.Pictures;

/// <summary>One large texture that many pictures share, so that a scene is drawn in few strokes.</summary>
public sealed class PicturePage(GraphicsDevice device) : IDisposable
{
    public const int Side = 2048;

    readonly List<Shelf> shelves = [];

    public Texture2D Texture { get; } = new(device, Side, Side, mipmap: true, SurfaceFormat.Color);

    /// <summary>The last frame in which something on this page was needed, as of the last tidying.</summary>
    public long LastUsed { get; set; }

    /// <summary>Finds room and copies the patch there. False when the page is full.</summary>
    public bool TryAdd(Patch patch, out Point corner)
    {
        corner = default;
        if (FindShelf(patch.PaddedWidth, patch.PaddedHeight) is not { } shelf)
            return false;
        corner = new Point(shelf.Used, shelf.Top);
        shelf.Used += patch.PaddedWidth;
        for (var level = 0; level < patch.Levels.Length; level++)
        {
            var place = new Rectangle(corner.X >> level, corner.Y >> level, patch.PaddedWidth >> level, patch.PaddedHeight >> level);
            Texture.SetData(level, place, patch.Levels[level], 0, patch.Levels[level].Length);
        }
        corner += new Point(Rasterizer.Margin, Rasterizer.Margin);
        return true;
    }

    /// <summary>The lowest shelf that the patch fits in without much waste, or a new one.</summary>
    Shelf? FindShelf(int width, int height)
    {
        Shelf? best = null;
        foreach (var shelf in shelves)
            if (shelf.Height >= height && shelf.Used + width <= Side && (best is null || shelf.Height < best.Height))
                best = shelf;
        var top = shelves.Count == 0 ? 0 : shelves[^1].Top + shelves[^1].Height;
        if (top + height > Side || best?.Height <= height * 1.3f)
            return best;
        shelves.Add(best = new Shelf(top, height));
        return best;
    }

    public void Dispose() => Texture.Dispose();

    sealed class Shelf(int top, int height)
    {
        public int Top => top;
        public int Height => height;
        public int Used { get; set; }
    }
}
