/*
 * Turns a frame's draw items into batches of textured quads for the graphics device. Paint has the
 * store fetch the pictures, then clips each of their pieces to the item's source and gathers four
 * corners per quad in a shared buffer. Flush draws and empties that buffer when the texture page
 * changes, when a batch is full and at the end of the list. Quads keep the list's order, so later
 * items cover earlier ones.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Vubi.Runtime.Drawing;
using Color = Microsoft.Xna.Framework.Color;
using Matrix3x2 = System.Numerics.Matrix3x2;
using Vector2 = System.Numerics.Vector2;

namespace Vubi.Desktop.Pictures;

/// <summary>Draws a frame's list of pictures into the window, 16:9 and as large as fits.</summary>
public sealed class Painter : IDisposable
{
    /// <summary>Beside the picture, where the window has another shape: the plum of the outlines.</summary>
    static readonly Color Surround = new(0x28, 0x1B, 0x42);

    readonly GraphicsDevice device;
    readonly PictureStore store;
    readonly SpriteEffect effect;

    // a little sharper than a texture's levels would be by themselves
    readonly SamplerState sampler = new()
    {
        Filter = TextureFilter.Linear,
        AddressU = TextureAddressMode.Clamp,
        AddressV = TextureAddressMode.Clamp,
        MaxMipLevel = Rasterizer.Levels - 1,
        MipMapLevelOfDetailBias = -0.5f,
    };

    VertexPositionColorTexture[] corners = new VertexPositionColorTexture[4 * 512];
    short[] triangles = [];
    int count;

    public Painter(GraphicsDevice device, PictureStore store)
    {
        (this.device, this.store) = (device, store);
        effect = new SpriteEffect(device);
    }

    public void Paint(IReadOnlyList<DrawItem> items, Letterbox box)
    {
        // The store's indexer below takes it for granted that each picture is there, so this has
        // to come first.
        store.Fetch(items);
        device.Viewport = new Viewport(0, 0, box.Window.X, box.Window.Y);
        device.Clear(Surround);
        device.Viewport = new Viewport(box.Left, box.Top, box.Width, box.Height);
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        // The two triangles of a quad wind in opposite directions, so culling either side would
        // leave half of each picture out.
        device.RasterizerState = RasterizerState.CullNone;
        device.SamplerStates[0] = sampler;

        PicturePage? page = null;
        for (var i = 0; i < items.Count; i++)
        {
            var item = items[i];
            var color = Premultiplied(item.Color);
            foreach (var piece in store[item.Picture, item.Detail])
            {
                if (piece.Page != page)
                    Flush(page);
                page = piece.Page;
                Add(piece, item, color);
            }
        }
        Flush(page);
    }

    /// <summary>
    /// AlphaBlend adds the source colour as it is, so alpha has to be multiplied in beforehand:
    /// white at alpha 0.5 becomes 0.5 in all four channels.
    /// </summary>
    static Color Premultiplied(Runtime.Drawing.Color color)
    {
        var a = Math.Clamp(color.A, 0, 1);
        return new Color(Math.Clamp(color.R, 0, 1) * a, Math.Clamp(color.G, 0, 1) * a, Math.Clamp(color.B, 0, 1) * a, a);
    }

    void Add(Piece piece, in DrawItem item, Color color)
    {
        var (area, source) = (piece.Area, item.Source);
        var (left, top) = (Math.Max(area.X, source.X), Math.Max(area.Y, source.Y));
        var (right, bottom) = (Math.Min(area.X + area.Width, source.X + source.Width), Math.Min(area.Y + area.Height, source.Y + source.Height));
        if (left >= right || top >= bottom)
            return;
        // Indices have 16 bits, so a batch ends at 65532 corners. Those gathered so far are all of
        // this piece's page, as Paint has flushed any other.
        if (count + 4 > ushort.MaxValue)
            Flush(piece.Page);
        if (count + 4 > corners.Length)
            Array.Resize(ref corners, corners.Length * 2);
        Add(left, top, piece, item.View, color);
        Add(right, top, piece, item.View, color);
        Add(left, bottom, piece, item.View, color);
        Add(right, bottom, piece, item.View, color);
    }

    void Add(float x, float y, Piece piece, in Matrix3x2 view, Color color)
    {
        var place = Vector2.Transform(new Vector2(x, y), view);
        // Picture pixels become texels by proportion: with an area from 10, 100 wide, on texels
        // from 4, 200 wide, x = 35 gives 4 + 25 / 100 * 200 = 54.
        var u = piece.Texels.X + (x - piece.Area.X) / piece.Area.Width * piece.Texels.Width;
        var v = piece.Texels.Y + (y - piece.Area.Y) / piece.Area.Height * piece.Texels.Height;
        corners[count++] = new VertexPositionColorTexture(
            new Vector3(place, 0), color, new Vector2(u / PicturePage.Side, v / PicturePage.Side));
    }

    void Flush(PicturePage? page)
    {
        if (count == 0)
            return;
        NumberTriangles();
        effect.TransformMatrix = Matrix.CreateScale(
            device.Viewport.Width / DrawList.ViewSize.X, device.Viewport.Height / DrawList.ViewSize.Y, 1);
        effect.CurrentTechnique.Passes[0].Apply();
        device.Textures[0] = page!.Texture;
        device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, corners, 0, count, triangles, 0, count / 2);
        count = 0;
    }

    /// <summary>Two triangles for each four corners.</summary>
    void NumberTriangles()
    {
        if (triangles.Length >= corners.Length / 4 * 6)
            return;
        triangles = new short[corners.Length / 4 * 6];
        // Corners come as upper left, upper right, lower left, lower right; k picks 0, 1, 2 and
        // then 1, 2, 3. Past 32767 the cast turns negative, but its bits are still those of the
        // unsigned index that the device reads.
        for (int i = 0, corner = 0; i < triangles.Length; i += 6, corner += 4)
            for (var k = 0; k < 6; k++)
                triangles[i + k] = (short)(corner + (k < 3 ? k : k - 2));
    }

    public void Dispose()
    {
        effect.Dispose();
        sampler.Dispose();
    }
}
