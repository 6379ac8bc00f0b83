namespace LarderLane;

// What screens of several subsystems tell each other.
public sealed partial class XGlobal
{
    /// <summary>Set to the player's level when the hub is created.</summary>
    public static int playerScoreBooster = 1;

    public static bool isLackOneIngredient;
    public static int curSelectFoodIdx;

    /// <summary>When the super sale closes, in seconds since 1970.</summary>
    public float activityEndTime;

    // the shop and its offers
    public static ShopTabType shopTabReadyShow;
    public static bool ShopNoPos;
    public static bool IsInSuperSaleFromCloseShop;
    public static int FREE_BubbleGEMS_NUM = 10;

    // the bags that are asked for, one by one
    public static CardBagType curReadyCardBagType { get => BagRequest.Now.Kind; set => BagRequest.Now.Kind = value; }
    public static int curCardBagReadyOpenTimes { get => BagRequest.Now.Size; set => BagRequest.Now.Size = value; }
    public static int curCardBagReadyOpenCount { get => BagRequest.Now.Count; set => BagRequest.Now.Count = value; }
    public static bool GameOverToOpenCard { get => LeadsTo(BagRequest.Way.Result); set => Lead(BagRequest.Way.Result, value); }
    public static bool PayToOpenCard { get => LeadsTo(BagRequest.Way.NextBag); set => Lead(BagRequest.Way.NextBag, value); }
    public static bool InOpenCardnoOUT => OpenCardPopup.Bag.Kind != CardBagType.None;

    static bool LeadsTo(BagRequest.Way way) => BagRequest.Now.Then == way;
    static void Lead(BagRequest.Way way, bool on) => BagRequest.Now.Then = on ? way : LeadsTo(way) ? BagRequest.Way.Back : BagRequest.Now.Then;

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
