namespace LarderLane;

/// <summary>Keeps one child.</summary>
public class RandomizerOne : Randomizer
{
    /// <summary>What was kept last, what is never kept, and what is always kept; -1 for none.</summary>
    public int ChooseIndex, RemoveIndex = -1, GetIndex = -1;

    public override void PerformRandomizer(List<SceneObject> objectsToVisit)
    {
        var children = Object.Children;
        if (children.Count == 0) return;
        int chosen = Rng.Range(0, children.Count);
        while (chosen == RemoveIndex && children.Count > 1) chosen = Rng.Range(0, children.Count);
        if (GetIndex >= 0 && GetIndex < children.Count) chosen = GetIndex;
        ChooseIndex = Correct(chosen);
        for (int i = 0; i < children.Count; i++)
            if (i == ChooseIndex) objectsToVisit.Add(children[i]);
            else children[i].SetActive(false);
    }

    protected virtual int Correct(int chosen) => chosen;
}
