namespace LarderLane;

/// <summary>Keeps one of some objects that may stand anywhere on the piece.</summary>
public sealed class RandomizerTarget : Randomizer
{
    public List<SceneObject> Targets = [];

    public override void PerformRandomizer(List<SceneObject> objectsToVisit)
    {
        if (Targets.Count == 0) return;
        int chosen = Rng.Range(0, Targets.Count);
        for (int i = 0; i < Targets.Count; i++)
            if (i == chosen) objectsToVisit.Add(Targets[i]);
            else Targets[i].SetActive(false);
    }
}
