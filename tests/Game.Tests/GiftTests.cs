namespace LarderLane.Tests;

/// <summary>What the player gets for coming back, and for nothing.</summary>
public sealed class GiftTests
{
    static readonly DateTime evening = new(2026, 3, 10, 18, 52, 30);

    static GameWorld Calendar()
    {
        var game = GameWorld.InMenu(date: evening);
        XGlobal.AllowPushDailyReward = false;
        LocalDB.UpdateTutorialStep((int)TutorialStep.Free);
        Open(game);
        return game;
    }

    static void Open(GameWorld game)
    {
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.DailyRewardsPopup));
        game.Run(0.5f);
    }

    static void Claim(GameWorld game)
    {
        game.Tap("ClaimDay");
        game.Run(0.5f);
        game.Tap("ClaimReward");
        game.Run(1.5f);
    }

    [Fact]
    public void The_calendar_gives_one_day_after_the_other_and_waits_for_who_was_away()
    {
        using var game = Calendar();
        int coins = PlayerInfo.Instance.amountOfCoins;
        Claim(game);
        Assert.Equal((coins + 200, 1), (PlayerInfo.Instance.amountOfCoins, LocalDB.GetDailyRewardContinuedays()));
        Assert.Equal(1, LocalDB.GetMissionProgress(MissionType.DailyQuests, MissionContentType.Achieve,
            GlobalData.Instance.achievementDataList.FindIndex(static row => row.type == MissionType.DailyQuests)));
        Assert.False(game.Shows("ClaimDay"));
        Assert.Equal("5h7m", game.Says("Countdown"));

        Time.SetDate(evening.Date.AddDays(1).AddSeconds(-1));           // midnight passes while it is open
        game.Run(2);
        Assert.True(game.Shows("ClaimDay"));
        Assert.False(game.Shows("Countdown"));
        game.Tap("Close");
        Assert.Equal((int)TutorialStep.FirstDay, LocalDB.GetTutorialStep());

        Time.SetDate(evening.AddDays(4));
        for (int day = 2; day <= 15; day++)
        {
            Open(game);
            Claim(game);
            Assert.Equal(day, LocalDB.GetDailyRewardContinuedays());
            game.Tap("Close");
            Time.SetDate(Time.Date.AddDays(1));
        }
        Storage.SetInt("DoubleDailyAwards", 1);
        Open(game);
        Assert.Equal(0, LocalDB.GetDailyRewardContinuedays());
        game.Run(1.5f);                                                 // it winds back
        coins = PlayerInfo.Instance.amountOfCoins;
        Claim(game);
        Assert.Equal(coins + 400, PlayerInfo.Instance.amountOfCoins);
    }

    [Fact]
    public void A_free_reward_is_paid_once_unless_somebody_has_paid_it_before()
    {
        using var game = GameWorld.InMenu();
        var player = PlayerInfo.Instance;
        int coins = player.amountOfCoins, gems = player.amountOfKeys, boosters = player.GetUpgradeAmount(PropType.scorebooster), taken = 0;
        FreeRewardManager.Instance.SetFreeRewardType(RewardType.viewcoins, () => taken++);
        game.Run(0.5f);
        var popup = game.Find<GetFreeRewardPopup>();
        Assert.Equal(("X400", false), (popup.amountOfItemLbl.Value, popup.closeBtn.Active));
        game.Tap("Get");
        popup.GetBtnOnClick();
        Assert.Equal((coins + 400, 1), (player.amountOfCoins, taken));

        FreeRewardManager.Instance.SetFreeRewardType(new WheelReward { type = WheelRewardType.Key, count = 3 }, () => taken++);
        game.Run(0.5f);
        Assert.Equal("X3", popup.amountOfItemLbl.Value);
        game.Tap("Get");
        Assert.Equal((gems, 2), (player.amountOfKeys, taken));

        FreeRewardManager.Instance.SetFreeRewardType(RewardType.scorebooster, 2, null);
        game.Run(0.5f);
        game.Tap("Get");
        game.Run(1);
        Assert.Equal(boosters + (UIScreenController.CheckNetwork() ? 2 : 0), player.GetUpgradeAmount(PropType.scorebooster));
    }

    [Fact]
    public void The_bubble_holds_what_it_shows()
    {
        using var game = GameWorld.InMenu();
        var player = PlayerInfo.Instance;
        int gems = player.amountOfKeys, coins = player.amountOfCoins;
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.BubbleRed));
        game.Run(0.5f);
        var popup = game.Find<MainBubbleRewardPopUp>();
        popup.bags = [new() { getLevel = 500 }, new() { characterSymbolType = SymbolType.B_Bofu, getMin = 5, getMax = 6 }];
        popup.Show();
        int cards = player.GetCollectedSymbols(SymbolType.B_Bofu);
        game.Tap("Bubble_Mixed");
        game.Run(0.5f);
        game.Tap("Watch");
        game.Run(VideoStandIn.Seconds + 0.1f);
        game.Tap("CloseVideo");
        game.Run(0.6f);
        game.Tap("ClaimReward");
        game.Run(2);
        Assert.Equal((coins + popup.good_2[0].goodsNum, gems + popup.good_2[1].goodsNum, cards + 5),
            (player.amountOfCoins, player.amountOfKeys, player.GetCollectedSymbols(SymbolType.B_Bofu)));
        Assert.Equal(1, LocalDB.GetBubbleVideoTimesOneDay());

        popup.bags = [new() { getLevel = 500 }];
        UIScreenController.Instance.PushPopup(nameof(UITypeName.BubbleRed));
        game.Tap("Bubble_Mixed");
        game.Run(0.5f);
        Assert.False(game.Shows("Symbol"));
    }
}
