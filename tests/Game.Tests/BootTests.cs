namespace LarderLane.Tests;

public class BootTests
{
    [Fact]
    public void FirstStartAsksTheAgeLoadsAndRemembers()
    {
        using var game = GameWorld.Boot();
        game.Run(3);
        Assert.False(LoadScene.finished);                       // nothing loads before the age is told
        Assert.Equal("How old are you?", game.Says("Question"));

        game.Tap("Digit2");
        game.Tap("Digit5");
        Assert.Equal("25", game.Says("Age"));
        game.Tap("AgeOk");
        Assert.Equal(2026 - 25 - 1, LocalDB.GetUserBornYear());

        var tips = new HashSet<string>();
        game.Until(() => { if (game.Shows("LevelTip")) tips.Add(game.Says("LevelTip")); return LoadScene.finished; });
        game.Run(1);
        Assert.NotEmpty(tips);
        Assert.Equal(4, Storage.GetInt("TutorialStepTrack"));
        Assert.Equal("English", LanguageManager.instance!.CurrentLanguage);
        Assert.Equal((1, "Cereal", 1, 1, 0, 1, 0, 1, 1, -1), (Storage.GetInt("FistInstallDate"), Storage.GetText("DailyTaskRewardIngredient"), Storage.GetInt("Start20ad"),
            Storage.GetInt("GetContinueOpenDays"), Storage.GetInt("OpenTimesOneDay", -9), Storage.GetInt("CharacterUpgradeNumQuillo0"),
            Storage.GetInt("CharacterUpgradeNumBexel0", -9), Storage.GetInt("CheckBuildRoom"), Storage.GetInt("CheckBuildRoom_2"), Storage.GetInt("DailyReward_today", -9)));
    }
}
