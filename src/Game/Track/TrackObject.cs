namespace LarderLane;

/// <summary>Something on a piece of track that wants to know when the piece is laid and when it is cleared.</summary>
public sealed partial class TrackObject : Component
{
    /// <summary>The object's own place for a pooled pickup.</summary>
    public GetPoolEntity? poolentity;
    public RandomizerOne? tempRandom;
    [NotCopied] bool _hasAwoken;

    protected override void Awake()
    {
        poolentity = Get<GetPoolEntity>();
        tempRandom = Get<RandomizerOne>();
        _hasAwoken = true;
        Enabled = false;
    }

    public void Activate()
    {
        if (!_hasAwoken) return;
        for (int i = 0; i < Object.Components.Count; i++) (Object.Components[i] as BaseO)?.Lay();
        poolentity?.GetObject();
    }

    public void Deactivate()
    {
        if (!_hasAwoken) return;
        for (int i = 0; i < Object.Components.Count; i++) (Object.Components[i] as BaseO)?.Clear();
        poolentity?.CacheObject();
        Enabled = false;
    }
}
