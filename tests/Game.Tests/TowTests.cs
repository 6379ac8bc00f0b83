/*
 * Drives a runner through tows behind the shark and past the other things on the water, by swipes
 * and by position. Lagoon lays the street and loads the shark, then a test moves on with RunTo,
 * Seconds or Until and reads the state of the singletons. A tow passes from isInStart, the leap,
 * through the ride itself to exitToCity, the way ashore, and ends when IsRunning holds again. Many
 * positions are chosen so that a swipe falls just before one of these changes.
 */
using static LarderLane.Lane;

namespace LarderLane.Tests;

/// <summary>What carries the runner over the water.</summary>
public class TowTests
{
    static SharkRun Tow => SharkRun.Instance;
    static SharkController Shark => SharkController.Instance!;
    static bool HasBoard => Character.Instance.characterModel.changeCharModels[0].meshWakeboard!.Enabled;

    /// <summary>A tow from 275 that ends at 2000, and the quay at 2640.</summary>
    static TestRun Lagoon(Action<Stretch>? more = null)
    {
        var run = new TestRun(street =>
        {
            street.TowBegins(300).TowEnds(2000, 2640);
            // The extras are added after the tow, to the same street, so their positions count
            // from the same start.
            more?.Invoke(street);
        });
        // Loaded before anybody runs, because the tests read SharkController.Instance as if it
        // were there and would throw without it.
        StartScenesCtl.Instance.LoadShark();
        return run;
    }

    [Fact]
    public void A_shark_tows_the_runner_from_quay_to_quay()
    {
        using var run = Lagoon();
        // That is 12 units before the tow begins at 275, so the jump is still under way when the
        // shark comes.
        run.RunTo(263);
        run.Swipe(SwipeDir.Up);                                     // whoever jumps comes down to the water
        run.Game.Until(() => Tow.isInStart);
        run.Swipe(SwipeDir.Left);                                   // nobody steers while the shark leaps
        run.Seconds(1.2f);
        Assert.True(Shark.sharkAni!.Object.Active && run.Height < 0.5f && run.Runner.trackIndexTarget == 1);
        run.Game.Until(() => !Tow.isInStart);
        run.Seconds(1.5f);

        var rope = Tow.sharkLineRenderer!;
        Assert.True(rope.Enabled && HasBoard && Shark.sharkRunAni!.Object.Active);
        Assert.Equal(32, rope.Count);
        // A taut rope would have its middle at the mean of its ends. Point 15 must lie more than 1
        // below the mean of points 1 and 30.
        Assert.True(rope[15].Y < (rope[1].Y + rope[30].Y) / 2 - 1, "the rope does not hang");
        run.Swipe(SwipeDir.Left);
        run.Seconds(0.5f);
        run.Swipe(SwipeDir.Up);
        run.Seconds(0.3f);
        Assert.True(run.Runner.trackIndex == 0 && run.Height > 10);

        run.Game.Until(() => Tow.exitToCity);
        // Steering is ignored on the way ashore too: the target checked below is still lane 0,
        // reached during the tow.
        run.Swipe(SwipeDir.Right);
        run.Game.Until(() => run.IsRunning);
        Assert.Equal(2640, run.Runner.z, 20f);
        Assert.True(run.Runner.trackIndexTarget == 0 && !HasBoard);
        run.Seconds(2);
        // Everything joined by the or must be false, so one flag left standing two seconds after
        // the landing is enough to fail.
        Assert.False(Tow.canReplaceRope || rope.IsActiveAndEnabled || run.Run.isDead);
        Assert.False(Shark.sharkAni.Object.Active || Shark.sharkRunAni.Object.Active);
    }

    [Fact]
    public void Who_steers_as_the_tow_ends_comes_ashore_in_his_new_lane()
    {
        using var run = Lagoon();
        // 15 units before the end of the tow the change from x 0 to x 20 cannot be finished. It is
        // caught half way, at most at 15, and must be completed while exitToCity still holds.
        run.RunTo(1985);
        run.Swipe(SwipeDir.Right);
        run.Game.Until(() => Tow.exitToCity);
        Assert.InRange(run.Runner.Transform.Position.X, 0, 15);
        run.Seconds(0.5f);
        Assert.Equal((true, 20), (Tow.exitToCity, run.Runner.Transform.Position.X));
    }

    [Fact]
    public void Who_jumps_as_the_tow_ends_comes_down_gently()
    {
        using var run = Lagoon();
        // The jump starts 35 units before the end, so the runner is still more than 5 high when
        // the way ashore begins.
        run.RunTo(1965);
        run.Swipe(SwipeDir.Up);
        run.Game.Until(() => Tow.exitToCity);
        Assert.True(run.Height > 5);
        // The iterator stores the height before each step, so the assertion sees the change of one
        // single step. A runner set down at once from above would show as a drop of more than 3.
        for (float last = run.Height; !run.IsRunning; last = run.Height)
        {
            run.Game.Step();
            Assert.InRange(run.Height - last, -3, 3);
        }
    }

    [Fact]
    public void Who_comes_sprinting_finds_the_shark_waiting()
    {
        using var run = Lagoon();
        run.Run.trackController.FastGo();
        run.RunTo(10000);
        run.Game.Until(static () => Tow.isActive, 3);
        // In the other tests this tow is met at about 275; after the sprint it is met beyond
        // 10000.
        Assert.Equal(10265, run.Runner.z, 30f);
    }

    [Theory, InlineData(0), InlineData(200)]
    public void Who_comes_flying_or_takes_off_comes_down_to_the_shark_and_can_fly_again_later(float z)
    {
        using var run = Lagoon();
        run.RunTo(z);
        run.Run.PickupFlypack();
        run.RunTo(270);
        // Who took off at 0 is high up by now, who took off at 200 is still climbing. One line
        // checks both rows.
        Assert.Equal(z == 0, run.Height > 50);
        run.Game.Until(() => Tow.isInStart);
        run.Seconds(1);
        // The shark must end the flight completely: height, active flag, time left and collisions.
        // The second pickup below then has to work like a first one.
        Assert.True(run.Height < 0.5f && !Flypack.Instance.isActive && Flypack.Instance.Powerup!.timeLeft <= 0 && run.Runner.characterController.DetectCollisions);
        run.Game.Until(() => run.IsRunning);
        run.Run.PickupFlypack();
        run.Seconds(2);
        Assert.True(run.Run.IsInFlypackMode && run.Height > 50);
    }

    public static TheoryData<string, float> Ends => new()
    {
        { "revive", 500 }, { "revive", 1200 }, { "menu", 500 }, { "menu", 1200 }, { "menu", 2300 },
    };

    /// <summary>In the leap, in the tow and on the way ashore.</summary>
    [Theory, MemberData(nameof(Ends))]
    public void A_revive_goes_on_in_the_tow_and_the_next_run_begins_on_foot(string end, float z)
    {
        using var run = Lagoon();
        run.RunTo(z);
        // Makes sure that each row dies in the phase it is meant for: 500 gives (true, false),
        // 1200 gives (false, false) and 2300 gives (false, true).
        Assert.Equal((z == 500, z == 2300), (Tow.isInStart, Tow.exitToCity));
        run.Run.WillDie();
        run.Seconds(1);
        if (end == "revive")
        {
            run.Run.Revive(null);
            run.Seconds(0.2f);
            // The revived runner is back in the ride, even if he died in the leap: that is not
            // played again.
            Assert.True(run.Run.characterState == Tow && Tow.isActive && !Tow.isInStart);
            run.RunTo(z + 200);
            run.Swipe(SwipeDir.Right);
            Assert.Equal(2, run.Runner.trackIndexTarget);
            return;
        }
        run.Game.Until(() => run.Run.IsInTopMenu.Value);
        run.Start();
        run.Seconds(0.5f);
        Assert.True(run.IsRunning && Tow.isNewStart && !HasBoard);
        // SharkRun.Instance serves one run after the other, so whatever the last run left set
        // would show in this one.
        Assert.False(Tow.isActive || Tow.isInStart || Tow.exitToCity || Tow.canReplaceRope || Shark.sharkRunAni!.Object.Active);
        run.Game.Until(() => Tow.isInStart);
    }

    [Fact]
    public void A_puffer_fish_knocks_the_runner_into_the_next_lane()
    {
        using var run = Lagoon(static street => street.Puffer(Right, 1200));
        run.Game.Until(() => run.Run.characterState == PufferFishHit.Instance);
        run.Game.Until(() => run.Run.characterState == Tow);
        // Nobody swipes in this test, so only the hit can have moved the runner from lane 1 to
        // lane 2.
        Assert.Equal((2, 20f), (run.Runner.trackIndex, run.Runner.Transform.Position.X));
        run.Seconds(1);
        Assert.True(Tow.isActive && !run.Run.isDead && !run.Runner.isStumbling);
    }

    [Fact]
    public void The_wave_of_a_fish_breaks_where_the_runner_meets_it()
    {
        const float place = 900;
        using var run = new TestRun(static street => street.Wave(Middle, place));
        var fish = run.Run.trackController.activeTrackPieces[0].Object.GetInChildren<TriggerFishMoveingAnimation>()!;
        run.RunTo(place - 90);
        Assert.True(fish.movingTransform!.Object.IsActiveInHierarchy);
        float ahead = fish.movingTransform.Position.Z - place;
        run.RunTo(place - 20);
        // Between 90 and 20 units before the place the fish must cover at least half of its way,
        // without having passed the place yet.
        Assert.InRange(fish.movingTransform.Position.Z - place, 0, ahead / 2);
        run.RunTo(place + 4);
        Assert.True(fish.movingEndParticle!.IsPlaying && !run.Run.isDead);
    }

    [Fact]
    public void A_board_carries_over_the_water_and_what_is_kicked_flies_away()
    {
        using var run = new TestRun(static street => street.Barrel(Middle, 300).FloatingBoard(Middle, 500));
        // The barrel at 300 stands in the runner's own lane and he does not swipe, so he can only
        // have got past by kicking it away.
        run.RunTo(400);
        Assert.False(run.Run.isDead || run.Runner.isStumbling);
        run.RunTo(560);
        Assert.Equal(2.4f, run.Height, 0.3f);
        run.Swipe(SwipeDir.Up);
        run.RunTo(700);
        // The jump from the board at 560 does not end the ride: he is still on it at 700, and off
        // it by 800.
        Assert.True(CharacterRendering.Instance.isOnWaterBoard && run.Height > 2);
        run.RunTo(800);
        Assert.False(run.Run.isDead || CharacterRendering.Instance.isOnWaterBoard);
    }
}
