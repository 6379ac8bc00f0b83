namespace LarderLane;

/// <summary>What a kind of mission is called in stored keys, and in which list it counts.</summary>
public sealed class MissionDataPro
{
    public string name = "";
    public MissionType missionType;
    public MissionContentType missonContentype;
}
