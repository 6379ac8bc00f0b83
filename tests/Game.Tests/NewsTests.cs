/*
 * Covers what the game takes from the service: offers, notices and gifts between friends.
 * ServiceStandIn answers in place of a server, either with its own data, with a text planted
 * through Instead, or when a test speaks to it directly as another player. The gift tests set the
 * remote reward and the login first, then let game time run until the gift has been fetched, and
 * compare the coins before and after. The last test runs two worlds against one shared service.
 */
using System.Text.Json.Nodes;
using LarderLane.Service;

namespace LarderLane.Tests;

/// <summary>What the service tells all players, and what friends send.</summary>
public sealed class NewsTests
{
    [Fact]
    public void Offers_come_in_the_players_language()
    {
        using var game = GameWorld.Empty();
        var hub = XGlobal.instance;
        hub.Init();
        int done = 0;
        hub.RequestActivityData(() => done++);
        // Both callbacks must run, yet the list ends with two offers and not with those of both
        // answers together.
        hub.RequestActivityData(() => done++);              // the first answer belongs to a list that nobody has any more
        game.Step(3);
        var offer = hub.GetActivityDataByBillingId(XGlobal.XReadOnly.CampaignFood)!;
        Assert.Equal((2, 2, "Feast", 0), (done, hub.activityDataList.Count, offer.title, offer.goodsList.Count));
        Assert.Matches(@"^\d{4}/\d\d/\d\d$", offer.endDate);
        // An unknown billing id gives null instead of an exception, so callers have to check.
        Assert.Null(hub.GetActivityDataByBillingId(99));
        // The callback may be null, and the notices are still filled in.
        hub.RequestNoticeData(null);
        game.Step(3);
        Assert.Contains("FIRSTDISH", hub.noticeDataList[1].content);
    }

    /// <summary>
    /// An empty text, status 0 or a list in place of the object leaves no notices. In the last row
    /// 7 has its date range split, with 00:00 and 23:59 added, 8 keeps empty text for all it lacks,
    /// which gives the trailing spaces, and 9 is dropped because it holds nothing.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("""{"status":0,"data":{"1":{}}}""", "")]
    [InlineData("""{"status":1,"data":[]}""", "")]
    [InlineData("""{"status":1,"data":{"7":{"big_title":"A","content":"B","saedate":"1.5. - 9.5."},"8":{"big_title":"C"},"9":{}}}""",
        "7 A B 1.5. 00:00 9.5. 23:59|8 C   ")]
    public void Notices_are_read_from_any_answer(string answer, string notices)
    {
        using var game = GameWorld.Empty(prepare: () => ServiceStandIn.Current.Instead = _ => answer);
        var hub = XGlobal.instance;
        bool isDone = false;
        hub.RequestNoticeData(() => isDone = true);
        game.Step(3);
        // The callback must come even after an unreadable answer, or whoever waits for it would
        // wait forever.
        Assert.True(isDone);
        Assert.Equal(notices, string.Join('|', hub.noticeDataList
            .Select(static n => $"{n.noticeId} {n.bigTitle} {n.content} {n.startDate} {n.endDate}")));
    }

    /// <summary>
    /// The tests alter this text with Replace, so "250" and "[{" must each occur just once in it.
    /// </summary>
    const string GiftToBen = """{"mType":"0","mID":"0","avatarUrl":"http://a/b.png","goods":[{"goods_type":"1","goods_id":"1","goods_num":"250"}]}""";

    /// <summary>
    /// Goods come as a list or as a text that itself holds JSON. Broken goods cost only the goods,
    /// as the gift keeps its id 5, and an avatar that is a file path is read as null.
    /// </summary>
    [Theory]
    [InlineData("""{"mID":"5","goods":[{"goods_type":"1","goods_id":"1","goods_num":"250"}]}""", 250)]
    [InlineData("""{"mID":"5","goods":"[{\"goods_type\":\"1\",\"goods_id\":\"1\",\"goods_num\":\"250\"}]"}""", 250)]
    [InlineData("""{"mID":"5","avatarUrl":"/etc/passwd"}""", 0)]
    [InlineData("""{"mID":"5","goods":"[{"}""", 0)]
    public void Gifts_are_read_in_both_forms(string message, int coins)
    {
        using var game = GameWorld.Empty();
        XGlobal.instance.requestReturnGift(message);
        var gift = XGlobal.instance.friendsgift!;
        Assert.Equal(("5", coins, null), (gift.giftID, gift.goods.Sum(static goods => goods.goodsNum), gift.AvatarUrl));
    }

    [Fact]
    public void A_friends_gift_arrives_once()
    {
        // The remote value sets the reward to 250 coins. It is given in prepare so that it stands
        // before the game runs.
        using var game = GameWorld.InMenu(prepare: static () => GameSettings.Current.remote = new() { ["FriendRewards_Coins"] = "0,250" });
        LocalDB.UpdateTutorialStep((int)TutorialStep.Free);
        TestLogin.IsLoggedIn = true;
        XGlobal.instance.LoginFB(null);
        game.Run(5);

        // Ben plays elsewhere: he asks the same service with his own device
        string me = LocalDB.uniqueCloudUid, ben = Ask("/Gameuser/myid",
            "ciphertext=" + Uri.EscapeDataString(Envelope.Close(GameSettings.Current.envelopeSecret,
                $$"""{"uuid":"ben's","plat":"facebook","plat_id":"{{Envelope.IdOf("his proof")}}"}""", "his proof")))["data"]!.ToString();
        // The service refuses a changed amount and an added second good with status 0. The
        // untouched gift then passes with the same sender and token, so the refusals came from the
        // contents.
        Assert.Equal(0, Send(GiftToBen.Replace("250", "999999")));
        Assert.Equal(0, Send(GiftToBen.Replace("[{", """[{"goods_type":"1","goods_id":"2","goods_num":"9"},{""")));
        Assert.Equal(1, Send(GiftToBen));

        // The coins are noted before the gift arrives, as later checks compare with this number.
        int coins = PlayerInfo.Instance.amountOfCoins;
        game.Until(static () => XGlobal.instance.friendsgift != null, 40);
        game.Run(0.5f);
        game.Restart();                                 // not taken yet: it comes again
        game.Until(static () => XGlobal.instance.friendsgift != null, 40);
        game.Run(0.5f);
        MainScreen.instance!.GetFriendGrift();
        game.Run(0.5f);
        game.Tap("ClaimReward");
        // The long run gives the game time to ask the service again, and a second payment would
        // show in the coins.
        game.Run(40);
        Assert.Equal(coins + 250, PlayerInfo.Instance.amountOfCoins);
        game.Restart();
        game.Run(40);
        Assert.Null(XGlobal.instance.friendsgift);
        Assert.Equal(coins + 250, PlayerInfo.Instance.amountOfCoins);

        // Signs a message as the other device would. The token hashes user id, token word, app id,
        // uuid and stamp in this order, and "ben's0" is the uuid followed by the stamp 0, so both
        // must agree with the form.
        int Send(string gift)
        {
            string token = LumoSdk.CalculateMD5Hash(ben + GameSettings.Current.tokenWord + VornCloud.Instance.GetAppid() + "ben's0");
            string form = $"user_id={ben}&uuid=ben's&stamp=0&token={token}&to={me}&message={Uri.EscapeDataString(gift)}";
            return (int)Ask("/api/Friend/send", form)["status"]!;
        }

        static JsonObject Ask(string path, string form) => (JsonObject)JsonNode.Parse(ServiceStandIn.Current.Answer(path, form)!)!;
    }

    [Fact]
    public void A_gift_goes_from_one_players_ranking_to_the_others_menu()
    {
        using var ben = Play("Ben");
        // The service is taken while the first world is the only one, then handed to the second so
        // that both players meet on it.
        var service = ServiceStandIn.Current;
        GameCloudDataManager.SubmitWeekHighScore(700);
        ben.Run(1);
        int coins = PlayerInfo.Instance.amountOfCoins;

        using (var ann = Play("Ann", service))
        {
            ann.Until(static () => FriendsStandIn.Friends.Length > 5, 40);
            UIScreenController.Instance!.PushScreen(nameof(UITypeName.LeaderboardScreen));
            ann.Run(1);
            LeaderboardPopup.instance!.Friends.Tab.IsOn = true;
            ann.Run(8);
            ann.Tap("Gift");
            ann.Run(1);
            Assert.False(ann.Shows("Gift"));
            string id = LeaderboardPopup.instance.Friends.Players[0].fbUid;
            // Reads the other way round from its name: false just after sending, true once a day
            // has passed and a gift may be sent again.
            Assert.False(LocalDB.IsHaveSendToFriendreward(id));
            Time.SetDate(Time.Date.AddDays(1));
            Assert.True(LocalDB.IsHaveSendToFriendreward(id));
        }

        // The first player returns on 11 March, the day the other world had reached. The remote
        // reward is set again for the new start.
        ben.Restart(killed: true, prepare: static () =>
        {
            Settings();
            Time.SetDate(new(2026, 3, 11));
        });
        // Waits until the bubble stands for a gift and not for a video, since both use the same
        // place.
        ben.Until(static () => MainScreen.instance is { IsBubbleVideo: false, RewardsBubble.Active: true }, 40);
        MainScreen.instance!.GetFriendGrift();
        ben.Run(0.5f);
        ben.Tap("ClaimReward");
        ben.Run(2);
        Assert.Equal(coins + 250, PlayerInfo.Instance.amountOfCoins);

        static void Settings() => GameSettings.Current.remote = new() { ["FriendRewards_Coins"] = "0,250" };

        static GameWorld Play(string name, ServiceStandIn? shared = null)
        {
            var game = GameWorld.InMenu(prepare: () =>
            {
                // The shared service has to be in place before the game starts, or this world
                // would speak to one of its own.
                if (shared != null) Http.Handler.Value = shared;
                Settings();
                Storage.SetText("TestLoginPerson", name);
            });
            LocalDB.UpdateTutorialStep((int)TutorialStep.Complete);
            TestLogin.IsLoggedIn = true;
            XGlobal.instance.LoginFB(null);
            game.Run(6);
            // Saved outright because one of the worlds is later restarted as killed.
            LocalDB.Save();
            return game;
        }
    }
}
