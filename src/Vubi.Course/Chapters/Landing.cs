/*
 * Compares the grounded state between frames and plays the dust when a flight ends.
 */
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;

namespace Vubi.Course.Chapters;

/// <summary>A little dust where Vavoruv comes down.</summary>
public sealed class Landing : Component
{
    bool flew;

    public required Scholar Scholar { get; init; }
    public required ParticleSystem Dust { get; init; }

    protected override void OnFrame()
    {
        if (flew && Scholar.isGrounded)
            Dust.Play();
        // Set after the test, which therefore still sees the previous frame's state.
        flew = !Scholar.isGrounded;
    }
}
