using System.Text.Json.Nodes;

namespace LarderLane.Tests;

/// <summary>The week's boards, as the player finds them after a run.</summary>
public sealed class LeaderboardTests
{
    /// <summary>Rivals from the best down, each so many points behind the one before him.</summary>
    static GameWorld Open(int rivals, int step, int ownBest, out LeaderboardPopup board, DateTime? date = null)
    {
        var players = Enumerable.Range(0, rivals).Select(i =>
            KeyValuePair.Create($"{900 + i}", (JsonNode?)new JsonObject { ["playerName"] = $"Rival {i + 1}", ["score"] = $"{(rivals - i) * step}" }));
        string answer = new JsonObject { ["status"] = 1, ["data"] = new JsonObject(players) }.ToJsonString();
        var game = GameWorld.InMenu(date: date);
        ServiceStandIn.Current.Instead = path => path.Split('/')[^1] switch
        {
            "getRankList" => answer,
            "getRankList_withScore" => """{"status":1,"data":{"77":{"level":123,"score":"700"}}}""",
            _ => null,
        };
        TutorialStep.Free.Begin();
        game.Until(static () => XGlobal.instance.myselfPlayer != null);
        PlayerInfo.Instance.WeekhighestScore = ownBest;
        UIScreenController.Instance!.PushScreen(nameof(UITypeName.LeaderboardScreen));
        game.Run(0.5f);
        board = game.Find<LeaderboardPopup>();
        return game;
    }

    [Theory]
    [InlineData(3, 1000, 500, 4, 8)]                // a header before each of the first four
    [InlineData(40, 1000, 20_500, 21, 47)]
    [InlineData(40, 1000, 20_000, 22, 47)]          // who had the score first stays above
    [InlineData(98, 1000, 98_500, 1, 106)]
    [InlineData(100, 1000, 1000, 100, 108)]         // the last one makes room
    [InlineData(100, 1000, 2500, 99, 108)]
    public void The_own_row_stands_where_its_score_belongs(int rivals, int step, int ownBest, int place, int cells)
    {
        using var game = Open(rivals, step, ownBest, out var board);
        Assert.Equal(place, board.myGlobalRankIdx);
        Assert.Equal(cells, board.Global.List.Count);
        var scores = board.globalRankDataList.ConvertAll(static player => player.score);
        Assert.Equal(scores.OrderDescending(), scores);
        Assert.Equal(Enumerable.Range(1, scores.Count), board.globalRankDataList.Select(static player => player.rankIdx));

        // every cell is a header or the next player
        int next = 1;
        for (int cell = 0; cell < cells; cell++)
            if (board.Prizes.HeaderAt(cell) == 0) Assert.Equal((next++, cell), (board.Prizes.PlaceAt(cell), board.Prizes.CellOf(next - 1)));
        Assert.Equal(scores.Count, next - 1);
    }

    [Fact]
    public void Far_below_the_hundredth_the_service_tells_the_place()
    {
        using var game = Open(100, 1000, 700, out var board);
        Assert.DoesNotContain(board.globalRankDataList, static player => player.uid == LocalDB.uniqueCloudUid);
        Assert.Equal("123", board.myInfoItem.rankNumTxt.Value);
    }

    [Theory]
    [InlineData("2025-03-10T01:00:00", "Week 10", "0D5H left", "202510")]
    [InlineData("2025-03-10T07:30:00", "Week 11", "6D23H left", "202511")]
    public void Weeks_turn_on_Monday_morning(string date, string week, string left, string tag)
    {
        using var game = Open(3, 1000, 0, out _, DateTime.Parse(date));
        Assert.Equal((week, left, tag), (game.Says("Week"), game.Says("TimeLeft"), XGlobal.instance.GetWeekDate()));
    }

    [Fact]
    public void Who_plays_over_the_turn_of_a_week_finds_its_new_board()
    {
        using var game = Open(3, 1000, 500, out var board, new DateTime(2025, 3, 10, 6, 30, 0));
        const int hour = 3600;
        foreach (var (later, isAsked) in ((int, bool)[])[(0, false), (hour, true)])
        {
            Cache.IsCacheAllRank = true;
            UIScreenController.Instance!.PushScreen(nameof(UITypeName.FrontUI));
            LocalDB.UpdateServerTime(LocalDB.serverTime + later);
            ServiceStandIn.Current.Asked.Clear();
            UIScreenController.Instance.PushScreen(nameof(UITypeName.LeaderboardScreen));
            game.Run(0.5f);
            Assert.Equal(isAsked, ServiceStandIn.Current.Asked.Exists(static asked => asked.Path.EndsWith("/getRankList", StringComparison.Ordinal)));
        }
        Assert.Equal(("202511", "0"), (XGlobal.instance.GetWeekDate(), board.myInfoItem.playerScoreTxt.Value));
    }

    [Fact]
    public void A_new_best_lets_the_own_row_climb_once()
    {
        using var game = Open(40, 1000, 5500, out var board);
        Assert.False(board.Climb.Object.Active);
        UIScreenController.Instance!.PushScreen(nameof(UITypeName.FrontUI));
        PlayerInfo.Instance.WeekhighestScore = 20_500;
        XGlobal.newHighScore = true;
        for (int visit = 0; visit < 2; visit++)
        {
            UIScreenController.Instance.PushScreen(nameof(UITypeName.LeaderboardScreen));
            game.Run(0.5f);
            Assert.Equal(visit == 0, board.Climb.Object.Active);
            game.Run(3);
            Assert.False(board.Climb.Object.Active);
            Assert.Equal(1, board.Global.List.Get<CanvasGroup>()!.Alpha);
            UIScreenController.Instance.PushScreen(nameof(UITypeName.FrontUI));
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("""{"status":1,"data":[]}""")]                              // to a game that doesn't know the week
    public void Without_a_service_or_a_date_the_latest_board_is_shown(string answer)
    {
        using var game = Open(0, 0, 100, out var board);
        ServiceStandIn.Current.Instead = _ => answer;
        LocalDB.UpdateServerTime(0);
        board.Global.Request();
        Assert.True(board.loadingObj.Active);
        game.Until(() => !board.loadingObj.Active);
        Assert.False(board.loadFailedObj.Active);
        Assert.Equal(100, board.Global.Players.Count);
        board.myInfoItem.UpdateData(null, -1);                          // nobody has logged in yet
        Assert.Equal("-", board.myInfoItem.rankNumTxt.Value);
    }

    [Fact]
    public void Last_weeks_score_stays_there_also_without_a_service()
    {
        using var game = Open(3, 1000, 500, out var board);
        Cache.IsCacheAllRank = false;
        Cache.Instance.WriteAllRank($$"""{"status":1,"data":{"900":{"score":"9000"},"{{LocalDB.uniqueCloudUid}}":{"score":"8000"} } }""");
        Cache.IsCacheAllRank = false;
        ServiceStandIn.Current.Instead = static _ => "";
        board.Global.Request();
        game.Until(() => board.Global.IsLoaded);
        Assert.Equal((500, 2, "500"), (PlayerInfo.Instance.WeekhighestScore, board.myGlobalRankIdx, board.myInfoItem.playerScoreTxt.Value));
    }

    /// <summary>The service is silent while somebody has his best run, and he closes the game when it asks whether he wants to go on.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    public void Points_that_nobody_has_heard_of_count_for_the_week_in_which_they_were_made(int daysLater)
    {
        const string week = "202611";
        using var game = GameWorld.InMenu(date: new DateTime(2026, 3, 10, 12, 0, 0));
        game.Until(static () => XGlobal.instance.myselfPlayer != null);
        ServiceStandIn.Current.Instead = static _ => "";
        game.Restart();
        game.Until(static () => LoadScene.finished && Game.Instance is { IsInTopMenu.Value: true });
        Game.Instance.StartGame();
        game.Until(static () => Game.Instance is { IsInRunningMode: true, running.intro: false });
        GameStats.Instance.score = 50_000;
        Game.Instance.WillDie();
        game.Run(0.5f);

        ServiceStandIn.Current.Instead = static _ => null;
        game.Restart(daysLater);
        int heard = 0;
        game.Until(static () => XGlobal.instance.myselfPlayer != null && Game.Instance is { IsInTopMenu.Value: true });
        game.Run(2);
        VornCloud.Instance.RequestUserScoreAES(answer => heard = CloudAnswer.DataOf(answer)?.GetValue<int>() ?? -1, LocalDB.serverTime,
            LocalDB.uniqueCloudUid, VornCloud.Instance.GetDeviceUid(), new(XGlobal.XReadOnly.NORMAL_GLOBAL_RANK_TAG, RankType.week, week), 1);
        game.Until(() => heard != 0);
        Assert.InRange(heard, 50_000, 60_000);
        Assert.Equal((heard, daysLater == 0 ? heard : 0), (PlayerInfo.Instance.highestScore, PlayerInfo.Instance.WeekhighestScore));
    }

    [Fact]
    public void The_older_leaderboard_keeps_its_texts()
    {
        using var game = GameWorld.Empty();
        var identity = new TopRunData();
        string invented = identity.playerName;
        identity.Parse("""{"country":"DE"}""");
        Assert.Equal((invented, "DE", "201824", 0), (identity.playerName, identity.country, identity.weekstring, identity.hasGoldMedal));
        identity.PopulateFromJson(new JsonObject { ["g"] = 2, ["nick"] = "Maximiliane-Sophie" });
        Assert.Equal("""{"c":"DE","w":"201824","g":2,"s":0,"b":0,"nick":"Maximiliane-"}""", identity.ToUserInfo());
        Assert.Equal("""{"playerName":"Maximiliane-","country":"DE","weekstring":"201824","hasGoldMedal":2,"hasSliverMedal":0,"hasBronzeMedal":0}""",
            identity.ToJson());

        const string runs = "Anna,3,1200,US;Ben,7,900,FR";
        var list = new TopRunListAdapter([]);
        Assert.Equal("", list.ToString());
        list.PopulateFromString(runs);
        Assert.Equal(runs, list.ToString());
        list.PopulateFromString("Anna,3");
        Assert.Equal(",0,0,", list.ToString());
    }
}
