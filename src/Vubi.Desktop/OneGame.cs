namespace Vubi.Desktop;

/// <summary>
/// One game at a time keeps its memory in a folder: of two, the one that ends last would erase what the other saved. The
/// system lets go of the folder when the process ends, however it ends.
/// </summary>
public static class OneGame
{
    /// <summary>A game that was just closed may still be saving.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    /// <summary>What the systems call a file that somebody else holds: Windows, Linux, macOS.</summary>
    static readonly int[] Held = [unchecked((int)0x80070020), 11, 35];

    /// <summary>Takes the folder until the answer is disposed; null while another game has it. A folder that can't be written has nobody to be kept from.</summary>
    public static IDisposable? Take(string folder)
    {
        for (var end = DateTime.UtcNow + Patience; ; Thread.Sleep(50))
            try
            {
                Directory.CreateDirectory(folder);
                return new FileStream(Path.Combine(folder, "playing"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException e) when (Held.Contains(e.HResult))
            {
                if (DateTime.UtcNow > end)
                    return null;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                return Stream.Null;
            }
    }
}
