namespace LarderLane;

/// <summary>Something on a piece of track that wants to know when the piece is laid and when it is cleared.</summary>
public sealed partial class TrackObject : Component
{
    public event Action? OnActivate, OnDeactivate;

    /// <summary>The object's own place for a pooled pickup.</summary>
    public GetPoolEntity? poolentity;
    public RandomizerOne? tempRandom;

    protected override void Awake()
    {
        poolentity = Get<GetPoolEntity>();
        tempRandom = Get<RandomizerOne>();
        Enabled = false;
    }

    public void Activate()
    {
        if (OnActivate == null) return;
        OnActivate();
        poolentity?.GetObject();
    }

    public void Deactivate()
    {
        if (OnDeactivate != null)
        {
            OnDeactivate();
            poolentity?.CacheObject();
        }
        Enabled = false;
    }
}
