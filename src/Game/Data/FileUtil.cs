using System.Buffers.Binary;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace LarderLane;

/// <summary>
/// Files that know whether they are whole: the length of a hash, the hash over a secret and the data, the data's length, the data.
/// A path can have numbered copies ("localdata.3"); the newest whole one counts. Paths are those of <see cref="DataFiles"/>.
/// </summary>
public static partial class FileUtil
{
    /// <summary>
    /// Writes the data to a path, or to its next numbered copies when there are slots. Every copy is replaced as a whole.
    /// </summary>
    /// <exception cref="IOException">No copy could be written.</exception>
    public static void Save(string path, byte[] data, string secret, int offset = 0, int length = -1, int redundancy = 0, int slots = 0,
        string? secondPath = null, int secondRedundancy = 0, int secondSlots = 0)
    {
        ArgumentNullException.ThrowIfNull(data);
        ArgumentNullException.ThrowIfNull(path);
        ArgumentOutOfRangeException.ThrowIfNegative(offset);
        if (length == -1) length = data.Length - offset;
        if (length < 0 || offset > data.Length - length) throw new ArgumentOutOfRangeException(nameof(length));

        byte[] container = Wrap(data.AsSpan(offset, length), Encoding.UTF8.GetBytes(secret));
        var targets = Targets(path, redundancy, slots);
        if (secondPath != null) targets = targets.Concat(Targets(secondPath, secondRedundancy, secondSlots));
        bool isWritten = false;
        foreach (string target in targets)
        {
            try
            {
                DataFiles.WriteAtomically(target, container);
                isWritten = true;
            }
            catch (Exception error)
            {
                GlobalInit.LogError($"Save Error, , {error.Message}\n{error.StackTrace}");
            }
        }
        if (!isWritten) throw new IOException("All attempts to write failed");
    }

    /// <summary>The data of the newest whole copy.</summary>
    /// <exception cref="FileNotFoundException">There is no copy.</exception>
    /// <exception cref="IOException">No copy is whole.</exception>
    public static byte[] Load(string path, string secret, string? secondPath = null, bool newestOfBoth = true)
    {
        ArgumentNullException.ThrowIfNull(path);
        byte[] key = Encoding.UTF8.GetBytes(secret);
        bool slotsFirst = secondPath != null && newestOfBoth;
        var copies = GetFilesForPath(path, slotsFirst);
        if (secondPath != null) copies.AddRange(GetFilesForPath(secondPath, slotsFirst));
        if (slotsFirst) copies.AddRange(NewestFirst(new[] { path, secondPath! }.Where(DataFiles.Exists)));
        foreach (string copy in copies)
            if (TryLoadFile(copy, key) is { } data) return data;
        throw copies.Count > 0 ? new IOException("File is corrupt along with all redundant files")
            : new FileNotFoundException("There is no such file", path);
    }

    /// <summary>The data of one file when its hash is right.</summary>
    public static byte[]? TryLoadFile(string path, byte[] secret)
    {
        try { return DataFiles.Read(path) is { } file ? Unwrap(file, secret) : null; }
        catch (Exception error)
        {
            GlobalInit.LogError($"TryLoadFile Error, path: {path}, {error.Message}\n{error.StackTrace}");
            return null;
        }
    }

    static byte[] Wrap(ReadOnlySpan<byte> data, byte[] secret)
    {
        byte[] hash = Hash(secret, data);
        byte[] file = new byte[4 + hash.Length + 4 + data.Length];
        BinaryPrimitives.WriteInt32LittleEndian(file, hash.Length);
        hash.CopyTo(file, 4);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(4 + hash.Length), data.Length);
        data.CopyTo(file.AsSpan(8 + hash.Length));
        return file;
    }

    static byte[]? Unwrap(ReadOnlySpan<byte> file, byte[] secret)
    {
        if (!Take(ref file, out var hash) || !Take(ref file, out var data)) return null;
        return hash.SequenceEqual(Hash(secret, data)) ? data.ToArray() : null;

        static bool Take(ref ReadOnlySpan<byte> rest, out ReadOnlySpan<byte> piece)
        {
            piece = default;
            if (rest.Length < 4) return false;
            int length = BinaryPrimitives.ReadInt32LittleEndian(rest);
            if (length < 0 || length > rest.Length - 4) return false;
            piece = rest.Slice(4, length);
            rest = rest[(4 + length)..];
            return true;
        }
    }

    static byte[] Hash(byte[] secret, ReadOnlySpan<byte> data)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA1);
        sum.AppendData(secret);
        sum.AppendData(data);
        return sum.GetHashAndReset();
    }

    // ---- numbered copies

    static IEnumerable<string> Targets(string path, int redundancy, int slots)
    {
        if (redundancy <= 0 && slots < 1) return [path];
        int slot = GetMostRecentSlot(path, fixTimes: true);
        return Enumerable.Range(1, redundancy + 1).Select(step => $"{path}.{(slot + step) % Math.Max(redundancy + 1, slots)}").ToArray();
    }

    /// <summary>The copies of a path, newest first.</summary>
    public static List<string> GetFilesForPath(string path, bool slotsOnly)
    {
        string name = Path.GetFileName(path);
        return NewestFirst(DataFiles.List(Path.GetDirectoryName(path) ?? "").Where(file =>
        {
            string other = Path.GetFileName(file);
            return other.StartsWith(slotsOnly ? name + "." : name, StringComparison.Ordinal) && GetSlotForPath(other) >= 0
                || !slotsOnly && other.Equals(name, StringComparison.OrdinalIgnoreCase);
        }));
    }

    static List<string> NewestFirst(IEnumerable<string> files) => [.. files.OrderByDescending(DataFiles.GetLastWriteTimeUtc)];

    /// <summary>
    /// The number of the newest copy, -1 when it has none. Copies dated in the future would stay the newest for ever; when asked to,
    /// this moves all dates back so that the newest is a minute old.
    /// </summary>
    public static int GetMostRecentSlot(string path, bool fixTimes)
    {
        var copies = GetFilesForPath(path, false);
        if (copies.Count == 0) return -1;
        var ahead = DataFiles.GetLastWriteTimeUtc(copies[0]) - DateTime.UtcNow;
        if (fixTimes && ahead > TimeSpan.Zero)
            foreach (string copy in copies)
                DataFiles.SetLastWriteTimeUtc(copy, DataFiles.GetLastWriteTimeUtc(copy) - ahead - TimeSpan.FromMinutes(1));
        return GetSlotForPath(copies[0]);
    }

    /// <summary>The number at the end of a name such as "localdata.3", -1 when there is none.</summary>
    public static int GetSlotForPath(string path)
    {
        int dot = path.LastIndexOf('.');
        return dot >= 0 && int.TryParse(path.AsSpan(dot + 1), NumberStyles.None, null, out int slot) ? slot : -1;
    }
}
