/*
 * Covers what happens between the start of the process and the menu: the age question, language,
 * day counters, carried-over progress and the server's clock. Tests that need the start itself use
 * GameWorld.Boot, the others GameWorld.InMenu. State for a start is written in the prepare
 * callback, since the game reads it while booting. Restart begins again on the same storage, and
 * with killed set only what was committed is expected to survive.
 */
namespace LarderLane.Tests;

public class BootTests
{
    [Fact]
    public void First_start_asks_the_age_loads_and_remembers()
    {
        using var game = GameWorld.Boot();
        game.Run(3);
        Assert.False(LoadScene.finished);                       // nothing loads before the age is told
        Assert.Equal("How old are you?", game.Says("Question"));

        // AgeClear takes away just the last digit: 2, 4, clear, 5 gives 25.
        foreach (string key in (string[])["Digit2", "Digit4", "AgeClear", "Digit5"]) game.Tap(key);
        Assert.Equal("25", game.Says("Age"));
        game.Tap("AgeOk");
        // The birthday is taken as still to come this year, so 25 in 2026 gives 2000.
        Assert.Equal(2026 - 25 - 1, LocalDB.GetUserBornYear());

        game.Until(() => LoadScene.finished);
        game.Run(1);
        Assert.Equal(6, Storage.GetInt("TutorialStepTrack"));
        Assert.Equal("English", LanguageManager.instance!.CurrentLanguage);
        // The fallback of -99 tells a key that was never written from one that holds 0 or -1.
        foreach (var (key, value) in new Dictionary<string, int>
        {
            ["FistInstallDate"] = 1, ["Start20ad"] = 1, ["GetContinueOpenDays"] = 1, ["OpenTimesOneDay"] = 0, ["CharacterUpgradeNumQuillo0"] = 1,
            ["CharacterUpgradeNumBexel0"] = 0, ["CheckBuildRoom"] = 1, ["CheckBuildRoom_2"] = 1, ["DailyReward_today"] = -1,
        })
            Assert.Equal((key, value), (key, Storage.GetInt(key, -99)));
        Assert.Equal("Cereal", Storage.GetText("DailyTaskRewardIngredient"));

        // Loading waits for the age, so getting through it without a tap shows that the saved year
        // was found.
        game.Restart();                                         // nobody is asked twice
        game.Until(() => LoadScene.finished);
    }

    /// <summary>
    /// The country decides between the two Chinese scripts, and a language without a translation of
    /// its own, such as Swedish, falls back to English.
    /// </summary>
    [Theory]
    [InlineData("de", "AT", "German")]
    [InlineData("ar", "EG", "Arabic")]
    [InlineData("pt", "BR", "Portuguese")]
    [InlineData("zh", "SG", "Chinese(Simplified)")]
    [InlineData("zh", "HK", "Chinese(Traditional)")]
    [InlineData("sv", "SE", "English")]
    public void The_first_start_speaks_the_language_of_the_system(string language, string country, string spoken) =>
        Assert.Equal(spoken, LanguageManager.For(language, country));

    [Fact]
    public void Another_language_shows_at_once_and_survives_any_end()
    {
        using var game = GameWorld.InMenu();
        var label = game.World.Add(Widgets.Saying("Here", 0, 0, 300, 50, Lettering.Label, "Store_Buy"));
        var sentence = label.Get<LanguageLocal>()!;
        foreach (var (language, text) in new[] { ("English", "Buy"), ("Arabic", "شراء"), ("Thai", "ซื้อ"), ("Chinese(Simplified)", "购买") })
        {
            LocalDB.UpdateLocalLanguage(language);
            // The label is read right after the message, with no frame between, so listeners have
            // to change their text at once.
            MsgFacade.sendMsg(MsgType.LanguageChange);
            Assert.Equal(text, game.Says("Here"));
        }
        // The entry has only an English text while the game speaks Chinese, so this also shows the
        // fallback for a missing translation.
        LanguageManager.instance!.languageLocalDict["Sum"] = new() { English = "{0} of {1}" };
        sentence.ReplaceTextLanguage("", "Sum", "3", "5");
        Assert.Equal("3 of 5", game.Says("Here"));
        sentence.ReplaceText("Sum", "");                        // without a value a sentence stays as it is
        Assert.Equal("3 of 5", game.Says("Here"));

        LocalDB.musicOn = false;
        LocalDB.SaveAudioSet();
        game.Restart();
        Assert.Equal(("Chinese(Simplified)", false), (LanguageManager.instance!.CurrentLanguage, LocalDB.musicOn));

        // German is committed by Save and French is not; after a kill the last committed choice
        // counts.
        LocalDB.UpdateLocalLanguage("German");
        LocalDB.Save();
        LocalDB.UpdateLocalLanguage("French");                  // never committed
        game.Restart(killed: true);
        Assert.Equal("German", LocalDB.GetLocalLanguage());
    }

    [Fact]
    public void Starts_and_days_are_counted_and_habits_reported_once()
    {
        var events = new List<string>();
        using var game = GameWorld.Boot(date: new(2026, 12, 30, 9, 0, 0), prepare: () => LocalSdk.Tracked = (name, _) => events.Add(name));
        // With the boot these are four starts. OpenTimesOneDay begins at 0 and so ends at 3, while
        // the other key counts the starts themselves and ends at 4.
        Start(); Start(); Start();
        Assert.Equal((3, 4), (Storage.GetInt("OpenTimesOneDay"), Storage.GetInt("app_open_4_in_1_day")));
        Assert.Single(events, "app_open_3_in_1_day");
        Assert.Single(events, "app_open_4_in_1_day");

        // The first start of a new day sets the count of that day back to 0 and makes the row of
        // days one longer.
        Start(1);
        Assert.True(LocalDB.isNewDay);
        Assert.Equal((0, 2), (Storage.GetInt("OpenTimesOneDay"), Storage.GetInt("GetContinueOpenDays")));
        Start(1);                                               // over the new year
        Assert.Equal(3, Storage.GetInt("GetContinueOpenDays"));
        Assert.Single(events, "sign_in_3_days");
        // Skipping a day breaks the row, which begins again at 1.
        Start(2);
        Assert.Equal(1, Storage.GetInt("GetContinueOpenDays"));
        Start(-3);                                              // a clock that was set back brings no new day
        Assert.False(LocalDB.isNewDay);
        Assert.Single(events, "app_open_3_in_1_day");

        // The hook is set again for each start, and all starts write to the same list, so an event
        // that is reported twice would show up.
        void Start(int daysLater = 0) => game.Restart(daysLater, prepare: () => LocalSdk.Tracked = (name, _) => events.Add(name));
    }

    [Fact]
    public void Old_progress_is_carried_over_once()
    {
        using var game = GameWorld.Boot(prepare: () =>
        {
            // Both steps are marked as done, but CheckBuildRoom_2, which a first start also sets,
            // is left open, so the finished city is still to be carried over.
            foreach (string done in (string[])["ResetCharacterUpdateGameVersion_1", "CheckBuildRoom"]) Storage.SetInt(done, 1);
            Storage.SetInt("TutorialStep", 20);
            Storage.SetInt("GetCityCompleteRewardMainCity_Enter", 1);
            Storage.SetInt("PExp", OlderHalfWay(8));
        });
        var hub = XGlobal.instance;
        int rooms = GlobalData.Instance.GetBuildRoomInfo(CityTransitionType.MainCity_Enter).Count;
        Assert.InRange(rooms, 1, 20);
        Assert.Equal(8 + rooms, hub.GetPlayerCurLevel());       // half of level 8 stayed half, and each finished room is worth a level
        Assert.Equal(1, LocalDB.GetCityMapRoomInfo(CityTransitionType.MainCity_Enter, rooms));
        int exp = LocalDB.GetCharacterExp();
        // A second start must not pay for the rooms again.
        game.Restart();
        Assert.Equal(exp, LocalDB.GetCharacterExp());

        // Gives the experience midway between the old totals for this level and the next, so a
        // conversion that loses the share of a level, or rounds it up, lands on another level.
        static int OlderHalfWay(int level)
        {
            var hub = new XGlobal();
            return (hub.CalcOlderExpAllLevel(level) + hub.CalcOlderExpAllLevel(level + 1)) / 2;
        }
    }

    [Fact]
    public void Numbers_that_somebody_has_forged_stop_nobody()
    {
        using var game = GameWorld.InMenu(prepare: static () =>
        {
            // A step, a room state and a character number outside what the game expects. The map
            // is opened to show that a screen copes with them, and the room and the character then
            // read as 0.
            foreach (var (key, value) in (ReadOnlySpan<(string, int)>)[("TutorialStep", 21), ("MapMainCity_Enter1", -3), ("preCharacter", 77)])
                Storage.SetInt(key, value);
        });
        UIScreenController.Instance!.PushScreen(nameof(UITypeName.MapPopUI));
        game.Run(0.5f);
        Assert.Equal((0, 0), (LocalDB.GetCityMapRoomInfo(CityTransitionType.MainCity_Enter, 1), PlayerInfo.Instance.currentCharacter));
    }

    [Fact]
    public void The_servers_clock_is_taken_once_and_a_silent_server_left_in_peace()
    {
        const string clock = "/api/index/gettime";
        string answer = "";
        using var game = GameWorld.InMenu(prepare: () => ServiceStandIn.Current.Instead = path => path == clock ? answer : null);
        // The request is made on each of 3600 steps, yet only 2 to 20 may reach the server: it is
        // asked again after an empty answer, but with pauses.
        for (int i = 0; i < 60 * 60; i++)
        {
            LocalDB.RequestTimeServer(0);                       // as a screen does that misses the clock
            game.Step();
        }
        Assert.InRange(ServiceStandIn.Current.Count(clock), 2, 20);
        Assert.False(LocalDB.getAppStartServiceTime);

        answer = "1700000000";
        game.Until(() => { LocalDB.RequestTimeServer(0); return LocalDB.getAppStartServiceTime; });
        Assert.Equal("1700000000", Storage.GetText("EvtSevTim"));
        // 1700000000 is 22:13:20 UTC on that day, so the game's clock runs seven hours behind UTC.
        // Two seconds are allowed for the time that passes in the test.
        Assert.Equal(new DateTime(2023, 11, 14, 15, 13, 20), LocalDB.GetServerNow(), TimeSpan.FromSeconds(2));

        LocalDB.UpdateWeekTimes(46);
        // Asking uses the new week up: the first call says yes and the second no, so a caller must
        // keep the answer.
        Assert.Equal((true, false), (LocalDB.IsNewWeek(), LocalDB.IsNewWeek()));
    }

    [Fact]
    public void Without_the_sdk_the_game_goes_on()
    {
        using var game = GameWorld.InMenu(prepare: () => DataFiles.WriteAtomically("settings.json", """{ "sdk": false, }"""));
        // Without the SDK the calls give neutral answers: empty JSON, -1 and no notch. Billing has
        // no result to compare, so the test passes if nothing throws during the second after it.
        Assert.Equal(("{}", -1, false), (LumoSdk.Instance.GetPaymentData(1),
            XGlobal.Get_ShowRemoteConfig_byindex(RemoteConfigVideoAndBilling.Video_SaveMe_Enable, 0), LumoSdk.Instance.HasNotch()));
        XGlobal.instance.DoBilling(1);
        game.Run(1);
    }
}
