using Vubi.Runtime;
using Vubi.Runtime.Drawing;

namespace Vubi.Course.Stages.Chapters;

/// <summary>Where a chapter plays, and what it sounds like there.</summary>
/// <param name="Art">Its folder below "chapters".</param>
/// <param name="Lift">What moves there and carries Vavoruv.</param>
public sealed record ChapterPlace(int Chapter, string Art, string Music, string Lift)
{
    public static ChapterPlace Of(int chapter) => chapter switch
    {
        34 => new(34, "wood", "wood", "ledge"),
        35 => new(35, "storm", "mountain", "lift"),
        _ => new(36, "night", "sky", "lily"),
    };

    public string Scene => $"L{Chapter}";
}
