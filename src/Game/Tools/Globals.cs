/*
 * Turns dictionaries into flat texts and back again. Plain maps become one run of key, value, key,
 * value parted by commas, which Pairs cuts up on reading. Maps of int arrays put ';' between
 * entries, '-' after the name and ',' between the numbers. Enum keys travel by name, so members
 * may be renumbered, but renaming one loses its stored entries.
 */
namespace LarderLane;

/// <summary>
/// Lists and maps as texts, the way the profile file keeps them. Nothing is escaped and entries that can't be read are left out.
/// </summary>
public static partial class Globals
{
    public static string GetUserDataPath() => DataFiles.Folder;

    public static string[] convertAllBoolToString(bool[] values) => Array.ConvertAll(values, static v => v.ToString());
    public static string[] convertAllIntToString(int[] values) => Array.ConvertAll(values, static v => v.ToString());
    /// <summary>
    /// Unlike the map readers below, this one and convertAllStringToInt are strict: one text that
    /// can't be parsed throws and no array comes back.
    /// </summary>
    public static bool[] convertAllStringToBool(string[] texts) => Array.ConvertAll(texts, bool.Parse);
    public static int[] convertAllStringToInt(string[] texts) => Array.ConvertAll(texts, static t => int.Parse(t));

    public static string convertEnumBoolDictionaryToString<T>(Dictionary<T, bool> map) where T : struct, Enum =>
        string.Join(',', map.Select(static e => $"{Enum.GetName(e.Key)},{e.Value}"));

    public static string convertEnumIntDictionaryToString<T>(Dictionary<T, int> map) where T : struct, Enum =>
        string.Join(',', map.Select(static e => $"{Enum.GetName(e.Key)},{e.Value}"));

    /// <summary>An empty list has no text of its own and is left out.</summary>
    public static string convertEnumIntArrayDictionaryToString<T>(Dictionary<T, int[]> map) where T : struct, Enum =>
        string.Join(';',
            map.Where(static e => e.Value.Length > 0)
                .Select(static e => $"{Enum.GetName(e.Key)}-{string.Join(',', convertAllIntToString(e.Value))}"));

    /// <summary>
    /// Keys and values must be free of commas, since one more comma would shift the pairs behind it
    /// on reading.
    /// </summary>
    public static string convertStringStringDictionaryToString(Dictionary<string, string> map) =>
        string.Join(',', map.Select(static e => $"{e.Key},{e.Value}"));

    /// <summary>
    /// A pair with an unknown name or an unreadable flag is passed over without a log line. When a
    /// name occurs twice, the later value wins.
    /// </summary>
    public static Dictionary<T, bool> convertStringToEnumBoolDictionary<T>(string text) where T : struct, Enum
    {
        var map = new Dictionary<T, bool>();
        foreach (var (name, value) in Pairs(text))
            if (TryMember<T>(name, out var member) && bool.TryParse(value, out bool flag)) map[member] = flag;
        return map;
    }

    public static Dictionary<T, int> convertStringToEnumIntDictionary<T>(string text) where T : struct, Enum
    {
        var map = new Dictionary<T, int>();
        foreach (var (name, value) in Pairs(text))
        {
            if (!TryMember<T>(name, out var member)) continue;
            // A known name with a bad number is logged and stays absent from the map, so callers
            // can't count on finding each member.
            if (TryNumber(value, out int number)) map[member] = number;
            else GlobalInit.LogError("Source string could not parse int");
        }
        return map;
    }

    public static Dictionary<T, int[]> convertStringToEnumIntArrayDictionary<T>(string text) where T : struct, Enum
    {
        var map = new Dictionary<T, int[]>();
        // An entry counts only when '-' cuts it into exactly two parts. An unreadable number
        // becomes 0 instead of being dropped, so the others keep their places: "A-1,x,3" gives A
        // the array 1, 0, 3.
        foreach (string entry in text.Split(';'))
            if (entry.Split('-') is [var name, var values] && TryMember<T>(name, out var member))
                map[member] = Array.ConvertAll(values.Split(','), static v => TryNumber(v, out int number) ? number : 0);
        return map;
    }

    public static Dictionary<string, string> convertStringToStringStringDictionary(string text)
    {
        var map = new Dictionary<string, string>();
        foreach (var (key, value) in Pairs(text)) map[key] = value;
        return map;
    }

    /// <summary>
    /// Steps through the parts two at a time and ignores a last one without a partner: "a,1,b"
    /// yields only (a, 1). An empty text splits into a single part and so yields nothing.
    /// </summary>
    static IEnumerable<(string Name, string Value)> Pairs(string text)
    {
        string[] parts = text.Split(',');
        for (int i = 0; i < parts.Length - 1; i += 2) yield return (parts[i], parts[i + 1]);
    }

    static bool TryNumber(string text, out int number) => int.TryParse(text, out number);

    /// <summary>Only exact names count; the numbers that Enum.TryParse would take do not.</summary>
    static bool TryMember<T>(string name, out T member) where T : struct, Enum
    {
        member = default;
        return Enum.GetNames<T>().Contains(name) && Enum.TryParse(name, out member);
    }
}
