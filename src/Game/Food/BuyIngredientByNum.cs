namespace LarderLane;

/// <summary>The price of filling a shortage, by how many units are missing (both ends included).</summary>
public sealed class BuyIngredientByNum
{
    public int minLackNum, maxLackNum, curNumNeedPrice;
}
