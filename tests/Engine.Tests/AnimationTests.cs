/*
 * Steps a World by hand and compares what clips, state animators, tweens, splines and curves do
 * with numbers worked out beforehand. The clip tests build a small figure through Player, advance
 * it with Step or Run, and read a bone's local height through Height. Operations called by clips
 * and tweens leave words in _log, so their order and number can be compared as text. Setting a
 * clip or tween going needs time in the world before its result shows, except where a test checks
 * just that something happens at once. The world is disposed after the test.
 */
namespace LarderLane.Tests;

public sealed class AnimationTests : IDisposable
{
    readonly World _world = new();
    readonly List<string> _log = [];

    public AnimationTests() => Log.Silent.Value = true;
    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Step and Done have no caller here: clip events reach them by the names "Step" and "Done", so
    /// renaming one breaks the event tests. The list comes from the test, which reads it afterwards
    /// in the order of the calls.
    /// </summary>
    sealed class Listener(List<string> log) : Component
    {
        void Step(int foot) => log.Add("step" + foot);
        void Done() => log.Add("done");
    }

    /// <summary>A clip that holds the bones "hip" and "arm" at a height.</summary>
    static readonly string[] bones = ["hip", "arm"];
    /// <summary>
    /// The same pose fills the whole clip, so the height read does not depend on the time within
    /// it, and a fade between two clips shows as a plain mix of two numbers. The height is local to
    /// the parent of each bone.
    /// </summary>
    static Clip Still(string name, float height, float length, WrapMode wrapMode)
    {
        var pose = new Pose(new(0, height, 0), Quaternion.Identity, Vector3.One);
        return new(name, length, bones, [pose, pose, pose, pose], wrapMode);
    }

    /// <summary>
    /// Builds figure, hip, arm and hat as a chain. The clips have no "hat", so it moves only
    /// through its parents. The Listener sits on the same object as the player, where clip events
    /// look for their operations.
    /// </summary>
    ClipPlayer Player(params Clip[] clips)
    {
        var player = new ClipPlayer { Clips = clips };
        _world.Add(new SceneObject("figure")
        {
            Components = [player, new Listener(_log)],
            Children = [new SceneObject("hip") { Children = [new SceneObject("arm") { Children = [new SceneObject("hat")] }] }]
        });
        return player;
    }

    /// <summary>
    /// Local height, so hip and arm read alike under one clip, though the arm's height in the world
    /// is the sum of both.
    /// </summary>
    static float Height(ClipPlayer player, string bone) => player.Object.FindDeep(bone)!.LocalPosition.Y;

    [Fact]
    public void Clips_fade_into_each_other_and_the_last_pose_stays()
    {
        var player = Player(Still("run", 1, 1, WrapMode.Loop), Still("jump", 3, 0.5f, WrapMode.Once), Still("fall", 5, 1, WrapMode.Hold));
        player.CrossFade("run");
        _world.Step(0.1f);
        Assert.Equal(1, Height(player, "hip"), 4);                              // nothing to fade from
        player.CrossFade("jump", 0.2f);
        // Two steps of 0.05 are half of the 0.2 s fade: 1 + (3 - 1) * 0.5 = 2.
        _world.Step(0.05f);
        _world.Step(0.05f);
        Assert.Equal(2, Height(player, "hip"), 4);
        // Completes the fade, which switches "run" off although it is a loop.
        _world.Run(0.1f);
        Assert.Equal((3, false, true), (MathF.Round(Height(player, "hip"), 3), player["run"]!.Enabled, player["jump"]!.Enabled));
        // The jump is now 0.6 s old and only 0.5 s long. A clip that plays once switches itself
        // off at its end, but the bones keep its height of 3.
        _world.Run(0.4f);
        Assert.Equal((3, false, false), (MathF.Round(Height(player, "hip"), 3), player["jump"]!.Enabled, player.IsPlaying));
        Assert.Equal(2 * 3, player.Object.FindDeep("hat")!.Position.Y, 3);      // what hangs on a bone goes with it
        player.Play("fall");
        // Three seconds are far beyond the clip's one. Unlike Once, Hold stays enabled at its end.
        _world.Run(3);
        Assert.Equal((5, true), (Height(player, "hip"), player["fall"]!.Enabled));
        Assert.False(player.Play("unknown"));
    }

    [Fact]
    public void Queued_clips_wait_for_their_turn()
    {
        var player = Player(Still("run", 1, 1, WrapMode.Loop), Still("roll", 2, 0.5f, WrapMode.Once), Still("bag", 3, 0.25f, WrapMode.Once));
        player.Play("roll");
        // Set before the queueing, because the clone appears with that call and is later expected
        // to carry the speed of 2.
        player["run"]!.Speed = 2;
        player.CrossFadeQueued("bag", 0.1f);
        player.CrossFadeQueued("run", 0.1f);
        // Queueing adds a clone at once, behind the player's own states, while the clip still
        // waits for its turn.
        Assert.Equal(["run", "roll", "bag", "bag - Queued Clone", "run - Queued Clone"], player.States.Select(s => s.Name));
        _world.Run(0.4f);
        Assert.True(player["roll"]!.Enabled);
        // At 0.65 s the roll's 0.5 s are over. The clone plays, and IsPlayingClip finds it by the
        // name of its clip, not of its state.
        _world.Run(0.25f);
        Assert.True(player.IsPlayingClip("bag"));
        _world.Run(0.4f);
        Assert.Equal((true, 2f), (player.IsPlayingClip("run"), player["run - Queued Clone"]!.Speed));
        Assert.Equal(1, Height(player, "hip"), 3);

        player.CrossFadeQueued("roll", 0);                                      // behind a loop: at its next turn
        // At speed 2 a turn of the one-second loop takes 0.5 s. After 0.05 s the roll still waits,
        // and another 0.5 s must contain the next turn.
        _world.Run(0.05f);
        Assert.False(player.IsPlayingClip("roll"));
        _world.Run(0.5f);
        Assert.True(player.IsPlayingClip("roll"));
        player.CrossFadeQueued("bag");
        // A direct CrossFade drops what is queued: two seconds later only "run" itself is enabled,
        // and the three states left show that the clones were removed.
        player.CrossFade("run", 0.1f);                                          // thinks better of it
        _world.Run(2);
        Assert.Equal((true, 1), (player["run"]!.Enabled, player.States.Count(s => s.Enabled)));
        Assert.Equal(3, player.States.Count);
    }

    [Fact]
    public void Bones_that_catch_up_never_jump()
    {
        var player = Player(Still("run", 0, 1, WrapMode.Loop), Still("dodge", 6, 0.3f, WrapMode.Once));
        // Without this, Play would take the hip from 0 to 6 in a single frame. Spread evenly over
        // 0.2 s, that is 6 / 20 = 0.3 for each step of 0.01.
        player.CatchUp = 0.2f;
        player.Play("run");
        _world.Run(0.1f);
        player.Play("dodge");
        float last = 0, longest = 0;
        // The height is taken over after the body, so inside it "last" is that of the frame
        // before. It begins at 0, the height of "run".
        for (int i = 0; i < 20; i++, last = Height(player, "hip"))
        {
            _world.Step(0.01f);
            longest = MathF.Max(longest, MathF.Abs(Height(player, "hip") - last));
        }
        Assert.Equal(6, last, 3);
        // The upper bound rules out a jump, the lower one a bone that hardly moves.
        Assert.InRange(longest, 0.1f, 0.5f);
    }

    [Fact]
    public void A_higher_layer_holds_one_arm_only()
    {
        var player = Player(Still("run", 1, 1, WrapMode.Loop), Still("hold", 11, 1, WrapMode.Loop));
        var hold = player["hold"]!;
        (hold.Layer, hold.Weight) = (3, 0.9f);
        // Limits "hold" to the arm. There it covers 0.9 of the pose and leaves the rest to the
        // layer below: 0.9 * 11 + 0.1 * 1 = 10, while the hip stays at 1.
        hold.AddMixingTransform(player.Object.FindDeep("arm")!.Transform);
        player.Play("run");
        hold.Enabled = true;
        player.Play("hold");
        _world.Run(0.1f);
        Assert.Equal((1, 10), (MathF.Round(Height(player, "hip"), 3), MathF.Round(Height(player, "arm"), 3)));
        hold.Enabled = false;
        // Applies the pose without letting time pass, so the arm returns to 1 with no step of the
        // world.
        player.Sample();
        Assert.Equal(1, Height(player, "arm"), 3);
    }

    /// <summary>
    /// The events lie at 0, 0.5 and 0.95 of a one-second clip. In 2.55 s the loop passes the first
    /// two a third time. PingPong meets "Done" at 0.95 and again on the way back at 1.05, then
    /// "Step" 2 at 1.5, and the one at the turning point 2 counts once.
    /// </summary>
    [Theory]
    [InlineData(WrapMode.Once, 1f, 2.5f, "step1 step2 done")]
    [InlineData(WrapMode.Loop, 1f, 2.55f, "step1 step2 done step1 step2 done step1 step2")]
    [InlineData(WrapMode.Loop, 2f, 1f, "step1 step2 done step1 step2 done")]
    [InlineData(WrapMode.PingPong, 1f, 2.1f, "step1 step2 done done step2 step1")]
    public void Clips_call_operations_by_name(WrapMode wrapMode, float speed, float seconds, string expected)
    {
        var clip = Still("run", 1, 1, wrapMode).AddEvent(0.95f, "Done");
        var player = Player(clip);
        player["run"]!.Speed = speed;
        player.Play("run");
        // Added after Play and out of order, yet expected to fire by time.
        clip.AddEvent(0.5f, "Step", 2).AddEvent(0, "Step", 1);
        // Stops just short of the round number: at speed 2, one second would bring the clip to 2,
        // where the third turn and its "step1" begin.
        _world.Run(seconds - 0.005f);
        Assert.Equal(expected, string.Join(" ", _log));
    }

    [Fact]
    public void An_animator_begins_anew_with_its_object_and_follows_parameters()
    {
        var animator = new StateAnimator
        {
            States =
            [
                new("Closed", new Clip("closed", 0.5f).Scale("", (0, 0f))),
                new("Open", new Clip("open", 0.5f).Scale("", Easing.Linear, (0, 0f), (0.5f, 2f)).Move("Icon", (0, new(0, 10, 0)), (0.5f, default))
                    .Show("Icon", (0, false), (0.25f, true)).AddEvent(0.5f, "Done")) { Next = "Wait" },
                new("Wait"),
            ],
            Transitions = [new("State", 1, "Open"), new("State", 0, "Closed")],
        };
        var tip = _world.Add(new SceneObject("tip") { Components = [animator, new Listener(_log)], Children = [new SceneObject("Icon")] });
        // No parameter was set, so the first state plays. Its single key keeps the scale at 0.
        _world.Step(0.1f);
        Assert.Equal(("Closed", 0), (animator.CurrentState.Name, tip.LocalScale.X));
        animator.SetInteger("State", 1);
        // An update of no length already follows the parameter and applies the first keys of the
        // new state, so the icon is hidden and no time has gone by.
        animator.Update(0);
        Assert.Equal(("Open", 0.5f, 0f, false),
            (animator.CurrentState.Name, animator.CurrentState.Length, animator.CurrentState.NormalizedTime, tip.Find("Icon")!.Active));
        // At 0.3 s the scale is 2 * 0.3 / 0.5 = 1.2, and the icon's key at 0.25 s has passed.
        for (int i = 0; i < 3; i++) _world.Step(0.1f);
        Assert.Equal((1.2f, true), (MathF.Round(tip.LocalScale.X, 3), tip.Find("Icon")!.Active));
        // After 0.5 s Next leads to "Wait", which has no clip, so the last values stay. "State" is
        // still 1 but does not pull the animator back to "Open".
        _world.Run(0.3f);
        Assert.Equal(("Wait", 2, "done", Vector3.Zero),
            (animator.CurrentState.Name, tip.LocalScale.X, string.Join(" ", _log), tip.Find("Icon")!.LocalPosition));
        animator.SetInteger("State", 0);
        _world.Step(0.1f);
        Assert.True(animator.IsIn("Base Layer.Closed"));

        // A quarter of the clip gives a scale of 2 * 0.25 = 0.5, and speed 0 holds it there.
        // "State" is still 0, yet its transition to "Closed" does not interfere.
        animator.Play("Base Layer.Open", 0.25f);                                // scrubbing
        animator.Speed = 0;
        _world.Run(1);
        Assert.Equal(0.5f, tip.LocalScale.X, 3);
        // Switching the object off and on returns to the first state at once, even at speed 0.
        tip.Active = false;
        tip.Active = true;
        Assert.Equal("Closed", animator.CurrentState.Name);
    }

    [Theory]
    [InlineData("quillo")]
    [InlineData("bexel")]
    [InlineData("tamsy")]
    public void The_characters_run_on_their_feet(string name)
    {
        var model = Resources.Load<Model>("Models/Characters/" + name)!;
        var player = new ClipPlayer { Clips = model.Clips };
        // The figure stands unturned at the origin, so positions in the world can be read as its
        // own: left is negative X.
        var body = _world.Add(new SceneObject(name) { Components = [new SkinnedRenderer { Model = model }, player] });
        player.Play("Run1");
        Vector3 At(string bone) => body.FindDeep(bone)!.Position;
        float lowest = 99, highest = 0;
        for (int i = 0; i < 60; i++)
        {
            _world.Step(1 / 60f);
            lowest = MathF.Min(lowest, At("foot_L").Y);
            highest = MathF.Max(highest, At("foot_L").Y);
            Assert.True(At("upper_arm_L").X < 0 && At("upper_arm_R").X > 0, "its left is on the left");
            Assert.InRange(At("head").Y, 4, 10);
        }
        // Over one second the foot must come near the ground without sinking below it, and must
        // lift by at least 0.8, which a figure that doesn't move would fail.
        Assert.InRange(lowest, 0, 1.5f);
        Assert.InRange(highest, lowest + 0.8f, 6);
    }

    [Fact]
    public void Tweens_end_exactly_and_can_be_stopped()
    {
        var thing = _world.Add(new SceneObject());
        var other = _world.Add(new SceneObject());
        var target = new Vector3(0.1f, 0.7f, 33.3f);
        thing.LocalPosition = new(7.7f, 1, 0);
        // OutBack shoots past its target on the way, yet the end is compared without tolerance.
        Tween.Move(thing, target, 0.5f, Easing.OutBack, then: () => _log.Add("there"));
        Tween.Scale(other, new(5), 0.5f, realTime: true);
        // With no duration the callback gets just the end value, never the 2, and comes before
        // "there".
        Tween.Value(2, 3.3f, 0, v => _log.Add($"{v}"));
        Time.Scale = 0.5f;
        // The scaling runs in real time and has done 0.3 / 0.5 = 0.6 of its way, while the move,
        // at half speed, has had only 0.15 s.
        _world.Run(0.3f);
        Tween.StopAll(other);
        float size = other.LocalScale.X;
        Assert.Equal(1 + 4 * 0.6f, size, 0.2f);
        // Brings game time to 0.55 s, enough to end the move. The stopped scaling must keep the
        // size it had.
        _world.Run(0.8f);
        Assert.Equal((target, size), (thing.LocalPosition, other.LocalScale.X));
        Assert.Equal(["3.3", "there"], _log);
    }

    [Fact]
    public void A_copy_of_a_playing_figure_moves_its_own_bones()
    {
        var player = Player(Still("run", 1, 1, WrapMode.Loop), Still("fall", 5, 1, WrapMode.Loop));
        player.Object.Add(new BoxCollider());
        player.Play("run");
        _world.Run(0.1f);
        // Copied while "run" plays. The copy's player has to drive the bones below its own object,
        // or both figures would end at the same height.
        var copy = _world.Instantiate(player.Object).Get<ClipPlayer>()!;
        copy.Play("fall");
        _world.Run(0.1f);
        Assert.Equal((1, 5), (Height(player, "hip"), Height(copy, "hip")));
        copy.Object.Destroy();
        _world.Run(0.1f);
        Assert.True(player["run"]!.Enabled);
    }

    [Fact]
    public void A_tween_of_a_template_starts_with_its_object()
    {
        var tween = new Tweener { What = Tweener.Kind.Move, From = new(5, 0, 0), To = new(1, 0, 0), Seconds = 0.5f };
        var panel = _world.Add(new SceneObject { Active = false, Components = [tween] });
        tween.Finished += () => _log.Add("end");
        for (int i = 0; i < 2; i++)
        {
            // From applies as soon as the object is switched on, before any step, and again on the
            // second round.
            panel.Active = true;
            Assert.Equal(5, panel.LocalPosition.X);
            _world.Run(0.6f);
            Assert.Equal(1, panel.LocalPosition.X);
            panel.Active = false;
        }
        tween.PlaysOnEnable = false;
        panel.Active = true;
        // Backward goes from 1 towards 5, so half of the 0.5 s gives 3. It has not finished, hence
        // still two "end".
        tween.PlayBackward();
        _world.Run(0.25f);
        Assert.Equal(3, panel.LocalPosition.X, 0.2f);
        Assert.Equal(["end", "end"], _log);
    }

    [Fact]
    public void Equal_shares_of_a_spline_are_equal_distances()
    {
        // The points are unevenly spaced, about 1, 29, 21 and 65 apart, so a spline that gave each
        // stretch an equal share would fail the 5 percent tolerance.
        var spline = new Spline(new(0, 0, 0), new(0, 0, 1), new(0, 5, 30), new(20, 5, 35), new(20, 0, 100));
        float step = spline.Length / 100;
        for (int i = 0; i < 100; i++)
        {
            Vector3 a = spline.PositionAt(i / 100f), b = spline.PositionAt((i + 1) / 100f);
            Assert.Equal(step, Vector3.Distance(a, b), 0.05f * step);
            Assert.True(Vector3.Dot(Vector3.Normalize(b - a), spline.DirectionAt((i + 0.5f) / 100)) > 0.98f);
        }
        Assert.Equal(new(20, 0, 100), spline.PositionAt(1));
        Assert.Equal(spline.Node(3), spline.PositionAt(spline.ShareOfNode(3)));
        // On an object the spline answers in world space: its end rises by the object's 7.
        _world.Add(new SceneObject { LocalPosition = new(0, 7, 0), Components = [spline] });
        Assert.Equal(new(20, 7, 100), spline.PositionAt(1));
    }

    /// <summary>
    /// Before the first point the curve gives 2 and after the last 0. A time of 0.25 lies halfway
    /// between the values 2 and 4 and gives 3.
    /// </summary>
    [Theory]
    [InlineData(-1f, 2f)]
    [InlineData(0.25f, 3f)]
    [InlineData(0.5f, 4f)]
    [InlineData(9f, 0f)]
    public void Curves_stay_between_their_points_and_clamp_outside(float time, float value) =>
        Assert.Equal(value, new Curve((0, 2), (0.5f, 4), (1, 0)).Evaluate(time), 1e-4f);
}
