namespace LarderLane;

public sealed class NewUpgradeCharPrice
{
    public PriceInfo[] priceinfos = [];
}
