namespace LarderLane;

/// <summary>One rung of a price ladder.</summary>
public sealed class Price
{
    public int priceNum;
    public PriceType priceType;

    public Price Parse(string text) => Json.Fill(this, text);
    public string ToJson() => Json.Write(this);
}
