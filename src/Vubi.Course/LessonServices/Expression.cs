using Vubi.Runtime.Animation;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.LessonServices;

/// <summary>The faces that the drawn figures share: their eyes and mouths have the same names.</summary>
static class Expression
{
    static readonly string[] Mouths = ["rest", "a", "o", "e", "m", "smile"];

    /// <param name="view">"front/" where a figure is several drawings, nothing where it is one.</param>
    /// <param name="blink">The moment of the motion at which the eyes close for a blink.</param>
    public static Motion Face(string view, string mouth, float blink = -1, bool happy = false, bool surprised = false)
    {
        var face = new Motion("", 0);
        foreach (var shape in Mouths)
            face.Show($"{view}mouth-{shape}", shape == mouth);
        (float, float)[] shut = blink < 0 ? [] : [(blink, blink + .13f)];
        (float, float)[] open = blink < 0 ? [(0, 1e9f)] : [(0, blink), (blink + .13f, 1e9f)];
        face.Show(view + "eyes-happy", happy);
        if (happy)
            return face.Hide(view + "eyes").Hide(view + "pupils").Hide(view + "eyes-closed");
        return face.Show(view + "eyes", open).Show(view + "pupils", open).Show(view + "eyes-closed", shut)
            .Scale(view + "eyes", Still(surprised ? 1.15f : 1));
    }

    /// <summary>The mouth takes one shape after the other, each for so many seconds, to the motion's end.</summary>
    public static Motion Speak(this Motion motion, string view, string[] shapes, float pace)
    {
        var count = (int)MathF.Round(motion.Length / pace);
        foreach (var mouth in Mouths)
            motion.Show($"{view}mouth-{mouth}",
                [.. Enumerable.Range(0, count).Where(i => shapes[i % shapes.Length] == mouth).Select(i => (i * pace, (i + 1) * pace))]);
        return motion;
    }
}
