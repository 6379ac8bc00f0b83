namespace LarderLane.Engine;

/// <summary>Files below the folder that keeps the player's data. Paths are relative to it and can't leave it.</summary>
public static class DataFiles
{
    public static string Folder => World.Current.Options.DataFolder;

    /// <exception cref="ArgumentException">The path would lead out of the data folder.</exception>
    public static string FullPath(string path)
    {
        string root = Path.GetFullPath(Folder), full = Path.GetFullPath(Path.Combine(root, path.TrimStart('/', '\\')));
        return full.TrimEnd(Path.DirectorySeparatorChar) == root.TrimEnd(Path.DirectorySeparatorChar)
            || full.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal) ? full
            : throw new ArgumentException($"\"{path}\" leads out of the data folder.");
    }

    public static bool Exists(string path) => File.Exists(FullPath(path));

    /// <summary>None when there is no such file.</summary>
    public static byte[]? Read(string path) => Exists(path) ? File.ReadAllBytes(FullPath(path)) : null;
    public static string? ReadText(string path) => Exists(path) ? File.ReadAllText(FullPath(path)) : null;

    /// <summary>Replaces a file. Whenever the program or the machine stops, either the old or the new content is there, whole.</summary>
    public static void WriteAtomically(string path, ReadOnlySpan<byte> content)
    {
        string file = FullPath(path), aside = file + ".new";
        if (file == FullPath("")) throw new ArgumentException("A file needs a name.");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using (var stream = new FileStream(aside, FileMode.Create, FileAccess.Write, FileShare.None, 0))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }
        File.Move(aside, file, overwrite: true);
    }

    public static void WriteAtomically(string path, string text) => WriteAtomically(path, System.Text.Encoding.UTF8.GetBytes(text));

    public static DateTime GetLastWriteTimeUtc(string path) => File.GetLastWriteTimeUtc(FullPath(path));
    public static void SetLastWriteTimeUtc(string path, DateTime time) => File.SetLastWriteTimeUtc(FullPath(path), time);

    /// <summary>Gives an unreadable file another name, so that nothing overwrites what may still be saved from it.</summary>
    public static void KeepAside(string path)
    {
        string file = FullPath(path), aside = file + ".bad";
        for (int i = 2; File.Exists(aside); i++) aside = $"{file}.bad-{i}";
        File.Move(file, aside);
        Log.Error($"\"{path}\" cannot be read; it was kept as \"{Path.GetFileName(aside)}\".");
    }

    public static void Delete(string path) => File.Delete(FullPath(path));

    /// <summary>Files directly in a folder, as paths that the other operations take.</summary>
    public static IEnumerable<string> List(string folder)
    {
        string full = FullPath(folder);
        return Directory.Exists(full)
            ? Directory.GetFiles(full).Order(StringComparer.Ordinal).Select(file => Path.Combine(folder, Path.GetFileName(file))) : [];
    }
}
