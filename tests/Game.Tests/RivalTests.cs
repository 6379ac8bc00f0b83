/*
 * Races the rival along small streets built for the purpose. The first test lets him pass the
 * player in the same lane and fall back again, while the condition of the wait records his
 * extremes. The second lays out its own trigger handles and counts how often he obeys them. Both
 * read his state through RacePlayer.Instance, which needs a TestRun first.
 */
using static LarderLane.Lane;
using Command = LarderLane.SingleRaceHandleData.Type;

namespace LarderLane.Tests;

/// <summary>The race against the rival.</summary>
public class RivalTests
{
    static RacePlayer Rival => RacePlayer.Instance!;

    [Fact]
    public void He_overtakes_and_is_overtaken_in_the_players_own_lane_and_leaves_him_every_coin()
    {
        using var run = new TestRun(static street => street.Coins(Right, 60, 10).JumpBarrier(Right, 330).Train(Left, 300, 4).RollBar(Right, 430));
        run.Swipe(SwipeDir.Right);
        // The lowest height starts far above the accepted range, so the test also fails if the two
        // never come close.
        float lead = 0, highest = 0, lowestOverPlayer = 100;
        Assert.True(Rival.Transform.Position.Z < run.Runner.z - 20);
        bool rolled = false;
        // The condition also serves as a probe: each time it is checked it updates the extremes.
        // It ends once he has led and is again more than 20 behind.
        run.Game.Until(() =>
        {
            lead = MathF.Max(lead, Rival.z - run.Runner.z);
            highest = MathF.Max(highest, Rival.Transform.Position.Y);
            rolled |= Rival.isRolling;
            // Heights are set to 0 to measure the distance on the ground; his height counts only
            // while he is within 4 units of the player.
            if (Vector3.Distance(run.Runner.Transform.Position with { Y = 0 }, Rival.Transform.Position with { Y = 0 }) < 4)
                lowestOverPlayer = MathF.Min(lowestOverPlayer, Rival.Transform.Position.Y);
            if (run.Runner.z > 230 && run.Runner.trackIndexTarget == 2) run.Swipe(SwipeDir.Left);     // the obstacles are for him
            return lead > 0 && Rival.z < run.Runner.z - 20;
        });
        Assert.InRange(lead, 40, 120);
        Assert.InRange(highest, 15, 25);
        Assert.InRange(lowestOverPlayer, 14, 25);
        // All ten coins went to the player, though the rival ran through the same lane.
        Assert.True(rolled && run.Stats.coins == 10 && !run.Run.isDead && !run.Runner.isStumbling);
        run.Game.Until(() => !Rival.Object.Active, 3);

        run.Run.WillDie();
        run.Game.Until(() => run.Run.IsInTopMenu);
        Assert.True(Rival.Object.Active && !Rival.IsActive && Rival.Transform.Position.Z < 0);
    }

    [Fact]
    public void Each_handle_commands_him_once_and_the_first_one_starts_his_six_seconds()
    {
        using var run = new TestRun(Handle(Command.SwipeUp, 300), Handle(Command.SwipeLeft, 600), Handle(Command.SwipeDown, 900, 0));
        // The street's own handles are switched off, so that only the three above can command him.
        foreach (var handle in run.Game.World.Find<RivalCourse>()!.handles) handle.Object.Active = false;
        SpeedManager.Instance.raceSpeed.Reset(new());
        Rival.Restart();
        int jumps = 0, rolls = 0;
        Rival.OnJump += () => jumps++;
        Rival.OnRoll += () => rolls++;

        run.Game.Until(() => jumps > 0);
        // The clock starts with the first command, and six seconds later he must be gone.
        float start = Time.Now, z = Rival.z;
        Assert.Equal(300, z, 8f);
        run.Seconds(1);
        Assert.Equal(175.12f, Rival.z - z, 0.5f);
        run.Game.Until(() => rolls > 0);
        // The left swipe took him from x = 20 to the middle lane at x = 0, the only place where
        // the third handle can reach him.
        Assert.Equal((1, 1, 0f), (Rival.trackIndex, jumps, Rival.Transform.Position.X));
        run.Game.Until(() => !Rival.Object.Active);
        Assert.Equal(6, Time.Now - start, 0.05f);
        Assert.Equal((1, 1), (jumps, rolls));
    }

    /// <summary>
    /// The box reaches from the ground to a height of 80, so he meets it even in a jump. Its width
    /// of 17 is less than the 20 between lanes, so it covers one lane only.
    /// </summary>
    static SceneObject Handle(Command command, float z, float x = 20) => new("Handle")
    {
        Tag = Tags.RacePlayerHandle, Layer = Layers.KeepOnHelmet, LocalPosition = new(x, 0, z),
        Components = [new RacePlayerColliderHandle { curType = command }, new BoxCollider { Center = new(0, 40, 0), Size = new(17, 80, 2), IsTrigger = true }],
    };
}
