namespace LarderLane;

// The day's tasks and the achievements. Runs count for them; the menu counts again what is complete and what waits to be claimed.
public sealed partial class XGlobal
{
    /// <summary>More than any mission can have: taking it away leaves zero.</summary>
    const int AllProgress = -99999999;

    sealed class MissionCounts
    {
        public int CompleteTasks, CompleteAchievements, UnclaimedTasks, UnclaimedAchievements, FirstUnclaimed = -1;
    }

    static MissionCounts missionCounts { get => field ??= new(); set; }

    public static int curCompleteTaskCount => missionCounts.CompleteTasks;
    public static int curCompleteAchieveCount => missionCounts.CompleteAchievements;
    public static int taskRewardNoGettedCount => missionCounts.UnclaimedTasks;
    public static int achieveRewardNoGettedCount => missionCounts.UnclaimedAchievements;
    public static int missionRewardNoGettedCount => taskRewardNoGettedCount + achieveRewardNoGettedCount;

    /// <summary>The first achievement whose reward waits, -1 when there is none.</summary>
    public static int firstAchieveRewardNoGettedIdx => missionCounts.FirstUnclaimed;

    /// <summary>Today's tasks, as places in the catalogue's list.</summary>
    public readonly List<int> taskIdxes = [];

    /// <summary>Completed missions, and those of them whose rewards wait.</summary>
    public readonly List<int> curCompleteTaskList = [], curCompleteAchieveList = [], curRewardNoGettedTaskList = [],
        curRewardNoGettedAchieveList = [];

    /// <summary>The achievements by what they count.</summary>
    public readonly Dictionary<MissionType, List<int>> achieve_dic = [];
    int lastCompleteTaskCount = -1;

    public static List<MissionData> MissionsOf(MissionContentType list) =>
        list == MissionContentType.Task ? GlobalData.Instance.dailyTaskDataList : GlobalData.Instance.achievementDataList;

    List<int> CompleteOf(MissionContentType list) => list == MissionContentType.Task ? curCompleteTaskList : curCompleteAchieveList;
    List<int> UnclaimedOf(MissionContentType list) => list == MissionContentType.Task ? curRewardNoGettedTaskList : curRewardNoGettedAchieveList;

    public void Init_achievement_dictionary()
    {
        achieve_dic.Clear();
        var achievements = GlobalData.Instance.achievementDataList;
        for (int i = 0; i < achievements.Count; i++)
        {
            if (!achieve_dic.TryGetValue(achievements[i].type, out var places)) achieve_dic[achievements[i].type] = places = [];
            places.Add(i);
        }
    }

    public int GetAchieveMissionIdx(MissionType type) => achieve_dic.TryGetValue(type, out var places) ? places[0] : 0;

    // ---- the day's choice

    /// <summary>Keeps today's tasks, or takes the next ones of the list on a new day.</summary>
    public void InitTaskData()
    {
        var catalogue = GlobalData.Instance;
        int count = catalogue.dailyTaskDataList.Count;
        int[] stored = [.. LocalDB.GetDayTaskIdx().Split(',').Select(static piece => Math.Max(piece.AsNumber() ?? -1, -1))];
        taskIdxes.Clear();
        if (count > 0 && !LocalDB.AreTasksDue && stored.Length == catalogue.oneDayTaskNum && !stored.Contains(-1))
            foreach (int task in stored) taskIdxes.Add(task % count);
        else if (count > 0) ChooseTasks(stored.Length > 1 ? stored[^1] : -1, count);
        GlobalInit.Log("cur task str: " + LocalDB.GetDayTaskIdx());
    }

    /// <summary>They come in turn; building is left out when everything is built.</summary>
    void ChooseTasks(int last, int count)
    {
        var tasks = GlobalData.Instance.dailyTaskDataList;
        bool canBuild = GlobalData.Instance.UnfinishedCity != null;
        for (int i = 0; i < GlobalData.Instance.oneDayTaskNum; i++)
        {
            do last = (last + 1) % count;
            while (!canBuild && tasks[last].type == MissionType.BuildingRoomTask);
            taskIdxes.Add(last);
            StartAnew(MissionContentType.Task, last);
        }
        LocalDB.SetDayTaskIdx(string.Join(',', taskIdxes));
        StartAnew(MissionContentType.Achieve, GlobalData.Instance.achievementDataList.Count - 1);
        LocalDB.AreTasksDue.Value = false;
        LocalDB.Save();                                 // the choice and its empty progress last together
    }

    static void StartAnew(MissionContentType list, int index)
    {
        var type = MissionsOf(list)[index].type;
        LocalDB.UpdateMissionProgress(type, list, index, AllProgress);
        LocalDB.UpdateMissionRewardGetted(type, list, index, false);
    }

    // ---- counting

    /// <summary>Something countable has happened.</summary>
    public void UpdateMissionProgress(MissionType type, int addNum)
    {
        if (LocalDB.IshavethistaskNow(type, MissionContentType.Task))
        {
            foreach (int task in taskIdxes)
                if (GlobalData.Instance.dailyTaskDataList[task].type == type) Count(MissionContentType.Task, type, task, addNum);
        }
        else if (achieve_dic.TryGetValue(type, out var achievements))
            foreach (int achievement in achievements) Count(MissionContentType.Achieve, type, achievement, addNum);
    }

    void Count(MissionContentType list, MissionType type, int index, int addNum)
    {
        if (CompleteOf(list).Contains(index)) return;
        LocalDB.UpdateMissionProgress(type, list, index, addNum);
        if (LocalDB.GetMissionProgress(type, list, index) < MissionsOf(list)[index].completeCount) return;
        CompleteOf(list).Add(index);
        if (UnclaimedOf(list).Contains(index) || LocalDB.IsMissionRewardGetted(type, list, index)) return;
        UnclaimedOf(list).Add(index);
        TipManager.ShowTip(list == MissionContentType.Task ? TipMode.TaskCompleteTip : TipMode.AchieveCompleteTip, list, type, index);
    }

    // ---- the recount of the menu, which also takes back what had to be done in one run and was not

    public void CheckMissionProgress()
    {
        var counts = missionCounts = new MissionCounts();
        foreach (int task in taskIdxes) Recount(MissionContentType.Task, task, ref counts.CompleteTasks, ref counts.UnclaimedTasks);
        int final = GlobalData.Instance.achievementDataList.Count - 1;
        for (int i = 0; i < final; i++)
            if (Recount(MissionContentType.Achieve, i, ref counts.CompleteAchievements, ref counts.UnclaimedAchievements)
                && counts.FirstUnclaimed < 0) counts.FirstUnclaimed = i;

        // The last achievement is that of all tasks of the day; it belongs to them.
        if (final >= 0) Recount(MissionContentType.Achieve, final, ref counts.CompleteTasks, ref counts.UnclaimedTasks);
        if (final >= 0 && counts.CompleteTasks != lastCompleteTaskCount)
        {
            lastCompleteTaskCount = counts.CompleteTasks;
            LocalDB.UpdateMissionProgress(MissionType.ReachTaskSet, MissionContentType.Achieve, final, AllProgress);
            LocalDB.UpdateMissionProgress(MissionType.ReachTaskSet, MissionContentType.Achieve, final, counts.CompleteTasks);
        }
        GlobalInit.Log($"CheckMissionProgress, complete task: {curCompleteTaskCount}, complete achieve: {curCompleteAchieveCount}, "
            + $"no get reward: {missionRewardNoGettedCount}");
    }

    /// <summary>True when the mission is complete and its reward waits.</summary>
    bool Recount(MissionContentType list, int index, ref int complete, ref int unclaimed)
    {
        var mission = MissionsOf(list)[index];
        if (!CompleteOf(list).Contains(index))
        {
            if (LocalDB.GetMissionProgress(mission.type, list, index) < mission.completeCount)
            {
                if (mission.singleRun) LocalDB.UpdateMissionProgress(mission.type, list, index, AllProgress);
                return false;
            }
            CompleteOf(list).Add(index);
            if (!LocalDB.IsMissionRewardGetted(mission.type, list, index) && !UnclaimedOf(list).Contains(index)) UnclaimedOf(list).Add(index);
            if (list == MissionContentType.Achieve) ReportFirstTime(index);
        }
        complete++;
        if (!UnclaimedOf(list).Contains(index)) return false;
        unclaimed++;
        return true;
    }

    static void ReportFirstTime(int achievement)
    {
        if (LocalDB.Once("unlock_achievement_" + achievement)) LumoSdk.Instance.TrackEvent("unlock_achievement", $"achievement_id,{achievement}");
    }
}
