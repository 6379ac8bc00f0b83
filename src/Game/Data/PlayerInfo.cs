using System.Text;

namespace LarderLane;

/// <summary>
/// The player's profile: balances, best scores, characters, counters and dates. It fills itself from its file when first
/// asked for, and is written back at fixed moments of the app's life when something has changed.
/// </summary>
public sealed partial class PlayerInfo
{
    public const string DATA_FILE_NAME = "/localdata";
    const int FileVersion = 1;

    /// <summary>
    /// The profile on its way to its file, behind the mark of the one that it replaces. It is written together with the store, so that what
    /// was paid here and bought there lasts as a whole or not at all.
    /// </summary>
    static readonly Stored<string> underWay = new("ProfileUnderWay");

    static PlayerInfo? instance;

    /// <summary>The profile. What runs while it is being made must not ask for it.</summary>
    public static PlayerInfo Instance => instance ??= new PlayerInfo();

    public event Action? onCoinsChanged, onKeysChanged, onScoreMultiplierChanged, OnSymbolCollected, onPowerupAmountChanged;

    Statistics _stats = new();
    bool _dirty, _hasGain;

    /// <summary>Something has changed since the store took the profile along.</summary>
    bool _isAhead;
    string _markOfFile = "";

    // used again each time: runs save, too
    readonly MemoryStream _bytes = new(8192);
    readonly ProfileTexts _texts = new();

    PlayerInfo()
    {
        if (!Load()) InitNew();
    }

    /// <summary>Lifetime counters.</summary>
    public Statistics stats => _stats;

    public void SaveIfDirty()
    {
        if (_dirty || stats.dirty) Save();
    }

    /// <summary>Writes what has changed here and in the store, all of it in one step.</summary>
    public void SaveWithStore()
    {
        if (_dirty || stats.dirty) Save();
        else LocalDB.Save();
    }

    /// <summary>
    /// The player has got something: balances, stocks, boxes and looks say so themselves. It lasts from the end of this frame on, and with it
    /// what he gave for it.
    /// </summary>
    public void NoteGain() => _hasGain = true;

    /// <summary>Lets what has only been counted go along with the next gain.</summary>
    public void KeepCounters() => _isAhead = true;

    /// <summary>At the end of a frame, which never waits for the disk: while that is busy, the next frame tries again.</summary>
    public void KeepGains()
    {
        if (_hasGain && !Storage.IsWriting) SaveSoon();
    }

    /// <summary>
    /// Makes what was found in a run last, whatever happens to that run, and no frame waits for it. The store takes the profile along;
    /// its own file follows at the next moment to save. Counters alone wait for something to go along with.
    /// </summary>
    public void SaveSoon()
    {
        if (DataFiles.IsLocked) return;
        _hasGain = false;
        if (_isAhead) SendWithStore(ToBytes());
        _isAhead = false;
        LocalDB.SaveSoon();
    }

    void SendWithStore(byte[] data) =>
        underWay.Value = string.Create(_markOfFile.Length + 1 + (data.Length + 2) / 3 * 4, (Mark: _markOfFile, Data: data), static (text, from) =>
        {
            from.Mark.CopyTo(text);
            text[from.Mark.Length] = '|';
            Convert.TryToBase64Chars(from.Data, text[(from.Mark.Length + 1)..], out _);
        });

    /// <summary>Writes the profile and the store now. When that fails the old state stays, and the next moment to save tries again.</summary>
    public void Save()
    {
        if (DataFiles.IsLocked) return;
        byte[] data = ToBytes();
        try
        {
            SendWithStore(data);
            if (!LocalDB.Save()) return;
            FileUtil.Save(DATA_FILE_NAME, data, GameSettings.Current.profileSecret);
            _markOfFile = MarkOf(data);
            _dirty = _isAhead = _hasGain = false;
        }
        catch (Exception error)
        {
            GlobalInit.LogError("Error saving player info: " + error);
        }
    }

    static string MarkOf(byte[] data) => Convert.ToHexString(System.Security.Cryptography.SHA1.HashData(data));

    bool Load()
    {
        const string path = DATA_FILE_NAME;
        if (DataFiles.Exists(path) && FileUtil.TryLoadFile(path, Encoding.UTF8.GetBytes(GameSettings.Current.profileSecret)) == null)
            DataFiles.KeepAside(path);
        // A copy dated in the future would win against every later save.
        FileUtil.GetMostRecentSlot(path, fixTimes: true);
        byte[]? inFile = null;
        try
        {
            inFile = FileUtil.Load(path, GameSettings.Current.profileSecret);
            _markOfFile = MarkOf(inFile);
        }
        catch (IOException) { }                                 // none is there, or none is whole
        if (Newer() is { } newer && Read(newer)) return _dirty = true;
        if (inFile == null) return false;
        if (Read(inFile)) return true;
        DataFiles.KeepAside(path);
        return false;
    }

    /// <summary>
    /// What the store knows better: the program was stopped between the two writes, or the file is damaged, gone, or held by another program.
    /// </summary>
    byte[]? Newer()
    {
        if (underWay.Value.Split('|') is not [var replaced, var newer] || _markOfFile != "" && _markOfFile != replaced) return null;
        byte[] data = new byte[newer.Length / 4 * 3];
        return Convert.TryFromBase64String(newer, data, out int length) ? data[..length] : null;
    }

    bool Read(byte[] data)
    {
        try
        {
            FromBytes(data);
            return true;
        }
        catch (Exception error)
        {
            GlobalInit.LogError("Error loading player info: " + error);
            return false;
        }
    }

    /// <summary>A new player: no coins, a few gems, three helmets.</summary>
    void InitNew()
    {
        Exchange(new([]));
        foreach (var type in _upgradeAmounts.Keys) _upgradeAmounts[type] = type == PropType.helmet ? 3 : 0;
        MarkDirty();
    }

    byte[] ToBytes()
    {
        var bytes = _bytes;
        bytes.SetLength(0);
        using var writer = new BinaryWriter(bytes, Encoding.UTF8, leaveOpen: true);
        writer.Write(FileVersion);
        _texts.Texts.Clear();
        Exchange(_texts);
        FileUtil.WriteEnumStringDictionary(writer, _texts.Texts);
        FileUtil.WriteEnumIntDictionary(writer, _upgradeAmounts);
        return bytes.ToArray();
    }

    void FromBytes(byte[] data)
    {
        using var reader = new BinaryReader(new MemoryStream(data));
        reader.ReadInt32();                                     // the version: there is only one
        var values = FileUtil.ReadEnumStringDictionary<Key>(reader);
        var amounts = FileUtil.ReadEnumIntDictionary<PropType>(reader);
        Exchange(new(values));
        foreach (var (type, amount) in amounts) _upgradeAmounts[type] = amount;
    }

    public static string GetSavePath() => Globals.GetUserDataPath() + DATA_FILE_NAME;

    void MarkDirty() => _dirty = _isAhead = true;

    /// <summary>Stores a value and marks the profile only when it is another one.</summary>
    bool Change<T>(ref T held, T value)
    {
        if (EqualityComparer<T>.Default.Equals(held, value)) return false;
        held = value;
        MarkDirty();
        return true;
    }
}
