namespace LarderLane;

/// <summary>A few gems, once on each day of the server.</summary>
public sealed partial class SubscribePopup : UIBaseScreen
{
    const float SecondsToModel = 0.2f;

    static readonly LastDay lastClaim = new("DailyGemsDay");

    /// <summary>The gems of a day.</summary>
    public int amount = 4;
    public SceneObject ClaimBtn = null!, Claimed = null!;

    static bool KnowsDay => LocalDB.getAppStartServiceTime;

    static bool IsClaimed => !lastClaim.IsBefore(LocalDB.GetServerNow());

    public override void Show()
    {
        base.Show();
        XGlobal.ShopNoPos = true;
        if (!Opens.Campaigns) GuidedPath.StopPointing();
        XGlobal.instance.ShowBanner(false);
        ShowClaim(KnowsDay && !IsClaimed);
        DelayInvoke.delayDo(() =>
        {
            if (isActive) UIModelController.Instance?.ShowSubscribeModel(true);
        }, SecondsToModel, true);
    }

    void ShowClaim(bool canClaim)
    {
        ClaimBtn.Active = canClaim;
        Claimed.Active = !canClaim;
    }

    public void OnClaim()
    {
        if (!KnowsDay || IsClaimed) return;
        lastClaim.Note(LocalDB.GetServerNow());
        ShowClaim(false);
        NexoCloud.Instance.RecordPoint("GemGet_Daily", amount);
        TipManager.ShowTip(TipMode.ClaimReward, new List<GoodsData> { new(GoodsType.Money, GoodsId.Gem, amount) }, GoodsRewardPos.CharacterScreen, false);
    }

    public override void Hide()
    {
        base.Hide();
        UIModelController.Instance?.ShowSubscribeModel(false);
        LocalDB.CheckPlayerVIPUnlock();
    }
}
