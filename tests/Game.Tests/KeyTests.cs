namespace LarderLane.Tests;

/// <summary>The whole interface can be used with Escape and Enter.</summary>
public class KeyTests
{
    static UIScreenController Screens => UIScreenController.Instance!;

    static void Press(GameWorld game, Key key)
    {
        Input.KeyPress(key);
        game.Run(0.6f);
    }

    static GameWorld Menu()
    {
        var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        MainScreen.instance!.Show();
        game.Run(1);
        return game;
    }

    [Fact]
    public void Escape_closes_every_popup_and_every_tip()
    {
        using var game = Menu();
        const string folder = "UIPrefab/Popups/";           // but one that is none, one that ends a run, and one that needs a box to open
        foreach (string path in Resources.TemplatePaths.Where(static path => path.StartsWith(folder, StringComparison.Ordinal)).Order())
        {
            string name = path[folder.Length..];
            if (name is nameof(UITypeName.BgMask) or nameof(UITypeName.SaveMePopup) or nameof(UITypeName.OpenCard)) continue;
            Screens.PushPopup(name);
            game.Run(0.6f);
            Assert.True(Screens.GetScreenFromCache(name)!.GetInChildren<AnswersKeys>() != null, name + " has no button for the enter key.");
            Press(game, Key.Escape);
            game.Until(() => !Screens.HasPopupName(name), 1, name);             // a book takes its time
            Screens.PushScreen(nameof(UITypeName.FrontUI));
        }
        List<GoodsData> gift = [new(GoodsType.Money, GoodsId.Gem, 1)];
        foreach (var (mode, first, second) in ((TipMode, object?, object?)[])[(TipMode.CDKeyError, null, null), (TipMode.UpgradeLevelTip, null, null),
            (TipMode.NoSymbolTip, null, null), (TipMode.BubbleVideo_Tip, null, null), (TipMode.CloseShopVideoTip, true, null),
            (TipMode.UnlockTip, 2, -1), (TipMode.ClaimReward, gift, null), (TipMode.ClaimReward_facebookreward, gift, null)])
        {
            TipManager.ShowTip(mode, first, second);
            game.Run(0.6f);
            Assert.True(TipManager.instance!.FindTipShown(), mode + " isn't shown.");
            Press(game, Key.Escape);
            Assert.False(TipManager.instance.FindTipShown(), mode + " stays open.");
            Assert.False(Screens.isShowingPopup);
        }
        Assert.False(game.Shows("LeaveQuestion"));
    }

    [Fact]
    public void Enter_presses_the_main_button_of_what_is_in_front()
    {
        using var game = Menu();
        Screens.PushPopup(nameof(UITypeName.UnlockNewScreenPopup));
        TipManager.ShowTip(TipMode.CDKeyError);
        game.Run(0.6f);
        Press(game, Key.Enter);
        Assert.Equal((false, nameof(UITypeName.UnlockNewScreenPopup)), (game.Shows("CDKeyErrorTip"), Screens.CurrentPopupName));
        Press(game, Key.Space);
        Assert.False(Screens.isShowingPopup || Game.Instance.IsInGame.Value);
        LumoSdk.Instance.OnExit();
        game.Run(0.6f);
        Press(game, Key.Enter);                                     // who isn't sure stays
        Assert.False(game.Shows("LeaveQuestion") || game.World.QuitRequested);
    }

    [Fact]
    public void Escape_leads_home_step_by_step()
    {
        using var game = Menu();
        game.Tap("MainBtn");
        game.Run(0.6f);
        Screens.PushPopup(nameof(UITypeName.TaskPopup));            // the list stays open below it
        game.Run(0.6f);
        Press(game, Key.Escape);
        Assert.True(MainScreen.instance!.MainBtn_Animator_state);
        game.Tap("MainBtn");
        Assert.False(MainScreen.instance.MainBtn_Animator_state);
        game.Tap("MainBtn");
        game.Run(0.6f);
        Press(game, Key.Escape);
        Assert.False(MainScreen.instance.MainBtn_Animator_state);

        foreach (int tab in (int[])[MainButtomButtonCtrl.Shop, MainButtomButtonCtrl.Ranking])
        {
            MainButtomButtonCtrl.instance!.OnClickButtonByIndex(tab);
            game.Run(1);
        }
        Press(game, Key.Escape);
        game.Run(1);
        Assert.Equal((nameof(UITypeName.FrontUI), MainButtomButtonCtrl.Menu), (Screens.TopScreenName, MainButtomButtonCtrl.instance!.curBtnIndex));
        Press(game, Key.Escape);
        Assert.True(game.Shows("LeaveQuestion"));
    }

    [Fact]
    public void A_run_goes_on_after_Escape_and_keeps_its_coins_when_the_window_closes()
    {
        using (var run = new TestRun())
        {
            Press(run.Game, Key.Escape);
            Assert.Equal(nameof(UITypeName.PausePopup), Screens.CurrentPopupName);
            Press(run.Game, Key.Escape);
            Assert.False(Screens.isShowingPopup || Game.Instance.isPaused || run.Game.Shows("LeaveQuestion"));
            GameStats.Instance.coins = 42;
            run.Game.Restart();
            run.Game.Until(() => run.Game.Shows("ClaimReward"));
            run.Game.Run(0.6f);
            Press(run.Game, Key.Enter);
            Assert.Equal(42, PlayerInfo.Instance.amountOfCoins);
        }
    }
}
