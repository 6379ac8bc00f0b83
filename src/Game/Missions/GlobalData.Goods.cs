/*
 * Keeps the tables of goods, tasks and rewards, and translates between the enumerations that name
 * the same things. Campaign numbers go through Rewards by position, so 4 is Meat and 11 is
 * Q_Tovin; a row put in the middle would shift all numbers after it. Most of the Conver and Cover
 * methods work by distance from the first member of a run, which holds only while both
 * enumerations list that run in the same order. Level rewards are looked up by level in
 * levelRewardDataList.
 */
using static LarderLane.GoodsId;

namespace LarderLane;

/// <summary>
/// Goods, shards, ingredients and flying icons name the same things in enumerations of their own, member by member. Campaigns name
/// them by reward numbers, <see cref="Rewards"/>.
/// </summary>
public sealed partial class GlobalData
{
    public int oneDayTaskNum = 5;
    public List<MissionData> dailyTaskDataList = [];

    /// <summary>The last one counts the day's completed tasks.</summary>
    public List<MissionData> achievementDataList = [];
    /// <summary>
    /// Rows are found by levelIdx, so their order is free; of two rows for one level the first
    /// counts.
    /// </summary>
    public List<LevelRewardData> levelRewardDataList = [];
    /// <summary>
    /// Day 1 is at place 0. The calendar takes its number of rows from here.
    /// </summary>
    public List<DailySignReward> dailySignRewards = [];
    public List<int> battlePassMeter = [];
    public List<Card> lotteryData = [], scoreLotteryData = [], mainBubbleRewardData = [];

    /// <summary>What each reward number of a campaign stands for; the numbers are the places in this list.</summary>
    static readonly (GoodsType Kind, GoodsId Id)[] Rewards =
    [
        default,
        (GoodsType.Money, GoodsId.Coin), (GoodsType.Money, Gem),
        (GoodsType.Ingredient, Cereal), (GoodsType.Ingredient, Meat), (GoodsType.Ingredient, Vegetable),
        (GoodsType.Ingredient, Dairy), (GoodsType.Ingredient, Seafood), (GoodsType.Ingredient, Egg),
        (GoodsType.BoxKey, EpicBoxKey), (GoodsType.BoxKey, LegendBoxKey),
        .. Enumerable.Range((int)Q_Tovin, T_shengdan - Q_Tovin + 1).Select(static id => (GoodsType.Symbol, (GoodsId)id)),
        (GoodsType.BuildIngredient, BuildIngredient), (GoodsType.CardBox, LegendBox), (GoodsType.CardBox, EpicBox),
        (GoodsType.Symbol, Q_shengdan), (GoodsType.Symbol, Q_vampire), (GoodsType.Symbol, Q_frogman), (GoodsType.Symbol, B_Elk),
        default,
        (GoodsType.HeadSprint, HeadSprint), (GoodsType.HeadMultiple, HeadMultiple), (GoodsType.HeadCointoBag, HeadCointoBag),
        (GoodsType.PuzzleZuoluo, Q_jianke), (GoodsType.PuzzleDianwan, B_dianwan),
    ];

    /// <summary>
    /// Number 4 with amount 10 gives 10 Meat. A number outside the list, or a row whose kind is
    /// None, gives an empty GoodsData and not null.
    /// </summary>
    public GoodsData GetGoodsDataById(int rewardId, int amount) =>
        rewardId >= 0 && rewardId < Rewards.Length && Rewards[rewardId].Kind != GoodsType.None
            ? new(Rewards[rewardId].Kind, Rewards[rewardId].Id, amount) : new();

    public Sprite? GetRewardSpriteById(string rewardId)
    {
        // The text must be the plain form of the number. TryParse alone would also take "07", "+7"
        // or " 7"; writing the number back and comparing turns them away.
        if (!int.TryParse(rewardId, out int number) || number.ToString() != rewardId || number < 0 || number >= Rewards.Length) return null;
        var (kind, id) = Rewards[number];
        // Coins and gems have a second set of pictures for the activity screen and its popup.
        // Puzzles borrow the head icon of their character's shard; kinds not named here go to
        // XGlobal.
        return (kind, id) switch
        {
            (GoodsType.Money, GoodsId.Coin) => IsActivityShown ? activityCoinSprite : cardRewardCoinSprite,
            (GoodsType.Money, Gem) => IsActivityShown ? activityGemSprite : cardRewardGemSprite,
            (GoodsType.CardBox, EpicBox) => EpicBoxSprite,
            (GoodsType.CardBox, LegendBox) => LegendBoxSprite,
            (GoodsType.PuzzleZuoluo or GoodsType.PuzzleDianwan, _) => GetCharacterSymbolHeadIconSprite(ConverGoodIdToSymbolType(id)),
            _ => XGlobal.GetGoodsSprite(kind, id),
        };
    }

    /// <summary>
    /// Without a screen controller the answer is false, and the card pictures are used.
    /// </summary>
    static bool IsActivityShown =>
        UIScreenController.Instance is { } screens
            && (screens.TopScreenName == nameof(UITypeName.ActivityScreen) || screens.GetCurrentPopupName() == nameof(UITypeName.ActivityPopUp));

    // Whatever has no partner counts as the first of its kind.

    public SymbolType ConverGoodIdToSymbolType(GoodsId id) => id switch
    {
        >= Q_Tovin and <= T_shengdan => SymbolType.Q_Tovin + (id - Q_Tovin),
        >= Q_shengdan and <= B_Elk => SymbolType.Q_shengdan + (id - Q_shengdan),
        _ => SymbolType.Q_Tovin,
    };

    /// <summary>
    /// Shards lie in two unbroken runs, each moved by its own distance: the third member after
    /// Q_Tovin in one enumeration becomes the third after Q_Tovin in the other. A new shard has to
    /// be added at the same place in both.
    /// </summary>
    public GoodsId ConverSymbolTypeToGoodId(SymbolType symbol) => symbol switch
    {
        >= SymbolType.Q_Tovin and <= SymbolType.T_shengdan => Q_Tovin + (symbol - SymbolType.Q_Tovin),
        >= SymbolType.Q_shengdan and <= SymbolType.B_Elk => Q_shengdan + (symbol - SymbolType.Q_shengdan),
        _ => Q_Tovin,
    };

    /// <summary>
    /// Adds the ingredient's number to Cereal, so IngredientType must begin with Cereal at 0 and
    /// GoodsId must follow its order. None and anything beyond it become Cereal.
    /// </summary>
    public GoodsId CoverIngredientToGoodId(IngredientType ingredient) =>
        ingredient is > IngredientType.Cereal and < IngredientType.None ? Cereal + (int)ingredient : Cereal;
    /// <summary>
    /// The way back from CoverIngredientToGoodId. Cereal itself takes the last branch, with the
    /// same result.
    /// </summary>
    public IngredientType CoverGoodIdToIngredient(GoodsId id) => id is > Cereal and <= Egg ? (IngredientType)(id - Cereal) : IngredientType.Cereal;
    public fly_type ConvertIngredientTypeToFlyType(IngredientType ingredient) =>
        ingredient is > IngredientType.Cereal and < IngredientType.None ? fly_type.Cereal + (int)ingredient : fly_type.Cereal;
    /// <summary>
    /// Goes by name and not by distance, so the order of fly_type is free but the spelling must
    /// match. SymbolType.None finds fly_type.None, which is refused, and ends as Q_Tovin.
    /// </summary>
    public fly_type ConvertSymbolTypeToFlyType(SymbolType symbol) =>
        Enum.TryParse(symbol.ToString(), out fly_type icon) && icon != fly_type.None ? icon : fly_type.Q_Tovin;

    /// <summary>The shard of a reward number.</summary>
    public SymbolType ConverGoodIdToSymbol(string rewardId) =>
        int.TryParse(rewardId, out int number) && number.ToString() == rewardId && number >= 0 && number < Rewards.Length
            && Rewards[number].Kind == GoodsType.Symbol
            ? ConverGoodIdToSymbolType(Rewards[number].Id) : SymbolType.None;

    // ---- rewards of levels

    public List<GoodsData> GetLevelRewardList(int level) =>
        [.. levelRewardDataList.Find(row => row.levelIdx == level)?.rewardList.Select(static reward =>
            new GoodsData(reward.rewardType, reward.rewardId, reward.rewardNum)) ?? []];

    /// <summary>The rewards of the first level above one and up to another that has any, or of all of them.</summary>
    public List<GoodsData> GetLevelRangeRewardList(int fromLevel, int toLevel, out int foundLevel, bool findAll)
    {
        var rewards = new List<GoodsData>();
        // Stays -1 when no level in the range has rewards, or when toLevel is not above fromLevel.
        foundLevel = -1;
        for (int level = fromLevel + 1; level <= toLevel; level++)
        {
            // A level without a row gives an empty list and is passed over.
            var ofLevel = GetLevelRewardList(level);
            if (ofLevel.Count == 0) continue;
            rewards.AddRange(ofLevel);
            foundLevel = level;
            // From 3 to 6, with rewards at 5 and 6: without findAll the list holds those of 5 and
            // foundLevel is 5; with it the list holds both and foundLevel is 6, the last level
            // that had any.
            if (!findAll) break;
        }
        return rewards;
    }
}
