using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Vubi.Desktop.Pictures;

/// <summary>One large texture that many pictures share, so that a scene is drawn in few strokes.</summary>
public sealed class PicturePage(GraphicsDevice device) : IDisposable
{
    public const int Side = 2048;

    /// <summary>The rows that pictures stand in, from the top of the texture down, without gaps between them.</summary>
    readonly List<Shelf> shelves = [new Shelf(0, Side)];

    public Texture2D Texture { get; } = new(device, Side, Side, mipmap: true, SurfaceFormat.Color);

    public bool IsEmpty => shelves is [{ IsEmpty: true }];

    /// <summary>How much better used the room for a patch could be; null when there is none.</summary>
    public int? Waste(Patch patch) => FindShelf(patch) is { } shelf ? Waste(shelf, patch.PaddedHeight) : null;

    /// <summary>Copies the patch to where there is room for it, and says where that is.</summary>
    public Point Add(Patch patch)
    {
        var shelf = FindShelf(patch)!;
        if (shelf.IsEmpty && shelf.Height > patch.PaddedHeight)
        {
            shelves.Insert(shelves.IndexOf(shelf) + 1, new Shelf(shelf.Top + patch.PaddedHeight, shelf.Height - patch.PaddedHeight));
            shelf.Height = patch.PaddedHeight;
        }
        var corner = new Point(shelf.Take(patch.PaddedWidth), shelf.Top);
        for (var level = 0; level < patch.Levels.Length; level++)
        {
            var place = new Rectangle(corner.X >> level, corner.Y >> level, patch.PaddedWidth >> level, patch.PaddedHeight >> level);
            Texture.SetData(level, place, patch.Levels[level], 0, patch.Levels[level].Length);
        }
        return corner + new Point(Rasterizer.Margin, Rasterizer.Margin);
    }

    /// <summary>Gives a patch's room back.</summary>
    public void Remove(Rectangle texels)
    {
        var index = shelves.FindIndex(s => s.Top == texels.Y - Rasterizer.Margin);
        shelves[index].GiveBack(texels.X - Rasterizer.Margin, Rasterizer.Padded(texels.Width));
        if (!shelves[index].IsEmpty)
            return;
        if (index + 1 < shelves.Count && shelves[index + 1].IsEmpty)
            Join(index);
        if (index > 0 && shelves[index - 1].IsEmpty)
            Join(index - 1);
    }

    void Join(int index)
    {
        shelves[index].Height += shelves[index + 1].Height;
        shelves.RemoveAt(index + 1);
    }

    Shelf? FindShelf(Patch patch) =>
        shelves.Where(s => s.Height >= patch.PaddedHeight && s.Fits(patch.PaddedWidth)).MinBy(s => Waste(s, patch.PaddedHeight));

    /// <summary>
    /// Best is a shelf in use that fits well, and next the smallest place where nothing stands: so the large places stay whole
    /// for landscapes.
    /// </summary>
    static int Waste(Shelf shelf, int height) =>
        shelf.Height - height + (shelf.IsEmpty ? Side : shelf.Height <= height * 1.3f ? 0 : 2 * Side);

    public void Dispose() => Texture.Dispose();

    sealed class Shelf(int top, int height)
    {
        readonly List<(int From, int To)> gaps = [(0, Side)];

        public int Top => top;
        public int Height { get; set; } = height;
        public bool IsEmpty => gaps is [(0, Side)];

        public bool Fits(int width) => gaps.Exists(g => g.To - g.From >= width);

        /// <summary>From the smallest gap that is wide enough.</summary>
        public int Take(int width)
        {
            var gap = gaps.Where(g => g.To - g.From >= width).MinBy(g => g.To - g.From);
            gaps.Remove(gap);
            if (gap.From + width < gap.To)
                gaps.Add((gap.From + width, gap.To));
            return gap.From;
        }

        public void GiveBack(int from, int width)
        {
            var (left, right) = (gaps.Find(g => g.To == from && g.From < g.To), gaps.Find(g => g.From == from + width));
            gaps.RemoveAll(g => g == left || g == right);
            gaps.Add((left.To > 0 ? left.From : from, right.To > 0 ? right.To : from + width));
        }
    }
}
