/*
 * Runs the home screen, where one canvas at a time takes over from the menu through Swap. At the
 * start it greets a first visitor, puts the stored volumes on the sliders and then follows the
 * BackLesson mark, which LevelManager sets to 1 when a child leaves a map: the books open in place
 * of the menu. Volumes go from preferences to sliders in LoadState and back in SaveState.
 */
using Vubi.Course.Profiles;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Shell;

/// <summary>The home screen: the menu, and what it leads to.</summary>
public sealed class CanvasMenuController : Component
{
    public SceneObject canvasMenu = null!, canvasLecciones = null!, canvasOpciones = null!, canvasProfile = null!, canvasParents = null!;

    /// <summary>Greets whoever opens the game for the first time.</summary>
    public SceneObject panelIntroAndriod = null!;

    /// <summary>
    /// The mark as it was before this visit: 0 means that the greeting hasn't been shown yet.
    /// </summary>
    public int panelIntro;

    public Slider MusicVolumeSlider = null!, EffectVolumeSlider = null!, VoiceVolumeSlider = null!, RecVolumeSlider = null!;

    /// <summary>How loud it is as long as nobody has moved the sliders.</summary>
    public float MusicVolume, EffectVolume, VoiceVolume, RecVolume;

    (Slider Slider, string Key, float Default)[] Channels =>
    [
        (MusicVolumeSlider, "MusicVolume", MusicVolume),
        (EffectVolumeSlider, "FxVolume", EffectVolume),
        (VoiceVolumeSlider, "VoiceVolume", VoiceVolume),
        (RecVolumeSlider, "RecVolume", RecVolume),
    ];

    protected override void OnStart()
    {
        CheckPanelOS();
        // This object has to carry both SocialScript and CanvasLeccionesManager, since both are
        // fetched from it below.
        var controller = Game.Objects.Find("GameController")!;
        LoadState();
        controller.Get<SocialScript>().Enabled = true;
        if (Game.Preferences.Int("BackLesson") != 1)
            return;
        // The mark counts once. Left at 1, it would open the books at the next start of the home
        // screen too.
        Game.Preferences.Set("BackLesson", 0);
        Swap(canvasLecciones, canvasMenu);
        // Swap only shows the canvas. Which books are awake, and their covers, is worked out from
        // the stored progress here.
        controller.Get<CanvasLeccionesManager>().SetArt();
    }

    public void CheckPanelOS()
    {
        // Read before the write below, or a first visit would look like a later one.
        panelIntro = Game.Preferences.Int("PanelIntro");
        Game.Preferences.Set("PanelIntro", 1);
        if (panelIntro == 0)
            panelIntroAndriod.SetActive(true);
    }

    // ---- from screen to screen

    public void Lecciones() => Swap(canvasLecciones, canvasMenu);
    public void BackLecciones() => Lecciones();

    public void LeccionesBack()
    {
        Game.Preferences.Set("BackLesson", 0);
        Swap(canvasMenu, canvasLecciones);
    }

    public void Options() => Swap(canvasOpciones, canvasMenu);
    public void Menu() => Swap(canvasMenu, canvasOpciones);
    public void Profile() => Swap(canvasProfile, canvasMenu);
    public void ProfileBack() => Swap(canvasMenu, canvasProfile);
    public void Parents() => Swap(canvasParents, canvasMenu);
    public void ParentsBack() => Swap(canvasMenu, canvasParents);
    /// <summary>
    /// Hides nothing, unlike its neighbours.
    /// </summary>
    public void BackMenu() => canvasMenu.SetActive(true);

    static void Swap(SceneObject show, SceneObject hide)
    {
        show.SetActive(true);
        hide.SetActive(false);
    }

    // ---- volumes

    public void LoadState()
    {
        // A stored volume wins; the default counts only while its key has none.
        foreach (var (slider, key, otherwise) in Channels)
            slider.Value = Game.Preferences.Float(key, otherwise);
    }

    public void SaveState()
    {
        // Writes untouched sliders as well, so after the first save the defaults no longer count.
        foreach (var (slider, key, _) in Channels)
            Game.Preferences.Set(key, slider.Value);
    }

    public void Exit()
    {
        // Moving a slider stores nothing here by itself, so the volumes are written before the
        // game ends.
        SaveState();
        Game.Quit();
    }

    // ---- the web site

    public void CondicionesDeUso() => WebSite.Open(Game, "/politica-eula/");
    public void CondicionesPrivacidad() => WebSite.Open(Game, "/politica-de-privacidad/");
    public void Web() => WebSite.Open(Game, "/");
}
