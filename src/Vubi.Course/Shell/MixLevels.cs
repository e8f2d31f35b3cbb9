using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Shell;

/// <summary>Passes the options' sliders on to what sounds, and writes their values beside them.</summary>
public sealed class MixLevels : Component
{
    /// <summary>Decibels at a slider's left end, where nothing is heard any more.</summary>
    public const float Quietest = -40;

    public Mixer masterMixer = null!, soundEffectMixer = null!;
    public SoundSource efxSource = null!;

    /// <summary>Effects, music, voice, recordings.</summary>
    public Text[] textos = [];

    public void SetMusicaVolumen(float musicVolume) => Set(masterMixer, Volumes.MusicLevel, 1, musicVolume);
    public void SetEfectosVolumen(float fxVolume) => Set(masterMixer, Volumes.EffectsLevel, 0, fxVolume);
    public void SetVoiceVolumen(float voiceVolume) => Set(soundEffectMixer, Volumes.VoiceLevel, 2, voiceVolume);
    public void SetRecVolumen(float voiceVolume) => Set(soundEffectMixer, Volumes.RecordingsLevel, 3, voiceVolume);

    void Set(Mixer mixer, string level, int text, float decibels)
    {
        mixer.Set(level, decibels <= Quietest ? MixerGroup.Silence : decibels);
        textos[text].Value = MathF.Round(100 * (1 - decibels / Quietest)).ToString(Time.Culture);
    }

    public void PlaySingle(Clip clip) => efxSource.Play(clip);
}
