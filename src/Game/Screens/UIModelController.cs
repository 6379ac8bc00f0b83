namespace LarderLane;

/// <summary>Shows characters in the menus.</summary>
public sealed partial class UIModelController : Component
{
    static readonly Scoped<UIModelController?> instance = new();
    public static UIModelController? Instance => instance.Value;

    public CharacterType pretrycharacter;
    public int pretryindex;
    public bool pretry;

    public void ActivateAnchors(bool shown) { }                     // [Later] hides the models while a popup is in front

    public void ActivateGameOverModel() { }                         // [Later] the runner beside the result
    public void ClearModels() { }                                   // [Later] takes away what screens show

    protected override void Awake() => instance.Value = this;
}
