namespace Vubi.Course.Texts;

/// <summary>A piece of a narration.</summary>
/// <param name="Start">Seconds from the start of the narration.</param>
/// <param name="Room">The seconds it should fit into; it is then spoken a little faster if need be.</param>
public readonly record struct Utterance(Speech Speech, double Start, double Room = double.PositiveInfinity);
