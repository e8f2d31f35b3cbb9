using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vubi.Desktop.Pictures;

/// <summary>
/// Pixels to draw on. They are the game's own memory: what the drawing library takes for itself in each thread, it keeps
/// for good.
/// </summary>
sealed class Sheet : IDisposable
{
    public Sheet(int width, int height)
    {
        Bytes = GC.AllocateArray<byte>(width * height * 4, pinned: true);
        Bitmap.InstallPixels(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), Marshal.UnsafeAddrOfPinnedArrayElement(Bytes, 0));
    }

    public byte[] Bytes { get; }
    public SKBitmap Bitmap { get; } = new();
    public int Width => Bitmap.Width;
    public int Height => Bitmap.Height;

    public Span<uint> this[int row] => MemoryMarshal.Cast<byte, uint>(Bytes.AsSpan()).Slice(row * Width, Width);

    /// <summary>Copies from another sheet, beginning at a place that may lie outside it; there, its edge goes on.</summary>
    public void Fill(Sheet from, int left, int top)
    {
        for (var y = 0; y < Height; y++)
        {
            var source = from[Math.Clamp(top + y, 0, from.Height - 1)];
            var row = this[y];
            var (first, last) = (Math.Max(0, -left), Math.Min(Width, from.Width - left));
            row[..first].Fill(source[0]);
            source[(left + first)..(left + last)].CopyTo(row[first..]);
            row[last..].Fill(source[^1]);
        }
    }

    public void Dispose() => Bitmap.Dispose();
}
