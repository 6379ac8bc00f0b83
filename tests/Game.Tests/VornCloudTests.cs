/*
 * Checks the game's talk with its servers: how requests are written, signed and sealed, when they
 * are held back, and how answers turn into accounts and records. Most tests use ServiceStandIn,
 * whose Asked list keeps the path and form of each request and whose Instead can replace an
 * answer. Requests are handled while the game steps, so a test makes its calls, steps or runs the
 * game, and only then looks at the result. One test takes the HTTP handler away to reach the
 * service that the game itself brings.
 */
using LarderLane.Service;

namespace LarderLane.Tests;

public sealed class VornCloudTests
{
    [Fact]
    public void Requests_are_framed_signed_and_sealed()
    {
        using var game = GameWorld.Empty();
        var asked = ServiceStandIn.Current.Asked;
        var cloud = VornCloud.Instance;
        LumoSdk.Instance.Init();
        // The token hashes user id, a fixed word, app id, device and stamp, joined in this order
        // without separators. The same user, device and stamp must go into the calls below, or the
        // tokens differ.
        string device = cloud.GetDeviceUid(), token = LumoSdk.CalculateMD5Hash("42ladleslarder-lane" + device + "7");
        string head = $"user_id=42&uuid={device}&stamp=7&token={token}";

        // The 5000 rows asked for go out as num=1000, so the request is capped. The descending
        // order is written as 1.
        cloud.RequestRankList(null, 7, "42", device, new("1"), RankOrder.Desc, 5000);
        cloud.UploadJsonDataAES(null, 7, "42", device, "Tag", "{\"a\":\"é\n\"}", -1, 1);
        cloud.UserLoginAES(null, PlatFormType.facebook, "", 2);
        cloud.RequestServerSecTime(null);
        game.Step(3);
        Assert.Equal(("/Appdata/getRankList", $"app_id=larder-lane&{head}&rank_key=1&order=1&num=1000&version=1&debug=test"), asked[0]);
        Assert.Equal("/Gameappdata/hcommit", asked[1].Path);
        // The sealed part can't be compared as text, so only its URL-safe alphabet is checked
        // here; Inner opens it for the comparison below.
        Assert.Matches("^app_id=larder-lane&version=1&user_id=42&ciphertext=[A-Za-z0-9_-]+&debug=1$", asked[1].Form);
        Assert.Equal(
            $$"""{"user_id":"42","uuid":"{{device}}","stamp":"7","token":"{{token}}","rk":"Tag","json":"{\"a\":\"\u00e9\n\"}","version":"1"}""",
            Inner(asked[1].Form));
        // An empty user id is left out of the sealed text altogether, and so are stamp and token.
        Assert.Equal($$"""{"uuid":"{{device}}","version":"1","v_api":"2"}""", Inner(asked[2].Form));
        Assert.Equal(("/api/index/gettime", ""), asked[3]);

        static string Inner(string form) =>
            Envelope.Open(GameSettings.Current.envelopeSecret, form.Split("ciphertext=")[1].Split('&')[0])!.Value.Text;
    }

    [Fact]
    public void Statistics_leave_only_when_they_are_asked_for()
    {
        using var game = GameWorld.Empty();
        LumoSdk.Instance.Init();
        // Sent before analytics is switched on, so this name must turn up neither among the
        // requests nor in the reports.
        NexoCloud.Instance.Statistics("Quiet");
        GameSettings.Current.analytics = true;
        XGlobal.serverCrashed = true;                   // a service of another kind
        NexoCloud.Instance.RecordPoint("GemCost_CoinBox", 5);
        // The empty second name ends the list: event1 goes out alone and "Third" is dropped.
        NexoCloud.Instance.Statistics("First", "", "Third");
        NexoCloud.Instance.AddResponse("me@home", "More soup!", "Ann", null);
        game.Step(3);
        string uid = Storage.GetText("DeviceUid")!, head = $"appid=larder-lane&uid={uid}";
        Assert.NotEqual(Device.Id, uid);
        // The mail address isn't passed on; email=+ is just an encoded space. The uid is the
        // stored DeviceUid, which differs from the device's own id.
        Assert.Equal(
        [
            ("/api/Dot/OnEventVer", head + "&event3=GemCost_CoinBox&version=1&num_count=5"),
            ("/api/Dot/OnEventVer", head + "&event1=First&version=1&num_count=0"),
            ("/api/Response/addResponse", head + "&nickname=Ann&version=1&email=+&response=More+soup%21"),
        ], ServiceStandIn.Current.Asked);
        Assert.Equal(["First 1 0", "GemCost_CoinBox 1 5", "\"Ann\" More soup!"], ServiceStandIn.Current.Reports);
    }

    [Fact]
    public void After_a_crash_only_the_clock_is_asked_for()
    {
        using var game = GameWorld.Empty();
        XGlobal.serverCrashed = true;
        string? list = null, clock = null;
        // After a crash this request is answered at once with an empty text, while the one for the
        // time still goes out and gets its answer as the game steps.
        VornCloud.Instance.RequestMultiLangMail("42", 4, answer => list = answer);
        VornCloud.Instance.RequestServerSecTime(answer => clock = answer);
        Assert.Equal("", list);                 // before the call has returned
        game.Step(3);
        Assert.Equal($"{LocalDB.GetCurTimeSeconds()}", clock);
    }

    [Fact]
    public void The_game_brings_a_service_along()
    {
        // Without a handler and with an empty server address, the login is left to the game's own
        // service.
        using var game = GameWorld.Empty(prepare: static () => Http.Handler.Value = null);
        GameSettings.Current.accountServer = "";
        LumoSdk.Instance.Init();
        string? answer = null;
        VornCloud.Instance.UserLoginAES(text => answer = text, PlatFormType.none, "", 1);
        // Waits up to 1000 times 5 ms, about five seconds of real time. The game has to step in
        // between, or the answer would not be delivered.
        for (int i = 0; i < 1000 && answer == null; i++)
        {
            Thread.Sleep(5);                    // it works in its own time
            game.Step();
        }
        Assert.Contains("\"status\":1", answer);
        game.World.Quit();
        Assert.True(DataFiles.Exists("accounts.db"));
    }

    [Fact]
    public void Everybody_gets_an_account_that_knows_him()
    {
        using var game = GameWorld.InMenu();
        var service = ServiceStandIn.Current;
        var hub = XGlobal.instance;
        game.Until(() => hub.myselfPlayer is { name: not "" });
        game.Run(0.2f);
        string user = LocalDB.uniqueCloudUid;
        Assert.Equal((user, LocalDB.playerChangedName), (hub.myselfPlayer!.uid, Stored().name));
        Assert.Equal("202611", hub.GetWeekDate());

        // Logging in again while the account is known must not ask the service a second time, so
        // the count stays at 1.
        hub.LoginVornCloud();
        game.Run(2);
        Assert.Equal(1, service.Count("/Gameuser/myid"));

        // a social login names the same account, and takes its name along
        TestLogin.IsLoggedIn = true;
        hub.LoginFB(null);
        game.Until(() => hub.myselfPlayer.fbUid != "");
        game.Run(0.2f);
        Assert.Equal((user, hub.myRealFbUid), (LocalDB.uniqueCloudUid, Stored().fbUid));

        // The restart shows that both the user id and the social login are found again without
        // another LoginFB.
        game.Restart();
        game.Until(static () => XGlobal.instance.myselfPlayer is { fbUid: not "" });
        Assert.Equal(user, LocalDB.uniqueCloudUid);

        // Reads the record back from the service into a fresh table, so the checks see what was
        // uploaded and not what the game holds in memory.
        VornUserTable Stored()
        {
            var record = new VornUserTable(user);
            VornCloud.Instance.RequestAllJsonDataAES(record.UpdateUserData, 0, user, VornCloud.Instance.GetDeviceUid(), "PlayerRecord", 1);
            game.Step(3);
            return record;
        }
    }

    /// <summary>
    /// An empty answer, one that isn't JSON and a status of -1 mean that the service is down.
    /// Status 0 only refuses the login, so the service still counts as up; there is no player in
    /// either case.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("<html>", true)]
    [InlineData("""{"status":-1}""", true)]
    [InlineData("""{"status":0}""", false)]
    public void Without_a_sound_login_the_game_goes_on(string answer, bool isDown)
    {
        using var game = GameWorld.InMenu(prepare: () => ServiceStandIn.Current.Instead = path => path == "/Gameuser/myid" ? answer : null);
        game.Run(2);
        Assert.Equal((isDown, true), (XGlobal.serverCrashed, XGlobal.instance.myselfPlayer == null));
    }

    [Fact]
    public void Records_are_read_from_any_answer()
    {
        var players = VornUserTable.NewSetUserTableListByUserData(
            """{"status":1,"data":{"9":{"playerName":"A","playerLvl":"7","friendList":"false"},"2":{"score":50,"friendList":"123456,abcdef"},"3":0}}""")!;
        Assert.Equal([("9", "A", 7, -1), ("2", "", 0, 50)], players.Select(static p => (p.uid, p.name, p.playerLevel, p.rankScore)));
        Assert.Null(players[0].friendList);
        Assert.Equal(["123456", "abcdef"], players[1].friendList!);
        Assert.Empty(VornUserTable.NewSetUserTableListByUserData("""{"status":1,"data":[]}""")!);
        // A status of 0 gives null, unlike the empty list for a good answer without players. A
        // player listed twice spoils the whole answer.
        Assert.Null(VornUserTable.NewSetUserTableListByUserData("""{"status":0,"data":[]}"""));
        Assert.Null(VornUserTable.NewSetUserTableListByUserData("""{"status":1,"data":{"9":{},"9":{}}}"""));

        // A score that isn't a number drops its row, so 2 is missing and the others keep their
        // order.
        var scores = VornUserTable.CreateUserTableListByRankScore("""{"status":1,"data":{"9":70,"2":"much","4":60}}""")!;
        Assert.Equal([("9", 70), ("4", 60)], scores.Select(static p => (p.uid, p.rankScore)));
        // Only rows that are already in the list are filled in: 5 isn't added, and 4 keeps its
        // empty name.
        VornUserTable.SetUserTableListByUserData(scores, """{"status":1,"data":{"9":{"playerName":"A"},"5":{"playerName":"B"},"4":{}}}""");
        Assert.Equal(["A", ""], scores.Select(static p => p.name));
    }
}
