namespace Vubi.Course.Activities;

/// <summary>A board that tells more about a letter: "a o u".</summary>
public sealed record LetterBoard(string Name, string Letters, Spot Spot = Spot.Above, bool InView = false);

/// <summary>Where a board stands: in the place of a tile, or above them.</summary>
public enum Spot { Middle, Left, Right, Above, AboveLeft, AboveRight }
