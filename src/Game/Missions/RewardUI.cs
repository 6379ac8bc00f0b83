namespace LarderLane;

/// <summary>Where a prize is shown: its picture and how many there are.</summary>
[CopiedWithOwner]
public sealed class RewardUI
{
    public Image? icon;
    public Text? count;
}
