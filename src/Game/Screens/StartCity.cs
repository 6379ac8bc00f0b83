namespace LarderLane;

/// <summary>A city in which runs can begin: its street behind the menu, and what opens it.</summary>
public sealed record StartCity(int Id, SceneObject Scenery, string UnlockKey = "", string TextKey = "", string UnlockEvent = "",
    Material? Light = null)
{
    /// <summary>No player gets that far: the last place is for a city that does not exist yet.</summary>
    const int NeverOpen = 998, ComingSoon = 7;

    /// <summary>What opens it, and its picture; none for the first and the last place.</summary>
    public UnlockLevelInfo? Info => UnlockKey switch
    {
        "UnlockWestInfo" => GlobalData.Instance.UnlockWestInfo,
        "UnlockVeniceInfo" => GlobalData.Instance.UnlockVeniceInfo,
        "UnlockRelicInfo" => GlobalData.Instance.UnlockRelicInfo,
        "UnlockGreatWallInfo" => GlobalData.Instance.UnlockGreatWallInfo,
        _ => null,
    };

    public string NameKey => Id is 0 or ComingSoon ? "" : "City_" + (CityTransitionType)Id;

    /// <summary>The player level that opens it.</summary>
    public int Level => Info?.unlockcharlevel ?? (Id == 0 ? 0 : NeverOpen + 1);

    public bool IsOpen => Id == 0 || XGlobal.instance.GetPlayerCurLevel() >= Level;

    /// <summary>Whether the player has been told that it is open.</summary>
    public bool IsAnnounced
    {
        get => UnlockKey == "" || PlayerPrefsSelfSelf.GetInt(UnlockKey, 0) != 0;
        set => PlayerPrefsSelfSelf.SetInt(UnlockKey, value ? 1 : 0);
    }

    /// <summary>How bright the street is; 1 is usual.</summary>
    public void Shine(float light)
    {
        Light?.SetFloat("_Metallight", light);
        Light?.SetColor("_TintColor", new(light, light, light));
    }
}
