namespace LarderLane.Tests;

/// <summary>What the player gets for coming back, and for nothing.</summary>
public sealed class GiftTests
{
    static readonly DateTime evening = new(2026, 3, 10, 18, 52, 30);

    static GameWorld Calendar()
    {
        var game = GameWorld.InMenu(date: evening);
        XGlobal.AllowPushDailyReward = false;
        LocalDB.UpdateTutorialStep((int)TutorialStep.Free);
        Open(game);
        return game;
    }

    static void Open(GameWorld game)
    {
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.DailyRewardsPopup));
        game.Run(0.5f);
    }

    static void Claim(GameWorld game)
    {
        game.Tap("ClaimDay");
        game.Run(0.5f);
        game.Tap("ClaimReward");
        game.Run(1.5f);
    }

    [Fact]
    public void The_calendar_gives_one_day_after_the_other_and_waits_for_who_was_away()
    {
        using var game = Calendar();
        int coins = PlayerInfo.Instance.amountOfCoins;
        Claim(game);
        Assert.Equal((coins + 200, 1), (PlayerInfo.Instance.amountOfCoins, LocalDB.GetDailyRewardContinuedays()));
        Assert.Equal(1, LocalDB.GetMissionProgress(MissionType.DailyQuests, MissionContentType.Achieve,
            GlobalData.Instance.achievementDataList.FindIndex(static row => row.type == MissionType.DailyQuests)));
        Assert.False(game.Shows("ClaimDay"));
        Assert.Equal("5h7m", game.Says("Countdown"));

        Time.SetDate(evening.Date.AddDays(1).AddSeconds(-1));           // midnight passes while it is open
        game.Run(2);
        Assert.True(game.Shows("ClaimDay"));
        Assert.False(game.Shows("Countdown"));
        game.Tap("Close");
        Assert.Equal((int)TutorialStep.FirstDay, LocalDB.GetTutorialStep());

        Time.SetDate(evening.AddDays(4));
        for (int day = 2; day <= 15; day++)
        {
            Open(game);
            Claim(game);
            Assert.Equal(day, LocalDB.GetDailyRewardContinuedays());
            game.Tap("Close");
            Time.SetDate(Time.Date.AddDays(1));
        }
        Open(game);
        Assert.Equal(0, LocalDB.GetDailyRewardContinuedays());
    }
}
