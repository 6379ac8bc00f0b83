namespace LarderLane;

/// <summary>Chooses among variants below its object each time the piece of track is laid.</summary>
public abstract class Randomizer : Component
{
    protected override void Awake() => Enabled = false;

    public void InitializeRandomizer()
    {
        foreach (var child in Object.Children) child.SetActive(false);
    }

    /// <summary>Hides what was not chosen, and adds what was to the objects that are still to be visited.</summary>
    public abstract void PerformRandomizer(List<SceneObject> objectsToVisit);

    /// <summary>Decides and shows everything below an object at once. The track takes its time for that; tools don't.</summary>
    public static void Decide(SceneObject thing)
    {
        if (thing.Tag == TrackController.KeepHide) return;
        thing.Active = true;
        if (thing.Get<SpawnUpgrade>() != null) return;
        var kept = new List<SceneObject>(thing.Children);
        if (thing.Get<Randomizer>() is { } chance)
        {
            kept.Clear();
            chance.PerformRandomizer(kept);
        }
        foreach (var child in kept) Decide(child);
    }
}
