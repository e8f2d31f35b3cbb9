using Vubi.Course.Texts;

namespace Vubi.Voices;

/// <summary>A recording, and when single sounds are heard in it.</summary>
sealed record Take(float[] Samples, IReadOnlyList<SaidSound> Sounds);
