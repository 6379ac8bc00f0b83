namespace LarderLane;

public sealed class RoomPrice
{
    /// <summary>One price a step, the ruin's first step first.</summary>
    public List<RoomPriceInfo> prices = [];
    public List<RoomCompleteReward> RoomRewards = [];
}
