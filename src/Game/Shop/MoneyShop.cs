namespace LarderLane;

/// <summary>What the shop and its small sister in the run have in common: gems and coins for real money, and how they reach the player.</summary>
public abstract class MoneyShop : UIBaseScreen, MsgMediator
{
    public SceneObject gemPanel = null!, coinPanel = null!;

    /// <summary>Where coins and gems fly to.</summary>
    public Transform? coinFlyPos, gemFlyPos;
    public fly_type curFlytype;

    /// <summary>Where the buy button was on which the last payment began.</summary>
    public Vector3 onPayPos;

    protected override void Awake() => MsgFacade.registorMediator(this);
    protected override void OnDestroy() => MsgFacade.removeMediator(this);

    public abstract void handleMsg(MsgType type, object? body, Action? first, Action? second);

    public virtual void PaySuccess(int billingId)
    {
        (gemFlyPos, coinFlyPos) = (GemAmout?.Transform, coinAmount?.Transform);
        if (MoneyPack.Of(billingId) is { } pack)
        {
            pack.Grant();
            curFlytype = pack.Money;
            Action landed = Purse.Await(new GoodsData(GoodsType.Money, curFlytype == fly_type.Gem ? GoodsId.Gem : GoodsId.Coin, pack.Amount));
            CoinsAnimation.Play(curFlytype, onPayPos, Counter?.Position ?? onPayPos, withGeteffect: true, backUpdateNum: landed + PaySuccessComplete);
        }
    }

    public void PaySuccessComplete() => PlayGetEXpEffect();

    Transform? Counter => curFlytype == fly_type.Coin ? coinFlyPos : gemFlyPos;

    /// <summary>Sparks at the counter where the money has arrived.</summary>
    public void PlayGetEXpEffect()
    {
        if (!isActive || Counter is not { } counter || UIEffectsManage.Instance?.GetCoin_Get(curFlytype) is not { } sparks) return;
        sparks.Object.Position = counter.Position;
        sparks.Play();
    }

    public virtual void OnClickClose() => UIScreenController.Instance?.ClosePopup();
}
