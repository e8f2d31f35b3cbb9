namespace Vubi.Course;

/// <summary>Each book has a country of its own, and a music that goes with it.</summary>
public static class Landscapes
{
    static readonly string[] Names = ["shore", "meadow", "wood", "mountain", "desert", "sky"];

    /// <summary>Its pictures lie in "landscapes/NAME", its music is "music/NAME".</summary>
    public static string Of(int book) => Names[book - 1];
}
