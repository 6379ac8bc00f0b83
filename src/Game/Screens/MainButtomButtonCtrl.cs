namespace LarderLane;

/// <summary>The bar of tabs below the menu.</summary>
public sealed partial class MainButtomButtonCtrl : Component
{
    static readonly Scoped<MainButtomButtonCtrl?> _instance = new();
    public static MainButtomButtonCtrl? instance => _instance.Value;

    public bool hasInit;

    public void RefreshToturailStep() { }                           // [Later] locks and unlocks the tabs

    public void ResetBtnLanguage() { }                              // [Later] names the chosen tab

    protected override void Awake() => _instance.Value = this;
}
