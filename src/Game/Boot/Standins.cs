namespace LarderLane;

// [Later] Stand-ins for what the hub and the run bring along: whoever brings one deletes it here.

public sealed partial class XGlobal
{
    public VornPlayer? myselfPlayer => null;
    public readonly List<int> curRewardNoGettedTaskList = [], curRewardNoGettedAchieveList = [];
    public float activityEndTime;

    public int GetPlayerScoreBooster() => GetPlayerCurLevel();
    public void ShowBanner(bool show) { }
    public void DoBilling(int billingId, bool young) { }
}

public sealed class VornPlayer
{
    public int rankIdx => -1;
    public void SaveUserLevel(int level, Action? done) { }
}

public sealed partial class GlobalInit
{
    public static int GetOpenTimesOneDay() => PlayerPrefsSelfSelf.GetInt("OpenTimesOneDay");
}

public sealed class Game
{
    public static Game? Instance => null;
    public int scoreLotteryAdd;
    public bool isMainScreenPushShop;
}

public sealed class GameStats
{
    public static GameStats? Instance => null;
    public bool scoreBoosterActivated;
}
