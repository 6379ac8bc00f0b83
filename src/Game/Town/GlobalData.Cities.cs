namespace LarderLane;

/// <summary>Cities and their rooms.</summary>
public sealed partial class GlobalData
{
    public UnlockLevelInfo UnlockVeniceInfo = new(), UnlockWestInfo = new(), UnlockRelicInfo = new(), UnlockGreatWallInfo = new();
    public List<CityRoomPriceInfo> cityRoomPriceInfos = [];

    /// <summary>Seconds to wait before each bonus piece of the track.</summary>
    public List<float> GenerateBonusTrack = [];
    public List<int> randomRoadIDX = [];
    public float IntervalHoursStartSpace = 24;

    /// <summary>The least seconds of running between two food baskets.</summary>
    public float FoodBasketShowTime = 20;

    const float HoursBetweenRoomRewards = 8;

    // ---- rooms, counted from 1

    /// <summary>The first city that is not finished; none when all are.</summary>
    public CityRoomPriceInfo? UnfinishedCity => cityRoomPriceInfos.Find(static row => row.roomPrices.Count > 0 && !LocalDB.CityReward[row.cityType]);

    public CityTransitionType LastCity => cityRoomPriceInfos.FindLast(static row => row.roomPrices.Count > 0)!.cityType;

    CityRoomPriceInfo? City(CityTransitionType city) => cityRoomPriceInfos.Find(row => row.cityType == city);

    RoomPriceInfo? NextStep(CityTransitionType city, int room) =>
        City(city)?.roomPrices[room - 1].prices[LocalDB.GetCityMapRoomInfo(city, room)];

    public int GetRoomUpdatePrice(CityTransitionType city, int room) => NextStep(city, room)?.priceNum ?? 0;
    public PriceType GetRoomUpdatePriceType(CityTransitionType city, int room) => NextStep(city, room)?.priceType ?? PriceType.free;
    public List<RoomPrice> GetBuildRoomInfo(CityTransitionType city) => City(city)?.roomPrices ?? [];
    public float GetBuildRoomRewardTime(CityTransitionType city) => City(city)?.rewardHours ?? HoursBetweenRoomRewards;
    public BuildCompletReward GetBuildCompleteReward(CityTransitionType city) => City(city)?.completReward ?? new();
    public Sprite? GetRoomCompletRewardSprite(CityTransitionType city) => (City(city) ?? cityRoomPriceInfos[0]).completReward.unlockCharSprite;
    public string? GetRoomCompletRewardKey(CityTransitionType city) => City(city)?.completReward.unlockCharLanguageKey;
    public string? GetRoomNameKey(CityTransitionType city) => City(city)?.completReward.cityNameKey;
    public string? GetBuildRoomUnlockTipKey(CityTransitionType city) => City(city)?.cityUnlockTipKey;
}
