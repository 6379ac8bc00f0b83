namespace LarderLane;

/// <summary>The price of something that costs real money, and what it would cost without its discount.</summary>
public sealed class BillingBtnitem : Component
{
    const string Unknown = "{}";

    public int BillingID;
    public float discount;
    public Text? original_price, discount_price;

    protected override void OnEnable() => InitShow();

    /// <summary>A label keeps its text while the store doesn't answer.</summary>
    public void InitShow()
    {
        if (discount != 0) Write(original_price, LocalDB.GetShowPricebyBillingID(BillingID, true, discount));
        Write(discount_price, LocalDB.GetShowPricebyBillingID(BillingID, false, discount));

        static void Write(Text? label, string price)
        {
            if (label != null && price is not ("" or Unknown)) label.Value = price;
        }
    }
}
