/*
 * Checks the real-name popup and the rating popup from the player's side. The popup tests put
 * values into storage or the menu first, then drive the popup and compare what it shows, sends or
 * saves. The identity check is a plain static call and needs no world.
 */
namespace LarderLane.Tests;

/// <summary>What the game asks its players about themselves and itself.</summary>
public sealed class AskingTests
{
    /// <summary>
    /// The rows follow the Chinese resident identity number: 17 digits and a check character
    /// computed modulo 11, where X stands for 10. They cover a lower-case x, a wrong check digit, a
    /// changed digit, a missing one and a letter inside.
    /// </summary>
    [Theory]
    [InlineData("11010519491231002X", true)]
    [InlineData("11010519491231002x", true)]
    [InlineData("110105194912310021", false)]
    [InlineData("11010519491231003X", false)]
    [InlineData("440524188001010014", true)]
    [InlineData("44052418800101001", false)]
    [InlineData("4405241880010100a4", false)]
    public void An_identity_number_ends_in_its_check_digit(string id, bool isRight) => Assert.Equal(isRight, RealNamePopup.Resolution(id));

    /// <summary>
    /// Play time is in seconds: 5400 uses up the 90 minutes of a Monday, but leaves 90 on a
    /// Saturday. At 22:00 and 07:30 the minutes are untouched and closing the popup still quits.
    /// </summary>
    [Theory]
    [InlineData("2026-03-07T12:00:00", 5400, 90, false)]            // a Saturday
    [InlineData("2026-03-09T12:00:00", 5400, 0, true)]              // a Monday
    [InlineData("2026-03-09T21:59:00", 0, 90, false)]
    [InlineData("2026-03-09T22:00:00", 0, 90, true)]
    [InlineData("2026-03-09T07:30:00", 0, 90, true)]
    public void Minors_play_for_a_limited_time_and_not_at_night(string date, float played, int minutesLeft, bool mustLeave)
    {
        using var game = GameWorld.Empty(date: DateTime.Parse(date), prepare: () =>
        {
            Storage.SetInt("IsRealNameAdult", 1);
            Storage.SetInt("IsRealNameVisitor", -1);
            Storage.SetFloat("YoungAllPlayTime", played);
        });
        var popup = game.World.Instantiate(Resources.Load<SceneObject>("UIPrefab/Popups/RealNamePopUp")!).Get<RealNamePopup>()!;
        popup.Show();
        Assert.Equal((minutesLeft, true), (popup.youngPlayRemiansMinutes, popup.YoungTipPanel.Active));
        popup.OnClickClose();
        Assert.Equal(mustLeave, game.World.QuitRequested);
    }

    [Fact]
    public void Who_does_not_like_the_game_can_say_why()
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.LikeUsPopup));
        game.Run(0.5f);
        game.Tap("No");
        game.Tap("Send");                                           // nothing is ticked
        Assert.True(game.Shows("Rate_Hard"));
        // Rate_Easy is tapped twice and so is off again. The form lists the answers in its own
        // order, not in that of the taps.
        foreach (string name in (string[])["Rate_Hard", "Rate_Easy", "Rate_More", "Rate_Easy", "Send"]) game.Tap(name);
        game.Run(0.5f);
        Assert.Contains(ServiceStandIn.Current.Asked, static asked => asked.Form.Contains("response=I+want+more+to+do%2CIt%27s+too+hard%2C", StringComparison.Ordinal));
        Assert.Equal((true, (int)TutorialStep.Rated, false),
            (LocalDB.GetPlayerRated(), LocalDB.GetTutorialStep(), UIScreenController.Instance.isShowingPopup));
    }
}
