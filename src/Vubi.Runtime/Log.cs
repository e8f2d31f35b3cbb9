namespace Vubi.Runtime;

/// <summary>Plain lines for whoever works on the game. An error never stops it.</summary>
public sealed class Log
{
    readonly List<string> errors = [];

    public event Action<string>? Written;

    /// <summary>Errors since the game began; the first thousand tell enough.</summary>
    public IReadOnlyList<string> Errors => errors;

    /// <summary>
    /// Short marks such as "aqui", "?" or "entro" look like leftovers, but are meant: whoever follows the log sees by them how far
    /// a scene has come. Nothing in the game reads them.
    /// </summary>
    public void Write(string line) => Written?.Invoke(line);

    public void Error(string line)
    {
        // pictures and sounds are read on other threads
        lock (errors)
            if (errors.Count < 1000)
                errors.Add(line);
        Write("Error: " + line);
    }

    /// <summary>A mistake in the content is told to whoever wrote it: where the code met it is no help.</summary>
    public void Error(string where, Exception e) =>
        Error(e is ContentException ? $"{where}: {e.Message}" : $"{where}: {e.GetType().Name}: {e.Message}\n{e.StackTrace}");
}
