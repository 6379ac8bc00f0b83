namespace LarderLane;

/// <summary>Something on a piece of track that wants to know when the piece is laid and when it is cleared.</summary>
public sealed partial class TrackObject : Component
{
    public event Action? OnActivate, OnDeactivate;

    protected override void Start() => Enabled = false;

    public void Activate() => OnActivate?.Invoke();                 // [Later] fetches the pooled pickup

    public void Deactivate()
    {
        OnDeactivate?.Invoke();                                     // [Later] returns the pooled pickup
        Enabled = false;
    }
}
