namespace LarderLane;

/// <summary>One prize of the prize wheel, and how likely it is.</summary>
public sealed class WheelReward
{
    public WheelRewardType type;
    public string icon = "";
    public int count;
    public double probability;
}
