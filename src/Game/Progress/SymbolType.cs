namespace LarderLane;

/// <summary>Character shards. The names are those of the goods.</summary>
public enum SymbolType
{
    None, Q_Tovin, Q_tanxian, Q_haidao, Q_niuzai, Q_gongji, Q_jianke, Q_yuhang, Q_shizi, B_Bofu, B_dianwan, B_shangban,
    B_jiqi, B_xiaochou, B_xioafang, B_feixing, T_Zarl, T_tanxian, T_guizu, T_nvzhuang, T_niuzai, T_haijun, T_shengdan,
    Q_shengdan, Q_vampire, Q_frogman, B_Elk,
}
