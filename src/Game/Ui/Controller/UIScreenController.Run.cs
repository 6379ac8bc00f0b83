namespace LarderLane;

// From the run back to the menu and to the result.
public sealed partial class UIScreenController
{
    public static bool isGetBtnPressed;

    /// <summary>Opens the main menu as soon as everything is loaded; a new player tells his age first.</summary>
    public void ShowMainMenu()
    {
        if (LocalDB.GetUserBornYear() > 0) StartRoutine(WaitForMenu());
    }

    IEnumerator WaitForMenu()
    {
        while (!LoadScene.finished || Game.Instance is { awakeDone: false }) yield return null;
        BestRuns.Credit();
        _ActivateScreen(nameof(UITypeName.FrontUI));
        while (isShowingPopup) yield return null;                       // a new look, say: one thing at a time
        GoodsRewardTip.ShowKept();
        PaidGoods.HandOverRest();
    }

    public void ShowUnlockAnimationForCharacter(CharacterType character, int themeIndex) => RewardManager.AddRewardToUnlock(new CelebrationReward
    {
        CelebrationRewardOrigin = CelebrationRewardOrigin.CharacterUnlock, rewardType = CelebrationRewardType.character, characterType = character,
        characterThemeIndex = themeIndex,
    });

    public void ShowUnlockAnimationForHelmet(Helmets.HelmType helmet) => RewardManager.AddRewardToUnlock(new CelebrationReward
    {
        CelebrationRewardOrigin = CelebrationRewardOrigin.HelmetUnlock, rewardType = CelebrationRewardType.specialHelm, helmType = helmet,
    });

    public void CardTipsPopupShow(CardBagType type) => PushPopup(nameof(UITypeName.CardTipsPopup));

    /// <summary>Hands out a prize that has waited for its celebration.</summary>
    public void PayoutCelebrationReward(CelebrationReward reward)
    {
        var player = PlayerInfo.Instance;
        switch (reward.rewardType)
        {
            case CelebrationRewardType.coins: player.amountOfCoins += reward.amount; break;
            case CelebrationRewardType.keys: player.amountOfKeys += reward.amount; break;
            case CelebrationRewardType.powerup: player.IncreaseUpgradeAmount(reward.powerupType, reward.amount); break;
            case CelebrationRewardType.symbol:
                player.CollectSymbol(player.GetSymbolByCTThemeIdx(reward.characterType, reward.characterThemeIndex), reward.amount);
                break;
        }
        RewardManager.RewardPayedOut(reward);
    }

    public void GoToMainMenuFromGame(object sender)
    {
        if (Game.Instance is not { } game) return;
        Game.ResetTest(false);
        game.StartTopMenu();
        game.TriggerPause(false);
    }

    /// <summary>The run is over. Leaving through the pause menu is followed by the runner's death: both are one game over.</summary>
    public void GameOverTriggered()
    {
        var game = Game.Instance;
        if (!game.isGameOverCounted)
        {
            game.isGameOverCounted = true;
            PlayerInfo.Instance.RunCompleted();
            TasksManager.Instance.inRun = false;
            game.OncePlayNum++;
            GameStats.Instance.PayTraits();
            GameOverScreen.KeepRunCoins();                              // bags may be opened before the result
            game.HandleGameover(false);
        }
        InitAssets.Instance.SetStartSceneCityShader(1, false);
        game.characterRendering.CtlCharacterShadow(true);
    }
}
