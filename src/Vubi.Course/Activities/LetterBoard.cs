namespace Vubi.Course.Activities;

/// <summary>A board that tells more about a letter: "a o u".</summary>
public sealed record LetterBoard(string Name, string Letters, Place Place = Place.Above, bool InView = false);

/// <summary>Where a board stands: in the place of a tile, or above them.</summary>
public enum Place { Middle, Left, Right, Above, AboveLeft, AboveRight }
