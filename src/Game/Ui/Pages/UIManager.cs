/*
 * Shows, stacks and closes pages in three lists, one for each layer, whose last entry is the top
 * page. ShowPage remembers a page by name, shows it and moves it to the top, where its mode
 * decides what happens to those below. Closing the top page shows the next one through ShowPage
 * again. Pages asked for by class are looked up among the remembered ones first and otherwise
 * cloned from a template and hung under BaseUIRoot.
 */
namespace LarderLane;

/// <summary>
/// Keeps pages in three layers, the last one of each on top. The game's own screens are kept by <see cref="UIScreenController"/>; this one
/// comes to life when somebody asks for it.
/// </summary>
public sealed class UIManager : Component
{
    public enum UIType { Normal, Fixed, PopUp, None }
    public enum UIMode { DoNothing, HideOther, CloseOther }

    public static UIManager? _instance;
    /// <summary>
    /// Replaces the way templates are loaded; while it is null, CacheUI loads from Resources
    /// itself.
    /// </summary>
    public static Func<string, SceneObject?>? delegateSyncLoadUI;

    public static UIManager Instance => _instance ??= Kept.Make<UIManager>("UIManager");

    public Dictionary<string, BaseUIPage> allCachedUI { get; } = [];
    public List<BaseUIPage> currentPageNodes { get; } = [];
    public List<BaseUIPage> currentPopupNodes { get; } = [];
    public List<BaseUIPage> currentFixedNodes { get; } = [];

    protected override void Awake()
    {
        UIBind.Bind();
        _ = BaseUIRoot.Instance;
    }

    protected override void Update()
    {
        if (Input.WentDown(Key.Escape)) OnBack();
    }

    public void OnBack()
    {
        // Popups go first, then pages. A layer with a single entry refuses, so with one popup and
        // one page open, going back already asks the SDK to exit.
        if (!ClosePopup() && !ClosePage()) LumoSdk.Instance.OnExit();
    }

    // ---- showing

    public void ShowPage(string name, BaseUIPage? page, Action? shown = null)
    {
        if (page == null)
        {
            GlobalInit.LogError($"[UI] show page error with :{name} maybe null instance.");
            return;
        }
        // The first page remembered under a name stays; showing another one under that name does
        // not replace it here.
        allCachedUI.TryAdd(name, page);
        page.Show(shown);
        // A page of type None is shown but enters no layer, so going back never closes it.
        if (page.type != UIType.None) PutOnTop(LayerOf(page.type), page);
    }

    /// <summary>
    /// Unlike ShowPage, these three only stack the page: they neither show it nor remember its
    /// name.
    /// </summary>
    public void AddPage(BaseUIPage? page) => PutOnTop(currentPageNodes, page);
    public void AddFixed(BaseUIPage? page) => PutOnTop(currentFixedNodes, page);
    public void AddPopup(BaseUIPage? page) => PutOnTop(currentPopupNodes, page);

    List<BaseUIPage> LayerOf(UIType type) =>
        type == UIType.PopUp ? currentPopupNodes : type == UIType.Fixed ? currentFixedNodes : currentPageNodes;

    static void PutOnTop(List<BaseUIPage> layer, BaseUIPage? page)
    {
        if (page == null)
        {
            GlobalInit.LogError("[UI] page popup is null.");
            return;
        }
        // Taking the page out first keeps it in the layer just once and spares it from being
        // hidden with the others.
        layer.Remove(page);
        // Works from the top down and skips inactive pages, whose Hide has no need to run again.
        // Hide also clears a page's data, so a page that comes back later comes back without it.
        if (page.mode != UIMode.DoNothing)
            foreach (var below in Enumerable.Reverse(layer))
                if (below.isActive) below.Hide();
        // With HideOther the hidden pages stay listed and return as those above them close; with
        // CloseOther they are forgotten and cannot return that way.
        if (page.mode == UIMode.CloseOther) layer.Clear();
        layer.Add(page);
    }

    // ---- closing: the last page of a layer stays, unless it is named

    public bool ClosePage() => CloseTop(currentPageNodes);
    public bool ClosePopup() => CloseTop(currentPopupNodes);
    public bool CloseFixed() => CloseTop(currentFixedNodes);
    public void ClosePage(BaseUIPage? page) => Close(currentPageNodes, page);
    public void ClosePopup(BaseUIPage? page) => Close(currentPopupNodes, page);
    public void CloseFixed(BaseUIPage? page) => Close(currentFixedNodes, page);
    /// <summary>
    /// Clearing only empties the list: pages in sight stay in sight.
    /// </summary>
    public void ClearPages() => currentPageNodes.Clear();
    public void ClearPopups() => currentPopupNodes.Clear();
    public void ClearFixed() => currentFixedNodes.Clear();

    bool CloseTop(List<BaseUIPage> layer)
    {
        if (layer.Count <= 1) return false;
        var page = layer[^1];
        // The page leaves the list before the next one is shown, so the next one's mode cannot
        // touch it; it is hidden once, just below.
        TakeOff(layer);
        page.Hide();
        return true;
    }

    void Close(List<BaseUIPage> layer, BaseUIPage? page)
    {
        // A page that is not active needs no hiding and only leaves the list; null does nothing.
        if (page is not { isActive: true })
        {
            if (page != null) layer.Remove(page);
            return;
        }
        if (layer is [.., var top] && top == page) TakeOff(layer);
        page.Hide();
    }

    /// <summary>Shows what lies below the top page in its place.</summary>
    void TakeOff(List<BaseUIPage> layer)
    {
        layer.RemoveAt(layer.Count - 1);
        // ShowPage moves the next page from the end of the list to the end again, so the order
        // holds, but its mode is applied anew to the pages below it.
        if (layer is [.., var next]) ShowPage(next.name, next);
    }

    // ---- loading

    public BaseUIPage? CacheUI(string name)
    {
        // Names missing from UIPath give an empty path, which ends the loading here with an error
        // and null.
        string path = UIPath.GetUIPath(name);
        if (path == "")
        {
            GlobalInit.LogError($"[UI] laod page {name} error, UIPaht.{name} is Null");
            return null;
        }
        if ((delegateSyncLoadUI ?? Resources.Load<SceneObject>)(path)?.Clone() is not { } made)
        {
            GlobalInit.LogError("[UI] Cant sync load ui prefab, " + name);
            return null;
        }
        var page = made.Get<BaseUIPage>();
        AnchorUIGameObject(page);
        return page;
    }

    /// <summary>Hangs a page into its layer, as large and in the same place as before.</summary>
    public void AnchorUIGameObject(BaseUIPage? page)
    {
        var root = BaseUIRoot.Instance;
        // A null page or one of type None finds no layer and stays where it is.
        var layer = page?.type switch { UIType.PopUp => root.popupRoot, UIType.Fixed => root.fixedRoot, UIType.Normal => root.normalRoot, _ => null };
        if (layer != null) page!.Object.SetParent(layer.Object, false);
    }

    // ---- pages by their class

    public void ShowPage<T>(Action? shown = null) where T : BaseUIPage => ShowPage(typeof(T).Name, Find<T>() ?? CacheUI(typeof(T).Name), shown);
    public void ClosePage<T>() where T : BaseUIPage => ClosePage(Shown<T>());
    public void ClosePopup<T>() where T : BaseUIPage => ClosePopup(Shown<T>());
    public void CloseFixed<T>() where T : BaseUIPage => CloseFixed(Shown<T>());

    BaseUIPage? Find<T>() => allCachedUI.GetValueOrDefault(typeof(T).Name);

    /// <summary>
    /// Logs when no page is remembered under the class name; the null it then returns makes the
    /// closing methods do nothing.
    /// </summary>
    BaseUIPage? Shown<T>()
    {
        if (Find<T>() is { } page) return page;
        GlobalInit.LogError(typeof(T).Name + "havnt show yet!");
        return null;
    }
}
