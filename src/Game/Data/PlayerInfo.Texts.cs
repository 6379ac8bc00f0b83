using System.Globalization;

namespace LarderLane;

/// <summary>How single values are written in the profile file.</summary>
public sealed partial class PlayerInfo
{
    static int LoadInt(Dictionary<Key, string> from, Key key, int whenMissing) =>
        from.TryGetValue(key, out string? text) && int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : whenMissing;

    static long LoadLong(Dictionary<Key, string> from, Key key, long whenMissing) =>
        from.TryGetValue(key, out string? text) && long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out long value) ? value : whenMissing;

    static bool LoadBool(Dictionary<Key, string> from, Key key, bool whenMissing) =>
        from.TryGetValue(key, out string? text) && bool.TryParse(text, out bool value) ? value : whenMissing;

    static DateTime LoadDateTime(Dictionary<Key, string> from, Key key, DateTime whenMissing) =>
        from.TryGetValue(key, out string? text) ? Utils.StringToDateTime(text, whenMissing) : whenMissing;

    static string LoadString(Dictionary<Key, string> from, Key key, string whenMissing) => from.GetValueOrDefault(key, whenMissing);

    static int[]? LoadIntArray(Dictionary<Key, string> from, Key key, int[]? whenMissing) => LoadArray(from, key, Globals.convertAllStringToInt) ?? whenMissing;
    static bool[]? LoadBoolArray(Dictionary<Key, string> from, Key key, bool[]? whenMissing) => LoadArray(from, key, Globals.convertAllStringToBool) ?? whenMissing;

    static T[]? LoadArray<T>(Dictionary<Key, string> from, Key key, Func<string[], T[]> read)
    {
        if (!from.TryGetValue(key, out string? text) || text == "") return null;
        try { return read(text.Split(',')); }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            GlobalInit.LogError($"The profile's {key} cannot be read: {text}");
            return null;
        }
    }

    static Dictionary<TKey, TValue> LoadMap<TKey, TValue>(Dictionary<Key, string> from, Key key, Func<string, Dictionary<TKey, TValue>> read) where TKey : notnull =>
        from.TryGetValue(key, out string? text) ? read(text) : [];

    static Dictionary<CharacterType, List<int>> LoadLists(Dictionary<Key, string> from, Key key) =>
        LoadMap(from, key, Globals.convertStringToEnumIntArrayDictionary<CharacterType>).ToDictionary(static list => list.Key, static list => list.Value.ToList());

    static void SaveInt(Dictionary<Key, string> to, Key key, int value) => to[key] = value.ToString(CultureInfo.InvariantCulture);
    static void SaveLong(Dictionary<Key, string> to, Key key, long value) => to[key] = value.ToString(CultureInfo.InvariantCulture);
    static void SaveBool(Dictionary<Key, string> to, Key key, bool value) => to[key] = value ? "True" : "False";
    static void SaveDateTime(Dictionary<Key, string> to, Key key, DateTime value) => to[key] = Utils.DateTimeToString(value);
    static void SaveString(Dictionary<Key, string> to, Key key, string value) => to[key] = value;
    static void SaveIntArray(Dictionary<Key, string> to, Key key, int[] values) => to[key] = string.Join(',', Globals.convertAllIntToString(values));
    static void SaveBoolArray(Dictionary<Key, string> to, Key key, bool[] values) => to[key] = string.Join(',', Globals.convertAllBoolToString(values));

    static void SaveLists(Dictionary<Key, string> to, Key key, Dictionary<CharacterType, List<int>> lists) =>
        to[key] = Globals.convertEnumIntArrayDictionaryToString(lists.ToDictionary(static list => list.Key, static list => list.Value.ToArray()));
}
