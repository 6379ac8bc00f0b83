/*
 * Keeps who the player is, his year of birth and the marks of his social login in stored values.
 * The name, the cloud id and the login flag also have plain static fields; their update methods
 * write field and store in one assignment, so setting a field alone would leave the two apart.
 */
namespace LarderLane;

// Who the player is, and the marks of the social login.
public static partial class LocalDB
{
    public static string uniqueCloudUid = "";
    public static string playerChangedName = "";
    public static bool isFBUser;

    static readonly Stored<bool> storedFBUser = new("FbUser"), rated = new("Rated");
    static readonly Stored<string> storedName = new("ChangeN"),
        storedCloudUid = new("UniqueCUid"), giftDay = new("fbtofriendrewardtoday"), storedGameData = new("LocalGmDt_");
    static readonly Stored<int> bornYear = new("BornUser", -1), firstLoginReward = new("ISGETFIRSTFBLOGIN");

    /// <summary>
    /// The number is the sum of two draws, the second starting no lower than 66, so it is at least
    /// 67. Nothing checks that it is unique.
    /// </summary>
    static string InventName()
    {
        int a = Rng.Range(1, 99999999), b = Rng.Range(66, 6666), c = Rng.Range(b, 88888888);
        return $"Player{a + c}";
    }

    public static void UpdatePlayerChangedName(string name) => playerChangedName = storedName.Value = name;
    public static void UpdateUniqueCloudUid(string id) => uniqueCloudUid = storedCloudUid.Value = id;
    public static void UpdateDeviceCloudUid(string id) { }

    /// <summary>The year of birth, -1 before it was asked.</summary>
    public static int GetUserBornYear() => bornYear;
    public static void UpdateUserBornYear(int year) => bornYear.Value = year;
    /// <summary>
    /// Only years are compared, and one is taken off as if this year's birthday were still to come.
    /// A difference of 15 years gives 14 and passes, 14 gives 13 and fails; IsAdult13 passes one
    /// year earlier.
    /// </summary>
    public static bool IsAdult() => Time.Date.Year - GetUserBornYear() - 1 > 13;
    public static bool IsAdult13() => Time.Date.Year - GetUserBornYear() - 1 > 12;

    public static bool GetPlayerRated() => rated;
    public static void UpdatePlayerRated(bool hasRated) => rated.Value = hasRated;
    public static bool CanShowRate => false;

    // ---- the social login

    public static void UpdateFbUserState(bool loggedIn) => isFBUser = storedFBUser.Value = loggedIn;
    /// <summary>
    /// The mark is that the entry exists, not its value, so the 0 written below counts as received.
    /// </summary>
    public static bool IsGetFirstFBloginReward() => firstLoginReward.Exists;
    public static void SetGetFirstFBloginReward() => firstLoginReward.Value = 0;

    /// <summary>True while today's gift to this friend can still be sent.</summary>
    public static bool IsHaveSendToFriendreward(string id) => giftDay[id] != DayThenYear();
    /// <summary>
    /// Each friend's id has its own entry holding the day of the last gift, so a new day opens it
    /// again without any clearing.
    /// </summary>
    public static void UpdateHaveSendToFriendreward(string id) => giftDay[id].Value = DayThenYear();

    public static void UpdateLocalGameData(string data) => storedGameData.Value = data;
    public static string GetLocalGameData() => storedGameData;
}
