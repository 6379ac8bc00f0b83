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

        foreach (int sure in (int[])[0, 3, 7])
        {
            foreach (var entry in Lottery) entry.percentNum = 0;
            Lottery[sure].percentNum = 5;
            wheel.Autostart();
            Spin(game, wheel);
            Assert.Equal(sure, wheel.curChooseIdx);
        }
        Lottery[7].percentNum = 0;
        Assert.Equal(wheel.itemList[1].angle, wheel.GetEndAngle());             // nothing has any chance
    }

    [Fact]
    public void A_second_spin_is_offered_while_its_setting_allows_it()
    {
        using var game = GameWorld.InMenu();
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
        Assert.Equal(LuckyTurntable.State.None, wheel.CurState);
    }
}
