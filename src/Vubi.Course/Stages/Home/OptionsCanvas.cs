/*
 * Builds the hidden sound options: four rows, each with a slider that hands its value to a method
 * of MixLevels and has the menu save when it is pressed or dragged. The local function Row makes a
 * row and returns its slider, which the menu keeps. MixLevels gets the mixers, the texts for the
 * values and a sound source to play a sample with.
 */
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Letters;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Stages.Home;

/// <summary>How loud the music is, the effects, the voices, and the child's own recordings.</summary>
static class OptionsCanvas
{
    public static SceneObject Build(Scene scene, CanvasMenuController menu, MixLevels mix, ParentalGateRandom gate) =>
        scene.AddCanvas("canvasOpciones", canvas =>
        {
            var volumes = Volumes.Of(scene.Game);
            (mix.masterMixer, mix.soundEffectMixer) = (volumes.MasterMixer, volumes.SoundEffectMixer);
            // In the effects group, so the sample is heard as loud as the effects are set.
            mix.efxSource = canvas.Add<SoundSource>(s => s.Group = volumes.Effects);
            mix.textos = new Text[4];

            canvas.AddImage("Paper", new(0, -20), "kit/panel", new(1400, 880)).Object.PopsUp();
            canvas.AddRibbon(new(0, 410), "Sonido", "panel-title-sea");
            // The argument text is the row's index in mix.textos and does not follow the order on
            // the screen: Music stands on top with 1, Effects below it with 0. A wrong index would
            // put a row's text in another one's place.
            Slider Row(string name, string words, string color, string icon, int text, float y, Action<float> changed)
            {
                canvas.AddBadge(new(-530, y), 140, color, icon);
                canvas.AddText("Words", new(20, y + 52), new(820, 60), words, 44).Style = new(44, Across.Left);
                // The slider runs in whole steps from MixLevels.Quietest up to 0, not from 0 to
                // 100, so its value is not the percentage shown beside it.
                var slider = canvas.AddSlider(name, new(20, y - 22), 820);
                (slider.Least, slider.Most, slider.Whole) = (MixLevels.Quietest, 0, true);
                slider.Changed += changed;
                // not only when it is let go: the options can be left before
                slider.Pressed += _ => menu.SaveState();
                slider.Dragged += _ => menu.SaveState();
                mix.textos[text] = canvas.AddText(name + "Value", new(525, y - 22), new(90, 60), "100", 44);
                mix.textos[text].Style = new(44, Across.Right);
                canvas.AddText("Unit", new(615, y - 22), new(70, 60), "%", 44).Style = new(44, Across.Left);
                return slider;
            }
            menu.MusicVolumeSlider = Row("Music", "Música", "grape", "music", 1, 230, mix.SetMusicaVolumen);
            menu.EffectVolumeSlider = Row("Effects", "Efectos", "sun", "effects", 0, 60, mix.SetEfectosVolumen);
            menu.VoiceVolumeSlider = Row("Voice", "Voces", "sea", "voice", 2, -110, mix.SetVoiceVolumen);
            menu.RecVolumeSlider = Row("Recordings", "La voz del niño", "coral", "microphone", 3, -280, mix.SetRecVolumen);
            // Played on release and not on Changed, so a drag doesn't set off a run of stars.
            menu.EffectVolumeSlider.Released += _ => mix.PlaySingle(scene.Game.Sounds["effects/star"]);

            canvas.AddRoundButton("OptionsBack", new(-850, 430), "sky", "back", 160, menu.Menu);
            if (WebSite.Exists(scene.Game))
            {
                canvas.AddWordButton("Privacy", new(-300, -400), new(480, 100), "Privacidad", Kit.Grape, gate.RandomParentalGatePrivacidad);
                canvas.AddWordButton("Terms", new(300, -400), new(480, 100), "Condiciones", Kit.Grape, gate.RandomParentalGateCondiciones);
            }
            // Hidden last, when all rows stand; the menu holds the canvas to show it.
            canvas.SetActive(false);
        });
}
