/*
 * Stored values are picked by key, and both plates run through the same StartCooking and Eat, told
 * apart by the key part handed in. Nothing counts down here: only the moment of the start is kept,
 * and the caller compares it with the clock. A plate's values go from StartCookFood through
 * UpdatePlateOpened to FoodEated, which empties it for the next dish.
 */
namespace LarderLane;

// The two plates of the dinner table, the dinner missions and the rooms of the city map.
public static partial class LocalDB
{
    /// <summary>A mission whose cooking was paid to be over looks as if it had been cooked so long ago.</summary>
    const int SecondsOfSkippedCooking = 90000;

    /// <summary>Behind the keys of the second plate's values.</summary>
    const string Gold = "_Glod";

    /// <summary>Whether the reward for a finished city was taken.</summary>
    public static readonly Stored<bool> CityReward = new("GetCityCompleteReward");

    /// <summary>
    /// For cookedDish -1 means an empty plate, because 0 is already the index of the first dish.
    /// </summary>
    static readonly Stored<int> cookedDish = new("CCFoodId", -1), gemCookings = new("GemCookTm"), newDish = new("newfoodtohomepagemenushow", -1),
        roomLevel = new("Map"), roomReward = new("RoomRewardIndex");
    static readonly Stored<long> cookingSince = new("FoodCTime");
    static readonly Stored<bool> plateOpen = new("PlateOp");
    static readonly Stored<DateTime> nextRoomReward = new("LastRoomRewardGet");

    public static void StartCookFood(int dish) => StartCooking("", dish);
    public static void StartCookFood_Glod(int dish) => StartCooking(Gold, dish);
    public static int GetCurCookFoodIdx() => cookedDish;
    public static int GetCurCookFoodIdx_Glod() => cookedDish[Gold];
    public static long GetCookFoodStartTime() => Past(cookingSince);
    public static long GetCookFoodStartTime_Glod() => Past(cookingSince[Gold]);
    public static bool GetPlateOpend() => plateOpen;
    public static bool GetPlateOpend_Glod() => plateOpen[Gold];
    public static void UpdatePlateOpened(bool open) => plateOpen.Value = open;
    public static void UpdatePlateOpened_Glod(bool open) => plateOpen[Gold].Value = open;
    public static void SetFood_Cook_StartTimeToOrigin() { }
    public static void SetFood_Cook_StartTimeToOrigin_Glod() => cookingSince[Gold].Value = 0;

    /// <summary>
    /// Leaves plateOpen alone and relies on Eat having lowered it; a flag still raised would make
    /// ServingPlate.Stored report Open instead of Cooking. From the start written here that class
    /// works out the rest: a dish of 60 seconds, looked at after 20, has 40 left.
    /// </summary>
    static void StartCooking(string plate, int dish)
    {
        (cookedDish[plate].Value, cookingSince[plate].Value) = (dish, GetCurTimeSeconds());
        PlayerInfo.Instance.NoteGain();
    }

    // ---- eating

    public static void FoodEated() => Eat("");

    public static void FoodEated_Glod()
    {
        Eat(Gold);
        SetFood_Cook_StartTimeToOrigin_Glod();
    }

    static void Eat(string plate)
    {
        // The dish is looked up before the index becomes -1 below. Without a dish there is no
        // experience, but the plate is cleared all the same.
        if (Kitchen.DishAt(cookedDish[plate]) is { } dish)
        {
            UpdateCharacterExp(dish.Experience);
            MsgFacade.sendMsg(MsgType.UpdateNums);
        }
        (plateOpen[plate].Value, cookedDish[plate].Value) = (false, -1);
    }

    // ---- dinner missions

    public static void SetFinishDinnerMissionTime(string mission) => CookedAt(mission).Value = GetCurTimeSeconds();
    /// <summary>
    /// Writes a moment 25 hours back, which is 90000 seconds.
    /// </summary>
    public static void ResetFinishDinnerMissionTime(string mission) => CookedAt(mission).Value = GetCurTimeSeconds() - SecondsOfSkippedCooking;
    public static long GetFinishDinnerMissionTime(string mission) => Past(CookedAt(mission));
    /// <summary>
    /// The mission's name is part of the key, so renaming a mission loses its time.
    /// </summary>
    static Stored<long> CookedAt(string mission) => new(mission + "Time");
    public static void UpdateGemCookTimesInDay(int amount) => AddToStock(gemCookings, amount);
    public static int GetGemCookTimesInDay() => gemCookings;

    /// <summary>Whether the menu is to show a dish that has just become available.</summary>
    public static bool IsHaveNewFoodToHomePageMenuShow() => newDish == 0;
    /// <summary>
    /// A flag kept as a number: 0 is yes, -1 is no.
    /// </summary>
    public static void SetNewFoodToHomePageMenuShow(bool IsNew) => newDish.Value = IsNew ? 0 : -1;

    // ---- rooms, counted from 1

    public static int GetCityMapRoomInfo(CityTransitionType city, int room) => Math.Max(0, roomLevel[city, room]);
    /// <summary>
    /// Takes no level but adds one, so 2 becomes 3; call it once for each stage.
    /// </summary>
    public static void SetCityMapRoomInfo(CityTransitionType city, int room) => roomLevel[city, room].Value++;

    public static void SetCityRoomRewardTime(CityTransitionType city, int room, float hours) =>
        nextRoomReward[city, room].Value = Time.UtcDate.AddHours(hours);

    public static DateTime GetCityRoomRewardTime(CityTransitionType city, int room)
    {
        // Reading may write: the first question starts a wait of 8 hours. Asked at 10:00 it
        // answers 18:00, and still does at 12:00.
        if (nextRoomReward[city, room] == default) SetCityRoomRewardTime(city, room, 8);
        return nextRoomReward[city, room];
    }

    public static int GetCityRoomCompleteRewardIndex(CityTransitionType city, int room) => roomReward[city, room];
    public static void SetCityRoomCompleteRewardIndex(CityTransitionType city, int room, int index) => roomReward[city, room].Value = index;
}
