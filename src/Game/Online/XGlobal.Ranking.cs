namespace LarderLane;

// The week's ranking as it was last received, and a copy for when the service keeps silent.
public sealed partial class XGlobal
{
    /// <summary>Best first.</summary>
    public List<VornPlayer> highScoreRankDataList = [], highScoreRankDataList_Copy = [];

    bool rankDataLoaded;
    Routine? rankTimeOutCor;

    public void RequestHighScoreRankList() { }
    public void ShowRankIdxChange() { }

    public void RequestRankTimeOut(float seconds)
    {
        StopRankTimeOutCor();
        rankTimeOutCor = StartRoutine(DelayInvoke.start(QueryRankDataCallBack, seconds));
    }

    public void StopRankTimeOutCor() => rankTimeOutCor?.Stop();

    public void QueryRankDataCallBack()
    {
        StopRankTimeOutCor();
        if (rankDataLoaded) return;
        rankDataLoaded = true;
        SetRankDataByCopy();
    }

    public void SetRankDataByCopy()
    {
        if (highScoreRankDataList.Count == 0) highScoreRankDataList.AddRange(highScoreRankDataList_Copy);
    }

    public void CopyPlayerList()
    {
        if (highScoreRankDataList.Count > 0) highScoreRankDataList_Copy = [.. highScoreRankDataList];
    }
}
