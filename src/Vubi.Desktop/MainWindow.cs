using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Vubi.Desktop.Devices;
using Vubi.Desktop.Pictures;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Scenes;

namespace Vubi.Desktop;

/// <summary>The window: lets the game's time pass, shows its pictures, sounds its voices and tells it what hands do.</summary>
public sealed class MainWindow : Microsoft.Xna.Framework.Game
{
    const long MuchMemory = 24 << 20;

    readonly Runtime.Game game;
    readonly Switches switches;
    readonly Queue<(double At, string File)> shots;
    readonly GraphicsDeviceManager graphics;
    readonly DrawList picture;
    readonly PictureStore pictures;
    Painter painter = null!;
    Speaker? speaker;
    Ear? ear;
    bool opened;

    public MainWindow(Runtime.Game game, Switches switches)
    {
        (this.game, this.switches) = (game, switches);
        shots = new(switches.Shots);
        picture = game.Show();
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = 1280,
            PreferredBackBufferHeight = 720,
            // the game keeps its own frame rate, whatever the screen's is
            SynchronizeWithVerticalRetrace = false,
            GraphicsProfile = GraphicsProfile.HiDef,
        };
        Window.Title = "Vubi";
        Window.AllowUserResizing = true;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        // after a longer delay the game goes on where it was, or the first words of a scene would be lost in it
        MaxElapsedTime = TimeSpan.FromSeconds(0.15);

        pictures = new PictureStore(graphics, game.Log, () => game.Scenes.Loaded.Append(game.Scenes.Survivors).SelectMany(Drawables).SelectMany(d => d.Pictures))
        {
            WindowScale = new Letterbox(new Point(graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight)).Scale,
        };
        game.Scenes.Prepare = Prepare;
        game.Scenes.PrepareSoon = o =>
        {
            pictures.DropIdle();
            DrawAside(o.AllBelow<Drawable>());
        };
        game.Voices.Heard = switches.Fast == 1;
        // the first scene's pictures are drawn while the window opens, which takes as long
        if (shots.Count == 0)
            game.Advance(0);
    }

    Letterbox Box => new(new Point(GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight));

    protected override void LoadContent()
    {
        pictures.AddPage();
        painter = new Painter(GraphicsDevice, pictures);
        if (switches.Fast == 1)
            speaker = new Speaker(game.Log);
        if (switches.Input is null)
        {
            ear = new Ear(game);
            var hands = new Hands(game.Input, Window, () => Box);
            Deactivated += (_, _) => hands.LetGo();
        }
        // the screen learns the window's size with the first picture: this one comes before the window can be seen
        GraphicsDevice.Present();
    }

    Func<bool> Prepare(Scene scene)
    {
        var (seen, hidden) = (Drawables(scene).Where(IsSeen).ToList(), Drawables(scene).Where(d => !IsSeen(d)).ToList());
        var ready = DrawAside(seen);
        if (shots.Count > 0)
            // the same picture at the same time, however fast the machine is
            while (!ready())
            {
                Thread.Sleep(1);
                pictures.Update();
            }
        return () =>
        {
            if (!ready())
                return false;
            // the last scene left its music and drawings behind; as long as the curtain is down, nobody sees the game hold its breath
            if (GC.GetTotalMemory(false) > MuchMemory)
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
            // panels and other faces have time until the child asks for them
            DrawAside(hidden);
            return true;
        };
    }

    Func<bool> DrawAside(IEnumerable<Drawable> drawables) => pictures.Prepare(drawables.SelectMany(d => d.Pictures, (d, p) => (p, Detail(d))));

    static IEnumerable<Drawable> Drawables(Scene scene) => scene.Roots.SelectMany(r => r.AllBelow<Drawable>());

    static bool IsSeen(Drawable drawable)
    {
        for (var o = drawable.Object; o is not null; o = o.Parent)
            if (o.Opacity <= 0)
                return false;
        return drawable.Visible && drawable.Object.Active;
    }

    static float Detail(Drawable drawable)
    {
        var world = drawable.Object.World;
        return MathF.Max(MathF.Sqrt(world.M11 * world.M11 + world.M12 * world.M12), MathF.Sqrt(world.M21 * world.M21 + world.M22 * world.M22));
    }

    /// <summary>One frame of the game. They come at its own rate; after a delay several come before the next picture.</summary>
    protected override void Update(GameTime time)
    {
        if (shots.TryPeek(out var shot) && game.Time.RealNow >= shot.At)
            return;
        // the child can't see where it flies
        if (Screen.IsMinimized(Window.Handle))
        {
            speaker?.Pause();
            SuppressDraw();
            return;
        }
        var seconds = 1.0 / game.Time.TargetFrameRate;
        pictures.Update();
        if (switches.Input is { } script)
            script.Play(game, seconds);
        else
            ear!.Listen(seconds);
        game.Advance(seconds);
        speaker?.Follow(game.Voices.Sounding, time.ElapsedGameTime.TotalSeconds);
        TargetElapsedTime = TimeSpan.FromSeconds(1.0 / game.Time.TargetFrameRate / switches.Fast);
        if (game.HasQuit)
            Exit();
    }

    protected override void Draw(GameTime time)
    {
        pictures.WindowScale = Box.Scale;
        painter.Paint(picture.Items, Box);
        // the window gets its size with the first picture, which is cut off on some systems
        if (!opened)
        {
            opened = true;
            return;
        }
        while (shots.TryPeek(out var shot) && game.Time.RealNow >= shot.At)
        {
            Save(shot.File);
            shots.Dequeue();
            if (shots.Count == 0)
                Exit();
        }
    }

    void Save(string file)
    {
        var size = Box.Window;
        var pixels = new byte[size.X * size.Y * 4];
        GraphicsDevice.GetBackBufferData(pixels);
        using var image = SKImage.FromPixelCopy(new SKImageInfo(size.X, size.Y, SKColorType.Rgba8888, SKAlphaType.Opaque), pixels);
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        using var stream = File.Create(file);
        png.SaveTo(stream);
    }

    protected override void OnExiting(object sender, ExitingEventArgs args) => game.Quit();

    protected override void UnloadContent()
    {
        painter.Dispose();
        pictures.Dispose();
    }
}
