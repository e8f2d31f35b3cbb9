using Vubi.Runtime;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Shell;

/// <summary>
/// How loud the family likes it. Every sound of a scene belongs to one of these groups, or to a group of the scene's own below
/// it, so that a lesson can fade its music without touching the family's setting.
/// </summary>
public sealed class Volumes : Component
{
    public const string MusicLevel = "VolumeMusica", EffectsLevel = "VolumenEffectos", VoiceLevel = "VolumeVoice", RecordingsLevel = "VolumeRec";

    public Mixer MasterMixer { get; } = new();
    public Mixer SoundEffectMixer { get; } = new();

    public MixerGroup Music { get; }
    public MixerGroup Effects { get; }
    public MixerGroup Voice { get; }
    public MixerGroup Recordings { get; }

    public Volumes()
    {
        Music = MasterMixer.Add(MusicLevel);
        Effects = MasterMixer.Add(EffectsLevel);
        Voice = SoundEffectMixer.Add(VoiceLevel);
        Recordings = SoundEffectMixer.Add(RecordingsLevel);
    }

    /// <summary>The game's own, made when it is first asked for.</summary>
    public static Volumes Of(Game game)
    {
        if (game.Instance<Volumes>() is { } found)
            return found;
        var made = game.Scenes.Survivors.Add("Volumes").Add<Volumes>();
        game.SetInstance(made);
        return made;
    }
}
