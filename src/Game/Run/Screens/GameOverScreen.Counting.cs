namespace LarderLane;

// Points and coins count up with a rising tick.
partial class GameOverScreen
{
    const float SecondsBeforeCount = 1.2f, ShortestCount = 0.3f, LongestCount = 3, SecondsAfterCount = 0.6f, SecondsToLeaveWithoutCoins = 0.8f,
        SecondsToFadeIn = 2;
    const int CoinsOfLongestCount = 200;

    int scoreFrom, scoreTo, collectedCoinsFrom, collectedCoinsTo, addtionCoinsTo, addtionScoresTo;
    bool countingUpCoins, hasBeenSetupAfterAGame, isCounted;
    Routine? counting;

    public void SetupBeforeChest()
    {
        coinClaimed = isCounted = false;
        RefreshMainScreenToturailStep();
        hasBeenSetupAfterAGame = true;
        scoreFrom = GameStats.Instance.score;
        scoreLabel.SetNumber(scoreFrom);
        collectedCoinLabel.SetNumber(0);
        collectedCoinLabel.Color = Color.White;
    }

    public void SetupAfterChest()
    {
        if (!hasBeenSetupAfterAGame) return;
        Game.ResetTest(false);
        int coins = GameStats.Instance.coins;
        (collectedCoinsFrom, collectedCoinsTo) = (0, coins);
        scoreTo = scoreFrom + GameStats.CoinToScoreConversion(coins);
        (addtionCoinsTo, addtionScoresTo) = (coins, scoreTo);
        KeepUnclaimed(coins);
        claimBtnCion.SetNumber(coins, "x");
        doubleClaimBtnCion.SetNumber(DoubledCoins, "x");
        TasksManager.Instance.PlayerDidThis(MissionType.GetExactlyAmountOfCoins, coins);
        panelRTrans.Object.Active = startShowAnimator.Enabled = true;
        counting?.Stop();
        counting = StartRoutine(CountUpCoins());
        hasBeenSetupAfterAGame = false;
    }

    public IEnumerator CountUpCoins()
    {
        SetClaimbtnActive(true);
        SetDoubleBtnActive(true);
        countingUpCoins = true;
        float seconds = Maths.Lerp(ShortestCount, LongestCount, collectedCoinsTo / (float)CoinsOfLongestCount);
        yield return Wait.Seconds(SecondsBeforeCount);
        for (float f = 0; f < 1;)
        {
            scoreCounterSoundPlayer?.PlayCoinSound(f);
            f += Time.Delta / seconds;
            scoreLabel.SetNumber((long)MathF.Round(Maths.SmoothStep(scoreFrom, scoreTo, f)));
            collectedCoinLabel.SetNumber((long)MathF.Round(Maths.SmoothStep(collectedCoinsFrom, collectedCoinsTo, f)));
            yield return null;
        }
        EndCount();
        StartRoutine(myTween.To(0.4f, share => scoreLabel.Object.LocalScale = new(1 + 0.22f * MathF.Sin(MathF.PI * share))));
        if (highScoreTip.Active) AudioPlayer.Instance?.PlaySound("stinger_best_score", true);
        yield return Wait.Seconds(SecondsAfterCount);
        isCounted = true;
        RefreshMainScreenToturailStep();
        if (collectedCoinsTo > 0) AudioPlayer.Instance?.PlayMusic("menu_dinner", SecondsToFadeIn);
        else DelayInvoke.delayDo(GoToMainMenu, SecondsToLeaveWithoutCoins, true);
    }

    void EndCount()
    {
        scoreCounterSoundPlayer?.StopScoreSound();
        scoreLabel.SetNumber(addtionScoresTo);
        collectedCoinLabel.SetNumber(addtionCoinsTo);
        countingUpCoins = false;
        bestEver.Active = true;
    }

    /// <summary>For an impatient tap: ends the count and lets the coins fly; they are paid elsewhere.</summary>
    public void StopCoinsCountUp()
    {
        if (!countingUpCoins) return;
        counting?.Stop();
        EndCount();
        FlyCoin();
    }
}
