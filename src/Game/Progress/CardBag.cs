namespace LarderLane;

public sealed class CardBag
{
    public string name = "";
    public CardBagType type;
    public string icon = "";
    public Sprite? texture => Icons.Get(icon);
    public PriceType buyOnePriceType;
    public int buyOnePriceNum;
    public PriceType buyTenPriceType;
    public int buyTenPriceNum;

    /// <summary>Only cards of the running open step, or of the player's level too, can be drawn.</summary>
    public bool openByIndex, openByLevel;
    public string coinRange = "0-100", allSymbolRange = "0-100", buleSymbolRange = "0-100", purpleSymbolRange = "0-100", goldSymbolRange = "0-100";
    public int openCount = 3;
    public List<Card> cardList = [];

    /// <summary>The bag itself, on the road and when it is opened: the one that its icon shows.</summary>
    public static string ModelOf(CardBagType type) => $"bag_{Math.Clamp(type - CardBagType.VideoBag, 1, 10):00}";
}
