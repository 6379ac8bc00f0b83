namespace LarderLane;

/// <summary>An authored stretch of track with all that stands on it.</summary>
public sealed partial class TrackPiece : Component
{
    /// <summary>A place where the runner can be put: height, and way from the piece's start.</summary>
    public sealed record TrackCheckPoint(float y, float Z);

    public float zSize = 40;
    public List<TrackCheckPoint> CheckPoints = [];

    /// <summary>What wants to know when the piece is laid and cleared.</summary>
    public List<TrackObject> objects = [];

    public void Activate()
    {
        foreach (var item in objects) item.Activate();
    }

    public void Deactivate()
    {
        foreach (var item in objects) item.Deactivate();
    }

    protected override void Awake() => GetInParents<Track>()?.AddToChunks(this);
}
