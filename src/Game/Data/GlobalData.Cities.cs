/*
 * Answers questions about level rewards, country flags, friends' messages and city rooms from the
 * catalogue's tables. The room prices also depend on the player: NextStep takes the number of
 * steps already built from LocalDB and uses it as the index of the next price. For a city without
 * a row the other look-ups fall back to defaults or null.
 */
namespace LarderLane;

/// <summary>Level rewards, city rooms, flags and friends' messages.</summary>
public sealed partial class GlobalData
{
    const float HoursBetweenRoomRewards = 8;

    /// <summary>
    /// A level without a row gives an empty list. The list and its entries are new on each call, so
    /// changing them leaves the table as it is.
    /// </summary>
    public List<GoodsData> GetLevelRewardList(int level) =>
        [.. levelRewardDataList.Find(row => row.levelIdx == level)?.rewardList.Select(static reward =>
            new GoodsData(reward.rewardType, reward.rewardId, reward.rewardNum)) ?? []];

    /// <summary>The rewards of the first level above one and up to another that has any, or of all of them.</summary>
    public List<GoodsData> GetLevelRangeRewardList(int fromLevel, int toLevel, out int foundLevel, bool findAll)
    {
        var rewards = new List<GoodsData>();
        foundLevel = -1;
        // With rewards at levels 5 and 6, a search from 3 to 6 gives those of 5 and foundLevel 5;
        // with findAll it gives both and foundLevel 6. Without any, foundLevel stays -1.
        for (int level = fromLevel + 1; level <= toLevel; level++)
        {
            var ofLevel = GetLevelRewardList(level);
            if (ofLevel.Count == 0) continue;
            rewards.AddRange(ofLevel);
            foundLevel = level;
            if (!findAll) break;
        }
        return rewards;
    }

    /// <summary>The place of a country's flag, -1 when it has none.</summary>
    public int GetCountryIconIdx(string? country)
    {
        // Each name starts with an empty string, so without this check a missing country would get
        // the first flag.
        if (!string.IsNullOrEmpty(country))
            for (int i = 0; i < countrySprites.Count; i++)
                if (countrySprites[i].Name.StartsWith(country, StringComparison.Ordinal)) return i;
        return -1;
    }

    public Sprite? GetCountryIcon(string? country) => GetCountryIconIdx(country) is >= 0 and var index ? countrySprites[index] : globalCountryTexture;

    public SendtoFriendLanguage? GetSendtofriendmsg(string language) => sendtofriendmsg.Find(row => row.languageCode == language);

    // ---- rooms, counted from 1

    CityRoomPriceInfo? City(CityTransitionType city) => cityRoomPriceInfos.Find(row => row.cityType == city);

    /// <summary>
    /// Only a missing city gives null. Room 2 with one step built reads roomPrices[1].prices[1];
    /// the room must be at least 1 and a further step must exist.
    /// </summary>
    RoomPriceInfo? NextStep(CityTransitionType city, int room) =>
        City(city)?.roomPrices[room - 1].prices[LocalDB.GetCityMapRoomInfo(city, room)];

    public int GetRoomUpdatePrice(CityTransitionType city, int room) => NextStep(city, room)?.priceNum ?? 0;
    public PriceType GetRoomUpdatePriceType(CityTransitionType city, int room) => NextStep(city, room)?.priceType ?? PriceType.free;
    public List<RoomPrice> GetBuildRoomInfo(CityTransitionType city) => City(city)?.roomPrices ?? [];
    public float GetBuildRoomRewardTime(CityTransitionType city) => City(city)?.rewardHours ?? HoursBetweenRoomRewards;
    public BuildCompletReward GetBuildCompleteReward(CityTransitionType city) => City(city)?.completReward ?? new();
    /// <summary>
    /// A city without a row shows the sprite of the first row, while its text keys are null.
    /// </summary>
    public Sprite? GetRoomCompletRewardSprite(CityTransitionType city) => (City(city) ?? cityRoomPriceInfos[0]).completReward.unlockCharSprite;
    public string? GetRoomCompletRewardKey(CityTransitionType city) => City(city)?.completReward.unlockCharLanguageKey;
    public string? GetRoomNameKey(CityTransitionType city) => City(city)?.completReward.cityNameKey;
    public string? GetBuildRoomUnlockTipKey(CityTransitionType city) => City(city)?.cityUnlockTipKey;
}
