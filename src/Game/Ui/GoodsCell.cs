namespace LarderLane;

/// <summary>Shows some goods: their picture on their colour, and how many there are.</summary>
public sealed class GoodsCell : Component
{
    public Image Icon = null!, Field = null!;
    public Text Amount = null!;

    public void Show(GoodsData goods) => Show(XGlobal.GetGoodsSprite(goods.goodsType, goods.goodsId), goods.goodsNum, ToneOf(goods));

    public void Show(Sprite? icon, int amount, Tone tone)
    {
        Icon.Sprite = icon;
        Field.Sprite = Skins.Wells[tone];
        Amount.Object.Active = amount > 1;
        Amount.SetNumber(amount, "x");
    }

    public static Tone ToneOf(GoodsData goods) => goods.goodsType switch
    {
        GoodsType.Money => goods.goodsId == GoodsId.Gem ? Tones.Violet : Tones.Yellow,
        GoodsType.Ingredient => Tones.Leaf,
        GoodsType.Exp or GoodsType.BuildIngredient => Tones.Sky,
        GoodsType.BoxKey or GoodsType.HeadSprint or GoodsType.HeadMultiple or GoodsType.HeadCointoBag => Tones.Teal,
        _ => Tones.Coral,
    };
}
