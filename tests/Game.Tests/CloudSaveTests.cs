namespace LarderLane.Tests;

/// <summary>One player with two computers.</summary>
public sealed class CloudSaveTests
{
    static PlayerInfo Player => PlayerInfo.Instance;
    static GameCloudDataManager Cloud => GameCloudDataManager.Instance;

    static GameWorld Play(ServiceStandIn? sharedService = null)
    {
        var game = GameWorld.InMenu(prepare: () =>
        {
            if (sharedService != null) Http.Handler.Value = sharedService;
            GameSettings.Current.cloudSave = true;
            Storage.SetText("TestLoginPerson", "Ann");
        });
        LocalDB.UpdateTutorialStep((int)TutorialStep.Free);
        return game;
    }

    static void Login(GameWorld game)
    {
        TestLogin.IsLoggedIn = true;
        XGlobal.instance.LoginFB(null);
        game.Run(8);
    }

    [Fact]
    public void Whoever_has_played_on_two_computers_is_asked_which_game_goes_on()
    {
        using var first = Play();
        var service = ServiceStandIn.Current;
        (Player.amountOfCoins, Player.amountOfKeys, Player.highestScore) = (4321, 87, 500);
        LocalDB.UpdateCharacterExp(3000);
        // UpdateIngredientCount adds a difference, so subtracting the present count gives six eggs
        // whatever was there before.
        LocalDB.UpdateIngredientCount(IngredientType.Egg, 6 - LocalDB.GetIngredientCount(IngredientType.Egg));
        Player.UnlockTheme(CharacterType.Bexel, 2);
        LocalDB.UpdateCharacterPropLevel(CharacterType.Quillo, 0, PropType.coinmagnet, 4);
        int level = XGlobal.instance.GetPlayerCurLevel();
        Login(first);
        // Leaves time for the upload, which the second world needs as its cloud record.
        first.Run(40);
        Assert.Equal((Device.Id, "4321"), (Cloud.LocalDataDic!["DeviceId"], Cloud.LocalDataDic["Coin"]));
        Assert.Contains("/Gameappdata/hcommit", service.Asked.Select(static a => a.Path));

        using var second = Play(service);
        (Player.amountOfCoins, Player.amountOfKeys, Player.highestScore) = (99999, 5, 900);
        // This game has more coins and the better score but fewer gems and a lower level, so
        // neither save is ahead in everything and the player has to choose.
        Player.UnlockTheme(CharacterType.Quillo, 3);
        CharacterScreenManager.Instance.SelectCharacter(CharacterType.Quillo, 3);
        Login(second);
        Assert.True(second.Shows("Save_Files"));
        Assert.Equal(($"Lv{level}", "4321", "87"), (Figure("Cloud", "Level"), Figure("Cloud", "Coins"), Figure("Cloud", "Gems")));
        // Thousands are parted by a no-break space, which an ordinary space would not match.
        Assert.Equal(("900", "99\u00A0999"), (Figure("Device", "Score"), Figure("Device", "Coins")));
        // Choosing and going back must leave the device's game untouched; only the confirmation
        // below replaces it.
        second.Tap("ChooseDevice");
        second.Tap("Back");
        Assert.Equal(99999, Player.amountOfCoins);
        second.Tap("ChooseCloud");
        second.Tap("ConfirmCloud_save");
        // Coins and gems come from the cloud, but the high score is the better of both: 900 here
        // against 500 there.
        Assert.Equal((4321, 87, 900), (Player.amountOfCoins, Player.amountOfKeys, Player.highestScore));
        Assert.Equal((6, 4, true), (LocalDB.GetIngredientCount(IngredientType.Egg),
            LocalDB.GetCharacterPropLevel(CharacterType.Quillo, 0, PropType.coinmagnet), Player.IsThemeUnlockedForCharacter(CharacterType.Bexel, 2)));
        Assert.Equal(0, Player.currentThemeIndex);                      // that look belonged to the other game
        second.Tap("Oksave_success");
        second.Run(1);
        Assert.True(second.Find<UnlockTip>().IsShown);                 // it is further than what was here
        Cloud.SendLocalGameData(true);
        second.Run(5);
        Assert.False(second.Shows("Save_Files"));                       // once is enough

        string Figure(string side, string name) => second.Object(side).FindDeep(name)!.GetInChildren<Text>()!.Value;
    }

    [Fact]
    public void A_damaged_record_changes_nothing()
    {
        using var game = Play();
        game.Until(static () => XGlobal.instance.myselfPlayer != null);
        // Builds a complete record that serves as a template, so that the copy below differs only
        // in the two entries set there.
        Cloud.UploadGameData(false);
        Assert.Equal("0", Cloud.LocalDataDic!["DataVersion"]);
        int coins = Player.amountOfCoins;
        // The negative card count must make the whole record fail, and the valid 77 coins must not
        // slip in before the refusal. With that one entry set to 4 the same record is accepted,
        // which proves that nothing else was wrong with it.
        Cloud.serverDataDic = new(Cloud.LocalDataDic) { ["Coin"] = "77", ["CardBag_3_10"] = "-4" };
        Assert.False(Cloud.CoverLocalGameData(true));
        Assert.Equal(coins, Player.amountOfCoins);
        Cloud.serverDataDic["CardBag_3_10"] = "4";
        Assert.True(Cloud.CoverLocalGameData(true));
        Assert.Equal((77, 4), (Player.amountOfCoins, LocalDB.GetCardBagCount((CardBagType)3, false)));
    }

    [Fact]
    public void Without_an_answer_nothing_is_overwritten()
    {
        using var game = Play();
        Login(game);
        var service = ServiceStandIn.Current;
        service.Instead = static path => path.EndsWith("/hgetall") ? "" : null;
        // The login has made requests of its own, so the list is emptied before counting.
        service.Asked.Clear();
        Cloud.SendLocalGameData(true);
        game.Run(5);
        Assert.DoesNotContain("/Gameappdata/hcommit", service.Asked.Select(static a => a.Path));
        // With the setting off, not even the read request may go out.
        GameSettings.Current.cloudSave = false;
        service.Asked.Clear();
        Cloud.SendLocalGameData(true);
        game.Run(5);
        Assert.Equal(0, service.Count("/Gameappdata/hgetall"));
    }
}
