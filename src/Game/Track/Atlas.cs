using static LarderLane.CityTransitionType;

namespace LarderLane;

/// <summary>The cities. One more is one more entry here, and a folder of streets in <c>Scenes</c>.</summary>
public static class Atlas
{
    public static readonly CityProfile
        Home = new(MainCity_Enter)
        {
            Scene = "MainCity", Models = "World", Map = "harbour", Air = "BFE4FA", MenuStreet = MenuStreets.Harbour,
            Sky = ScreenShaderColor.Of(Looks.Harbour), Horizon = 0,
        },

        RailYard = new(Boss_Enter) { Sky = ScreenShaderColor.Of(Looks.RailYard), Horizon = 1, Event = "Boos" },

        West = new(WestCity_Enter)
        {
            Scene = "West", Models = "West", Map = "west", Air = "FFDFB0", MenuStreet = MenuStreets.West,
            Gate = "West/west_gate", GateDraws = [2],
            Sky = ScreenShaderColor.Of(Looks.Canyon), SkyBelow = ScreenShaderColor.Of(Looks.Mine), Horizon = 2,
            Metres = MissionType.RunMeterOnWestworld, Event = "Westworld", VisitKey = "FirstIntoWest",
            Unlock = static tables => tables.UnlockWestInfo, UnlockKey = "UnlockWestInfo", UnlockEvent = "Game_UnlockWesternWorld",
            LockText = "Unlock_Text_1",
        },

        Canals = new(WaterCity_Enter)
        {
            Scene = "Canals", Models = "Canal", Map = "canal", Air = "FFD6D2", MenuStreet = MenuStreets.Canals,
            Gate = "Canal/canal_gate", GateDraws = [4], Sky = ScreenShaderColor.Of(Looks.Canal), Horizon = 3,
            Metres = MissionType.RunMeterOnVenice, Event = "Venice", VisitKey = "FirstIntoVenice",
            Unlock = static tables => tables.UnlockVeniceInfo, UnlockKey = "UnlockVeniceInfo", UnlockEvent = "Game_UnlockWaterCity",
            LockText = "Unlock_Text_2",
        },

        Temples = new(FallingCity_Enter)
        {
            Scene = "Relic", Models = "Relic", Map = "relic", Air = "D3F0C4", MenuStreet = MenuStreets.Temples, Horizon = 4,
            Gate = "Relic/temple_gate", GateDraws = [5],
            Sky = ScreenShaderColor.Of(Looks.Temple), SkyBelow = ScreenShaderColor.Of(Looks.Hall), StreetBelow = true,
            Metres = MissionType.RunMeterOnRemains, Event = "Remains", VisitKey = "FirstIntoRemains",
            Unlock = static tables => tables.UnlockRelicInfo, UnlockKey = "UnlockRelicInfo", UnlockEvent = "Game_UnlockRelic",
            LockText = "Unlock_Text_3",
        },

        GreatWall = new(WallCity_Enter)
        {
            Scene = "GreatWall", Models = "Relic", Map = "wall", Air = "EAD6F6", MenuStreet = MenuStreets.GreatWall,
            Gate = "Relic/dawn_gate", Sky = ScreenShaderColor.Of(Looks.GreatWall), Horizon = 5,
            Metres = MissionType.RunMeterOnGreatWall,
            Unlock = static tables => tables.UnlockGreatWallInfo, UnlockKey = "UnlockGreatWallInfo", UnlockEvent = "Game_UnlockGreatWall",
            LockText = "Unlock_Text_4",
        },

        Forest = new(ForestCity_Enter)
        {
            Scene = "Forest", Models = "Forest", Map = "forest", Air = "C9EFD6", Gate = "Forest/forest_gate", GateDraws = [0, 1],
            Sky = ScreenShaderColor.Of(Looks.Forest), Horizon = 0,
        },

        FloatingMarket = new(BangkOk_Enter)
        {
            Scene = "FloatingMarket", Models = "Forest", Map = "market", Air = "B8EEF0", Gate = "Forest/market_gate", GateDraws = [1, 3],
            Sky = ScreenShaderColor.Of(Looks.FloatingMarket),
            Metres = MissionType.RunMeterOnBangOk,
        };

    /// <summary>
    /// The last place in the menu: a wood in the mist, and no city yet. No player reaches its level. Its number, which is also stored, is
    /// that of a real city.
    /// </summary>
    public static readonly CityProfile ComingSoon = new(BangkOk_Enter)
    {
        MenuStreet = MenuStreets.Wood, Sky = Forest.Sky, LockText = "COMING_SOON", Unlock = static _ => new() { unlockcharlevel = 999 },
    };

    public static readonly CityProfile[] All = [Home, RailYard, West, Canals, Temples, Forest, GreatWall, FloatingMarket];

    public static IEnumerable<string> Scenes => All.Select(static city => city.Scene).Where(static name => name != "");

    /// <summary>As they stand behind each other in the menu.</summary>
    public static readonly CityProfile[] InMenu = [.. All.Where(static city => city.MenuStreet != null), ComingSoon];

    /// <summary>Where the models of the menu's streets lie.</summary>
    public static IEnumerable<string> MenuModels => InMenu.SelectMany(static city => city.MenuStreet!().Models);

    /// <summary>Those whose gates in the streets open with the player's level.</summary>
    public static readonly CityProfile[] BehindGates = [.. All.Where(static city => city.Unlock != null && city.GateDraws.Length > 0)];

    /// <summary>The city of a number; none for a number without a city.</summary>
    public static CityProfile? Of(CityTransitionType type) => Array.Find(All, city => city.Type == type);
}
