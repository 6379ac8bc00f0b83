namespace LarderLane;

/// <summary>Power-up attributes that characters and skins level. The names are parts of stored keys.</summary>
public enum AttributeType
{
    FlyPack, CoinMagnet, SuperShoe, DoubleMulti, DoubleCoins, AddExp, AddCoins, AddScore, None,
}
