namespace LarderLane;

/// <summary>Shows characters in the menus.</summary>
public sealed partial class UIModelController : Component
{
    static readonly Scoped<UIModelController?> instance = new();
    public static UIModelController? Instance => instance.Value;

    public CharacterType pretrycharacter;
    public int pretryindex;
    public bool pretry;

    protected override void Awake() => instance.Value = this;
}
