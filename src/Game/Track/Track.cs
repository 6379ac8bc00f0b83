/*
 * Keeps one city's settings and its sub-scenes, and turns lanes and distances into world
 * positions. Awake loads the settings, registers the track with TrackController and fills
 * subScenes; the pieces then enter their sub-scene through AddToChunks. During a run
 * TrackController reads the current sub-scene, moves it on with ChangeToNextSubScene and sets it
 * back with Restart. The next sub-scene is found by counting modulo subScenes.Count, so the orders
 * must run from 0 without gaps.
 */
namespace LarderLane;

/// <summary>A city: the root of all its pieces of track. Its lanes lie at x -20, 0 and 20.</summary>
public sealed partial class Track : Component, ISole<Track>
{
    public const float LaneWidth = 20;
    const float deltaX = 500, FadeDown = 0.5f, Silence = 0.5f, FadeUp = 0.5f;

    public static Track Instance => RunCast.Of<Track>();

    /// <summary>The city's key and the name of its settings.</summary>
    public string cityName = "";
    public Transform trackLeft = null!, trackRight = null!;
    public int numberOfTracks = 3;

    /// <summary>Pieces this far behind the runner are cleared, and pieces are laid this far ahead.</summary>
    public float cleanUpDistance = 2000, aheadDistance = 700;
    public City city = null!;
    public float trackSpacing;
    public readonly Dictionary<int, SubScene> subScenes = [];
    public int currentSubSceneId;

    /// <summary>What hides the change to this city; it fades when the runner comes back to the main city.</summary>
    public Renderer? changeCity;

    public City City => city;
    public CityProfile? Profile { get; private set; }
    public SubScene CurrentSubScene => subScenes[currentSubSceneId];
    public SubScene DefaultSubscene => subScenes[0];
    public bool AllowFlypack => CurrentSubScene.allowFlypack;
    public bool AllowSuperJump => CurrentSubScene.allowSuperJump;
    public bool AllowCoinMagnet => CurrentSubScene.allowCoinMagnet;

    /// <summary>Before its pieces, which register with it.</summary>
    protected override int Order => -150;

    protected override void Awake()
    {
        // Spacing is the way between the outer lanes divided by the gaps between them: markers at
        // -20 and 20 with 3 lanes give 40 / 2 = 20. It needs at least two lanes.
        trackSpacing = Vector3.Distance(trackRight.Position, trackLeft.Position) / (numberOfTracks - 1);
        city ??= Load();
        Profile = Array.Find(Atlas.All, known => known.Scene == cityName);
        city.order = Profile?.Id ?? city.order;
        TrackController.Instance.AddTrack(cityName, this);
        foreach (var scene in city.subScenes)
        {
            // In the settings -1 means no limit. As int.MaxValue it lets the length comparisons in
            // TrackController work without a special case.
            if (scene.minLength == -1) scene.minLength = int.MaxValue;
            if (scene.maxLength == -1) scene.maxLength = int.MaxValue;
            scene.trackPieces.Clear();
            subScenes[scene.order] = scene;
        }
        Restart(false);
    }

    City Load()
    {
        if (Resources.Load<string>("City/" + cityName) is { } settings) return Json.Read<City>(settings);
        GlobalInit.LogError(cityName + " is not exit in Resources/City fold.");
        return new City { cityName = cityName, subScenes = [new SubScene()] };
    }

    public void Restart(bool isChangeCity)
    {
        foreach (var scene in city.subScenes) scene.Restart(isChangeCity);
        currentSubSceneId = 0;
    }

    /// <summary>
    /// A piece whose number is too high is reported and still used, in sub-scene 0: with 2
    /// sub-scenes, number 5 goes to 0.
    /// </summary>
    public void AddToChunks(TrackPiece piece)
    {
        if (!subScenes.ContainsKey(piece.subscene)) GlobalInit.LogError($"{piece.subscene} is not exit in {cityName}'s subScenes.");
        if (subScenes.Count > 0) subScenes[piece.subscene < subScenes.Count ? piece.subscene : 0].AddToDict(piece);
    }

    /// <summary>
    /// Cities stand side by side, 500 apart along x, so order 2 lies at x 1000.
    /// </summary>
    public void SetTrackPosition() => Object.Position = new(city.order * deltaX, 0, 0);

    public int GetSubsceneId(bool force)
    {
        int next = (currentSubSceneId + 1) % subScenes.Count;
        return force && subScenes.ContainsKey(next) ? next : currentSubSceneId;
    }

    /// <summary>
    /// Steps on from the given sub-scene, not from the current one, and wraps: of 3, the one after
    /// 2 is 0. An unknown number changes nothing.
    /// </summary>
    public int ChangeToNextSubScene(int subOrder)
    {
        if (subScenes.ContainsKey(subOrder)) currentSubSceneId = (subOrder + 1) % subScenes.Count;
        return currentSubSceneId;
    }

    public SubScene GetSubSceneByName(int subOrder)
    {
        if (subScenes.TryGetValue(subOrder, out var scene)) return scene;
        GlobalInit.LogError($"{cityName} does not contain {subOrder}");
        return CurrentSubScene;
    }

    public void ChangeBackgroundMusic() => AudioPlayer.Instance?.PlayMusic(CurrentSubScene.mainMusic, FadeDown, Silence, FadeUp);

    /// <summary>
    /// Here x counts from the left marker, while GetTrackX counts whole lanes from the middle, with
    /// -1 to the left and 1 to the right.
    /// </summary>
    public Vector3 GetPosition(float x, float z) => trackLeft.Position + new Vector3(x, 0, z);

    public float GetTrackX(int lane) => (trackLeft.Position.X + trackRight.Position.X) / 2 + trackSpacing * lane;
}
