/*
 * Drives a simulated run over streets built for the purpose and checks rides such as loops, ropes,
 * dashes, trampolines and pogo leaps from start to landing. A test lays its street in the lambda
 * given to TestRun, brings the runner there with RunTo, waits with Until for the ride to take or
 * release him, and then reads height, lane, coins or camera. The rides are singletons, so they are
 * looked up after the TestRun exists, and IsRunning turning true again is the sign that a ride is
 * over.
 */
using static LarderLane.Lane;

namespace LarderLane.Tests;

/// <summary>What carries the runner out of his lanes, or along them faster than he can run.</summary>
public class LeapTests
{
    /// <summary>Each lane has its own line on the road, which crosses the street high above itself.</summary>
    [Theory, InlineData(-1), InlineData(0), InlineData(1)]
    public void A_loop_leads_around_and_back_into_the_same_lane(int lane)
    {
        // The loop starts at 500 and the swipe up comes at 480, so he is still in his jump when
        // the ride takes over.
        using var run = new TestRun(static street => street.LoopRoad(500));
        var ride = CurvedRunway.Instance;
        if (lane != 0) run.Swipe(lane < 0 ? SwipeDir.Left : SwipeDir.Right);
        run.RunTo(480);
        run.Swipe(SwipeDir.Up);                                      // who jumps onto it is on it as well
        run.Game.Until(() => ride.isActive);
        // Metres and coins are noted once the ride is active, so the run-up does not count. The
        // last height starts at the present one; from zero, the first difference would be the
        // whole height he has already reached.
        float metres = run.Stats.meters, highest = 0, farthest = 0, steepest = 0, last = run.Height, length = ride.spline!.Length;
        int coins = run.Stats.coins;
        // The condition doubles as the probe: whenever Until asks whether he runs again, it first
        // records the extremes of the ride.
        run.Game.Until(() =>
        {
            (highest, farthest) = (MathF.Max(highest, run.Height), MathF.Max(farthest, run.Runner.Transform.Position.X));
            // Has to come before last is overwritten, or the difference would be zero each time.
            steepest = MathF.Max(steepest, MathF.Abs(run.Height - last));
            last = run.Height;
            return run.IsRunning;
        });
        Assert.InRange(highest, 95, 110);
        // Lanes lie 20 apart, so the left one swings out to 300, the middle one to 280 and the
        // right one to 260.
        Assert.Equal(280 - 20 * lane, farthest, 4f);                 // the right lane is the inner one
        Assert.True(steepest < 3, $"{steepest} in a frame");
        run.Game.Step(5);
        // The ride credits an eighth of the length of its path as metres, give or take 8, not the
        // full way round.
        Assert.Equal(length / 8, run.Stats.meters - metres, 8f);
        // Lanes count from -1 here but trackIndex counts from 0, hence lane + 1.
        Assert.Equal((lane + 1, true), (run.Runner.trackIndex, run.Stats.coins >= coins + 15));
        Assert.Equal(1, run.Runner.Transform.Forward.Z, 0.001f);
    }

    [Fact]
    public void While_the_camera_circles_he_jumps_with_the_coins_and_nothing_jerks()
    {
        // Same loop road, but with the second argument set, which gives the ride the camera path
        // and the jumps that are checked below.
        using var run = new TestRun(static street => street.LoopRoad(300, true));
        var ride = CurvedRunway.Instance;
        run.Game.Until(() => ride.isActive);
        run.Swipe(SwipeDir.Up);                                      // before it circles nobody jumps
        float highest = 0, farthest = 0;
        var (camera, rider) = (CharacterCamera.Instance.Transform, run.Runner.Transform);
        var (seen, turned, speed) = (camera.Position, camera.Rotation, Vector3.Zero);
        // The counter moves only while the ride is inactive, so the loop covers the whole ride and
        // 60 frames beyond it, where the camera returns to its usual place.
        for (int after = 0, frame = 0; after < 60; after += ride.isActive ? 0 : 1, frame++)
        {
            // Swipes within 8 metres of a coin jump, and only while the ride permits it. The
            // condition can hold for several frames in a row, so the swipe may be repeated.
            if (ride.charCanJump && Array.Exists(ride.curvedCameraConfig!.coinJumps, at => MathF.Abs(at - ride.lastRunMeters) < 8))
                ride.HandleSwipe(SwipeDir.Up, false);
            run.Game.Step();
            var moved = camera.Position - seen;
            // Compares this frame's step with the one before, so a fast camera passes and a sudden
            // change of pace does not. The first frame has no earlier step to compare with.
            if (frame > 0) Assert.InRange((moved - speed).Length(), 0, 1.5f);
            // Angle between two rotations in degrees. A quaternion and its negative mean the same
            // rotation, hence Abs; rounding can lift the product just above 1, where Acos gives
            // NaN, hence Min. A product of 0.9997 comes to about 2.8 degrees and passes.
            Assert.InRange(2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(turned, camera.Rotation)))) * Maths.Degrees, 0, 3.1f);
            // Height above the point of the path he has reached, not above the street, so the
            // climb of the loop itself does not count as a jump.
            if (ride.isActive) highest = MathF.Max(highest, rider.Position.Y - ride.spline!.PositionAt(ride.passedTime).Y);
            farthest = MathF.Max(farthest, camera.Position.X);
            (speed, seen, turned) = (moved, camera.Position, camera.Rotation);
        }
        Assert.Equal(26, highest, 1f);
        Assert.Equal(320, farthest, 15f);                            // outside the circle
        Assert.InRange(run.Stats.coins, 40, 44);
        Assert.True(run.IsRunning);
    }

    [Fact]
    public void Who_leaves_the_run_in_a_loop_stands_upright_in_the_next()
    {
        using var run = new TestRun(static street => street.LoopRoad(300));
        run.RunTo(450);
        Assert.True(CurvedRunway.Instance.isActive);
        // The run is broken off in the middle of the ride, before the end of the path could set
        // him down.
        run.Run.WillDie();
        run.Game.Until(() => run.Run.IsInTopMenu);
        run.Start();
        run.Seconds(0.5f);
        // The second run meets the same ride object, so a ride left active or a tilted runner
        // would show here. The direction is rounded because the tuple is compared exactly.
        Assert.Equal((false, 1, 1), (CurvedRunway.Instance.isActive, run.Runner.trackIndex, MathF.Round(run.Runner.Transform.Forward.Z, 3)));
        Assert.True(run.Height < 0.5f);
    }

    public static TheoryData<int> Characters => [.. Hero.All.Select(static hero => (int)hero.Type)];

    /// <summary>Everybody keeps hold of the ring in his own way, and steers once he has let go.</summary>
    [Theory, MemberData(nameof(Characters))]
    public void A_rope_swings_everybody_over_what_lies_below(int who)
    {
        // Carriages are 60 long, so the train fills the lane from 450 to 630, and the landing
        // expected near 750 lies well behind it.
        using var run = new TestRun((CharacterType)who, static street => street.Swing(Middle, 400).Train(Middle, 450, 3));
        run.RunTo(380);
        run.Game.Until(() => Swing.Instance.isActive);
        run.Swipe(SwipeDir.Left);                                    // too early
        run.Seconds(0.2f);
        // Lane 1 is the middle: the swipe during the swing was dropped, not kept for later.
        Assert.Equal(1, run.Runner.trackIndexTarget);
        int coins = run.Stats.coins;
        run.Seconds(0.6f);
        Assert.True(run.Height > 60);
        run.Game.Until(() => run.IsRunning);
        Assert.Equal(750, run.Runner.z, 12f);
        run.Seconds(0.5f);
        Assert.True(run.Height < 0.5f && run.Stats.coins > coins + 10 && !run.Run.isDead);
    }

    [Fact]
    public void A_dash_is_fast_ignores_jumps_and_ends_before_the_free_way_does()
    {
        // The block stands exactly where the free way ends, so a dash that lasted too long would
        // run into it.
        using var run = new TestRun(static street => street.Dash(500).Block(Middle, 500 + Stretch.DashWay));
        run.Run.ChangeCurrentSpeed(300);                             // at the highest speed
        run.RunTo(500);
        run.Game.Until(() => SpeedUp.Instance.isActive);
        run.Swipe(SwipeDir.Up);
        float begin = run.Runner.z;
        run.Seconds(0.5f);
        // Covers 150 to 185 in half a second, which is at least the highest ordinary speed of 300.
        Assert.InRange((run.Runner.z - begin) / 0.5f, 300, 370);
        Assert.True(run.Height < 0.5f);
        run.Game.Until(() => run.IsRunning);
        Assert.InRange(run.Runner.z, 800, 500 + Stretch.DashWay);
        Assert.False(SpeedUp.Instance.isActive);
    }

    [Fact]
    public void A_slow_machine_does_not_carry_him_through_the_street()
    {
        using var run = new TestRun(static street => street.Pad(Middle, 400));
        run.Run.ChangeCurrentSpeed(200);
        run.Game.Until(static () => BoundJump.Instance.isActive);
        for (int i = 0; i < 60; i++)
        {
            // Steps the world by a tenth of a second at a time, about 20 of the way at speed 200,
            // for six seconds. He may dip to -2 in between, but must end on the street.
            run.Game.World.Step(0.1f);
            Assert.True(run.Height > -2);
        }
        Assert.True(run.IsRunning && run.Height > -0.1f);
    }

    [Fact]
    public void Who_changes_lanes_as_he_steps_on_a_trampoline_or_lands_goes_on_from_there()
    {
        using var run = new TestRun(static street => street.Pad(Middle, 400));
        run.RunTo(392);
        // Eight before the trampoline, so the change of lane is still under way when the leap
        // begins.
        run.Swipe(SwipeDir.Left);
        run.Game.Until(static () => BoundJump.Instance.isActive, 0.1f);
        run.Seconds(0.6f);
        // Both have to agree: a target that differs from the lane would pull him sideways after
        // the leap.
        Assert.Equal((0, 0), (run.Runner.trackIndex, run.Runner.trackIndexTarget));
        // He is on his way down here, so the next swipe falls together with the landing.
        run.Game.Until(() => run.Height < 5);
        run.Swipe(SwipeDir.Right);
        run.Seconds(0.6f);
        run.Swipe(SwipeDir.Right);
        run.Seconds(0.6f);
        // From the left lane two swipes lead through the middle to the right one, which lies at
        // exactly 20.
        Assert.Equal((true, 20), (run.IsRunning, run.Runner.Transform.Position.X));
    }

    [Fact]
    public void Who_dies_as_he_lands_and_goes_on_is_seen_as_before()
    {
        using var run = new TestRun(static street => street.Spring(Middle, 400));
        run.RunTo(390);
        var view = CharacterCamera.Instance;
        // Noted ten before the pogo stick, while the camera still follows an ordinary run.
        var (usual, height) = (view.Camera.FieldOfView, view.Transform.Position.Y);
        run.Game.Until(() => !run.IsRunning);
        run.Game.Until(() => run.IsRunning);
        run.Game.Step(5);
        // Only five frames after the landing, so the hit falls into the time in which the camera
        // comes back from the leap.
        run.Runner.NotifyCriticalHit();
        run.Seconds(1);
        Revive.Instance.SendRevive();
        run.Seconds(6);
        Assert.True(run.IsRunning);
        Assert.Equal(usual, view.Camera.FieldOfView, 1f);
        Assert.Equal(height, view.Transform.Position.Y, 1f);
    }

    /// <summary>A leap on the pogo stick ends at 1200, at 0 high.</summary>
    [Theory, InlineData(1150, 2), InlineData(1000, 3)]
    public void Who_comes_down_where_a_tram_stands_comes_to_stand_on_it(float z, int carriages)
    {
        using var run = new TestRun(street => street.Spring(Middle, 400).Train(Middle, z, carriages));
        run.Game.Until(() => run.Run.IsInSpringJumpMode);
        var view = CharacterCamera.Instance.Transform;
        // Goes on until 10 before the end of the last carriage, which is 1260 for the first case
        // and 1170 for the second. Heights are carried over after each frame, so both checks see
        // the change of a single frame.
        for (float last = run.Height, seen = view.Position.Y; run.Runner.z < z + 60 * carriages - 10; (last, seen) = (run.Height, view.Position.Y))
        {
            run.Game.Step();
            Assert.InRange(run.Height - last, -4, 4);
            Assert.InRange(view.Position.Y - seen, -4, 4);
        }
        // 29 is the height of the roof; on the street he would be at 0.
        Assert.Equal(29, run.Height, 0.1f);
    }

    [Theory, InlineData("trampoline"), InlineData("rope"), InlineData("pogo stick"), InlineData("jetpack")]
    public void Who_is_back_from_a_ride_runs_on_without_a_stop(string ride)
    {
        using var run = new TestRun(street => _ = ride switch
        {
            "trampoline" => street.Pad(Middle, 400),
            "rope" => street.Swing(Middle, 400),
            "pogo stick" => street.Spring(Middle, 400),
            _ => street,
        });
        if (ride == "jetpack") run.Run.PickupFlypack();
        run.Game.Until(() => !run.IsRunning);
        // Frames count only once he runs again, so the advance is checked through the whole ride,
        // over the landing and for ten running frames. Less than 1 in a frame would be the stop,
        // more than 10 a leap forward.
        for (int after = 0; after < 10; after += run.IsRunning ? 1 : 0)
        {
            float from = run.Runner.characterRoot.Position.Z;
            run.Game.Step();
            Assert.InRange(run.Runner.characterRoot.Position.Z - from, 1, 10);
        }
    }
}
