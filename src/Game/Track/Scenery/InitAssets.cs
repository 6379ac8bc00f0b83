namespace LarderLane;

/// <summary>The light and the sky of each city, and materials that are changed for the whole scene.</summary>
public sealed partial class InitAssets : Component, ISole<InitAssets>
{
    public static InitAssets Instance
    {
        get
        {
            var found = ISole<InitAssets>.Find();
            if (found == null) GlobalInit.LogError("Could not find ThemeAssets instance.");
            return found!;
        }
    }

    public static ScreenShaderColor MainCity => Atlas.Home.Sky;
    public static ScreenShaderColor VeniceCity => Atlas.Canals.Sky;
    public static ScreenShaderColor WestWordCity => Atlas.West.Sky;
    public static ScreenShaderColor WestMineCity => Atlas.West.SkyBelow!;
    public static ScreenShaderColor RelicCityUp => Atlas.Temples.Sky;
    public static ScreenShaderColor RelicCityDown => Atlas.Temples.SkyBelow!;
    public static ScreenShaderColor BangOkCity => Atlas.FloatingMarket.Sky;

    public ScreenShaderColor? currentCityShader;

    public Material? glowGold;
    public Color glowGoldColor = Color.White;

    /// <summary>The distance at which the coins' glow, and with it all transparent effects, has faded out.</summary>
    public float glowGoldFalloff = 200;
    public Material[] cloneMaterials = [];
    readonly HashSet<Material> cloneMaterialSet = [];
    readonly Dictionary<Material, Material> materialCopies = [];
    CameraCulling? cameraCulling;
    Routine? _change, _colouring;

    protected override void OnDestroy() => UIScreenController.OnApplicationResumed -= OnAppResumed;

    protected override void Awake()
    {
        UIScreenController.OnApplicationResumed += OnAppResumed;
        cameraCulling = World.Current.Find<CameraCulling>(true);
        foreach (var material in cloneMaterials)
        {
            cloneMaterialSet.Add(material);
            materialCopies[material] = CopyMaterial(material);
        }
        if (glowGold != null) materialCopies.TryAdd(glowGold, CopyMaterial(glowGold));
        Drawing.SetGlobal("_Factor", 1);
        Drawing.SetGlobal("_Mask_newguide", Vector4.One);
        SetTrackShaderColor(true);
    }

    protected override void Start()
    {
        SetStartSceneCityShader(1, false);
        cameraCulling ??= World.Current.Find<CameraCulling>(true);
        if (cameraCulling != null) cameraCulling.TransparentFXCullingDistance = glowGoldFalloff;
        if (glowGold == null) return;
        materialCopies[glowGold].SetColor("_MainColor", glowGoldColor);
        materialCopies[glowGold].SetFloat("_Falloff", glowGoldFalloff);
    }

    // ---- the sky

    /// <summary>The sky of the street that the menu shows, or else that of the main city.</summary>
    public void SetStartSceneCityShader(float rate, bool forceToCity)
    {
        if (forceToCity || StartScenesCtl.Instance is not { } start) Show(MainCity, rate);
        else if (start.Shown is { City: var city }) Show(city.Sky, rate);
    }

    public void ShowCity(CityProfile city, bool below)
    {
        var sky = below && city.SkyBelow is { } cave ? cave : city.Sky;
        if (sky != currentCityShader) Show(sky, 1);                 // otherwise the way there may be under way
    }


    public void SetWestWorldCityShader(float rate, bool needDelay) => Show(WestWordCity, rate);
    public void SetVeniceCityShader(float rate) => Show(VeniceCity, rate);
    public void SetRelicUpSkyShader(float rate) => Show(RelicCityUp, rate);
    public void SetRelicDownSkyShader(float rate) => Show(RelicCityDown, rate);
    public void SetBangOkCityShader(float rate) => Show(BangOkCity, rate);

    public void SetWestMineSkyShader(float rate, bool needDelay)
    {
        if (currentCityShader == WestMineCity) return;
        if (!needDelay)
        {
            Show(WestMineCity, rate);
            return;
        }
        ChangeTo(Atlas.West, true);
    }

    /// <summary>Walks from the present sky to that of a city, or of what lies below it.</summary>
    public void ChangeTo(CityProfile city, bool below)
    {
        var (from, to) = (currentCityShader ?? city.Sky, below && city.SkyBelow is { } cave ? cave : city.Sky);
        if (from == to) return;
        currentCityShader = to;
        _change?.Stop();
        _change = StartRoutine(Blend(from, to));
    }

    static IEnumerator Blend(ScreenShaderColor from, ScreenShaderColor to)
    {
        for (float t = 0; t < 1;)
        {
            t += Time.Delta;
            Write(from, to, t);
            if (t < 1) yield return null;
        }
    }

    public void SetWestMineToWorldCityShader(float rate)
    {
        currentCityShader = WestWordCity;
        Write(WestMineCity, WestWordCity, rate);
    }

    /// <summary>The present sky, darkened.</summary>
    public void PauseResumCityShader(float rate)
    {
        if (currentCityShader != null) Write(currentCityShader, rate);
    }

    public void OnAppResumed() => PauseResumCityShader(1);

    /// <summary>The world gets its colours back, or loses them.</summary>
    public static void SetTrackShaderColor(bool reset)
    {
        Instance._colouring?.Stop();
        Instance._colouring = Instance.StartRoutine(ColourWorld(reset ? 1 : 0));
    }

    static IEnumerator ColourWorld(float aim)
    {
        const string colour = "GlobalcolorType";
        const float seconds = 0.3f;
        for (float now = Drawing.GetGlobal(colour).X; now != aim;)
        {
            float step = Time.UnscaledDelta / seconds;
            now = MathF.Abs(aim - now) <= step ? aim : now + MathF.Sign(aim - now) * step;
            Drawing.SetGlobal(colour, now);
            yield return null;
        }
    }

    void Show(ScreenShaderColor city, float rate)
    {
        _change?.Stop();
        currentCityShader = city;
        Write(city, rate);
    }

    static void Write(ScreenShaderColor city, float rate)
    {
        Drawing.Look = city.look;
        WriteSky(city.fogGradientTop * rate, city.fogGradientBottom * rate, city.fogSilhouetteColor * rate, city.fogGradientOffset * rate);
    }

    const int BlendSteps = 40;

    /// <summary>The light on each step of a way between two places; made once.</summary>
    static Look[] WayBetween(ScreenShaderColor from, ScreenShaderColor to) =>
        blends.TryGetValue((from, to), out var way) ? way : blends[(from, to)] = MakeWay(from.look, to.look);

    static Look[] MakeWay(Look from, Look to) =>
        [.. Enumerable.Range(0, BlendSteps + 1).Select(i => Look.Between(from, to, i / (float)BlendSteps))];

    static Dictionary<(ScreenShaderColor, ScreenShaderColor), Look[]> blends => field ??= [];

    static void Write(ScreenShaderColor from, ScreenShaderColor to, float t)
    {
        t = Maths.Clamp01(t);
        Drawing.Look = WayBetween(from, to)[(int)(t * BlendSteps)];
        WriteSky(Color.Lerp(from.fogGradientTop, to.fogGradientTop, t), Color.Lerp(from.fogGradientBottom, to.fogGradientBottom, t),
            Color.Lerp(from.fogSilhouetteColor, to.fogSilhouetteColor, t), Maths.Lerp(from.fogGradientOffset, to.fogGradientOffset, t));
    }

    static void WriteSky(Color top, Color bottom, Color silhouette, float offset)
    {
        Drawing.SetGlobal("_SkyGradientTopColor", top);
        Drawing.SetGlobal("_SkyGradientBottomColor", bottom);
        Drawing.SetGlobal("_FogSilhouetteColor", silhouette);
        Drawing.SetGlobal("_SkyGradientOffset", offset);
    }

    // ---- materials

    /// <summary>Gives renderers their own copies of materials whose colours will change.</summary>
    public void NotifyInitMaterials(IEnumerable<Renderer> renderers)
    {
        foreach (var renderer in renderers)
            if (materialCopies.ContainsKey(renderer.Material) && GetMaterialCopy(renderer.Material) is { } copy) renderer.Material = copy;
    }

    public Material? GetMaterialCopy(Material material) =>
        cloneMaterialSet.Contains(material) ? CopyMaterial(material) : materialCopies.GetValueOrDefault(material);

    public static Material CopyMaterial(Material material)
    {
        var copy = material.Copy();
        copy.Name = "clone_" + material.Name;
        return copy;
    }
}
