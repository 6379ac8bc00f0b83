/*
 * Keeps experience, claimed level, stocks and ownership in stored values, some of them split by
 * type or by character and skin. Most stock updates take a change, not a new total, and go through
 * AddToStock; those that use AddAndSend also pass the game data to the cloud. Gaining experience
 * does more: it refreshes the score multiplier and announces a level that this process hasn't
 * announced yet.
 */
namespace LarderLane;

// Stocks and counters that are no part of the profile file.
public static partial class LocalDB
{
    /// <summary>The last level that this process has announced; -1 before the first.</summary>
    public static int playerLastLevel { get; private set; } = -1;

    /// <summary>
    /// The texts are the keys of the saved values, so renaming one would cut players off from what
    /// they have. Single bags and packs of ten are separate stocks of the same bag types.
    /// </summary>
    static readonly Stored<int> experience = new("PExp"), claimedLevel = new("LvReward", 1), ingredients = new("Ingredt"),
        pickedInRun = new("OnceRunIngredient"), symbols = new("collectcardnum"), bags = new("CardBagC"), packsOfTen = new("CardBagC_ten"),
        buildIngredients = new("BuildIngredientNum"), sprints = new("HasSprintNum"), coinToBags = new("HasCoinToBagNum"),
        multiples = new("HasMultipleNum"), activityItems = new("activitycollectionnum"), puzzlePieces = new("Puzzle");

    /// <summary>What was picked up for the campaigns, by number.</summary>
    public static readonly Stored<int> CollectionItems = new("CollectionGetNum");

    // ---- experience

    public static int GetCharacterExp() => experience;

    public static void UpdateCharacterExp(int addExp)
    {
        // Experience is added first, so that the multiplier and the level below are worked out
        // after the gain.
        AddToStock(experience, addExp);
        var hub = XGlobal.instance;
        XGlobal.playerScoreBooster = hub.GetPlayerScoreBooster();
        int level = hub.GetPlayerCurLevel();
        // playerLastLevel begins at -1, so the first gain in a process announces the present level
        // even if it isn't new. At level 7 that announces 7, and later gains stay silent until the
        // level exceeds 7.
        if (playerLastLevel < level) AnnounceLevel(level);
        // Goes out with each gain, not just with a new level. Levels from 99 up share one name, so
        // 120 is sent as level_99.
        NexoCloud.Instance.Statistics("", "", level < 99 ? $"level_{level}" : "level_99", 0, 0, null);
    }

    static void AnnounceLevel(int level)
    {
        playerLastLevel = level;
        XGlobal.instance.myselfPlayer?.SaveUserLevel(level, null);
        if (GlobalData.Instance.foodList.Exists(dish => dish.unlockNum == level)) SetNewFoodToHomePageMenuShow(true);
        // The old progress is cleared before the level is given as progress; otherwise levels 5
        // and 6 could add up to 11.
        TasksManager.Instance.RemoveProgressForThis(MissionType.PlayerLevel);
        TasksManager.Instance.PlayerDidThis(MissionType.PlayerLevel, level);
        LumoSdk.Instance.TrackEvent("level_up", $"level,{level}");
    }

    /// <summary>Sets the experience when an older curve is carried over.</summary>
    public static void UpdateOlderToNewCharExp(int exp)
    {
        // Replaces the total and announces no level; that is left to the next gain. The multiplier
        // is worked out again to match.
        experience.Value = exp;
        XGlobal.playerScoreBooster = XGlobal.instance.GetPlayerScoreBooster();
    }

    public static int GetLastLevelRewardClaimedLevel() => claimedLevel;
    /// <summary>
    /// Stores the level as given, even a lower one. LevelInfoTip offers only rewards above it.
    /// </summary>
    public static void UpdateLastLevelRewardClaimedLevel(int level) => claimedLevel.Value = level;

    // ---- stocks

    public static int GetIngredientCount(IngredientType type) => ingredients[type];
    public static void UpdateIngredientCount(IngredientType type, int amount) => AddAndSend(ingredients[type], amount);

    public static int GetOnceRunPickIngredient(IngredientType type) => pickedInRun[type];
    /// <summary>
    /// Counts the present run and isn't sent to the cloud by itself, unlike the ingredient stock
    /// above.
    /// </summary>
    public static void UpdateOnceRunPickIngredient(IngredientType type, int amount) => AddToStock(pickedInRun[type], amount);

    public static void ClearOnceRunPickIngredient()
    {
        // Only types that already have a stored value are reset, so no zeros are written for the
        // rest.
        foreach (var type in Enum.GetValues<IngredientType>())
            if (pickedInRun[type] is { Exists: true } picked) picked.Value = 0;
    }

    public static int GetSymbolCount(SymbolType type) => symbols[type];
    public static void UpdateSymbolCount(SymbolType type, int amount) => AddAndSend(symbols[type], amount);

    /// <summary>Bags that wait to be opened, counted singly or in packs of ten.</summary>
    public static int GetCardBagCount(CardBagType type, bool IsOne) => Bags(IsOne)[type];
    /// <summary>
    /// The amount is in the unit that IsOne picks: 3 with false means three packs, not three bags.
    /// </summary>
    public static void UpdateCardBagCount(CardBagType type, int amount, bool IsOne) => AddAndSend(Bags(IsOne)[type], amount);
    static Stored<int> Bags(bool isOne) => isOne ? bags : packsOfTen;

    public static int GetBuildIngredientCount() => buildIngredients;
    public static void UpdateBuildIngredientCount(int amount) => AddToStock(buildIngredients, amount);
    public static int GetHeadSprintCount() => sprints;
    public static void UpdateHeadSprintCount(int amount) => AddToStock(sprints, amount);
    public static int GetCoinToBagCount() => coinToBags;
    public static void UpdateCoinToBagCount(int amount) => AddToStock(coinToBags, amount);
    public static int GetHeadMultipleCount() => multiples;
    public static void UpdateHeadMultipleCount(int amount) => AddToStock(multiples, amount);

    static void AddAndSend(Stored<int> stock, int amount)
    {
        // The stock changes before the data is sent, so that the sent data can include it.
        AddToStock(stock, amount);
        GameCloudDataManager.Instance.SendLocalGameData(false);
    }

    // ---- what campaigns and puzzles collect

    public static int GetActivityCollectionCount(activityCollectionType type) => activityItems[type];
    public static void UpdateActivityCollectionCount(activityCollectionType type, int amount) => AddAndSend(activityItems[type], amount);
    /// <summary>
    /// Sets the number and doesn't add to it: 5 and then 3 leaves 3. Its key is the bare name of
    /// the type, apart from activityItems.
    /// </summary>
    public static void AddCollection(int num, activityCollectionType type) => new Stored<int>($"{type}").Value = num;

    /// <summary>The puzzle pieces of a skin.</summary>
    public static int GetCharCollectNumnew(CharacterType character, int skin) => puzzlePieces[character, skin];
    public static void UpdateCharCollectNumnew(CharacterType character, int skin, int amount) => AddToStock(puzzlePieces[character, skin], amount);

    // ---- who is owned

    public static bool GetCharacterUnlockedState(CharacterType character) => new Stored<bool>(GetFirstCharHaveKey((int)character));
    public static void UpdateCharacterUnlockedState(CharacterType character, bool owned)
    {
        new Stored<bool>(GetFirstCharHaveKey((int)character)).Value = owned;
        // Only gaining a character is noted; taking one away just stores the state.
        if (owned) PlayerInfo.Instance.NoteGain();
    }

    /// <summary>
    /// The numbers are those of CharacterType, so reordering that enum would hand one character's
    /// ownership to another. Any number but 0 and 1 gets the last key.
    /// </summary>
    public static string GetFirstCharHaveKey(int character) =>
        character switch { 0 => "FirstCharacterHaveQuillo", 1 => "FirstCharacterHaveBexel", _ => "FirstCharacterHaveTamsy" };
}
