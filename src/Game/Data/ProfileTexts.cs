using Key = LarderLane.PlayerInfo.Key;

namespace LarderLane;

/// <summary>
/// The profile file's texts. The same calls read them into the profile's fields and write them, so that no value can be forgotten on one of
/// the two ways. A text that can't be read costs only itself.
/// </summary>
/// <param name="file">What the file holds; none to write a new one.</param>
sealed class ProfileTexts(Dictionary<Key, string>? file = null)
{
    public bool IsReading { get; } = file != null;
    public Dictionary<Key, string> Texts { get; } = file ?? new(64);

    public void Value(Key key, ref int value, int whenMissing = 0)
    {
        if (!IsReading) Texts[key] = value.ToString();
        else if (!int.TryParse(Texts.GetValueOrDefault(key), out value)) value = whenMissing;
    }

    public void Value(Key key, ref bool value, bool whenMissing = false)
    {
        if (!IsReading) Texts[key] = value.ToString();
        else if (!bool.TryParse(Texts.GetValueOrDefault(key), out value)) value = whenMissing;
    }

    /// <summary>A date that is missing is now.</summary>
    public void Value(Key key, ref DateTime value)
    {
        if (IsReading) value = Utils.StringToDateTime(Texts.GetValueOrDefault(key), Time.UtcDate);
        else Texts[key] = Utils.DateTimeToString(value);
    }

    public void Ticks(Key key, ref DateTime value)
    {
        if (!IsReading) Texts[key] = value.Ticks.ToString();
        else if (long.TryParse(Texts.GetValueOrDefault(key), out long ticks))
            value = new(Math.Clamp(ticks, 0, DateTime.MaxValue.Ticks));
        else value = default;
    }

    public void Value(Key key, ref int[]? values) => List(key, ref values, Globals.convertAllIntToString, Globals.convertAllStringToInt);
    public void Value(Key key, ref bool[]? values) => List(key, ref values, Globals.convertAllBoolToString, Globals.convertAllStringToBool);

    void List<T>(Key key, ref T[]? values, Func<T[], string[]> write, Func<string[], T[]> read)
    {
        if (!IsReading)
        {
            if (values != null) Texts[key] = string.Join(',', write(values));
            return;
        }
        values = null;
        string text = Texts.GetValueOrDefault(key, "");
        if (text == "") return;
        try { values = read(text.Split(',')); }
        catch (Exception error) when (error is FormatException or OverflowException) { GlobalInit.LogError($"The profile's {key} cannot be read: {text}"); }
    }

    public void Value<T>(Key key, ref Dictionary<T, bool> map) where T : struct, Enum =>
        Value(key, ref map, Globals.convertEnumBoolDictionaryToString, Globals.convertStringToEnumBoolDictionary<T>);

    public void Value<T>(Key key, ref Dictionary<T, int> map) where T : struct, Enum =>
        Value(key, ref map, Globals.convertEnumIntDictionaryToString, Globals.convertStringToEnumIntDictionary<T>);

    public void Value<T>(Key key, ref Dictionary<T, List<int>> lists) where T : struct, Enum =>
        Value(key, ref lists,
            static lists =>
                Globals.convertEnumIntArrayDictionaryToString(lists.ToDictionary(static list => list.Key, static list => list.Value.ToArray())),
            static text =>
                Globals.convertStringToEnumIntArrayDictionary<T>(text).ToDictionary(static list => list.Key, static list => list.Value.ToList()));

    /// <summary>A value with a text form of its own; what is missing is read as an empty text.</summary>
    public void Value<T>(Key key, ref T value, Func<T, string> write, Func<string, T> read)
    {
        if (IsReading) value = read(Texts.GetValueOrDefault(key, ""));
        else Texts[key] = write(value);
    }

    /// <summary>A record that takes its text itself; without one it stays as it is.</summary>
    public void Record(Key key, Func<string> write, Action<string> read)
    {
        if (!IsReading) Texts[key] = write();
        else if (Texts.TryGetValue(key, out string? text)) read(text);
    }
}
