namespace LarderLane;

/// <summary>Tells visitors and minors what they may spend; its button buys when that is not too much.</summary>
public sealed class VsitorAndYoungPayTip : Tip
{
    const int MayPayFrom = 8, MayPayMoreFrom = 16, GrownUpFrom = 18;

    public SceneObject VisitorPayTip = null!, YoungPayTip = null!, youngLess8 = null!, young8_16 = null!, young16_18 = null!;
    public Text daypay_8_16 = null!, monthpay_8_16 = null!, daypay_16_18 = null!, monthpay_16_18 = null!;
    public int curBillingId;

    /// <summary>In the currency of the store's prices.</summary>
    public int dayAllPlay8_16 = 50, monthAllPlay8_16 = 200, dayAllPlay16_18 = 100, monthAllPlay16_18 = 400;

    public override bool GoesWithTap => false;

    public override void Appear(TipContent content) => ShowPayTip(true, (bool)content.First!, (int)content.Second!, (int)content.Third!);
    public override void Vanish(SceneObject? button, Action? action) => ShowPayTip(false, true, 0, 0);

    public void ShowPayTip(bool isShow, bool isVisitor, int age, int billingId)
    {
        curBillingId = billingId;
        Object.Show(isShow);
        VisitorPayTip.Active = isVisitor;
        YoungPayTip.Active = !isVisitor;
        if (isVisitor || age >= GrownUpFrom) return;
        youngLess8.Active = age < MayPayFrom;
        young8_16.Active = age is >= MayPayFrom and < MayPayMoreFrom;
        young16_18.Active = age >= MayPayMoreFrom;
        daypay_8_16.Value = daypay_16_18.Value = MinorLimits.PaidToday.Value.ToString();
        monthpay_8_16.Value = monthpay_16_18.Value = MinorLimits.PaidThisMonth.Value.ToString();
    }

    /// <summary>Closes it first, as the store's window may come at once.</summary>
    public void OnClickClose()
    {
        int billingId = curBillingId;
        bool mayBuy = MayBuy(billingId);
        TipManager.CloseTip(mode);
        if (mayBuy) XGlobal.instance.DoBilling(billingId);
    }

    bool MayBuy(int billingId)
    {
        float price = LocalDB.GetPriceByBillingId(billingId);
        return MinorLimits.Age.Value switch
        {
            >= GrownUpFrom => true,
            >= MayPayMoreFrom => Fits(dayAllPlay16_18, monthAllPlay16_18),
            >= MayPayFrom => Fits(dayAllPlay8_16, monthAllPlay8_16),
            _ => false,
        };

        bool Fits(int day, int month) => price + MinorLimits.PaidToday <= day && price + MinorLimits.PaidThisMonth <= month;
    }
}
