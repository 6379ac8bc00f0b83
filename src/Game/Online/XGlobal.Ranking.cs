namespace LarderLane;

// The week's ranking as it was last received, and a copy for when the service keeps silent.
public sealed partial class XGlobal
{
    /// <summary>Best first.</summary>
    public List<VornPlayer> highScoreRankDataList = [], highScoreRankDataList_Copy = [];

    bool rankDataLoaded;
    Routine? rankTimeOutCor;

    /// <summary>Whom the player can chase in a run.</summary>
    public void RequestHighScoreRankList()
    {
        const string tag = XReadOnly.NORMAL_GLOBAL_RANK_TAG;
        if (myselfPlayer != null) RequestWeekRanking(tag, Take, () => ReadWeekRanking(tag, Take));

        void Take(string answer)
        {
            highScoreRankDataList = VornPlayer.Ranking(answer) ?? highScoreRankDataList;
            myselfPlayer?.score = PlayerInfo.Instance.WeekhighestScore;
            CopyPlayerList();
        }
    }

    /// <summary>The best hundred of the week. The service is asked once a day; after that, and when it fails, the copy has to do.</summary>
    internal void RequestWeekRanking(string tag, Action<string> read, Action useCopy)
    {
        bool isFirst = tag == XReadOnly.NORMAL_GLOBAL_RANK_TAG;
        if (HasTodaysRanking(tag)) useCopy();
        else VornCloud.Instance.RequestRankListAES(answer =>
        {
            // who doesn't know the week has asked for one that never was
            if (VornPlayer.Ranking(answer) is not { } players || players.Count == 0 && LocalDB.serverTime == 0)
            {
                useCopy();
                return;
            }
            // A week that has only begun is asked for again, or it would look empty until tomorrow.
            if (players.Count > 0 && isFirst) Cache.Instance.WriteAllRank(answer);
            else if (players.Count > 0) Cache.Instance.WriteVipRank(answer);
            read(answer);
        }, LocalDB.serverTime, LocalDB.uniqueCloudUid, VornCloud.Instance.GetDeviceUid(), new(tag, RankType.week, GetWeekDate()),
            RankOrder.Desc, 100, 1);
    }

    /// <summary>Whether the copy is from today, and so from this week.</summary>
    internal static bool HasTodaysRanking(string tag) => tag == XReadOnly.NORMAL_GLOBAL_RANK_TAG ? Cache.IsCacheAllRank : Cache.IsCacheVipRank;

    internal static void ReadWeekRanking(string tag, Action<string> read)
    {
        if (tag == XReadOnly.NORMAL_GLOBAL_RANK_TAG) Cache.Instance.ReadAllRank(read);
        else Cache.Instance.ReadVipRank(read);
    }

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
