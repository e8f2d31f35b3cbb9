using Vubi.Runtime.Objects;

namespace Vubi.Course.Chapters;

/// <summary>Lets everything happen at its second, as it was written down.</summary>
public sealed class Film : Component
{
    readonly PriorityQueue<Action, (float At, int Order)> cues = new();
    float time;
    int written;

    /// <summary>What comes at the same time happens in the order in which it was written.</summary>
    public void At(float seconds, Action happens) => cues.Enqueue(happens, (seconds, written++));

    protected override void OnFrame()
    {
        time += Time.Delta;
        while (cues.TryPeek(out var happens, out var when) && when.At <= time)
        {
            cues.Dequeue();
            happens();
        }
    }
}
