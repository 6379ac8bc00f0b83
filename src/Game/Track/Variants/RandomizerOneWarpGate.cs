namespace LarderLane;

/// <summary>Opens the gate to another city, or shows that it is still closed. <see cref="CityProfile.GateDraws"/> says how often which comes.</summary>
public sealed class RandomizerOneWarpGate : Randomizer
{
    /// <summary>They take part from the first run on; one more for each city that has been opened.</summary>
    const int FirstDraws = 4;

    static readonly int AllDraws = Atlas.All.Max(static city => city.GateDraws.DefaultIfEmpty().Max()) + 1;

    static int lastNum = -1;
    static int lastlastNum = -1;

    /// <summary>The way into a city, and what stands there as long as it is closed.</summary>
    public readonly record struct Gate(CityProfile City, SceneObject? Open, SceneObject? Closed);

    public List<Gate> Gates = [];

    /// <summary>Holds the closed gates.</summary>
    public SceneObject? ThreeToOne;

    public SceneObject? Door_open_venice => To(Atlas.Canals).Open;
    public SceneObject? Door_open_west => To(Atlas.West).Open;
    public SceneObject? Door_open_relic => To(Atlas.Temples).Open;
    public SceneObject? Door_open_Wall => To(Atlas.GreatWall).Open;
    public SceneObject? Door_open_Forest => To(Atlas.Forest).Open;
    public SceneObject? Door_open_BangkOk => To(Atlas.FloatingMarket).Open;
    public SceneObject? ThreeToOne_west => To(Atlas.West).Closed;
    public SceneObject? ThreeToOne_venice => To(Atlas.Canals).Closed;
    public SceneObject? ThreeToOne_relic => To(Atlas.Temples).Closed;
    public SceneObject? ThreeToOne_bangkOk => To(Atlas.FloatingMarket).Closed;

    Gate To(CityProfile city) => Gates.Find(gate => gate.City == city);

    public override void PerformRandomizer(List<SceneObject> objectsToVisit)
    {
        foreach (var child in Object.Children) child.SetActive(false);
        int opened = Array.FindLastIndex(Atlas.BehindGates, static city => city.IsOpen) + 1, draw = Next(Math.Min(FirstDraws + opened, AllDraws));
        Gate? shown = null;
        foreach (var gate in Gates)
            if (gate.City.GateDraws.Contains(draw) && (shown == null || Rng.Range(0, 100) > 50)) shown = gate;
        if (shown is not { } way) return;
        if (way.City.IsOpen)
        {
            way.Open?.SetActive(true);
            return;
        }
        ThreeToOne?.SetActive(true);
        foreach (var gate in Gates) gate.Closed?.SetActive(gate == way);
    }

    /// <summary>Never the same gate three times in a row.</summary>
    static int Next(int kinds)
    {
        int drawn = Rng.Range(0, kinds);
        if (drawn == lastNum && drawn == lastlastNum) drawn = (drawn + 1) % kinds;
        (lastlastNum, lastNum) = (lastNum, drawn);
        return drawn;
    }
}
