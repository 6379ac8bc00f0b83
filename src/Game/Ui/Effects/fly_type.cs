namespace LarderLane;

/// <summary>Icons that fly to a counter. The names are those of the goods.</summary>
public enum fly_type
{
    Coin, Gem, Exp, Q_Tovin, Q_tanxian, Q_haidao, B_Bofu, B_dianwan, B_shangban, T_Zarl, T_tanxian, T_guizu, Cereal, Meat,
    Vegetable, Dairy, Seafood, Egg, Q_niuzai, Q_gongji, Q_jianke, Q_yuhang, Q_shizi, B_jiqi, B_xiaochou, B_xioafang,
    B_feixing, T_nvzhuang, T_niuzai, T_haijun, T_shengdan, EpicBoxKey, LegendBoxKey, BuildIngredient, Q_shengdan,
    Q_vampire, Q_frogman, B_Elk, HeadSprint, HeadMultiple, None,
}
