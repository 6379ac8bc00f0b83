/*
 * Checks which packs are offered for money, when their popups come and how they pay out. Most
 * tests start through AtLevel, which puts a player past the tutorial at a chosen level, and then
 * work the screens through UIScreenController. Where timing matters, a string gathers one sign per
 * visit, so a failure shows the whole pattern. Day changes are made with Time.SetDate or a restart
 * on another day.
 */
using static LarderLane.XGlobal.XReadOnly;

namespace LarderLane.Tests;

/// <summary>Popups that sell packs, and when they come.</summary>
public class OfferTests
{
    /// <summary>
    /// The rows sit on both sides of the borders: 8 and 9 for the super offer, 15 and 16 for the
    /// discount. Level 2 also gets the pack whose name says 3 to 8.
    /// </summary>
    [Theory]
    [InlineData(nameof(UITypeName.SuperOfferPopup), 2, BuyGifts1_level3_8)]
    [InlineData(nameof(UITypeName.SuperOfferPopup), 8, BuyGifts1_level3_8)]
    [InlineData(nameof(UITypeName.SuperOfferPopup), 9, BuyGifts1_level9_)]
    [InlineData(nameof(UITypeName.DiscountOfferPopup), 9, BuyGifts2_level5_9)]
    [InlineData(nameof(UITypeName.DiscountOfferPopup), 15, BuyGifts2_level10_15)]
    [InlineData(nameof(UITypeName.DiscountOfferPopup), 16, BuyGifts2_level16_)]
    [InlineData(nameof(UITypeName.SpecialOfferPopup), 5, BuyBuildFood)]
    public void An_offer_fits_the_level_and_is_paid_out_once(string name, int level, int billingId)
    {
        using var game = AtLevel(level);
        var player = PlayerInfo.Instance;
        // amountOfKeys holds the gems. The expected gain is read from the pack, so a changed pack
        // needs no change here.
        int gems = player.amountOfKeys, more = GiftPack.Of(billingId)!.Gifts.First(static gift => gift.type == CardType.Gem).rewardNum;
        Screens.PushPopup(name);
        game.Run(0.5f);
        // Single also fails when a second panel is active, so exactly one pack is on show.
        Assert.Equal("Panel" + billingId, Assert.Single(game.Object(name).Children, static part => part.Name.StartsWith("Panel") && part.Active).Name);
        // The way out appears late: not yet after half a second, but there after one and a half.
        Assert.False(game.Shows("Close"));
        game.Run(1);
        Assert.True(game.Shows("Close"));

        (GameSettings.Current.network, Device.Unplugged) = ("auto", true);
        // With the network on "auto" and the device unplugged, the purchase must stop before the
        // store opens and show the network tip instead.
        game.Tap("Buy");
        Assert.False(game.Shows("StoreBuy"));
        Assert.True(game.Shows("NetErrorTip"));
        game.Run(4);
        Device.Unplugged = false;
        // A cancelled or failed payment leaves the popup open and the gems unchanged, which is why
        // Buy can be tapped again right away.
        foreach (string end in new[] { "StoreCancel", "StoreFail" })
        {
            game.Tap("Buy");
            game.Tap(end);
            Assert.Equal((name, gems), (Screens.GetCurrentPopupName(), player.amountOfKeys));
        }
        game.Tap("Buy");
        game.Tap("StoreBuy");
        Assert.NotEqual(name, Screens.GetCurrentPopupName());
        // Payment closes the offer, but the gems are counted only after the reward has been
        // claimed.
        game.Run(0.6f);
        game.Tap("ClaimReward");
        Assert.Equal(gems + more, player.amountOfKeys);
    }

    [Theory]
    [InlineData("simulate", true)]
    [InlineData("off", false)]
    public void Without_a_store_nothing_is_offered_for_money(string payments, bool isOffered)
    {
        using var game = GameWorld.InMenu(prepare: () => GameSettings.Current.payments = payments);
        TutorialStep.Free.Begin();
        MainScreen.instance!.Show();
        Assert.Equal(isOffered, game.Shows("SuperSaleBtn"));
        MainScreen.instance.OnShop();
        game.Run(0.5f);
        Assert.True(game.Shows("Today"));
        // Only the panels that cost money go away; the shop itself still opens with its "Today"
        // part.
        foreach (string panel in (string[])["OfferPanel", "GemPanel", "CoinPanel"]) Assert.Equal(isOffered, game.Shows(panel));
        // Without payments this theme must be unlocked in some other way than money, or nobody
        // could get it.
        Assert.Equal(isOffered, PlayerInfo.Instance.GetUnlockConditionInfo(CharacterType.Quillo, QUILLO_NEW_YEAR_THEME_IDX)!.way
            == TheWayOfUnlockCharacter.Money);
    }

    [Fact]
    public void The_large_limited_pack_comes_once_and_the_small_one_six_times()
    {
        using var game = AtLevel(3);
        string seen = "";
        for (int visit = 0; visit < 9; visit++)
        {
            MainScreen.instance!.OnShop();
            game.Run(1);
            ShopScreen.instance!.OnClose();
            game.Run(1.5f);
            if (Screens.GetCurrentPopupName() != nameof(UITypeName.LimitOfferPopup))
            {
                seen += ".";
                continue;
            }
            seen += game.Shows("Panel" + BuyGiftsLimit_Leading) ? "L" : "s";
            game.Tap("Close");
        }
        // The first visit brings the large pack, the next six the small one, and the last two
        // nothing.
        Assert.Equal("Lssssss..", seen);
        // The text is the day of the year and the count, 1 + 6 = 7. On the next day the call
        // counts itself, so it begins at 1.
        Assert.Equal("69,7", LocalDB.GetTimescloseSaleToday());
        Time.SetDate(Time.Date.AddDays(1));
        LocalDB.SetTimescloseSaleandlimitSaleToday();
        Assert.Equal("70,1", LocalDB.GetTimescloseSaleToday());
    }

    [Fact]
    public void Who_leaves_the_table_sees_an_offer_twice_a_start_with_a_pause()
    {
        using var game = AtLevel(4);
        string seen = "";
        // The second visit comes too soon after the first offer. After 90 seconds more the pause
        // is over, and the last visit, 200 seconds on, fails only because two offers have been
        // shown.
        foreach (int pause in new[] { 0, 100, 90, 200 })
        {
            game.Run(pause);
            MainButtomButtonCtrl.instance!.OnClickButtonByIndexNow(0);
            DinnerScreenClose();
            game.Run(1.5f);
            bool isOffered = Screens.GetCurrentPopupName() == nameof(UITypeName.SuperOfferPopup);
            seen += isOffered ? "x" : ".";
            if (isOffered) Screens.ClosePopup();
        }
        Assert.Equal("x.x.", seen);

        static void DinnerScreenClose()
        {
            // The screen must be pushed first, as OnClose is called on the instance this creates.
            Screens.PushScreen(nameof(UITypeName.DinnerScreen));
            DinnerScreen.instace!.OnClose();
        }
    }

    [Fact]
    public void The_sale_is_open_for_three_days_and_closed_for_twenty()
    {
        using var game = GameWorld.InMenu();
        // Three days open and twenty closed make 23, so day 22.9 is still shut and day 23.1 opens
        // the next sale.
        XGlobal.SuperSalePopup_Enable_config = "0,3,20";
        var begin = Time.Date;
        foreach (var (day, isOpen) in new[] { (0, true), (2.9, true), (3.1, false), (22.9, false), (23.1, true), (26, true), (26.2, false) })
        {
            Time.SetDate(begin.AddDays(day));
            // True means that the sale is running, although the name suggests its end.
            Assert.Equal((day, isOpen), (day, LocalDB.IsOverSuperSaleEndtime()));
        }
    }

    [Fact]
    public void Daily_gems_come_once_on_each_day_of_the_server()
    {
        using var game = AtLevel(3);
        // The day is taken from the server, so its time must have arrived before anything is
        // claimed.
        game.Until(static () => LocalDB.getAppStartServiceTime);
        int gems = PlayerInfo.Instance.amountOfKeys;
        Claim();
        Assert.Equal(gems + 4, PlayerInfo.Instance.amountOfKeys);
        Open();
        Assert.False(game.Shows("Claim"));
        game.Restart(daysLater: -1);                            // a clock that was set back
        game.Until(static () => LocalDB.getAppStartServiceTime && MainScreen.instance != null);
        Open();
        Assert.False(game.Shows("Claim"));
        game.Restart(daysLater: 2);
        game.Until(static () => LocalDB.getAppStartServiceTime && MainScreen.instance != null);
        Open();
        Assert.True(game.Shows("Claim"));

        // Closes whatever is open first, so that the Claim button looked for belongs to this
        // popup.
        void Open()
        {
            while (Screens.isShowingPopup) Screens.ClosePopup();
            Screens.PushPopup(nameof(UITypeName.SubscribePopup));
            game.Run(0.6f);
        }

        void Claim()
        {
            Open();
            game.Tap("Claim");
            game.Run(0.6f);
            game.Tap("ClaimReward");
        }
    }

    static UIScreenController Screens => UIScreenController.Instance!;

    /// <summary>
    /// UpdateCharacterExp is given the difference between the level's total and what the player
    /// has, so the level comes out right whatever the start was.
    /// </summary>
    static GameWorld AtLevel(int level)
    {
        var game = GameWorld.InMenu();
        PlayerInfo.Instance.tutorialCompleted = true;
        LocalDB.UpdateTutorialStep(21);
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(level) - LocalDB.GetCharacterExp());
        return game;
    }
}
