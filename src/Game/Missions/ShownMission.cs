namespace LarderLane;

/// <summary>How a mission stands now; cells and the menu's sign show it alike.</summary>
public readonly record struct ShownMission(MissionContentType List, int Index)
{
    public MissionData Data => XGlobal.MissionsOf(List)[Index];
    public bool IsClaimed => LocalDB.IsMissionRewardGetted(Data.type, List, Index);
    public int Goal => Data.completeCount;
    public int Done => Math.Min(Goal, LocalDB.GetMissionProgress(Data.type, List, Index));
    public bool IsComplete => Done >= Goal;
    public bool IsClaimable => IsComplete && !IsClaimed;
    public GoodsData Reward => new(Data.rewardType, Data.rewardId, Data.rewardCount);

    public string Description => Data.hidden && !IsComplete ? "??????"
        : Data.LanguageKey != "" ? LanguageLocal.TextOf(Data.LanguageKey)
        : Data.description.Replace("{num}", Data.completeCount.ToString(), StringComparison.Ordinal);

    public void Fill(Image icon, Text description, Gauge bar, SceneObject badge)
    {
        if (Data.missionIcon is { } picture) icon.Sprite = picture;
        description.Value = Description;
        bar.Show(IsClaimed ? Goal : Done, Goal);
        badge.Get<GoodsCell>()!.Show(Reward);
    }

    /// <summary>Takes the mission off the list of those that wait. The reward is the caller's business; it is given only once.</summary>
    public bool Claim()
    {
        if (!IsClaimable) return false;
        LocalDB.UpdateMissionRewardGetted(Data.type, List, Index, true);
        return true;
    }
}
