using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Flight;
using Vubi.Course.LessonServices;
using Vubi.Course.Stages.Flights;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages;

/// <summary>The second activity of every day: a flight to a book, which opens. What stands on its pages is the day's own affair.</summary>
public static class BookStage
{
    /// <summary>The middle of the open book, and how far the camera turns to it, so that the guide stands beside it.</summary>
    public static readonly Vector2 Pages = new(280, 20);
    const float Turn = 3.4f;

    /// <param name="count">How many things there are to read.</param>
    /// <param name="addText">Puts up what is read, in front of the open book.</param>
    public static FlightStage Build(Scene scene, LessonScene place, BookDirector director, int count, Action<SceneObject> addText)
    {
        scene.Add("SoundManager").Add(director);

        var flight = new FlightStage(scene, place, director);
        flight.AtBook += director.PlayInteractive1Part1;
        flight.AtBook += () => flight.Camera.lerpSetOffSetx(0, Turn);
        var levels = scene.AddLevels();
        flight.Left += () => levels.ALoadLevel(place.Next.Name);
        AddSounds(director, place);

        var canvas = flight.Display.Canvas;
        var far = canvas.AddFarBook();
        flight.AtBook += () => far.SetActive(true);
        canvas.AddBook(Pages, director, far);
        director.magicD1 = canvas.AddMagic(Pages);
        addText(canvas);
        director.progressBar = canvas.AddStars(new(Pages.X, 410), count);
        (director.iconVoice, director.rec) = canvas.AddVoiceIcon(new(Pages.X, -395));
        if (director.HasParty)
            director.zoom = flight.Camera.Object.AddParty("Zoom");
        canvas.AddPause(levels, place.Book, director.voiceSource, director.musicSource, director.musicPowerUpSource, director.powerUpSource, director.musicSource2!);
        // the first lessons show what a spark is
        if (place.Lesson <= 3)
            director.ireIntro = AddFirstSpark(scene);
        return flight;
    }

    static void AddSounds(BookDirector director, LessonScene place)
    {
        var sounds = director.Game.Sounds;
        director.musicSource.Clip = sounds["music/" + place.Landscape];
        // the last two have the country's music alone
        if (place.Lesson < 32)
            (director.musicSource2!.Clip, director.musicSource2.Volume) = (sounds["music/breeze"], .5f);
        if (director.BeginsWithMagic)
            director.Ire_magia = sounds["effects/magic"];
        director.recAndPlay = sounds["effects/listen"];
    }

    /// <summary>Larger than the others, and right in front of him: he takes it as he sets off.</summary>
    static SceneObject AddFirstSpark(Scene scene) => scene.Add("IreIntro", new Vector2(3.2f, 0), o =>
    {
        o.Tag = Runner.Spark;
        o.LocalScale = new(2);
        o.Add("Look", look => look.PopsUp()).Add<Sprite>().Picture = scene.Game.Pictures["flight/spark"];
        o.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (.4f, true));
        o.SetActive(false);
    });
}
