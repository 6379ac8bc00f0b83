/*
 * Covers what reaches the game from its platform: rewarded videos, payments, the back key, SDK
 * messages and the settings file. Outcomes of videos and payments are seen through callbacks and
 * through Ear, which records the message bus. SDK messages are fed straight into LumoSdkListener
 * and come out as events. Settings are written in prepare, because they have to lie in place
 * before the game reads them.
 */
namespace LarderLane.Tests;

/// <summary>Videos, purchases and what comes back from them.</summary>
public class PlatformTests
{
    [Fact]
    public void Only_a_video_watched_to_its_end_pays()
    {
        using var game = GameWorld.InMenu();
        var seen = new Ear();
        string paid = "";
        XGlobal.instance.GetFreeGem(() => paid += "first");
        game.Run(1);
        // The first second lets the video open; after that Time.Now must not move while the game
        // is still being run.
        double gameTime = Time.Now;
        game.Run(1);
        Assert.Equal(gameTime, Time.Now);                       // the game stands still behind it
        game.Tap("CloseVideo");
        // Closing early gives no callback, no message and no stored time, but the sound must be
        // back at full volume.
        Assert.Equal(("", 0, false), (paid, seen.Count(MsgType.GetFreeMoneySuccess), Storage.Has("GemSTime")));
        Assert.True(Audio.ListenerVolume == 1 && !game.Shows("VideoStandIn"));

        XGlobal.instance.GetFreeGem(() => paid += "second");
        game.Run(VideoStandIn.Seconds + 0.5f);
        game.Tap("CloseVideo");
        // "second" alone also shows that the first callback was dropped for good; had it run late,
        // the text would be "firstsecond".
        Assert.Equal(("second", 1), (paid, seen.Count(MsgType.GetFreeMoneySuccess)));
        // The last argument is a tolerance of two seconds, as the stored time was taken a little
        // earlier than this one.
        Assert.Equal(LocalDB.GetCurTimeSeconds(), long.Parse(Storage.GetText("GemSTime")), 2.0);
    }

    [Fact]
    public void Every_end_of_a_purchase_is_told()
    {
        using var game = GameWorld.InMenu();
        var seen = new Ear();
        // Success is told by a different message for id 3 than for id 35, while cancelling and
        // failing have one each.
        foreach (var (button, id, message) in new[]
        {
            ("StoreBuy", 3, MsgType.SaveMePaySuccess), ("StoreBuy", 35, MsgType.PaySuccess), ("StoreCancel", 3, MsgType.PayCancel),
            ("StoreFail", 3, MsgType.PayFailed),
        })
        {
            seen.Heard.Clear();
            XGlobal.instance.DoBilling(id);
            game.Step(2);
            game.Tap(button);
            // Only messages with a number as body are compared, and there must be exactly one,
            // carrying the id that was bought.
            Assert.Equal([(message, id)], seen.Heard.Where(heard => heard.Body is int).Select(heard => (heard.Type, (int)heard.Body!)));
        }

        seen.Heard.Clear();
        XGlobal.instance.DoBilling(XGlobal.XReadOnly.BuyGiftsLimit_Novice);
        game.Step(2);
        game.Tap("StoreBuy");
        // A limited pack also tells both sale displays, in this order. UpdateNums is left out
        // because it is not what is tested here.
        Assert.Equal([MsgType.PaySuccess, MsgType.supersalebyself, MsgType.supersaleinshop],
            seen.Heard.Select(heard => heard.Type).Where(type => type != MsgType.UpdateNums));
        Assert.Equal(1, Storage.GetInt("BuyGiftsLimit_Novice"));
    }

    [Fact]
    public void The_back_key_asks_before_it_ends_the_game()
    {
        using var game = GameWorld.InMenu();
        Escape();
        Assert.False(game.Shows("LeaveQuestion"));              // not before the tutorial lets go
        TutorialStep.Free.Begin();
        Escape();
        Assert.True(game.Shows("LeaveQuestion") && Time.IsHalted);
        // The same key takes the question away again, and time must run on afterwards.
        Escape();
        Assert.False(game.Shows("LeaveQuestion") || Time.IsHalted);
        Escape();
        game.Tap("LeaveGame");
        Assert.True(game.World.QuitRequested);

        void Escape()
        {
            Input.KeyPress(Key.Escape);
            game.Step(3);
        }
    }

    [Fact]
    public void Messages_become_events_and_broken_ones_failures()
    {
        using var game = GameWorld.Empty();
        string heard = "";
        LumoSdkListener.OnAdEvent += (type, id, tag, kind) => heard = $"{type} {id} {tag} {kind}";
        LumoSdkListener.OnNetworkStatusChanged += status => heard = status.ToString();
        // Fields are parted by "|". For a reward they are result, id and tag: 0 with an id
        // succeeds, a missing tag becomes Default, and a missing id becomes -1 and makes it a
        // failure even with 0. For the network only an empty text means Online.
        foreach (var (message, text, expected) in new[]
        {
            ("onReceiveReward", "0|100|reward", "RewardAdShowFinished 100 reward 2"),
            ("onReceiveReward", "1|100", "RewardAdShowFailed 100 Default 2"),
            ("onReceiveReward", "0", "RewardAdShowFailed -1 Default 2"), ("onVideoAdClosed", "reward|x", "RewardAdClosed -1 reward 2"),
            ("onAdLoaded", "2|reward", "RewardAdLoadCompleted -1 reward 2"), ("onAdLoaded", "", "FullAdLoadCompleted -1 Default 1"),
            ("onNetworkStatusChanged", "0", "Offline"), ("onNetworkStatusChanged", "x", "Offline"), ("onNetworkStatusChanged", "", "Online"),
        })
        {
            LumoSdkListener.Instance.Receive(message, text);
            Assert.Equal(expected, heard);
        }
        LumoSdkListener.Instance.Receive("onPaymentSuccess", "no number");              // nobody listens, so nobody minds
    }

    [Fact]
    public void Settings_explain_exactly_what_holds_without_them()
    {
        using var game = GameWorld.Empty();
        Assert.NotNull(GameSettings.Current);
        string explained = DataFiles.ReadText("settings.json")!;
        // Uncomments the setting lines only: the pattern wants two spaces, the slashes and then a
        // quoted name with a colon, so plain explanations stay comments.
        string active = System.Text.RegularExpressions.Regex.Replace(explained, "(?m)^  // (?=\"\\w+\":)", "  ");
        Assert.Equal(Json.Write(new GameSettings()), Json.Write(Json.Read<GameSettings>(active)));
        // Counting the fields catches a new setting that nobody has explained in the file.
        Assert.Equal(typeof(GameSettings).GetFields().Length, ((System.Text.Json.Nodes.JsonObject)Json.Parse(active)!).Count);
    }

    /// <summary>
    /// The first three texts cannot be read as a settings object, so even the legible "off" is
    /// lost. The last one is sound JSON with bad values, and there "off" holds while the others
    /// fall back one by one.
    /// </summary>
    [Theory]
    [InlineData("null", "simulate")]
    [InlineData("", "simulate")]
    [InlineData("{ \"adverts\": \"off\"", "simulate")]
    [InlineData("""{ "remote": null, "profileSecret": null, "sdk": "yes", "country": 7, "adverts": "off", "remote": { "a": null } }""", "off")]
    public void A_bad_setting_costs_only_itself(string text, string adverts)
    {
        using var game = GameWorld.Empty(prepare: () => DataFiles.WriteAtomically("settings.json", text));
        GameSettings now = GameSettings.Current, usual = new();
        // A null secret, "yes" for sdk and 7 for country give the usual values, and the null entry
        // in remote is dropped, which leaves a count of 0.
        Assert.Equal((adverts, usual.profileSecret, true, "", 0), (now.adverts, now.profileSecret, now.sdk, now.country, now.remote.Count));
        Assert.Contains(Log.Recent, static line => line.Contains("settings.json"));
    }

    [Fact]
    public void The_country_of_the_settings_counts_without_being_asked_for()
    {
        // The lower-case code must come out as "JP" and choose the language as well.
        using var game = GameWorld.Boot(prepare: () => DataFiles.WriteAtomically("settings.json", """{ "country": "jp" }"""));
        Assert.Equal(("JP", "Japanese"), (LocalDB.countryCode, LocalDB.GetLocalLanguage()));
    }

    /// <summary>Hears the message bus.</summary>
    sealed class Ear : MsgMediator
    {
        public readonly List<(MsgType Type, object? Body)> Heard = [];

        /// <summary>
        /// Registers itself, so an Ear hears only what is sent after it was made.
        /// </summary>
        public Ear() => MsgFacade.registorMediator(this);
        public int Count(MsgType type) => Heard.Count(heard => heard.Type == type);
        /// <summary>
        /// Neither callback is called; the Ear only listens and does not answer.
        /// </summary>
        public void handleMsg(MsgType type, object? body, Action? first, Action? second) => Heard.Add((type, body));
    }
}
