namespace LarderLane;

/// <summary>The offer to go on after a crash. Its clock gives the player five seconds.</summary>
public sealed partial class SaveMePopup : UIBaseScreen, ISole<SaveMePopup>
{
    public const float ANIMATION_DURATION = 5;

    const float SecondsPastZero = 0.2f, SecondsToOpen = 0.04f;
    const int PriceWithThreeVideos = 4, PriceWithTwoVideos = 8, DearestWithVideo = 16;

    public static SaveMePopup? Instance => ISole<SaveMePopup>.Instance;

    public SaveMeAnimateClock saveMeAnimateClock = null!;
    public SceneObject WatchVideoBtn = null!, UseKeysBtn = null!, SkillFreeBtn = null!;

    /// <summary>How often a video can still help in this run.</summary>
    public Text saveMeNum = null!;
    public SceneObject? SaveTaskTip;
    public SaveMeCancelButton cancelSaveMeBtn = null!;
    public StateAnimator? ui_Ani;
    public float timeLeft;

    Routine? saveMeCoroutine;

    public float getAnimationDuration() => ANIMATION_DURATION;
    public float getAnimationTimeLeft() => timeLeft;
    protected override void OnEnable() => Open();

    public override void Show()
    {
        DelayInvoke.delayDo(InitBannerUI, SecondsToOpen, true);
        base.Show();
        if (UIScreenController.Instance?.root is { } canvas) canvas.Enabled = true;
        SaveTaskTip?.SetActive(false);
    }

    void InitBannerUI() => ui_Ani?.Play("Base Layer.SaveMe_Open_Banner");

    void Open()
    {
        saveMeCoroutine?.Stop();
        SaveMeCancelButton.IsInAd = false;
        saveMeAnimateClock.Object.Active = true;
        saveMeCoroutine = StartRoutine(startClockAnimation());
        SaveMeManager.IS_PURCHASE_RUNNING_INGAME = true;
        IngameScreen.ShowPauseButton(false);
        Game.Instance.curNoSwipeDir = SwipeDir.None;
        if (!ChooseButtons()) return;
        levelHelper?.UpdateState(Vector3.One, false, 0);
        if (UIScreenController.Instance is { } screens && screens.TopScreenName != nameof(UITypeName.IngameUI))
            screens.PushScreen(nameof(UITypeName.IngameUI));
    }

    /// <summary>False during the tutorial, where only a video is offered.</summary>
    bool ChooseButtons()
    {
        int price = SaveMeManager.GetNumberOfKeysToSaveMe();
        saveMeNum.SetNumber(price switch { PriceWithThreeVideos => 3, PriceWithTwoVideos => 2, _ => 1 });
        if (!Opens.Buying)
        {
            Offer(video: true, keys: false, free: SkillFreeBtn.Active);
            return false;
        }
        if (Game.Instance.UseOneTimesRevive >= 1)
        {
            Offer(video: false, keys: false, free: true);
            return true;
        }
        bool video = price <= DearestWithVideo && LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag)
            && LocalDB.IsShowToGetRemoteConfig(RemoteConfigVideoAndBilling.Video_SaveMe_Enable);
        Offer(video, keys: !video || price != PriceWithThreeVideos, free: false);
        return true;
    }

    void Offer(bool video, bool keys, bool free)
    {
        WatchVideoBtn.Active = video;
        UseKeysBtn.Active = keys;
        SkillFreeBtn.Active = free;
    }

    IEnumerator startClockAnimation()
    {
        for (timeLeft = ANIMATION_DURATION; timeLeft > -SecondsPastZero; timeLeft -= Time.Delta)
        {
            saveMeAnimateClock.FillSpriteAmount(Maths.Clamp01(timeLeft / ANIMATION_DURATION));
            // afterwards it would be too late to be heard
            WatchVideoBtn.Get<Button>()!.Interactable =
                timeLeft >= SaveMeButton.LastSecondForVideo && WatchVideoBtn.Get<RewardAdBtn>() is not { isCanSendTrack: false };
            UseKeysBtn.Get<Button>()!.Interactable = timeLeft >= SaveMeButton.LastSecondForKeys;
            yield return null;
        }
        SaveMeCancelButton.CloseSaveMe();
    }

    public override void GainFocus()
    {
        base.GainFocus();
        SaveMeCancelButton.IsInAd = false;
        Time.Scale = 1;
        Open();
        GlobalInit.Log("SaveMe GainFocus");
    }

    public override void LooseFocus()
    {
        base.LooseFocus();
        Time.Scale = 0;
        saveMeCoroutine?.Stop();
        saveMeAnimateClock.Object.Active = false;
        GlobalInit.Log("SaveMe LosseFocus");
    }

    public override void OnBack() => cancelSaveMeBtn.OnClick();
}
