namespace LarderLane.Tests;

public class HelmetTests
{
    static Helmet Helmet => Helmet.Instance;
    static HelmetButtonHelp Button => IngameScreen.instance!.helmetButton;
    static int Stock => PlayerInfo.Instance.GetUpgradeAmount(PropType.helmet);

    static TestRun Run(params float[] barriers) => Run(street =>
    {
        foreach (float z in barriers) street.JumpBarrier(Lane.Middle, z);
    });

    static TestRun Run(Action<Stretch> street)
    {
        var run = new TestRun(street);
        UIScreenController.Instance!.PushScreen(nameof(UITypeName.IngameUI));
        Button.Show();
        run.Seconds(0.6f);
        return run;
    }

    static void PutOn(TestRun run)
    {
        Input.KeyPress(Key.Space);
        run.Seconds(0.1f);
    }

    [Fact]
    public void Who_falls_into_water_as_he_changes_lanes_goes_on_in_the_middle()
    {
        using var run = Run(static street => street.Checkpoint(900));
        run.RunTo(700);
        PutOn(run);
        run.Swipe(SwipeDir.Left);
        run.Runner.lastHitTag = Tags.FallIntoWater;
        run.Runner.NotifyCriticalHit();
        run.Seconds(0.5f);
        Assert.True(run.Runner.z > 900);
        Assert.Equal((0, 0), (run.Runner.Transform.Position.X, run.Runner.characterRotation));
        run.Swipe(SwipeDir.Right);
        run.Seconds(0.5f);
        Assert.Equal(20, run.Runner.Transform.Position.X);
    }

    [Fact]
    public void It_takes_one_hit_clears_the_road_and_has_to_cool_down()
    {
        using var run = Run(700, 800, 900, 2900);
        PutOn(run);
        PutOn(run);                                                     // it sits already
        Assert.Equal((true, 2, HelmetButtonHelp.State.Using), (Helmet.IsActive, Stock, Button.state));

        float highest = 0;
        run.Game.Until(() => Helmet.isInCooldown);
        Assert.InRange(run.Runner.z, 690, 705);
        run.Game.Until(() =>
        {
            highest = MathF.Max(highest, run.Height);
            return run.Runner.z > 1000;
        });
        Assert.False(run.Run.isDead);
        Assert.Equal(10, highest, 1f);

        PutOn(run);                                                     // starts nothing and costs nothing
        Assert.Equal((false, 2, HelmetButtonHelp.State.ColdDown), (Helmet.IsActive, Stock, Button.state));
        run.Game.Until(static () => Button.state == HelmetButtonHelp.State.Normal, 5);
        PutOn(run);
        Assert.Equal((true, 1), (Helmet.IsActive, Stock));
        Assert.Equal(PlayerInfo.Instance.GetPowerupDuration(PropType.helmet), Helmet.Powerup!.timeLeft, 0.2f);
        run.Game.Until(() => Helmet.isInCooldown);
        Assert.InRange(run.Runner.z, 2890, 2905);
    }

    [Fact]
    public void It_saves_from_whatever_stands_or_comes_in_the_way()
    {
        foreach (var street in (Action<Stretch>[])[static street => street.Train(Lane.Middle, 700, 3), static street => street.MovingTrain(Lane.Middle, 900, 2),
            static street => street.RollBar(Lane.Middle, 700), static street => street.Block(Lane.Middle, 700).Block(Lane.Middle, 760)])
        {
            using var run = Run(street);
            PutOn(run);
            run.Game.Until(() => Helmet.isInCooldown, 8);
            run.RunTo(1150);
            run.Game.Until(() => run.Runner.IsGrounded.Value, 1);
            Assert.False(run.Run.isDead);
            Assert.Equal(0, run.Height, 0.1f);
        }
    }

    [Fact]
    public void It_rests_in_flight_and_ends_with_the_run()
    {
        using var run = Run();
        PutOn(run);
        float left = Helmet.Powerup!.timeLeft;
        PowerUpKind.Jetpack.Begin!(run.Run);
        run.Seconds(3);
        Assert.True(run.Run.IsInFlypackMode);
        Assert.Equal(left, Helmet.Powerup.timeLeft, 0.05f);
        Assert.False(Helmet.helm!.IsActiveInHierarchy);
        run.Game.Until(() => run.Run.IsInRunningMode);
        Assert.True(Helmet.helm.IsActiveInHierarchy);

        PowerUpKind.Jetpack.Begin(run.Run);
        run.Seconds(1);
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.PausePopup));
        run.Seconds(0.3f);
        run.Game.Find<PauseScreen>().OnMenuClick();
        Assert.True(run.Run.isDead);
        run.Game.Until(() => run.Run.IsInTopMenu);
        run.Start();
        Assert.Empty(run.Run.attachment.modifiers);
        Assert.Equal((false, null), (Helmet.IsActive, Helmet.helm));
        run.Run.WillDie();
        Assert.True(run.Run.isDead);
    }

    [Fact]
    public void A_raft_sweeps_all_away_and_every_move_on_it_has_its_own_look_until_the_ride_ends()
    {
        using var run = new TestRun(static street => street.Train(Lane.Middle, 600, 2).RollBar(Lane.Middle, 800));
        var raft = Resources.Instantiate(GameNode.Pickup_raft)!;
        raft.Position = run.Runner.Transform.Position + new Vector3(0, 0, 60);
        raft.Get<RaftPickup>()!.Activate();
        run.Game.Until(static () => Raft.Instance.IsActive, 2);
        run.Seconds(1);
        var clips = CharacterRendering.Instance.characterAnimation;
        Assert.True(clips.IsPlayingClip("raft_run"));
        run.Swipe(SwipeDir.Up);
        Assert.True(clips.IsPlayingClip("raft_jump"));
        run.RunTo(900);
        Assert.False(run.Run.isDead);
        run.Run.attachment.Stop();
        run.Seconds(1.5f);
        Assert.Equal((false, null), (Raft.Instance.IsActive, CharacterRendering.Instance.characterModel.currentRaft));
        Assert.True(clips.IsPlayingClip("Run1"));
    }
}
