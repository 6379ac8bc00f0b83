/*
 * Runs the game through rides that take the runner off the road: a fall from a shaft into a cave,
 * a swing on a rope and a run along a wall. The tests get a TestRun with a street of their own, or
 * one from BeforeTheFalls with the falls placed ahead, then steer by swipes and wait with Until or
 * RunTo for the moment they need. The rides are singletons, so their state is read through
 * Instance while the run exists. Assertions look both at the ride itself and at what it leaves
 * behind: lane, speed, collisions and the place of the world above.
 */
namespace LarderLane.Tests;

/// <summary>The falls below the temple city, swings, and walls to run on.</summary>
public class FallsTests
{
    const float Start = 300;

    static FallingRun Fall => FallingRun.Instance;

    /// <summary>
    /// Puts the falls 300 ahead in a fresh run and hands back the transform of "World Above", whose
    /// local height tells how far a fall has got: 0 before and after, 360 in the cave. The caller
    /// has to dispose the run.
    /// </summary>
    static (TestRun Run, Transform WorldAbove) BeforeTheFalls()
    {
        var run = new TestRun();
        var falls = Falls.Make().Build();
        run.Game.World.Add(falls);
        falls.Position = new(0, 0, Start);
        Physics.Teleported(falls);
        return (run, falls.FindDeep("World Above")!.Transform);
    }

    [Fact]
    public void Who_stumbles_into_the_shaft_lands_in_the_cave_can_die_and_go_on_there_and_comes_out_in_a_city()
    {
        var (run, above) = BeforeTheFalls();
        using var _ = run;
        // The handlers are added before the shaft is reached, so the list keeps the order in which
        // the events come, both stumbles included.
        var told = new List<string>();
        run.Runner.OnFallingStumble += () => told.Add("stumble");
        run.Runner.OnFallingStart += () => told.Add("fall");
        run.Runner.OnFallingEnd += () => told.Add("land");
        run.Run.attachment.Add(SuperShoes.Instance);
        run.Run.attachment.Add(Helmet.Instance);
        run.Game.Until(() => Fall.isActive);
        run.Swipe(SwipeDir.Left);
        run.Game.Until(() => run.Run.isInFalling);
        // The swipe just made must be lost: the target is still lane 1, the middle, and not 0. The
        // shoes put on above no longer work during the fall.
        Assert.Equal((1, 110f, false), (run.Runner.trackIndexTarget, run.Run.currentSpeed, run.Run.attachment.IsActive(SuperShoes.Instance)));
        float z = run.Runner.z;
        run.Game.Until(() => !run.Run.isInFalling);
        // The runner drops without getting ahead, so z may differ by 3 at most. The f matters: 3f
        // is a tolerance, while a whole 3 would mean three decimal places.
        Assert.Equal(z, run.Runner.z, 3f);
        Assert.Equal(360, above.LocalPosition.Y);
        Assert.Equal(["stumble", "stumble", "fall", "land"], told);

        run.Game.Until(() => Fall.canController);
        run.Swipe(SwipeDir.Left);
        Assert.Equal(0, run.Runner.trackIndexTarget);
        Fall.canController = false;                                 // a landing that dies with the runner never gives it back
        Fall.HandleCriticalHit(false);
        run.Game.Until(() => run.Run.isDead);
        run.Seconds(1);
        SaveMeButton.ReviveGameSuc();
        run.Game.Until(() => run.Run.characterState == Fall);
        run.Seconds(0.5f);
        // Going on after a death in the cave must give back the control that was taken away above,
        // and must keep the world above raised by 360, as the runner is still below it.
        Assert.True(Fall.isActive && Fall.canController && above.LocalPosition.Y == 360);
        run.Game.Until(static () => !Helmet.Instance.isInCooldown, 5);

        run.Swipe(SwipeDir.Left);                                   // a stone ball rolls along the middle
        run.Game.Until(() => run.Run.characterState == TraversingCity.Instance);
        // Coming out puts the world above back to 0; a height left at 360 would spoil the street
        // that follows.
        Assert.Equal((false, 0f), (Fall.isActive, above.LocalPosition.Y));
        run.Game.Until(() => run.IsRunning);
    }

    [Fact]
    public void A_run_that_is_left_in_the_middle_of_the_fall_leaves_the_world_in_its_place()
    {
        var (run, above) = BeforeTheFalls();
        using var _ = run;
        // A height above 100 of 360 is surely in the middle of the fall, with the world above out
        // of its place when the run is left.
        run.Game.Until(() => above.LocalPosition.Y > 100);
        run.Run.StartTopMenu();
        run.Seconds(1);
        run.Start();
        Assert.Equal((false, false, 0f), (Fall.isActive, run.Run.isInFalling, above.LocalPosition.Y));
        Assert.Equal(110, run.Run.currentSpeed, 3f);
    }

    [Fact]
    public void Who_flies_over_the_falls_lands_behind_them()
    {
        using var run = BeforeTheFalls().Run;
        run.Run.PickupFlypack();
        // The falls begin at 300, so at 900 the runner is well past the shaft and must still be
        // flying, without a fall having begun.
        run.Game.Until(() => run.Runner.z > Start + 600);
        Assert.True(run.Run.IsInFlypackMode && !Fall.isActive);
        run.Game.Until(() => run.IsRunning);
        Assert.False(Flypack.Instance.isActive || run.Run.isDead);
    }

    [Fact]
    public void A_swing_carries_the_runner_over_a_tram_and_lets_him_choose_a_lane_once_the_rope_is_gone()
    {
        using var run = new TestRun(static street => street.Swing(Lane.Middle, 700).Train(Lane.Middle, 780, 3));
        run.Game.Until(() => Swing.Instance.isActive);
        float from = run.Runner.z;
        // Swiped too early, on the rope. Were it only put off, the later swipe to the right would
        // lead from lane 0 to 1; the 2 expected below shows that it was dropped.
        run.Swipe(SwipeDir.Left);
        Assert.Equal(1, run.Runner.trackIndexTarget);
        run.RunTo(from + Stretch.SwingWay / 2);
        Assert.True(run.Height > 80);
        run.Swipe(SwipeDir.Right);
        Assert.Equal(2, run.Runner.trackIndexTarget);
        run.Game.Until(() => run.IsRunning);
        Assert.Equal(from + Stretch.SwingWay, run.Runner.z, 8f);
        run.Game.Until(() => run.Runner.characterController.IsGrounded);
        // Landing in lane 2 avoids the tram in the middle, and his body must collide again after
        // the ride.
        Assert.True(run.Runner.characterController.DetectCollisions && run.Runner.trackIndex == 2);
    }

    /// <summary>
    /// With None he stays on until the wall ends at 700 + 400 = 1100; each of the swipes has to
    /// bring him down before that.
    /// </summary>
    [Theory, InlineData(SwipeDir.None), InlineData(SwipeDir.Up), InlineData(SwipeDir.Down), InlineData(SwipeDir.Left)]
    public void A_wall_carries_the_runner_to_its_end_or_until_he_leaves_it(SwipeDir way)
    {
        // Constants, because a static lambda can't capture local variables.
        const float wall = 700, length = 400;
        using var run = new TestRun(static street => street.Wall(Lane.Right, wall, length));
        run.Swipe(SwipeDir.Right);
        run.RunTo(wall + 20);
        run.Swipe(SwipeDir.Right);
        run.Game.Until(() => run.Height > 11.5f);
        run.Seconds(0.5f);
        run.Swipe(SwipeDir.Right);                                  // towards the wall: nothing
        // The right lane lies at X = 20, so more than 25 means that he is on the wall beside it.
        Assert.True(WallWalking.Instance.isActive && run.Runner.Transform.Position.X > 25);
        if (way != SwipeDir.None) run.Swipe(way);
        run.Game.Until(() => run.IsRunning);
        // Compares two truths, so it also fails when a swipe doesn't take him off before 1100.
        Assert.Equal(way == SwipeDir.None, run.Runner.z >= wall + length);
        run.Game.Until(() => run.Runner.characterController.IsGrounded);
        run.Seconds(1);
        // Only a swipe to the left changes the lane, to the middle at 0; in the other cases he
        // comes down in the right lane at 20.
        Assert.Equal(way == SwipeDir.Left ? 0 : 20, run.Runner.Transform.Position.X, 0.1f);
    }

    /// <summary>The fall takes longer than the clip with which he leaves it.</summary>
    [Fact]
    public void Who_jumps_onto_a_wall_is_never_without_a_clip_on_his_way_down()
    {
        using var run = new TestRun(static street => street.Wall(Lane.Right, 700, 400));
        run.Swipe(SwipeDir.Right);
        run.RunTo(710);
        run.Swipe(SwipeDir.Up);
        run.Game.Until(() => run.Runner.isFalling);
        run.Swipe(SwipeDir.Right);
        run.Game.Until(static () => WallWalking.Instance.isActive);
        run.Game.Until(() => run.IsRunning);
        // Makes sure that there is a fall to watch: he has left the wall but is still high up.
        Assert.True(run.Height > 20);
        // The condition asserts as well as answers, so the clip is checked each time Until asks,
        // up to and including the landing.
        run.Game.Until(() =>
        {
            Assert.True(CharacterRendering.Instance.characterAnimation.IsPlaying);
            return run.Runner.characterController.IsGrounded;
        });
    }

    /// <summary>Through the popup, as a player pauses, at any moment.</summary>
    [Theory, InlineData("fall"), InlineData("rope"), InlineData("wall")]
    public void A_pause_in_the_middle_of_a_ride_holds_all_still_and_then_it_ends_as_ever(string ride)
    {
        const float place = 500;
        using var run = ride switch
        {
            "fall" => BeforeTheFalls().Run,
            "rope" => new TestRun(static street => street.Swing(Lane.Middle, place)),
            _ => new TestRun(static street => street.Wall(Lane.Right, place, 400)),
        };
        // The fall and the rope take a runner who just keeps to the middle; a wall has to be
        // swiped onto.
        if (ride == "wall")
        {
            run.Swipe(SwipeDir.Right);
            run.RunTo(place + 20);
            run.Swipe(SwipeDir.Right);
        }
        run.Game.Until(() => ride switch { "fall" => run.Run.isInFalling, "rope" => Swing.Instance.isActive, _ => WallWalking.Instance.isActive });
        // Three pauses, each after another quarter of a second of play, catch the ride at
        // different stages.
        for (int i = 0; i < 3; i++)
        {
            run.Seconds(0.25f);
            UIScreenController.Instance!.QueuePopup(nameof(UITypeName.PausePopup));
            run.Game.Until(() => run.Run.paused);
            var (at, state) = (run.Runner.Transform.Position, run.Run.characterState);
            run.Seconds(0.5f);
            Assert.Equal((at, state), (run.Runner.Transform.Position, run.Run.characterState));
            World.Current.Find<PauseScreen>(true)!.OnContinue();
            run.Game.Until(() => !run.Run.paused);
        }
        // A fall ends in the cave, where the state is still FallingRun, so control is awaited
        // there instead of running.
        run.Game.Until(() => ride == "fall" ? Fall.canController : run.IsRunning);
        run.Game.Until(() => run.Runner.characterController.IsGrounded);
        Assert.False(run.Run.isDead);
    }

    [Fact]
    public void Along_a_wall_the_score_that_is_seen_climbs_as_on_the_road()
    {
        using var run = new TestRun(static street => street.Wall(Lane.Right, 700, 400));
        run.Swipe(SwipeDir.Right);
        run.RunTo(720);
        run.Swipe(SwipeDir.Right);
        run.Game.Until(static () => WallWalking.Instance.isActive);
        int metres = (int)run.Stats.meters, seen = Seen(), most = 0;
        run.Game.Until(() =>
        {
            int now = Seen();
            // From one look to the next the score may stand still or climb by two metres' worth,
            // but never drop or leap.
            Assert.InRange(now - seen, 0, 2 * PlayerInfo.Instance.scoreMultiplier);
            if (WallWalking.Instance.isActive) most = now;
            seen = now;
            return run.Runner.z > 1200;
        });
        // The last score seen on the wall must be at least 40 above the metres at its start, which
        // rules out a display that stands still there. Had no look fallen on the wall, most would
        // be 0 and fail too.
        Assert.InRange(most, metres + 40, seen);

        int Seen() => int.Parse(run.Game.Object("Score").Get<Text>()!.Value);
    }
}
