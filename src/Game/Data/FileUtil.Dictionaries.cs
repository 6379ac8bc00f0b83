/*
 * Stores dictionaries in a binary stream as a 32-bit count followed by that many pairs of key and
 * value, and reads them back. The writers share one private loop, the readers share the check of
 * the count. Nothing in the stream tells the type of the values, so each map must be read by the
 * counterpart of its writer.
 */
namespace LarderLane;

/// <summary>Maps in a binary file: their size, then every key by its name with its value.</summary>
public static partial class FileUtil
{
    public static void WriteEnumStringDictionary<T>(BinaryWriter writer, Dictionary<T, string> map) where T : struct, Enum =>
        Write(writer, map, NameOf, writer.Write);

    public static void WriteEnumIntDictionary<T>(BinaryWriter writer, Dictionary<T, int> map) where T : struct, Enum =>
        Write(writer, map, NameOf, writer.Write);

    public static void WriteStringStringDictionary(BinaryWriter writer, Dictionary<string, string> map) =>
        Write(writer, map, static key => key, writer.Write);

    static void Write<TKey, TValue>(BinaryWriter writer, Dictionary<TKey, TValue> map, Func<TKey, string> nameOf, Action<TValue> write) where TKey : notnull
    {
        writer.Write(map.Count);
        foreach (var (key, value) in map)
        {
            writer.Write(nameOf(key));
            write(value);
        }
    }

    /// <summary>
    /// A value without a constant stops the writing with an exception. The count and the earlier
    /// pairs are in the stream by then.
    /// </summary>
    static string NameOf<T>(T key) where T : struct, Enum => Enum.GetName(key) ?? throw new IOException("Key is not enum constant");

    /// <summary>Names that this version does not know are skipped.</summary>
    public static Dictionary<T, string> ReadEnumStringDictionary<T>(BinaryReader reader) where T : struct, Enum
    {
        var map = new Dictionary<T, string>();
        for (int count = Count(reader); count > 0; count--)
        {
            string name = reader.ReadString(), value = reader.ReadString();
            // TryParse also takes digits: "1" would become the constant of value 1. Comparing the
            // name drops it, and names in another letter case too.
            if (Enum.TryParse(name, out T key) && Enum.GetName(key) == name) map[key] = value;
        }
        return map;
    }

    /// <summary>Names count in any letter case, and numbers too; what is neither is skipped.</summary>
    public static Dictionary<T, int> ReadEnumIntDictionary<T>(BinaryReader reader) where T : struct, Enum
    {
        var map = new Dictionary<T, int>();
        for (int count = Count(reader); count > 0; count--)
        {
            string name = reader.ReadString();
            int value = reader.ReadInt32();
            // IsDefined refuses numbers without a constant, which TryParse lets through. The value
            // has been read already, so a skipped entry leaves the reader at the next one.
            if (Enum.TryParse(name, ignoreCase: true, out T key) && Enum.IsDefined(key)) map[key] = value;
        }
        return map;
    }

    public static Dictionary<string, string> ReadStringStringDictionary(BinaryReader reader)
    {
        var map = new Dictionary<string, string>();
        // The key in the brackets is evaluated before the right side, which matches the order of
        // writing.
        for (int count = Count(reader); count > 0; count--) map[reader.ReadString()] = reader.ReadString();
        return map;
    }

    static int Count(BinaryReader reader) =>
        reader.ReadInt32() is >= 0 and var count ? count : throw new InvalidDataException("A map has a negative size.");
}
