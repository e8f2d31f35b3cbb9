using System.Numerics;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Letters;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Stages;

/// <summary>The boards on which words and sentences are read.</summary>
public static class ReadingKit
{
    /// <summary>Comes in with "In" and leaves with "Out". The text is as large as the board allows, up to <paramref name="letters"/>.</summary>
    public static ReadingBoard AddReadingBoard(this SceneObject canvas, string name, Vector2 at, Vector2 size, ReadingText text, float letters = 300, bool inView = false) =>
        canvas.Add(name, at, size, text, letters, inView, "kit/board", new(250, 160));

    /// <summary>The same as a sheet that lies over both pages of an open book.</summary>
    public static ReadingBoard AddReadingPage(this SceneObject canvas, string name, Vector2 at, Vector2 size, ReadingText text) =>
        canvas.Add(name, at, size, text, 360, false, "kit/panel", new(160, 110));

    /// <summary>The lower edge of every board is so much broader than the upper one: it has a shadow.</summary>
    const float Shadow = 14;

    /// <param name="margin">Room around the letters, for the board's frame and for the letter that stands out.</param>
    static ReadingBoard Add(this SceneObject canvas, string name, Vector2 at, Vector2 size, ReadingText text, float letters, bool inView, string picture, Vector2 margin)
    {
        ReadingBoard board = null!;
        canvas.Add(name, at, o =>
        {
            var animator = o.ComesAndGoes(inView, moving =>
            {
                moving.AddImage("Board", default, picture, size);
                var written = moving.AddText("Text", new(0, Shadow / 2), size - margin, "", letters);
                written.Style = written.Style with { Bold = true, Apart = .075f, LineHeight = 1.15f, Down = Down.Balanced };
                board = o.Add(new ReadingBoard { Letters = written });
            });
            board.Animator = animator;
            board.Show(text);
        });
        return board;
    }
}
