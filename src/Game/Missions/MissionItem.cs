namespace LarderLane;

/// <summary>One mission in the lists of <see cref="MissionPopup"/>.</summary>
public sealed class MissionItem : ArrivingCell
{
    /// <summary>The badge with the reward.</summary>
    public SceneObject coinRewardPanel = null!;
    public Gauge progressSlider = null!;
    public Text progressTxt = null!, descriptionTxt = null!;
    public SceneObject claimBtn = null!, claimedTipObj = null!, light = null!;
    public MissionPopup? missionPopup;
    public Image Iconimage = null!;

    /// <summary>The place in the list, and that of its mission in the catalogue.</summary>
    public int itemIdx, realIdx;

    protected override int PlaceInView => missionPopup!.PlaceInView(itemIdx);

    ShownMission Mission => new(missionPopup!.GetCurContentType(), realIdx);

    public override void ScrollCellIndex(int row)
    {
        itemIdx = row;
        missionPopup ??= GetInParents<MissionPopup>();
        realIdx = missionPopup!.MissionAt(row);
        UpdateState();
        if (missionPopup.HasNewList) DelayShowAnim();
        missionPopup.NoteFilled(row);
    }

    public void UpdateState()
    {
        var mission = Mission;
        bool isClaimed = mission.IsClaimed, isClaimable = mission.IsClaimable;
        mission.Fill(Iconimage, descriptionTxt, progressSlider, coinRewardPanel);
        progressSlider.Object.Active = !isClaimable;
        claimBtn.Active = light.Active = isClaimable;
        claimedTipObj.Active = isClaimed;
        coinRewardPanel.Active = !isClaimed;
    }

    public void OnClaimReward()
    {
        if (missionPopup is not { achieveAutoScrolling: false } popup || GlobalInit.Instance is { } start && !start.ShowNoNetWorkGetPopup()) return;
        var mission = Mission;
        if (!mission.Claim()) return;
        bool isTask = mission.List == MissionContentType.Task;
        var reward = mission.Reward;
        popup.ShowGettedReward(reward.goodsType, reward.goodsId, reward.goodsNum, coinRewardPanel.Position);
        if (reward.goodsId == GoodsId.Gem) NexoCloud.Instance.Statistics(isTask ? "GemGet_TaskOne" : "GemGet_achievement", reward.goodsNum);
        XGlobal.instance.ClaimGoodsReward([reward], isTask ? GoodsRewardPos.Task : GoodsRewardPos.Achieve);
        PlayerInfo.Instance.Save();                     // the reward and the note that it was given last together
        XGlobal.instance.CheckMissionProgress();
        UpdateState();
        popup.NoteClaimed(itemIdx);
    }
}
