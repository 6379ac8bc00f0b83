namespace LarderLane;

public sealed class AttributePriceInfo
{
    public int unlockLevel;
    public float quilloAddition, bexelAddition, tamsyAddition;
    public PriceInfo[] priceinfos = [];
}
