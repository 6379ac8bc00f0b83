namespace LarderLane;

/// <summary>What modes, power-ups and the revive ask of the track.</summary>
partial class TrackController
{
    /// <summary>Lays a whole flight and the piece on which it lands; answers the way to the landing.</summary>
    public float LayJetpackPieces(float characterZ, float flyLength)
    {
        LayTracksUpTo(characterZ, flyLength, true, false, false);
        float landing = trackPieceZ;
        LaySpecial(TrackPieceType.Jetpacklanding);
        return landing - characterZ;
    }

    /// <summary>
    /// Takes the pieces of a flight back that has ended early. They are the last; those of an earlier flight stay behind the runner.
    /// </summary>
    public void ForceClearFlyTrackPiece()
    {
        while (activeTrackPieces is [.., { trackPieceType: TrackPieceType.Jetpack or TrackPieceType.Jetpacklanding } piece])
        {
            trackPieceZ -= piece.zSize;
            GetCurrentSubScene()!.LastZ -= piece.zSize;
            piece.Deactivate();
            activeTrackPieces.RemoveAt(activeTrackPieces.Count - 1);
        }
    }

    public void LayRelicToCityPieces() => LaySpecial(TrackPieceType.Jetpacklanding);
    public void LayTransitionEndPeice() => LaySpecial(TrackPieceType.TransitionEnd);

    void LaySpecial(TrackPieceType type)
    {
        if (trackPieces.GetPieceBySpecialTrackPieceType(type) != null && Draw() is { } piece) LayTrackPiece(piece);
        else GlobalInit.LogError($"{currentTrack!.cityName} has no {type} piece here.");
    }

    public void LayEmptyPieces(float characterZ, float removeDistance) => RemovePieceObstacles(characterZ + removeDistance, false);

    public void RemovePieceObstacles(float removeDistance, bool isBoomFly)
    {
        foreach (var piece in activeTrackPieces) piece.DeactivateObstacles(removeDistance, isBoomFly);
    }

    /// <summary>The same, only on the piece where the runner is.</summary>
    public void RemoveBoomPieceObstacles(float removeDistance, bool isBoomFly)
    {
        float z = Character.Instance.Transform.Position.Z;
        foreach (var piece in activeTrackPieces)
            if (piece.Transform.Position.Z < z && z < piece.EndZ) piece.DeactivateObstacles(removeDistance, isBoomFly);
    }

    public void DeactivateTrackPieces()
    {
        StopAllRoutines();
        foreach (var piece in activeTrackPieces) piece.Deactivate();
    }

    public void DeactivateTrackPiecesBysubscene(int subscene)
    {
        StopAllRoutines();
        foreach (var piece in activeTrackPieces)
            if (piece.subscene == subscene && piece.trackPieceType != TrackPieceType.SubsceneTransition) piece.Deactivate();
    }

    /// <summary>The number of the street that lies at a place, while the next may already be laid ahead.</summary>
    public int StreetAt(float z)
    {
        foreach (var piece in activeTrackPieces)
            if (piece.Transform.Position.Z <= z && z < piece.EndZ) return piece.subscene;
        return currentTrack!.currentSubSceneId;
    }

    public float GetLastCheckPoint(float characterZ)
    {
        if (IsRunningOnTutorialTrack)
            foreach (var piece in activeTrackPieces)
                if (piece.trackPieceType == TrackPieceType.Tutorial) return piece.GetLastCheckPoint(characterZ);
        GlobalInit.Log("No checkpoints in track");
        return 0;
    }

    public TrackPiece.TrackCheckPoint? GetNextCheckPoint(float characterZ)
    {
        foreach (var piece in activeTrackPieces)
            if (piece.GetNextCheckPoint(characterZ) is { } found) return found;
        return null;
    }

    /// <summary>Whether the next piece would have to end the city.</summary>
    public bool CheckNextIsCityTransition()
    {
        if (!trackPieces.CanDeliver || GetCurrentSubScene() is not { allowCityEnd: true }) return false;
        var city = GetCurrentCity()!;
        float z = trackPieceZ + (lastpiece?.zSize ?? 0) / 2;
        return z - lastCityZ > city.minLength && z - lastPortalZ > Math.Max(city.minIntervalLength, city.maxIntervalLength);
    }

    public bool AllowFlypack() => currentTrack!.AllowFlypack && !CheckNextIsCityTransition();
    public bool AllowSuperJump() => currentTrack!.AllowSuperJump && !CheckNextIsCityTransition();
    public bool AllowCoinMagnet() => currentTrack!.AllowCoinMagnet && !CheckNextIsCityTransition();
}
