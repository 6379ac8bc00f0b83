/*
 * Plays through the offers that pay for a watched video: gems and food, the bubble's prize and the
 * parting gift of the shop, along with the red dots and pauses that go with them. The tests open
 * the menu, reach an offer through its tip or popup or build one with Make, and let Watch sit
 * through the video. They then compare what the player holds with what he held before. Daily
 * limits and pauses are tested by moving the game's date or by writing the stored counters
 * directly.
 */
namespace LarderLane.Tests;

/// <summary>What the menu and the shop give for a video.</summary>
public class VideoOfferTests
{
    [Fact]
    public void Gems_for_a_video_come_once_every_half_minute()
    {
        using var game = GameWorld.InMenu();
        XGlobal.gemNotEnough = true;
        UIScreenController.Instance!.PushScreen(nameof(UITypeName.ShopPopup));
        game.Run(1);
        var offer = game.Object("GemVideo").Get<RewardVideoBtnHelper>()!;
        int gems = PlayerInfo.Instance.amountOfKeys;
        game.Tap("GemVideo");
        game.Run(1);
        // Only about a second of the video has run, so closing it pays nothing and leaves the
        // offer open for another try.
        game.Tap("CloseVideo");                                             // too early
        Assert.True(offer.btn!.Interactable && !game.Shows("ClaimReward"));
        offer.OnClick();
        Watch(game);
        game.Tap("ClaimReward");
        Assert.Equal((gems + RewardVideoBtnHelper.Gems, "202669-1"), (PlayerInfo.Instance.amountOfKeys, Storage.GetText("freegemtimesnow")));
        Assert.False(offer.btn.Interactable || offer.iconPanel!.Active);
        game.Run(1);
        // The pause is about thirty seconds long and one of them has just gone by; the range
        // leaves room for the time that claiming takes. The 31 seconds that follow are sure to
        // outlast it.
        Assert.InRange(offer.nextAdRemainSeconds, 26, 30);
        game.Run(31);
        Assert.True(offer.btn.Interactable && offer.iconPanel!.Active);
        // The first video was really watched; the other four are only counted, which spares their
        // pauses. Each pass checks the button before counting, so the fifth video is still on
        // offer and the button goes dead after it.
        for (int video = 2; video <= 5; video++)
        {
            Assert.True(offer.btn.Interactable);
            LocalDB.UpdateaddShowToGetRemoteConfig(RemoteConfigVideoAndBilling.Video_FreeGem_Enable);
            offer.UpdateBtnState();
        }
        // Appearing again makes the button decide afresh, which shows that the limit comes from
        // the stored count and not from the button's last state.
        offer.Object.Active = false;
        offer.Object.Active = true;
        Assert.False(offer.btn.Interactable);                               // until tomorrow
    }

    [Fact]
    public void The_shops_dots_go_out_with_the_last_gift_and_come_back_with_the_next()
    {
        using var game = GameWorld.InMenu();
        UIScreenController.Instance!.PushScreen(nameof(UITypeName.ShopPopup));
        game.Run(0.5f);
        Assert.True(Lit());
        // Setting both counters to the daily limit uses up the two free gifts, so nothing is left
        // to light the dot.
        foreach (string watched in (string[])["GetShopGemToday", "GetShopIngredientToday"]) Storage.SetInt(watched, UICardItem.VideosADay);
        Assert.False(Lit());
        // One unopened bag is enough to light the dot. It is taken away again before the date
        // moves, so that the last check sees only the gifts of the new day.
        LocalDB.UpdateCardBagCount(CardBagType.CardBag1, 1, true);
        Assert.True(Lit());
        LocalDB.UpdateCardBagCount(CardBagType.CardBag1, -1, true);
        Time.SetDate(Time.Date.AddDays(1));
        Assert.True(Lit());

        // Both screens are refreshed before they are read, and their dots have to agree, so each
        // call also checks that the menu tells the same as the shop.
        static bool Lit()
        {
            MsgFacade.sendMsg(MsgType.UpdateNums);
            MainScreen.instance!.ShowAllRedPoint();
            Assert.Equal(ShopScreen.instance!.CardredPoint.Active, MainScreen.instance.ShopRedPoint!.Active);
            return ShopScreen.instance.CardredPoint.Active;
        }
    }

    [Theory]
    [InlineData(1)]                 // hardly anything is known
    [InlineData(30)]
    public void A_bag_of_food_holds_six_of_what_the_player_knows(int level)
    {
        using var game = GameWorld.InMenu();
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(level));
        // What is known must be read after the experience has been added, since the level decides
        // which food is unlocked.
        var known = GlobalData.Instance.GetUnlockFoodIngredients().ConvertAll(static row => row.type);
        int[] before = Larder();
        Make(RewardVideoType.Ingredient).OnClick();
        Watch(game);
        game.Until(() => !game.Shows("BasketCountUpPopup"), 15);
        int[] got = [.. Larder().Zip(before, static (now, then) => now - then)];
        Assert.Equal(6, got.Sum());
        // Larder counts the kinds 0 to 5 in order, so a position in the list of differences can be
        // cast straight back to its IngredientType.
        Assert.All(got.Index().Where(static kind => kind.Item > 0), kind => Assert.Contains((IngredientType)kind.Index, known));
        // Six pieces are split between two kinds, but with fewer than two known kinds they all
        // have to be of one.
        Assert.Equal(known.Count < 2 ? 1 : 2, got.Count(static amount => amount > 0));

        static int[] Larder() => [.. Enumerable.Range(0, 6).Select(static kind => LocalDB.GetIngredientCount((IngredientType)kind))];
    }

    [Theory]
    [InlineData(CardType.Gem, SymbolType.None, GoodsType.Money, GoodsId.Gem)]
    [InlineData(CardType.Coin, SymbolType.None, GoodsType.Money, GoodsId.Coin)]
    [InlineData(CardType.CharSymbol, SymbolType.T_Zarl, GoodsType.Symbol, GoodsId.T_Zarl)]
    [InlineData(CardType.CardBag, SymbolType.None, GoodsType.None, default(GoodsId))]           // nothing that a bubble can hold
    public void A_bubble_gives_what_was_drawn(CardType type, SymbolType shard, GoodsType kind, GoodsId id)
    {
        using var game = GameWorld.InMenu();
        // Only the second entry is given a percentNum, and the draw has to land on it. Its amount
        // of 7 tells it from the first entry even when both are coins.
        GlobalData.Instance.mainBubbleRewardData =
            [new() { type = CardType.Coin }, new() { type = type, characterSymbolType = shard, rewardNum = 7, percentNum = 1 }];
        TipManager.ShowTip(TipMode.BubbleVideo_Tip);
        game.Run(1);
        game.Tap("VideoBtn");
        Watch(game);
        // Without a reward tip the lookup yields null, which is what the card bag case expects.
        // The video is counted for the day all the same.
        var shown = game.World.Find<GoodsRewardTip>()?.GetCurGoodsDataListData(0);
        if (kind == GoodsType.None) Assert.Null(shown);
        else Assert.Equal((kind, id, 7), (shown!.goodsType, shown.goodsId, shown.goodsNum));
        Assert.Equal(1, LocalDB.GetBubbleVideoContinueTimesOneDay());
    }

    [Theory]
    [InlineData(true, 10, 0)]
    [InlineData(false, 0, 1000)]
    public void Who_leaves_the_shop_takes_something_for_a_video(bool gems, int moreGems, int moreCoins)
    {
        using var game = GameWorld.InMenu();
        var player = PlayerInfo.Instance;
        var before = (player.amountOfKeys, player.amountOfCoins);
        TipManager.ShowTip(TipMode.CloseShopVideoTip, gems);
        game.Run(1);
        // With adverts off, a tap on Watch may only bring up Loading. The offer has to survive
        // that, because the same button is tapped again once videos are simulated.
        GameSettings.Current.adverts = "off";
        game.Tap("Watch");
        Assert.True(game.Shows("Loading") && !game.Shows("VideoStandIn"));
        GameSettings.Current.adverts = "simulate";
        game.Run(3.2f);
        game.Tap("Watch");
        Watch(game);
        game.Tap("ClaimReward");
        Assert.Equal((before.amountOfKeys + moreGems, before.amountOfCoins + moreCoins), (player.amountOfKeys, player.amountOfCoins));
        Assert.False(game.Shows("CloseShopVideoTip"));
    }

    [Fact]
    public void A_named_pause_outlives_the_program()
    {
        using var game = GameWorld.Empty();
        WatchFreeViewSystem.Instance.AddNewTime("Rest", 180);
        // A pause that has only been added counts as over; SetFreeTime is what starts it.
        Assert.True(WatchFreeViewSystem.Instance.IsCoolingDownOver("Rest"));
        WatchFreeViewSystem.Instance.SetFreeTime("Rest");
        // A second object with the same name stands for the next start of the program. It finds
        // the pause running with its full 180 seconds, shown as 03:00, and 181 seconds later it is
        // over.
        TimeCoolDown again = new("Rest", 180);
        Assert.Equal((false, "03:00"), (again.IsCoolingDownOver(), again.GetCoolingDownTime()));
        Time.SetDate(Time.Date.AddSeconds(181));
        Assert.True(again.IsCoolingDownOver());
    }

    /// <summary>
    /// Runs half a second longer than the video, so that closing it counts as having watched it,
    /// and then gives the reward time to show up. The video must have been started before.
    /// </summary>
    static void Watch(GameWorld game)
    {
        game.Run(VideoStandIn.Seconds + 0.5f);
        game.Tap("CloseVideo");
        game.Run(0.5f);
    }

    /// <summary>
    /// Builds an offer without the shop around it. Its fields are filled before the box is hung
    /// under the main screen, so the helper has its button, clock and icon when it enters the
    /// world.
    /// </summary>
    static RewardVideoBtnHelper Make(RewardVideoType type)
    {
        var clock = Widgets.Countdown("Clock", 0, 0, 200, 50);
        var icon = Widgets.Picture("Prize", 0, 0, 50, 50, null);
        var offer = new RewardVideoBtnHelper { type = type, countDownTxt = clock.GetInChildren<Text>(), iconPanel = icon, btn = new Button() };
        Ui.Box("Probe", 0, 0, 100, 100).With(offer.btn, offer).Holding(clock, icon).SetParent(World.Current.Find<MainScreen>()!.Object, false);
        return offer;
    }
}
