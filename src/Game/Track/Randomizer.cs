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
}
