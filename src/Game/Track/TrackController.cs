namespace LarderLane;

/// <summary>Lays the track ahead of the runner and clears it behind him.</summary>
public sealed partial class TrackController : Component
{
    const float Hidden = -20000;

    static readonly Scoped<TrackController?> instance = new();
    public static TrackController Instance => (instance.Value ??= World.Current.Find<TrackController>(true))!;

    public readonly Dictionary<string, Track> trackDict = [];
    public readonly List<TrackPiece> activeTrackPieces = [];
    public readonly TrackPieceController trackPieces = new();
    public Track? currentTrack;
    public float trackPieceZ, runTime;
    public int GenerateBonusLevel;
    int _next;

    public bool IsRunningOnTutorialTrack { get; set; }
    public int NumberOfTracks => currentTrack!.numberOfTracks;

    protected override int Order => -200;
    protected override void Awake() => instance.Value = this;

    public void AddTrack(string cityName, Track track)
    {
        trackDict.TryAdd(cityName, track);
        currentTrack ??= track;
    }

    public Vector3 GetPosition(float x, float z) => currentTrack!.GetPosition(x, z);
    public float GetTrackX(int lane) => currentTrack!.GetTrackX(lane);

    public void Restart()
    {
        IsRunningOnTutorialTrack = false;                           // a run left in the tutorial must not hold back the next one
        if (PlayerInfo.Instance.tutorialCompleted) XGlobal.AllowBonusTrack = true;
        foreach (var piece in currentTrack!.pieces)
        {
            piece.Deactivate();
            piece.Object.LocalPosition = new(0, Hidden, 0);
        }
        activeTrackPieces.Clear();
        trackPieceZ = _next = 0;
    }

    public void ResetALLtrack() { }                                 // [Later] all cities

    public void LayTrackPieces(float characterZ)                    // [Later] drawn by chance; now one after the other
    {
        var track = currentTrack!;
        if (track.pieces.Count == 0) return;
        while (trackPieceZ < characterZ + track.aheadDistance)
        {
            var piece = track.pieces[_next++ % track.pieces.Count];
            if (activeTrackPieces.Remove(piece)) piece.Deactivate();
            piece.Object.LocalPosition = new(0, 0, trackPieceZ);
            Physics.Teleported(piece.Object);
            piece.Activate();
            activeTrackPieces.Add(piece);
            trackPieceZ += piece.zSize;
        }
    }

    public void DeactivateTrackPieces()
    {
        foreach (var piece in activeTrackPieces) piece.Deactivate();
    }

    public void ChangeBackgroundMusic(float characterZ) { }         // [Later]
    public bool CheckSubsceneRevivePoint() => false;                // [Later]
    public float GetLastCheckPoint(float characterZ) => 0;          // [Later]
    public TrackPiece.TrackCheckPoint? GetNextCheckPoint(float characterZ) => null;     // [Later]
    public void LayEmptyPieces(float characterZ, float removeDistance) { }              // [Later]
}
