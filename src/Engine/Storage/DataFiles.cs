using System.Diagnostics;

namespace LarderLane.Engine;

/// <summary>Files below the folder that keeps the player's data. Paths are relative to it and can't leave it.</summary>
public static class DataFiles
{
    /// <summary>In seconds. Virus scanners and backups hold a file for moments; who holds it longer isn't waited for.</summary>
    public static readonly Scoped<double> Patience = new(3);

    static readonly Scoped<bool> isLocked = new();
    static readonly Scoped<Action?> written = new();

    /// <summary>
    /// A file is there but another program keeps it. What it holds isn't known, so until the game starts again nothing is written: not
    /// over it, and not beside it, where files would no longer fit together.
    /// </summary>
    public static bool IsLocked => isLocked.Value;

    /// <summary>Called after every file that was written, so that a test can see what a program that stops there leaves behind.</summary>
    public static Action? Written { set => written.Value = value; }

    public static string Folder => World.Current.Options.DataFolder;

    /// <exception cref="ArgumentException">The path would lead out of the data folder.</exception>
    public static string FullPath(string path)
    {
        string root = Path.GetFullPath(Folder).TrimEnd(Path.DirectorySeparatorChar);
        string full = Path.GetFullPath(Path.Combine(Folder, path.TrimStart('/', '\\')));
        return full.TrimEnd(Path.DirectorySeparatorChar) == root
            || full.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal) ? full
            : throw new ArgumentException($"\"{path}\" leads out of the data folder.");
    }

    public static bool Exists(string path) => File.Exists(FullPath(path));

    /// <summary>None when there is no such file, or when it stays locked.</summary>
    public static byte[]? Read(string path)
    {
        byte[]? content = null;
        string file = FullPath(path);
        Patiently(path, () => content = File.Exists(file) ? File.ReadAllBytes(file) : null);
        return content;
    }

    public static string? ReadText(string path)
    {
        if (Read(path) is not { } content) return null;
        using var reader = new StreamReader(new MemoryStream(content));
        return reader.ReadToEnd();
    }

    static void Patiently(string path, Action action)
    {
        for (long start = Stopwatch.GetTimestamp(); ; Thread.Sleep(20))
        {
            try
            {
                action();
                return;
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                if (!IsLocked && Stopwatch.GetElapsedTime(start).TotalSeconds < Patience.Value) continue;
                Log.Error($"\"{path}\" is kept by another program, so nothing is saved until the next start: {fault.Message}");
                isLocked.Value = true;
                return;
            }
        }
    }

    /// <summary>Replaces a file. Whenever the program or the machine stops, either the old or the new content is there, whole.</summary>
    /// <param name="isUrgent">Otherwise a machine that loses its power may lose this file, too: nobody waits for the disk itself.</param>
    /// <exception cref="IOException">The disk refused, or <see cref="IsLocked"/>.</exception>
    public static void WriteAtomically(string path, ReadOnlySpan<byte> content, bool isUrgent = true)
    {
        if (IsLocked) throw new IOException("Nothing is saved until the next start.");
        string file = FullPath(path), aside = file + ".new";
        if (file == FullPath("")) throw new ArgumentException("A file needs a name.");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using (var stream = new FileStream(aside, FileMode.Create, FileAccess.Write, FileShare.None, 0))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: isUrgent);
        }
        File.Move(aside, file, overwrite: true);
        written.Value?.Invoke();
    }

    public static void WriteAtomically(string path, string text) => WriteAtomically(path, System.Text.Encoding.UTF8.GetBytes(text));

    public static DateTime GetLastWriteTimeUtc(string path) => File.GetLastWriteTimeUtc(FullPath(path));

    /// <summary>A date only orders copies, so it isn't worth a quarrel with whoever holds the file.</summary>
    public static void SetLastWriteTimeUtc(string path, DateTime time)
    {
        try { File.SetLastWriteTimeUtc(FullPath(path), time); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { Log.Error($"\"{path}\" keeps its date: {fault.Message}"); }
    }

    /// <summary>Gives a damaged file another name, so that nothing overwrites what may still be saved from it.</summary>
    public static void KeepAside(string path)
    {
        if (IsLocked || !Exists(path)) return;
        string file = FullPath(path), aside = file + ".bad";
        for (int i = 2; File.Exists(aside); i++) aside = $"{file}.bad-{i}";
        Patiently(path, () => File.Move(file, aside));
        if (!IsLocked) Log.Error($"\"{path}\" is damaged; it was kept as \"{Path.GetFileName(aside)}\".");
    }

    /// <summary>Files directly in a folder, as paths that the other operations take.</summary>
    public static IEnumerable<string> List(string folder)
    {
        string full = FullPath(folder);
        return Directory.Exists(full)
            ? Directory.GetFiles(full).Order(StringComparer.Ordinal).Select(file => Path.Combine(folder, Path.GetFileName(file))) : [];
    }
}
