using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Animation;

/// <summary>Sets up a drawn figure: one object for each part, in its place, ready to be moved by an animator.</summary>
public static class Figure
{
    /// <summary>
    /// Adds the parts of a drawing below an object. Parts can hang on others by their <c>data-on</c>; then they follow them.
    /// </summary>
    public static void AddFigure(this SceneObject o, string file)
    {
        var book = o.Game.Pictures;
        var whole = book[file];
        if (whole.IsPlain)
            o.Add("Plain").Add<Sprite>(s => s.Picture = whole);
        var unit = o.StandsOnCanvas ? 1 : 1 / DrawList.PixelsPerUnit;
        var parts = book.Parts(file).ToList();
        var made = new Dictionary<string, (SceneObject Object, Picture Picture, int Index)>();
        // a part can be drawn before the one that it hangs on: an arm behind the body
        while (parts.Count > made.Count)
        {
            var before = made.Count;
            for (var i = 0; i < parts.Count; i++)
            {
                var part = parts[i];
                if (made.ContainsKey(part.Part!) || part.HangsOn is { } on && !made.ContainsKey(on))
                    continue;
                var (parent, from, index) = part.HangsOn is { } name ? made[name] : (o, whole, 0);
                var place = (part.Pivot - from.Pivot) * unit;
                var child = parent.Add(part.Part!, new(place.X, -place.Y), c => c.Add<Sprite>(s =>
                {
                    s.Picture = part;
                    s.Visible = !part.StartsHidden;
                }));
                child.Order = i - index;
                made[part.Part!] = (child, part, i);
            }
            if (made.Count == before)
                throw new ContentException($"{file}.svg: a part hangs on one that isn't there");
        }
    }
}
