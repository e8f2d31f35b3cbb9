/*
 * Puts a chapter's scene together from its number. Build chooses a ChapterPlace and, through Cast,
 * a director, a scholar and two helpers for the same chapter, and then hands the director from
 * step to step so that its sounds, text, display, buttons and camera are filled in. The order
 * matters: the director is attached to its object before its Game and Object are read, and the
 * level is built before the canvas, the Riris and the camera ask for its stretches, regions and
 * length.
 */
using Vubi.Course.Chapters;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Stages.Chapters;

/// <summary>Builds a chapter: its place and level, Vavoruv and Riri, the page, and the director who knows them all.</summary>
public static class ChapterStage
{
    const string Lines = "chapters";

    /// <summary>Decibels of a chapter's music, which its scene turns up to the full, so that voices are heard over it.</summary>
    const float MusicLevel = -13;

    public static void Build(Scene scene, int chapter)
    {
        var place = ChapterPlace.Of(chapter);
        var (director, scholar, paragraphs, contacts) = Cast(chapter);
        scene.Add("SoundManager", o =>
        {
            o.Add(director);
            AddSounds(director, place);
            AddText(director, chapter);
        });
        var level = new LevelKit(scene, place);
        // For chapter 34 this reads levels/L34.txt. Stretches and Regions are empty and Length is
        // zero until it returns.
        level.Build(Level.Read(Path.Combine(scene.Game.Content, "levels", place.Scene + ".txt")));
        scene.AddCanvas("Canvas", canvas =>
        {
            canvas.AddDisplay(director, "chapters/leaf");
            var party = canvas.AddParty("Party");
            // The finale sits on the last stretch and begins together with the party, once the
            // progress display reports Complete.
            var finale = level.Stretches[^1].Add<Finale>();
            director.vavoruvProgressHUD.Bind(ChapterDisplay.Complete, () => party.SetActive(true));
            director.vavoruvProgressHUD.Bind(ChapterDisplay.Complete, finale.Begin);
            canvas.AddPage(director, $"chapters/{place.Art}");
            (director.iconVoice, director.rec) = canvas.AddVoiceIcon(new(800, -405));
            director.iconVoice.Order = 40;
            // The repeater is looked up on the object of rec, so this has to follow the line that
            // assigns rec.
            director.voiceRepeater = director.rec.Object.Get<VoiceRepeater>();
            director.levelmanager = scene.AddLevels();
            // also while the page covers all else
            canvas.AddPause(director.levelmanager, 6, director.voiceSource, director.musicSource, director.musicSource2!).pauseButton.Order = 50;
        });
        scene.AddScholar(scholar, paragraphs, contacts, director, level);
        director.AddWalkButtons(scholar);
        // Each region gets a Riri instance of its own, in the order of the regions. So riri[0]
        // belongs to the region whose entrance and exit markers end in 1.
        contacts.riri = [.. level.Regions.Select(region => scene.AddRiri(NewRiri(chapter), region, director))];
        director.kamvo2D = AddCamera(scene, place, scholar, level);
        // Chapter 34 alone starts with all but its first stretch inactive, and its director holds
        // the stretches by name. Its level needs at least four of them, because index 3 is read
        // here.
        if (director is SoundManagerL34 first)
        {
            (first.R1, first.R2, first.R3, first.R3Final) = (level.Stretches[0], level.Stretches[1], level.Stretches[2], level.Stretches[3]);
            foreach (var later in level.Stretches.Skip(1))
                later.SetActive(false);
        }
    }

    /// <summary>
    /// The four belong together, so they are chosen in one place. As in ChapterPlace.Of and
    /// NewRiri, a number other than 34 or 35 falls through to chapter 36; a new chapter needs its
    /// own arm in all three.
    /// </summary>
    static (ChapterDirector, Scholar, LostParagraphs, RiriContacts) Cast(int chapter) => chapter switch
    {
        34 => (new SoundManagerL34(), new Vavoruv_PlayerControllerL34(), new ParrafosPerdidosL34(), new Vavoruv_Riri_ControllerL34()),
        35 => (new SoundManagerL35(), new Vavoruv_PlayerControllerL35(), new ParrafosPerdidosL35(), new Vavoruv_Riri_ControllerL35()),
        _ => (new SoundManagerL36(), new Vavoruv_PlayerControllerL36(), new ParrafosPerdidosL36(), new Vavoruv_Riri_ControllerL36()),
    };

    static RiriController NewRiri(int chapter) => chapter switch
    {
        34 => new Riri_ControllerL34(),
        35 => new Riri_ControllerL35(),
        _ => new Riri_ControllerL36(),
    };

    static void AddSounds(ChapterDirector director, ChapterPlace place)
    {
        var (game, volumes, o) = (director.Game, Volumes.Of(director.Game), director.Object);
        director.voiceSource = o.AddSource("Voice", volumes.Voice);
        (director.efxSource, director.efx2Source) = (o.AddSource("Effects", volumes.Effects), o.AddSource("Effects2", volumes.Effects));
        director.jingleSource = o.AddSource("Jingle", volumes.Effects);
        // Both music sources share this group, so the level lowers them together: -13 decibels is
        // about .22 of the amplitude. Both loop and play as soon as they are enabled, but "power"
        // has volume 0 and is not heard until something raises it.
        var music = new MixerGroup(volumes.Music, MusicLevel);
        SoundSource Music(string name, float volume) => o.Add("Music").Add<SoundSource>(s =>
            (s.Clip, s.Loop, s.PlaysWhenEnabled, s.Volume, s.Group) = (game.Sounds["music/" + name], true, true, volume, music));
        (director.musicSource, director.musicSource2) = (Music(place.Music, 1), Music("power", 0));
        director.audioRecAndPlay = game.Sounds["effects/listen"];
        (director.botones, director.trozos, director.final) = (game.Sounds["effects/press"], game.Sounds["effects/page"], game.Sounds["effects/win"]);
        o.Add<SoundRayo>(s => s.rayo = o.Add("Thunder").Add<SoundSource>(t => (t.Clip, t.Group) = (game.Sounds["effects/thunder-soft"], volumes.Effects)));

        // Lines are picked by moment and by the chapter's number, so the same moment gives each
        // chapter its own clips.
        Clip[] Say(string moment) => game.Record(Lines, moment, place.Chapter);
        (director.audiosR1, director.audiosR2, director.audiosR3) = (Say("listening"), Say("repeating"), Say("alone"));
        director.frasesAleatorias = Say("remarks");
    }

    static void AddText(ChapterDirector director, int chapter)
    {
        var game = director.Game;
        // Throws if the course book has no text with this number.
        director.text = CourseBook.Of(game).Texts.Chapters.First(text => text.Number == chapter);
        // The clips lie in one flat row over all boxes, one for each breath. If the first box has
        // two breaths, the second box begins at parrafo[2]. Reordering boxes or breaths therefore
        // moves the clips with them.
        director.parrafo = [.. director.text.Boxes.SelectMany(box => box.Breaths).Select(breath => game.Record(breath.Text, [new Utterance(Speech.OfBreath(breath), 0)], breath.Seconds))];
        director.c2 = Runtime.Interface.Text.Ink;
        director.vavoruvHabla = true;
    }

    static CameraRig AddCamera(Scene scene, ChapterPlace place, Scholar scholar, LevelKit level)
    {
        const float bottom = -5, top = 20;
        var target = scene.Add("Lookout", o => o.Add<Lookout>(l => l.scholar = scholar));
        return scene.Add("Camera", camera =>
        {
            camera.Add(new Cinematic { ReturnSeconds = .8f });
            camera.Add(new CameraRig { Targets = [target], HorizontalFollowSmoothness = .3f, FollowsVertically = true }, rig =>
            {
                // The view stays between the level's ends and between heights -5 and 20, so the
                // area is 25 high.
                rig.Limits = new Area(0, bottom, level.Length, top - bottom);
                rig.InSight = scholar.Object;
                var sky = scene.Add("sky", o => o.Order = -1000);
                var daylight = place.AddSky(sky);
                // Asked anew each time, so the light follows where he is and not how long he has
                // played: at x = 30 in a level 120 long it is .25, and it goes back when he does.
                daylight.Passed = () => scholar.Object.Position.X / level.Length;
                rig.Layers.Add(new ParallaxLayer(sky, 0));

                void Layer(string name, float speed, int order)
                {
                    var layer = scene.Add(name, new(0, bottom), o => o.Order = order);
                    var drawn = layer.Add(new Backdrop { Picture = scene.Game.Pictures[$"chapters/{place.Art}/{name}"] });
                    // what is near keeps its colours, as all that carries him
                    if (speed < 1)
                        daylight.Country.Add(drawn);
                    rig.Layers.Add(new ParallaxLayer(layer, speed));
                }
                // From here to "front", speed and order rise together, from the slow far hills
                // behind to what passes faster than the floor in front of him. A higher order is
                // drawn further in front; the sky, with speed 0 and order -1000, lies behind them
                // all.
                Layer("far", .12f, -900);
                Layer("mid", .3f, -800);
                Layer("near", .6f, -700);
                Layer("floor", 1, -20);
                Layer("front", 1.35f, 400);
            });
        }).Get<CameraRig>();
    }
}
