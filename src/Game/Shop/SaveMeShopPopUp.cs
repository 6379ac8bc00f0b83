namespace LarderLane;

/// <summary>The small shop in the middle of a run: gems and coins, nothing else. It hears of its sales even while it is closed.</summary>
public sealed class SaveMeShopPopUp : MoneyShop
{
    /// <summary>Entry i sells billing id i + 1.</summary>
    public SceneObject[] payItem = [];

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

    /// <summary>The large shop sells over other screens too, and then hands out itself what it has sold.</summary>
    public override void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type == MsgType.SaveMePaySuccess && body is int billingId && ShopScreen.instance is not { isActive: true }) PaySuccess(billingId);
    }
}
