namespace LarderLane.Engine;

/// <summary>
/// Files that can be had again when they are lost, such as downloads. Any thread may read and write them.
/// Paths are full ones.
/// </summary>
public static class SpareFiles
{
    static readonly Scoped<Task> writing = new(static () => Task.CompletedTask);

    /// <summary>None when it can't be read.</summary>
    public static byte[]? Read(string path)
    {
        try { return File.Exists(path) ? File.ReadAllBytes(path) : null; }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return null; }
    }

    /// <summary>Replaces a file in one step, also when several write it at once. Answers what went wrong, if anything did.</summary>
    public static string? Write(string path, byte[] content)
    {
        string aside = $"{path}.{Path.GetRandomFileName()}";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(aside, content);
            File.Move(aside, path, overwrite: true);
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return fault.Message; }
    }

    /// <summary>The same on another thread. A world that ends waits for it.</summary>
    public static Task<string?> WriteBehind(string path, byte[] content)
    {
        var latest = Task.Run(() => Write(path, content));
        writing.Value = Task.WhenAll(writing.Value, latest);
        return latest;
    }

    internal static void WaitForDisk() => writing.Value.Wait();
}
