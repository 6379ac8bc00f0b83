namespace LarderLane;

/// <summary>
/// Lays the track ahead of the runner and clears it behind him. The track is a chain of authored pieces from z 0 on; what comes next
/// is drawn by <see cref="TrackPieceController"/>, after this class has decided whether sub-scene or city may, or must, end.
/// </summary>
public sealed partial class TrackController : Component, ISole<TrackController>
{
    const int MostDraws = 500, PercentToLeaveMarket = 30;
    const float JetpackSpacing = 1.1f, SecondsOnFoot = 6;

    public static TrackController Instance => RunCast.Of<TrackController>();

    public readonly Dictionary<string, Track> trackDict = [];
    public Track? currentTrack;

    /// <summary>The laid pieces in their order.</summary>
    public readonly List<TrackPiece> activeTrackPieces = new(5);
    readonly List<TrackPiece> trackPiecesForDeactivation = new(5);
    public bool firstTrackPiece = true;

    /// <summary>Where the city and the sub-scene began, where the last gate ended, and where the next piece will begin.</summary>
    public float lastCityZ, lastSubsceneZ, lastPortalZ, trackPieceZ;
    float lastFlypackSpawnZ;

    public bool willChangeMainMusic;
    int PreTrackOrder, PreTrackSubOrder;
    public readonly TrackPieceController trackPieces = new();

    /// <summary>The piece laid last, and the one before it.</summary>
    public TrackPiece? lastpiece, Curpiece;

    /// <summary>A cut-scene on the roofs has been seen.</summary>
    public bool showRoof;

    public bool IsRunningOnTutorialTrack { get; set; }
    public float LastFlypackSpawnZ { get => lastFlypackSpawnZ; set => lastFlypackSpawnZ = value; }
    public int NumberOfTracks => currentTrack!.numberOfTracks;

    protected override int Order => -200;

    protected override void Start() => ForgetMarks();

    void ForgetMarks()
    {
        lastCityZ = lastSubsceneZ = lastPortalZ = lastFlypackSpawnZ = 0;
        willChangeMainMusic = false;
    }

    // ---- cities

    public void AddTrack(string cityName, Track track)
    {
        trackDict.TryAdd(cityName, track);
        currentTrack ??= track;
    }

    public void RemoveTrack(string cityName) => trackDict.Remove(cityName);

    public Vector3 GetPosition(float x, float z) => currentTrack!.GetPosition(x, z);
    public float GetTrackX(int lane) => currentTrack!.GetTrackX(lane);
    public City? GetCurrentCity() => currentTrack?.City;
    public SubScene? GetCurrentSubScene() => currentTrack?.GetSubSceneByName(currentTrack.currentSubSceneId);
    public int GetPreCityOrder() => PreTrackOrder;
    public void SetPreCityOrder(int order) => PreTrackOrder = order;
    public int GetPreCitySubOrder() => PreTrackSubOrder;
    public void SetPreCitySubOrder(int order) => PreTrackSubOrder = order;

    // ---- a new run

    public void Restart()
    {
        RandomizerHold.Initialize();
        currentTrack?.Restart(false);
        ForgetMarks();
        trackPieceZ = 0;
        var start = StartScenesCtl.Instance;
        if (start.m_startScene != 0 && TrackOfOrder(start.m_startScene) == null)
        {
            start.StartScene = 0;                       // a city without a track has no street to run in: he starts at home
            start.SetShowPlace(true);
        }
        SetStartCity(start.m_startScene);
        start.Run();
        if (start.m_startScene == 0) Game.Instance.preTransType = Game.Instance.curTransType = CityTransitionType.MainCity_Enter;
        trackPieces.Initialize(0);
        foreach (var piece in activeTrackPieces) piece.Deactivate();
        activeTrackPieces.Clear();
        firstTrackPiece = true;

        // a run left in the tutorial must not hold back the next one
        IsRunningOnTutorialTrack = false;
        if (PlayerInfo.Instance.tutorialCompleted) XGlobal.AllowBonusTrack = true;
        XGlobal.layZpre = -10000;
    }

    public void ResetALLtrack()
    {
        foreach (var track in trackDict.Values) track.Restart(false);
    }

    void SetStartCity(int order)
    {
        var track = GlobalInit.Instance is { debug: true } start ? trackDict.GetValueOrDefault(start.cityScenename) : TrackOfOrder(order);
        RememberVisit(order);
        if (track != null)
        {
            track.Complete();
            if (track.Profile is { } city) CityModels.ReadAhead(city);      // while the runner sets out
            currentTrack = track;
            Drawing.SetGlobal("_Distort", track.City.distort);
            IsLerpDistort = false;
            trackPieces.SetTrackPieces(track.DefaultSubscene);
            willChangeMainMusic = false;
            track.ChangeBackgroundMusic();
            track.changeCity?.Material.SetColor("_BlendColor", Color.White);
        }
        else GlobalInit.LogError("The Cities's orders do not have 0!!!");
        if (currentTrack != null) Game.Instance.speed.min = currentTrack.City.StartSceneSpeed;
    }

    Track? TrackOfOrder(int order)
    {
        foreach (var track in trackDict.Values)
            if (track.City.order == order) return track;
        return null;
    }

    static void RememberVisit(int order)
    {
        if (Atlas.Of((CityTransitionType)order)?.VisitKey is { } key) LocalDB.Once(key);
    }

    // ---- laying

    public void LayTrackPieces(float characterZ) => LayTracksUpTo(characterZ, currentTrack!.aheadDistance, false, false, false);
    public void LayTransitionPieces(float characterZ) => LayTracksUpTo(characterZ, currentTrack!.aheadDistance, false, true, false);

    public void LayTracksUpTo(float characterZ, float trackAheadDistance, bool isJetpack, bool isTransition, bool isBonus)
    {
        if (!trackPieces.CanDeliver) return;
        float limit = characterZ + trackAheadDistance;
        if (trackPieceZ < limit && !isBonus) CleanupTrackPieces(characterZ);
        for (int special = 0; trackPieceZ < limit || isBonus; special++)
        {
            var piece = FirstPiece() ?? RoofPiece();
            if (piece == null && isJetpack)
            {
                // left from the last flight
                while ((piece = trackPieces.GetJetPakPiece(special)) != null && activeTrackPieces.Contains(piece)) special++;
                if (piece == null) return;                          // the flight is longer than its pieces: it ends here
            }
            if (piece == null && isTransition) piece = trackPieces.GetTransitionPiece(special);
            if (piece == null && isBonus) piece = trackPieces.GetBonusPiece();
            piece ??= NextPiece();
            if (piece == null || piece.zSize <= 0)
            {
                GlobalInit.LogError($"There is no piece of track to lay at {trackPieceZ}.");
                return;
            }

            if (piece.curRemoteConfigType == TrackRemoteConfigType.E)
            {
                if (!LocalDB.IslayEtoday()) LocalDB.SetlayEtoday();
                XGlobal.layZpre = characterZ;
            }
            LayTrackPiece(piece);
            if (lastpiece != null) Curpiece = lastpiece;
            lastpiece = piece;
            if (isBonus) return;
        }
    }

    /// <summary>The very first run begins on the piece that teaches how to play.</summary>
    TrackPiece? FirstPiece()
    {
        if (!firstTrackPiece || PlayerInfo.Instance.tutorialCompleted) return null;
        XGlobal.instance?.FisrtTrackInit();
        runTime = 25;
        firstTrackPiece = false;
        var piece = trackPieces.GetPieceBySpecialTrackPieceType(TrackPieceType.Tutorial);
        if (piece is { CheckPoints.Count: > 0 }) IsRunningOnTutorialTrack = true;
        return piece;
    }

    TrackPiece? RoofPiece()
    {
        if (!TimeLineController.IsInRoof || PlayerInfo.Instance.tutorialWallWalkCompleted || !trackPieces.TeachesWalls) return null;
        TimeLineController.IsInRoof = false;
        return trackPieces.GetPieceBySpecialTrackPieceType(TrackPieceType.Tutorial);
    }

    /// <summary>A normal piece, or the one that ends the sub-scene or the city when its time has come.</summary>
    TrackPiece? NextPiece()
    {
        var (scene, city) = (GetCurrentSubScene()!, GetCurrentCity()!);
        bool inMainCity = Game.Instance.curTransType == CityTransitionType.MainCity_Enter;
        var (mayEnd, mustEnd) = EndOfSubscene(scene, inMainCity);
        var (mayLeave, mustLeave) = scene.allowCityEnd ? EndOfCity(city, inMainCity) : default;
        if (mustLeave) mayEnd = mustEnd = false;
        trackPieces.MoveForward(scene.LastZ == 0 ? 0 : trackPieceZ, mayEnd, mustEnd, mayLeave, mustLeave, false);
        if (!trackPieces.CanDeliver) trackPieces.Recalculate(false);
        return Draw();
    }

    /// <summary>Lessons do not leave their street, and no street ends soon after a jetpack.</summary>
    (bool May, bool Must) EndOfSubscene(SubScene scene, bool inMainCity)
    {
        float length = trackPieceZ - lastSubsceneZ;
        bool isOver = length > scene.maxLength;
        bool inMarket = isOver && inMainCity && Curpiece is { subscene: 0 };
        if (!Opens.Baskets || inMarket && Rng.Range(0, 100) >= PercentToLeaveMarket && showRoof)
        {
            lastSubsceneZ = trackPieceZ;
            return default;
        }
        if (trackPieceZ - lastFlypackSpawnZ < JetpackSpacing * currentTrack!.aheadDistance) return default;
        return (isOver || length > scene.minLength, isOver);
    }

    (bool May, bool Must) EndOfCity(City city, bool inMainCity)
    {
        if (!Game.Instance.IsoutBoss || trackPieceZ - lastCityZ <= city.minLength) return default;
        float sinceGate = trackPieceZ - lastPortalZ;
        if (sinceGate <= city.maxIntervalLength) return (sinceGate > city.minIntervalLength, false);
        if (!inMainCity || Curpiece is not { subscene: 1 }) return (true, true);
        lastCityZ = lastSubsceneZ = lastPortalZ = trackPieceZ;                // the city does not end at the quay: count anew
        return default;
    }

    /// <summary>Draws again while the piece is still in use, or would carry off who has just set out.</summary>
    TrackPiece? Draw()
    {
        var piece = trackPieces.GetRandomActive();
        for (int i = 0; i < MostDraws && piece != null && (activeTrackPieces.Contains(piece) || IsTooEarly(piece)); i++) piece = trackPieces.GetRandomActive();
        return piece;
    }

    /// <summary>On a ride nobody can take the head start that he is offered.</summary>
    bool IsTooEarly(TrackPiece piece) => trackPieceZ + piece.firstRide < SecondsOnFoot * Game.Instance.speed.min;

    public void LayTrackPiece(TrackPiece piece)
    {
        if (piece.cityOnce) Game.Instance.cityOnceShowName.Add(piece.Name);
        StartRoutine(LayTrackPieceAsync(piece));
    }

    public void LaySubTrackPiecesNow()
    {
        if (!trackPieces.CanDeliver) return;
        float z = Game.Instance.character.Transform.Position.Z, limit = z + 500;
        trackPieceZ = limit - 1;
        CleanupTrackPieces(z);
        while (limit > trackPieceZ)
        {
            trackPieces.MoveForward(limit, true, true, false, false, false);
            if (Draw() is not { } piece) return;
            LayTrackPiece(piece);
        }
    }

    public void ChangeSubscene(int order)
    {
        lastSubsceneZ = trackPieceZ;
        trackPieces.SetTrackPieces(currentTrack!.GetSubSceneByName(order));
        trackPieces.Initialize(0);
        willChangeMainMusic = true;
    }

    public void CleanupTrackPieces(float characterZ)
    {
        foreach (var piece in activeTrackPieces)
            if (piece.EndZ < characterZ - currentTrack!.cleanUpDistance) trackPiecesForDeactivation.Add(piece);
        foreach (var piece in trackPiecesForDeactivation)
        {
            if (piece.trackPieceType != TrackPieceType.Tutorial) piece.Deactivate();
            activeTrackPieces.Remove(piece);
        }
        trackPiecesForDeactivation.Clear();
    }

    /// <summary>The music of a new street or city begins a little before its first piece.</summary>
    public void ChangeBackgroundMusic(float characterZ)
    {
        if (!willChangeMainMusic || characterZ < lastSubsceneZ - 360) return;
        willChangeMainMusic = false;
        currentTrack!.ChangeBackgroundMusic();
    }
}
