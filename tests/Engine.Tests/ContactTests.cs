/*
 * Checks which colliders meet, what rays hit and how the motion controller walks, in scenes built
 * from boxes. Contacts are found during a step of the world: a Witness below the runner writes
 * "+name" and "-name" to _log, and Logged returns what came since the last reading. A changed
 * position therefore needs a step before its contacts can be read. The controller tests call Move
 * directly or through Run, then read IsGrounded and the position, which a Move settles without a
 * step.
 */
namespace LarderLane.Tests;

public sealed class ContactTests : IDisposable
{
    readonly World _world = new();
    readonly List<string> _log = [];

    public ContactTests() => Log.Silent.Value = true;
    public void Dispose() => _world.Dispose();

    /// <summary>
    /// "+" stands for a beginning contact and "-" for an ending one, each with the name of the
    /// other collider's object.
    /// </summary>
    sealed class Witness(List<string> log) : Component
    {
        protected internal override void OnTriggerEnter(Collider other) => log.Add("+" + other.Name);
        protected internal override void OnTriggerExit(Collider other) => log.Add("-" + other.Name);
    }

    /// <summary>
    /// The box is centred on "at": a size of 4 at height 5 spans 3 to 7. It is a trigger unless
    /// told otherwise, so whatever should carry or stop the controller must pass false.
    /// </summary>
    SceneObject Box(string name, Vector3 at, Vector3 size, bool trigger = true, Vector3 angles = default) =>
        _world.Add(new SceneObject(name) { LocalPosition = at, LocalAngles = angles, Components = [new BoxCollider { Size = size, IsTrigger = trigger }] });

    /// <summary>A runner as in the game: a controller, and below it the capsule that touches things.</summary>
    MotionController Runner(Vector3 at = default)
    {
        // The centre lies at half the height, which puts the object's position at the feet. Walls
        // stop the runner 1.8, its radius, before their face.
        var controller = new MotionController { Radius = 1.8f, Height = 12, Center = new(0, 6, 0), StepOffset = 2 };
        _world.Add(new SceneObject("runner")
        {
            LocalPosition = at,
            Components = [controller],
            Children =
            [
                new("capsule") { Components = [new CapsuleCollider { Radius = 2, Height = 8, Center = new(0, 6, 0), IsTrigger = true }, new Witness(_log)] },
            ],
        });
        return controller;
    }

    /// <summary>
    /// Empties the list as well, so a second call gives only newer contacts.
    /// </summary>
    string Logged()
    {
        string all = string.Join(" ", _log);
        _log.Clear();
        return all;
    }

    [Fact]
    public void Nothing_thin_is_jumped_over_and_meetings_come_in_their_order()
    {
        var runner = Runner();
        // Overlaps the capsule below it, yet the empty log shows that a runner's own colliders do
        // not report each other.
        runner.Object.Add(new CapsuleCollider { Radius = 3, Height = 12 });
        // Created out of order, so the expected order can only come from the way travelled.
        foreach (int z in new[] { 21, 10, 17 }) Box("wire" + z, new(0, 5, z), new(10, 10, 0.01f));
        Box("solid", new(0, 5, 25), new(10, 10, 0.01f), false);
        // Spans 4 to 8 sideways, while the capsule reaches only to 2: the swept path must not be
        // wider than the capsule.
        Box("beside", new(6, 5, 12), new(4, 10, 1));
        _world.Step(0.02f);
        Assert.Empty(Logged());
        runner.Transform.Position += new Vector3(0, 0, 44);                     // 440 units a second in the longest frame
        _world.Step(0.02f);
        Assert.Equal("+wire10 +wire17 +wire21 +solid", Logged());
        // What was touched in passing counts as touched for that step, so the partings follow in
        // the next one, without any move. Their order is left open by sorting.
        _world.Step(0.02f);
        Assert.Equal(["-solid", "-wire10", "-wire17", "-wire21"], Logged().Split(' ').Order());
    }

    [Fact]
    public void Who_is_put_elsewhere_touches_nothing_on_the_way()
    {
        var runner = Runner();
        Box("between", new(0, 5, 20), new(10, 10, 1));
        Box("there", new(0, 5, 40), new(10, 10, 1));
        Box("far", new(0, 5, 140), new(10, 10, 1));
        _world.Step(0.02f);
        runner.Transform.Position = new(0, 0, 40);
        // Comes after the position is set and before the step. Without it the step would sweep
        // from 0 to 40 and report "between" too.
        runner.Teleported();
        _world.Step(0.02f);
        Assert.Equal("+there", Logged());
        // "there" was still touched at the end of the last step, so its parting comes in this one,
        // ahead of the new contact.
        runner.Transform.Position = new(0, 0, 140);
        _world.Step(0.02f);
        Assert.Equal("-there +far", Logged());
    }

    [Fact]
    public void A_collider_that_is_switched_off_parts_without_a_word()
    {
        Runner();
        SceneObject off = Box("off", new(0, 5, 0), new(4)), hidden = Box("hidden", new(0, 5, 0), new(4)), gone = Box("gone", new(0, 5, 0), new(4)),
            moved = Box("moved", new(0, 5, 0), new(4));
        var menu = Box("menu", new(0, 5, 0), new(4));
        menu.Layer = Layers.Hud2D;                                              // for taps only
        // A box scaled to nothing has no contact, although it lies inside the capsule.
        Box("nothing", new(0, 5, 0), new(4)).LocalScale = Vector3.Zero;
        _world.Step(0.02f);
        Assert.Equal("+off +hidden +gone +moved", Logged());
        // Switching off, hiding and destroying end a contact without a message. Only the box that
        // really moves away reports one.
        off.Get<Collider>()!.Enabled = false;
        hidden.Active = false;
        gone.Destroy();
        moved.Position += new Vector3(30, 0, 0);
        _world.Step(0.02f);
        Assert.Equal("-moved", Logged());
        // A collider that is switched off still tells its bounds, and they follow its object at
        // once, with no step: 10 - 2 = 8.
        Assert.Equal(new Vector3(-2, 3, -2), off.Get<Collider>()!.Bounds.Min);
        off.Position = new(10, 5, 0);
        Assert.Equal(8, off.Get<Collider>()!.Bounds.Min.X);
    }

    [Fact]
    public void Rays_find_the_nearest_first()
    {
        var tilted = Box("tilted", new(0, 0, 0), new(10, 2, 10), false, new(30, 0, 0));
        Box("zone", new(0, 10, 0), new(4));
        _world.Add(new SceneObject("ball") { Tag = "Ground", LocalPosition = new(0, -20, 0), Components = [new CapsuleCollider { Radius = 2, Height = 4 }] });
        // The zone lies higher, from 8 to 12, but is a trigger, which a plain ray ignores. The
        // first hit is the tilted slab.
        Assert.True(Physics.Raycast(new(0, 50, 0), -Vector3.UnitY, 100, out var hit));
        Assert.Same(tilted, hit.Collider.Object);
        // The top face is 1 from the centre along its normal, so tilted by 30 degrees it is met 1
        // / cos 30, about 1.15, above the centre.
        Assert.Equal(50 - 1 / MathF.Cos(MathF.PI / 6), hit.Distance, 2);
        Assert.True(Vector3.Distance(tilted.Transform.Up, hit.Normal) < 0.01f);
        var hits = new List<RayHit>();
        Physics.RaycastAll(new(0, 50, 0), -Vector3.UnitY, 100, hits, triggersToo: true);
        Assert.Equal(["zone", "tilted", "ball"], hits.Select(h => h.Collider.Name));
        Assert.Equal("Ground", hits[2].Collider.Tag);
        Assert.Equal(-18, hits[2].Point.Y, 2);
        Assert.False(Physics.Raycast(new(0, 10, 0), Vector3.UnitX, 100, out _, ~0, true));      // begins inside
        // A length of 40 ends at height 10, well above the slab.
        Assert.False(Physics.Raycast(new(0, 50, 0), -Vector3.UnitY, 40, out _));
    }

    // ---- the motion controller

    /// <summary>Runs forward at 60 frames a second with gravity, and answers where it got to and how many frames it had no ground.</summary>
    (Vector3 At, int InAir) Run(MotionController runner, float speed, float seconds, float sideways = 0)
    {
        float fall = 0;
        int inAir = 0;
        for (int frame = 0; frame < seconds * 60; frame++)
        {
            // On the ground the fall restarts at one frame's gravity instead of 0, so that each
            // Move still presses down and can feel the ground. In the air it grows by 200 / 60 a
            // frame.
            fall = runner.IsGrounded ? -200 / 60f : fall - 200 / 60f;
            // Move takes a distance, not a speed, hence the division by 60.
            runner.Move(new Vector3(sideways, fall, speed) / 60);
            if (!runner.IsGrounded) inAir++;
            _world.Step(1 / 60f);
        }
        return (runner.Transform.Position, inAir);
    }

    [Theory]
    [InlineData(110, "flat", 0)]
    [InlineData(220, "flat", 0)]
    [InlineData(110, "ramp", 26)]
    [InlineData(220, "ramp", 26)]
    [InlineData(440, "ramp", 26)]
    [InlineData(110, "stairs", 18)]
    [InlineData(220, "kerb", 1)]
    public void It_runs_over_whatever_can_be_walked_without_losing_speed_or_ground(float speed, string way, float height)
    {
        Box("ground", new(0, -1, 500), new(60, 2, 1200), false);
        switch (way)
        {
            case "ramp":            // 30 long, up to the roof of a tram
                // The slope rises 26 over 30, about 41 degrees, and is about 39.7 long.
                float angle = MathF.Atan2(26, 30), long_ = MathF.Sqrt(26 * 26 + 30 * 30);
                var ramp = Box("ramp", new(0, 13, 65), new(16, 1, long_), false, new(-angle * 180 / MathF.PI, 0, 0));
                // The box was placed by its centre. Sinking it by half its thickness along its own
                // up lets the top face run from the ground at 50 to the roof at 80, where the tram
                // begins.
                ramp.Position -= ramp.Transform.Up * 0.5f;
                Box("tram", new(0, 13, 580), new(16, 26, 1000), false);
                break;
            case "stairs":
                // Each stair begins 3 further and is 1.5 higher, which is below the StepOffset of
                // 2. Twelve of them reach 18.
                for (int i = 0; i < 12; i++) Box("stair", new(0, 0.75f * (i + 1), 50 + 3 * i + 500), new(20, 1.5f * (i + 1), 1000), false);
                break;
            case "kerb":
                Box("kerb", new(0, 0.5f, 550), new(20, 1, 1000), false);
                break;
        }
        var runner = Runner(new(0, 0.1f, 0));
        var (at, inAir) = Run(runner, speed, 1);
        Assert.Equal(height, at.Y, 1f);
        Assert.Equal(speed, at.Z, 0.01f * speed);
        // The runner starts 0.1 above the ground, so one frame without it is allowed.
        Assert.True(inAir <= 1, $"{inAir} frames without ground");
    }

    [Fact]
    public void It_comes_down_a_slope_on_its_feet_and_falls_from_an_edge()
    {
        Box("ground", new(0, -1, 0), new(60, 2, 1000), false);
        var slope = Box("slope", new(0, 5, 25), new(20, 1, MathF.Sqrt(50 * 50 + 10 * 10)), false, new(MathF.Atan2(10, 50) * 180 / MathF.PI, 0, 0));
        slope.Position -= slope.Transform.Up * 0.5f;
        Box("roof", new(0, 5, -25), new(20, 10, 50), false);
        var runner = Runner(new(0, 10.1f, -20));
        // The tuple is evaluated from left to right, so the position is read after the run. 110
        // units lead from -20 past the foot of the slope at 50.
        Assert.Equal((0, 0), (Run(runner, 110, 1).InAir, (int)runner.Transform.Position.Y));
        runner.Transform.Position = new(0, 10.1f, -20);
        // Finds the roof again after the position was set by hand, so the next run begins with
        // ground.
        runner.Move(new(0, -1, 0));
        Assert.True(runner.IsGrounded);
        Assert.True(Run(runner, 0, 0.5f, 60).InAir > 5);
        Assert.Equal(0, runner.Transform.Position.Y, 0.1f);
    }

    [Fact]
    public void It_lands_cleanly_slides_along_walls_and_feels_the_ground_in_small_moves()
    {
        Box("roof", new(0, 25, 0), new(16, 2, 400), false);
        Box("wall", new(9, 30, 0), new(2, 20, 400), false, new(0, 0, 0));
        Box("front", new(0, 30, 150), new(20, 20, 1), false);
        var runner = Runner(new(0, 60, 0));
        runner.Move(new(0, -4, 0));
        Assert.False(runner.IsGrounded);
        // A long fall lands on the roof's top at 26 and still keeps its 3.7 forward, the first of
        // the 31 counted below.
        runner.Move(new(0, -100, 3.7f));
        Assert.True(runner.IsGrounded);
        Assert.Equal(26, runner.Transform.Position.Y, 0.05f);
        for (int i = 0; i < 30; i++)
        {
            // Pushes into the wall at 8 all the time. Only the sideways part may be lost.
            runner.Move(new(1, -0.05f, 3.7f));
            Assert.True(runner.IsGrounded);
        }
        Assert.Equal(8 - 1.8f, runner.Transform.Position.X, 0.05f);
        Assert.Equal(31 * 3.7f, runner.Transform.Position.Z, 0.2f);
        // Unhindered, this would lead to about 226. The front, with its face at 149.5, holds the
        // runner at 147.7.
        for (int i = 0; i < 30; i++) runner.Move(new(0, -0.05f, 3.7f));
        Assert.Equal(149.5f - 1.8f, runner.Transform.Position.Z, 0.05f);
        runner.Move(new(0, 2, 0));
        Assert.False(runner.IsGrounded);
    }

    /// <summary>
    /// The ground's top is at 0, so the runner starts 1 or 3 inside it, the latter deeper than a
    /// step, and must come out on top.
    /// </summary>
    [Theory]
    [InlineData(-1)]
    [InlineData(-3)]
    public void It_never_falls_out_of_the_world(float depth)
    {
        Box("ground", new(0, -10, 0), new(60, 20, 1000), false);
        Assert.Equal(0, Run(Runner(new(0, depth, 0)), 110, 0.5f).At.Y, 0.1f);
    }

    [Fact]
    public void It_slides_off_what_is_too_steep()
    {
        Box("ground", new(0, -1, 0), new(100, 2, 100), false);
        // At 60 degrees this is too steep to stand on, whereas the ramp of about 41 degrees is
        // walked.
        Box("cliff", new(0, 0, 20), new(20, 1, 60), false, new(-60, 0, 0));
        var runner = Runner(new(0, 30, 20));
        Assert.Equal(0, Run(runner, 0, 2).At.Y, 0.1f);
        Assert.Equal(0, Run(runner, 60, 1).At.Y, 0.1f);                         // and does not climb it
    }

    [Fact]
    public void It_rolls_under_a_bar_and_grows_again()
    {
        Box("ground", new(0, -1, 0), new(60, 2, 400), false);
        Box("bar", new(0, 9, 30), new(20, 6, 1), false);
        var runner = Runner(new(0, 0.1f, 0));
        Run(runner, 110, 0.4f);
        // The bar hangs from 6 to 12 and stops a runner 12 high at its face, though 0.4 s would
        // have carried it to 44.
        Assert.Equal(29.5f - 1.8f, runner.Transform.Position.Z, 0.05f);
        (runner.Height, runner.Center) = (4, new(0, 2, 0));
        // With height 4 and centre 2 the feet stay where they were and the head passes below 6.
        // 0.2 s add 22 to 27.7.
        var (at, inAir) = Run(runner, 110, 0.2f);
        Assert.True(at.Z > 45 && inAir == 0, $"{at} {inAir}");
        // The runner grows while 2 above the ground. Its centre rises with its height, so the feet
        // keep their place and the way down ends at 0.
        runner.Move(new(0, 2, 0));
        (runner.Height, runner.Center) = (12, new(0, 6, 0));
        runner.Move(new(0, -2, 0));
        Assert.True(runner.IsGrounded);
        Assert.Equal(0, runner.Transform.Position.Y, 0.05f);
    }
}
