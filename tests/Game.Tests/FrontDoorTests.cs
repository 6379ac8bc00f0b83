/*
 * Uses the menu as a player does: the tab bar, taps on the character and the street, settings,
 * logins and gift codes. Menu brings up the game with the tutorial done and FrontUI on top, and
 * most tests then tap things by name, let time pass and look at the screen on top or at the stored
 * gems. Touch reaches things in the scene, which have colliders, where the tap of GameWorld goes
 * through the interface. Logins and codes are answered by TestLogin and ServiceStandIn, so a test
 * decides what comes back and when.
 */
namespace LarderLane.Tests;

/// <summary>The tabs and the settings, as a player uses them.</summary>
public class FrontDoorTests
{
    static UIScreenController Screens => UIScreenController.Instance!;
    static MainButtomButtonCtrl Bar => MainButtomButtonCtrl.instance!;

    /// <summary>The menu of somebody who has learned everything.</summary>
    static GameWorld Menu(Action? prepare = null)
    {
        // The preparation runs when the game is loaded but before FrontUI is pushed, so the screen
        // opens with what it has changed. That differs from the preparation of GameWorld.InMenu,
        // which comes before anything is loaded.
        var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        PlayerInfo.Instance.tutorialCompleted = true;
        prepare?.Invoke();
        Screens.PushScreen(nameof(UITypeName.FrontUI));
        game.Run(1);
        return game;
    }

    [Fact]
    public void A_tab_opens_its_screen_and_locks_the_bar_until_that_is_there()
    {
        using var game = Menu();
        // The order visits all five tabs, with jumps in both directions. The scrollbar's value is
        // the tab times 0.213, so tab 4 stands at 0.852.
        foreach (var (tab, screen, value) in new[]
        {
            (4, "LeaderboardScreen", 0.852f), (0, "ShopPopup", 0f), (1, "CharacterScreen", 0.213f), (3, "MapPopUI", 0.639f), (2, "FrontUI", 0.426f)
        })
        {
            Assert.True(game.World.Interface.Tap(Bar.btnAnis[tab].Object.Find("Area")!));
            game.Step(2);
            Bar.OnClickButtonByIndex((tab + 1) % 5);                    // too early: it is lost
            // The early click was for the next tab, 0 after 4. Neither the screen nor the index
            // may follow it while the bar is moving.
            Assert.Equal((screen, tab), (Screens.TopScreenName, Bar.curBtnIndex));
            game.Run(1.2f);
            Assert.False(Bar.isInMove);
            Assert.Equal(value, Bar.scrollbar!.Value, 0.001f);
            Assert.Equal(2, Bar.btnAnis[tab].Object.Children[0].LocalScale.X);
            // Buttons lie 120 apart around the middle one: tab 0 at -240, tab 2 at 0, tab 4 at
            // 240.
            Assert.Equal((tab + 1 - 3) * 120, Bar.btnAnis[tab].Object.LocalPosition.X, 0.5f);
        }
        // Leaves the bar on another tab than FrontUI's, so that its return to tab 2 below is a
        // real change.
        Bar.OnClickButtonByIndex(3);
        game.Run(1.2f);
        (Bar.Object.Active, Bar.hasInit) = (false, false);              // as a run does
        Screens.PushScreen(nameof(UITypeName.FrontUI));
        game.Run(1);
        // Pushing FrontUI must switch the bar on again and bring it to rest on tab 2, without a
        // tap.
        Assert.Equal((2, false, true, 0f), (Bar.curBtnIndex, Bar.isInMove, Bar.Object.Active, MathF.Round(Bar.btnAnis[2].Object.LocalPosition.X)));
        Assert.Equal(0.426f, Bar.scrollbar!.Value, 0.001f);
        TutorialStep.Basket.Begin();
        Bar.RefreshToturailStep();
        game.World.Interface.Tap(Bar.btnAnis[4].Object.Find("Area")!);  // behind its padlock
        Assert.Equal("FrontUI", Screens.TopScreenName);
        // Lifts the padlocks first, so that only isInCreateMapRoom is left to hold back the click
        // on the shop.
        TutorialStep.Free.Begin();
        Bar.isInCreateMapRoom = true;
        Bar.OnClickButtonByIndex(0);
        Assert.Equal("FrontUI", Screens.TopScreenName);
    }

    [Theory]
    [InlineData("ColliderPlayerCharacter", 17, "FrontUI")]
    [InlineData("ColliderPlayerCharacter", 18, "CharacterScreen")]
    [InlineData("ClickIntoMapScreenCollider", 18, "MapPopUI")]
    [InlineData("ClickIntoMapScreenCollider", 0, "FrontUI")]            // there would be no bar to come back with
    public void Character_and_street_can_be_tapped(string thing, int step, string opens)
    {
        using var game = Menu();
        LocalDB.UpdateTutorialStep(step);
        // Step 0 stands for a player still in the tutorial, the other steps for one who has
        // finished it. The cases 17 and 18 lie on both sides of the step from which the character
        // answers.
        PlayerInfo.Instance.tutorialCompleted = step > 0;
        Touch(game, thing);
        Assert.Equal(opens, Screens.TopScreenName);
    }

    [Fact]
    public void Who_taps_a_celebration_away_does_not_tap_the_character_behind_it()
    {
        using var game = Menu();
        Unlocking.Celebrate(CharacterType.Quillo, 1);
        game.Run(1);
        // Without the celebration in front, a touch here can open CharacterScreen. This one may
        // close the celebration and do no more.
        Touch(game, "ColliderPlayerCharacter");
        Assert.Equal(("", "FrontUI"), (Screens.CurrentPopupName, Screens.TopScreenName));
    }

    static void Touch(GameWorld game, string thing)
    {
        // Aims at the middle of the collider as the main camera sees it. The pixel is worked out
        // once, so press and release meet the same spot even if the thing moves in between.
        var pixel = Camera.Main!.WorldToScreen(game.Object(thing).Get<Collider>()!.Bounds.Center);
        Input.Press(new(pixel.X, pixel.Y));
        game.Step(2);
        Input.Release(new(pixel.X, pixel.Y));
        game.Run(1);
    }

    [Fact]
    public void Children_can_neither_change_their_name_nor_log_in()
    {
        // The year is counted from the game's own date, so the player stays 14 whatever the clock
        // of the machine says.
        using var game = Menu(static () => LocalDB.UpdateUserBornYear(Time.Date.Year - 14));
        game.Tap("SettingsBtn");
        Assert.True(game.Find<SettingsPopup>().nameInputField!.ReadOnly);
        foreach (string thing in (string[])["Rename", "SocialLogin", "FirstLogin"]) Assert.False(game.Shows(thing));
    }

    [Fact]
    public void Names_are_stored_without_unwanted_words_and_codes_as_they_are()
    {
        using var game = Menu();
        game.Tap("SettingsBtn");
        game.Run(0.5f);
        // Both fields get the same text, so any difference between the stored name and the code
        // comes from the field.
        foreach (string field in (string[])["Rename", "GiftCode"])
        {
            game.Tap(field);
            Input.Type("Damn Good");
            game.Step();
        }
        Assert.Equal("Damn Good", game.Find<SettingsPopup>().redeemInputField!.Value);
        Assert.Equal("**** Good", LocalDB.playerChangedName);
    }

    /// <summary>The first login's gems wait for the player, however the game ends in between, and come once.</summary>
    [Fact]
    public void The_present_for_the_first_login_survives_a_kill()
    {
        using var game = Menu();
        int gems = PlayerInfo.Instance.amountOfKeys;
        TestLogin.IsLoggedIn = true;
        LocalDB.UpdateFbUserState(true);
        // Must be saved by hand: a killed game is restarted without Quit, so only what is already
        // in the data folder can be found again.
        LocalDB.Save();
        // The first start leaves the present unclaimed and is killed, the second claims it, and
        // the third must find nothing left to claim.
        for (int i = 0; i < 3; i++)
        {
            game.Restart(killed: true);
            // Restart returns once the first scene is loaded; the menu has to be awaited as in
            // GameWorld.InMenu.
            game.Until(static () => LoadScene.finished && Game.Instance is { IsInTopMenu.Value: true });
            game.Run(1);
            if (i == 1)
            {
                game.Find<FBLigionRewardTip>().ClainReward();
                game.Run(0.5f);
            }
        }
        Assert.False(game.Shows("LoginClaim"));
        Assert.Equal(gems + 10, PlayerInfo.Instance.amountOfKeys);
    }

    /// <summary>The invitation pays for the first login alone, and leaves when the login has ended.</summary>
    [Fact]
    public void The_invitation_to_log_in_pays_once()
    {
        using var game = Menu();
        int gems = PlayerInfo.Instance.amountOfKeys;
        for (int time = 0; time < 2; time++)
        {
            Screens.PushPopup(nameof(UITypeName.ConnectWithFacebookPopup));
            game.Run(0.5f);
            game.Tap("Login");
            game.Run(0.5f);
            // Only the first round goes through the login's own form; the second finds the player
            // known already.
            if (time == 0) game.Tap("LoginEnter");
            game.Run(3);
            // Checks that the popup is gone after both logins, and that the reward shows after the
            // first one only.
            Assert.Equal((time == 0, ""), (game.Shows("ClaimReward"), Screens.GetCurrentPopupName()));
            if (time == 0)
            {
                game.Tap("ClaimReward");
                game.Run(1);
                Assert.Equal((nameof(UITypeName.OpenCardPopup), CardBagType.CardBag2), (Screens.GetCurrentPopupName(), BagRequest.Now.Kind));
                Screens.ClosePopup();                       // they can wait
            }
            // Checked in both rounds against the gems from the beginning: 10 gems and 10 card bags
            // after the first, and still the same after the second.
            Assert.Equal((gems + 10, 10), (PlayerInfo.Instance.amountOfKeys, LocalDB.GetCardBagCount(CardBagType.CardBag2, true)));
        }
    }

    [Fact]
    public void A_gift_code_brings_its_goods_and_a_wrong_one_a_word()
    {
        using var game = Menu();
        string answer = """{"status": 200, "data": [{"goods_type": "1", "goods_id": "2", "goods_num": "7"}]}""";
        // The lambda holds the variable and not its text, so giving answer a new value further
        // down changes what the service says.
        ServiceStandIn.Current.Instead = path => path == "/api/Redcode/authRedCode" ? answer : null;
        game.Tap("SettingsBtn");
        game.Run(0.5f);
        var settings = game.Find<SettingsPopup>();
        int gems = PlayerInfo.Instance.amountOfKeys;
        // Blanks alone are no code and must bring no reward; blanks around a code, as in the next
        // try, must not spoil it.
        settings.OnRedeemEndEdit("   ");
        Assert.False(game.Shows("ClaimReward"));
        settings.OnRedeemEndEdit(" SOUP ");
        game.Run(1);
        game.Tap("ClaimReward");
        game.Run(1);
        Assert.Equal(gems + 7, PlayerInfo.Instance.amountOfKeys);

        answer = """{"status": 1}""";
        settings.OnRedeemEndEdit("SOUP");
        game.Step(2);
        Assert.True(game.Shows("CDKeyErrorTip"));
        // After a refusal the field has to open again, or no further code could be entered.
        Assert.False(settings.redeemInputField!.ReadOnly);

        // Whoever waits in vain may try again, and a code that was accepted too late pays all the same.
        TipManager.CloseTip(TipMode.CDKeyError);
        // A task that is not yet completed keeps the answer on its way until the test sets its
        // result.
        var late = new TaskCompletionSource<string?>();
        ServiceStandIn.Current.OnTheWay = (_, _) => late.Task;
        settings.OnRedeemEndEdit("SOUP");
        // The limits enclose the waiting time: after 14.5 seconds the field is still locked, and
        // by 15.5 the error shows and it is open.
        game.Run(14.5f);
        Assert.True(settings.redeemInputField.ReadOnly);
        game.Run(1);
        Assert.Equal((true, false), (game.Shows("CDKeyErrorTip"), settings.redeemInputField.ReadOnly));
        late.SetResult("""{"status": 200, "data": [{"goods_type": "1", "goods_id": "2", "goods_num": "7"}]}""");
        game.Run(1);
        TipManager.CloseTip(TipMode.CDKeyError);
        game.Tap("ClaimReward");
        game.Run(1);
        // Seven from the first code and seven from the late answer, although the player had been
        // told of an error.
        Assert.Equal(gems + 14, PlayerInfo.Instance.amountOfKeys);

        // The service accepts a code, but nobody hears it: it can be written once more.
        ServiceStandIn.Current.Instead = static _ => null;
        int paid = 0;
        for (int time = 0; time < 3; time++)
        {
            // The first answer is lost on the way, the others arrive. The lambda reads the loop's
            // variable when it is called, so the request has to be answered before the round ends.
            ServiceStandIn.Current.OnTheWay = (_, text) => Task.FromResult(time == 0 ? null : text);
            settings.OnRedeemEndEdit("FIRSTDISH");
            game.Run(1);
            // A round without a reward is not a failure here; what counts is how many rounds paid.
            if (!game.Shows("ClaimReward")) continue;
            paid++;
            game.Tap("ClaimReward");
            game.Run(1);
        }
        // The lost answer must not use up the code, and the third try must not pay again: one
        // payment of 10 on top of the 14 from before.
        Assert.Equal((1, gems + 24), (paid, PlayerInfo.Instance.amountOfKeys));
    }
}
