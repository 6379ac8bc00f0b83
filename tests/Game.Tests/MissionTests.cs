/*
 * Follows daily tasks and achievements from reported deeds to outstanding rewards. Deeds go in
 * through TasksManager, XGlobal's check sorts them into lists and counts, and LocalDB holds the
 * progress. The first test plays several sessions over one save folder to see what survives a
 * reopening and a change of day. The second stays in a single world and looks at achievements.
 */
namespace LarderLane.Tests;

/// <summary>The day's tasks and the achievements, from the deed to the reward.</summary>
public sealed class MissionTests
{
    static XGlobal Hub => XGlobal.instance;
    static void Do(MissionType type, int amount) => TasksManager.Instance.PlayerDidThis(type, amount);
    static bool Holds(MissionType type, int index, int progress) => LocalDB.GetMissionProgress(type, MissionContentType.Task, index) == progress;

    [Fact]
    public void Tasks_change_with_the_days_and_wait_for_their_reward()
    {
        // The folder outlives every world opened on it, so each session finds what the one before
        // saved. It is deleted only at the end.
        string folder = Directory.CreateTempSubdirectory("larder-lane-test-").FullName;
        var noon = new DateTime(2026, 3, 10, 12, 0, 0);
        void On(DateTime date, Action play)
        {
            using var game = GameWorld.Empty(folder, date);
            // The saved state is read before the tasks are set up from it, and Save comes last
            // because the next session knows only the folder.
            LocalDB.Init();
            Hub.InitTaskData();
            Hub.CheckMissionProgress();
            play();
            LocalDB.Save();
        }

        On(noon, () =>
        {
            Assert.Equal([0, 1, 2, 3, 4], Hub.taskIdxes);       // run, coins, jump, cook, power-ups
            Do(MissionType.Jump, 59);
            Assert.Empty(Hub.curCompleteTaskList);
            Do(MissionType.Jump, 1);
            Do(MissionType.Jump, 5);                            // nothing grows beyond its goal
            Do(MissionType.CookFood, 1);
            Do(MissionType.Roll, 60);                           // a task of another day
            Hub.CheckMissionProgress();
            // Jump got 59 + 1 + 5 but stands at 60, its goal. CookFood has moved without being
            // complete, so one task is done and one reward waits.
            Assert.Equal((1, 1, 60),
                (XGlobal.curCompleteTaskCount, XGlobal.missionRewardNoGettedCount,
                    LocalDB.GetMissionProgress(MissionType.Jump, MissionContentType.Task, 2)));
        });
        On(noon.AddHours(3), () =>
        {
            Assert.Equal([0, 1, 2, 3, 4], Hub.taskIdxes);
            Assert.True(Holds(MissionType.CookFood, 3, 1));
            Assert.Equal(1, XGlobal.missionRewardNoGettedCount);
            LocalDB.UpdateMissionRewardGetted(MissionType.Jump, MissionContentType.Task, 2, true);
            Hub.CheckMissionProgress();
            Assert.Equal((1, 0), (XGlobal.curCompleteTaskCount, XGlobal.missionRewardNoGettedCount));
        });
        // This session sees the new day but never calls InitTaskData. The next one must still move
        // on by exactly one set, to 5 to 9.
        using (GameWorld.Empty(folder, noon.AddDays(1))) LocalDB.Init();       // ended before the day's tasks were chosen
        On(noon.AddDays(1), () =>
        {
            Assert.Equal([5, 6, 7, 8, 9], Hub.taskIdxes);
            // Roll is now a task, at index 6, and yesterday's 60 must not count for it.
            Assert.True(Holds(MissionType.Roll, 6, 0));
            Assert.Equal(0, XGlobal.curCompleteTaskCount);
            foreach (var city in GlobalData.Instance.cityRoomPriceInfos) LocalDB.CityReward[city.cityType].Value = true;
            // The planted set ends at 7, so the next would begin at 8. With every city reward
            // taken, 8 is passed over and the set runs from 9 to 13.
            LocalDB.SetDayTaskIdx("3,4,5,6,7");
        });
        On(noon.AddDays(2), () => Assert.Equal([9, 10, 11, 12, 13], Hub.taskIdxes));        // nothing is left to build
        Directory.Delete(folder, true);
    }

    [Fact]
    public void All_tasks_of_a_day_are_an_achievement_and_secrets_want_a_single_run()
    {
        using var game = GameWorld.Empty();
        Hub.InitTaskData();
        int secret = Hub.GetAchieveMissionIdx(MissionType.NoCoinsWithoutScore), final = Hub.GetAchieveMissionIdx(MissionType.ReachTaskSet);
        Do(MissionType.NoCoinsWithoutScore, 2999);
        Hub.CheckMissionProgress();
        Assert.Equal(0, LocalDB.GetMissionProgress(MissionType.NoCoinsWithoutScore, MissionContentType.Achieve, secret));
        // The 2999 before left the progress at 0, so this goal is reached by one report of 3000
        // and not by adding up.
        Do(MissionType.NoCoinsWithoutScore, 3000);
        Assert.Contains(secret, Hub.curCompleteAchieveList);

        // The amount is far larger than needed, so the tasks are finished whatever their goals
        // are.
        foreach (int task in Hub.taskIdxes) Do(GlobalData.Instance.dailyTaskDataList[task].type, 1_000_000);
        // This check turns the five finished tasks into progress 5 of ReachTaskSet. The reward
        // list is read only after another check.
        Hub.CheckMissionProgress();
        Assert.Equal(5, LocalDB.GetMissionProgress(MissionType.ReachTaskSet, MissionContentType.Achieve, final));
        Hub.CheckMissionProgress();
        Assert.Contains(final, Hub.curRewardNoGettedAchieveList);
        Assert.Equal((6, secret), (XGlobal.curCompleteTaskCount, XGlobal.firstAchieveRewardNoGettedIdx));
    }
}
