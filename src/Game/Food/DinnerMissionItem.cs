/*
 * Keeps the name of a card's dish under curMissionItem and derives what the card shows from that
 * dish, the stored cooking time and inToNextTime. ShowCurMissionItem loads the dish into curFood,
 * and ShowDinnerMissionInfo redraws the card from it. Cooking or a free refresh runs
 * AnimationOutAndIn, which slides the card out, has the controller reset it and brings it back as
 * a waiting card. Update then counts down and reopens it; SkipWait merely shortens that count.
 */
namespace LarderLane;

/// <summary>A card with a dish to cook: what it needs, what it costs, and what it gives. After cooking it waits for its next dish.</summary>
public sealed class DinnerMissionItem : DishCard
{
    const int LeftAway = -800, RightAway = 400;

    /// <summary>The key under which its dish is stored; one of <see cref="DinnerMissionController"/>.</summary>
    public string curMissionItem = "";

    /// <summary>The card waits until its dish can be cooked.</summary>
    public bool inToNextTime;
    public float remainCookSeconds;
    /// <summary>
    /// The gem price of ending the wait; each redraw sets it to 0 unless the card waits.
    /// </summary>
    public int SpeedupCooking;
    public float TweenOutTime = 0.6f, TweenInTime = 1;
    /// <summary>
    /// Set from the first step of a slide to its last; meanwhile taps on cook and refresh are
    /// ignored.
    /// </summary>
    public bool InTweenTime;

    public SceneObject makeBtnGrey = null!, refreshBtn = null!, canCookCompleteTip = null!, toNextMission = null!;
    public Text nextTime = null!;
    public PriceTag gemRefreshTimeTxt = null!;
    public InterfaceParticles? cookingEffect;
    public SceneObject? cookGuider;

    Vector3 _home;

    bool IsLeft => curMissionItem == DinnerMissionController.LeftCard;
    static DinnerMissionController? Cards => DinnerMissionController.instance;

    // ---- what is stored

    /// <summary>The dish of a card; none for a name that no dish has.</summary>
    public static Food? DishOf(string card) =>
        Enum.TryParse<FoodType>(PlayerPrefsSelfSelf.GetString(card), out var dish) ? GlobalData.Instance.GetDinnerMissionFoodInfo(dish) : null;

    /// <summary>
    /// Drops below zero once the wait is over: with 60 seconds to wait and a stored time of 1000,
    /// it gives 15 at 1045 and -5 at 1065.
    /// </summary>
    public static float SecondsLeft(string card, Food dish) =>
        dish.finishSecoinds - (LocalDB.GetCurTimeSeconds() - LocalDB.GetFinishDinnerMissionTime(card));

    public Food? GetCurItemFood() => curFood;

    /// <summary>Keeps the dish that the card has, if it has one.</summary>
    public void InitCurMissionFood(Food choice)
    {
        if (DishOf(curMissionItem) == null) RestCurMissionFood(choice);
        ShowCurMissionItem();
    }

    /// <summary>
    /// Writes only the store, as the name that DishOf parses back; curFood follows with the next
    /// ShowCurMissionItem.
    /// </summary>
    public void RestCurMissionFood(Food choice) => PlayerPrefsSelfSelf.SetString(curMissionItem, choice.type.ToString());

    // ---- showing

    protected override void Awake() => _home = Parent.LocalPosition;

    /// <summary>The card slides with what holds it.</summary>
    SceneObject Parent => Object.Parent!;

    protected override void OnEnable()
    {
        // A slide that was cut off leaves InTweenTime set, since only its last step clears it. It
        // runs again from the start, else taps would stay ignored.
        if (InTweenTime) StartRoutine(AnimationOutAndIn(IsLeft, false));
        else Parent.LocalPosition = _home;
    }

    public void ShowCurMissionItem()
    {
        if (DishOf(curMissionItem) is not { } dish)
        {
            // A card without a known dish gets one from the controller, stored at once so that the
            // next look finds the same one.
            dish = Cards!.GetDinnerMission(0, false);
            RestCurMissionFood(dish);
        }
        curFood = dish;
        if (Cards is { } cards && !cards.usingMissionFoods.Contains(dish)) cards.usingMissionFoods.Add(dish);
        ShowDinnerMissionInfo();
    }

    public void ShowDinnerMissionInfo()
    {
        if (curFood is not { } dish) return;
        remainCookSeconds = SecondsLeft(curMissionItem, dish);
        SpeedupCooking = inToNextTime ? dish.skipPriceNum : 0;
        ShowDish(dish);
        bool cooks = canCook;
        toNextMission.Active = inToNextTime;
        foodInfo.Active = refreshBtn.Active = !inToNextTime;
        makeBtn.Active = !inToNextTime && cooks;
        makeBtnGrey.Active = !inToNextTime && !cooks;
        canCookCompleteTip.Active = !inToNextTime && cooks;
        cookingEffect?.Stop();
        // Must follow the buttons above, because ShowGuide reads makeBtn.Active.
        ShowGuide(true);
        CountdownLabel.Write(nextTime, remainCookSeconds);
        gemRefreshTimeTxt.Show(PriceType.gems, SpeedupCooking);
        DinnerScreen.instace?.CheckShowIngerdientTip();
    }

    /// <summary>The hand on the left card, while both plates are free.</summary>
    public void ShowGuide(bool wanted) => cookGuider?.SetActive(wanted && IsLeft && makeBtn.Active && Opens.Kitchen && !Kitchen.IsAnyPlateTaken);

    public void HideGuid() => ShowGuide(false);

    // ---- waiting

    protected override void Update()
    {
        if (!inToNextTime) return;
        remainCookSeconds -= Time.RealDelta;
        CountdownLabel.Write(nextTime, remainCookSeconds);
        if (remainCookSeconds >= 0) return;
        SpeedupCooking = 0;
        inToNextTime = false;
        ShowDinnerMissionInfo();
    }

    public void OnClickGemSkipWaiting()
    {
        // Kept in a local, as Update may set SpeedupCooking to 0 before the purchase is confirmed.
        int price = Math.Max(0, SpeedupCooking);
        PlayerInfo.Instance.curSpend_itemName = "CookingFast";
        XGlobal.instance.DoBuy(PriceType.gems, price, () =>
        {
            NexoCloud.Instance.Statistics("GemCost_time", price);
            UIEffectsManage.Instance?.PayEffect(PriceType.gems, gemRefreshTimeTxt.Object.Position);
            SkipWait();
        }, null);
    }

    public void OnVideoFinish()
    {
        // Only a plain false stops here: without GlobalInit.Instance the comparison is null ==
        // false, which does not hold, and the ad is still looked for.
        if (GlobalInit.Instance?.ShowNoNetWorkGetPopup() == false || !LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag)) return;
        NexoCloud.Instance.Report("Video_BuffTime_Click");
        XGlobal.instance.ShowRewardAd(SkipWait);
    }

    /// <summary>
    /// Leaves inToNextTime alone: from 0 seconds the next Update drops below zero and reopens the
    /// card. The stored time is reset too, because the redraw computes the seconds from it again.
    /// </summary>
    void SkipWait()
    {
        TasksManager.Instance.PlayerDidThis(MissionType.CookFoodFast);
        LocalDB.UpdateGemCookTimesInDay(1);
        LocalDB.ResetFinishDinnerMissionTime(curMissionItem);
        remainCookSeconds = 0;
    }

    // ---- cooking

    public void OnClickMakeFood()
    {
        if (GlobalInit.Instance?.ShowNoNetWorkGetPopup() == false || InTweenTime || inToNextTime || curFood is not { } dish) return;
        // A taken plate holds back only a dish that could be cooked; for any other, CanPayFor
        // decides.
        if (canCook && Kitchen.IsAnyPlateTaken)
        {
            MsgFacade.sendMsg(MsgType.DinnerNeedEatingTip);
            return;
        }
        if (!Kitchen.CanPayFor(dish)) return;
        // The wait is measured from here, so it already runs while the card slides.
        LocalDB.SetFinishDinnerMissionTime(curMissionItem);
        Kitchen.Serve(dish);
        cookingEffect?.Play();
        StartRoutine(AnimationOutAndIn(IsLeft, false));
    }

    /// <summary>Another dish, for free.</summary>
    public void ShowRefreshTip()
    {
        if (!InTweenTime) StartRoutine(AnimationOutAndIn(IsLeft, true));
    }

    public IEnumerator AnimationOutAndIn(bool isLeft, bool refresh)
    {
        InTweenTime = true;
        AudioPlayer.Instance?.PlaySound("sfx_ui_food", false);
        Vector3 outside = _home with { X = isLeft ? LeftAway : RightAway };
        yield return Slide(outside, 0, 1, TweenOutTime, Easing.InCubic);
        inToNextTime = true;
        // The dish changes while the card is outside and its alpha is 0. Index 0 is the left card,
        // 1 the right.
        Cards!.ResetMissionInfo(isLeft ? 0 : 1, refresh);
        yield return Slide(outside, 1, 0, TweenInTime, Easing.OutCubic);
        InTweenTime = false;
    }

    /// <summary>It fades on the way: a wide window has room beside the table.</summary>
    IEnumerator Slide(Vector3 outside, float from, float to, float seconds, Func<float, float> easing)
    {
        // Counts unscaled time, so Time.Scale does not slow it. With 0 seconds the loop is
        // skipped, and with it a division by zero.
        for (float time = 0; time < seconds; time += Time.UnscaledDelta)
        {
            Put(Maths.Lerp(from, to, easing(time / seconds)));
            yield return null;
        }
        Put(to);

        void Put(float away)
        {
            Parent.LocalPosition = Maths.Lerp(_home, outside, away);
            // Fades slowly at first: half way out the alpha is 0.75, at 0.9 it is 0.19.
            if (Get<CanvasGroup>() is { } look) look.Alpha = 1 - away * away;
        }
    }

    // ---- more about it

    public void OnClickGoToShop()
    {
        if (curFood is { } dish) Kitchen.OfferMissing(dish);
    }

    /// <summary>Sells what is missing of one ingredient.</summary>
    public void OnClickIngredientAdd(int slot)
    {
        if (curFood?.foodIngredientList.ElementAtOrDefault(slot) is not { } part) return;
        // Both values are set before the popup is pushed, so that they are in place when it opens.
        XGlobal.isLackOneIngredient = true;
        XGlobal.curSelectFoodIdx = curFoodIdx;
        UIScreenController.Instance?.PushPopup(nameof(UITypeName.NotEnoughIngredientPopUp));
        if (NotEnoughIngredientPopUp.instance is not { } shortage) return;
        shortage.lackIngredientNumDict = part.Missing > 0 ? new() { [part.ingredientType] = part.Missing } : [];
        shortage.ShowLackOneIngredient();
    }

    public void OnClickFoodIcon()
    {
        UIScreenController.Instance?.PushPopup(nameof(UITypeName.RecipePopup));
        RecipePopup.instance?.ShowMissionItemFoodInfo(curFoodIdx);
    }
}
