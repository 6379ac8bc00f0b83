/*
 * Starts each power in one table together with each other and with itself, then alone through a
 * pause, a crash and the way to the menu, and checks that the runner ends up simply running. A
 * table entry begins a power, Hurry shortens the clocks, EndAll takes him out of cart and raft and
 * waits for the rest, and FaultsOf puts into words whatever is still wrong. The powers are reached
 * through shared instances such as MineCar.Instance, so what one pair leaves switched on shows up
 * in the pairs after it.
 */
namespace LarderLane.Tests;

/// <summary>Whatever the runner takes while he has something else, in the end he runs as before.</summary>
public class PowerPairTests
{
    /// <summary>
    /// The keys are the theory data, the lookup and the words in a failure message at once. "double
    /// coins" is also looked up by name in the pause test, so a new name is needed in both places.
    /// </summary>
    static readonly Dictionary<string, Action<TestRun>> powers = new()
    {
        ["magnet"] = static run => Touch(run, new CoinMagnetPickup()),
        ["double coins"] = static run => Touch(run, new DoubleCoinPickup()),
        ["double score"] = static run => Touch(run, new DoubleScoreMultiplierPickup()),
        ["shoes"] = static run => Touch(run, new SuperShoesPickup()),
        ["helmet"] = static run => run.Run.attachment.Add(Helmet.Instance),
        ["raft"] = static run => Touch(run, new RaftPickup()),
        ["jetpack"] = static run => Touch(run, new FlypackPickup()),
        ["spring"] = static run => Touch(run, new SpringJumpPickup()),
        ["pad"] = static run => Touch(run, new BoundJumpPickup()),
        ["cart"] = static run => Touch(run, new MineCarPickUP { IsEnter = true }),
        ["cart jump"] = static run => Touch(run, new MineBoundJumpPickUp()),
        ["dash"] = static run =>
        {
            // With the jetpack first there is no dash, and that pair comes down to the jetpack
            // alone; the other way round both begin.
            if (!run.Run.IsInFlypackMode) run.Run.StartSpeedUp();
        },
        ["wall"] = static run =>
        {
            if (run.Run.IsInFlypackMode) return;
            // The end of the wall is counted from where he is now, 250 ahead, because earlier
            // pairs have already carried him down the road. The data is set first, so that the
            // state finds it when it begins.
            run.Run.wallWalking.SetData(SwipeDir.Right, 12, run.Runner.z + 250);
            run.Run.ChangeState(run.Run.wallWalking);
        },
        ["rope"] = static run => Touch(run, new SwingPickup { sling = new SceneObject("Sling").Transform, curve = [Curve.Constant(0), null, null] }),
    };

    public static TheoryData<string> Powers => [.. powers.Keys];

    static void Touch(TestRun run, IPickup pickup)
    {
        // The pickup lies under him on the ground even while he flies. He is told of it directly,
        // so no collision has to happen for it to count.
        run.Game.World.Add(new SceneObject("Pickup") { LocalPosition = run.Runner.Transform.Position with { Y = 0 }, Components = [pickup] });
        pickup.canPickup = true;
        run.Runner.NotifyPickup(pickup);
    }

    /// <summary>Nothing has long to go.</summary>
    static void Hurry(TestRun run)
    {
        // Clocks are only ever shortened: 10 seconds become 1.5, while 0.4 stay 0.4.
        foreach (var clock in run.Stats.listOfActivePowerups) clock.timeLeft = MathF.Min(clock.timeLeft, 1.5f);
    }

    static void EndAll(TestRun run)
    {
        // Only the cart and the raft are ended by hand. Other attachments must run out by
        // themselves within the wait below, which is why Hurry comes before this in both tests.
        MineCar.Instance.InMinCar = false;
        if (Raft.Instance.IsActive) run.Run.attachment.Stop();
        run.Seconds(0.1f);                                           // some end with a jump
        run.Game.Until(() => run.Run.attachment.modifiers.Count == 0 && run.Runner is { isJumping: false, isFalling: false }, 8);
        // FaultsOf asks for a running clip, and after a landing that clip needs a moment to come
        // back.
        run.Seconds(0.7f);
    }

    [Theory, MemberData(nameof(Powers))]
    public void Two_at_once_end_well(string first)
    {
        // One run serves all the second powers, which also tests that he can go from pair to pair
        // without a restart.
        using var run = new TestRun();
        List<string> all = [];
        foreach (var (second, begin) in powers)
        {
            powers[first](run);
            run.Seconds(0.6f);
            begin(run);
            run.Seconds(0.1f);
            Hurry(run);
            run.Game.Until(() => run.IsRunning, 30);
            EndAll(run);
            // Faults are gathered instead of asserted, so one failure lists the whole row. As the
            // run goes on, a fault may be repeated for later pairs: look at the first line first.
            if (FaultsOf(run) is not "" and var faults) all.Add($"After {first} and {second}: {faults}");
        }
        Assert.True(all.Count == 0, string.Join("\n", all));
    }

    /// <summary>
    /// Position and clocks in one text, so that a single comparison shows whether anything moved or
    /// ticked during the pause.
    /// </summary>
    static string Moment(TestRun run) =>
        run.Runner.Transform.Position + string.Concat(run.Stats.listOfActivePowerups.Select(static clock => $", {clock.type} {clock.timeLeft}"));

    /// <summary>In the middle of each the player pauses, crashes, goes on, and leaves.</summary>
    [Theory, MemberData(nameof(Powers))]
    public void A_pause_a_crash_and_the_way_out_leave_nothing_behind(string power)
    {
        using var run = new TestRun();
        powers["double coins"](run);                                 // waits while the runner is in the air
        run.Seconds(0.1f);
        powers[power](run);
        run.Seconds(0.8f);
        float z = run.Runner.z;
        string before = Moment(run);
        run.Run.TriggerPause(true);
        run.Seconds(1);
        Assert.Equal(before, Moment(run));
        run.Run.TriggerPause(false);
        run.Seconds(0.5f);
        Assert.True(run.Runner.z > z);

        run.Run.WillDie();
        run.Seconds(1);
        // The crash need not kill him, so a revive is sent only if he is dead a second later.
        // Either way he must be running soon after.
        if (run.Run.isDead) Revive.Instance.SendRevive();
        run.Game.Until(() => run.IsRunning && !run.Run.isDead, 1);
        run.Seconds(0.5f);
        Hurry(run);
        EndAll(run);
        Assert.Equal("", FaultsOf(run));

        // The power is begun a second time below, and for the helmet that has to wait for its
        // cooldown.
        run.Game.Until(static () => !Helmet.Instance.isInCooldown, 8);
        powers[power](run);
        run.Seconds(0.8f);
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.PausePopup));
        run.Seconds(0.3f);
        run.Game.Find<PauseScreen>().OnMenuClick();
        run.Game.Until(() => run.Run.IsInTopMenu);
        run.Seconds(0.5f);
        // FaultsOf does not look at these two effects, so they are checked here, while the menu is
        // open.
        Assert.False(run.Runner.characterModel.boomFlypack!.IsActiveInHierarchy || run.Runner.characterModel.leaveMineCar!.IsActiveInHierarchy);
        run.Start();
        run.Seconds(0.5f);
        Assert.Empty(run.Run.attachment.modifiers);
        Assert.Equal("", FaultsOf(run));
    }

    static string FaultsOf(TestRun run)
    {
        var (runner, model, clips) = (run.Runner, run.Runner.characterModel, CharacterRendering.Instance.characterAnimation);
        // Keeps the names of the entries that are true; none gives the empty text the tests
        // compare with. All entries are worked out before the filter, so even a dead runner needs
        // his model and colliders here.
        return string.Join(", ", new Dictionary<string, bool>
        {
            ["dead"] = run.Run.isDead,
            ["not running"] = !run.IsRunning || !clips.IsPlayingClip("Run1") && !clips.IsPlayingClip("run_Rotation"),
            ["in the air"] = run.Height > 0.1f,
            ["touches nothing"] = !runner.characterController.DetectCollisions || !runner.characterCollider.Enabled,
            ["still riding"] = run.Run.flypack.isActive || run.Run.springJump.isActive || run.Run.boundJump.isActive || run.Run.mineBoundJump.isActive
                || run.Run.speedup.isActive || run.Run.wallWalking.isActive || run.Run.swing.isActive,
            ["still strong"] = runner.isJumpingHigher || PlayerInfo.Instance.hasDoubleCoins || PlayerInfo.Instance.doubleScore
                || LongMagnet.Instance.longMagnetSuction.Value,
            ["still wears something"] = model.meshFlypack.Concat<Renderer?>([model.meshSuperShoes, model.meshMineCar, model.meshCoinMagnet,
                model.mineMeshCoinMagnet, CharacterRendering.Instance.changeCharModel!.meshPogostick]).Any(static worn => worn is { Enabled: true })
                || Helmet.Instance.helm != null || model.currentRaft != null,
        }.Where(static fault => fault.Value).Select(static fault => fault.Key));
    }
}
