namespace LarderLane;

/// <summary>What happens on a piece of track: it begins when the piece is laid and is put back when the piece is cleared.</summary>
public abstract class BaseO : Component
{
    protected override void Awake()
    {
        if (Get<TrackObject>() is not { } track) return;
        track.OnActivate += OnActivate;
        track.OnDeactivate += OnDeactivate;
    }

    protected override void Start() => Enabled = false;

    public virtual void OnActivate() { }
    public virtual void OnDeactivate() { }
}
