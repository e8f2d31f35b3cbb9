namespace Vubi.Runtime.Input;

/// <summary>The keys that the game knows; what is typed comes as text.</summary>
public enum Key { Left, Right, Up, Down, A, D, W, S, Space, Enter, Escape }
