namespace LarderLane;

/// <summary>A city: the root of all its pieces of track. Its lanes lie at x -20, 0 and 20.</summary>
public sealed partial class Track : Component
{
    public string cityName = "";
    public Transform trackLeft = null!, trackRight = null!;
    public int numberOfTracks = 3;

    /// <summary>Pieces this far behind the runner are cleared, and pieces are laid this far ahead.</summary>
    public float cleanUpDistance = 2000, aheadDistance = 700;
    public City city = new();
    public City City => city;
    public readonly List<TrackPiece> pieces = [];

    protected override void Awake() => TrackController.Instance.AddTrack(cityName, this);

    public void AddToChunks(TrackPiece piece) => pieces.Add(piece);

    public Vector3 GetPosition(float x, float z) => trackLeft.Position + new Vector3(x, 0, z);

    public float GetTrackX(int lane)
    {
        float left = trackLeft.Position.X, right = trackRight.Position.X;
        return (left + right) / 2 + (right - left) / (numberOfTracks - 1) * lane;
    }
}
