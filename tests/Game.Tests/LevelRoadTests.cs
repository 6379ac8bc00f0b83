/*
 * Checks the rewards on the road of levels: that one tap claims what is waiting, that it is paid a
 * single time, and where the road places its bar and its view. The first test goes through the
 * opened window in a running menu, while the second calls Place directly with row heights of its
 * own.
 */
namespace LarderLane.Tests;

public sealed class LevelRoadTests
{
    [Fact]
    public void Whatever_waits_is_claimed_at_once_and_only_once()
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Rated.Begin();
        PlayerInfo.Instance.amountOfCoins = 0;
        // Enough experience for level 8, so 4 and 8 are open and 13 is not.
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(8));
        LevelInfoTip.Open();
        game.Run(1.5f);
        Assert.True(game.Shows("Claim8") && game.Shows("Claim4") && !game.Shows("Claim13"));
        game.Tap("Claim8");
        game.Run(0.5f);
        // One tap on level 8 took level 4 along and closed the window.
        Assert.False(LevelInfoTip.HasOpen || game.Shows("Claim4"));
        game.Tap("ClaimReward");
        game.Run(3);
        Assert.Equal((1300, 8), (PlayerInfo.Instance.amountOfCoins, LocalDB.GetBuildIngredientCount()));          // levels 2 and 8
        Assert.Equal((nameof(UITypeName.OpenCardPopup), false),                     // the bags of level 4, with nothing before them
            (UIScreenController.Instance!.CurrentPopupName, TipManager.instance!.FindTipShown()));
        LevelInfoTip.Open();
        game.Run(1.5f);
        Assert.False(game.Shows("Claim8"));
    }

    /// <summary>Rows of 200, listed for levels 20, 16, 14, 12, 10, 8, 6, 5, 3 and 2.</summary>
    [Theory]
    [InlineData(5, 58, false, 0.379f, 0.238f)]
    [InlineData(5, 58, true, 0.379f, 0.333f)]
    [InlineData(20, 9999, false, 1f, 1f)]
    public void The_road_shows_how_far_the_player_has_come(int level, int experience, bool claimed, float bar, float view)
    {
        using var game = GameWorld.Empty();
        var road = new LevelInfoTip { hasRewardLevels = [20, 16, 14, 12, 10, 8, 6, 5, 3, 2] };
        // Set before Place is called, because the flag changes the result: with level 5 claimed
        // the view moves from 0.238 to 0.333, while the bar stays at 0.379.
        LevelInfoTip.Claimed[5].Value = claimed;
        // One height for each entry of hasRewardLevels, in the same order from the highest level
        // down.
        var place = road.Place(level, experience, [.. Enumerable.Repeat(200f, 10)]);
        Assert.Equal((bar, view), (MathF.Round(place.Bar!.Value, 3), MathF.Round(place.View, 3)));
    }
}
