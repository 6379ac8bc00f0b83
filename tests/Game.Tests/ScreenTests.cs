/*
 * Drives the menu or a run through a simulated world and then reads back what the screen
 * controller, the tips, the coin flights and the music player hold. Each test opens its own world
 * and closes it at its end, so nothing is meant to carry over between them. Calls such as Run,
 * Step and Until let the game move on between two checks, so the order of actions, waits and
 * checks is part of what is tested.
 */
namespace LarderLane.Tests;

/// <summary>Which screens and popups are open, who has the focus, and what tips, flights and tunes do meanwhile.</summary>
public class ScreenTests
{
    /// <summary>
    /// Looked up anew at each use, so it follows the world that the current test has opened; it
    /// needs such a world to be there.
    /// </summary>
    static UIScreenController Screens => UIScreenController.Instance!;
    static UIBaseScreen Screen(string name) => Screens.GetScreenFromCache(name)!;

    [Fact]
    public void Popups_cover_each_other_and_come_back_in_order()
    {
        using var game = GameWorld.InMenu();
        string told = "";
        // Notes each closing in order, with a space after each name, so that one text at the end
        // proves the whole sequence.
        Screens.OnPopupClosed += name => told += name + " ";
        Screens.OnLastPopupClosed += () => told += "last ";
        Screens.PushPopup("A");
        Screens.PushPopup("B");
        Screens.QueuePopup("C");
        Assert.Equal("Shade", game.World.Interface.TopmostAt(new(700, 0, 0))?.Name);            // also beside the picture of a wide window
        Assert.Equal(("B", "A"), (Screens.GetCurrentPopupName(), Screens.GetCurrentPopupName_notenough()));
        // A covered popup stays active and only loses the focus; the upper one remembers by name
        // which screen it lies on.
        Assert.Equal((true, false, true, "A"), (Screen("B").hasFocus, Screen("A").hasFocus, Screen("A").isActive, Screen("B").parentScreen));
        // A popup that is only queued has not been made yet.
        Assert.Null(Screens.GetScreenFromCache("C"));
        Assert.False(Screen("FrontUI").hasFocus);

        Screens.ClosePopup();
        // With B closed, A has the focus again and B forgets its parent.
        Assert.Equal((true, false, ""), (Screen("A").hasFocus, Screen("B").isActive, Screen("B").parentScreen));
        game.Run(0.5f);
        Assert.True(game.World.Interface.Tap(Screen("A").Object.Find("Panel/Close")!));
        Assert.True(Screen("C").hasFocus);
        // C is open by now. A goes on top of it and B is queued to follow A directly, so closing
        // everything reports A, B, C and then the last one. With the B and A closed before, that
        // makes "B A A B C last ".
        Screens.PushPopup("A");                                     // from behind to the front
        Screens.QueuePopupRightAfterCurrentActivePopup("B");
        Screens.CloseAllPopups();
        Assert.Equal("B A A B C last ", told);
        Assert.True(Screen("FrontUI").hasFocus);

        Screens.PushPopup("A");
        Screens.QueuePopup("B");
        // The first flag holds B back when A closes, so no popup is open until the delayed ones
        // are requeued. The second suppresses the event for the last popup, which is why the text
        // ends in "last A " without another "last ".
        Screens.doSaveAndDelayRemainingPopups = Screens.ignoreLastPopupClosed = true;
        Screens.ClosePopup();
        Assert.Equal("", Screens.GetCurrentPopupName());
        Screens.RequeueDelayedPopups();
        Assert.True(Screen("B").hasFocus);
        Assert.EndsWith("last A ", told);
    }

    [Fact]
    public void Going_back_to_a_screen_takes_away_what_lay_on_it()
    {
        using var game = GameWorld.InMenu();
        Assert.Equal("FrontUI", Screens.TopScreenName);
        foreach (string name in (string[])["X", "Y", "Z"]) Screens.PushScreen(name);
        // X is already below Y and Z, so it is not stacked a second time: both are taken off and X
        // is on top again. One step back therefore leads to FrontUI and not to Z.
        Screens.PushScreen("X");
        Assert.Equal(("X", "Z", true, false), (Screens.TopScreenName, Screens.LastScreenName, Screen("X").isActive, Screen("Z").isActive));
        Screens.BackToPrevScreen();
        Assert.True(Screen("FrontUI").hasFocus);
        Screens.BackToPrevScreen();                                 // the last one stays
        Assert.True(Screen("FrontUI").isActive);
    }

    [Fact]
    public void Who_comes_back_to_a_run_finds_it_paused_once()
    {
        using var run = new TestRun();
        int shown = 0;
        Screens.OnPopupShown += () => shown++;
        // Leaving is told twice, as a lost focus and as a pause, and so is the return. The counter
        // proves that both together open a single popup.
        run.Game.World.NotifyFocus(false);
        run.Game.World.NotifyPause(true);
        Assert.Equal((0f, false), (Time.Scale, Screens.GameIsFocused));
        run.Game.World.NotifyPause(false);
        run.Game.World.NotifyFocus(true);
        // The notification itself opens nothing; the pause popup comes with the next step of the
        // game.
        Assert.Equal("", Screens.GetCurrentPopupName());
        run.Game.Step();
        Assert.Equal(("PausePopup", 1), (Screens.GetCurrentPopupName(), shown));
    }

    [Fact]
    public void Who_comes_back_to_a_question_finds_the_run_waiting_for_his_answer()
    {
        using var game = GameWorld.InMenu();
        game.Tap("GoBtn");
        // The first question is the tutorial's own pause. It has to be reached before leaving is
        // tried, and the left key answers it afterwards.
        game.Until(static () => Game.InTutorialPause);
        StaysWhereItIs();
        Input.KeyPress(Key.Left);
        game.Until(static () => Time.Scale == 1 && !Game.InTutorialPause);

        // With the tutorial done, the second question is the sprint tip, which must hold the run
        // through the same leaving and returning.
        PlayerInfo.Instance.tutorialCompleted = true;
        Screens.PushPopup(nameof(UITypeName.SprintTip));
        StaysWhereItIs();
        // Neither starting the video nor closing it early may move the runner; only closing the
        // tip itself lets time go on.
        float at = Character.Instance.z;
        game.Find<CheckFastGoVideoPopUp>().OnClickVideo();
        game.Run(1);
        game.Tap("CloseVideo");                                     // early
        game.Run(1);
        Assert.Equal(at, Character.Instance.z);
        game.Find<CheckFastGoVideoPopUp>().OnCloseSprintTip();
        game.Until(static () => Time.Scale == 1);

        // Leaves the game and comes back while a question is open, then continues from the pause
        // screen. The runner's place must be exactly the same, since continuing may end the pause
        // but not answer the question.
        void StaysWhereItIs()
        {
            game.Run(10);
            float at = Character.Instance.z;
            game.World.NotifyFocus(false);
            game.World.NotifyPause(true);
            game.World.NotifyPause(false);
            game.World.NotifyFocus(true);
            game.Run(1);
            game.Find<PauseScreen>().OnContinue();
            game.Run(1);
            Assert.Equal(at, Character.Instance.z);
        }
    }

    [Fact]
    public void Toasts_wait_for_each_other_and_give_the_menu_back()
    {
        using var game = GameWorld.InMenu();
        TutorialStep.CardBag.Begin();                              // no hand points anywhere
        game.Until(() => MainScreen.instance is { hasFocus: true });
        var menu = MainScreen.instance!;
        // All three are asked for at once, yet each must be seen alone: after 1.21 seconds the
        // next one has taken its place, and after the third the menu has its focus back.
        foreach (string text in (string[])["one", "two", "three"]) TipManager.ShowTip(TipMode.Normal, text);
        foreach (string text in (string[])["one", "two", "three"])
        {
            Assert.Equal(text, game.Says("NormalTip"));
            game.Run(1.21f);
        }
        Assert.False(game.Shows("NormalTip"));
        Assert.True(menu.isFocus);

        TipManager.ShowTip(TipMode.CDKeyError);
        TipManager.ShowTip(TipMode.Normal, "four");
        // Longer than a normal tip needs, and the menu is still without focus: the key error does
        // not leave by itself but waits for the click on the mask.
        game.Run(1.5f);
        Assert.False(menu.isFocus);
        game.World.FindObject("MaskBg")!.Get<Button>()!.Click();
        Assert.False(game.Shows("CDKeyErrorTip"));
        Assert.True(menu.isFocus);
    }

    [Fact]
    public void Every_flight_brings_its_own_grant()
    {
        using var game = GameWorld.InMenu();
        Assert.True(XGlobal.CoinEffectLoaded);
        string done = "";
        Assert.Equal(2, CoinsAnimation.Play(fly_type.Gem, default, new(0, 500, 0), 3, 0.03f, () => done += "gems ", false, () => done += "counted "), 3);
        CoinsAnimation.Play(fly_type.Q_Tovin, default, default, 1, 0.03f, () => done += "card ", false, null);
        CoinsAnimation.Play_f(fly_type.EpicBoxKey, default, Vector3.UnitY, 99, 0.03f, () => done += "keys ", false, null);
        game.Step();
        // One step is enough for all three grants, in the order of the calls, while the icons are
        // still flying. The second callback of the gems, "counted ", comes only when time has
        // passed.
        Assert.Equal("gems card keys ", done);
        game.Step(10);
        // The calls asked for 3 + 1 + 99 = 103 icons, but only ten are in the air.
        Assert.Equal(10, CoinsAnimation.Instance!.gens!.Count(static icon => icon.mTransform.Object.Active));
        game.Run(2);
        Assert.Equal("gems card keys counted ", done);
    }

    [Fact]
    public void Music_that_is_switched_off_in_a_fade_stays_silent()
    {
        using var game = GameWorld.InMenu();
        var player = AudioPlayer.Instance!;
        game.Run(1.5f);
        player.PlayMusic("run_west", 0.5f, 0.5f, 0.5f);
        game.Run(0.8f);
        // Falls into the fade, whose remaining part must not start a tune again.
        LocalDB.musicOn = false;
        game.Run(2);
        Assert.DoesNotContain(player.musicSrcs, static tune => tune.IsPlaying);
        LocalDB.musicOn = true;
        // The wish outlives the silence: the tune that was asked for last plays, and Single also
        // fails if a second one sounds along with it.
        player.PlayMusicCur();
        Assert.Equal("run_west", player.musicSrcs.Single(static tune => tune.IsPlaying).Name);

        player.PlayMusic("run_hall", 0.5f, 0.5f, 0.5f);
        game.Run(0.2f);
        player.PlayMusic("menu_map", true);                         // a newer wish ends the fade
        game.Run(2);
        Assert.Equal("menu_map", player.musicSrcs.Single(static tune => tune.IsPlaying).Name);

        // The tune has had up to two seconds by now. If the next call started it afresh, it would
        // be only about half a second in and so behind this place.
        int place = player.currentMusicAudioSource!.TimeSamples;
        player.PlayMusic("menu_map", 1);                            // it plays already and goes on
        game.Run(0.5f);
        Assert.True(player.currentMusicAudioSource.TimeSamples > place);
    }
}
