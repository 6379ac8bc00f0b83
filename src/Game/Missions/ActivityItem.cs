/*
 * Shows one offer of the running event and carries out its exchange. SetActivityItemInfo must come
 * first: it keeps the kind, price and goods that the click later relies on. OnClickCollectionBuy
 * takes the collected items, hands over a look through Unlocking or anything else through Claim,
 * and then lets the ActivityScreen refresh its number and its offers.
 */
namespace LarderLane;

/// <summary>One thing that an event gives for what was collected. A look is sold once, everything else as often as the player likes.</summary>
public sealed class ActivityItem : Component
{
    /// <summary>The goods that stand for a whole look; any others with a picture of somebody are cards.</summary>
    static readonly int[] looks = [37, 38, 39, 44, 45];

    public Image rewardImage = null!, itemBg = null!, button = null!, collectionIcon = null!;
    public Text rewardNum = null!, collectionPrice = null!, nameLocal = null!;

    /// <summary>Marks what the player can have now.</summary>
    public SceneObject itemTip = null!;

    /// <summary>Only where a look is offered.</summary>
    public EnoughCards? enoughCards;

    public int curCollectionId, curCollectionPrice;
    public GoodsData curItemGoodData = new();

    /// <summary>
    /// Null for goods that are no look; this decides how the offer is drawn and how it is handed
    /// over.
    /// </summary>
    CharacterSymbolData? _look;

    static ActivityScreen Screen => ActivityScreen.instance!;

    /// <summary>The look behind a reward number, if it is one.</summary>
    public static CharacterSymbolData? LookOf(int goodId) => !looks.Contains(goodId) ? null
        : XGlobal.GetCharacterTypeThemIndexBySymbolType(
            GlobalData.Instance.ConverGoodIdToSymbolType(GlobalData.Instance.GetGoodsDataById(goodId, 1).goodsId));

    /// <summary>Whether it can still be offered.</summary>
    public static bool CheckThisItem(int goodId) =>
        LookOf(goodId) is not { } look || !PlayerInfo.Instance.IsThemeUnlockedForCharacter(look.characterType, look.characterThemIndex);

    public void SetActivityItemInfo(CollectionManage.Good good, int kind)
    {
        Object.Active = CheckThisItem(good.id);
        // For a look the player already has, the cell is hidden and its fields keep their former
        // values.
        if (!Object.Active) return;
        _look = LookOf(good.id);
        curCollectionId = kind;
        curCollectionPrice = Screen.GetGoodCollectionPrice(good.id);
        curItemGoodData = GlobalData.Instance.GetGoodsDataById(good.id, good.number);

        rewardImage.Sprite = _look == null ? GlobalData.Instance.GetRewardSpriteById(good.id.ToString()) : null;
        itemBg.Sprite = Skins.Wells[GoodsCell.ToneOf(curItemGoodData)];
        rewardNum.SetNumber(good.number, "x");
        // A single piece needs no number.
        rewardNum.Object.Active = good.number > 1;
        nameLocal.Value = _look != null ? GlobalData.Instance.GetNickName(_look.characterType, _look.characterThemIndex) ?? ""
            : LanguageLocal.TextOf(Screen.GetGoodCollectionLanguageKey(good.id) ?? "");
        collectionIcon.Sprite = CollectionKind.All[kind].Icon;
        collectionPrice.SetNumber(curCollectionPrice);
        if (_look != null) enoughCards?.Show(_look.characterType, _look.characterThemIndex);
        itemTip.Active = CanPay;
        button.Sprite = CanPay ? Skins.GreenButton : Skins.GreyButton;
    }

    /// <summary>
    /// Looked up by the current kind at each use, so a change through Value goes straight to the
    /// stored count.
    /// </summary>
    Stored<int> Held => LocalDB.CollectionItems[curCollectionId];
    bool CanPay => Held.Value >= curCollectionPrice;

    public void OnClickCollectionBuy()
    {
        // The grey button is only another picture and the click still arrives, so the price is
        // checked here again.
        if (!CanPay)
        {
            Screen.ShowNotEnoughTip();
            return;
        }
        // The check above keeps this from going below zero: 25 held at a price of 20 leaves 5, and
        // exactly 20 leaves 0.
        Held.Value -= curCollectionPrice;
        if (_look != null)
        {
            Unlocking.Grant(_look.characterType, _look.characterThemIndex);
            Unlocking.Celebrate(_look.characterType, _look.characterThemIndex);
            // An open wardrobe is set to the new look; a closed one is left alone.
            if (CharacterScreen.instance is { isActive: true } wardrobe) wardrobe.InitCharacter(_look.characterType, _look.characterThemIndex);
        }
        else
        {
            Claim(curItemGoodData);
            NexoCloud.Instance.Statistics("Click_Exchange", 1);
        }
        Screen.UpdateTopNum();
        // Paying may leave too little for other offers of the same kind, and a look just bought
        // has to disappear.
        Screen.RefreshActivityItemInfo();
    }

    void Claim(GoodsData goods)
    {
        int amount = goods.goodsNum;
        // The order matters for money: gems are matched first, and money with any other id is
        // treated as coins.
        switch (goods.goodsType, goods.goodsId)
        {
            case (GoodsType.Money, GoodsId.Gem):
                Report("Click_Gem", "GemGet_Limit");
                Fly(fly_type.Gem, Screen.GemAmout);
                break;
            case (GoodsType.Money, _):
                Report("Click_Coin", "CoinGet_Limit");
                Fly(fly_type.Coin, Screen.coinAmount);
                break;
            case (GoodsType.Symbol, _):
                Report("Click_Chip");
                Grant();
                break;
            case (GoodsType.CardBox, _):
                // Any box other than the epic one is counted under the second name.
                Report(goods.goodsId == GoodsId.EpicBox ? "Click_Epic" : "Click_Legend");
                Grant();
                break;
            default:
                Grant();
                break;
        }

        void Report(params ReadOnlySpan<string> names)
        {
            // Adds the number of pieces, not of purchases: one offer of 50 gems reports 50 under
            // both of its names.
            foreach (string name in names) NexoCloud.Instance.Statistics(name, amount);
        }

        // It is the player's at once, and only its icons take their time.
        void Fly(fly_type icon, Text? counter)
        {
            XGlobal.instance.ClaimGoodsReward([goods]);
            // If the screen has no counter for this money, the icons fly to the collected amount
            // instead, which must then carry a Text.
            CoinsAnimation.Play(icon, rewardImage.Object.Position, (counter ?? Screen.collectionAmount.Get<Text>()!).Object.Position,
                backUpdateNum: Purse.Await(goods));
        }

        // No icons fly here, so a message updates the numbers, where Fly leaves that to
        // Purse.Await.
        void Grant()
        {
            XGlobal.instance.ClaimGoodsReward([goods]);
            MsgFacade.sendMsg(MsgType.UpdateNums);
        }
    }
}
