/*
 * Keeps two lists in step: activeTrackPieces holds the candidates, and randomSpace holds indexes
 * into it, one for each unit of weight. SetTrackPieces gives the pieces of a sub-scene, Initialize
 * then builds the window for a place, and MoveForward carries it on from lastAddedIndex.
 * Recalculate has to follow each change of the candidates, or the indexes point at the wrong
 * pieces. GetRandomActive only draws from what was last calculated, while the getters by index go
 * past the draw altogether.
 */
namespace LarderLane;

/// <summary>
/// Chooses the next piece of a sub-scene. The candidates are a window over the normal pieces that moves with the way run, and
/// special pieces when they are allowed; each stands in the draw as often as it weighs.
/// </summary>
public sealed partial class TrackPieceController
{
    const float RareDistance = 10000;
    const int RareWeight = 100, MostRareWeight = 45;

    readonly List<TrackPiece> activeTrackPieces = [];
    readonly List<int> randomSpace = [];
    /// <summary>
    /// Index in the normal list of the last piece let into the window; AddFurther goes on behind
    /// it, so no piece enters twice.
    /// </summary>
    int lastAddedIndex = -1;
    Dictionary<TrackPieceType, List<TrackPiece>> trackPieces = [];

    public Dictionary<TrackPieceType, List<TrackPiece>> TrackPieces => trackPieces;

    public bool CanDeliver => randomSpace.Count > 0;

    public void SetTrackPieces(SubScene? scene)
    {
        // The scene's own dictionary is used, not a copy, and null keeps the former one. The
        // candidates stay those of the old scene until Initialize runs.
        if (scene != null) trackPieces = scene.trackPieces;
    }

    /// <summary>Fills the window anew.</summary>
    public void Initialize(float z)
    {
        activeTrackPieces.Clear();
        lastAddedIndex = -1;
        var normal = Pieces(TrackPieceType.Normal);
        for (int i = 0; i < normal.Count; i++)
        {
            if (!IsInVariant(normal[i]) || z < normal[i].zMinimum || z >= normal[i].zMaximum) continue;
            activeTrackPieces.Add(normal[i]);
            lastAddedIndex = i;
        }
        Recalculate(false);
    }

    /// <summary>Moves the window on and adds the special pieces that may, or must, come next.</summary>
    public void MoveForward(float z, bool changeEnvEnable, bool forceChangeEnv, bool changeCityEnable, bool forceChangeCity, bool forceBonus)
    {
        // The special pieces of the last call go first, or they would stand in the draw twice.
        activeTrackPieces.RemoveAll(static piece => piece.trackPieceType != TrackPieceType.Normal);
        foreach (var (type, pieces) in trackPieces)
        {
            if (type is TrackPieceType.Tutorial or TrackPieceType.Jetpack or TrackPieceType.Jetpacklanding) continue;
            // A forced change needs its enabling flag as well: with forceChangeEnv but without
            // changeEnvEnable no special piece gets through, and the draw stays empty.
            if (forceChangeEnv && type != TrackPieceType.SubsceneTransition) continue;
            if (type == TrackPieceType.CityTransition ? !changeCityEnable : forceChangeCity) continue;
            if (type == TrackPieceType.SubsceneTransition && !changeEnvEnable || type == TrackPieceType.Bonus && !forceBonus) continue;
            switch (type)
            {
                case TrackPieceType.Normal: AddFurther(pieces, z); break;
                case TrackPieceType.SubsceneTransition: activeTrackPieces.Add(TransitionInVariant(pieces)); break;
                default: activeTrackPieces.AddRange(pieces); break;
            }
        }
        // AddFurther looks only at zMinimum, so a piece that is already over can have come in just
        // now. Going backwards keeps RemoveAt from skipping one.
        for (int i = activeTrackPieces.Count - 1; i >= 0; i--)
            if (activeTrackPieces[i].trackPieceType == TrackPieceType.Normal && activeTrackPieces[i].zMaximum < z) activeTrackPieces.RemoveAt(i);
        // In a forced change the normal pieces stay in the window for later, but get no place in
        // the draw.
        Recalculate(forceChangeEnv || forceChangeCity);
    }

    /// <summary>
    /// Stops at the first piece that begins beyond z, so the list has to be sorted by zMinimum.
    /// </summary>
    void AddFurther(List<TrackPiece> normal, float z)
    {
        for (int i = lastAddedIndex + 1; i < normal.Count && normal[i].zMinimum <= z; i++)
        {
            if (!IsInVariant(normal[i])) continue;
            activeTrackPieces.Add(normal[i]);
            lastAddedIndex = i;
        }
    }

    /// <summary>
    /// The config is a set of letters: "AZ" lets in pieces of A and Z, but not of B. Without a
    /// config, every piece belongs.
    /// </summary>
    static bool IsInVariant(TrackPiece piece) =>
        XGlobal.Track_config?.Contains(Enum.GetName(piece.curRemoteConfigType)!, StringComparison.Ordinal) ?? true;

    /// <summary>
    /// Only one transition enters the draw, the first one when none matches; the list must not be
    /// empty.
    /// </summary>
    static TrackPiece TransitionInVariant(List<TrackPiece> pieces)
    {
        foreach (var piece in pieces)
            if (piece.curRemote_Subscene_ConfigType.ToString() == XGlobal.Track_subscene_config) return piece;
        return pieces[0];
    }

    /// <summary>
    /// Weights of 1 and 3 give the places 0, 1, 1, 1, so the second piece comes in three draws of
    /// four. A weight of 0 keeps a piece out.
    /// </summary>
    public void Recalculate(bool onlySpecial)
    {
        randomSpace.Clear();
        for (int i = 0; i < activeTrackPieces.Count; i++)
        {
            var piece = activeTrackPieces[i];
            if (onlySpecial && piece.trackPieceType == TrackPieceType.Normal) continue;
            // Overwrites the authored weight, and is decided anew at each calculation.
            if (piece.curRemoteConfigType == TrackRemoteConfigType.E) piece.probability = setEprobability();
            for (int weight = 0; weight < piece.probability; weight++)
            {
                if (piece.cityOnce)
                {
                    if (!Game.Instance.cityOnceShowName.Contains(piece.Name)) randomSpace.Add(i);
                }
                else if (piece.zMinimumActiveOnce && LocalDB.Once("ZminActiveOnce"))
                {
                    randomSpace.Clear();
                    randomSpace.Add(i);
                    break;
                }
                else randomSpace.Add(i);
            }
        }
    }

    /// <summary>Special pieces come for certain once a day, rarely after that, and never soon after each other.</summary>
    public int setEprobability()
    {
        if (Character.Instance.z - XGlobal.layZpre <= RareDistance) return 1;
        // The upper bound is exclusive, so the smaller weight lies between 1 and 44.
        return LocalDB.IslayEtoday() ? Rng.Range(1, MostRareWeight) : RareWeight;
    }

    public TrackPiece? GetRandomActive() => CanDeliver ? activeTrackPieces[randomSpace[Rng.Range(0, randomSpace.Count)]] : null;

    /// <summary>One piece of a kind that never comes by itself; none when the sub-scene has none.</summary>
    public TrackPiece? GetPieceBySpecialTrackPieceType(TrackPieceType type)
    {
        // The normal window survives this, but the draw holds only the wanted kind until the next
        // calculation.
        activeTrackPieces.RemoveAll(static piece => piece.trackPieceType != TrackPieceType.Normal);
        activeTrackPieces.AddRange(Pieces(type));
        Recalculate(true);
        return GetRandomActive();
    }

    public TrackPiece? GetJetPakPiece(int index) => At(TrackPieceType.Jetpack, index, "jetpack");
    public TrackPiece? GetTransitionPiece(int index) => At(TrackPieceType.Transition, index, "Transition");
    public TrackPiece? GetBonusPiece() => IsHaveBonusPiece() ? trackPieces[TrackPieceType.Bonus][0] : null;

    /// <summary>The first street of all has another lesson.</summary>
    public bool TeachesWalls =>
        Pieces(TrackPieceType.Tutorial).Exists(static piece => piece.Object.GetInChildren<Tutorial>() is { IsWallWalkTutorial: true });

    public bool IsHaveBonusPiece() => Pieces(TrackPieceType.Bonus).Count > 0;

    /// <summary>
    /// An index past the end is logged and gives null; it must not be negative.
    /// </summary>
    TrackPiece? At(TrackPieceType type, int index, string mode)
    {
        var pieces = Pieces(type);
        if (index < pieces.Count) return pieces[index];
        GlobalInit.Log($"Illegal TrackChunk used in {mode} mode. Index={index}");
        return null;
    }

    List<TrackPiece> Pieces(TrackPieceType type) => trackPieces.GetValueOrDefault(type, none);
    /// <summary>
    /// Shared by all lookups that find nothing, so callers may only read what Pieces returns.
    /// </summary>
    static readonly List<TrackPiece> none = [];

    /// <summary>Hides what is in the way of a flight, also on what is left of the street before.</summary>
    public void SetALLHideInflyObj()
    {
        foreach (var piece in TrackController.Instance.activeTrackPieces) piece.SetALLHideInflyObj(false);
    }

    /// <summary>
    /// Goes over the candidates of the draw, not over the laid pieces that TrackController holds.
    /// </summary>
    public void SetActivePieceObjectEnable(bool active)
    {
        foreach (var piece in activeTrackPieces)
            foreach (var item in piece.objects) item.Enabled = active;
    }
}
