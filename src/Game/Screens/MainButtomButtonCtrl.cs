namespace LarderLane;

/// <summary>The bar of tabs below the menu: shop, characters, menu, city, ranking.</summary>
public sealed partial class MainButtomButtonCtrl : Component
{
    static readonly Scoped<MainButtomButtonCtrl?> _instance = new();
    public static MainButtomButtonCtrl? instance => _instance.Value;

    static readonly UITypeName[] screens = [UITypeName.ShopPopup, UITypeName.CharacterScreen, UITypeName.FrontUI, UITypeName.MapPopUI, UITypeName.LeaderboardScreen];

    public bool hasInit;

    /// <summary>A tab is being opened; its screen says when it is there.</summary>
    public bool isInMove;
    public bool isModelClickToMap;
    public int curBtnIndex = 2;

    /// <summary>Moves to the chosen tab.</summary>
    public SceneObject? highlight;
    public List<SceneObject> tabs = [];

    public void InitButtomButton()
    {
        hasInit = true;
        Show();
    }

    public void OnClickButtonByIndex(int index)                     // [Later] tabs that move, locks, hands and dots
    {
        if (isInMove || index == curBtnIndex) return;
        curBtnIndex = index;
        Show();
        UIScreenController.Instance?.ClosePopup();
        UIScreenController.Instance?.PushScreen(screens[index].ToString());
        isModelClickToMap = false;
    }

    public void OnClickButtonByIndexNow(int index) => OnClickButtonByIndex(index);

    void Show()
    {
        const float chosen = 1.22f;
        if (highlight == null || tabs.Count == 0) return;
        highlight.LocalPosition = highlight.LocalPosition with { X = tabs[curBtnIndex].LocalPosition.X };
        for (int i = 0; i < tabs.Count; i++)
        {
            tabs[i].Find("Icon")!.LocalScale = new(i == curBtnIndex ? chosen : 1);
            tabs[i].Find("Text")!.Active = i == curBtnIndex;
        }
    }

    public void RefreshToturailStep() { }                           // [Later] locks and unlocks the tabs

    public void ResetBtnLanguage() { }                              // [Later] names the chosen tab

    protected override void Awake() => _instance.Value ??= this;
}
