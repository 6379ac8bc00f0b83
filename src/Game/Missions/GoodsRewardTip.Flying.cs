namespace LarderLane;

// What happens at a claim: icons fly, the goods are granted, and bags lead on to where they are opened.
partial class GoodsRewardTip
{
    static UIScreenController? Screens => UIScreenController.Instance;

    void ClaimReward(RewardGoodsData reward, bool doubled)
    {
        var goods = reward.goodsDataList;
        var flights = new List<(fly_type Icon, Vector3 Target)>();
        if (Screens?.GetCurrentPopupName() != nameof(UITypeName.BattlePassPopUp) || reward.IsGrantedAlready)
            for (int i = 0; i < goods.Count; i++)
                if (FlightOf(goods[i], reward.isLevel || reward.isLackIngredient && i == 0, reward.isLackIngredient) is { } flight)
                    flights.Add(flight);
        CoinsAnimation.PlayAll(flights, Transform.Position, CompletionOf(reward, doubled), () => reward.landed?.Invoke());
    }

    // ---- completions

    Action CompletionOf(RewardGoodsData reward, bool doubled)
    {
        bool holdsBag = reward.goodsDataList.Exists(static line => line.goodsType == GoodsType.CardBag);
        if (reward.isLevel) return () => CompleteLevel(holdsBag);
        if (reward.isLackIngredient) return () =>
        {
            Screens?.RefreshTopUICoinGemNum();
            if (holdsBag) Game.OpenHeldBags();
        };
        bool endsWithBag = reward.goodsDataList is [.., { goodsType: GoodsType.CardBag }];
        return () =>
        {
            Grant(reward, doubled);
            if (endsWithBag) Game.OpenHeldBags();
        };
    }

    static void CompleteLevel(bool holdsBag)
    {
        if (Game.Instance is { isUnlockToLevelInfo: true })
        {
            TipManager.CloseTip(TipMode.LevelInfo);
            if (TipManager.instance?.levelInfoTip is { isUnlockNewScrern: true })
                MainButtomButtonCtrl.instance?.OnClickButtonByIndex(MainButtomButtonCtrl.Menu);
        }
        if (!holdsBag) return;
        TipManager.CloseTip(TipMode.LevelInfo);                         // the road would lie over the bag
        Game.OpenHeldBags();
    }

    // ---- flights

    /// <summary>The icon of a line and where it flies; none for what has no icon.</summary>
    (fly_type, Vector3)? FlightOf(GoodsData line, bool toLevelRoad, bool isIngredient)
    {
        bool isHeadStart = line.goodsType is GoodsType.HeadSprint or GoodsType.HeadMultiple or GoodsType.HeadCointoBag;
        if (line.goodsType == GoodsType.CardBag || isHeadStart && !toLevelRoad) return null;
        var icon = line.goodsType == GoodsType.Exp ? fly_type.Exp : XGlobal.ConvertEnumType<fly_type>(line.goodsId.ToString());
        if (toLevelRoad)
            return (icon, isIngredient && line.goodsType != GoodsType.Exp ? Bag : levelRewarFlyTrans?.Position ?? default);
        return line.goodsType switch
        {
            GoodsType.Exp =>
                (icon, Screens?.TopScreenName == nameof(UITypeName.FrontUI) ? MainScreen.instance?.levelHelper?.Transform.Position ?? default
                    : CoinCounter),
            GoodsType.Money => (icon, line.goodsId == GoodsId.Gem ? GemCounter : CoinCounter),
            GoodsType.BoxKey => (icon, GemCounter),
            GoodsType.Ingredient => (icon, Bag),
            GoodsType.BuildIngredient => (icon, Tab(MainButtomButtonCtrl.Map)),
            GoodsType.Symbol => (icon, Screens?.TopScreenName switch
            {
                nameof(UITypeName.DinnerScreen) => Bag,
                nameof(UITypeName.CharacterScreen) => default,
                _ => Tab(MainButtomButtonCtrl.Characters),
            }),
            _ => (icon, default),
        };
    }

    static ShopScreen? Shop => Screens?.GetCurrentPopupName() == nameof(UITypeName.ShopPopup) ? ShopScreen.instance : null;
    static Vector3 CoinCounter => (Shop?.coinFlyPos ?? Screens?.GetTopUICoinTxt()?.Transform)?.Position ?? default;
    static Vector3 GemCounter => (Shop?.gemFlyPos ?? Screens?.GetTopUIGemTxt()?.Transform)?.Position ?? default;

    /// <summary>The tab that leads to where the goods are used.</summary>
    static Vector3 Tab(int tab) => MainButtomButtonCtrl.instance?.btnAnis.ElementAtOrDefault(tab)?.Transform.Position ?? default;

    /// <summary>Ingredients go into the bag on the dinner table, or to the tab behind which it is.</summary>
    static Vector3 Bag =>
        Screens?.TopScreenName == nameof(UITypeName.DinnerScreen) && DinnerScreen.instace?.BagPostion is { } bag ? bag.Position
        : Tab(MainButtomButtonCtrl.Map);
}
