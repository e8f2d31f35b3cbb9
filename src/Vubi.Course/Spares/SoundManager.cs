/*
 * Plays clips one after another and, for the letters, shows the vowel that goes with each clip.
 * LettersParte1 runs playLetters1, which hands each clip's index to check; check sets the two
 * tiles and starts Show, which times the letter's way in and out. voiceParte1 plays its own list
 * without any tiles. Voices and single effects share efxSource, and music has a source to itself.
 */
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Spares;

/// <summary>Presents the five vowels on a tile while they are said; a second tile lights up with them.</summary>
public sealed class SoundManager : Component
{
    /// <summary>The first clip that says a vowel; a, e, i, o and u follow each other.</summary>
    const int FirstVowel = 2;

    ManagerLetras _managerMacros = null!, _managerletras = null!;
    Animator lettersAnim = null!;

    public SceneObject ManagerMacros = null!, Managerletras = null!, LettersManager = null!;
    public SoundSource efxSource = null!, musicSource = null!;
    public float lowPitchRange = .95f, highPitchRange = 1.05f;

    /// <summary>Seconds after each clip.</summary>
    public float timeLapseVoice;

    public Clip[] voiceparte1 = [], lettersparte1 = [];

    protected override void OnCreated() =>
        (_managerMacros, _managerletras) = (ManagerMacros.Get<ManagerLetras>(), Managerletras.Get<ManagerLetras>());

    protected override void OnStart() => lettersAnim = LettersManager.Get<Animator>();

    public void voiceParte1() => Run(playparte1());

    public void LettersParte1() => Run(playLetters1());

    public void PlaySingle(Clip clip) => efxSource.Play(clip);

    public void backGroundMusic(Clip clip) => musicSource.Play(clip);

    public void RandomizeSfx(IReadOnlyList<Clip> clips)
    {
        // The pitch stays on efxSource, so clips played there later have it too, until the next
        // call here.
        efxSource.Pitch = Game.Chance.Between(lowPitchRange, highPitchRange);
        efxSource.Play(Game.Chance.Any(clips));
    }

    Steps playparte1()
    {
        foreach (var clip in voiceparte1)
        {
            efxSource.Play(clip);
            // The source doesn't report its end here, so the clip's own length sets the pace: 2
            // seconds with a lapse of .5 make 2.5.
            yield return Wait.Seconds(clip.Length + timeLapseVoice);
        }
    }

    Steps playLetters1()
    {
        for (var i = 0; i < lettersparte1.Length; i++)
        {
            efxSource.Play(lettersparte1[i]);
            check(i);
            yield return Wait.Seconds(lettersparte1[i].Length + timeLapseVoice);
        }
    }

    /// <summary>Shows the vowel that this clip says, if it says one.</summary>
    public void check(int i)
    {
        // Clip 2 gives 0, the a, and clip 6 gives 4, the u. Clips 0 and 1 fall below the range and
        // clip 7 above it; they are logged and leave the tiles alone.
        var vowel = i - FirstVowel;
        if (vowel is < 0 or > 4)
        {
            Game.Log.Write("vocal not found.");
            return;
        }
        Game.Log.Write("aeiou"[vowel].ToString());
        _managerMacros.SetMiddleColor();
        _managerletras.SetInitColor();
        _managerletras.ChangeLetter(vowel);
        Run(Show(isLast: vowel == 4));
    }

    /// <summary>
    /// Runs beside playLetters1, which doesn't wait for it: this takes 5 seconds, whatever the
    /// length of the clip.
    /// </summary>
    Steps Show(bool isLast)
    {
        lettersAnim.Fire("LetraIn");
        yield return Wait.Seconds(1);
        _managerletras.SetMiddleColor();
        yield return Wait.Seconds(4);
        // The u stays on its tile, and the second tile keeps its light.
        if (isLast)
            yield break;
        lettersAnim.Fire("LetraOut");
        _managerMacros.SetInitColor();
    }
}
