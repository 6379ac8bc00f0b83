namespace LarderLane;

public sealed class PriceInfo
{
    public PriceType priceType;
    public int priceNum;
}
