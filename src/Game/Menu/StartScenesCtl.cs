namespace LarderLane;

/// <summary>
/// The streets behind the menu, one behind the other on a strip, and the city in which the next run begins. Choosing a city rolls the
/// strip along until it stands behind the chosen character.
/// </summary>
public sealed partial class StartScenesCtl : Component, ISole<StartScenesCtl>
{
    const float WayToGrey = 100, WayToColour = 300;

    static readonly Stored<int> chosenCity = new("StartScene");

    public static readonly Vector3 CharacterPlace = new(-20, 0, -270);

    /// <summary>None until the menu's part of the scene is there.</summary>
    public static StartScenesCtl Instance => RunCast.Of<StartScenesCtl>();

    /// <summary>The cities in the order of the strip.</summary>
    public StartCity[] Places = [];

    /// <summary>What hides the seam between two neighbours while they roll past.</summary>
    public List<SceneObject> effectScene = [];

    /// <summary>Points at the city map.</summary>
    public SceneObject? effectHand;

    public int m_startScene;
    public int lastStartScene = -1;
    public Vector3 objPos;
    public bool IsLoadShark;
    public float moveSceneTime = 1.5f, moveCharTime = 0.5f;

    /// <summary>How far the strip has come when the character sets out.</summary>
    public float charmovedis = 480;
    public Curve moveSpeed = Curve.Linear(0, 1), moveSpeed_char = Curve.Linear(0, 1);

    public int StartScene
    {
        get => m_startScene;
        set
        {
            lastStartScene = m_startScene;
            m_startScene = value;
            chosenCity.Value = value;
        }
    }

    public int GetLastScene() => lastStartScene;

    /// <summary>The city shown now; none for a number without a place on the strip.</summary>
    public StartCity? Shown => Array.Find(Places, city => city.Id == m_startScene);

    public SceneObject City => At(Atlas.Home).Scenery;
    public SceneObject West => At(Atlas.West).Scenery;
    public SceneObject Venice => At(Atlas.Canals).Scenery;
    public SceneObject Relic => At(Atlas.Temples).Scenery;
    public SceneObject GreatWall => At(Atlas.GreatWall).Scenery;
    public SceneObject ComeSoon => At(Atlas.ComingSoon).Scenery;
    public Material westLightMaterial => At(Atlas.West).Light!;
    public Material veniceLightMaterial => At(Atlas.Canals).Light!;
    public Material relicLightMaterial => At(Atlas.Temples).Light!;
    public Material greatWallLightMaterial => At(Atlas.GreatWall).Light!;

    StartCity At(CityProfile city) => Array.Find(Places, place => place.City == city)!;

    public static bool GetCurLevelLock() => Instance.Shown?.IsOpen ?? true;

    protected override void Awake() => ResetLights();

    protected override void Start()
    {
        m_startScene = chosenCity;
        if (!GetCurLevelLock()) StartScene = m_startScene = 0;
        SetShowPlace(true);
        ResetScene();
    }

    // ---- choosing

    public bool ChangeSceneNext() => Step(1);
    public bool ChangeSceneLast() => Step(-1);

    bool Step(int way)
    {
        int at = Array.FindIndex(Places, city => city.Id == m_startScene);
        if (at < 0 || at + way < 0 || at + way >= Places.Length) return false;
        StartScene = Places[at + way].Id;
        return true;
    }

    public bool IsRolling => Object.LocalPosition != objPos;

    public void SetShowPlace(bool IsNow)
    {
        if (Shown is { } city)
        {
            int place = Array.IndexOf(Places, city);
            objPos = new(0, 0, -Scenery.Length * place);
            StopRoutine(nameof(MoveScene));
            if (IsNow) Object.LocalPosition = objPos;
            else
            {
                StartRoutine(nameof(MoveScene), MoveScene());
                for (int i = 0; i < effectScene.Count; i++) effectScene[i].SetActive(i == place || i == place - 1);
            }
        }
        InitAssets.Instance.SetStartSceneCityShader(1, false);
    }

    public IEnumerator MoveScene()
    {
        yield return null;                                          // the menu puts the character aside first
        var runner = CharacterRendering.Instance;
        float from = Object.LocalPosition.Z, way = objPos.Z - from;
        float runnerFrom = runner.Object.LocalPosition.Z, runnerWay = CharacterPlace.Z - runnerFrom;
        bool open = GetCurLevelLock(), grey = false, coloured = false;
        float runnerTime = -1;
        for (float time = 0; time < moveSceneTime;)
        {
            time += Time.Delta;
            float moved = way * moveSpeed.Evaluate(MathF.Min(1, time / moveSceneTime)), far = MathF.Abs(moved);
            Object.LocalPosition = new(0, 0, from + moved);
            if (!grey && far > WayToGrey) InitAssets.SetTrackShaderColor(!(grey = true));
            else if (!coloured && far > WayToColour)
            {
                coloured = true;
                InitAssets.SetTrackShaderColor(open);
            }
            if (open && far > charmovedis) MoveRunner();
            if (time < moveSceneTime) yield return null;
        }
        Object.LocalPosition = objPos;
        if (!coloured) InitAssets.SetTrackShaderColor(open);            // who turned round early has only a short way
        while (open && runnerTime < moveCharTime)
        {
            MoveRunner();
            yield return null;
        }
        if (open) PlaceRunner(CharacterPlace.Z);
        HideEffects();
        yield return null;

        void MoveRunner()
        {
            if (runnerTime < 0)
            {
                runnerTime = 0;
                if (runnerWay > 0) Game.Instance.curMainPlayer?.PlaySwitchSceneRightAnimation();
                else Game.Instance.curMainPlayer?.PlaySwitchSceneLeftAnimation();
            }
            runnerTime += Time.Delta;
            PlaceRunner(runnerFrom + runnerWay * moveSpeed_char.Evaluate(MathF.Min(1, runnerTime / moveCharTime)));
        }
    }

    /// <summary>The camera stands so near that his way aside would take him out of the picture: his figure only steps back a little.</summary>
    static void PlaceRunner(float z)
    {
        if (CharacterRendering.Instance is not { } runner) return;
        runner.SetCharLocalPosition(CharacterPlace.X, CharacterPlace.Y, z);
        runner.characterModel.Transform.Position = FigurePlace(runner);
    }

    static Vector3 FigurePlace(CharacterRendering runner)
    {
        const float shareSeen = 0.25f;
        var place = runner.Transform.Position;
        float aside = runner.Object.LocalPosition.Z - CharacterPlace.Z;
        return place with { Z = place.Z - aside - MathF.Abs(aside) * shareSeen };
    }

    /// <summary>He makes room for the city that comes.</summary>
    public void StepAside(float way)
    {
        if (CharacterRendering.Instance is not { } runner) return;
        var from = runner.characterModel.Transform.Position;
        PlaceRunner(CharacterPlace.Z + way);
        StopRoutine(nameof(HopAside));
        if (from != runner.characterModel.Transform.Position) StartRoutine(nameof(HopAside), HopAside(runner, from));
    }

    static IEnumerator HopAside(CharacterRendering runner, Vector3 from)
    {
        const float seconds = 0.32f, height = 2.2f;
        for (float time = 0; time < seconds; time += Time.Delta)
        {
            float share = time / seconds;
            runner.characterModel.Transform.Position = Vector3.Lerp(from, FigurePlace(runner), share) + new Vector3(0, height * MathF.Sin(share * MathF.PI), 0);
            yield return null;
        }
        runner.characterModel.Transform.Position = FigurePlace(runner);
    }

    // ---- the two looks of the strip

    /// <summary>All cities stand in a row.</summary>
    public void ResetScene()
    {
        foreach (var city in Places) city.Scenery.SetActive(true);
        SetTheStage();
    }

    /// <summary>Only the street in which the run begins is left.</summary>
    public void Run()
    {
        // whoever starts while the streets still roll does not wait for them
        StopRoutine(nameof(MoveScene));
        Object.LocalPosition = objPos;
        InitAssets.SetTrackShaderColor(true);
        foreach (var city in Places) city.Scenery.SetActive(city.Id == m_startScene);
        if (m_startScene == (int)CityTransitionType.WaterCity_Enter) LoadShark();
        if (m_startScene != 0) Game.Instance.SetTransitionCityOrder((CityTransitionType)m_startScene);
        SetTheStage();
    }

    void SetTheStage()
    {
        Relic.Find("shaokao")?.SetActive(m_startScene == (int)CityTransitionType.FallingCity_Enter && GetCurLevelLock());
        StopRoutine(nameof(HopAside));
        PlaceRunner(CharacterPlace.Z);
        lastStartScene = m_startScene;
        CharacterCamera.Instance?.SetCharCamView(true);
        HideEffects();
        OnHandShow(false);
    }

    void HideEffects()
    {
        foreach (var effect in effectScene) effect.SetActive(false);
    }

    public void OnHandShow(bool show) => effectHand?.SetActive(show);

    public void ResetLights()
    {
        foreach (var city in Places) city.Shine(1);
    }

    /// <summary>The shark of the canals follows the runner, out of sight until it is called.</summary>
    public void LoadShark()
    {
        if (IsLoadShark) return;
        IsLoadShark = true;
        var shark = Resources.Instantiate("Prefabs/dynamicload/Shark", Character.Instance.Object)!;
        shark.LocalPosition = Vector3.Zero;
        shark.Transform.LocalRotation = Quaternion.Identity;
    }
}
