using System.Numerics;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;

namespace Vubi.Course.LessonServices;

/// <summary>Tiles side by side that show one syllable after the other, a letter on each. Those that aren't needed stay away.</summary>
public sealed class LetterRow : Component, ILights
{
    /// <summary>A tile or board can be seen, and isn't leaving.</summary>
    public static bool IsThere(Animator tileOrBoard) => tileOrBoard.State is not ("Gone" or "Going");

    /// <summary>In reading order. Entry i of a tile is its letter in syllable i; an empty one keeps it away.</summary>
    public ManagerLetras[] Tiles = [];

    /// <summary>These keep their place from syllable to syllable.</summary>
    public int[] Staying = [];

    /// <summary>From the middle of one tile to the next.</summary>
    public float Step;

    /// <summary>Puts a syllable's letters up at rest, without bringing them in.</summary>
    public void Set(int syllable)
    {
        var shown = Tiles.Where(tile => tile.letterValues[syllable] != "").ToList();
        for (var i = 0; i < shown.Count; i++)
        {
            shown[i].ChangeLetter(syllable);
            shown[i].SetOriginalColor();
            shown[i].Object.LocalPosition = new Vector2((i - (shown.Count - 1) / 2f) * Step, 0);
        }
    }

    public void Show(int syllable)
    {
        Set(syllable);
        foreach (var tile in Tiles)
            if (tile.letterValues[syllable] != "")
                Fire(tile, "In");
    }

    /// <summary>What has just been said keeps its colour; the tile that hops is the one to be heard now.</summary>
    public void Light(Glow glow)
    {
        foreach (var piece in glow.Pieces)
        {
            if (glow.Tint == Tint.Sound)
                Tiles[piece].SetMiddleColor();
            else
                Tiles[piece].SetFinalColor();
            Fire(Tiles[piece], "Hop");
        }
    }

    /// <summary>All of the syllable at once.</summary>
    public void Paint(Tint tint) => Light(new Glow(tint, [.. Enumerable.Range(0, Tiles.Length)]));

    public void Leave()
    {
        for (var i = 0; i < Tiles.Length; i++)
            if (!Staying.Contains(i))
                Fire(Tiles[i], "Out");
    }

    public void LeaveAll()
    {
        foreach (var tile in Tiles)
            Fire(tile, "Out");
    }

    public void Fire(string trigger, int tile) => Fire(Tiles[tile], trigger);

    /// <summary>Brings these tiles in anew, wherever they were.</summary>
    public void ComeAgain(params ReadOnlySpan<int> tiles)
    {
        foreach (var tile in tiles)
            Tiles[tile].Object.Get<Animator>().Play("Coming");
    }

    static void Fire(ManagerLetras tile, string trigger) => tile.Object.Get<Animator>().Fire(trigger);
}
