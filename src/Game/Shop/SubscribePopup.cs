namespace LarderLane;

/// <summary>A few gems, once on each day of the server.</summary>
public sealed partial class SubscribePopup : UIBaseScreen
{
    const float SecondsToModel = 0.2f;

    static readonly Stored<string> lastClaim = new("DailyGemsDay", "0,0");

    /// <summary>The gems of a day.</summary>
    public int amount = 4;
    public SceneObject ClaimBtn = null!, Claimed = null!;

    static bool KnowsDay => LocalDB.getAppStartServiceTime;

    /// <summary>A clock that was set back brings nothing.</summary>
    static bool IsClaimed()
    {
        var now = LocalDB.GetServerNow();
        int[] last = [.. lastClaim.Value.Split(',').Select(static part => int.TryParse(part, out int number) ? number : 0)];
        return last[0] > now.Year || last[0] == now.Year && last[^1] >= now.DayOfYear;
    }

    public override void Show()
    {
        base.Show();
        XGlobal.ShopNoPos = true;
        if (TutorialStep.Rated.IsAhead) TipManager.CloseTip(TipMode.TutorialHandTip);
        XGlobal.instance.ShowBanner(false);
        ShowClaim(KnowsDay && !IsClaimed());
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
        if (!KnowsDay || IsClaimed()) return;
        var now = LocalDB.GetServerNow();
        lastClaim.Value = $"{now.Year},{now.DayOfYear}";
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
