/*
 * Keeps the state of cooking, dinner missions and city rooms as single values in
 * PlayerPrefsSelfSelf. Both plates run through the same private methods and differ only in the
 * suffix of their keys. StartCooking notes the dish and the time; Eat pays out the experience by
 * way of UpdateCharacterExp, closes the plate and empties it. Room steps are counted here, and
 * GlobalData finds the next price by that count.
 */
namespace LarderLane;

// The two plates of the dinner table, the dinner missions and the rooms of the city map.
public static partial class LocalDB
{
    /// <summary>A mission whose cooking was paid to be over looks as if it had been cooked so long ago.</summary>
    const int SecondsOfSkippedCooking = 90000;

    /// <summary>
    /// Part of the stored keys, so another spelling would lose sight of what is already saved.
    /// </summary>
    const string Gold = "_Glod";

    public static void StartCookFood(int dish) => StartCooking("", dish);
    public static void StartCookFood_Glod(int dish) => StartCooking(Gold, dish);
    /// <summary>
    /// -1 stands for an empty plate, since 0 is the first dish of the food list.
    /// </summary>
    public static int GetCurCookFoodIdx() => PlayerPrefsSelfSelf.GetInt("CCFoodId", -1);
    public static int GetCurCookFoodIdx_Glod() => PlayerPrefsSelfSelf.GetInt("CCFoodId" + Gold, -1);
    public static long GetCookFoodStartTime() => GetLong("FoodCTime", 0);
    public static long GetCookFoodStartTime_Glod() => GetLong("FoodCTime" + Gold, 0);
    public static bool GetPlateOpend() => GetFlag("PlateOp");
    public static bool GetPlateOpend_Glod() => GetFlag("PlateOp" + Gold);
    public static void UpdatePlateOpened(bool open) => SetFlag("PlateOp", open);
    public static void UpdatePlateOpened_Glod(bool open) => SetFlag("PlateOp" + Gold, open);
    public static void SetFood_Cook_StartTimeToOrigin() { }
    public static void SetFood_Cook_StartTimeToOrigin_Glod() => SetLong("FoodCTime" + Gold, 0);

    static void StartCooking(string plate, int dish)
    {
        PlayerPrefsSelfSelf.SetInt("CCFoodId" + plate, dish);
        SetLong("FoodCTime" + plate, GetCurTimeSeconds());
    }

    // ---- eating

    public static void FoodEated() => Eat("");

    /// <summary>
    /// Eating from this plate also puts its start time back to 0; the other plate keeps its time
    /// until the next dish is started.
    /// </summary>
    public static void FoodEated_Glod()
    {
        Eat(Gold);
        SetFood_Cook_StartTimeToOrigin_Glod();
    }

    static void Eat(string plate)
    {
        int index = PlayerPrefsSelfSelf.GetInt("CCFoodId" + plate, -1);
        // The stored index may not fit the food list. Then nothing is paid, but the plate is still
        // closed and emptied below.
        if (index >= 0 && index < GlobalData.Instance.foodList.Count)
        {
            // The experience is added before the message goes out, so whoever reads the numbers on
            // it finds the new ones.
            UpdateCharacterExp(ExperienceOf(GlobalData.Instance.foodList[index]));
            MsgFacade.sendMsg(MsgType.UpdateNums);
        }
        SetFlag("PlateOp" + plate, false);
        PlayerPrefsSelfSelf.SetInt("CCFoodId" + plate, -1);
    }

    /// <summary>Some characters get more out of a dish.</summary>
    static int ExperienceOf(Food dish)
    {
        var trait = PlayerInfo.Instance.GetCurrentTraitSkill().characterTraitSkill;
        // The trait's value is a share on top, and the cast cuts off the fraction: 15 with a trait
        // of 0.5 gives 22.5 and so 22.
        return trait.traitType == TraitType.FeedExpAdd ? (int)(dish.addExp * (trait.traitValue + 1)) : dish.addExp;
    }

    // ---- dinner missions

    public static void SetFinishDinnerMissionTime(string mission) => SetLong(mission + "Time", GetCurTimeSeconds());
    /// <summary>
    /// Dates the finish 90000 seconds back, which is 25 hours, so that any wait up to that length
    /// counts as over.
    /// </summary>
    public static void ResetFinishDinnerMissionTime(string mission) => SetLong(mission + "Time", GetCurTimeSeconds() - SecondsOfSkippedCooking);
    public static long GetFinishDinnerMissionTime(string mission) => GetLong(mission + "Time", 0);
    public static void UpdateGemCookTimesInDay(int amount) => AddClamped("GemCookTm", amount);
    public static int GetGemCookTimesInDay() => PlayerPrefsSelfSelf.GetInt("GemCookTm");

    /// <summary>Whether the menu is to show a dish that has just become available.</summary>
    public static bool IsHaveNewFoodToHomePageMenuShow() => PlayerPrefsSelfSelf.GetInt("newfoodtohomepagemenushow", -1) == 0;
    /// <summary>
    /// 0 means show and -1 means don't. A missing entry reads as -1, so a new player sees no mark.
    /// </summary>
    public static void SetNewFoodToHomePageMenuShow(bool IsNew) => PlayerPrefsSelfSelf.SetInt("newfoodtohomepagemenushow", IsNew ? 0 : -1);

    // ---- rooms, counted from 1

    public static int GetCityMapRoomInfo(CityTransitionType city, int room) => PlayerPrefsSelfSelf.GetInt($"Map{city}{room}");
    /// <summary>
    /// Moves the room one step on, whatever its name says. The new count is the index of the
    /// following price in GlobalData.
    /// </summary>
    public static void SetCityMapRoomInfo(CityTransitionType city, int room) => Add($"Map{city}{room}", 1);

    /// <summary>
    /// Stores the moment at which the next reward is due, in UTC, and not the moment of the last
    /// one.
    /// </summary>
    public static void SetCityRoomRewardTime(CityTransitionType city, int room, float hours) =>
        PlayerPrefsSelfSelf.SetString($"LastRoomRewardGet{city}{room}", Utils.DateTimeToString(Time.UtcDate.AddHours(hours)));

    public static DateTime GetCityRoomRewardTime(CityTransitionType city, int room)
    {
        string key = $"LastRoomRewardGet{city}{room}";
        // The first question starts the wait: with nothing stored, the reward becomes due 8 hours
        // from now. Reading can therefore write.
        if (PlayerPrefsSelfSelf.GetString(key) == "") SetCityRoomRewardTime(city, room, 8);
        return Utils.StringToDateTime(PlayerPrefsSelfSelf.GetString(key), Time.UtcDate);
    }

    public static int GetCityRoomCompleteRewardIndex(CityTransitionType city, int room) => PlayerPrefsSelfSelf.GetInt($"RoomRewardIndex{city}{room}");
    public static void SetCityRoomCompleteRewardIndex(CityTransitionType city, int room, int index) =>
        PlayerPrefsSelfSelf.SetInt($"RoomRewardIndex{city}{room}", index);
}
