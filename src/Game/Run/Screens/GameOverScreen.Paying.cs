namespace LarderLane;

// The run's coins are paid once.
partial class GameOverScreen
{
    /// <summary>How many results this player has seen since the tutorial.</summary>
    public static readonly Stored<int> results = new("GameoverCount");

    static readonly Stored<int> unclaimed = new("UnclaimedRunCoins"), doublings = new("DayGetDoubleNum"), lastDoublingDay = new("LastGetDoubleDay");
    static readonly Stored<DateTime> dayOfDoublings = new("DayOfDoubles");
    const int CoinsWorthDoubling = 500, MostDoublingsADay = 3;
    const float SecondsBetweenDoublings = 180, SecondsToMenu = 0.5f, SecondsOfLight = 0.5f;

    bool coinClaimed;
    Action? _landed;
    float lastGetDoubleTime = -1000;

    /// <summary>A video gives 500 more where doubling would give less.</summary>
    public bool IsFewCoins => addtionCoinsTo < CoinsWorthDoubling;

    int DoubledCoins => IsFewCoins ? addtionCoinsTo + CoinsWorthDoubling : 2 * addtionCoinsTo;

    // ---- the buttons

    public void OpenStartInitBtn()
    {
        int coins = GameStats.Instance.coins;
        if (coins == 0)
        {
            ShowLotteryBtn();
            return;
        }
        ClaimBtn.Active = AgainBtn.Active = startShowAnimator.Enabled = true;
        ForgetDoublingsOfOtherDays();
        DoubleBtn.Active = lastDoublingDay != Time.UtcDate.DayOfYear
            && doublings <= MostDoublingsADay
            && Time.Now - lastGetDoubleTime > SecondsBetweenDoublings;
        add500Coin.Active = coins < CoinsWorthDoubling;
        x2Coin.Active = coins >= CoinsWorthDoubling;
    }

    static void ForgetDoublingsOfOtherDays()
    {
        if (dayOfDoublings == Time.UtcDate.Date) return;
        dayOfDoublings.Value = Time.UtcDate.Date;
        doublings.Value = 0;
        lastDoublingDay.Delete();
    }

    public void ShowLotteryBtn() => NOshowLottertybtn();
    public void NOshowLottertybtn() => startShowAnimator.Enabled = ClaimBtn.Active = DoubleBtn.Active = AgainBtn.Active = false;
    public void SetClaimbtnActive(bool active) => claimBtn.Interactable = active && collectedCoinsTo > 0;
    public void SetDoubleBtnActive(bool active) => doubleBtn.Interactable = active && collectedCoinsTo > 0;

    // ---- as they are

    public void ClaimClick()
    {
        if (coinClaimed) return;
        _landed = Purse.Await(new GoodsData(GoodsType.Money, GoodsId.Coin, addtionCoinsTo));
        Claim();
        FlyCoin();
    }

    /// <summary>Pays the coins at once, for somebody who doesn't stay to see them fly.</summary>
    public void Claim()
    {
        if (coinClaimed) return;
        coinClaimed = true;
        tutorialMask.Active = false;
        AdvanceFunnel(7, 8, 9, 10, 17, 18);
        GuidedPath.StopPointing();
        PlayerInfo.Instance.amountOfCoins += addtionCoinsTo;
        KeepUnclaimed(0);
        Track("CoinGet_in_game_run", addtionCoinsTo);
    }

    static void KeepUnclaimed(int coins)
    {
        unclaimed.Value = coins;
        PlayerInfo.Instance.NoteGain();
    }

    /// <summary>
    /// The window may be closed in the middle of a run, or while its bags are opened. Its coins, points and metres are as good as those of a
    /// result that nobody has claimed.
    /// </summary>
    public static void KeepRunCoins()
    {
        if (UIScreenController.Instance?.TopScreenName != nameof(UITypeName.IngameUI)) return;
        int coins = GameStats.Instance.coins;
        BestRuns.Note(GameStats.Instance.score + GameStats.CoinToScoreConversion(coins));
        PlayerInfo.Instance.KeepCounters();
        KeepUnclaimed(coins);
    }

    /// <summary>Who closed the window in front of a result finds its coins in the menu.</summary>
    public static GoodsData[] TakeUnclaimed()
    {
        if (unclaimed.Value is not (> 0 and var coins)) return [];
        unclaimed.Value = 0;                                        // whoever takes them keeps them now
        return [new(GoodsType.Money, GoodsId.Coin, coins)];
    }

    public void FlyCoin()
    {
        if (addtionCoinsTo == 0) return;
        CoinsAnimation.Play(fly_type.Coin, source.Position, coinAmount?.Transform.Position ?? default, withGeteffect: true,
            backUpdateNum: PlayGetEXpEffect);
        NOshowLottertybtn();
    }

    public void PlayGetEXpEffect()
    {
        if (coinAmount != null && UIEffectsManage.Instance?.GetCoin_Get(fly_type.Coin) is { } sparks)
        {
            sparks.Object.Position = coinAmount.Transform.Position;
            sparks.Play();
        }
        _landed?.Invoke();
        DelayInvoke.delayDo(GoToMainMenu, SecondsToMenu, true);
    }

    // ---- the wheel

    void OfferLottery() =>
        LotteryBtn.Active = Opens.Wheels && LocalDB.IsShowToGetRemoteConfig(RemoteConfigVideoAndBilling.Video_GameOver_Lottery_Enable);

    public void OnLottery() => UIScreenController.Instance?.PushPopup(nameof(UITypeName.LotteryPopup));

    // ---- more of them, for a video

    public void DoubleOnClick()
    {
        if (coinClaimed) return;
        if (!RewardedVideo.IsReady(videoLoadingMaskObj)) NexoCloud.Instance.Report("Video_GameOver_Click");
        else if (LocalDB.IsRemindGameoverVideo()) UIScreenController.Instance?.PushPopup(nameof(UITypeName.ReminderVideoPopup));
        else PlayVideo(true);
    }

    /// <summary>The reminder's own button. Its videos are not counted.</summary>
    public void VideoTipBack() => PlayVideo(false);

    void PlayVideo(bool counted)
    {
        NexoCloud.Instance.Report("Video_GameOver_Click");
        XGlobal.instance.ShowRewardAd(() =>
        {
            if (coinClaimed) return;
            coinClaimed = true;
            AdvanceFunnel(7, 8, 9, 10, 17, 18);
            if (counted) CountDoubling();
            GiveDoubled();
        });
    }

    void CountDoubling()
    {
        LocalDB.UpdateaddShowToGetRemoteConfig(RemoteConfigVideoAndBilling.Video_GameOver_Enable);
        lastGetDoubleTime = Time.Now;
        if (++doublings.Value >= MostDoublingsADay) lastDoublingDay.Value = Time.UtcDate.DayOfYear;
    }

    void GiveDoubled()
    {
        int amount = DoubledCoins;
        LocalDB.UpdateVideoClickLastTime();
        Track("CoinGet_in_game_run", amount);
        counting?.Stop();
        EndCount();
        collectedCoinLabel.SetNumber(amount);
        collectedCoinLabel.Color = "FFDF0C";
        doubleBtn.Interactable = false;
        unclaimed.Value = 0;                                        // the tip keeps them now
        TipManager.ShowTip(TipMode.ClaimReward, new List<GoodsData> { new(GoodsType.Money, GoodsId.Coin, amount) }, GoodsRewardPos.GameOverVideo,
            false, () =>
            {
                NOshowLottertybtn();
                GoToMainMenu();
            });
        NexoCloud.Instance.Report("Video_GameOver_Success");
    }

    /// <summary>A head start that was taken without its video: it is shown now.</summary>
    public void ShowHeadflyVideo()
    {
        if (XGlobal.HeadFlyTagConfig != 2 || !XGlobal.IsUseHeadFlyNoWatchVideo || !LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag)) return;
        XGlobal.IsUseHeadFlyNoWatchVideo = false;
        XGlobal.instance.ShowRewardAd(static () => LumoSdk.Instance.TrackEvent("Video_HeadFly_GameOver_Successs"));
    }

    // ---- to the menu

    public void OnClose() => GoToMainMenu();

    public override void OnBack()
    {
        ClaimClick();
        OnClose();
    }

    /// <summary>Several things end with this, and the player may have gone on before the last of them has.</summary>
    void GoToMainMenu()
    {
        if (UIScreenController.Instance is not { TopScreenName: nameof(UITypeName.GameoverUI) } screens) return;
        Game.Instance.isGameOverToMain = true;
        screens.PushScreen(nameof(UITypeName.FrontUI));
        Tween.Value(0.85f, 0, SecondsOfLight, static light => Drawing.ScreenTint = new Color(1, 0.97f, 0.88f, light), Easing.Smooth, true);
    }
}
