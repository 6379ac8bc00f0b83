namespace LarderLane;

/// <summary>All that tells one city from the others, except its streets. <see cref="Atlas"/> holds them.</summary>
public sealed record CityProfile(CityTransitionType Type)
{
    /// <summary>The scene with its streets, which is also the name of its settings; none until it can be run through.</summary>
    public string Scene { get; init; } = "";

    /// <summary>The folder with the pictures of its map, on which its restaurants are rebuilt.</summary>
    public string Map { get; init; } = "";

    /// <summary>The colour of the air around its map.</summary>
    public Color Air { get; init; } = "DCE6F6";

    /// <summary>The folder with most of what stands there.</summary>
    public string Models { get; init; } = "";

    public required ScreenShaderColor Sky { get; init; }

    /// <summary>In its mine or cave.</summary>
    public ScreenShaderColor? SkyBelow { get; init; }

    /// <summary>Its second street lies down there.</summary>
    public bool StreetBelow { get; init; }

    /// <summary>Which of the far backgrounds stands at the end of its streets; without one the last stays.</summary>
    public int? Horizon { get; init; }

    /// <summary>Counts the metres that are run here.</summary>
    public MissionType? Metres { get; init; }

    /// <summary>Its name in statistics.</summary>
    public string? Event { get; init; }

    /// <summary>Remembers that a player has been here.</summary>
    public string? VisitKey { get; init; }

    /// <summary>What has to be reached before runs can begin here; none for cities that are open to all.</summary>
    public Func<GlobalData, UnlockLevelInfo>? Unlock { get; init; }

    /// <summary>Remembers that the player has been told that it is open.</summary>
    public string UnlockKey { get; init; } = "";
    public string UnlockEvent { get; init; } = "";

    /// <summary>What the menu says in front of it as long as it is closed.</summary>
    public string LockText { get; init; } = "";

    /// <summary>The arch that leads here from the harbour town's crossroads.</summary>
    public string Gate { get; init; } = "";

    /// <summary>
    /// Which of the crossroads' draws show its gate: the more, the more often. The next free number is a new city's. Two cities can share one;
    /// without any the gate is never shown.
    /// </summary>
    public int[] GateDraws { get; init; } = [];

    /// <summary>The street in which the menu shows it; only there can runs begin.</summary>
    internal Func<Scenery>? MenuStreet { get; init; }

    public int Id => (int)Type;
    public string NameKey => "City_" + Type;

    /// <summary>The player level that opens it.</summary>
    public int Level => Unlock?.Invoke(GlobalData.Instance).unlockcharlevel ?? 0;
    public Sprite? Picture => Unlock?.Invoke(GlobalData.Instance).unlockshowSprite;
    public bool IsOpen => XGlobal.instance.GetPlayerCurLevel() >= Level;

    public bool IsAnnounced
    {
        get => UnlockKey == "" || PlayerPrefsSelfSelf.GetInt(UnlockKey, 0) != 0;
        set => PlayerPrefsSelfSelf.SetInt(UnlockKey, value ? 1 : 0);
    }
}
