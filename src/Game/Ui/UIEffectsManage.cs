namespace LarderLane;

/// <summary>The effects of the interface.</summary>
public sealed partial class UIEffectsManage : Component
{
    static readonly Scoped<UIEffectsManage?> instance = new();
    public static UIEffectsManage? Instance => instance.Value;

    public SceneObject? SceneBg;

    protected override void Awake() => instance.Value = this;
}
