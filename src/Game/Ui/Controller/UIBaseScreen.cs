namespace LarderLane;

/// <summary>
/// What all screens and popups have in common: whether they are seen and in front, the bar with level and money at the top, and the way
/// back. The manager calls <see cref="Init"/> once, before the first <see cref="Show"/>; shows may come repeatedly.
/// </summary>
public abstract class UIBaseScreen : Component
{
    bool _footerInited, _isActive, _hasFocus;

    /// <summary>The bar's template and where it hangs; none of both for screens without it.</summary>
    public SceneObject? TopPrefab;
    public Transform? topParent;

    public SceneObject? FooterPrefab;
    public Transform? footParent;
    public UIFooterHandler? _footerHandler;
    public SceneObject[] dynamicallyLoadedElements = [];

    public CharacterLevelHelper? levelHelper;
    public Text? coinAmount, GemAmout;
    public bool hasInit;

    /// <summary>The popup over which this one was opened.</summary>
    public string parentScreen { get; set; } = "";

    public bool isActive => _isActive;
    public bool hasFocus => _hasFocus;

    public virtual void GainFocus()
    {
        _hasFocus = true;
        FreshCoin();
        LocalDB.UIShow();
    }

    public virtual void Hide()
    {
        Object.Show(false);
        _isActive = _hasFocus = false;
    }

    public virtual void Init() => hasInit = true;

    /// <summary>Brings the counters up to date.</summary>
    public virtual void FreshCoin()
    {
        CountingLabel.Show(coinAmount, Purse.Coins);
        CountingLabel.Show(GemAmout, Purse.Gems);
        levelHelper?.UpdateState(Vector3.One, false, 0);
    }

    public virtual void InitFooter()
    {
        if (TopPrefab == null || topParent == null) return;
        if (UIScreenController.Instance?.TopScreenName is not (nameof(UITypeName.GameoverUI) or nameof(UITypeName.IngameUI)) && LumoSdk.Instance.HasNotch())
            topParent.LocalPosition -= Vector3.UnitY * LumoSdk.Instance.GetNotchHeight();
        var bar = Tools.InstantiateAddUIChild(topParent.Object, TopPrefab);
        levelHelper = bar?.Find("Bg/Avatar")?.Get<CharacterLevelHelper>();
        if (levelHelper == null) return;
        coinAmount = levelHelper.coinAmount;
        GemAmout = levelHelper.GemAmout;
    }

    public virtual void LooseFocus() => _hasFocus = false;

    public virtual void Show()
    {
        Object.Active = true;
        _isActive = _hasFocus = true;
        if (!_footerInited) InitFooter();
        _footerInited = true;
        FreshCoin();
        Object.SetLast();
        LocalDB.UIShow();
    }

    public virtual void SetRootScale(Vector3 scale) { }

    /// <summary>Every close button calls this.</summary>
    public virtual void OnBack() => UIScreenController.Instance?.ClosePopup();

    public Transform? GetFootParent() => footParent;

    /// <summary>A small box with the player's money, for screens without the bar.</summary>
    public SceneObject? InitializeCoinbox(bool showFunds, bool showCoins, bool showGems, float offsetX, float offsetY, float offsetZ)
    {
        var box = Tools.InstantiateAddUIChild(Object, Resources.Load<SceneObject>("Prefabs/DynamicLoad/CoinboxQuick"));
        box?.GetInChildren<CoinBoxSizer>()?.Init(showFunds, showCoins, showGems, offsetX, offsetY, offsetZ);
        return box;
    }

    public bool IsOutOfProportion() => false;
}
