using static LarderLane.SymbolType;

namespace LarderLane;

/// <summary>One of those who run, with all that he can wear. The first outfit is his usual look.</summary>
public sealed record Hero(CharacterType Type, char Voice, params Outfit[] Outfits)
{
    /// <summary>In the order of their numbers. Statistics have always confused Quillo's pirate with his cowboy.</summary>
    public static readonly Hero[] All =
    [
        new(CharacterType.Quillo, 'Q', new("", Q_Tovin), new("explorer", Q_tanxian, "Quillo_adventure"), new("pirate", Q_haidao, "Quillo_cowboy"),
            new("cowboy", Q_niuzai, "Quillo_pirates"), new("rooster", Q_gongji, "Quillo_chicken"), new("duelist", Q_jianke, "Quillo_swordsman"),
            new("astronaut", Q_yuhang, "Quillo_spaceman"), new("lion", Q_shizi, "Quillo_lion"), new("winter", Q_shengdan),
            new("vampire", Q_vampire), new("diver", Q_frogman)),
        new(CharacterType.Bexel, 'B', new("", B_Bofu, "Bexel"), new("gamer", B_dianwan, "Bexel_games"), new("office", B_shangban, "Bexel_worker"),
            new("robot", B_jiqi, "Bexel_robot"), new("clown", B_xiaochou, "Bexel_clown"), new("fire", B_xioafang, "Bexel_firemen"),
            new("pilot", B_feixing, "Bexel_pilot"), new("elk", B_Elk)),
        new(CharacterType.Tamsy, 'T', new("", T_Zarl, "Tamsy"), new("explorer", T_tanxian, "Tamsy_adventure"), new("noble", T_guizu, "Tamsy_noble"),
            new("gown", T_nvzhuang, "Tamsy_girl"), new("cowgirl", T_niuzai, "Tamsy_cowboy"), new("navy", T_haijun, "Tamsy_navy"),
            new("winter", T_shengdan, "Tamsy_christmas")),
    ];

    /// <summary>Who is none of them counts as the last.</summary>
    public static Hero Of(CharacterType type) => All[Math.Min((int)type, All.Length - 1)];
}
