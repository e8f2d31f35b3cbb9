using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Stages.Chapters;

/// <summary>Where a chapter plays, and what it sounds like there.</summary>
/// <param name="Art">Its folder below "chapters".</param>
/// <param name="Lift">What moves there and carries Vavoruv.</param>
/// <param name="Rises">Where the sun or the moon stands at the beginning.</param>
/// <param name="Sets">Where it has got to at the end, and how large it is then.</param>
/// <param name="Evening">What the colours turn to meanwhile.</param>
public sealed record ChapterPlace(int Chapter, string Art, string Music, string Lift, Vector2 Rises, Vector2 Sets, float Grown, Color Evening)
{
    public static readonly ChapterPlace
        Wood = new(34, "wood", "wood", "ledge", new(-4.9f, 2.9f), new(5.6f, 1.3f), 1.25f, Color.Hex("#FFEFD0")),
        // like the frog of the story he gets nearer and nearer to the moon
        Storm = new(35, "storm", "mountain", "lift", new(5.2f, 1.9f), new(1.5f, 2.1f), 2.3f, Color.Hex("#D9DCFF")),
        Night = new(36, "night", "sky", "lily", new(-5.4f, .9f), new(4.6f, 2.9f), 1.1f, Color.Hex("#D5D9FF"));

    public static ChapterPlace Of(int chapter) => chapter switch
    {
        34 => Wood,
        35 => Storm,
        _ => Night,
    };

    public string Scene => $"L{Chapter}";

    /// <summary>Fills the picture behind everything.</summary>
    public Daylight AddSky(SceneObject o)
    {
        Sprite Add(string name, int order) => o.Add(name, part => part.Order = order).Add<Sprite>(s => s.Picture = o.Game.Pictures[$"chapters/{Art}/{name}"]);
        var daylight = new Daylight
        {
            Light = Add("light", 1).Object, Clouds = Add("clouds", 2), Rain = this == Storm ? Add("rain", 3) : null,
            Rises = Rises, Sets = Sets, Grown = Grown, Evening = Evening,
        };
        daylight.Country.Add(Add("sky", 0));
        return o.Add(daylight);
    }
}
