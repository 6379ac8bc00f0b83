namespace LarderLane;

/// <summary>Kinds of card bags.</summary>
public enum CardBagType
{
    None, VideoBag, CardBag1, CardBag2, CardBag3, CardBag4, CardBag5, CardBag6, CardBag7, CardBag8, CardBag9, CardBag10,
    CardBagAllIngredient, CardBagAllChar, CardBagGift2, CardBagGift3, CardBagDailyFree, CardBagBuleSymbol,
    CardBagPurpleSymbol, CardBagOrangeSymbol, BoxBagNormal, BoxBagRare,
}
