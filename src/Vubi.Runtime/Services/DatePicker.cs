/*
 * Puts a canvas over the scene on which a date is picked in steps. Show creates it with the
 * caller's two callbacks, and OnCreated starts from today and asks for the year. Each touched
 * value goes through Choose, which updates and reports the date, then has Ask rebuild the choices
 * for the next part. Close reports the date that stands and removes the picker.
 */
using System.Numerics;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Services;

/// <summary>Asks a grown-up for a date: a year, a month and a day, one touch each.</summary>
public sealed class DatePicker : Component
{
    enum Part { Day, Month, Year }

    /// <summary>The oldest date is so many years ago.</summary>
    const int Years = 100;

    const float Gap = 10;

    static readonly string[] Months =
        ["enero", "febrero", "marzo", "abril", "mayo", "junio", "julio", "agosto", "septiembre", "octubre", "noviembre", "diciembre"];

    static readonly Color Shade = Color.Hex("#281B42").WithAlpha(0.6f), Chosen = Color.Hex("#FFC93C"), Asked = Color.Hex("#FFE58A");

    Action<DateTime>? changed, closed;
    DateTime date;
    SceneObject? choices;

    /// <summary>Shows the picker over all else. It begins with today.</summary>
    /// <param name="changed">Called each time that the date changes.</param>
    /// <param name="closed">Called once, with the date that stands there in the end.</param>
    public static void Show(Component asker, Action<DateTime> changed, Action<DateTime> closed) =>
        asker.Object.Scene.AddCanvas("DatePicker", canvas =>
        {
            canvas.Order = 1000;
            canvas.Add<DatePicker>(picker => (picker.changed, picker.closed) = (changed, closed));
        });

    protected internal override void OnCreated()
    {
        date = Time.Clock().Date;
        Object.AddImage("Shade", Vector2.Zero, "kit/plain", DrawList.ViewSize).Color = Shade;
        Object.AddImage("Panel", Vector2.Zero, "kit/panel", new(1600, 980));
        Object.AddButton("DateDone", new(620, 375), "kit/button-leaf", "kit/icon-ok", 0.75f, Close);
        Ask(Part.Year);
    }

    /// <summary>Shows the date as it stands, and below it what one part of it can be.</summary>
    void Ask(Part part)
    {
        // Destroyed objects go only at the frame's end, so the old choices are hidden first, or
        // they would show among the new ones until then.
        choices?.SetActive(false);
        choices?.Destroy();
        choices = Object.Add("Choices", all =>
        {
            AddChoice(all, "DateDay", $"{date.Day}", new(-580, 375), new(200, 120), part == Part.Day ? Asked : Color.White, () => Ask(Part.Day));
            AddChoice(all, "DateMonth", Months[date.Month - 1], new(-225, 375), new(480, 120), part == Part.Month ? Asked : Color.White, () => Ask(Part.Month));
            AddChoice(all, "DateYear", $"{date.Year}", new(170, 375), new(280, 120), part == Part.Year ? Asked : Color.White, () => Ask(Part.Year));

            var newest = Time.Clock().Year;
            // Both ends count: if the newest year is 2030, the first is 1931, which gives 100
            // cells.
            var (columns, first, last, now) = part switch
            {
                Part.Year => (10, newest - Years + 1, newest, date.Year),
                Part.Month => (4, 1, 12, date.Month),
                _ => (7, 1, DateTime.DaysInMonth(date.Year, date.Month), date.Day),
            };
            // Whole-number division gives the rows: 31 days in 7 columns make 30 / 7 + 1 = 5, so a
            // cell is 200 by 140.
            var cell = new Vector2(1400f / columns, 700f / ((last - first) / columns + 1));
            for (var value = first; value <= last; value++)
            {
                // The loop has one variable for all rounds, so each button needs its own copy, or
                // all would choose last + 1. The place is the cell's centre counted in cells, with
                // rows going down: day 9 gives (1.5, -1.5).
                var (chosen, place) = (value, new Vector2((value - first) % columns + 0.5f, -((value - first) / columns) - 0.5f));
                var name = part == Part.Month ? Months[value - 1] : $"{value}";
                AddChoice(all, name, name, new Vector2(-700, 270) + place * cell, cell - new Vector2(Gap),
                    value == now ? Chosen : Color.White, () => Choose(part, chosen));
            }
        });
    }

    static void AddChoice(SceneObject parent, string name, string text, Vector2 at, Vector2 size, Color color, Action clicked)
    {
        var choice = parent.AddImage(name, at, "kit/panel", size);
        choice.Color = color;
        choice.Object.AddText("Text", Vector2.Zero, size - new Vector2(40, 0), text, Math.Min(72, size.Y * 0.7f));
        choice.Object.Add<Button>(b => b.Clicked += clicked);
    }

    void Choose(Part part, int value)
    {
        var (year, month, day) = (part == Part.Year ? value : date.Year, part == Part.Month ? value : date.Month, part == Part.Day ? value : date.Day);
        // The day is cut to the month's length, since DateTime throws on a day that doesn't exist:
        // January 31 becomes April 30 when April is touched.
        var picked = new DateTime(year, month, Math.Min(day, DateTime.DaysInMonth(year, month)));
        // Touching the value that already stands reports nothing, but still leads on to the next
        // part.
        if (picked != date)
        {
            date = picked;
            Fire(changed, date);
        }
        Ask(part == Part.Year ? Part.Month : Part.Day);
    }

    void Close()
    {
        Fire(closed, date);
        Object.Destroy();
    }
}
