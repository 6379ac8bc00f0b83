namespace LarderLane;

/// <summary>The player's lifetime counters.</summary>
public sealed class Statistics
{
    static readonly int kinds = Enum.GetValues<Stat>().Length;

    readonly int[] _values = new int[kinds];
    readonly Action<Stat, int>?[] _statChangedHandlers = new Action<Stat, int>?[kinds];

    /// <summary>Some counter has changed since the record was made.</summary>
    public bool dirty { get; private set; }

    public int this[Stat kind]
    {
        get => _values[(int)kind];
        set
        {
            if (_values[(int)kind] == value) return;
            _values[(int)kind] = value;
            dirty = true;
            _statChangedHandlers[(int)kind]?.Invoke(kind, value);
        }
    }

    public int this[string name]
    {
        get => this[Enum.Parse<Stat>(name, ignoreCase: true)];
        set => this[Enum.Parse<Stat>(name, ignoreCase: true)] = value;
    }

    public void AddStatChangedHandler(Stat kind, Action<Stat, int> handler) => _statChangedHandlers[(int)kind] += handler;
    public void RemoveStatChangedHandler(Stat kind, Action<Stat, int> handler) => _statChangedHandlers[(int)kind] -= handler;
    public bool AnyListenerForStat(Stat kind) => _statChangedHandlers[(int)kind] != null;

    public void Clear()
    {
        for (int kind = 0; kind < kinds; kind++) this[(Stat)kind] = 0;
    }

    public void Copy(Statistics other)
    {
        for (int kind = 0; kind < kinds; kind++) this[(Stat)kind] = other._values[kind];
    }

    /// <summary>Only the counters that are not zero, for example "PickupPowerup=40;KeysCollected=12".</summary>
    public override string ToString()
    {
        var pieces = new List<string>();
        for (int kind = 0; kind < kinds; kind++)
            if (_values[kind] != 0) pieces.Add($"{(Stat)kind}={_values[kind]}");
        return string.Join(';', pieces);
    }

    /// <summary>Reads the text form. What cannot be read stays zero.</summary>
    public static Statistics Parse(string text)
    {
        var read = new Statistics();
        foreach (string piece in text.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            int equals = piece.IndexOf('=');
            if (equals < 0) continue;
            string name = piece[..equals];
            if (!Enum.TryParse(name, ignoreCase: true, out Stat kind) || !Enum.IsDefined(kind))
                GlobalInit.Log($"Unknown int stat \"{name}\"encountered while reading statistics: ");
            else if (int.TryParse(piece.AsSpan(equals + 1), out int value)) read._values[(int)kind] = value;
            else GlobalInit.LogError($"The counter {piece} cannot be read.");
        }
        return read;
    }
}
