namespace LarderLane;

/// <summary>How the shop was reached.</summary>
public enum InShopType
{
    None, SelfinGem, SelfinCoin, AutoInGem, AutoInCoin,
}
