/*
 * Keeps experience, stocks, puzzle pieces and owned characters as single numbers in
 * PlayerPrefsSelfSelf. The Update methods for stocks take a change and not a new total, and they
 * go through AddClamped, Add or AddAndSend, of which the last also sends the game data to the
 * cloud. A gain of experience does more: it refreshes the score booster, may announce a new level
 * and reports the level to the statistics.
 */
namespace LarderLane;

// Stocks and counters that are no part of the profile file.
public static partial class LocalDB
{
    static readonly Scoped<int> _playerLastLevel = new(-1);

    /// <summary>The last level that this process has announced; -1 before the first.</summary>
    public static int playerLastLevel { get => _playerLastLevel.Value; private set => _playerLastLevel.Value = value; }

    // ---- experience

    public static int GetCharacterExp() => PlayerPrefsSelfSelf.GetInt("PExp");

    /// <summary>
    /// The new experience is stored first, so that the booster and the level are asked for with it
    /// in place.
    /// </summary>
    public static void UpdateCharacterExp(int addExp)
    {
        AddClamped("PExp", addExp);
        var hub = XGlobal.instance;
        XGlobal.playerScoreBooster = hub.GetPlayerScoreBooster();
        int level = hub.GetPlayerCurLevel();
        // The last level starts at -1, so the first gain in a process announces the current level
        // even if it has not risen. A jump from 12 to 14 announces 14 alone.
        if (playerLastLevel < level) AnnounceLevel(level);
        // Sent with each gain, not only at a new level. All levels from 99 on share one name: 98
        // gives "level_98", 120 gives "level_99".
        NexoCloud.Instance.Statistics("", "", level < 99 ? $"level_{level}" : "level_99", 0, 0, null);
    }

    static void AnnounceLevel(int level)
    {
        // Noted before the calls below, so that experience gained during them can't announce the
        // same level again.
        playerLastLevel = level;
        XGlobal.instance.myselfPlayer?.SaveUserLevel(level, null);
        if (GlobalData.Instance.foodList.Exists(dish => dish.unlockNum == level)) SetNewFoodToHomePageMenuShow(true);
        // The progress is cleared first because the next call passes the whole level and not the
        // levels gained.
        TasksManager.Instance.RemoveProgressForThis(MissionType.PlayerLevel);
        TasksManager.Instance.PlayerDidThis(MissionType.PlayerLevel, level);
        LumoSdk.Instance.TrackEvent("level_up", $"level,{level}");
    }

    /// <summary>Sets the experience when an older curve is carried over.</summary>
    public static void UpdateOlderToNewCharExp(int exp)
    {
        // Replaces the experience instead of adding to it. No level is announced here; the next
        // UpdateCharacterExp does that if the level is above the last one announced.
        PlayerPrefsSelfSelf.SetInt("PExp", exp);
        var hub = XGlobal.instance;
        XGlobal.playerScoreBooster = hub.GetPlayerScoreBooster();
    }

    /// <summary>
    /// Starts at 1, so level 1 counts as claimed and the first level with something to claim is 2.
    /// </summary>
    public static int GetLastLevelRewardClaimedLevel() => PlayerPrefsSelfSelf.GetInt("LvReward", 1);
    public static void UpdateLastLevelRewardClaimedLevel(int level) => PlayerPrefsSelfSelf.SetInt("LvReward", level);

    // ---- stocks

    public static int GetIngredientCount(IngredientType type) => PlayerPrefsSelfSelf.GetInt("Ingredt" + type);
    public static void UpdateIngredientCount(IngredientType type, int amount) => AddAndSend("Ingredt" + type, amount);

    public static int GetOnceRunPickIngredient(IngredientType type) => PlayerPrefsSelfSelf.GetInt("OnceRunIngredient" + type);
    public static void UpdateOnceRunPickIngredient(IngredientType type, int amount) => AddClamped("OnceRunIngredient" + type, amount);

    public static void ClearOnceRunPickIngredient()
    {
        // Types without an entry are passed over, so clearing creates no new keys.
        foreach (var type in Enum.GetValues<IngredientType>())
            if (PlayerPrefsSelfSelf.HasKey("OnceRunIngredient" + type)) PlayerPrefsSelfSelf.SetInt("OnceRunIngredient" + type, 0);
    }

    public static int GetSymbolCount(SymbolType type) => PlayerPrefsSelfSelf.GetInt("collectcardnum" + type);
    public static void UpdateSymbolCount(SymbolType type, int amount) => AddAndSend("collectcardnum" + type, amount);

    /// <summary>Bags that wait to be opened, counted singly or in packs of ten.</summary>
    public static int GetCardBagCount(CardBagType type, bool IsOne) => PlayerPrefsSelfSelf.GetInt(BagKey(type, IsOne));
    public static void UpdateCardBagCount(CardBagType type, int amount, bool IsOne) => AddAndSend(BagKey(type, IsOne), amount);
    /// <summary>
    /// Single bags and packs of ten have separate counters; a change to one leaves the other alone.
    /// </summary>
    static string BagKey(CardBagType type, bool isOne) => (isOne ? "CardBagC" : "CardBagC_ten") + type;

    public static int GetBuildIngredientCount() => PlayerPrefsSelfSelf.GetInt("BuildIngredientNum");
    public static void UpdateBuildIngredientCount(int amount) => Add("BuildIngredientNum", amount);
    public static int GetHeadSprintCount() => PlayerPrefsSelfSelf.GetInt("HasSprintNum");
    public static void UpdateHeadSprintCount(int amount) => Add("HasSprintNum", amount);
    public static int GetCoinToBagCount() => PlayerPrefsSelfSelf.GetInt("HasCoinToBagNum");
    public static void UpdateCoinToBagCount(int amount) => Add("HasCoinToBagNum", amount);
    public static int GetHeadMultipleCount() => PlayerPrefsSelfSelf.GetInt("HasMultipleNum");
    public static void UpdateHeadMultipleCount(int amount) => Add("HasMultipleNum", amount);

    /// <summary>
    /// Sets no bounds and sends nothing, unlike AddAndSend. A negative amount lowers the number,
    /// even below zero, so a caller that spends has to check the stock before.
    /// </summary>
    static void Add(string key, int amount) => PlayerPrefsSelfSelf.SetInt(key, PlayerPrefsSelfSelf.GetInt(key) + amount);

    static void AddAndSend(string key, int amount)
    {
        // Stored before sending, so that the data sent can contain the change.
        AddClamped(key, amount);
        GameCloudDataManager.Instance.SendLocalGameData(false);
    }

    // ---- what campaigns and puzzles collect

    public static int GetActivityCollectionCount(activityCollectionType type) => PlayerPrefsSelfSelf.GetInt("activitycollectionnum" + type);
    public static void UpdateActivityCollectionCount(activityCollectionType type, int amount) => AddAndSend("activitycollectionnum" + type, amount);
    /// <summary>
    /// Replaces the number instead of adding to it. The key is the bare name of the type, so
    /// GetActivityCollectionCount, which reads another key, does not see it.
    /// </summary>
    public static void AddCollection(int num, activityCollectionType type) => PlayerPrefsSelfSelf.SetInt(type.ToString(), num);

    /// <summary>The puzzle pieces of a skin.</summary>
    public static int GetCharCollectNumnew(CharacterType character, int skin) => PlayerPrefsSelfSelf.GetInt($"Puzzle{character}{skin}");
    public static void UpdateCharCollectNumnew(CharacterType character, int skin, int amount) => Add($"Puzzle{character}{skin}", amount);

    // ---- who is owned

    public static bool GetCharacterUnlockedState(CharacterType character) => PlayerPrefsSelfSelf.GetInt(GetFirstCharHaveKey((int)character)) != 0;
    public static void UpdateCharacterUnlockedState(CharacterType character, bool owned) => SetFlag(GetFirstCharHaveKey((int)character), owned);
    /// <summary>
    /// These keys are in players' stores and must keep their spelling. Each number other than 0 and
    /// 1 leads to the third key, so 2 and 3 would share one entry.
    /// </summary>
    public static string GetFirstCharHaveKey(int character) =>
        character switch { 0 => "FirstCharacterHaveQuillo", 1 => "FirstCharacterHaveBexel", _ => "FirstCharacterHaveTamsy" };
}
