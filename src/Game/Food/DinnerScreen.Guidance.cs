namespace LarderLane;

// Who comes for the first time is led to his first dinner; everybody else gets a word when he taps the wrong thing.
public sealed partial class DinnerScreen
{
    /// <summary>A hand points at the recipe book from this level on, until the book was opened.</summary>
    const int LevelOfRecipeGuide = 5;

    static readonly Stored<string> ratedLevels = new("LevelShowLikeUs", "0");

    /// <summary>Covers everything but the recipe button.</summary>
    public SceneObject? recipeMask;
    public Transform? turialTipPos;
    public SceneObject? recipeBtn, recipeGuide, clickPlateTip, eatTip;
    public float plateTipShowTime = 1.6f, eatTipShowTime = 1.6f;

    /// <summary>The first card leaps a little to say: cook this.</summary>
    public Tweener? mission1TwScale;
    public int tweenPlayNum = 2;
    public bool isClickPlate;

    Routine? _eatTip, _plateTip;
    bool _wantsRecipeGuide;

    // ---- the first dinner

    public void RefreshScreenToturailStep()
    {
        MainButtomButtonCtrl.instance?.RefreshToturailStep();
        recipeMask?.SetActive(TutorialStep.Basket.IsNow);
        if (TutorialStep.Purchase.IsNow) DelayInvoke.delayDo(() =>
        {
            if (isActive && MainButtomButtonCtrl.instance is { } bar) GuidedPath.PointAt(bar.btnAnis[MainButtomButtonCtrl.Map].Object);
        }, SecondsToEnjoy, true);
        if (TutorialStep.Now is not (TutorialStep.Building or TutorialStep.NewLevel)) return;
        TutorialMission.Object.Active = TutorialStep.NewLevel.IsNow;
        DinnerMissionTabel.Object.Active = false;
        ShowToturialTip();
    }

    /// <summary>Half dark, for whoever wants more light on the one button.</summary>
    public void setImageBg() => recipeMask?.Get<Dims>()?.Depth = 0.5f;

    public void ShowToturialTip()
    {
        const float secondsToArrive = 0.6f;
        if (TutorialStep.Building.IsNow) GuidedPath.PointIn(Object);
        else DelayInvoke.delayDo(() =>
        {
            if (isActive) GuidedPath.PointIn(TutorialMission.Object);
        }, secondsToArrive, true);
    }

    public void CloseShowToturialTip()
    {
        if (TutorialStep.Now is >= TutorialStep.Map and < TutorialStep.Purchase) GuidedPath.StopPointing();
    }

    /// <summary>Goes on from one step to the next one.</summary>
    public void updateTutorialStep(TutorialStep step)
    {
        if (step.IsNow) (step + 1).Begin();
        RefreshScreenToturailStep();
    }

    /// <summary>Who was sent here to gain levels is shown where a dish is ordered.</summary>
    public void ShowLeveltoDinnerTip()
    {
        if (curPlateState != PlateState.None) IsfromLevelToshowTip = false;
        if (IsfromLevelToshowTip && plate.orderBtn is { } order) GuidedPath.PointAt(order);
    }

    public void HideLeveltoDinnerTip()
    {
        if (IsfromLevelToshowTip) GuidedPath.StopPointing();
    }

    // ---- words

    void HideTips()
    {
        XGlobal.otherFoodFeed = isClickPlate = false;
        clickPlateTip?.SetActive(false);
        if (mission1TwScale is { } pulse) pulse.ResetToStart();
        _wantsRecipeGuide = XGlobal.instance.GetPlayerCurLevel() >= LevelOfRecipeGuide && !recipeGuideSeen.Exists;
        ShowRecipeGuide();
    }

    /// <summary>One thing at a time: it waits while a hand points at another.</summary>
    void ShowRecipeGuide()
    {
        bool isPointed = IsSeen(DinnerMissionTabel.dinnerMissionItems[0].cookGuider) || IsSeen(plate.eatTipAnim?.Object)
            || IsSeen(glodPlatectl.eatTipAnim?.Object) || IsSeen(TipManager.instance?.TutorialTip?.Object);
        recipeGuide?.SetActive(_wantsRecipeGuide && !isPointed);

        static bool IsSeen(SceneObject? hand) => hand is { IsActiveInHierarchy: true };
    }

    /// <summary>An empty plate was tapped: the guest says what he thinks of that.</summary>
    public void OnClickPlate()
    {
        if (isClickPlate) return;
        isClickPlate = true;
        if (clickPlateTip == null || Kitchen.IsAnyPlateTaken) return;
        clickPlateTip.Active = true;
        clickPlateTip.Children[0].Get<LanguageLocal>()?.ReplaceTextLanguage(LocalDB.GetLocalLanguage(),
            (CharacterType)PlayerInfo.Instance.currentCharacter switch
            {
                CharacterType.Tamsy => "Text_CookTip_3",
                CharacterType.Bexel => "Text_CookTip_2",
                _ => "Text_CookTip_1",
            }, "", "");
        _plateTip?.Stop();
        _plateTip = DelayInvoke.delayDo(() =>
        {
            clickPlateTip.Show(false);
            if (isActive) StartRoutine(PlayTweenScale(tweenPlayNum));
        }, plateTipShowTime, true);
    }

    public IEnumerator PlayTweenScale(int times)
    {
        if (mission1TwScale is { } pulse)
            for (int i = 0; i < times; i++)
            {
                pulse.PlayForward();
                yield return Wait.Seconds(pulse.Seconds);
                pulse.PlayBackward();
                yield return Wait.Seconds(pulse.Seconds);
            }
        isClickPlate = false;
    }

    /// <summary>No dish can be cooked now, for a reason that can be seen. The recipe book says so while it closes.</summary>
    public void ShowEatTip()
    {
        var words = eatTip?.GetInChildren<LanguageLocal>();
        words?.ReplaceText(words.languageKey = Array.Exists(Plates, static plate => plate.HoldsMeal) ? "Dinner_EatFirst" : "Dinner_Cooking", "");
        eatTip?.SetActive(true);
        _eatTip?.Stop();
        _eatTip = DelayInvoke.delayDo(() => eatTip?.Show(false), eatTipShowTime, true);
    }

    /// <summary>At some levels the player is asked whether he likes the game, once each.</summary>
    static void AskForRating()
    {
        int level = XGlobal.instance.GetPlayerCurLevel();
        if (level is not (4 or 8 or 12) || !LocalDB.CanShowRate || ratedLevels.Value.Contains($"{level}")) return;
        ratedLevels.Value += level;
        UIScreenController.Instance?.PushPopup(nameof(UITypeName.LikeUsPopup));
    }
}
