/*
 * Plays the game's three wheels through its own buttons in a simulated world and checks where each
 * wheel rests and what the player then holds. Most of these tests open a popup with Open, sit
 * through the video with Watch, and let Spin wait until the wheel is at rest before they claim.
 * Order matters: Spin expects a wheel that is prepared but not yet at rest, so it follows directly
 * on Watch or Autostart, or a short wait. Chances are rigged by writing to the game's live data,
 * which makes a draw certain. The last test needs no world and checks the two random samplers
 * alone.
 */
namespace LarderLane.Tests;

/// <summary>The wheels: what they stop on, when, and what it is worth.</summary>
public sealed class WheelTests
{
    static List<Card> Lottery => GlobalData.Instance.lotteryData;

    static LuckyTurntable Open(GameWorld game, UITypeName name)
    {
        LocalDB.UpdateTutorialStep(21);
        UIScreenController.Instance!.PushPopup(name.ToString());
        game.Step(3);
        return game.Find<LuckyTurntable>();
    }

    /// <summary>
    /// Runs a tenth of a second longer than the video lasts, because closing it earlier starts no
    /// spin.
    /// </summary>
    static void Watch(GameWorld game)
    {
        game.Run(VideoStandIn.Seconds + 0.1f);
        game.Tap("CloseVideo");
    }

    /// <summary>Waits until the wheel rests, and answers how long it took.</summary>
    static double Spin(GameWorld game, LuckyTurntable wheel)
    {
        double start = Time.RealNow;
        Assert.Equal(LuckyTurntable.State.Prepared, wheel.CurState);
        game.Until(() => wheel.CurState == LuckyTurntable.State.None);
        // The wheel's turn and the item's own angle cancel out when the item has stopped at the
        // mark. The sum is folded to lie around zero, so that 359.8 counts as -0.2 and not as
        // almost a full turn away.
        float angle = (wheel.node.LocalAngles.Z + wheel.itemList[wheel.curChooseIdx].angle + 180) % 360 - 180;
        Assert.InRange(angle, -0.51f, 0.51f);
        return Time.RealNow - start;
    }

    [Fact]
    public void The_first_spin_ever_wins_ten_gems_and_the_others_follow_their_chances()
    {
        using var game = GameWorld.InMenu();
        var wheel = Open(game, UITypeName.LotteryPopup);
        int jackpot = Lottery.FindIndex(static entry => entry is { type: CardType.Gem, rewardNum: 10 }), gems = PlayerInfo.Instance.amountOfKeys;
        // Without a chance of its own the jackpot can't be drawn by weight, so winning it shows
        // that the rule for the first spin is at work.
        Lottery[jackpot].percentNum = 0;
        game.Tap("Play");
        Watch(game);
        game.Run(1);
        game.Find<LotteryPopup>().OnBack();                                     // nobody leaves a wheel that turns
        Assert.Equal(nameof(UITypeName.LotteryPopup), UIScreenController.Instance!.CurrentPopupName);
        Assert.InRange(Spin(game, wheel), 4, 6);                                // and the second before
        Assert.Equal(jackpot, wheel.curChooseIdx);
        game.Run(0.5f);
        game.Tap("ClaimReward");
        game.Run(2);
        Assert.Equal(gems + 10, PlayerInfo.Instance.amountOfKeys);
        Assert.False(game.Shows("Play") || game.Shows("Again"));                // the second spin is switched off from afar
        Assert.True(game.Shows("Resting"));

        // A single weight above zero makes the draw certain: 5 out of a total of 5. Autostart
        // spins without button or video.
        foreach (int sure in (int[])[0, 3, 7])
        {
            foreach (var entry in Lottery) entry.percentNum = 0;
            Lottery[sure].percentNum = 5;
            wheel.Autostart();
            Spin(game, wheel);
            Assert.Equal(sure, wheel.curChooseIdx);
        }
        // Entry 7 was the last to be given a weight, so now all are zero, and the wheel falls back
        // on item 1.
        Lottery[7].percentNum = 0;
        Assert.Equal(wheel.itemList[1].angle, wheel.GetEndAngle());             // nothing has any chance
    }

    [Fact]
    public void What_was_drawn_waits_for_whoever_closes_the_game_while_the_wheel_turns()
    {
        using var game = GameWorld.InMenu();
        Open(game, UITypeName.LotteryPopup);
        int gems = PlayerInfo.Instance.amountOfKeys;
        game.Tap("Play");
        Watch(game);
        game.Run(1);
        // The first restart finds the prize unclaimed and takes it; the second must find nothing
        // left to claim. The gems were counted before the spin, so the sum is ten more both times.
        foreach (int won in (int[])[10, 0])
        {
            game.Restart(killed: true);
            game.Until(static () => LoadScene.finished && Game.Instance is { IsInTopMenu.Value: true });
            game.Run(1);
            if (won > 0) game.Tap("ClaimReward");
            Assert.False(game.Shows("ClaimReward"));
            Assert.Equal(gems + 10, PlayerInfo.Instance.amountOfKeys);
        }
    }

    [Fact]
    public void A_second_spin_is_offered_while_its_setting_allows_it()
    {
        using var game = GameWorld.InMenu();
        // Without this line the second spin stays switched off, as the first test sees after its
        // claim.
        XGlobal.video_freeGameoverLotteryAgain_config = "0,4,30";
        var wheel = Open(game, UITypeName.LotteryPopup);
        foreach (string button in (string[])["Play", "Again"])
        {
            game.Tap(button);
            Watch(game);
            Spin(game, wheel);
            game.Run(0.5f);
            game.Tap("ClaimReward");
            game.Run(1);
        }
        Assert.False(game.Shows("Again"));
        game.Tap("Close");
        Open(game, UITypeName.LotteryPopup);
        game.Tap("Play");
        game.Run(1);
        game.Tap("CloseVideo");                                                 // too early
        game.Run(1);
        // A spin takes longer than the second that has passed, so a wheel in this state has not
        // begun one, rather than finished it.
        Assert.Equal(LuckyTurntable.State.None, wheel.CurState);
    }

    [Fact]
    public void The_score_wheel_raises_the_multiplier_of_the_run_that_follows()
    {
        using var game = GameWorld.InMenu();
        var wheel = Open(game, UITypeName.SoreLottry);
        int level = XGlobal.instance.GetPlayerCurLevel();
        Assert.Equal($"x{level}", game.Says("Multiplier"));
        game.Tap("Play");
        Watch(game);
        Spin(game, wheel);
        game.Run(1);
        // The bonus comes from the item the wheel chose, so the test holds for any outcome. At
        // level 3 a bonus of 2 has to show x5.
        int bonus = wheel.itemList[wheel.curChooseIdx].score;
        Assert.Equal($"x{level + bonus}", game.Says("Multiplier"));
        game.Tap("Start");
        game.Until(static () => Game.Instance.IsInGame.Value);
        Assert.Equal((bonus, level + bonus), (Game.Instance.scoreLotteryAdd, PlayerInfo.Instance.scoreMultiplier));
        Game.Instance.StartTopMenu();
        game.Run(1);
        Game.StartTrial(CharacterType.Bexel, 1);                                // and of that run only
        game.Until(static () => Game.Instance.IsInGame.Value);
        Assert.Equal(level, PlayerInfo.Instance.scoreMultiplier);
    }

    [Fact]
    public void The_prize_wheel_pays_first_and_stops_on_what_it_has_paid()
    {
        using var game = GameWorld.InMenu();
        UIScreenController.Instance!.PushPopup(nameof(WheelSurfPopup));
        game.Run(0.5f);
        var wheel = game.Find<WheelSurfPopup>();
        Assert.Equal(1, wheel.rewardItems.Sum(static prize => prize.probability), 9);
        // Four equal weights give each prize a quarter of the wheel, and the probabilities below
        // let only item 1 be drawn.
        wheel.rewardDisplayWeights = [25, 25, 25, 25];
        (wheel.total, wheel.probability) = (100, [0, 1, 0, 0]);
        foreach (var (prize, held) in ((WheelRewardType, Func<int>)[])
            [(WheelRewardType.Key, static () => PlayerInfo.Instance.amountOfKeys), (WheelRewardType.Scorebooster, LocalDB.GetHeadMultipleCount)])
        {
            wheel.rewardItems[1] = new() { type = prize, count = 3 };
            int before = held();
            game.Tap("Spin");
            Watch(game);
            // The prize is already in the player's hands while the wheel still turns. The count
            // after "Get" is the same, so the button pays nothing more.
            Assert.Equal((before + 3, true), (held(), wheel.rotatoing));
            game.Run(1);
            wheel.OnBack();
            Assert.True(wheel.isActive);
            game.Until(() => !wheel.rotatoing);
            // Item 1 has the second quarter, from 90 to 180 degrees, and the accepted range lies
            // inside it.
            Assert.InRange(wheel.wheel.LocalAngles.Z, 97.1f, 169.3f);
            game.Run(0.5f);
            game.Tap("Get");
            game.Run(1);
            Assert.Equal(before + 3, held());
        }
        Assert.True(game.Shows("Resting"));                                     // until tomorrow
        wheel.OnBack();
        Assert.False(wheel.isActive);

        (wheel.targetAngel, wheel.targetVelocity, wheel.acc, wheel.dec) = (1000, 100, 100, 100);
        wheel.CheckDataIsAdapter();
        // 1080 is three whole turns, the next multiple of 360 above the 1000 that was asked for.
        Assert.Equal(1080, wheel.targetAngel);
    }

    /// <summary>
    /// The columns are what the alias table should hold: each share times the number of shares,
    /// with the large ones filling up the small. For 0.1, 0.6 and 0.3 that is 0.3, 1.8 and 0.9; the
    /// middle one gives away 0.7 and 0.1 and keeps 1.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0.5, 0.5 }, new[] { 1.0, 1 })]
    [InlineData(new[] { 0.25, 0.75 }, new[] { 0.5, 1 })]
    [InlineData(new[] { 0.1, 0.6, 0.3 }, new[] { 0.3, 1, 0.9 })]
    public void Both_samplers_draw_as_often_as_they_should(double[] shares, double[] columns)
    {
        // With so many draws an even chance strays by about 0.0035, so the tolerance of 0.02
        // leaves ample room. The fixed seeds make each run draw the same.
        const int draws = 20000;
        var alias = new AliasMethod(shares, new Random(3));
        var area = new AreaMethod(shares, new Random(3));
        Assert.Equal(columns, alias.probability.Select(static share => Math.Round(share, 9)));
        foreach (var draw in (Func<int>[])[alias.next, area.next])
        {
            int[] counts = new int[shares.Length];
            for (int i = 0; i < draws; i++) counts[draw()]++;
            for (int i = 0; i < shares.Length; i++) Assert.Equal(shares[i], counts[i] / (double)draws, 0.02);
        }
    }
}
