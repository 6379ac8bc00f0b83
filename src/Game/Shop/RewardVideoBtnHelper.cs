/*
 * Gives gems or food for a video and then rests on the countdown inherited from VideoCountdown.
 * OnClick chooses by type and hands GiveGems or GiveFood on as the callback; each of them books
 * the video first, then refreshes the button, then gives the goods. While IsVideoCardBag is false,
 * neither Update nor UpdateBtnState reaches the base class, so the clock has no effect on the
 * button.
 */
using static LarderLane.RemoteConfigVideoAndBilling;

namespace LarderLane;

/// <summary>Gems or a bag of food for a video, every half a minute.</summary>
public sealed class RewardVideoBtnHelper : VideoCountdown
{
    public const int Gems = 4, OfEachIngredient = 3;

    /// <summary>Whether it rests at all.</summary>
    public bool IsVideoCardBag = true;

    /// <summary>What counts its videos; there are only so many a day.</summary>
    RemoteConfigVideoAndBilling Kind => type == RewardVideoType.Gem ? Video_FreeGem_Enable : Video_FreeCoin_Enable;

    /// <summary>What it gives; seen while it doesn't rest.</summary>
    public SceneObject? iconPanel;
    public AttributeValue? btnValue;
    public Button? btn;
    public ButtonEx? btnEx;
    public SceneObject? videoLoadingMaskObj;

    /// <summary>The shop in which the gems are offered.</summary>
    public ShopScreen? shopScreen;

    /// <summary>Neither resting nor used up for today.</summary>
    public bool IsOffered => !countingDown && LocalDB.IsShowToGetRemoteConfig(Kind);

    public override void UpdateBtnState()
    {
        if (IsVideoCardBag) base.UpdateBtnState();
    }

    protected override void SetCounting(bool isCounting)
    {
        countDownTxt?.Object.Parent!.SetActive(isCounting);
        iconPanel?.SetActive(!isCounting);
        // Two sides must agree: this one that the offer stands, and RewardAdBtn that a video is
        // ready. Not yet told counts as not ready, while a button without RewardAdBtn isn't held
        // back. RewardAdBtn makes the matching test against IsOffered, so it doesn't matter which
        // side changes last.
        if (btn != null) btn.Interactable = IsOffered && Get<RewardAdBtn>() is not { isCanSendTrack: false };
        btnEx?.updateBtnInteractiveState();
    }

    protected override void Update()
    {
        if (IsVideoCardBag) base.Update();
    }

    public bool CheckHasRewardAd() => RewardedVideo.IsReady(videoLoadingMaskObj);

    public void OnClick()
    {
        // Other types do nothing on a click.
        switch (type)
        {
            case RewardVideoType.Gem:
                NexoCloud.Instance.Report("Video_FreeGem_Click");
                XGlobal.instance.GetFreeGem(GiveGems);
                break;
            case RewardVideoType.Ingredient or RewardVideoType.Coin:
                NexoCloud.Instance.Report("Video_Foodbag_Click");
                XGlobal.instance.GetFreeCoin(GiveFood);
                break;
        }
    }

    void GiveGems()
    {
        // Booked before UpdateBtnState, because IsOffered reads this count and would otherwise
        // judge by the old one.
        LocalDB.UpdateaddShowToGetRemoteConfig(Video_FreeGem_Enable);
        UpdateBtnState();
        shopScreen?.UpdateFreevideoShow();
        NexoCloud.Instance.Statistics("GemGet_shop_video", Gems);
        LocalDB.UpdateVideoClickLastTime();
        shopScreen?.UpdateVideoMultipleData();
        TipManager.ShowTip(TipMode.ClaimReward, new List<GoodsData> { new(GoodsType.Money, GoodsId.Gem, Gems) }, GoodsRewardPos.ShopVideo, false);
        LumoSdk.Instance.TrackEvent("Video_FreeGem_Success", null);
    }

    /// <summary>Something that the player has long known, and something newer.</summary>
    void GiveFood()
    {
        LocalDB.UpdateaddShowToGetRemoteConfig(Video_FreeCoin_Enable);
        UpdateBtnState();
        UIScreenController.Instance?.PushPopup(nameof(UITypeName.BasketCountUpPopup));
        if (BasketCoutUpPopUp.instance is not { } basket) return;
        var known = GlobalData.Instance.GetUnlockFoodIngredients();
        // Splits the list so that the two draws can't hit the same entry: with 5 known, half is 2,
        // the first draw takes index 0 or 1 and the second 2 to 4.
        int half = known.Count / 2;
        // With one known ingredient or none there is nothing to split, so all 6 pieces are of one
        // type: the only known one, or Cereal for an empty list.
        if (half == 0) basket.InitGetIngredientInfo(known is [var only, ..] ? only.type : IngredientType.Cereal, OfEachIngredient * 2);
        else
        {
            basket.InitGetIngredientInfo(known[Rng.Range(0, half)].type, OfEachIngredient);
            basket.InitGetIngredientInfo(known[Rng.Range(half, known.Count)].type, OfEachIngredient);
        }
        basket.ShowBasketCountUp();
    }

    // ---- without a clock

    public void CloseNoVideoCard()
    {
        // Hides clock and icon as well, and they stay hidden, since SetCounting is no longer
        // reached through this class's own updates. CloseCardVideoShow stops the clock but leaves
        // both as they are.
        IsVideoCardBag = false;
        countDownTxt?.Object.Parent!.SetActive(false);
        iconPanel?.SetActive(false);
    }

    public void CloseCardVideoShow() => IsVideoCardBag = false;
    public void SetVideoCardBag() => IsVideoCardBag = true;
}
