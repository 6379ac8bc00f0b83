/*
 * Plain settings for one step's price, a kind and an amount, listed in step order in
 * RoomPrice.prices.
 */
namespace LarderLane;

public sealed class RoomPriceInfo
{
    public PriceType priceType;
    public int priceNum;
}
