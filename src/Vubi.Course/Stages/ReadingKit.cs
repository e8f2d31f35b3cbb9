using System.Numerics;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Stages;

/// <summary>The boards on which words and sentences are read.</summary>
public static class ReadingKit
{
    /// <summary>Room around the letters, for the board's frame.</summary>
    static readonly Vector2 Margin = new(220, 150);

    /// <summary>Comes in with "In" and leaves with "Out". The text is as large as the board allows, up to <paramref name="letters"/>.</summary>
    public static ReadingBoard AddReadingBoard(this SceneObject canvas, string name, Vector2 at, Vector2 size, ReadingText text, float letters = 300, bool inView = false)
    {
        ReadingBoard board = null!;
        canvas.Add(name, at, o =>
        {
            var animator = o.ComesAndGoes(inView, moving =>
            {
                moving.AddImage("Board", default, "kit/board", size);
                var written = moving.AddText("Text", new(0, 6), size - Margin, "", letters);
                written.Style = written.Style with { Bold = true, Apart = .075f, LineHeight = 1.15f };
                board = o.Add(new ReadingBoard { Letters = written });
            });
            board.Animator = animator;
            board.Show(text);
        });
        return board;
    }
}
