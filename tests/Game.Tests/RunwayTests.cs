/*
 * Sends the runner up corkscrews and loops and checks his path, the camera and the way back to the
 * street. CurvedRunway.Instance holds the ride, and its isActive tells when he gets on and off.
 * The step-by-step loops go on for 60 steps after that, because the return to the street is where
 * a jerk could show.
 */
namespace LarderLane.Tests;

/// <summary>Riding a way that leaves the street.</summary>
public class RunwayTests
{
    static CurvedRunway Ride => CurvedRunway.Instance;

    /// <summary>
    /// None runs on in the middle lane, and Up enters in the middle of a jump.
    /// </summary>
    public static TheoryData<SwipeDir> Lanes => [SwipeDir.Left, SwipeDir.None, SwipeDir.Right, SwipeDir.Up];

    [Theory, MemberData(nameof(Lanes))]
    public void From_every_lane_and_from_a_jump_it_leads_over_head_without_a_jerk_and_counts_its_metres(SwipeDir from)
    {
        using var run = new TestRun(static street => street.Corkscrew(400, RunwayPaint.Harbour));
        run.RunTo(360);
        if (from != SwipeDir.None) run.Swipe(from);
        run.Game.Until(() => Ride.isActive);
        var (way, camera) = (Ride.spline!, CharacterCamera.Instance.Transform);
        float metres = run.Stats.meters, lowest = 1, end = way.Node(way.Count - 1).Z;
        var (seen, turned, stood) = (camera.Position, camera.Rotation, run.Runner.Transform.Position);
        // Empty at the first step, which has no earlier movement to compare with and so counts as
        // no change.
        Vector3? speed = null;
        // The counter stands still during the ride and then counts 60 steps on the street.
        for (int after = 0; after < 60; after += Ride.isActive ? 0 : 1)
        {
            run.Game.Step();
            lowest = MathF.Min(lowest, run.Runner.Transform.Up.Y);
            var moved = camera.Position - seen;
            // Limits how much the camera's step may differ from the one before; this is the jerk,
            // not the speed.
            Assert.InRange((moved - (speed ?? moved)).Length(), 0, 0.35f);
            Assert.InRange(Vector3.Distance(run.Runner.Transform.Position, stood), 1.5f, 4);
            // The angle between two rotations. Abs is there because q and -q mean the same
            // rotation, and Min keeps rounding above 1 from giving NaN. A dot of 0.99966 is about
            // 3 degrees.
            Assert.InRange(2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(turned, camera.Rotation)))) * Maths.Degrees, 0, 3);
            (speed, seen, turned, stood) = (moved, camera.Position, camera.Rotation, run.Runner.Transform.Position);
        }
        // An up vector of -1 means that he has really hung upside down.
        Assert.Equal(-1, lowest, 0.05f);
        Assert.True(run.IsRunning && !run.Run.isDead && run.Runner.trackIndex == 1 && run.Runner.Transform.Rotation == Quaternion.Identity);
        // The way counts by its own length, then the street behind it, at 8 units a metre: 1600 of
        // way and 80 beyond add 210.
        Assert.Equal(metres + (way.Length + run.Runner.z - end) / 8, run.Stats.meters, 2f);
        Assert.True(run.Stats.coins > 30);
    }

    [Theory, InlineData(SwipeDir.Left), InlineData(SwipeDir.None), InlineData(SwipeDir.Right)]
    public void The_camera_goes_around_with_him_from_every_lane(SwipeDir from)
    {
        using var run = new TestRun(static street => street.LoopRoad(600, circles: true));
        // 150 seconds of running, which is a speed of about 192.
        run.Run.ChangeCurrentSpeed(150);
        run.RunTo(400);
        if (from != SwipeDir.None) run.Swipe(from);
        run.Game.Until(() => Ride.isActive);
        var camera = CharacterCamera.Instance.Camera;
        float view = camera.FieldOfView;
        for (int after = 0; after < 60; after += Ride.isActive ? 0 : 1)
        {
            run.Game.Step();
            Assert.InRange(Vector3.Distance(camera.Transform.Position, run.Runner.Transform.Position), 30, 75);
            Assert.Equal(view, camera.FieldOfView, 1f);
            view = camera.FieldOfView;
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_run_that_ends_on_it_goes_on_or_begins_anew_on_the_street(bool revives)
    {
        using var run = new TestRun(static street => street.Corkscrew(400, RunwayPaint.Harbour));
        run.RunTo(700);
        run.Runner.NotifyCriticalHit();                             // up there nothing can stop him
        run.Seconds(0.1f);
        Assert.True(Ride.isActive && !run.Run.isDead);
        // Ends the run directly, since a hit has no effect up there.
        run.Run.WillDie();
        run.Seconds(1);
        if (revives) Revive.Instance.SendRevive();
        else
        {
            run.Game.Until(() => run.Run.IsInTopMenu);
            run.Start();
        }
        run.Game.Until(() => run.IsRunning, 4);
        run.Game.Until(() => run.Height < 1, 8);                     // he comes back in slow motion
        Assert.Equal((false, false, Quaternion.Identity), (Ride.isActive, run.Run.isDead, run.Runner.Transform.Rotation));
    }
}
