/*
 * Plays runs on small streets built for each test and checks how the runner, the camera, the
 * statistics and the state of the run respond. A test creates a TestRun, mostly with a delegate
 * that puts obstacles at distances along z, moves on with RunTo, Seconds, Step or Until, and makes
 * gestures in between. Lanes are numbered 0 to 2 from the left and lie at x 0, 20 and 40. Much of
 * the timing rests on the speed, which climbs from about 110 to 220 units a second, so a change to
 * it shifts where jumps and turns happen.
 */
using static LarderLane.Tests.TestRun;

namespace LarderLane.Tests;

public class RunTests
{
    [Fact]
    public void Lanes_are_changed_at_once_in_thirty_units_and_no_further_than_the_street()
    {
        using var run = new TestRun();
        float from = run.Runner.z;
        run.Swipe(SwipeDir.Left);
        Assert.NotEqual(20, run.Runner.x);                              // it begins while the finger still moves
        run.Game.Until(() => run.Runner.trackIndex == 0);
        // At the starting speed of about 110, thirty units take some 0.27 seconds.
        Assert.InRange(run.Runner.z - from, 28, 36);
        Assert.Equal(0, run.Runner.x);

        run.Swipe(SwipeDir.Left);                                       // there is no lane further left
        run.Seconds(0.5f);
        Assert.Equal(0, run.Runner.trackIndex);

        run.Swipe(SwipeDir.Right);                                      // the second waits for the first
        run.Swipe(SwipeDir.Right);
        // Two changes one after the other need about 60 units, or 0.55 seconds, so 0.8 is enough
        // for both.
        run.Seconds(0.8f);
        Assert.Equal((2, 40f), (run.Runner.trackIndex, run.Runner.x));

        run.Swipe(SwipeDir.Left);                                       // thinking better of it half way
        // About 5 units into a change of 30, so he has not reached the middle lane when he turns
        // back.
        run.Seconds(0.05f);
        run.Swipe(SwipeDir.Right);
        run.Seconds(0.3f);
        Assert.Equal((2, 40f), (run.Runner.trackIndex, run.Runner.x));
        // One change to the left, two to the right, then one away and one back make 5. The swipe
        // against the edge of the street does not count.
        Assert.Equal(5, run.Stats.trackChanges);
    }

    [Fact]
    public void A_bag_of_coins_works_again_after_a_run_that_ended_while_they_flew()
    {
        using var run = new TestRun();
        // The same bag serves both rounds, so whatever the first burst leaves behind in it meets
        // the second.
        var bag = GameLogic.EffectGet(GameNode.Pickup_CardBag, true)!;
        for (int i = 0; i < 2; i++)
        {
            bag.Position = run.Runner.Transform.Position + new Vector3(0, 0, 30);
            bag.Active = true;
            bag.Get<CoinBag>()!.NotifyPickup(run.Runner.Get<PickupParticles>()!);
            run.Seconds(0.2f);
            // The first round switches the bag off in mid-burst, as the end of a run would; the
            // second leaves it on so that its coins can arrive.
            if (i > 0) break;
            bag.Active = false;
            run.Seconds(0.1f);
        }
        run.Seconds(1);
        // The two pickups together must come to 20: the burst that was cut short may not be added
        // to the finished one.
        Assert.Equal(20, run.Stats.coins);
    }

    [Fact]
    public void Nobody_dies_of_what_a_flash_of_white_has_hidden()
    {
        using var run = new TestRun(static street =>
        {
            // Sixty units wide, as much as three lanes of 20.
            var light = new BoxCollider { Size = new(60, 80, 10), IsTrigger = true };
            street.Add(new("Glare") { LocalPosition = new(0, 0, 700), Components = [new TrackObject(), light, new CamFadePickup { pickupCollider = light }] })
                .Train(Lane.Middle, 850, 1);
        });
        // Reaching 950 is the whole check, since the tram at 850 stands in his lane and he makes
        // no gesture.
        run.RunTo(950);
    }

    [Fact]
    public void A_bag_taken_in_a_fast_flight_bursts_to_its_end_and_leaves_the_coins_of_others_alone()
    {
        using var run = new TestRun();
        run.Run.Megaheadstart();
        // Gives the head start time to bring him up to its speed before the bag bursts.
        run.Seconds(2);
        var bag = GameLogic.EffectGet(GameNode.Pickup_CardBag, true)!;
        List<TrackObject> others = [];
        for (int i = 0; i < 2; i++)
        {
            bag.Position = run.Runner.Transform.Position;
            bag.Active = true;
            bag.Get<PickupRotate>()!.OnActivate();
            bag.Get<CoinBag>()!.NotifyPickup(run.Runner.Get<PickupParticles>()!);
            run.Seconds(0.6f);
            // In the first round the list is still empty, so only the bag is tested; the second
            // round also checks the coins placed after the first burst.
            Assert.True(bag.Active && others.TrueForAll(static coin => coin.Object.Active));
            run.Game.Until(() => !bag.Active, 1);
            // Takes 20 coins from the pool right after the burst is over. If the bag kept hold of
            // coins it had given back, its next burst would switch these off.
            for (int coin = 0; coin < 20; coin++)
                others.Add(CoinPool.Instance.PlaceCoin("", run.Game.World.Add(new SceneObject("road")), new(0, 0, run.Runner.z + 2000)));
        }
    }

    /// <summary>
    /// The street, the gestures made 0.4 seconds before distance 300, whether he lives, and how
    /// many stumbles are reported. A deadly crash counts as a stumble too, so most fatal cases
    /// expect 1, and the one with two blocks expects 2.
    /// </summary>
    static readonly Dictionary<string, (Action<Stretch> Street, SwipeDir[] Gestures, bool Survives, int Stumbles)> obstacles = new()
    {
        ["a barrier stops who runs on"] = (static street => street.JumpBarrier(Lane.Middle, 300), [], false, 1),
        ["a barrier is jumped over"] = (static street => street.JumpBarrier(Lane.Middle, 300), [SwipeDir.Up], true, 0),
        ["a bar stops who runs on"] = (static street => street.RollBar(Lane.Middle, 300), [], false, 1),
        ["a bar is rolled under"] = (static street => street.RollBar(Lane.Middle, 300), [SwipeDir.Down], true, 0),
        ["a low block is stumbled over"] = (static street => street.Block(Lane.Middle, 300), [], true, 1),
        ["a bush is stumbled through"] = (static street => street.Bush(Lane.Middle, 300), [], true, 1),
        ["a second stumble ends the run"] = (static street => street.Block(Lane.Middle, 700).Block(Lane.Middle, 900), [], false, 2),
        ["a tram stops who runs on"] = (static street => street.Train(Lane.Middle, 300), [], false, 1),
        ["coins on a tram's roof don't change that"] = (static street => street.Train(Lane.Middle, 300).RoofCoins(Lane.Middle, 300), [], false, 1),
        ["a tram is passed on another lane"] = (static street => street.Train(Lane.Middle, 300), [SwipeDir.Right], true, 0),
        ["a ramp leads to the roof"] = (static street => street.Ramp(Lane.Middle, 262, 2), [], true, 0),
    };

    /// <summary>
    /// Hands xunit the names alone, as delegates cannot be serialised; Obstacle looks the rest up
    /// by name.
    /// </summary>
    public static TheoryData<string> Obstacles => [.. obstacles.Keys];

    [Theory, MemberData(nameof(Obstacles))]
    public void Obstacle(string what)
    {
        var (street, gestures, survives, stumbles) = obstacles[what];
        foreach (float secondsOfRun in (float[])[0, 200])                // at the lowest and at the highest speed
        {
            using var run = new TestRun(street);
            // Takes seconds of running, not a speed: 0 gives about 110 and 200 gives 220.
            run.Run.ChangeCurrentSpeed(secondsOfRun);
            int stumbled = 0;
            run.Runner.OnStumble += (_, _, _, _) => stumbled++;
            // Keeps the gesture 0.4 seconds ahead at either speed: near 256 at speed 110 and at
            // 212 at speed 220.
            run.RunTo(300 - 0.4f * run.Run.Speed(secondsOfRun, run.Run.speed));
            foreach (var gesture in gestures) run.Swipe(gesture);
            // 1100 lies beyond the last obstacle, the second block at 900.
            run.Game.Until(() => run.Runner.z > 1100 || run.Run.isDead);
            // True when exactly one of the two holds: dead where he should die, or alive where he
            // should live.
            Assert.True(run.Run.isDead != survives, $"{what}, at {run.Run.currentSpeed}");
            Assert.Equal(stumbles, stumbled);
        }
    }

    /// <summary>At any moment of the jump, whatever lane, standing or oncoming.</summary>
    [Fact]
    public void Nobody_jumps_onto_a_tram_or_over_a_sign_to_roll_under()
    {
        // Everything is put at 700, so the same jump distances fit each kind.
        var walls = new Dictionary<string, Action<Stretch, Lane>>
        {
            ["tram"] = static (street, lane) => street.Train(lane, 700, 2),
            ["oncoming tram"] = static (street, lane) => street.MovingTrain(lane, 700),
            ["stopping tram"] = static (street, lane) => street.StoppingTrain(lane, 700),
            ["sign"] = static (street, lane) => street.RollBar(lane, 700),
        };
        foreach (var (name, put) in walls)
            foreach (var lane in Enum.GetValues<Lane>())
            {
                using var run = new TestRun(street => put(street, lane));
                if (lane != Lane.Middle) run.Swipe(lane == Lane.Left ? SwipeDir.Left : SwipeDir.Right);
                // Tries 10, 30, 50, 70 and 90, which means jumping between 680 and 600, from just
                // before the obstacle to well ahead of it.
                for (float early = 10; early < 100; early += 20)
                {
                    float highest = 0;
                    run.RunTo(690 - early);
                    run.Swipe(SwipeDir.Up);
                    run.Game.Until(() =>
                    {
                        highest = MathF.Max(highest, run.Height);
                        return run.Run.isDead || run.Runner.z > 900;
                    });
                    // An ordinary jump tops out between 19 and 21, while a tram's roof is at 29. A
                    // greater height would mean that he had been lifted onto the obstacle.
                    Assert.True(run.Run.isDead && highest < 21, $"{name}, {lane}, jump {early} before it: {highest}");
                    // The same world is used again for the next distance. He has to be back in the
                    // menu before Start, and each run begins in the middle, so the lane is chosen
                    // anew.
                    run.Game.Until(() => run.Run.IsInTopMenu);
                    run.Start();
                    if (lane != Lane.Middle) run.Swipe(lane == Lane.Left ? SwipeDir.Left : SwipeDir.Right);
                }
            }
    }

    [Fact]
    public void Stepping_on_the_roof_of_a_car_does_not_make_the_view_swing()
    {
        using var run = new TestRun(static street => street.Car(Lane.Middle, 700));
        // Jumps 0.62 seconds before 710, at about 642 for a speed of 110, so that he comes down on
        // the car.
        run.RunTo(710 - 0.62f * run.Run.currentSpeed);
        run.Swipe(SwipeDir.Up);
        float view = run.Run.characterCamera.Transform.Position.Y, least = view, most = view, roof = 0;
        run.Game.Until(() =>
        {
            float now = run.Run.characterCamera.Transform.Position.Y;
            (least, most) = (MathF.Min(least, now), MathF.Max(most, now));
            // Counts heights on firm ground only, or the top of the jump would pass for the roof.
            if (run.Runner.characterController.IsGrounded) roof = MathF.Max(roof, run.Height);
            return run.Runner.z > 850;
        });
        // Proves that he did land on the car; had he missed it, a steady camera would mean
        // nothing.
        Assert.Equal(17, roof, 0.5f);
        Assert.InRange(most - least, 0, 0.5f);
    }

    [Fact]
    public void Who_leaps_from_a_car_onto_a_tram_sees_where_he_lands()
    {
        using var run = new TestRun(static street => street.Car(Lane.Left, 400).Train(Lane.Middle, 405, 4));
        run.Swipe(SwipeDir.Left);
        run.RunTo(345);
        run.Swipe(SwipeDir.Up);
        // Waits for the landing on the car. The swipe has to have lifted him already, or this
        // would hold at once.
        run.Game.Until(() => run.Runner.characterController.IsGrounded);
        run.Swipe(SwipeDir.Up);
        // The tram's roof is at 29, so he turns towards it once he is above that; any earlier he
        // would hit its side.
        run.Game.Until(() => run.Height > 30);
        run.Swipe(SwipeDir.Right);
        run.Game.Until(() => run.Runner.IsGrounded.Value);
        Assert.Equal(29, run.Height, 0.1f);
        Assert.True(run.Run.characterCamera.Transform.Position.Y > run.Height + 20);
    }

    [Fact]
    public void Who_leaps_from_a_car_stays_in_the_picture()
    {
        using var run = new TestRun(static street => street.Car(Lane.Middle, 400));
        run.RunTo(345);
        run.Swipe(SwipeDir.Up);
        run.Game.Until(() => run.Runner.characterController.IsGrounded);
        run.Swipe(SwipeDir.Up);
        float highest = float.MinValue;
        run.Game.Until(() =>
        {
            // His height measured from the camera, negative because the camera is above him. The
            // closer to 0, the nearer he is to leaving the picture at the top.
            highest = MathF.Max(highest, run.Height - run.Run.characterCamera.Transform.Position.Y);
            return run.Height < 1;
        });
        Assert.InRange(highest, -20, -6);      // an ordinary jump leads to -10
    }

    [Fact]
    public void The_side_of_a_tram_throws_the_runner_back_and_the_second_time_ends_the_run()
    {
        using var run = new TestRun(static street => street.Train(Lane.Right, 700, 15).RoofCoins(Lane.Right, 720, 40));
        run.RunTo(760);
        run.Swipe(SwipeDir.Right);
        run.Seconds(1);
        // Thrown back to the middle lane at x 20 and still stumbling a second later, which is what
        // makes the next touch fatal.
        Assert.Equal((1, 20f, true), (run.Runner.trackIndex, run.Runner.x, run.Runner.isStumbling));
        run.Swipe(SwipeDir.Right);
        run.Game.Until(() => run.Run.isDead, 1);
    }

    [Fact]
    public void Who_dodges_back_to_an_obstacle_that_he_has_touched_before_crashes_without_running_on_the_spot()
    {
        using var run = new TestRun(static street => street.JumpBarrier(Lane.Left, 300).JumpBarrier(Lane.Middle, 300).JumpBarrier(Lane.Right, 300));
        run.RunTo(294);
        // Goes straight to the running state, so that five steps and no more lie between the two
        // gestures, six units before the barriers.
        run.Run.running.HandleSwipe(SwipeDir.Right, false);
        run.Game.Step(5);
        run.Run.running.HandleSwipe(SwipeDir.Left, false);
        // First the sideways movement has to end; from then on he has a tenth of a second to
        // crash, not to run in place against the barrier.
        run.Game.Until(() => run.Runner.trackMovement == 0);
        run.Game.Until(() => run.Run.isDead, 0.1f);
    }

    [Fact]
    public void Jumps_asked_for_in_the_air_happen_at_the_touch_down_and_rolls_drop_at_once()
    {
        using var run = new TestRun();
        run.Swipe(SwipeDir.Up);
        float top = 0;
        // Falling faster than 40 means that he is close to the ground again, near enough for the
        // next gesture to be kept for the landing.
        run.Game.Until(() => { top = MathF.Max(top, run.Height); return run.Runner.verticalSpeed < -40; });
        Assert.InRange(top, 19, 21);
        run.Swipe(SwipeDir.Up);
        // In the air the speed only sinks, so a positive value shows that the stored jump has
        // begun.
        run.Game.Until(() => run.Runner.verticalSpeed > 0, 0.5f);       // the second jump
        run.Game.Until(() => run.Runner.verticalSpeed < -40);
        run.Swipe(SwipeDir.Up);
        run.Swipe(SwipeDir.Down);                                       // he has thought better of it
        run.Game.Until(() => run.Height < 0.1f, 0.2f);
        run.Game.Step(2);
        // Two jumps, not three: the swipe down has thrown away the one that was waiting.
        Assert.Equal((2, true), (run.Stats.jumps, run.Runner.isRolling));
        run.Swipe(SwipeDir.Up);                                         // out of the roll into the next jump
        Assert.True(run.Height > 1);
        run.Seconds(1.5f);
        Assert.False(run.Runner.isRolling);
        // The collider has its standing height of 12 back, though a jump broke off the roll.
        Assert.Equal(12, run.Runner.characterController.Height);
    }

    /// <summary>
    /// Distances before the stairs at which he jumps. At 220 units a second they mean 0.68 to 0.86
    /// seconds in the air.
    /// </summary>
    [Theory, InlineData(150), InlineData(170), InlineData(190)]
    public void Who_comes_to_an_underpass_in_the_air_runs_through_it_all_the_same(float before)
    {
        const float stairs = 1000;
        using var run = new TestRun(static street => street.Underpass(static below => below), (stairs, 1500));
        run.Run.ChangeCurrentSpeed(200);
        // An ordinary jump would be too low by the time he gets there; the shoes keep him above 15
        // at the stairs.
        PowerUpKind.Shoes.Give(run.Run);
        run.RunTo(stairs - before);
        run.Run.running.HandleSwipe(SwipeDir.Up, false);
        run.RunTo(stairs);
        Assert.True(run.Height > 15);
        run.Game.Until(() => run.Runner.isInsideSubway, 0.5f);
        Assert.False(run.Run.CanHeadStart, "a flight would lead through the street above");
        run.RunTo(1600);
        Assert.Equal(0, run.Height, 0.5f);
    }

    [Fact]
    public void The_run_gets_faster_for_two_hundred_seconds_counts_its_way_and_makes_no_garbage()
    {
        using var run = new TestRun();
        Assert.InRange(run.Run.currentSpeed, 110, 112);
        // Takes off the time that the set-up has already used, so that exactly 100 seconds have
        // been run.
        run.Seconds(100 - run.Run.GetDuration());
        // Half of the 200 seconds gives half of the gain: 110 + 110 / 2 = 165.
        Assert.Equal(165, run.Run.currentSpeed, 0.2f);

        // Counts the bytes of this thread, so the helper that steps the game may not allocate
        // either. The 100 seconds before serve as a warm-up.
        long before = GC.GetAllocatedBytesForCurrentThread();
        run.Seconds(5);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        run.Seconds(100);
        Assert.Equal(220, run.Run.currentSpeed);
        // The score is worked out on request, so this comes before it is read.
        run.Stats.CalculateScore();
        int metres = (int)run.Stats.meters;
        // Eight units make a metre, rounded up: a z of 801 gives 101.
        Assert.Equal((int)MathF.Ceiling(run.Runner.z / 8), metres);
        Assert.Equal(metres * PlayerInfo.Instance.scoreMultiplier, run.Stats.score);
        // Compared with z itself, so this counter holds units and not metres, in spite of its
        // name.
        Assert.Equal(run.Runner.z, run.Stats.metersRunCenterTrack, 0.01f * run.Runner.z);
    }

    [Fact]
    public void A_run_ends_in_the_menu_is_counted_once_and_the_next_begins_at_the_start()
    {
        using var run = new TestRun(static street => street.JumpBarrier(Lane.Middle, 700));
        // The stored total may already hold earlier runs, so the check is for one more than
        // before.
        int runs = Storage.GetInt("totalruntimes"), ended = 0;
        run.Run.OnGameEnded += () => ended++;
        run.Game.Until(() => run.Run.isDead);
        run.Game.Until(() => run.Run.IsInTopMenu);
        run.Seconds(0.2f);
        Assert.Equal((1, 1, runs + 1), (ended, run.Run.OncePlayNum, Storage.GetInt("totalruntimes")));

        run.Start();
        Assert.True(run.Runner.z < 10 && run.Stats.score == 0 && !run.Run.isDead);
        run.Seconds(1);
        run.Swipe(SwipeDir.Left);
        run.Run.TriggerPause(true);                                     // left through the pause menu, leaning into a turn
        run.Seconds(1);
        UIScreenController.Instance!.GoToMainMenuFromGame(run);
        // Set before WillDie and GameOverTriggered, so that both find the flag on when they end
        // the run.
        PauseScreen.pause2GameOver = true;
        run.Run.WillDie();
        UIScreenController.Instance.GameOverTriggered();
        run.Seconds(3);
        // Leaving from the pause must bring the time scale back to 1, or the menu and the next run
        // would stand still.
        Assert.Equal((2, 1f, true, false), (run.Run.OncePlayNum, Time.Scale, run.Run.IsInTopMenu.Value, run.Run.paused));
        // The lean from the unfinished turn has to be gone as well.
        Assert.Equal(Quaternion.Identity, run.Runner.characterRoot.LocalRotation);
    }

    [Fact]
    public void Zones_hold_the_runner_back_and_speed_him_up()
    {
        var sprint = new SpeedChangeConfig { changeType = SpeedChangeType.TargetSpeed, targetSpeed = 200, changeDuration = 0.5f, endDuration = 0.5f };
        var zone = Zone(900, 400, "");
        zone.Add(sprint);
        // Zones are given by start and length: two share 300 to 400, the one-way stretch covers
        // 500 to 600, and the sprint 900 to 1300.
        using var run = new TestRun(Zone(300, 100, Tags.Underpass), Zone(300, 100, Tags.Subway), Zone(500, 100, Tags.OneWay, 1), zone);
        var view = run.Run.characterCamera;
        run.RunTo(320);
        run.Swipe(SwipeDir.Up);
        // In the tunnel the swipe up is ignored and the camera has a ceiling; a negative
        // MaxCameraHeight stands for none.
        Assert.Equal((0, true), (run.Stats.jumps, view.MaxCameraHeight >= 0));
        run.RunTo(420);
        Assert.True(view.MaxCameraHeight < 0);                          // under the open sky the view rises again
        run.Swipe(SwipeDir.Up);
        Assert.Equal(1, run.Stats.jumps);

        run.RunTo(520);
        run.Swipe(SwipeDir.Left);
        run.Seconds(0.3f);
        // Inside the one-way stretch the swipe has no effect.
        Assert.Equal(1, run.Runner.trackIndex);
        run.RunTo(620);
        run.Swipe(SwipeDir.Left);
        run.Swipe(SwipeDir.Right);
        run.Seconds(0.5f);
        // Behind it both swipes count and cancel out: he is on lane 1 again with no further change
        // waiting.
        Assert.Equal((1, 1), (run.Runner.trackIndex, run.Runner.trackIndexTarget));

        float usual = view.Camera.FieldOfView;
        run.RunTo(1250);
        Assert.Equal(200, run.Run.currentSpeed, 1f);
        Assert.True(view.Camera.FieldOfView > usual + 3);
        // 300 units past the zone, at least 1.5 seconds at speed 200 or less, so the half second
        // of slowing down is over.
        run.RunTo(1600);
        Assert.Equal(run.Run.currentLevelSpeed, run.Run.currentSpeed);
        Assert.Equal(usual, view.Camera.FieldOfView, 1.5f);
    }

    [Fact]
    public void A_revived_runner_jumps_back_into_the_run_with_his_points()
    {
        using var run = new TestRun(static street => street.Train(Lane.Middle, 700));
        run.Game.Until(() => run.Run.isDead);
        run.Stats.CalculateScore();
        int score = run.Stats.score;
        // Power-ups must not run out while he lies there waiting to be revived.
        Assert.True(run.Stats.pausePowerups);
        run.Seconds(1);
        Revive.Instance.SendRevive();
        run.Game.Until(() => run.IsRunning, 0.5f);
        run.Game.Until(() => run.Height > 3, 2);                        // the world gathers speed first
        // Passes the tram at 700 that killed him, so the revival has to get him beyond it.
        run.RunTo(1000);
        run.Stats.CalculateScore();
        Assert.True(run.Stats.score > score && !run.Run.isDead && !run.Stats.pausePowerups && Game.gamereviveTimes == 1);
    }

    [Fact]
    public void Who_died_in_a_high_jump_starts_again_from_the_ground()
    {
        using var run = new TestRun(static street => street.RollBar(Lane.Middle, 700));
        run.Run.attachment.Add(SuperShoes.Instance);
        run.RunTo(670);
        run.Swipe(SwipeDir.Up);
        run.Game.Until(() => run.Run.isDead);
        run.Seconds(1);
        Revive.Instance.SendRevive();
        run.Game.Until(() => run.IsRunning, 0.5f);
        // Read as soon as he runs again, before the jump that brings him back into the run. The
        // height at which he died may not carry over.
        Assert.InRange(run.Height, 0, 2);
    }

    [Theory]
    [InlineData(110)]
    [InlineData(220)]
    public void Who_rolls_towards_a_bar_sees_through_its_board_until_the_camera_has_passed_and_all_others_stay_solid(float speed)
    {
        const float bar = 900;
        using var run = new TestRun(static street => street.RollBar(Lane.Middle, bar).RollBar(Lane.Right, bar).RollBar(Lane.Middle, bar + 300));
        (run.Run.speed.min, run.Run.speed.max) = (speed, speed);
        // With both ends of the speed range equal the speed is fixed, so a quarter of a second is
        // 27.5 units at 110 and 55 at 220.
        run.RunTo(bar - speed * 0.25f);
        // Sorted by distance and then from left to right: the middle bar ahead comes first, its
        // neighbour on the right second, the later bar third.
        var boards = run.Run.trackController.activeTrackPieces[0].Object.GetAllInChildren<SeeThrough>().OrderBy(static board => board.Transform.Position.Z)
            .ThenBy(static board => board.Transform.Position.X).ToArray();
        Assert.All(boards, static board => Assert.Equal(1, board.Alpha));
        run.Swipe(SwipeDir.Down);
        run.RunTo(bar - speed * 0.05f);
        Assert.Equal([0.25f, 1, 1], boards.Select(static board => board.Alpha));
        run.RunTo(bar + 5);
        // The camera follows behind him and passes the board later than he does, so each step of
        // the next 40 units is checked.
        for (; run.Runner.z < bar + 45; run.Game.Step()) Assert.InRange(boards[0].Alpha, 0, 0.25f);
    }

    [Fact]
    public void Who_has_run_the_runner_over_stands_still()
    {
        using var run = new TestRun(static street => street.Animal("West/bull", Lane.Middle, 400, 13));
        run.Game.Until(() => run.Run.isDead);
        run.Seconds(0.1f);
        // Single also demands that no other animal on the street runs by itself, so the one found
        // is the bull that hit him.
        var bull = Assert.Single(TrackController.Instance.activeTrackPieces.SelectMany(static piece => piece.Object.GetAllInChildren<MovingAnimal>()),
            static animal => animal.autoPilot);
        Assert.False(bull.anim!.Enabled);
    }

    [Fact]
    public void The_end_of_one_run_does_not_end_the_next()
    {
        using var run = new TestRun();
        PauseScreen.pause2GameOver = true;                              // he leaves through the pause
        run.Run.WillDie();
        UIScreenController.Instance!.GameOverTriggered();
        run.Seconds(0.5f);
        // Starts the old run's delayed game-over screen by hand, just before the new run begins.
        run.Run.die.StartRoutine(run.Run.die.DelayGameOverScreen());    // the body has settled, and he has just tapped "Run again"
        run.Run.StartGame();
        run.Seconds(0.5f);
        // Had the old routine gone on, its screen would now lie over the new run.
        Assert.Equal(nameof(UITypeName.IngameUI), UIScreenController.Instance.TopScreenName);
    }
}
