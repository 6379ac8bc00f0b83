namespace LarderLane;

/// <summary>Knows the lines of coins that hang high above the track.</summary>
public sealed class CoinLineManager : Component, ISole<CoinLineManager>
{
    public static CoinLineManager Instance => RunCast.Of<CoinLineManager>();

    public readonly List<CoinLine> topLevelPlaced = [];

    public void AddLine(CoinLine line) => topLevelPlaced.Add(line);
    public void RemoveLine(CoinLine? line)
    {
        if (line != null) topLevelPlaced.Remove(line);
    }

    public void ClearTopLevelLines() => topLevelPlaced.Clear();
    public void Reset() => topLevelPlaced.Clear();
    public void ToggleLines(bool active) { }                        // the lines stay as they are
}
