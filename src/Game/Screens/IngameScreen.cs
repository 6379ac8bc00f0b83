namespace LarderLane;

/// <summary>What is shown during a run.</summary>
public sealed partial class IngameScreen : Component
{
    static readonly Scoped<IngameScreen?> _instance = new();
    public static IngameScreen? instance => _instance.Value;

    public SceneObject panel = null!;

    /// <summary>The collection that is on.</summary>
    public int curCollectionId;

    public void CountDown()
    {
        Game.Instance.TriggerPause(true);
        Game.Instance.TriggerPause(false);
    }

    public void SetPauseButtonVisibility(bool isActive) { }         // [Later]

    protected override void Awake() => _instance.Value = this;
}
