namespace LarderLane;

/// <summary>The gift for those who return after a large update.</summary>
public sealed partial class OlderUpgradeVersionReward : Component
{
    public void UpdateDate(bool show) { }               // [Later] offers it
}
