namespace LarderLane;

/// <summary>What is shown during a run.</summary>
public sealed partial class IngameScreen : Component
{
    static readonly Scoped<IngameScreen?> _instance = new();
    public static IngameScreen? instance => _instance.Value;

    public SceneObject panel = null!;

    /// <summary>The counter of the campaign's collection, and which one it is.</summary>
    public SceneObject? collectionReward;
    public int curCollectionId = -1;

    public void CountDown()
    {
        Game.Instance.TriggerPause(true);
        Game.Instance.TriggerPause(false);
    }

    public void SetPauseButtonVisibility(bool isActive) { }         // [Later]

    public void OnPickBox() { }                                     // [Later] the box flies to its place
    public void OnPickCollection() { }                              // [Later] counts

    protected override void Awake() => _instance.Value = this;
}
