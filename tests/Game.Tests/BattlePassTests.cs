namespace LarderLane.Tests;

public sealed class BattlePassTests
{
    const string SeasonPath = "/api/battlepass/getinfo";
    static readonly DateTime endOfThirdSeason = new(2026, 3, 30);

    static int Metres { get => PlayerInfo.Instance.BattlePassMeter; set => PlayerInfo.Instance.BattlePassMeter = value; }

    static GameWorld InSeason(DateTime? date = null)
    {
        var game = GameWorld.InMenu(date: date, prepare: static () => Storage.SetInt("OlderPlayerUpdate_2021_4", 1));
        PlayerInfo.Instance.tutorialCompleted = true;
        Wait(game);
        return game;
    }

    /// <summary>
    /// Needed after a restart too, because the season data arrives some time after the menu. The
    /// daily reward push is switched off before the wait, which ends only once the main screen has
    /// the focus.
    /// </summary>
    static void Wait(GameWorld game)
    {
        XGlobal.AllowPushDailyReward = false;
        game.Until(static () => MainScreen.instance is { hasFocus: true } && LocalDB.BattlePassData != null);
        game.Run(0.5f);
    }

    static BattlePassPopUp Open(GameWorld game)
    {
        MainScreen.instance!.OnBattlePass();
        game.Run(1.5f);
        return game.Find<BattlePassPopUp>();
    }

    /// <summary>
    /// The server sends the rewards as JSON text inside a JSON string, hence the escaped quotes.
    /// The distances are metres from the start of the season, not the length of each level.
    /// </summary>
    static string Season(params int[] distances)
    {
        var levels = distances.Select(static metres =>
            $$"""{\"distance\": \"{{metres}}\", \"free\": {\"id\": 1, \"num\": 50}, \"pay\": {\"id\": \"34\", \"num\": 1} }""");
        return $$"""{"msg": "success", "data": {"season": 3, "rewards": "[{{string.Join(',', levels)}}]"} }""";
    }

    [Fact]
    public void The_head_shows_how_far_it_is_to_the_next_level()
    {
        using var game = InSeason();
        var popup = Open(game);
        // The bar runs from the last level reached to the next: 2500 m lies between 1000 and 3000,
        // so it shows 1500 / 2000 = 0.75 with 500 m to go. Past the last distance it stays full,
        // and an empty list counts as level 1 with nothing left.
        foreach (var (metres, distances, level, share, rest) in ((int, int[], string, float, string)[])
        [
            (250, [1000, 3000], "0", 0.25f, "750 m"), (1000, [1000, 3000], "1", 0, "2000 m"), (2500, [1000, 3000, 9000], "1", 0.75f, "500 m"),
            (3000, [1000, 3000], "2", 1, "All"), (9999, [1000, 3000], "2", 1, "All"), (0, [], "1", 1, "All"), (10, [40], "0", 0.25f, "30 m"),
        ])
        {
            Metres = metres;
            popup.ShowBattlePassDate(Season(distances));
            game.Run(1);
            Assert.Equal((level, share), (popup.medalLevel.Value, popup.medalSlider.Bar.Value));
            Assert.StartsWith(rest, popup.toNextMedalMeter.Value);
        }
        Assert.False(popup.scrollRect.CellOf(1)!.Get<BattlePassRewardItem>()!.medalCoinRewardImg.Object.Active);      // it has no reward 34
        popup.ShowBattlePassDate("""{"msg": "success", "data": {"season": 9, "rewards": [{"distance": 5}]}}""");       // no text: not read
        // The unreadable answer leaves season 3 stored instead of 9, while the list in the popup
        // is emptied.
        Assert.Equal(("3", 0), (PlayerPrefsSelfSelf.GetString("MedalSeason"), popup.dataList.Count));
    }

    [Fact]
    public void Every_run_counts_once_and_every_reward_is_paid_once()
    {
        using var game = InSeason();
        Metres = 1500;
        Open(game);
        game.Tap("ClaimPrize");
        game.Run(0.5f);
        Assert.False(game.Shows("ClaimPrize"));

        // The claim was made but its coins were not yet collected, so a killed process must find
        // the reward again at the next start.
        game.Restart(killed: true);                     // before he has taken it out of the popup
        Wait(game);
        int coins = PlayerInfo.Instance.amountOfCoins;
        game.Tap("ClaimReward");
        game.Run(2);
        Assert.Equal(coins + 200, PlayerInfo.Instance.amountOfCoins);

        var popup = Open(game);
        Assert.False(game.Shows("ClaimPrize"));
        Assert.True(game.Shows("ClaimMedal"));
        // These calls go straight to the handlers, past the buttons that are no longer shown. The
        // free reward was already paid and 3000 m is beyond the 1500 reached, so neither may
        // change the coins.
        game.Find<BattlePassRewardItem>().OnClickGetFreeReward();
        popup.scrollRect.CellOf(2)!.Get<BattlePassRewardItem>()!.OnClickGetMedalReward();      // 3000 m
        game.Run(2);
        Assert.Equal(coins + 200, PlayerInfo.Instance.amountOfCoins);
        Assert.False(game.Shows("ClaimReward"));

        UIScreenController.Instance!.CloseAllPopups();
        Game.Instance.StartGame();
        game.Until(static () => Game.Instance.IsInRunningMode && GameStats.Instance.meters > 30);
        Game.Instance.WillDie();
        game.Until(static () => UIScreenController.Instance!.TopScreenName == nameof(UITypeName.GameoverUI));
        // The distance of the run is added once, in whole metres, to the 1500 from before.
        Assert.Equal(1500 + (int)GameStats.Instance.meters, Metres);
    }

    [Fact]
    public void A_season_gives_way_to_the_next_one()
    {
        // The game starts 25 seconds before the season ends, so the change happens while the popup
        // is open.
        using var game = InSeason(endOfThirdSeason.AddSeconds(-25));
        (Metres, BattlePassSeason.Taken(2, true).Value) = (4000, true);
        var popup = Open(game);
        Assert.Equal(("Season 3", "2"), (popup.seasonIndexText.Value, popup.medalLevel.Value));
        int asked = ServiceStandIn.Current.Count(SeasonPath);
        game.Until(static () => Metres == 0);
        game.Run(1);
        Assert.Equal(("Season 4", "0", false), (popup.seasonIndexText.Value, popup.medalLevel.Value, BattlePassSeason.Taken(2, true).Value));
        game.Run(5);
        // The change must cost one or two requests, not one for each frame spent waiting for the
        // new season.
        Assert.InRange(ServiceStandIn.Current.Count(SeasonPath) - asked, 1, 2);
    }

    [Fact]
    public void A_season_is_never_taken_for_that_of_another_year()
    {
        using var game = InSeason();
        // Every row leaves 100 m more behind, so the third number tells whether the season was
        // recognised. Season 7 has 200 m when it returns after season 8, but the same number with
        // an end 365 days later is a new season and starts at 0.
        foreach (var (season, daysLeft, metres) in ((int, int, int)[])
        [
            (7, 5, 0), (7, 12, 100), (8, 40, 0), (7, 12, 200),          // its end was moved, and a clock was wrong for a while
            (8, 40, 100), (7, 377, 0),                                  // somebody has played on
            (9, -1, 0), (9, 364, 0),                                    // somebody comes back after a year
        ])
        {
            // The end is a midnight on the server's day shifted to American time, in milliseconds
            // since 1970, so that whole days are left whatever the hour of the test.
            double end = (LocalDB.ServerDay.AddSeconds(LocalDB.ServerTimeToAmericaTime).AddDays(daysLeft).Date - DateTime.UnixEpoch).TotalMilliseconds;
            BattlePassSeason.Read($$"""{"msg": "success", "data": {"season": {{season}}, "end_time": {{end}}, "rewards": "[]"} }""")!.Begin();
            // Season and days stand on both sides only to name the row when the metres differ.
            Assert.Equal((season, daysLeft, metres), (season, daysLeft, Metres));
            Metres += 100;
        }
    }

    [Fact]
    public void Who_has_no_connection_sees_the_season_as_soon_as_it_is_back()
    {
        using var game = GameWorld.InMenu();
        ServiceStandIn.Current.Instead = static path => path == SeasonPath ? "" : null;
        LocalDB.BattlePassData = null;
        Metres = 1200;
        Open(game);
        Assert.True(game.Shows("Waiting"));
        ServiceStandIn.Current.Instead = static _ => null;
        game.Until(() => !game.Shows("Waiting"), 40);
        Assert.Equal("Season 3", game.Find<BattlePassPopUp>().seasonIndexText.Value);
    }
}
