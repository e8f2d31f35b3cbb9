using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Flight;

/// <summary>The bar of magic at the edge of the screen, with an icon for each power.</summary>
public sealed class ProgressBar : Component
{
    /// <summary>What the icons' animators are asked for; a clip named "Action" plays while a power lasts.</summary>
    public const string In = "In", Out = "Out", Action = "Action", StopAction = "StopAction", Entrance = "Entrada";

    const float EntranceSeconds = 4.2f;

    public Slider slider = null!;

    /// <summary>From 0 to 1, where it is full. Nothing holds it there.</summary>
    public float score;

    /// <summary>A bump costs magic, and how much.</summary>
    public bool loseIre;
    public float loseIreSize = .01f;

    /// <summary>The power drawn last, and the one given last: 1 is the magnet, 2 the star.</summary>
    public int PowerUpChoise, PowerUpLast;

    public Animator magnetic = null!, particle = null!, fire = null!, ghost = null!, progressBarHud = null!;
    public ParticleSystem particulaMagnetic = null!, particulaParticle = null!, particulaFire = null!, particulaGhost = null!,
        particulasLoseIre = null!, particulasFill = null!;

    /// <summary>Its animator is needed for the entrance only.</summary>
    public SceneObject progressBarAnimator = null!;

    protected override void OnCreated() => Game.SetInstance(this);

    protected override void OnStart() => Run(ChangeSpeed(1, score, 2));

    protected override void OnFrame() => slider.Value = score;

    // ---- which power glows

    public void ChangeP1() => Glow(particulaMagnetic);
    public void ChangeP2() => Glow(particulaParticle);
    public void ChangeP3() => Glow(particulaFire);
    public void ChangeP4() => Glow(particulaGhost);

    void Glow(ParticleSystem power)
    {
        foreach (var other in (ParticleSystem[])[particulaMagnetic, particulaParticle, particulaFire, particulaGhost])
            if (other != power)
                other.Stop();
        power.Play();
    }

    // ---- which icon is there

    public void EntradaMagnetic() => Swap(particle, magnetic);
    public void EntradaParticulas() => Swap(magnetic, particle);
    public void FireIn() => Swap(particle, fire);

    static void Swap(Animator leaves, Animator comes)
    {
        Retire(leaves);
        comes.Fire(In);
    }

    internal static void Retire(Animator icon)
    {
        icon.Fire(StopAction);
        icon.Fire(Out);
    }

    public void MagneticIn() => Activate(magnetic, particle, ghost, fire);
    public void ParticulasIn() => Activate(particle, magnetic, ghost, fire);
    public void GhostIn() => Activate(ghost, magnetic, particle, fire);

    static void Activate(Animator icon, params Animator[] others)
    {
        foreach (var other in others)
            if (other.Clip == Action)
                Retire(other);
        icon.Fire(In);
        icon.Fire(Action);
    }

    // ---- the bar itself

    public void LoseIre()
    {
        particulasLoseIre.Play();
        if (loseIre)
            score = Math.Max(0, score - loseIreSize);
    }

    public void EntradaProgressBarHud()
    {
        progressBarHud.Fire(Entrance);
        particulasFill.Play();
    }

    public void DesactivarAnimatorProgressBar() => Run(DesactivarAnimator());

    Steps DesactivarAnimator()
    {
        yield return Wait.Seconds(EntranceSeconds);
        progressBarAnimator.Get<Animator>().Enabled = false;
    }

    public void lerpFill() => Run(ChangeSpeed(1, score, 2));

    /// <summary>Sweeps what the bar shows, not what it holds.</summary>
    public Steps ChangeSpeed(float v_start, float v_end, float duration)
    {
        for (var elapsed = 0f; elapsed < duration;)
        {
            var part = Math.Clamp(elapsed / duration, 0, 1);
            elapsed += Time.Delta;
            slider.Value = v_start + part * (v_end - v_start);
            yield return Wait.Frame;
        }
    }

    /// <summary>The magnet and the star in turn; chance begins.</summary>
    public int RandomPowerUpLibro5()
    {
        do
            PowerUpChoise = Game.Chance.Whole(1, 3);
        while (PowerUpChoise == PowerUpLast);
        PowerUpLast = PowerUpChoise;
        Game.Log.Write($"{PowerUpLast}");
        return PowerUpLast;
    }
}
