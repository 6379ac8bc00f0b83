namespace LarderLane;

/// <summary>
/// One of the shop's small things: gems and coins for a video, the day's shards for gems, and head starts. What each is follows from its
/// number; what it sells is in a file of its own.
/// </summary>
public sealed partial class UICardItem : Component
{
    public const int FreeGems = 0, FreeCoins = 1, Shards = 2, Sprint = 3, Multiple = 4, CoinToBag = 5;
    public const int GemsAVideo = 2, CoinsAVideo = 200, ShardsAPurchase = 5, VideosADay = 5;
    const int SecondsBetweenGems = 300;

    static readonly Stored<int> day = new("GetShopGISDay"), gemVideos = new("GetShopGemToday"), coinVideos = new("GetShopIngredientToday"),
        shardsBought = new("GetShopSymbolToday"), shardOfDay = new("ShopDaySymbol");

    /// <summary>Watched today.</summary>
    public static int GemVideos => IsNewDay ? 0 : gemVideos;
    public static int CoinVideos => IsNewDay ? 0 : coinVideos;
    public static bool HasFreeVideo => CoinVideos < VideosADay
        || GemVideos < VideosADay && LocalDB.GetCurTimeSeconds() - LocalDB.GetFreeGemAdStartTime() > SecondsBetweenGems;

    static bool IsNewDay => day != Time.UtcDate.DayOfYear;

    public StateAnimator? anim;
    public int curAnimState;
    public ShopScreen shopscreen = null!;

    /// <summary>Between two videos for gems.</summary>
    public int toNextSeconds = SecondsBetweenGems;
    public Text? toNextTime;

    public int canGetAllNum = VideosADay;
    public Text? canGetNum;
    public Image? rewardIcon;
    public int ItemIndex;
    public float nextAdRemainSeconds;
    public SceneObject? videoBtn;
    public Text? priceNum;

    /// <summary>In gems, by the shard's quality: blue, purple, orange.</summary>
    public int[] symbolPrices = [];
    public LanguageLocal? ingredientLan;

    /// <summary>Of a head start, in coins or gems.</summary>
    public int curItemPrice;
    public Text? hasNum;
    public bool hasInit;
    public IngredientType curIngredientType = IngredientType.None;
    public SymbolType curSymbolType = SymbolType.None;
    public int curSymbolPrice;

    protected override void Start()
    {
        UpdateAnimState(0);
        Enabled = ItemIndex == FreeGems;                // only its clock runs
    }

    protected override void Update()
    {
        nextAdRemainSeconds = toNextSeconds - (LocalDB.GetCurTimeSeconds() - LocalDB.GetFreeGemAdStartTime());
        bool isWaiting = nextAdRemainSeconds >= 0;
        toNextTime?.Object.Parent!.Show(isWaiting);
        videoBtn?.Show(!isWaiting);
        if (isWaiting && toNextTime != null) CountdownLabel.Write(toNextTime, nextAdRemainSeconds);
    }

    // ---- its picture turns when it is tapped

    public void OnClick()
    {
        UpdateAnimState(curAnimState + 1);
        hasInit |= curAnimState % 2 == 1;
    }

    public void UpdateAnimState(int state)
    {
        curAnimState = state;
        anim?.SetInteger("State", state % 2);
    }

    // ---- what it says

    public void refreshAllBtn()
    {
        if (IsNewDay) BeginDay();
        switch (ItemIndex)
        {
            case FreeGems: ShowLeft(gemVideos); break;
            case FreeCoins: ShowLeft(coinVideos); break;
            case Shards:
                RefreshSymbolItem();
                ShowLeft(shardsBought);
                break;
            case Sprint: ResetSprintItem(); break;
            case Multiple: ResetMultipleItem(); break;
            case CoinToBag: ResetCoinToBagItem(); break;
        }
        shopscreen.UpdateFreevideoShow();
    }

    void BeginDay()
    {
        day.Value = Time.UtcDate.DayOfYear;
        gemVideos.Value = coinVideos.Value = shardsBought.Value = 0;
        (curIngredientType, curSymbolType) = (IngredientType.None, SymbolType.None);
        ResetCurSymbolType();
    }

    void ShowLeft(int taken) => canGetNum?.SetNumber(Math.Max(0, canGetAllNum - taken));

    public void ResetSprintItem() => hasNum?.SetNumber(LocalDB.GetHeadSprintCount());
    public void ResetMultipleItem() => hasNum?.SetNumber(LocalDB.GetHeadMultipleCount());
    public void ResetCoinToBagItem() => hasNum?.SetNumber(LocalDB.GetCoinToBagCount());

    public void ResetCurSymbolType() => shardOfDay.Value = Rng.Range(0, GlobalData.Instance.GetCanGetSymbolList().Count);

    /// <summary>Who has not come far enough for any shard doesn't see it.</summary>
    public void RefreshSymbolItem()
    {
        var shards = GlobalData.Instance.GetCanGetSymbolList();
        Object.Active = shards.Count > 0;
        if (shards.Count == 0) return;
        var shard = shards[Math.Clamp(shardOfDay, 0, shards.Count - 1)];
        curSymbolType = shard.type;
        ingredientLan?.ReplaceText(ingredientLan.languageKey = shard.LanguageKey_Title, "");
        if (rewardIcon != null) rewardIcon.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(shard.type);
        if (shard.Qualitytype is SymbolQuality.blue or SymbolQuality.purple or SymbolQuality.orange)
            curSymbolPrice = symbolPrices[shard.Qualitytype - SymbolQuality.blue];
        priceNum?.SetNumber(curSymbolPrice);
    }

    public void RefreshIngredientItem() { }
    public void ResetCurIngredientType() { }
}
