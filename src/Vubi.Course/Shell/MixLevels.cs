using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Shell;

/// <summary>Passes the options' sliders on to what sounds, and writes their values beside them.</summary>
public sealed class MixLevels : Component
{
    /// <summary>A slider's left end, where nothing is heard any more; 0 is its right end. Families have such values stored.</summary>
    public const float Quietest = -40;

    /// <summary>So many decibels less sound half as loud.</summary>
    const float Half = 10;

    public Mixer masterMixer = null!, soundEffectMixer = null!;
    public SoundSource efxSource = null!;

    /// <summary>Effects, music, voice, recordings.</summary>
    public Text[] textos = [];

    public void SetMusicaVolumen(float musicVolume) => Set(masterMixer, Volumes.MusicLevel, 1, musicVolume);
    public void SetEfectosVolumen(float fxVolume) => Set(masterMixer, Volumes.EffectsLevel, 0, fxVolume);
    public void SetVoiceVolumen(float voiceVolume) => Set(soundEffectMixer, Volumes.VoiceLevel, 2, voiceVolume);
    public void SetRecVolumen(float voiceVolume) => Set(soundEffectMixer, Volumes.RecordingsLevel, 3, voiceVolume);

    void Set(Mixer mixer, string level, int text, float slider)
    {
        var loudness = 1 - slider / Quietest;
        mixer.Set(level, loudness <= 0 ? MixerGroup.Silence : Half * MathF.Log2(loudness));
        textos[text].Value = MathF.Round(100 * loudness).ToString(Time.Culture);
    }

    public void PlaySingle(Clip clip) => efxSource.Play(clip);
}
