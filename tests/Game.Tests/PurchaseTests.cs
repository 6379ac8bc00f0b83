/*
 * Drives the shop and its billing inside a simulated game, and compares the balances kept by
 * PlayerInfo and LocalDB before and after. Each test creates its own GameWorld first, because the
 * game's state is reached through static singletons, and moves on by stepping or running that
 * world. Purchases start from a button or from DoBilling, end with a tap on one of the store's
 * buttons, and reach the player when ClaimAll has confirmed the reward tips. The last test buys
 * nothing and checks the discounts in the shop prefab against the prices of single goods.
 */
namespace LarderLane.Tests;

/// <summary>What is paid for with real money arrives, once, whatever happens in between.</summary>
public sealed class PurchaseTests
{
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// Between two writes nothing changes on the disk, so a copy of the folder after each of them is what a program leaves behind that
    /// is killed at any moment from the payment to the claimed reward.
    /// </summary>
    [Theory]
    [InlineData(XGlobal.XReadOnly.BuyGem480, "480 gems")]
    [InlineData(XGlobal.XReadOnly.BuyCoin44000, "44000 coins")]
    [InlineData(XGlobal.XReadOnly.BuyBuildFood, "60 gems, 8000 coins, 20 bricks")]
    [InlineData(XGlobal.XReadOnly.BuyNewTamsyChar, "a look")]
    [InlineData(XGlobal.XReadOnly.CampaignRole, "120 gems, 8000 coins")]
    public void A_purchase_survives_a_kill_at_any_moment(int billingId, string goods)
    {
        // Holds one numbered subfolder for each copy, 0 being the state before the payment.
        string root = Directory.CreateTempSubdirectory("larder-lane-test-").FullName;
        int moments = 0;
        using (var game = GameWorld.InMenu())
        {
            TutorialStep.Free.Begin();
            game.Until(static () => LocalDB.getCampaignData);
            Player.SaveWithStore();
            // Taken by hand, before the hook on DataFiles is set. Copy 0 becomes the baseline that
            // the later copies are measured against.
            Keep();                                                         // nobody has paid yet
            // A campaign offer is bought through its own Buy, the other ids go straight to
            // DoBilling. Both end in the same store window.
            if (CampaignOffer.Of(billingId) is { } offer) offer.Buy();
            else XGlobal.instance.DoBilling(billingId);
            game.Step(2);
            // Set only now, when the store is already open. A write made while it opened would
            // come before the payment, and a copy of it could not hold the goods that the loop
            // below demands from copy 1 on.
            DataFiles.Written = Keep;
            game.Tap("StoreBuy");
            ClaimAll(game);
            game.Run(1);

            // The number serves as folder name and as count, so after the last call moments is the
            // number of copies. Only files directly in the game's folder are copied.
            void Keep()
            {
                string copy = Directory.CreateDirectory(Path.Combine(root, moments++.ToString())).FullName;
                foreach (string file in Directory.GetFiles(game.Folder)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
            }
        }
        // Copy 0 counts too, so more than 3 means at least three writes after the payment. Without
        // this check the loop below could pass with hardly anything to compare.
        Assert.True(moments > 3, "Nothing was written between the payment and its goods.");
        (int Gems, int Coins, int Bricks, int Looks) before = default;
        // Every copy is started as a game of its own, and what is still owed there is claimed. The
        // totals must be the same whether the kill came before or after the reward was booked.
        for (int i = 0; i < moments; i++)
        {
            using var game = GameWorld.InMenu(Path.Combine(root, i.ToString()));
            ClaimAll(game);
            // Copy 1 is the earliest moment after the payment. Claiming once more after a restart
            // shows whether a reward that was already handed out is kept as still owed.
            if (i == 1)
            {
                game.Restart();                                             // a further start brings nothing more
                game.Until(static () => LoadScene.finished && Game.Instance is { IsInTopMenu.Value: true });
                ClaimAll(game);
            }
            // The look is turned into 0 or 1 so that it can be subtracted like the other balances.
            var now = (Player.amountOfKeys, Player.amountOfCoins, LocalDB.GetBuildIngredientCount(),
                Player.IsThemeUnlockedForCharacter(CharacterType.Tamsy, 6) ? 1 : 0);
            // The copy's number is part of both tuples only so that a failure tells at which
            // moment the goods went wrong.
            if (i == 0) before = now;
            else Assert.Equal((i, goods),
                (i, Tell(now.Item1 - before.Gems, now.Item2 - before.Coins, now.Item3 - before.Bricks, now.Item4 - before.Looks)));
        }
        // Reached only when every copy has passed; a failed assertion leaves the folders behind
        // for inspection.
        Directory.Delete(root, true);

        // Leaves out what did not change, so 60, 8000, 20 and 0 become "60 gems, 8000 coins, 20
        // bricks". Goods that should not have come appear in the text and break the comparison.
        static string Tell(int gems, int coins, int bricks, int looks) => string.Join(", ", new[]
        {
            gems != 0 ? gems + " gems" : "", coins != 0 ? coins + " coins" : "", bricks != 0 ? bricks + " bricks" : "", looks != 0 ? "a look" : ""
        }.Where(static part => part != ""));
    }

    /// <summary>Behind its tab, as a popup over the menu, and as the small shop in a run.</summary>
    [Theory]
    [InlineData("tab")]
    [InlineData("popup")]
    [InlineData("run")]
    public void Every_pack_brings_what_it_says_wherever_it_is_sold(string place)
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        var screens = UIScreenController.Instance!;
        // The small shop is a popup, so the run's own screen has to lie beneath it.
        if (place == "run") screens.PushScreen(nameof(UITypeName.IngameUI));
        if (place == "tab") screens.PushScreen(nameof(UITypeName.ShopPopup));
        else screens.PushPopup(place == "run" ? nameof(UITypeName.SaveMeShop) : nameof(UITypeName.ShopPopup));
        game.Run(0.5f);
        var shelves = (MoneyShop)screens.GetScreenFromCache(place == "run" ? nameof(UITypeName.SaveMeShop) : nameof(UITypeName.ShopPopup))!;
        foreach (var pack in MoneyPack.All)
        {
            int before = Held(pack);
            // The order matters: the check at the head of the loop runs before each attempt, so it
            // sees the balance after the cancelled and after the failed payment. Only the purchase
            // at the end may change it.
            foreach (string end in (string[])["StoreCancel", "StoreFail", "StoreBuy"])
            {
                Assert.Equal(before, Held(pack));
                shelves.Object.FindDeep("Pay" + pack.BillingId)!.Get<Button>()!.Clicked!();
                game.Step(2);
                game.Tap(end);
            }
            Assert.Equal(before + pack.Amount, Held(pack));
        }
        // Only the full shop notes that something was paid; the pattern is also false when there
        // is no ShopScreen at all.
        Assert.Equal(place != "run", ShopScreen.instance is { inshophavepay: true });

        // Gems are counted in amountOfKeys.
        static int Held(MoneyPack pack) => pack.Money == fly_type.Gem ? Player.amountOfKeys : Player.amountOfCoins;
    }

    [Fact]
    public void The_small_things_of_the_day_cost_what_they_say_and_come_back_tomorrow()
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        OpenShop();
        var shop = ShopScreen.instance!;
        var shards = shop.cardItemList[UICardItem.Shards];
        int price = shards.curSymbolPrice;

        (Player.amountOfKeys, Player.amountOfCoins) = (price - 1, 400);
        // One gem short: the popup opens and nothing is taken. Its text ends with the missing
        // amount, price - (price - 1) = 1.
        shards.OnClickBuySymbol();
        Assert.Equal((price - 1, nameof(UITypeName.NotEnoughCoinKeyPopup)),
            (Player.amountOfKeys, UIScreenController.Instance!.GetCurrentPopupName()));
        Assert.EndsWith(" 1", NotEnoughMoneyPopUp.instance!.lackGemTxt!.Value);
        NotEnoughMoneyPopUp.instance.OnClickClose();

        // Now exactly the price. The shards take all the gems and the sprint takes all 400 coins,
        // so both balances must end at 0.
        Player.amountOfKeys = price;
        int had = LocalDB.GetSymbolCount(shards.curSymbolType);
        shards.OnClickBuySymbol();
        shop.cardItemList[UICardItem.Sprint].OnClickBuySprint();
        ClaimAll(game);
        game.Run(1.5f);
        Assert.Equal((0, 0, had + 5, 1),
            (Player.amountOfKeys, Player.amountOfCoins, LocalDB.GetSymbolCount(shards.curSymbolType), LocalDB.GetHeadSprintCount()));
        // One of the day's five purchases is used up, which leaves 4.
        Assert.Equal(("4", "1"), (shards.canGetNum!.Value, shop.cardItemList[UICardItem.Sprint].hasNum!.Value));

        var gems = shop.cardItemList[UICardItem.FreeGems];
        gems.OnClickVideoBuyGem();
        game.Run(VideoStandIn.Seconds + 0.5f);
        game.Tap("CloseVideo");
        ClaimAll(game);
        // The balance was 0, so both gems come from the video. The button stays hidden during a
        // wait of about five minutes; the prefix "00:04:5" accepts 04:50 to 04:59 and so leaves
        // room for the seconds spent claiming.
        Assert.Equal((2, "4", false), (Player.amountOfKeys, gems.canGetNum!.Value, gems.videoBtn!.Active));
        Assert.StartsWith("00:04:5", gems.toNextTime!.Value);

        Time.SetDate(Time.Date.AddDays(1));
        // The shop is opened again after the change of date, and the counters are read from that
        // opening.
        OpenShop();
        Assert.Equal(("5", "5", true), (gems.canGetNum.Value, shards.canGetNum.Value, gems.videoBtn.Active));

        void OpenShop()
        {
            UIScreenController.Instance!.PushScreen(nameof(UITypeName.ShopPopup));
            game.Run(0.5f);
        }
    }

    /// <summary>Who wants gems or coins lands before them; who has bought leaves in peace.</summary>
    [Fact]
    public void The_shop_opens_where_something_is_missing()
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        game.Object("Gems").GetInChildren<OpenShop>()!.OnOpenShop();
        game.Run(2);
        var shop = ShopScreen.instance!;
        Assert.Equal((nameof(UITypeName.ShopPopup), 1, true),
            (UIScreenController.Instance!.TopScreenName, shop.Tabs.Chosen, ShopScreen.inshopbyself));
        // Measured before the coins are asked for, because the second opening may move the panels.
        float top = Edge(shop.gemPanel);
        game.Object("Coins").GetInChildren<OpenShop>()!.OnOpenShop();
        game.Run(1);
        Assert.Equal((2, true), (shop.Tabs.Chosen, shop.inshopIscoin));
        // The gem panel began at the upper edge of the area that holds the content, with one unit
        // of tolerance.
        Assert.Equal(Edge(shop.shopallcontent.Object.Parent!), top, 1f);

        static float Edge(SceneObject panel) => panel.Position.Y + ((RectTransform)panel.Transform).Height / 4;
    }

    /// <summary>Who leaves the shop gets one offer at most, and none after buying something or when he is not in the menu.</summary>
    [Theory]
    [InlineData(true, 0, false, "LimitOfferPopup")]
    [InlineData(true, 6, false, "LimitOfferPopup")]
    [InlineData(true, 7, false, "")]
    [InlineData(true, 0, true, "")]
    [InlineData(false, 0, false, "")]
    public void Leaving_the_shop_may_bring_an_offer(bool fromMenu, int shown, bool hasBought, string offer)
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        // The count is stored before the shop is left: with 6 offers shown another one still
        // comes, with 7 none does.
        Storage.SetInt("LimitOfferShowNum", shown);
        // OnShop is the way in from the menu; pushing the popup directly stands for a shop opened
        // elsewhere, which brings no offer.
        if (fromMenu) MainScreen.instance!.OnShop();
        else UIScreenController.Instance!.PushPopup(nameof(UITypeName.ShopPopup));
        game.Run(0.5f);
        if (hasBought)
        {
            XGlobal.instance.DoBilling(1);
            game.Step(2);
            game.Tap("StoreBuy");
        }
        ShopScreen.instance!.OnClose();
        Assert.Equal(offer, UIScreenController.Instance!.GetCurrentPopupName());
        Assert.False(TipManager.instance!.closeShopVideoTip!.IsShown);
    }

    [Fact]
    public void Who_has_a_limited_pack_and_closed_enough_offers_gets_a_video_when_he_leaves_the_shop()
    {
        // Written before the game starts, so that the remote values are there when it first reads
        // its settings.
        using var game = GameWorld.InMenu(prepare: static () => DataFiles.WriteAtomically("settings.json", """
            { "remote": { "CloseShopSale_Enable": "-1,3,90", "CloseShop_B2V_Enable": "1" } }
            """));
        TutorialStep.Free.Begin();
        LocalDB.SetTimescloseSaleandlimitSaleToday();
        // The result is reported directly, without a store window, to make him an owner of the
        // limited pack.
        XGlobal.OnPaymentResult(PaymentResult.Success, XGlobal.XReadOnly.BuyGiftsLimit_Novice);
        ClaimAll(game);
        // Read after claiming, so that the pack's own goods do not count towards the 1000 coins of
        // the video.
        int coins = Player.amountOfCoins;
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.ShopPopup));
        // Says that he came for coins, which makes the tip offer coins.
        MsgFacade.sendMsg(MsgType.Inshopbyself, InShopType.SelfinCoin);
        game.Run(0.5f);
        ShopScreen.instance!.OnClose();
        var tip = TipManager.instance!.closeShopVideoTip!;
        Assert.True(tip is { IsShown: true, IsCoin: true });
        tip.OnClick();
        game.Run(VideoStandIn.Seconds + 0.5f);
        game.Tap("CloseVideo");
        ClaimAll(game);
        Assert.Equal(coins + 1000, Player.amountOfCoins);
    }

    /// <summary>An offer's old price is at most what its goods cost one by one; bricks, which nobody sells, count nothing.</summary>
    [Fact]
    public void No_offer_promises_more_than_it_saves()
    {
        using var game = GameWorld.InMenu();
        var shop = Resources.Load<SceneObject>("UIPrefab/Popups/ShopPopup")!;
        BillingBtnitem[] offers = [.. shop.GetAllInChildren<BillingBtnitem>().Where(static item => item.discount != 0)];
        // Guards the loop: if the prefab lost its discounts, there would be nothing to check and
        // the test would pass.
        Assert.Equal(8, offers.Length);
        foreach (var offer in offers)
        {
            var prices = GiftPack.Of(offer.BillingID)!.Gifts.Select(PriceOfOne).ToArray();
            // Coins and gems are added up over all gifts before they are priced, so the pack used
            // for comparison fits the whole amount and not a single gift.
            double worth = PriceOf(fly_type.Coin, prices.Sum(static price => price.Coins))
                + PriceOf(fly_type.Gem, prices.Sum(static price => price.Gems));
            double price = LocalDB.GetPriceByBillingId(offer.BillingID);
            // Price divided by discount is the old price. At a price of 6 and a discount of 0.5 it
            // is 12, which must be at least 7.2 and at most what the goods are worth.
            Assert.InRange(price / offer.discount, price * 1.2, worth);
        }

        (int Coins, int Gems) PriceOfOne(Card card) => card.type switch
        {
            CardType.Coin => (card.rewardNum, 0),
            CardType.Gem => (0, card.rewardNum),
            CardType.CardBag when GlobalData.Instance.GetCardBag(card.cardbagtype) is { } bag =>
                bag.buyOnePriceType == PriceType.gems ? (0, bag.buyOnePriceNum * card.rewardNum) : (bag.buyOnePriceNum * card.rewardNum, 0),
            CardType.HeadSprint => (Item(UICardItem.Sprint).curItemPrice * card.rewardNum, 0),
            CardType.HeadMultiple => (Item(UICardItem.Multiple).curItemPrice * card.rewardNum, 0),
            CardType.HeadCoinToBag => (0, Item(UICardItem.CoinToBag).curItemPrice * card.rewardNum),
            _ => default,
        };

        UICardItem Item(int index) => shop.GetAllInChildren<UICardItem>().Single(item => item.ItemIndex == index);

        static double PriceOf(fly_type money, int amount)
        {
            // Uses the rate of the last pack that is not larger than the amount, which relies on
            // packs being listed from small to large. With packs of 100 and 500, an amount of 450
            // is priced at the rate of the 100, and so is 50, through the fallback to the first
            // pack.
            var packs = MoneyPack.All.Where(pack => pack.Money == money).ToArray();
            var pack = packs.LastOrDefault(pack => pack.Amount <= amount) ?? packs[0];
            return amount * LocalDB.GetPriceByBillingId(pack.BillingId) / pack.Amount;
        }
    }

    /// <summary>
    /// Waits 0.3 seconds for a first tip, then claims and waits 0.6 seconds for the next until none
    /// is shown. Several rewards in a row are all taken, and with none waiting it simply returns.
    /// </summary>
    static void ClaimAll(GameWorld game)
    {
        for (game.Run(0.3f); TipManager.instance?.claimRewardTip is { IsShown: true } tip; game.Run(0.6f)) tip.OnClaimReward();
    }
}
