using Vubi.Course.Texts;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;

namespace Vubi.Course.LessonServices;

/// <summary>A word or sentence that appears piece by piece under the finger that pulls its slider.</summary>
public sealed class SliderController : Component
{
    /// <summary>Seconds that a child may look at it before the hand shows again what to do.</summary>
    const double Patience = 4;

    double idle = Patience;

    public ReadingBoard Board = null!;
    public Slider Slider = null!;

    /// <summary>Shows how to pull.</summary>
    public SceneObject Hand = null!;

    /// <summary>Appears when all is found.</summary>
    public ParticleSystem magic = null!;

    /// <summary>A piece shows while the slider stands above its number; 1 is the very end.</summary>
    public IReadOnlyList<double> Thresholds = [];

    /// <summary>All is found. The slider stays at its end.</summary>
    public bool Done => !Slider.Interactable;

    protected override void OnCreated()
    {
        Slider.Changed += Show;
        Show(0);
    }

    protected override void OnFrame()
    {
        idle = Slider.IsPressed ? 0 : idle + Time.Delta;
        Hand.SetActive(!Done && idle >= Patience);
    }

    /// <summary>What the finger has just found is lit, so that a child sees where it makes the next letter.</summary>
    void Show(float value)
    {
        var found = Enumerable.Range(0, Thresholds.Count).Where(piece => value >= 1 || value > Thresholds[piece]).ToList();
        Board.Paint(Board.Letters.Color);
        Board.Hide(Enumerable.Range(0, Thresholds.Count).Except(found));
        // an accent is lit with its letter
        if (found.FindLastIndex(piece => Board.Shown.Pieces[piece].HasLetter) is >= 0 and var letter)
            Board.Light(new Glow(Tint.Sound, found[letter..]));
        if (value < 1)
            return;
        Slider.Interactable = false;
        magic.Play();
    }
}
