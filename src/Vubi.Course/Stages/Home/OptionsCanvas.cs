using System.Numerics;
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Stages.Home;

/// <summary>How loud the music is, the effects, the voices, and the child's own recordings.</summary>
static class OptionsCanvas
{
    const float Quietest = -40;

    public static SceneObject Build(Scene scene, CanvasMenuController menu, MixLevels mix, ParentalGateRandom gate) =>
        scene.AddCanvas("canvasOpciones", canvas =>
        {
            var volumes = Volumes.Of(scene.Game);
            (mix.masterMixer, mix.soundEffectMixer) = (volumes.MasterMixer, volumes.SoundEffectMixer);
            mix.efxSource = canvas.Add<SoundSource>(s => s.Group = volumes.Effects);
            mix.textos = new Text[4];

            canvas.AddImage("Paper", new(0, -20), "kit/panel", new(1360, 860)).Object.PopsUp();
            canvas.AddRibbon(new(0, 410), "Sonido", "panel-title-sea");
            Slider Row(string name, string icon, int text, float y, Action<float> changed)
            {
                canvas.AddImage("Icon", new(-530, y), "kit/icon-" + icon, new(120));
                var slider = canvas.AddSlider(name, new(20, y), 820);
                (slider.Least, slider.Most, slider.Whole) = (Quietest, 0, true);
                slider.Changed += changed;
                mix.textos[text] = canvas.AddText(name + "Value", new(540, y), new(140, 70), "0", 48);
                return slider;
            }
            menu.MusicVolumeSlider = Row("Music", "music", 1, 230, mix.SetMusicaVolumen);
            menu.EffectVolumeSlider = Row("Effects", "effects", 0, 70, mix.SetEfectosVolumen);
            menu.VoiceVolumeSlider = Row("Voice", "voice", 2, -90, mix.SetVoiceVolumen);
            menu.RecVolumeSlider = Row("Recordings", "microphone", 3, -250, mix.SetRecVolumen);
            menu.EffectVolumeSlider.Released += _ => mix.PlaySingle(scene.Game.Sounds["effects/star"]);

            canvas.AddRoundButton("OptionsBack", new(-850, 430), "sky", "back", 160, () =>
            {
                menu.Menu();
                menu.SaveState();
            });
            if (WebSite.Exists(scene.Game))
            {
                canvas.AddWordButton("Privacy", new(-300, -400), new(480, 100), "Privacidad", Kit.Grape, gate.RandomParentalGatePrivacidad);
                canvas.AddWordButton("Terms", new(300, -400), new(480, 100), "Condiciones", Kit.Grape, gate.RandomParentalGateCondiciones);
            }
            canvas.SetActive(false);
        });
}
