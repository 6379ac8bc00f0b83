/*
 * Plays the letter box against a simulated service, whose answers can be replaced (Instead) or
 * held back and lost on the way (OnTheWay). WinWeek submits a score and returns a week later,
 * which leaves one unread prize; OpenMail and the tap on ClaimMail then ask for it. The tests
 * compare the balance of gems, which is kept in amountOfKeys, with what should have been paid.
 * After a restart the mail has to be answered before the list can be relied on, and Return waits
 * for that.
 */
namespace LarderLane.Tests;

public sealed class MailTests
{
    const string Delete = "/api/Email/delMultiEmailInfo", List = "/api/Email/getMultiEmailInfo";
    /// <summary>
    /// What one week's prize pays.
    /// </summary>
    const int Gems = 500;

    static PlayerInfo Player => PlayerInfo.Instance;
    /// <summary>
    /// Searched anew at each use, so it follows the list as letters are read or replaced.
    /// </summary>
    static List<XGlobal.MailData> Prizes => XGlobal.instance.mailDataList.FindAll(static mail => mail.goodsList != null && !mail.hasRead);

    /// <summary>
    /// Every week brings a prize, and every time the program is killed some frames after the player has asked for it: before the service
    /// has heard of it, before its answer, while the gems fly. Often the answer is lost besides.
    /// </summary>
    [Fact]
    public void The_prize_of_a_week_is_paid_once_whatever_happens()
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        Player.SaveWithStore();
        int expected = Player.amountOfKeys;
        for (int week = 0; week < 11; week++)
        {
            // The program is killed in weeks 0 to 7, after as many frames as the week's number;
            // the answer is lost in weeks 1, 4, 7 and 10. So weeks 8 and 9 pass undisturbed, and
            // week 10 loses the answer without a restart.
            bool isLost = week % 3 == 1, isKilled = week < 8;
            WinWeek(game);
            // The service has already dealt with the request when its answer is dropped, so it
            // knows of a claim that the game does not.
            ServiceStandIn.Current.OnTheWay = (path, answer) => Task.FromResult(isLost && path == Delete ? null : answer);
            OpenMail(game);
            game.Tap("ClaimMail");
            game.Step(week);
            if (isKilled) Return(game, killed: true);
            else game.Run(2);
            // Has to be undone before the second attempt, or that answer would be lost too.
            ServiceStandIn.Current.OnTheWay = static (_, answer) => Task.FromResult(answer);
            if (!isKilled && isLost) OpenMail(game);
            // Still unread means that the claim did not get through, and the player asks again.
            // Whichever way it went, exactly one prize may be added.
            if (Prizes.Count > 0)
            {
                OpenMail(game);
                game.Tap("ClaimMail");
                game.Run(2);
            }
            game.Run(0.5f);
            if (game.Shows("ClaimReward")) game.Tap("ClaimReward");
            game.Run(1);
            expected += Gems;
            // The week stands on both sides only so that a failure names it.
            Assert.Equal((week, expected), (week, Player.amountOfKeys));
        }
        // One more start without a kill: the balance must have been stored, and no prize may
        // return.
        Return(game);
        Assert.Equal((expected, 0), (Player.amountOfKeys, Prizes.Count));
    }

    /// <summary>Somebody plays, and comes back a week later.</summary>
    static void WinWeek(GameWorld game)
    {
        game.Until(static () => XGlobal.instance.HasMailAnswer);
        bool isSubmitted = false;
        VornCloud.Instance.SubmitScoreAES(_ => isSubmitted = true, LocalDB.serverTime, LocalDB.uniqueCloudUid, VornCloud.Instance.GetDeviceUid(),
            new("1", RankType.week, XGlobal.instance.GetWeekDate()), 1_000_000_000, -1, 1);
        // The score must have arrived before the calendar moves on, or it would not count for this
        // week.
        game.Until(() => isSubmitted);
        Return(game, daysLater: 7);
        Assert.Single(Prizes);
        Assert.True(MainScreen.instance!.MailRedPoint!.Active);
    }

    static void Return(GameWorld game, int daysLater = 0, bool killed = false)
    {
        game.Restart(daysLater, killed);
        game.Until(static () => XGlobal.instance.HasMailAnswer);
        game.Step(2);
    }

    static void OpenMail(GameWorld game)
    {
        // Opens the box only if it is not the current window already, so it can be called at any
        // point.
        if (UIScreenController.Instance!.GetCurrentPopupName() != nameof(UITypeName.MailPopup)) MainScreen.instance!.OnMail();
        game.Run(1);
    }

    [Fact]
    public void Letters_are_read_as_far_as_they_can_be()
    {
        using var game = GameWorld.InMenu();
        // A letter below carries this key as its id; the stored 7 shows whether it was
        // overwritten.
        Storage.SetInt("PExp", 7);
        LocalDB.UpdateServerTime(1741591800);
        const string goods = """[{"goods_type": "1", "goods_id": "2", "goods_num": "25"}]""";
        // Three dollar signs leave the single and double braces of the letters alone, and only the
        // triple ones insert the goods.
        Receive($$$"""
            "PExp": {"efrom": "Event_1", "emails": {}, "goods": false},
            "1": {"efrom": "Somebody", "emails": {"eTitle": "No goods"}},
            "2": {"efrom": "Somebody", "type": "news", "stime": "2025-03-10 07:30:15", "emails": {"eContent": "[{year}{week}]"}, "goods": false},
            "3": {"efrom": "WeekRankReward", "type": "week:202510", "rank": "7", "score": 41, "emails": {"eContent": "{year} {week} {rank} {score}"},
                "goods": {{{goods}}}},
            "4": {"goods": false}, "5": {"efrom": "Too late", "goods": false}
            """);
        // The first two are passed over, one for its id and one for having no goods entry. Letter
        // 4 has no sender and ends the reading, so 5 is lost although it is complete.
        Assert.Equal(["2", "3"], XGlobal.instance.mailDataList.Select(static mail => mail.mailId));
        // Letter 3 takes year and week from "week:202510" and adds rank and score. Letter 2 has no
        // week in its type, so its placeholders become empty and only the brackets remain.
        Assert.Equal(["[]", "2025 10 7 41"], XGlobal.instance.mailDataList.Select(static mail => mail.Content));
        Assert.Equal(("2025-03-10 07:30", 7), (XGlobal.instance.mailDataList[0].mailStartTime, Storage.GetInt("PExp")));

        var prize = XGlobal.instance.mailDataList[1];
        Assert.Equal(25, prize.Rewards!.Single().goodsNum);
        Storage.SetInt("NewPlayerRankWeek", XGlobal.ServerWeek.Week);
        Storage.SetInt("NewPlayerRankYear", XGlobal.ServerWeek.Year);
        // Once the player counts as new in the current week, Rewards gives half of 25 without the
        // remainder, while goodsList keeps the full number. Rewards is therefore worked out at
        // each reading.
        Assert.Equal((12, 25), (prize.Rewards!.Single().goodsNum, prize.goodsList!.Single().goodsNum));

        // an answer that was overtaken adds nothing
        var late = new TaskCompletionSource<string?>();
        // The answer to this request hangs on a task that is completed by hand, after a newer
        // request has been served.
        ServiceStandIn.Current.OnTheWay = (_, _) => late.Task;
        XGlobal.instance.RequestMailData();
        game.Step(3);
        ServiceStandIn.Current.OnTheWay = static (_, answer) => Task.FromResult(answer);
        Receive(""" "6": {"efrom": "Somebody", "goods": false} """);
        late.SetResult("""{"status": 1, "data": {"7": {"efrom": "Somebody", "goods": false}}}""");
        game.Step(5);
        Assert.Equal("6", XGlobal.instance.mailDataList.Single().mailId);

        void Receive(string letters)
        {
            // Null leaves the answer to the service itself, so only the list is replaced.
            ServiceStandIn.Current.Instead = path => path == List ? "{\"status\": 1, \"data\": {" + letters + "}}" : null;
            bool isThere = false;
            XGlobal.instance.RequestMailData(() => isThere = true);
            game.Until(() => isThere);
        }
    }

    /// <summary>A refusal grants nothing, and the letter can be opened later. An empty box says so after a while.</summary>
    [Fact]
    public void A_letter_that_is_refused_stays()
    {
        using var game = GameWorld.InMenu();
        int gems = Player.amountOfKeys;
        WinWeek(game);
        string? answer = """{"status": 0}""";
        // Reads the variable at each request, so setting it to null further down lets the service
        // answer normally again.
        ServiceStandIn.Current.Instead = path => path == Delete ? answer : null;
        OpenMail(game);
        game.Tap("ClaimMail");
        game.Run(1);
        // Refused: no gems, and the button is still there for another try.
        Assert.Equal((gems, true), (Player.amountOfKeys, game.Shows("ClaimMail")));
        answer = null;
        game.Tap("ClaimMail");
        game.Run(2);
        game.Tap("ReadMail");
        Assert.Equal((gems + Gems, false), (Player.amountOfKeys, XGlobal.instance.CheckHasUnreadMail()));

        game.Tap("Close");
        game.Run(0.5f);
        Assert.False(MainScreen.instance!.MailRedPoint!.Active);
        // Emptied by hand, so that the box opens with nothing to show: first the loading sign, and
        // the word that it is empty five seconds later.
        XGlobal.instance.mailDataList.Clear();
        OpenMail(game);
        Assert.True(game.Shows("Loading"));
        game.Run(5);
        Assert.True(game.Shows("Empty"));
    }
}
