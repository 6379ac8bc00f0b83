namespace LarderLane.Engine;

/// <summary>
/// Files that can be had again when they are lost, such as downloads. They can be read and written on any
/// thread, so that no frame waits for the disk. Paths are full ones.
/// </summary>
public static class SpareFiles
{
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
}
