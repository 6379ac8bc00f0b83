/*
 * Holds the list of coin lines that CoinLine registers when it lays them high up. The component
 * makes itself the shared instance in Awake.
 */
namespace LarderLane;

/// <summary>Knows the lines of coins that hang high above the track.</summary>
public sealed class CoinLineManager : Component
{
    static readonly Scoped<CoinLineManager?> instance = new();

    public static CoinLineManager Instance
    {
        get
        {
            // Awake has normally filled this; if not, the world is searched and the result kept.
            // The log line is written whenever this search runs, whatever it finds.
            if (instance.Value != null) return instance.Value;
            instance.Value = World.Current.Find<CoinLineManager>(true);
            GlobalInit.LogError("::::::::WARNING:CoinLineManager::::::::");
            return instance.Value!;
        }
    }

    public readonly List<CoinLine> topLevelPlaced = [];

    protected override void Awake() => instance.Value = this;

    public void AddLine(CoinLine line) => topLevelPlaced.Add(line);
    public void RemoveLine(CoinLine? line)
    {
        // Null is ignored, and removing a line that isn't in the list does nothing.
        if (line != null) topLevelPlaced.Remove(line);
    }

    public void ClearTopLevelLines() => topLevelPlaced.Clear();
    public void Reset() => topLevelPlaced.Clear();
    public void ToggleLines(bool active) { }                        // the lines stay as they are
}
