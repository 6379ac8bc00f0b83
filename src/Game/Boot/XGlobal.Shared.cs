namespace LarderLane;

// What screens of several subsystems tell each other.
public sealed partial class XGlobal
{
    sealed class SharedState
    {
        public bool GemNotEnough, CoinNotEnough, SymbolNotEnough, BuildNotEnough, IngredientNotEnough, IsLackOneIngredient, ShopNoPos,
            IsInSuperSaleFromCloseShop, FirstConnectWithFb, OtherFoodFeed, SelectPlateIsGold, ServerCrashed, NewHighScore, GameOverToOpenCard,
            InOpenCardnoOUT, PayToOpenCard, NotEnoughSymbolToShop, CharModelLoaded, CoinEffectLoaded, EFXLoaded, AllowPushDailyReward = true, NewPlayerLevel;
        public int CurSelectFoodIdx, FreeBubbleGems = 10, ReadyOpenTimes, ReadyOpenCount, ScoreBooster = 1;
        public ShopTabType ShopTab;
        public CardBagType ReadyCardBag;
    }

    static readonly Scoped<SharedState> shared = new(() => new SharedState());

    /// <summary>Set to the player's level when the hub is created.</summary>
    public static int playerScoreBooster { get => shared.Value.ScoreBooster; set => shared.Value.ScoreBooster = value; }

    // what the player is short of, for the popups that help
    public static bool gemNotEnough { get => shared.Value.GemNotEnough; set => shared.Value.GemNotEnough = value; }
    public static bool coinNotEnough { get => shared.Value.CoinNotEnough; set => shared.Value.CoinNotEnough = value; }
    public static bool symbolNotEnough { get => shared.Value.SymbolNotEnough; set => shared.Value.SymbolNotEnough = value; }
    public static bool buildNotEnough { get => shared.Value.BuildNotEnough; set => shared.Value.BuildNotEnough = value; }
    public static bool ingredientNotEnough { get => shared.Value.IngredientNotEnough; set => shared.Value.IngredientNotEnough = value; }
    public static bool NotEnoughSymbolToShop { get => shared.Value.NotEnoughSymbolToShop; set => shared.Value.NotEnoughSymbolToShop = value; }
    public static bool isLackOneIngredient { get => shared.Value.IsLackOneIngredient; set => shared.Value.IsLackOneIngredient = value; }
    public static int curSelectFoodIdx { get => shared.Value.CurSelectFoodIdx; set => shared.Value.CurSelectFoodIdx = value; }

    /// <summary>When the super sale closes, in seconds since 1970.</summary>
    public float activityEndTime;

    // the shop and its offers
    public static ShopTabType shopTabReadyShow { get => shared.Value.ShopTab; set => shared.Value.ShopTab = value; }
    public static bool ShopNoPos { get => shared.Value.ShopNoPos; set => shared.Value.ShopNoPos = value; }
    public static bool IsInSuperSaleFromCloseShop { get => shared.Value.IsInSuperSaleFromCloseShop; set => shared.Value.IsInSuperSaleFromCloseShop = value; }
    public static int FREE_BubbleGEMS_NUM { get => shared.Value.FreeBubbleGems; set => shared.Value.FreeBubbleGems = value; }

    // the card bag that waits to be opened
    public static CardBagType curReadyCardBagType { get => shared.Value.ReadyCardBag; set => shared.Value.ReadyCardBag = value; }
    public static int curCardBagReadyOpenTimes { get => shared.Value.ReadyOpenTimes; set => shared.Value.ReadyOpenTimes = value; }
    public static int curCardBagReadyOpenCount { get => shared.Value.ReadyOpenCount; set => shared.Value.ReadyOpenCount = value; }
    public static bool GameOverToOpenCard { get => shared.Value.GameOverToOpenCard; set => shared.Value.GameOverToOpenCard = value; }
    public static bool InOpenCardnoOUT { get => shared.Value.InOpenCardnoOUT; set => shared.Value.InOpenCardnoOUT = value; }
    public static bool PayToOpenCard { get => shared.Value.PayToOpenCard; set => shared.Value.PayToOpenCard = value; }

    // a dish on its way from plate to mouth
    public static bool otherFoodFeed { get => shared.Value.OtherFoodFeed; set => shared.Value.OtherFoodFeed = value; }
    public static bool selectPlateIsGold { get => shared.Value.SelectPlateIsGold; set => shared.Value.SelectPlateIsGold = value; }

    // what has happened since the program began
    public static bool AllowPushDailyReward { get => shared.Value.AllowPushDailyReward; set => shared.Value.AllowPushDailyReward = value; }
    public static bool firstconnectwithfbLoginPopshow { get => shared.Value.FirstConnectWithFb; set => shared.Value.FirstConnectWithFb = value; }
    public static bool serverCrashed { get => shared.Value.ServerCrashed; set => shared.Value.ServerCrashed = value; }
    public static bool newPlayerLevel { get => shared.Value.NewPlayerLevel; set => shared.Value.NewPlayerLevel = value; }
    public static bool newHighScore { get => shared.Value.NewHighScore; set => shared.Value.NewHighScore = value; }
    public static bool CharModelLoaded { get => shared.Value.CharModelLoaded; set => shared.Value.CharModelLoaded = value; }
    public static bool CoinEffectLoaded { get => shared.Value.CoinEffectLoaded; set => shared.Value.CoinEffectLoaded = value; }
    public static bool EFXLoaded { get => shared.Value.EFXLoaded; set => shared.Value.EFXLoaded = value; }
}
