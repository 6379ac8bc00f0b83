/*
 * Plays the end of a run through the real screens and counts keys and coins afterwards. Crash
 * brings a run to the offer of a revive; from there a test pays, declines or waits, and goes on to
 * the result screen. Give queues rewards directly, without a run, to check their order and their
 * survival of a restart. Time matters throughout, since buttons and windows react only after
 * certain delays.
 */
namespace LarderLane.Tests;

/// <summary>From the crash through the result back to the menu: what is offered, what it costs, and that everything is paid once.</summary>
public class LoopTests
{
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// Returns with the offer open. Where none is expected this would wait in vain, so the fifth
    /// crash below calls OnCriticalHit itself.
    /// </summary>
    static void Crash(TestRun run)
    {
        run.Run.OnCriticalHit(Character.CriticalHitType.Barrier);
        run.Game.Until(() => run.Game.Shows("SaveMePopup"));
    }

    [Fact]
    public void Each_revive_costs_twice_as_much_and_the_fifth_is_not_offered()
    {
        using var run = new TestRun();
        GameSettings.Current.adverts = "off";
        Player.amountOfKeys = 100;
        int left = 100;
        // The keys go from 100 to 96, 88, 72 and 40.
        foreach (int price in (int[])[4, 8, 16, 32])
        {
            Crash(run);
            Assert.Equal($"{price}", run.Game.Says("UseKeysBtn"));
            Assert.False(run.Game.Shows("Pause"));
            run.Game.Tap("UseKeysBtn");
            // The price is taken off left inside the comparison, so the next round starts from the
            // new balance.
            Assert.Equal(left -= price, Player.amountOfKeys);
            // Waits for the run and for the window to be gone, or the next Crash could take the
            // old offer for a new one.
            run.Game.Until(() => run.IsRunning && !run.Game.Shows("SaveMePopup"));
        }
        run.Run.OnCriticalHit(Character.CriticalHitType.Barrier);
        run.Game.Until(() => run.Game.Shows("GameoverUI"));
        Assert.False(run.Game.Shows("SaveMePopup"));
    }

    [Fact]
    public void The_offer_can_be_declined_after_a_second_and_closes_after_five()
    {
        using var run = new TestRun();
        Crash(run);
        run.Seconds(0.5f);
        // Half a second after the offer appeared, going back is ignored; a second later Cancel is
        // accepted.
        SaveMePopup.Instance!.OnBack();                                 // the finger may still have been swiping
        Assert.True(run.Game.Shows("SaveMePopup"));
        run.Seconds(1);
        run.Game.Tap("Cancel");
        run.Game.Until(() => run.Game.Shows("GameoverUI"));
        run.Game.Until(() => UIScreenController.Instance!.TopScreenName == "FrontUI", 6);       // a run without coins has nothing to claim

        run.Start();
        Crash(run);
        // Nobody touches anything this time: the offer has to close by itself within 5.4 seconds.
        run.Game.Until(() => !run.Game.Shows("SaveMePopup"), 5.4f);
        run.Game.Until(() => run.Game.Shows("GameoverUI"));
    }

    /// <summary>What the player does on the result screen, and how many of 499 or 500 coins he has afterwards.</summary>
    public static TheoryData<int, string[], int> Results => new()
    {
        { 499, ["ClaimBtn"], 499 },
        { 499, ["DoubleBtn", "WatchBtn", "close early", "ClaimBtn"], 499 },
        { 499, ["DoubleBtn", "WatchBtn", "watch", "ClaimReward"], 999 },
        { 500, ["DoubleBtn", "WatchBtn", "watch", "ClaimReward"], 1000 },
        { 500, ["back"], 500 },
        { 500, ["close the window", "ClaimReward"], 500 },
    };

    [Theory, MemberData(nameof(Results))]
    public void The_coins_of_a_run_are_paid_once(int coins, string[] steps, int paid)
    {
        using var run = new TestRun();
        Crash(run);
        // Passes the first second, in which the offer cannot be declined.
        run.Seconds(1.5f);
        // Overwrites what the run has collected, so the sum to be paid is known exactly.
        run.Stats.coins = coins;
        run.Game.Tap("Cancel");
        run.Game.Until(() => run.Game.Shows("GameoverUI"));
        run.Seconds(6);
        foreach (string step in steps)
        {
            // Three kinds of steps are no buttons: going back, closing the window and the two ways
            // to end a video. Any other step is the name of a button to tap.
            if (step == "back") run.Game.Find<GameOverScreen>().OnBack();
            else if (step == "close the window")
            {
                // The program ends before the coins are claimed, and the next start has to offer
                // them again.
                run.Game.Restart();
                run.Game.Until(() => run.Game.Shows("ClaimReward"));
            }
            else if (step is "watch" or "close early")
            {
                // Closing counts as watched only after the full length of the video; after two
                // seconds it earns nothing and ClaimBtn is tapped next.
                run.Seconds(step == "watch" ? VideoStandIn.Seconds + 0.1f : 2);
                run.Game.Tap("CloseVideo");
            }
            else run.Game.Tap(step);
            run.Seconds(0.5f);
        }
        run.Game.Until(() => UIScreenController.Instance!.TopScreenName == "FrontUI");
        run.Seconds(5);
        // A watched video adds 500 in both cases, so 499 becomes 999 and 500 becomes 1000.
        Assert.Equal(paid, Player.amountOfCoins);
    }

    [Fact]
    public void Who_runs_again_has_been_paid()
    {
        using var run = new TestRun();
        Crash(run);
        run.Seconds(1.5f);
        run.Stats.coins = 700;
        run.Game.Tap("Cancel");
        run.Game.Until(() => run.Game.Shows("GameoverUI"));
        run.Seconds(4);
        run.Game.Tap("AgainBtn");
        // Paid by the tap itself, before the new run has begun.
        Assert.Equal(700, Player.amountOfCoins);
        run.Game.Until(() => run.IsRunning && run.Game.Shows("Multiple"));
        Assert.Equal(0, run.Stats.coins);
        Input.KeyPress(Key.Number2);                                // the second head start
        run.Game.Step(3);
        // The head start costs 600, which leaves 100 of the 700 and shows that the coins of the
        // last run can be spent at once.
        Assert.Equal((100, true), (Player.amountOfCoins, run.Stats.scoreBoosterActivated));
    }

    /// <summary>
    /// Queues one reward of coins. With doubles it also offers the video, and claimed runs when the
    /// player takes it.
    /// </summary>
    static void Give(int coins, bool doubles = false, bool level = false, Action? claimed = null) =>
        TipManager.ShowTip(TipMode.ClaimReward, new List<GoodsData> { new(GoodsType.Money, GoodsId.Coin, coins) }, GoodsRewardPos.Task, doubles,
            claimed, isLevel: level);

    [Fact]
    public void Rewards_wait_for_each_other_and_are_granted_once()
    {
        using var game = GameWorld.InMenu();
        var order = new List<string>();
        // The balance is read when the callback runs, not here: "first with 0" below proves that
        // it runs before the coins are added.
        Give(100, claimed: () => order.Add($"first with {Player.amountOfCoins}"));
        Give(50, level: true, claimed: () => order.Add("level"));       // paid by whoever gives it
        Give(30, doubles: true, claimed: () => order.Add("doubled"));
        game.Run(0.5f);
        Assert.Equal("x100", game.Says("Goods"));

        game.Tap("ClaimReward");
        game.Tap("ClaimReward");                                        // twice, before the next one can be read
        game.Run(0.5f);
        // The second tap neither paid again nor took the next reward unseen, which is still
        // covered by its mask.
        Assert.Equal((100, false, true), (Player.amountOfCoins, game.Shows("DoubleReward"), game.Shows("MaskBg")));
        game.Tap("ClaimReward");
        game.Run(0.5f);
        // The reward of a level is shown but adds nothing, so the balance stays at 100.
        Assert.Equal(100, Player.amountOfCoins);

        game.Tap("DoubleReward");
        game.Run(1);
        game.Tap("CloseVideo");                                         // too early: it is offered again
        game.Run(0.5f);
        Assert.Equal(100, Player.amountOfCoins);
        game.Tap("DoubleReward");
        game.Run(VideoStandIn.Seconds + 0.1f);
        game.Tap("CloseVideo");
        game.Run(0.5f);
        // Twice 30 on top of 100.
        Assert.Equal(160, Player.amountOfCoins);
        Assert.False(game.Shows("ClaimRewardTip"));
        Assert.Equal(["first with 0", "level", "doubled"], order);
    }

    [Fact]
    public void A_reward_that_was_not_claimed_comes_back_at_the_next_start()
    {
        using var game = GameWorld.InMenu();
        Give(100);
        // Is not brought back after the kill: below, only the 100 are offered and paid.
        Give(50, level: true);
        game.Restart(killed: true);
        game.Until(() => game.Shows("ClaimReward"));
        game.Run(0.5f);
        game.Tap("ClaimReward");
        game.Run(0.5f);
        Assert.Equal(100, Player.amountOfCoins);
        Assert.False(game.Shows("ClaimRewardTip"));
        game.Restart();
        game.Until(() => LoadScene.finished);
        // The absence means something only once loading is over and a reward has had time to
        // appear.
        game.Run(1);
        Assert.False(game.Shows("ClaimRewardTip"));
    }
}
