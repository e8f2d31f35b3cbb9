using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Spares;

/// <summary>
/// A stop on the way through lesson 1's third day: at each visit the child reads the next of three sentences. No way leads
/// here yet.
/// </summary>
public sealed class SoundManagerD3CheckPoint : ActivityDirector
{
    const string Visits = "StateVocal", Magic = "TotalIre";

    public static readonly Timeline[] Lights =
    [
        Timeline.Of("/.8 a0/.8 a1/.8 a2/.8 b0-2 b3 a4 a5 b4-5 a6 a7 a8 a9-10 b6-7/.5 b8-10/.5 c0-2/.2 c3/.2 c4-5/.5 c6-7/.2 c8-10/0"),
        Timeline.Of("a0 a1 b0-1 a2 a3 a4 a5-6 b2-3/.5 b4-6/.5 a7 a8 b7-8 a9 a10 a11 b9/.5 b10-11/.5 c0-1/.5 c2-6/.5 c7-8/.5 c9-11/0"),
        Timeline.Of("a0 a1 a2 a3 b0-3 a4 a5 b4-5 a6 a7 a8 a9 b6-7/.5 b8-9 c0-3/.5 c4-5/.5 c6-9/0"),
    ];

    public LevelManager l_Manager = null!;

    /// <summary>Shows the magic gathered so far.</summary>
    public Image ProgressBar = null!;
    public float ireTotal;

    /// <summary>The sentence to read next, from 0.</summary>
    public int stateVocal;

    /// <summary>A board for each sentence. It stays when the sentence is read.</summary>
    public ReadingBoard[] boards = [];
    public Clip[] oraciones = [], aciertos = [];

    protected override void OnStart()
    {
        ireTotal = Game.Preferences.Float(Magic);
        ProgressBar.FillAmount += ireTotal;
        stateVocal = Game.Preferences.Int(Visits);
    }

    public void Play()
    {
        if (stateVocal >= 0 && stateVocal < Lights.Length)
            Run(Read(stateVocal));
    }

    Steps Read(int sentence)
    {
        var (first, board) = (sentence == 0, boards[sentence]);
        board.Come();
        if (first)
            Game.Log.Write("1");
        yield return Seconds(first ? 10 : 2);
        if (first)
            Game.Log.Write("10");
        PlaySingleVoice(oraciones[sentence]);
        yield return Run(Light(board, Lights[sentence]));
        yield return Run(ChildsTurn(() => board.Paint(Tint.Syllable)));
        board.Paint(Tint.Fluent);
        if (!first)
            RandomizeSfx(aciertos);
        yield return Seconds(1);
        if (first)
            RandomizeSfx(aciertos);
        path.Resume();
    }

    /// <summary>The sentence is done; the next visit has the next one.</summary>
    public void SumarStateVocal() => Game.Preferences.Set(Visits, ++stateVocal);

    public void CheckLoadLevel()
    {
        if (stateVocal == 2)
            l_Manager.L1D3R3();
        else
            l_Manager.L1D3R2();
    }
}
