using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 26: ch.</summary>
public sealed class SoundManagerL26D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerLetrasC", "c", Place.Left, InView: true),
        new("ManagerLetrasH", "h", Place.Right, InView: true),
    ];

    public override string Lights(int syllable) => syllable < 4
        ? "a0-1/1.2 a2/1.5 b0-2+sparkle+cheer/1 out/0"
        : "a0-1/1.2 a2/1.5 b0-2+sparkle/0";
}
