namespace Vubi.Runtime.Storage;

/// <summary>
/// A small text file that a crash or a power cut leaves either as it was or as it should be, with the version before it
/// beside it.
/// </summary>
static class SafeFile
{
    static string Fresh(string path) => path + ".new";
    static string Last(string path) => path + ".last";

    public static void Write(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var stream = new FileStream(Fresh(path), FileMode.Create, FileAccess.Write))
        {
            stream.Write(System.Text.Encoding.UTF8.GetBytes(text));
            stream.Flush(flushToDisk: true);
        }
        if (File.Exists(path))
            File.Replace(Fresh(path), path, Last(path));
        else
            File.Move(Fresh(path), path);
    }

    /// <summary>
    /// Reads the file, or the version before it if it is damaged. What is damaged is set aside with a line in the log.
    /// </summary>
    /// <param name="parse">Throws a <see cref="FormatException"/> if it can't make sense of the text.</param>
    public static T? Read<T>(string path, Func<string, T> parse, Log log) where T : class
    {
        foreach (var file in new[] { path, Last(path) })
            try
            {
                if (File.Exists(file))
                    return parse(File.ReadAllText(file));
            }
            catch (Exception e) when (e is FormatException or IOException or UnauthorizedAccessException)
            {
                log.Write($"{file} is damaged and set aside: {e.Message}");
                SetAside(file, log);
            }
        return null;
    }

    static void SetAside(string file, Log log)
    {
        try
        {
            File.Move(file, file + ".damaged", overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            log.Write($"{file} can't be moved: {e.Message}");
        }
    }
}
