namespace LarderLane;

// What screens of several subsystems tell each other.
public sealed partial class XGlobal
{
    /// <summary>Set to the player's level when the hub is created.</summary>
    public static int playerScoreBooster = 1;

    // what the player is short of, for the popups that help
    public static bool gemNotEnough;
    public static bool coinNotEnough;
    public static bool symbolNotEnough;
    public static bool buildNotEnough;
    public static bool ingredientNotEnough;
    public static bool NotEnoughSymbolToShop;
    public static bool isLackOneIngredient;
    public static int curSelectFoodIdx;

    /// <summary>When the super sale closes, in seconds since 1970.</summary>
    public float activityEndTime;

    // the shop and its offers
    public static ShopTabType shopTabReadyShow;
    public static bool ShopNoPos;
    public static bool IsInSuperSaleFromCloseShop;
    public static int FREE_BubbleGEMS_NUM = 10;

    // the card bag that waits to be opened
    public static CardBagType curReadyCardBagType;
    public static int curCardBagReadyOpenTimes;
    public static int curCardBagReadyOpenCount;
    public static bool GameOverToOpenCard;
    public static bool InOpenCardnoOUT;
    public static bool PayToOpenCard;

    // a dish on its way from plate to mouth
    public static bool otherFoodFeed;
    public static bool selectPlateIsGold;

    // what has happened since the program began
    public static bool AllowPushDailyReward = true;
    public static bool firstconnectwithfbLoginPopshow;
    public static bool serverCrashed;
    public static bool newPlayerLevel;
    public static bool newHighScore;

    /// <summary>The week's best score that the player has last seen on the board.</summary>
    public static int formerHighScore;
    public static bool CharModelLoaded;
    public static bool CoinEffectLoaded;
    public static bool EFXLoaded;
}
