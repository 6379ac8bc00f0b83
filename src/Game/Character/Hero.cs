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
            new("astronaut", Q_yuhang, "Quillo_spaceman") { Idles = ["Show_Idle1_spaceman", "Show_Idle2_spaceman"] },
            new("lion", Q_shizi, "Quillo_lion") { Idles = ["Show_idle1_newyear", "Show_idle2_newyear"], Song = "NewYear_idle1" },
            new("winter", Q_shengdan) { Idles = ["idle1"] }, new("vampire", Q_vampire), new("diver", Q_frogman))
        {
            Idles = ["Show_Idle1", "Show_Idle2_giggle", "Show_Idle3_yawn"],
        },

        new(CharacterType.Bexel, 'B', new("", B_Bofu, "Bexel"), new("gamer", B_dianwan, "Bexel_games"), new("office", B_shangban, "Bexel_worker"),
            new("robot", B_jiqi, "Bexel_robot") { Idles = ["Show_Idle1_armourbot", "Show_Idle2_armourbot"] },
            new("clown", B_xiaochou, "Bexel_clown") { Idles = ["Show_Idle1_clown", "Show_Idle2_clown"] },
            new("fire", B_xioafang, "Bexel_firemen"), new("pilot", B_feixing, "Bexel_pilot"), new("elk", B_Elk))
        {
            Idles = ["Show_Idle2", "Show_Idle1", "Show_Idle3_yawn", "Show_Idle4"],
        },

        new(CharacterType.Tamsy, 'T', new("", T_Zarl, "Tamsy"), new("explorer", T_tanxian, "Tamsy_adventure"), new("noble", T_guizu, "Tamsy_noble"),
            new("gown", T_nvzhuang, "Tamsy_girl"), new("cowgirl", T_niuzai, "Tamsy_cowboy"), new("navy", T_haijun, "Tamsy_navy"),
            new("winter", T_shengdan, "Tamsy_christmas") { Idles = ["Show_idle1_christmas", "Show_idle2_christmas"] })
        {
            Idles = ["Show_Idle2", "Show_Idle1", "Show_Idle3", "Show_Idle4_giggle"],
        },
    ];

    public string[] Idles { get; init; } = [];

    /// <summary>Who is none of them counts as the last.</summary>
    public static Hero Of(CharacterType type) => All[Math.Min((int)type, All.Length - 1)];
}
