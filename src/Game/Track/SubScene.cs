namespace LarderLane;

/// <summary>A stretch of a city with its own music, rules and pieces.</summary>
public sealed class SubScene
{
    public string mainMusic = "";

    /// <summary>From the first length on it may end, from the second on it must. -1 is never.</summary>
    public int minLength = -1, maxLength = -1;
    public bool allowCityEnd, allowFlypack, allowCoinMagnet, allowSuperJump, reviveBackPoint;

    /// <summary>The key of the sub-scene in its city; they follow each other in this order, round and round.</summary>
    public int order;

    /// <summary>The pieces by kind, each list ordered by where its pieces may begin to appear.</summary>
    public readonly Dictionary<TrackPieceType, List<TrackPiece>> trackPieces = [];

    public Dictionary<TrackPieceType, List<TrackPiece>> TrackPieces => trackPieces;

    /// <summary>The length laid since the last restart.</summary>
    public float LastZ { get; set; }

    public void AddToDict(TrackPiece piece)
    {
        if (!trackPieces.TryGetValue(piece.trackPieceType, out var pieces)) trackPieces[piece.trackPieceType] = pieces = [];
        int at = pieces.FindIndex(other => other.zMinimum >= piece.zMinimum);
        pieces.Insert(at < 0 ? pieces.Count : at, piece);
    }

    /// <summary>After a change of city the pieces of the old one stay where they are, behind the runner.</summary>
    public void Restart(bool isChangeCity)
    {
        LastZ = 0;
        if (isChangeCity) return;
        foreach (var pieces in trackPieces.Values)
            foreach (var piece in pieces) piece.Hide();
    }
}
