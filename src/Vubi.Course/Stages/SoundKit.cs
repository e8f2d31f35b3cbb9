using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Stages;

/// <summary>What a scene sounds with.</summary>
public static class SoundKit
{
    public static SoundSource AddSource(this SceneObject parent, string name, MixerGroup group) =>
        parent.Add(name).Add<SoundSource>(s => s.Group = group);

    /// <summary>
    /// Is heard each time that the panel opens, by a child who can't read it yet. A mistake in the texts only leaves it mute: the
    /// lessons tell of it.
    /// </summary>
    public static void Speaks(this SceneObject sheet, string activity, string moment)
    {
        try
        {
            var line = sheet.Game.RecordLine(activity, moment, 1);
            sheet.Add("Voice").Add<SoundSource>(s => (s.Clip, s.Group, s.PlaysWhenEnabled) = (line, Volumes.Of(sheet.Game).Voice, true));
        }
        catch (ContentException e)
        {
            sheet.Game.Log.Error(e.Message);
        }
    }

    /// <summary>Plays on and on.</summary>
    /// <param name="volume">So quiet that each sound of a letter is heard over it, unless the scene has no voice.</param>
    public static SoundSource AddMusic(this Scene scene, string name, float volume = .25f) =>
        scene.Add("Music").Add<SoundSource>(s =>
            (s.Clip, s.Loop, s.PlaysWhenEnabled, s.Volume, s.Group) =
                (scene.Game.Sounds["music/" + name], true, true, volume, Volumes.Of(scene.Game).Music));

    /// <summary>The guide's voice, the effects, and the music of the country where he stands. A flight has sounds of its own.</summary>
    public static void AddSounds(this ActivityDirector director, string landscape)
    {
        var volumes = Volumes.Of(director.Game);
        director.voiceSource = director.Object.AddSource("Voice", volumes.Voice);
        director.efxSource = director.Object.AddSource("Effects", volumes.Effects);
        director.musicSource = director.Object.Scene.AddMusic(landscape);
    }
}
