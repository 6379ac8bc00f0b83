using System.Text;

namespace LarderLane.Engine;

/// <summary>
/// The persistent key-value store: whole numbers, floats and texts under opaque keys, in one file. Changes last from the next
/// <see cref="Commit"/> on, all together or not at all.
/// </summary>
public static class Storage
{
    /// <summary>Each commit writes both, one after the other: a disk that damages one of them takes nothing from the player.</summary>
    const string FileName = "store", CopyName = "store.copy";

    const uint Mark = 0x3153_4C4C;         // "LLS1"

    sealed class Store
    {
        public readonly Dictionary<string, object> Values = [];

        /// <summary>Used again by every commit: some of them happen in the middle of a run.</summary>
        public readonly MemoryStream Encoded = new();
        public int Version, Written;
        public bool Changed => Version != Written;

        public volatile bool IsRefused;

        /// <summary>A commit on another thread, and the version that it writes.</summary>
        public Task<bool>? Writing;
        public int VersionUnderWay;
    }

    static readonly Scoped<Store> store = new(Open);

    public static int GetInt(string key, int fallback = 0) => store.Value.Values.GetValueOrDefault(key) is int value ? value : fallback;
    public static float GetFloat(string key, float fallback = 0) => store.Value.Values.GetValueOrDefault(key) is float value ? value : fallback;
    public static string GetText(string key, string fallback = "") => store.Value.Values.GetValueOrDefault(key) is string value ? value : fallback;

    public static void SetInt(string key, int value) => Set(key, value);
    public static void SetFloat(string key, float value) => Set(key, value);
    public static void SetText(string key, string? value) => Set(key, value ?? "");

    public static bool Has(string key) => store.Value.Values.ContainsKey(key);
    public static IReadOnlyCollection<string> Keys => store.Value.Values.Keys;

    /// <summary>Grows with every change, for those who keep something that they have worked out from the store.</summary>
    public static int Version => store.Value.Version;

    public static void Delete(string key)
    {
        if (store.Value.Values.Remove(key)) store.Value.Version++;
    }

    public static void DeleteAll()
    {
        store.Value.Values.Clear();
        store.Value.Version++;
    }

    static void Set(string key, object value)
    {
        if (store.Value.Values.TryGetValue(key, out var old) && old.Equals(value)) return;
        store.Value.Values[key] = value;
        store.Value.Version++;
    }

    /// <summary>Makes all changes last. False when the disk refused; the changes stay and the next commit tries again.</summary>
    public static bool Commit()
    {
        WaitForDisk();
        var now = store.Value;
        if (!now.Changed) return true;
        if (DataFiles.IsLocked) return false;
        Encode(now);
        if (!Write(now)) return false;
        now.Written = now.Version;
        return true;
    }

    /// <summary>Makes all changes of this moment last a little later, so that a frame need not wait for the disk.</summary>
    public static void CommitSoon()
    {
        WaitForDisk();
        var now = store.Value;
        if (!now.Changed || DataFiles.IsLocked) return;
        Encode(now);
        now.VersionUnderWay = now.Version;
        now.Writing = Task.Run(() => Write(now));
    }

    /// <summary>Whoever commits now would make the player wait. Without one there is no hurry, and each machine saves at the same moments.</summary>
    public static bool IsWriting => World.Current.Options.InRealTime && store.Value.Writing is { IsCompleted: false };

    /// <summary>The disk didn't take the last commit: it is full, say. What has changed since the one before isn't safe.</summary>
    public static bool IsRefused
    {
        get
        {
            if (!World.Current.Options.InRealTime) WaitForDisk();
            return store.Value.IsRefused;
        }
    }

    /// <summary>Returns when nothing is being written any more.</summary>
    internal static void WaitForDisk()
    {
        var now = store.Value;
        if (now.Writing is not { } writing) return;
        now.Writing = null;
        if (writing.Result) now.Written = now.VersionUnderWay;
    }

    static bool Write(Store store)
    {
        var content = store.Encoded.GetBuffer().AsSpan(0, (int)store.Encoded.Length);
        bool isWritten = false;
        try
        {
            DataFiles.WriteAtomically(FileName, content);
            isWritten = true;
            DataFiles.WriteAtomically(CopyName, content, isUrgent: false);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The store{(isWritten ? "'s copy" : "")} could not be written: {fault.Message}");
        }
        store.IsRefused = !isWritten;
        return isWritten;
    }

    static Store Open()
    {
        var opened = new Store();
        if (DataFiles.Read(FileName) is { } bytes)
        {
            if (IsWhole(bytes, opened.Values)) return opened;
            DataFiles.KeepAside(FileName);
        }
        if (DataFiles.Read(CopyName) is { } copy && IsWhole(copy, opened.Values)) opened.Version++;
        return opened;
    }

    static bool IsWhole(byte[] bytes, Dictionary<string, object> into)
    {
        try
        {
            Decode(bytes, into);
            return true;
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or ArgumentException)
        {
            into.Clear();
            Log.Error("The store is unreadable: " + fault.Message);
            return false;
        }
    }

    static void Encode(Store store)
    {
        var stream = store.Encoded;
        stream.SetLength(0);
        using var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        writer.Write(Mark);
        writer.Write(store.Values.Count);
        foreach (var (key, value) in store.Values)
        {
            writer.Write(key);
            switch (value)
            {
                case int whole: writer.Write('i'); writer.Write(whole); break;
                case float real: writer.Write('f'); writer.Write(real); break;
                default: writer.Write('t'); writer.Write((string)value); break;
            }
        }
        writer.Write(Checksum(stream.GetBuffer().AsSpan(0, (int)stream.Length)));
    }

    static void Decode(byte[] bytes, Dictionary<string, object> into)
    {
        if (bytes.Length < 12 || BitConverter.ToUInt32(bytes) != Mark) throw new InvalidDataException("It is no store.");
        if (BitConverter.ToUInt32(bytes, bytes.Length - 4) != Checksum(bytes.AsSpan(0, bytes.Length - 4)))
            throw new InvalidDataException("It is damaged.");
        using var reader = new BinaryReader(new MemoryStream(bytes, 4, bytes.Length - 8), Encoding.UTF8);
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            string key = reader.ReadString();
            into[key] = reader.ReadChar() switch
            {
                'i' => reader.ReadInt32(),
                'f' => reader.ReadSingle(),
                't' => reader.ReadString(),
                _ => throw new InvalidDataException("It holds an unknown kind of value."),
            };
        }
    }

    /// <summary>FNV-1a: enough to notice a damaged file.</summary>
    static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        uint sum = 2166136261;
        foreach (byte part in bytes) sum = (sum ^ part) * 16777619;
        return sum;
    }
}
