/*
 * Lets the runner meet springs, trampolines, rides and power-ups, and compares flights, clocks and
 * animation clips with fixed expectations. A test lays out a street where it needs one, runs to a
 * position or until a state begins, and then reads the shared instances such as
 * SpringJump.Instance. Conditions given to Until are asked again as the game goes on, and some of
 * them also record the greatest height on the way. Distances are counted from the place where a
 * jump began, not from where the spring or pad was laid.
 */
using static LarderLane.Lane;

namespace LarderLane.Tests;

/// <summary>Springs, trampolines and the power-ups on the runner.</summary>
public class PowerTests
{
    /// <summary>
    /// The attachments of the four kinds that GiveAll hands out. A kind added to or taken from one
    /// list belongs in the other too, or the check during the ride no longer covers what he was
    /// given.
    /// </summary>
    static ICharacterAttachment[] OnRunner => [CoinMagnet.Instance, DoubleCoins.Instance, DoubleScoreMultiplier.Instance, SuperShoes.Instance];

    static void GiveAll(Game game)
    {
        foreach (var kind in (PowerUpKind[])[PowerUpKind.Magnet, PowerUpKind.DoubleCoins, PowerUpKind.DoubleScore, PowerUpKind.Shoes])
            kind.Give(game);
    }

    [Fact]
    public void A_spring_carries_over_everything_through_its_coins_to_a_reward_and_shoes_last_as_long_as_before()
    {
        using var run = new TestRun(static street => street.Spring(Middle, 400).Train(Middle, 500, 5).Train(Left, 700, 3));
        run.RunTo(380);
        PowerUpKind.Shoes.Give(run.Run);
        run.Game.Until(() => SpringJump.Instance.isActive);
        // Taken at the moment the jump begins, so that the distance and the shoes' clock are
        // compared with the true start.
        float start = run.Runner.z, shoes = SuperShoes.Instance.Powerup!.timeLeft, highest = 0;
        int coins = run.Stats.coins;
        // The condition has a second task: it notes the highest point while waiting for the
        // distance.
        run.Game.Until(() =>
        {
            highest = MathF.Max(highest, run.Height);
            // Stops 100 short of the landing at start + 800, which leaves room to change lanes for
            // the reward.
            return run.Runner.z > start + 700;
        });
        // Just one of the props may be there for the taking. Its X tells the lane: below 0 is
        // left, above 0 is right, and at 0 he stays where he is.
        var reward = Assert.Single(SpringJump.Instance.pickupPropList, static pickup => pickup.canPickup);
        if (reward.Transform.Position.X != 0) run.Swipe(reward.Transform.Position.X < 0 ? SwipeDir.Left : SwipeDir.Right);
        run.Game.Until(() => run.IsRunning);
        Assert.Equal(start + 800, run.Runner.z, 5f);
        Assert.Equal(95, highest, 1f);
        // The clock of the shoes stands still during the flight: it may differ by 0.1 at most,
        // although the jump covers 800 of road.
        Assert.Equal(shoes, SuperShoes.Instance.Powerup.timeLeft, 0.1f);
        Assert.True(run.Stats.coins >= coins + 30 && run.Runner.isJumpingHigher && run.Runner.characterController.DetectCollisions);
        run.Seconds(0.5f);
        // Half a second after the flight the reward must have been taken, which shows in canPickup
        // being off.
        Assert.True(!reward.canPickup && !run.Run.isDead && run.Height < 1);
    }

    [Fact]
    public void A_swipe_down_ends_a_spring_jump_with_a_roll()
    {
        using var run = new TestRun(static street => street.Spring(Middle, 400));
        run.Game.Until(() => SpringJump.Instance.isActive);
        run.Seconds(2);
        run.Swipe(SwipeDir.Down);
        // Asked before the landing is waited for: the swipe itself ends the spring jump, and he
        // falls the rest of the way rolling.
        Assert.True(run.IsRunning && run.Runner.isRolling);
        run.Game.Until(() => run.Height < 1, 1);
        Assert.False(run.Run.isDead);
    }

    [Fact]
    public void A_trampoline_throws_along_its_arc_from_wherever_the_runner_touches_it()
    {
        // The first pad is met on the ground and has a car to fly over. The second is for being
        // touched in mid-jump.
        using var run = new TestRun(static street => street.Pad(Middle, 400).Car(Middle, 500).Pad(Middle, 1200));
        run.Game.Until(() => BoundJump.Instance.isActive);
        float start = Time.Now, speed = run.Run.currentSpeed, highest = 0;
        run.Game.Until(() =>
        {
            highest = MathF.Max(highest, run.Height);
            return run.IsRunning;
        });
        // The flight lasts as long as 400 of road at the speed he had when it began: at a speed of
        // 200 that would be 2 seconds.
        Assert.Equal(400 / speed, Time.Now - start, 0.05f);
        Assert.Equal(71, highest, 0.5f);
        run.Seconds(0.2f);
        Assert.True(run.Height < 1 && !run.Run.isDead && run.Runner.characterModel.meshBlobShadow!.Enabled);

        run.RunTo(1180);
        // Jumping 20 before the pad makes him touch it above the ground. In the next step his
        // height may change by -3 to 6 only, so he must join the arc where he is and not be set
        // down at its foot.
        run.Swipe(SwipeDir.Up);
        run.Game.Until(() => BoundJump.Instance.isActive);
        float height = run.Height;
        run.Game.Step();
        Assert.InRange(run.Height - height, -3, 6);
    }

    public static TheoryData<string> Ends => ["death", "menu", "revive", "pause"];

    /// <summary>Whatever ends a run in the middle of a ride, with everything on the runner, the next run is a fresh one.</summary>
    [Theory, MemberData(nameof(Ends))]
    public void Nothing_outlives_the_run(string end)
    {
        using var run = new TestRun(static street => street.Spring(Middle, 400).Pad(Middle, 1500).Train(Left, 2000, 10));
        // One pass on the spring, one on the trampoline and one on plain road, for which 0 stands.
        // Each pass starts a new run on the same street, so the second also shows whether the
        // first left anything.
        foreach (int rideAt in (int[])[400, 1500, 0])
        {
            run.RunTo(rideAt == 0 ? 100 : rideAt - 20);
            // Given 20 before the spring or pad, so that a second later he is on the ride with all
            // four clocks going.
            GiveAll(run.Run);
            run.Seconds(1);
            Assert.All(OnRunner, attachment => Assert.True(run.Run.attachment.IsActive(attachment)));
            Assert.Equal(rideAt == 0, run.IsRunning);
            // "death" and "revive" have no case here: the first needs only the crash below, the
            // second goes on after it.
            switch (end)
            {
                case "pause":
                    float left = CoinMagnet.Instance.Powerup!.timeLeft, z = run.Runner.z;
                    run.Run.TriggerPause(true);
                    run.Seconds(2);
                    // Compared exactly, without a tolerance: neither the clock nor the runner may
                    // move at all during the pause.
                    Assert.Equal((left, z), (CoinMagnet.Instance.Powerup.timeLeft, run.Runner.z));
                    run.Run.TriggerPause(false);
                    run.Seconds(1);
                    Assert.True(run.Runner.z > z && CoinMagnet.Instance.Powerup.timeLeft < left);
                    break;
                case "menu":
                    // The way to the menu is begun and the flag set before the crash, and the game
                    // over is reported after it.
                    UIScreenController.Instance!.GoToMainMenuFromGame(run);
                    PauseScreen.pause2GameOver = true;
                    break;
            }
            run.Run.WillDie();
            if (end == "menu") UIScreenController.Instance!.GameOverTriggered();
            if (end == "revive")
            {
                run.Seconds(1);
                Revive.Instance.SendRevive();
                run.Game.Until(() => run.IsRunning, 0.5f);
                run.Seconds(1);
                Assert.True(!run.Run.isDead && run.Runner.characterController.DetectCollisions);
                // He has to die again, because only a finished run leads to the menu that is
                // waited for next.
                run.Run.WillDie();
            }
            run.Game.Until(() => run.Run.IsInTopMenu);
            run.Start();
            run.Seconds(0.5f);
            Assert.Empty(run.Run.attachment.modifiers);
            Assert.Empty(run.Stats.listOfActivePowerups);
            Assert.False(PlayerInfo.Instance.hasDoubleCoins || PlayerInfo.Instance.doubleScore || run.Runner.isJumpingHigher
                || SpringJump.Instance.isActive || BoundJump.Instance.isActive || LongMagnet.Instance.longMagnetSuction.Value
                || CoinMagnet.Instance.IsActive || SuperShoes.Instance.IsActive);
            Assert.True(run.Runner.characterController.DetectCollisions);
        }
    }

    /// <summary>He may lose his helmet there, or drift off the board on which he began.</summary>
    [Theory, InlineData("tow", "ski_run"), InlineData("loop", "curved_run"), InlineData("flight", "jet_run", "jet_glide")]
    public void Who_rides_looks_like_it_to_the_end(string ride, params string[] clips)
    {
        // The discard turns the switch, which yields a value, into a statement, so that the lambda
        // can be used as an action.
        using var run = new TestRun(street => _ = ride switch
        {
            "tow" => street.TowBegins(300).TowEnds(2000, 2640),
            "loop" => street.LoopRoad(600),
            _ => street.FloatingBoard(Middle, 500),
        });
        if (ride == "tow") StartScenesCtl.Instance.LoadShark();
        run.RunTo(250);
        if (ride != "flight") run.Run.attachment.Add(Helmet.Instance);
        else
        {
            // The flight has to begin on the board, so the jetpack is taken only once he stands on
            // it.
            run.Game.Until(static () => CharacterRendering.Instance.isOnWaterBoard);
            run.Run.PickupFlypack();
        }
        run.Game.Until(() => !run.IsRunning);
        run.Seconds(3);
        run.Swipe(SwipeDir.Left);
        // All clocks run out in the middle of the ride, just after a swipe. Neither may bring back
        // the look of plain running.
        foreach (var clock in run.Stats.listOfActivePowerups) clock.timeLeft = 0;
        run.Seconds(1);
        // One of the clips is enough: in flight he may be showing jet_run or jet_glide.
        Assert.Contains(clips, CharacterRendering.Instance.characterAnimation.IsPlayingClip);
    }

    [Fact]
    public void Who_looks_back_while_he_holds_up_a_bag_runs_on()
    {
        using var run = new TestRun();
        CharacterRendering.Instance.OnGetCardBagAnim();
        run.Seconds(0.3f);
        // Comes 0.3 seconds into the bag animation, so that the two overlap. Run1 must have taken
        // over again 2.5 seconds later.
        run.Runner.HandleBackRun();
        run.Seconds(2.5f);
        Assert.True(CharacterRendering.Instance.characterAnimation.IsPlayingClip("Run1"));
    }

    [Fact]
    public void Who_rolls_stays_small_when_his_shoes_end()
    {
        using var run = new TestRun();
        PowerUpKind.Shoes.Give(run.Run);
        run.Seconds(1);
        run.Swipe(SwipeDir.Down);
        SuperShoes.Instance.Powerup!.timeLeft = 0;
        // Long enough for the shoes to end and short enough for the roll to go on. If the length
        // of a roll changes, this wait may have to change too.
        run.Seconds(0.5f);
        Assert.True(run.Runner.isRolling && !SuperShoes.Instance.IsActive);
    }
}
