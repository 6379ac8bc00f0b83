/*
 * Checks the books of the game: levels from experience, goods handed out, purchases, waiting
 * prizes, daily presents and what survives a sudden end. The tests call the game's own managers
 * and then read the balances from PlayerInfo and LocalDB. Most need only an empty world without an
 * interface; where saving and restarting matter, the menu is started instead. Purchases report
 * back through two callbacks, so the tests count successes and refusals beside the balances.
 */
namespace LarderLane.Tests;

/// <summary>What the player earns, spends and levels, from the outside.</summary>
public sealed class EconomyTests
{
    static PlayerInfo Player => PlayerInfo.Instance;

    [Fact]
    public void Levels_follow_the_curve()
    {
        using var game = GameWorld.Empty();
        var hub = XGlobal.instance;
        // The pairs sit on both sides of the thresholds: 2 is still level 1 and 3 is level 2, 14
        // is level 2 and 15 level 3. CalcLevelByExp returns one more than the level, hence the
        // subtraction.
        foreach (var (exp, level) in new[]
        {
            (0, 1), (2, 1), (3, 2), (14, 2), (15, 3), (182, 9), (183, 10), (243, 11), (hub.CalcExpAllLevl(100) - 1, 99),
            (hub.CalcExpAllLevl(100), 100)
        })
            Assert.Equal(level, hub.CalcLevelByExp(exp) - 1);
        // The older curve is flatter: 11 points gave level 3 there but give level 2 here.
        Assert.Equal((3, 2), (hub.CalcOlderLevelByExp(11) - 1, hub.CalcLevelByExp(11) - 1));
        // Level 2 runs from 3 to 15, so 9 is six of twelve points, one half.
        LocalDB.UpdateCharacterExp(9);
        Assert.Equal(0.5f, hub.GetPlayerCurLevelUpPercent());
    }

    /// <summary>Each line: what is handed out, whether doubled, and where it must have arrived.</summary>
    [Fact]
    public void Goods_arrive_where_they_belong()
    {
        using var game = GameWorld.Empty();
        (GoodsType Type, GoodsId Id, int Amount, bool Double, Func<int> Held, int Expected)[] cases =
        [
            (GoodsType.Money, GoodsId.Coin, 100, true, () => Player.amountOfCoins, 200),
            (GoodsType.Money, GoodsId.Gem, -50, false, () => Player.amountOfKeys, 0),
            (GoodsType.Exp, GoodsId.FirstNone, 100, true, LocalDB.GetCharacterExp, 100),
            (GoodsType.CardBag, GoodsId.CardBag3, 2, true, () => LocalDB.GetCardBagCount(CardBagType.CardBag3, true), 4),
            (GoodsType.Ingredient, GoodsId.Meat, 3, true, () => LocalDB.GetIngredientCount(IngredientType.Meat), 6),
            (GoodsType.Symbol, GoodsId.Q_shengdan, 5, true, () => LocalDB.GetSymbolCount(SymbolType.Q_shengdan), 5),
            (GoodsType.BoxKey, GoodsId.LegendBoxKey, 1, false, () => Storage.GetInt("LegendBoxKeyNum"), 1),
            (GoodsType.BuildIngredient, GoodsId.BuildIngredient, 7, false, LocalDB.GetBuildIngredientCount, 7),
            (GoodsType.HeadCointoBag, GoodsId.HeadCointoBag, 2, false, LocalDB.GetCoinToBagCount, 2),
            (GoodsType.PuzzleDianwan, GoodsId.B_dianwan, 4, false, () => LocalDB.GetCharCollectNumnew(CharacterType.Bexel, 1), 4),
        ];
        // All cases share one world and touch different balances, so their order does not matter.
        // Doubling works for coins, card bags and ingredients, while experience and symbols keep
        // the plain amount although it was asked for. A negative amount of gems must not lead
        // below zero.
        foreach (var (type, id, amount, isDouble, held, expected) in cases)
        {
            // The balance is a function, so it is read after the handing out and not when the
            // table was built.
            XGlobal.instance.ClaimGoodsReward([new(type, id, amount)], GoodsRewardPos.None, isDouble);
            Assert.Equal((type, expected), (type, held()));
        }
    }

    [Fact]
    public void Bought_power_ups_grow_by_a_level_or_a_piece()
    {
        using var game = GameWorld.Empty();
        // The upgrade data has to be loaded before a buy button is set up with it.
        Upgrades.LoadFile();
        int told = 0, level = Player.GetCurrentTier(PropType.coinmagnet), helmets = Player.GetUpgradeAmount(PropType.helmet);
        PurchaseHandler.Instance.AddOnUpgradePurchase(() => told++);
        // The magnet rises by a tier and its amount is not looked at; the helmet is counted by the
        // piece. The listener must hear of both purchases.
        foreach (var prop in (PropType[])[PropType.coinmagnet, PropType.helmet])
        {
            var button = new BuyButtonIngame();
            button.initBuyButton(prop);
            button.OnClick();
        }
        Assert.Equal((2, level + 1, helmets + 1),
            (told, Player.GetCurrentTier(PropType.coinmagnet), Player.GetUpgradeAmount(PropType.helmet)));
    }

    [Fact]
    public void Whoever_cannot_pay_keeps_everything_and_hears_what_is_missing()
    {
        using var game = GameWorld.Empty();
        int bought = 0, refused = 0;
        void Buy(PriceType type, int amount) => XGlobal.instance.DoBuy(type, amount, () => bought++, () => refused++, SymbolType.Q_haidao);
        Player.amountOfCoins = 300;
        Player.amountOfKeys = 20;
        LocalDB.UpdateSymbolCount(SymbolType.Q_haidao, 5);

        // The flags tell which currency was short, so only the one for coins may be set here.
        Buy(PriceType.coins, 500);
        Assert.True(XGlobal.coinNotEnough && !XGlobal.gemNotEnough);
        Buy(PriceType.symbols, 6);
        Assert.Equal((0, 2, 300, 5), (bought, refused, Player.amountOfCoins, LocalDB.GetSymbolCount(SymbolType.Q_haidao)));

        // Having exactly the price is enough: 300 of 300 coins and 5 of 5 symbols go through, and
        // 15 of 20 gems leave 5.
        Buy(PriceType.coins, 300);
        Buy(PriceType.gems, 15);
        Buy(PriceType.symbols, 5);
        Assert.Equal((3, 2, 0, 5, 0), (bought, refused, Player.amountOfCoins, Player.amountOfKeys, LocalDB.GetSymbolCount(SymbolType.Q_haidao)));

        // one line that cannot be paid, and nothing is charged
        Player.amountOfKeys = 20;
        Player.amountOfCoins = 50;
        // The gems would suffice and stand first, so charging line by line would take 10 of them
        // before the coins fail. All lines must be checked before the first is charged.
        PriceInfo[] prices = [new() { priceType = PriceType.gems, priceNum = 10 }, new() { priceType = PriceType.coins, priceNum = 1000 }];
        XGlobal.instance.DoBuyUpgrade(prices, () => bought++, () => refused++, SymbolType.None);
        Assert.Equal((3, 3, 20, 50), (bought, refused, Player.amountOfKeys, Player.amountOfCoins));
        // In this tutorial step the purchase succeeds for 50 coins instead of 1000, and the
        // balance ends at zero, not below. Only the line with coins is passed on.
        TutorialStep.Purchase.Begin();
        XGlobal.instance.DoBuyUpgrade(prices[1..], () => bought++, () => refused++, SymbolType.None);
        Assert.Equal((4, 3, 0), (bought, refused, Player.amountOfCoins));
    }

    [Fact]
    public void Prizes_of_chests_wait_in_order_and_are_paid_once()
    {
        using var game = GameWorld.Empty();
        CelebrationReward Add(CelebrationRewardOrigin origin, int coins)
        {
            var reward = new CelebrationReward { CelebrationRewardOrigin = origin, rewardType = CelebrationRewardType.coins, amount = coins };
            RewardManager.AddRewardToUnlock(reward);
            RewardManager.AddRewardToUnlock(reward);            // a second time changes nothing
            return reward;
        }
        var chest = Add(CelebrationRewardOrigin.Chest, 100);
        Add(CelebrationRewardOrigin.NewHighScore, 10);
        var super = Add(CelebrationRewardOrigin.SuperChest, 1000);
        var record = Add(CelebrationRewardOrigin.NewHighScore, 20);
        // The second high score replaces the first and goes to the end, behind the super chest, so
        // three prizes wait instead of four.
        Assert.Equal([chest, super, record], Player.pendingRewards);
        // The empty world has no interface, so a screen controller is added before the payout. The
        // sum is 100 + 1000 + 20; the replaced 10 is not paid.
        game.World.Add(new SceneObject("Interface") { Components = [new UIScreenController()] });
        RewardManager.PayoutAllRewards();
        Assert.Equal((1120, 0), (Player.amountOfCoins, Player.pendingRewards.Count));
    }

    [Fact]
    public void Cooked_dishes_raise_the_level_and_days_count_their_presents()
    {
        using var game = GameWorld.Empty(date: new DateTime(2026, 12, 31, 12, 0, 0));
        // The first dish in the list is enough to reach level 2. Eating it also clears the order,
        // which then reads -1, and closes the plate.
        LocalDB.StartCookFood(0);
        LocalDB.UpdatePlateOpened(true);
        LocalDB.FoodEated();
        Assert.Equal((2, -1, false), (XGlobal.instance.GetPlayerCurLevel(), LocalDB.GetCurCookFoodIdx(), LocalDB.GetPlateOpend()));

        // Two calls on the same day count as one day.
        LocalDB.UpdateDailyRewardContinuedays();
        LocalDB.UpdateDailyRewardContinuedays();
        Assert.Equal((1, true), (LocalDB.GetDailyRewardContinuedays(), LocalDB.TodayIsRewarded()));
        // The next day lies in another year, where comparing only the day of the year would break
        // the row. It continues, but today's present is still open.
        Time.SetDate(new DateTime(2027, 1, 1, 8, 0, 0));
        Assert.True(LocalDB.IsContinuedays() && !LocalDB.TodayIsRewarded());
    }

    /// <summary>A window that is left for a minute gets one long frame when it is looked at again.</summary>
    [Fact]
    public void Dishes_cook_on_while_nobody_looks()
    {
        using var game = GameWorld.Empty();
        XGlobal.instance.curFoodRemainCookSeconds = 90;
        game.Step();
        // One frame of 60 seconds leaves 30 of the 90. The range makes room for the ordinary frame
        // before it.
        game.World.Step(60);
        Assert.InRange(XGlobal.instance.curFoodRemainCookSeconds, 29, 30.1f);
    }

    [Fact]
    public void What_was_paid_and_what_was_bought_last_together()
    {
        using var game = GameWorld.InMenu();
        PlayerInfo.Instance.amountOfCoins = 500;
        // Coins fall from 500 to 300 and three eggs arrive. After the save the game is killed, so
        // neither may be found without the other.
        XGlobal.instance.DoBuy(PriceType.coins, 200, static () => LocalDB.UpdateIngredientCount(IngredientType.Egg, 3), null);
        PlayerInfo.Instance.SaveIfDirty();
        game.Restart(killed: true);
        Assert.Equal((300, 3), (PlayerInfo.Instance.amountOfCoins, LocalDB.GetIngredientCount(IngredientType.Egg)));

        // the server's clock, which is noted as soon as it comes, takes both along
        string? clock = "";
        game.Restart(prepare: () => ServiceStandIn.Current.Instead = path => path == "/api/index/gettime" ? clock : null);
        game.Until(static () => UIScreenController.Instance?.TopScreenName == nameof(UITypeName.FrontUI));
        XGlobal.instance.DoBuy(PriceType.coins, 200, static () => LocalDB.UpdateIngredientCount(IngredientType.Egg, 3), null);
        clock = null;
        // Nothing is saved by hand this time. The request is repeated until the time has come, and
        // noting it must write both sides of the purchase: 300 - 200 coins and 3 + 3 eggs.
        game.Until(static () => { LocalDB.RequestTimeServer(0); return LocalDB.getAppStartServiceTime; });
        game.Restart(killed: true);
        Assert.Equal((100, 6), (PlayerInfo.Instance.amountOfCoins, LocalDB.GetIngredientCount(IngredientType.Egg)));
    }
}
