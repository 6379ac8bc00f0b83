namespace LarderLane;

// Progress of missions and of the daily sign-in. Progress changes all the time in a run, so it is counted in memory only and
// written when the store is committed.
public static partial class LocalDB
{
    /// <summary>How far one mission has come.</summary>
    sealed class MissionProgress(string key)
    {
        public int Count = PlayerPrefsSelfSelf.GetInt(key);
        int _stored = PlayerPrefsSelfSelf.GetInt(key);

        public void Save()
        {
            if (Count != _stored) PlayerPrefsSelfSelf.SetInt(key, _stored = Count);
        }
    }

    sealed class MissionState
    {
        public readonly Dictionary<(MissionContentType, MissionType, int), MissionProgress> Progress = [];
        public readonly Dictionary<MissionType, MissionDataPro> Types = [];
        public MissionallInfo? Current;

        public MissionState() => Saving += SaveMissionProgressData;
    }

    static MissionState missions => field ??= new();

    /// <summary>A new day has begun and its tasks aren't chosen yet; a start that was cut short leaves it to the next one.</summary>
    public static readonly Stored<bool> AreTasksDue = new("DayTskDue");

    static readonly Stored<string> dayTasks = new("DayTskIdx");
    static readonly Stored<int> signInDay = new("DailyReward_today", -1), signInDays = new("DailyReward_continuedays");

    /// <summary>Notes in which list each kind of mission counts; one that is in both counts for the achievements.</summary>
    public static void SetTaskTypetoString()
    {
        var types = missions.Types;
        types.Clear();
        foreach (var type in Enum.GetValues<MissionType>()) types[type] = new() { name = type.ToString(), missionType = type };
        foreach (var task in GlobalData.Instance.dailyTaskDataList) types[task.type].missonContentype = MissionContentType.Task;
        foreach (var achievement in GlobalData.Instance.achievementDataList) types[achievement.type].missonContentype = MissionContentType.Achieve;
    }

    public static string GetMissTypeName(MissionType type) => missions.Types[type].name;
    public static bool IshavethistaskNow(MissionType type, MissionContentType list) => missions.Types[type].missonContentype == list;

    public static string GetMissionKEY(MissionType type, MissionContentType list, int index) =>
        $"{(list == MissionContentType.Achieve ? "Achieve" : "Task")}{GetMissTypeName(type)}{index}";

    public static int GetMissionProgress(MissionType type, MissionContentType list, int index) => ProgressOf(type, list, index).Count;

    static MissionProgress ProgressOf(MissionType type, MissionContentType list, int index)
    {
        if (!missions.Progress.TryGetValue((list, type, index), out var known))
            missions.Progress[(list, type, index)] = known = new(GetMissionKEY(type, list, index));
        return known;
    }

    public static void UpdateMissionProgress(MissionType type, MissionContentType list, int index, int amount)
    {
        var progress = ProgressOf(type, list, index);
        progress.Count = (int)Math.Clamp((long)progress.Count + amount, 0, int.MaxValue);
        if (amount <= 0) return;
        var current = missions.Current ??= new();
        (current.mType, current.dlgType, current.idx) = (type, list, index);
    }

    public static void SaveMissionProgressData()
    {
        foreach (var progress in missions.Progress.Values) progress.Save();
    }

    /// <summary>The mission that advanced last, the first open one at the beginning.</summary>
    public static MissionallInfo GetCurMissionData()
    {
        if (missions.Current is { } known) return known;
        var current = missions.Current = new();
        if (!FindOpen(GlobalData.Instance.dailyTaskDataList, MissionContentType.Task))
            FindOpen(GlobalData.Instance.achievementDataList, MissionContentType.Achieve);
        return current;

        bool FindOpen(List<MissionData> rows, MissionContentType list)
        {
            for (int i = 0; i < rows.Count; i++)
            {
                if (GetMissionProgress(rows[i].type, list, i) >= rows[i].completeCount) continue;
                (current.mType, current.dlgType, current.idx) = (rows[i].type, list, i);
                return true;
            }
            return false;
        }
    }

    static Stored<bool> Claimed(MissionType type, MissionContentType list, int index) => new($"{type}{list}{index}");
    public static bool IsMissionRewardGetted(MissionType type, MissionContentType list, int index) => Claimed(type, list, index);

    public static void UpdateMissionRewardGetted(MissionType type, MissionContentType list, int index, bool claimed)
    {
        Claimed(type, list, index).Value = claimed;
        if (!claimed) return;
        if (list == MissionContentType.Task) XGlobal.instance.curRewardNoGettedTaskList.Remove(index);
        else if (list == MissionContentType.Achieve) XGlobal.instance.curRewardNoGettedAchieveList.Remove(index);
    }

    /// <summary>The day's tasks by their places in the list, for example "3,7,12".</summary>
    public static string GetDayTaskIdx() => dayTasks;
    public static void SetDayTaskIdx(string tasks) => dayTasks.Value = tasks;

    // ---- the daily sign-in

    public static int GetDailyRewardToday() => signInDay;
    public static void UpdateDailyRewardToday(int day) => signInDay.Value = day;
    public static bool TodayIsRewarded() => GetDailyRewardToday() == Today;

    /// <summary>Whether the last reward was taken yesterday.</summary>
    public static bool IsContinuedays() => GetDailyRewardToday() == Time.Date.AddDays(-1).DayOfYear;

    /// <summary>The day of a clock that was ahead is today: its gift is today's, too, and the row goes on tomorrow.</summary>
    static void TakeGiftAlong(int fromDay)
    {
        if (signInDay == fromDay) signInDay.Value = Today;
    }

    public static int GetDailyRewardContinuedays() => signInDays;

    public static void UpdateDailyRewardContinuedays()
    {
        if (TodayIsRewarded()) return;
        signInDays.Value++;
        signInDay.Value = Today;
    }

    public static void NewDailyContinuesReset() => (signInDays.Value, signInDay.Value) = (0, -1);

    public static void ResetDailyContinuesDay()
    {
        if (!TodayIsRewarded()) signInDays.Value = 0;
    }
}
