namespace LarderLane;

/// <summary>One mission of the daily tasks or the achievements. It is known by its place in its list.</summary>
public sealed class MissionData
{
    public string description = "";
    public MissionType type;
    public int completeCount = 2;
    public string missionName = "";
    public GoodsType rewardType;
    public GoodsId rewardId;
    public int rewardCount;

    /// <summary>The whole count must be reached within one run.</summary>
    public bool singleRun;

    /// <summary>Its text stays secret until it is complete.</summary>
    public bool hidden;
    public string LanguageKey = "";
    public string icon = "";
    public Sprite? missionIcon => Icons.Get(icon);
}
