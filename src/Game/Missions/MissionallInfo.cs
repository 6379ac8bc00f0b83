namespace LarderLane;

/// <summary>The mission that advanced last; the menu shows it.</summary>
public sealed class MissionallInfo
{
    public MissionType mType = MissionType.ActivePowerups;
    public MissionContentType dlgType = MissionContentType.Achieve;
    public int idx;
}
