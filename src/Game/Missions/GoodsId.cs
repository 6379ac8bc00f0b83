namespace LarderLane;

/// <summary>Goods. The names are those of the cards, ingredients and shards that they stand for.</summary>
public enum GoodsId
{
    FirstNone, Coin, Gem, VideoBag, CardBag1, CardBag2, CardBag3, CardBag4, CardBag5, CardBag6, CardBag7, CardBag8,
    CardBag9, CardBag10, Cereal, Meat, Vegetable, Dairy, Seafood, Egg, Q_Tovin, Q_tanxian, Q_haidao, Q_niuzai, Q_gongji,
    Q_jianke, Q_yuhang, Q_shizi, B_Bofu, B_dianwan, B_shangban, B_jiqi, B_xiaochou, B_xioafang, B_feixing, T_Zarl,
    T_tanxian, T_guizu, T_nvzhuang, T_niuzai, T_haijun, T_shengdan, CardBagGift2, CardBagGift3, CardBagAllIngredient,
    CardBagAllChar, BoxBagNormal, BoxBagRare, EpicBoxKey, LegendBoxKey, BuildIngredient, EpicBox, LegendBox, Q_shengdan,
    Q_vampire, Q_frogman, B_Elk, HeadSprint, HeadMultiple, HeadCointoBag, LastNone,
}
