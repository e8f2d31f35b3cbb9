using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.LessonServices;

/// <summary>Stops an activity's time and voices, and lets them go on.</summary>
public sealed class Pause : Component
{
    /// <summary>The sources that sound on through a power-up's pause.</summary>
    const int PowerUpSources = 4;

    public SceneObject pauseButton = null!, pausePanel = null!;

    /// <summary>The activity's voices and music; the first four sound on through a power-up's pause.</summary>
    public SoundSource[] audioSource = [];

    protected override void OnCreated() => Game.SetInstance(this);

    public void OnPause()
    {
        OnPauseTutorial();
        ShowPanel(true);
    }

    public void OnUnPause()
    {
        OnUnPauseTutorial();
        ShowPanel(false);
    }

    /// <summary>Without the panel.</summary>
    public void OnPauseTutorial()
    {
        Time.Scale = 0;
        foreach (var source in audioSource)
            source.Pause();
    }

    public void OnUnPauseTutorial()
    {
        Time.Scale = 1;
        foreach (var source in audioSource)
            source.Resume();
    }

    public void stopAudio()
    {
        foreach (var source in audioSource)
            source.Stop();
    }

    public void OnPausePowerUp() => PowerUp(0);

    public void OnUnPausePowerUp() => PowerUp(1);

    void PowerUp(float scale)
    {
        Time.Scale = scale;
        foreach (var source in audioSource.Take(PowerUpSources))
            source.Resume();
    }

    void ShowPanel(bool shown)
    {
        pausePanel.SetActive(shown);
        pauseButton.SetActive(!shown);
    }
}
