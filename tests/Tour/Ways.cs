namespace LarderLane.Tour;

/// <summary>What somebody has learnt about a house without a plan: where each button has led him, and how often.</summary>
sealed class Ways
{
    /// <summary>So many presses he expects from a place from which he knows no way.</summary>
    public const float Unknown = 60;
    const int Sweeps = 25;

    readonly Dictionary<string, Dictionary<string, Dictionary<string, int>>> _led = [];

    public IEnumerable<string> Places => _led.Keys;

    public void Learn(string place, string button, string to)
    {
        if (!_led.TryGetValue(place, out var buttons)) _led[place] = buttons = [];
        if (!buttons.TryGetValue(button, out var ends)) buttons[button] = ends = [];
        ends[to] = ends.GetValueOrDefault(to) + 1;
    }

    /// <summary>How many presses each place is away from a goal.</summary>
    public Dictionary<string, float> DistancesTo(string goal)
    {
        var distances = new Dictionary<string, float> { [goal] = 0 };
        for (int i = 0; i < Sweeps; i++)
            foreach (var (place, buttons) in _led)
                if (place != goal) distances[place] = MathF.Min(Unknown, buttons.Values.Min(ends => Expected(place, ends, distances)));
        return distances;
    }

    /// <summary>How many presses are expected when the way goes on with this button.</summary>
    public float Along(string place, string button, Dictionary<string, float> distances) =>
        _led.GetValueOrDefault(place)?.GetValueOrDefault(button) is { } ends ? Expected(place, ends, distances) : Unknown;

    /// <summary>Who has stayed where he was presses once more.</summary>
    static float Expected(string place, Dictionary<string, int> ends, Dictionary<string, float> distances)
    {
        int all = 0, moved = 0;
        float sum = 0;
        foreach (var (to, times) in ends)
        {
            all += times;
            if (to == place) continue;
            moved += times;
            sum += times * distances.GetValueOrDefault(to, Unknown);
        }
        return moved == 0 ? Unknown : (all + sum) / moved;
    }
}
