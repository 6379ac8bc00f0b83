namespace LarderLane;

/// <summary>
/// All screens and popups. Screens lie on a stack, of which only the top one is shown; popups wait in a queue, whose first one lies on top.
/// Each is made from its template when it is first opened, and only hidden afterwards.
/// </summary>
public sealed partial class UIScreenController : Component, ISole<UIScreenController>
{
    const string screenUIPath = "UIPrefab/Screens/", popupUIPath = "UIPrefab/Popups/";

    public static UIScreenController? Instance => ISole<UIScreenController>.Find();
    public static bool isInstanced => Instance != null;

    public SceneObject? backgroundAnchor, screenAnchor, popupAnchor, superPopupAnchor, MenuElements3D;
    public Camera? CameraOverlay2d, screenCamera, popupCamera, characterCamera, mainCamera;
    public Canvas? root;

    /// <summary>Only for a scene without a <see cref="Game"/>, which opens the menu itself when it is ready.</summary>
    public bool LoadMenuOnStart;

    public UIMessageHelper? messageHelper;

    /// <summary>For popups that tidy up when they are switched off.</summary>
    public bool stoppingFromEditor;

    /// <summary>The main menu has dealt with its first advert.</summary>
    public bool hasShow20AD;

    /// <summary>Everything that has been created. The scene may list templates here that shall be ready from the start.</summary>
    public List<UIData> uiPoolList = [];

    readonly List<string> _screenStack = [];

    public string LastScreenName { get; private set; } = "";

    protected override void Awake()
    {
        mainCamera ??= Camera.Main;
        MsgFacade.registorMediator(this);
        PreloadUI();
    }

    protected override void Start()
    {
        StartRoutine(LoadTemplates());
        if (LoadMenuOnStart) ShowMainMenu();
    }

    /// <summary>
    /// Makes ready, behind the menu, what comes up in the middle of a run and what is large: neither may make a frame late when it opens.
    /// </summary>
    static IEnumerator LoadTemplates()
    {
        double milliseconds = World.Current.TimeToLoad(3);
        if (!TrackController.BuildsAhead) yield break;
        while (!LoadScene.finished) yield return null;
        var work = new SlicedWork(static () =>
        {
            foreach (var name in (ReadOnlySpan<UITypeName>)[UITypeName.IngameUI, UITypeName.PausePopup, UITypeName.SaveMePopup,
                UITypeName.SaveMeShop, UITypeName.GameoverUI, UITypeName.ShopPopup, UITypeName.CharacterScreen, UITypeName.MapPopUI,
                UITypeName.LeaderboardScreen, UITypeName.DinnerScreen, UITypeName.RecipePopup])
                Resources.Load<SceneObject>(PathOf(name.ToString(), false)!);
            FoodMapController.Instance?.MapOf(MainButtomButtonCtrl.NextCity);
        });
        for (; !work.IsDone; work.Go(milliseconds)) yield return null;
    }

    // ---- the stack of screens

    public string? TopScreenName => _screenStack.Count == 0 ? null : _screenStack[^1];
    public string? GetTopScreenName() => TopScreenName;

    public void PushScreen(string name)
    {
        LastScreenName = TopScreenName ?? "";
        _ActivateScreen(name);
        if (FoodMapController.Instance?.mapCamera is { } map) map.Enabled = false;
    }

    // Buttons that send messages name no screen.
    public void PushScreen(SceneObject sender) => PushScreen(sender, "");
    public void PushScreen(SceneObject sender, string name) => PushScreen(name);

    /// <summary>Opens a screen, or goes back to it when it lies further down.</summary>
    public UIBaseScreen? _ActivateScreen(string? name)
    {
        if (string.IsNullOrEmpty(name)) return null;
        var screen = GetUI(name) ?? _LoadUIToCache(name, false);
        int place = _screenStack.LastIndexOf(name);
        if (place >= 0)
            for (; _screenStack.Count > place + 1; _screenStack.RemoveAt(_screenStack.Count - 1)) GetUI(_screenStack[^1])?.Hide();
        else
        {
            TopScreen?.Hide();
            _screenStack.Add(name);
        }
        _ShowScreen(name, screen);
        return screen;
    }

    public void _SwitchScreen(string name)
    {
        RemoveTopScreen();
        _ActivateScreen(name);
    }

    public void BackToPrevScreen()
    {
        if (_screenStack.Count < 2)
        {
            GlobalInit.LogError("[UI] Tried to remove the only screen in the stack. You dun goofed.");
            return;
        }
        RemoveTopScreen();
        TopScreen?.Show();
        ScreenDidChange(_screenStack[^1]);
    }

    UIBaseScreen? TopScreen => TopScreenName is { } name ? GetUI(name) : null;

    void RemoveTopScreen()
    {
        if (_screenStack.Count == 0) return;
        TopScreen?.Hide();
        _screenStack.RemoveAt(_screenStack.Count - 1);
    }

    void _ShowScreen(string name, UIBaseScreen? screen)
    {
        if (screen != null)
        {
            PutInto(screenAnchor, screen);
            if (!screen.hasInit) screen.Init();
            screen.Show();
            if (name == nameof(UITypeName.GameoverUI) && screen is GameOverScreen result)
            {
                result.SetupBeforeChest();
                result.SetupAfterChest();
            }
        }
        ScreenDidChange(name);
    }

    void ScreenDidChange(string name)
    {
        if (name != nameof(UITypeName.IngameUI)) messageHelper?.DisableShowLabel();
    }

    /// <summary>Some are opened as a screen and as a popup.</summary>
    static void PutInto(SceneObject? layer, UIBaseScreen screen)
    {
        if (layer != null && screen.Object.Parent != layer) screen.Object.SetParent(layer, false);
    }

    // ---- what has been created

    public UIBaseScreen? GetScreenFromCache(string? name) => GetUI(name);
    public bool IsUICached(string? name) => GetUI(name) != null;

    UIBaseScreen? GetUI(string? name)
    {
        foreach (var entry in uiPoolList)
            if (entry.uiObj is { IsDestroyed: false } screen && entry.uiNameStr == name) return screen;
        return null;
    }

    UIBaseScreen? _LoadUIToCache(string name, bool isPopup)
    {
        var template = PathOf(name, isPopup) is not { } path ? null : Resources.Load<SceneObject>(path);
        if (template == null)
        {
            GlobalInit.LogError($"[UI] _LoadUIToCache, load {name} error:::prefab is NULL, name:::{name}, isPopup:::{isPopup}");
            template = UnfinishedScreen.Make(name, isPopup);
        }
        if (Tools.InstantiateAddUIChild(isPopup ? popupAnchor : screenAnchor, template) is not { } made
            || made.Get<UIBaseScreen>() is not { } screen) return null;
        made.Name = name;
        screen.Init();
        uiPoolList.Add(new() { uiName = NameOf(name), uiNameStr = name, isPopup = isPopup, uiObj = screen });
        return screen;
    }

    /// <summary>Some are opened as a screen and as a popup, but are made only once.</summary>
    static string? PathOf(string name, bool isPopup) =>
        Array.Find([(isPopup ? popupUIPath : screenUIPath) + name, (isPopup ? screenUIPath : popupUIPath) + name], Resources.HasTemplate);

    static UITypeName NameOf(string name) => Enum.TryParse<UITypeName>(name, true, out var known) ? known : default;

    void PreloadUI()
    {
        for (int i = uiPoolList.Count - 1; i >= 0; i--)
        {
            var entry = uiPoolList[i];
            if (entry.uiObj == null)
            {
                uiPoolList.RemoveAt(i);
                continue;
            }
            entry.uiNameStr = entry.uiName.ToString();
            var made = Tools.InstantiateAddUIChild(entry.isPopup ? popupAnchor : screenAnchor, entry.uiObj.Object)!;
            made.Name = entry.uiNameStr;
            made.Active = false;
            entry.uiObj = made.Get<UIBaseScreen>();
        }
    }
}
