namespace Vubi.Runtime;

/// <summary>A mistake in the content: the message names the file and, where there is one, the line.</summary>
public sealed class ContentException(string message) : Exception(message);
