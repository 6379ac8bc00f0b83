namespace LarderLane;

/// <summary>
/// A value in the key-value store: its key, its kind and what it is before anybody sets it. Flags are kept as 1 and 0; long numbers
/// and dates, which the store doesn't know, as texts, and lists as JSON.
/// </summary>
public sealed class Stored<T>(string key, T initial = default!)
{
    static readonly (Func<string, T, T> Get, Action<string, T> Set) kind = ((Func<string, T, T>, Action<string, T>))(default(T) switch
    {
        int => Kind<int>(PlayerPrefsSelfSelf.GetInt, PlayerPrefsSelfSelf.SetInt),
        float => Kind<float>(PlayerPrefsSelfSelf.GetFloat, PlayerPrefsSelfSelf.SetFloat),
        bool => Kind<bool>(static (key, initial) => PlayerPrefsSelfSelf.GetInt(key, initial ? 1 : 0) > 0,
            static (key, value) => PlayerPrefsSelfSelf.SetInt(key, value ? 1 : 0)),
        long => Kind<long>(static (key, initial) =>
            long.TryParse(PlayerPrefsSelfSelf.GetString(key), out long value) ? value : initial,
            static (key, value) => PlayerPrefsSelfSelf.SetString(key, value.ToString())),
        DateTime => Kind<DateTime>(static (key, initial) => Utils.StringToDateTime(PlayerPrefsSelfSelf.GetString(key), initial),
            static (key, value) => PlayerPrefsSelfSelf.SetString(key, Utils.DateTimeToString(value))),
        _ when typeof(T) != typeof(string) => Kind<T>(static (key, _) => ReadList(key),
            static (key, list) => PlayerPrefsSelfSelf.SetString(key, Json.Write(list))),
        _ => Kind<string>(static (key, initial) => PlayerPrefsSelfSelf.GetString(key, initial ?? ""), PlayerPrefsSelfSelf.SetString),
    });

    /// <summary>A list that can't be read is an empty one: whoever keeps something in it has to go on.</summary>
    static T ReadList(string key)
    {
        const string empty = "[]";
        try { return Json.Read<T>(PlayerPrefsSelfSelf.GetString(key) is { Length: > 0 } text ? text : empty); }
        catch (JsonException fault)
        {
            GlobalInit.LogError($"The list in {key} can't be read: {fault.Message}");
            return Json.Read<T>(empty);
        }
    }

    static object Kind<V>(Func<string, V, V> get, Action<string, V> set) => (get, set);

    public T Value { get => kind.Get(key, initial); set => kind.Set(key, value); }
    public bool Exists => PlayerPrefsSelfSelf.HasKey(key);
    public void Delete() => PlayerPrefsSelfSelf.DeleteKey(key);

    /// <summary>The value of one member of a family, whose key has the member's name or number behind the family's.</summary>
    public Stored<T> this[object member, object? part = null, object? last = null] => new($"{key}{member}{part}{last}", initial);

    public static implicit operator T(Stored<T> stored) => stored.Value;

    // Two of them are equal when their values are.
    public static bool operator ==(Stored<T> stored, T value) => EqualityComparer<T>.Default.Equals(stored.Value, value);
    public static bool operator !=(Stored<T> stored, T value) => !(stored == value);
    public override bool Equals(object? other) => ReferenceEquals(this, other);
    public override int GetHashCode() => key.GetHashCode();
}
