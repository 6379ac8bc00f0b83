namespace LarderLane;

/// <summary>The small shop in the middle of a run: gems and coins, nothing else. It hears of its sales even while it is closed.</summary>
public sealed class SaveMeShopPopUp : UIBaseScreen, MsgMediator
{
    public SceneObject gemPanel = null!, coinPanel = null!;

    /// <summary>Entry i sells billing id i + 1.</summary>
    public SceneObject[] payItem = [];

    public Transform? coinFlyPos, gemFlyPos;
    public fly_type curFlytype;
    public Vector3 onPayPos;

    protected override void Awake() => MsgFacade.registorMediator(this);
    protected override void OnDestroy() => MsgFacade.removeMediator(this);

    public override void Show()
    {
        base.Show();
        coinPanel.Active = gemPanel.Active = true;
    }

    public void OnPay(int billingId)
    {
        if (billingId < 1 || billingId > payItem.Length) return;
        onPayPos = payItem[billingId - 1].Position;
        XGlobal.instance.DoBilling(billingId);
    }

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type == MsgType.SaveMePaySuccess && body is int billingId) PaySuccess(billingId);
    }

    public void PaySuccess(int billingId)
    {
        (gemFlyPos, coinFlyPos) = (GemAmout?.Transform, coinAmount?.Transform);
        if (MoneyPack.Of(billingId) is { } pack)
        {
            pack.Grant();
            curFlytype = pack.Money;
            var target = curFlytype == fly_type.Coin ? coinFlyPos : gemFlyPos;
            CoinsAnimation.Play(curFlytype, onPayPos, target?.Position ?? onPayPos, 8, 0.03f, null, true, PaySuccessComplete);
        }
        PlayerInfo.Instance.SaveIfDirty();
    }

    public void PaySuccessComplete()
    {
        PlayGetEXpEffect();
        MsgFacade.sendMsg(MsgType.UpdateNums);
        if (isActive) FreshCoin();
    }

    /// <summary>Sparks at the counter where the money has arrived.</summary>
    public void PlayGetEXpEffect()
    {
        if (!isActive || (curFlytype == fly_type.Coin ? coinFlyPos : gemFlyPos) is not { } counter
            || UIEffectsManage.Instance?.GetCoin_Get(curFlytype) is not { } sparks) return;
        sparks.Object.Position = counter.Position;
        sparks.Play();
    }

    public void OnClickClose() => UIScreenController.Instance?.ClosePopup();
}
