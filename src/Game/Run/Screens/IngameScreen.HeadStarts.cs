namespace LarderLane;

// Once a run, for a few seconds: a flight to begin with, a higher multiplier, and coins that come in bags.
partial class IngameScreen
{
    const int CoinPrice = 600, GemPrice = 5, TamsysNumber = 2;
    const float SecondsUntilOffered = 4, SecondsUntilOfferedToTamsy = 8;

    public SceneObject sprintButton = null!, multipleButton = null!, coinToBagButton = null!;
    public Text sprintNum = null!, multipleNum = null!, coinToBagNum = null!;
    public SceneObject sprintBuy = null!, multipleBuy = null!, coinToBagBuy = null!;

    /// <summary>A hand on each button, shown once per installation.</summary>
    public SceneObject sprintAni = null!, multipleAni = null!, coinToBagAni = null!;
    public float buttonShowTime = 5;

    /// <summary>The offer has been made in this run. Every start button clears it.</summary>
    public bool initPower;

    void BeginHeadStarts()
    {
        initPower = true;
        HideHeadStarts();
        StartRoutine(OfferHeadStarts());
    }

    void HideHeadStarts() => sprintButton.Active = multipleButton.Active = coinToBagButton.Active = false;

    IEnumerator OfferHeadStarts()
    {
        yield return Wait.Seconds(playerinfo.currentCharacter == TamsysNumber ? SecondsUntilOfferedToTamsy : SecondsUntilOffered);
        while (SlideinPowerupHelper.instance is { IsShown: true } || game is { IsInFlypackMode: true }) yield return null;      // one offer at a time
        bool hinted = Offer(sprintButton, sprintNum, sprintBuy, sprintAni, "sprintAni", LocalDB.GetHeadSprintCount(),
            playerinfo.amountOfCoins > CoinPrice, true);
        Offer(multipleButton, multipleNum, multipleBuy, multipleAni, "multipleAni", LocalDB.GetHeadMultipleCount(),
            playerinfo.amountOfCoins > CoinPrice, !hinted);
        Offer(coinToBagButton, coinToBagNum, coinToBagBuy, coinToBagAni, "coinToBagAni", LocalDB.GetCoinToBagCount(),
            playerinfo.amountOfKeys >= GemPrice, true);
        yield return Wait.Seconds(buttonShowTime);
        HideHeadStarts();
    }

    /// <summary>True when the button's hint shows with it.</summary>
    static bool Offer(SceneObject button, Text number, SceneObject price, SceneObject hint, string hintKey, int stock, bool canBuy, bool mayHint)
    {
        button.Active = stock > 0 || canBuy;
        number.SetNumber(stock, "x");
        number.Object.Active = stock > 0;
        price.Active = stock <= 0;
        bool hints = hint.Active = mayHint && button.Active && PlayerPrefsSelfSelf.GetInt(hintKey) == 0;
        if (hints) PlayerPrefsSelfSelf.SetInt(hintKey, 1);
        return hints;
    }

    public void OnClickUseSprint()
    {
        if (game is not { CanHeadStart: true }) return;
        sprintButton.Active = false;
        if (!PayWithCoins(LocalDB.GetHeadSprintCount(), LocalDB.UpdateHeadSprintCount)) return;
        taskman.PlayerDidThis(MissionType.Jetpack);
        game.Megaheadstart();
    }

    public void OnClickUseMultiple()
    {
        multipleButton.Active = false;
        if (game is { isDead: false } && PayWithCoins(LocalDB.GetHeadMultipleCount(), LocalDB.UpdateHeadMultipleCount))
            gameStats.scoreBoosterActivated = true;
    }

    public void OnClickUseCoinToBag()
    {
        coinToBagButton.Active = false;
        if (game is not { isDead: false }) return;
        if (LocalDB.GetCoinToBagCount() > 0) LocalDB.UpdateCoinToBagCount(-1);
        else if (playerinfo.amountOfKeys >= GemPrice)
        {
            XGlobal.SpendGems(GemPrice);
            NexoCloud.Instance.RecordPoint("GemCost_CoinBox", GemPrice);
        }
        else return;
        CoinPool.CanChangeToCoinBag = true;
    }

    /// <summary>Takes one from the stock, or its price. The first purchase may have used up the coins for the second.</summary>
    bool PayWithCoins(int stock, Action<int> changeStock)
    {
        if (stock > 0) changeStock(-1);
        else if (playerinfo.amountOfCoins >= CoinPrice) XGlobal.SpendCoins(CoinPrice);
        else return false;
        return true;
    }
}
