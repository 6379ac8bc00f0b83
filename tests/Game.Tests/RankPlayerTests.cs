/*
 * Checks what the leaderboard popup lets the player do with his name and login, and how the chaser
 * display in a run picks the next place to beat. The popup tests go through Open, which makes a
 * fresh opening each time, since the popup decides then what it offers. The chaser test fills the
 * ranking by hand and adds to the score directly instead of playing for it.
 */
namespace LarderLane.Tests;

/// <summary>The player above the week's boards.</summary>
public sealed class RankPlayerTests
{
    /// <summary>
    /// Closes everything first, so that each call is a new opening and not a look at the old one.
    /// </summary>
    static LeaderboardPopup Open(GameWorld game)
    {
        UIScreenController.Instance!.CloseAllPopups();
        UIScreenController.Instance.PushPopup(nameof(UITypeName.LeaderboardScreen));
        game.Run(0.5f);
        return LeaderboardPopup.instance!;
    }

    static (bool Login, bool FirstLogin) Offered(LeaderboardPopup board) =>
        (board.loginFbBtn.Object.IsActiveInHierarchy, board.loginFbBtn_reward.Object.IsActiveInHierarchy);

    [Fact]
    public void A_name_changes_once_for_each_opening()
    {
        using var game = GameWorld.InMenu();
        game.Until(static () => XGlobal.instance.myselfPlayer != null);
        game.Run(2);
        var board = Open(game);
        string old = board.myNameTxt.Value;
        // A blank name is refused and does not use up the one change.
        board.OnNameEndEdit("  ");
        Assert.Equal((old, false), (board.myNameTxt.Value, board.nameInputField.ReadOnly));
        // The name is trimmed before it is kept, and the field is locked until the next opening.
        board.OnNameEndEdit(" Soup Ana ");
        Assert.Equal(("Soup Ana", true), (board.myNameTxt.Value, board.nameInputField.ReadOnly));
        Assert.Equal("Soup Ana", board.myInfoItem.playerNameTxt.Value);
        game.Restart();
        game.Until(static () => LoadScene.finished);
        Assert.Equal("Soup Ana", LocalDB.playerChangedName);
        Assert.False(Open(game).nameInputField.ReadOnly);
    }

    [Fact]
    public void Who_may_log_in_is_offered_it()
    {
        using var game = GameWorld.InMenu();
        // The button with the reward is offered until that reward has been taken, the plain one
        // afterwards, and never both. Without purchases enabled neither is shown.
        Assert.Equal((false, true), Offered(Open(game)));
        XGlobal.purchaseEnabled = false;
        Assert.Equal((false, false), Offered(Open(game)));
        XGlobal.purchaseEnabled = true;
        LocalDB.SetGetFirstFBloginReward();
        Assert.Equal((true, false), Offered(Open(game)));
        // A ten-year-old gets no login and may not change his name either.
        LocalDB.UpdateUserBornYear(Time.Date.Year - 10);
        var board = Open(game);
        Assert.Equal((false, false), Offered(board));
        Assert.True(board.nameInputField.ReadOnly);
    }

    /// <summary>Who has a high multiplier passes a dozen in the second that it takes to celebrate one.</summary>
    [Fact]
    public void The_next_place_is_one_that_is_still_ahead()
    {
        using var run = new TestRun();
        run.Game.Until(static () => XGlobal.instance.myselfPlayer != null);
        // Thirty places, from 390,000 points at place 1 down to 100,000 at place 30, in steps of
        // 10,000.
        XGlobal.instance.highScoreRankDataList = [.. Enumerable.Range(1, 30).Select(static place =>
            new VornPlayer(new($"{place}") { rankScore = 400_000 - place * 10_000 }, place))];
        var chaser = run.Game.Find<QuilloHighScoreHandler>();
        run.Seconds(1.5f);                                           // without a ranking he has just passed his own best
        chaser.GameStartShow();
        run.Seconds(1);
        run.Stats.score += 115_000;
        run.Seconds(0.5f);
        // Comes while the first overtaking is still being celebrated. The two jumps add 205,000,
        // so the next place ahead is number 19 with 210,000, and not the one that was next when
        // the celebration began.
        run.Stats.score += 90_000;
        run.Seconds(0.6f);
        Assert.Equal($"{Text.Write(210_000 - run.Stats.score)} to go", chaser.scoreTxt.Value);
        Assert.True(chaser.nextRankObj.Active);
        run.Seconds(0.5f);
        var seen = chaser.Object.LocalPosition;
        // Hiding must not remove or shift the display at once; a moment later it is still where it
        // was.
        chaser.Hide();                                               // as a pause does
        run.Seconds(0.1f);
        Assert.Equal((true, seen), (chaser.Object.Active, chaser.Object.LocalPosition));
        // More than 405,000 in all beats even place 1, so nobody is left to chase.
        run.Stats.score += 200_000;
        run.Seconds(2);
        Assert.True(chaser.newBestObj.Active && chaser.scoreTxt.Object.Active);
    }
}
