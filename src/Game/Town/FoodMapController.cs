namespace LarderLane;

/// <summary>The map of the cities: one city at a time, seen by a camera of its own.</summary>
public sealed partial class FoodMapController : Component, ISole<FoodMapController>
{
    const float SecondsToFadeIn = 0.16f;

    /// <summary>Seconds that the clouds wait for the pictures of the next city.</summary>
    const float Patience = 3;

    public static FoodMapController? instance => ISole<FoodMapController>.Instance;
    public static FoodMapController? Instance => ISole<FoodMapController>.Instance;

    public Camera? mapCamera;
    public Vector3 CameraPlace;
    public CityTransitionType curCityType;

    /// <summary>The map that is shown; none for the place of cities that are still to come.</summary>
    public CityMap? curCityMap;

    /// <summary>The bubble may show what the character says.</summary>
    public bool textShow = true;

    public MapClouds Clouds = null!;
    public MapWeather Weather = null!;

    readonly Dictionary<CityTransitionType, CityMap> _maps = [];
    Routine? _change, _arrival;
    float _seen;

    public bool IsChanging => _change is { IsFinished: false };

    protected override void Awake() => mapCharacter.Waits = Say;

    internal CityMap? MapOf(CityTransitionType city)
    {
        if (_maps.TryGetValue(city, out var known)) return known;
        if (Atlas.Of(city) is not { Map: not "" } profile) return null;
        var map = CityMap.Make(profile);
        Object.Holding(map.Object);
        return _maps[city] = map;
    }

    public void InitCityMapInfo(CityTransitionType city)
    {
        _change?.Stop();
        Weather.Become(AirOf(city), atOnce: true);
        Draw(city);
        Clouds.Lie(IsOpen(city), curCityMap != null);
        Clouds.Prepare();
    }

    static bool IsOpen(CityTransitionType city) => Atlas.Of(city) is { Map: not "", IsOpen: true };

    static Color AirOf(CityTransitionType city) => (Atlas.Of(city) ?? Atlas.ComingSoon).Air;

    void Draw(CityTransitionType city)
    {
        HideAllCityMesh();
        curCityMap = MapOf(city);
        mapCamera?.BackgroundColor = AirOf(city);
        textShow = IsOpen(city);
        if (curCityMap == null) return;
        curCityMap.InitCityRoomInfo(city, false);
        curCityMap.Object.Active = true;
        _arrival = StartRoutine(Arrive());
    }

    /// <summary>Whoever is seen for the first time has to be made, so they come one after the other while the pictures are read.</summary>
    IEnumerator Arrive()
    {
        yield return null;
        ShowCharacter(textShow);
        yield return null;
        ShowGuests();
    }

    /// <summary>Goes to another city under a cover of clouds.</summary>
    /// <param name="changed">Runs before the clouds open again.</param>
    public void ChangeCity(CityTransitionType city, Action changed) => _change = StartRoutine(Change(city, changed));

    IEnumerator Change(CityTransitionType city, Action changed)
    {
        if (MapOf(city) is { } next)
        {
            next.InitCityRoomInfo(city, false);
            next.Prepare();
        }
        Weather.Become(AirOf(city), atOnce: false);
        yield return Clouds.Close();
        curCityType = city;
        Draw(city);
        for (float waited = 0; curCityMap != null && _seen < 1 && waited < Patience; waited += Time.UnscaledDelta) yield return null;
        changed();
        if (curCityMap == null) yield break;
        if (IsOpen(city)) yield return Clouds.Open();
        else Clouds.Part();
    }

    /// <summary>The map has been closed.</summary>
    public void Leave()
    {
        _change?.Stop();
        HideAllCityMesh();
        Clouds.Leave();
    }

    public void HideAllCityMesh()
    {
        _arrival?.Stop();
        ShowCharacter(false);
        foreach (var guest in Guests) guest.Object.Active = false;
        foreach (var map in _maps.Values) map.Object.Active = false;
        _seen = 0;
    }

    /// <summary>
    /// Before its pictures are there, the street in the menu goes on being seen. Behind other screens there is none, and the map's own ground
    /// is lighter than nothing.
    /// </summary>
    protected override void LateUpdate()
    {
        if (mapCamera is not { Enabled: true } camera || curCityMap == null || _seen == 1) return;
        if (curCityMap.IsReady) _seen = MathF.Min(1, _seen + Time.UnscaledDelta / SecondsToFadeIn);
        camera.ClearMode = _seen < 1 && CharacterCamera.Instance is { Camera.Enabled: true } ? ClearMode.Depth : ClearMode.Color;
        curCityMap.Fade(_seen);
    }

    // ---- building

    /// <summary>Something heavy has come down.</summary>
    public void Shake()
    {
        const float seconds = 0.35f, depth = 1.6f;
        if (mapCamera is not { } camera) return;
        Tween.StopAll(camera);
        Tween.Value(1, 0, seconds, Tremble, null, true, camera);

        void Tremble(float left) => camera.Object.LocalPosition = CameraPlace + camera.Transform.Up * (MathF.Sin(left * 22) * left * depth);
    }

    /// <summary>The city after a build step, with the effect still to come.</summary>
    public void SetCityMapInfo(CityTransitionType city)
    {
        if (MapPopUI.instance is { } screen) screen.isInUpdate = true;
        curCityMap?.InitCityRoomInfo(city, true);
    }

    /// <summary>A build effect has ended: the street goes on as before.</summary>
    public void StartCharacterMove()
    {
        textShow = IsOpen(curCityType);
        if (curCityMap is { Object.Active: true })
        {
            ShowCharacter(true, true);
            ShowGuests();
        }
        if (MapPopUI.instance is not { } screen) return;
        screen.CheckBuildProgress(curCityType);
        if (!screen.needShowGetSymbol) DelayInvoke.delayDo(screen.EndBuilding, screen.tipDelayTime, true);
    }

    /// <summary>Who has reached a new city's level is taken to the menu, where it is announced.</summary>
    public void CheckForceToMainScreen()
    {
        int level = XGlobal.instance.GetPlayerCurLevel();
        if (Atlas.All.Any(city => city.Unlock != null && city.Level == level)) MainButtomButtonCtrl.GoHome();
    }
}
