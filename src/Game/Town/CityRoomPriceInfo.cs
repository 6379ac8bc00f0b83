namespace LarderLane;

/// <summary>A city of the map: what its rooms cost, and what completing it gives.</summary>
public sealed class CityRoomPriceInfo
{
    public CityTransitionType cityType;
    public BuildCompletReward completReward = new();

    /// <summary>Room 1 first.</summary>
    public List<RoomPrice> roomPrices = [];
    public float rewardHours = 8;
    public string cityUnlockTipKey = "";
}
