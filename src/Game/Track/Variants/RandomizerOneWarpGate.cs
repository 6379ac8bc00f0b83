namespace LarderLane;

/// <summary>Opens the gate to another city, or shows which level opens it.</summary>
public sealed class RandomizerOneWarpGate : Randomizer
{
    static int lastNum = -1;
    static int lastlastNum = -1;

    public SceneObject? Door_open_venice, Door_open_west, Door_open_relic, Door_open_Wall, Door_open_Forest, Door_open_BangkOk;

    /// <summary>The closed gate, with a picture of the city behind it.</summary>
    public SceneObject? ThreeToOne, ThreeToOne_west, ThreeToOne_venice, ThreeToOne_relic, ThreeToOne_bangkOk;

    public override void PerformRandomizer(List<SceneObject> objectsToVisit)
    {
        foreach (var gate in Object.Children) gate.SetActive(false);
        bool west = Atlas.West.IsOpen, venice = Atlas.Canals.IsOpen;
        switch (Next(venice ? 6 : west ? 5 : 4))
        {
            case 0: Door_open_Forest?.SetActive(true); break;
            case 1: (Rng.Range(0, 100) <= 50 ? Door_open_Forest : Door_open_BangkOk)?.SetActive(true); break;
            case 2: Show(Door_open_west, west, ThreeToOne_west); break;
            case 3: Door_open_BangkOk?.SetActive(true); break;
            case 4: Show(Door_open_venice, venice, ThreeToOne_venice); break;
            case 5: Show(Door_open_relic, Atlas.Temples.IsOpen, ThreeToOne_relic); break;
        }
    }

    /// <summary>Never the same gate three times in a row.</summary>
    static int Next(int kinds)
    {
        int drawn = Rng.Range(0, kinds);
        if (drawn == lastNum && drawn == lastlastNum) drawn = (drawn + 1) % kinds;
        (lastlastNum, lastNum) = (lastNum, drawn);
        return drawn;
    }

    void Show(SceneObject? open, bool isOpen, SceneObject? closed)
    {
        if (isOpen)
        {
            open?.SetActive(true);
            return;
        }
        ThreeToOne?.SetActive(true);
        foreach (var picture in (ReadOnlySpan<SceneObject?>)[ThreeToOne_west, ThreeToOne_venice, ThreeToOne_relic, ThreeToOne_bangkOk])
            picture?.SetActive(picture == closed);
    }
}
