using Vubi.Course.Texts;

namespace Vubi.Voices;

/// <summary>A recording, and when single sounds are heard in it, or the words that follow lights.</summary>
sealed record Take(float[] Samples, IReadOnlyList<SaidSound> Sounds);
