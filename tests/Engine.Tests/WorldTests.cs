/*
 * Drives a World by hand, frame by frame, and checks the order of callbacks, routines, cloning,
 * transforms, statics and sliced work. Speaker writes the callbacks it gets into a list; Logged
 * joins that list and empties it, so a test sees just what was logged since the last call. A
 * Speaker given a list of its own stays out of the log and serves as host for routines.
 */
namespace LarderLane.Tests;

public sealed class WorldTests : IDisposable
{
    readonly World _world = new();
    readonly List<string> _log = [];

    public WorldTests() => Log.Silent.Value = true;
    public void Dispose() => _world.Dispose();

    sealed class Speaker(List<string> log, string name, int order = 0) : Component
    {
        protected internal override int Order => order;
        protected internal override void Awake() => log.Add(name + " awake");
        protected internal override void OnEnable() => log.Add(name + " on");
        protected internal override void Start() => log.Add(name + " start");
        protected internal override void Update() => log.Add(name + " update");
        protected internal override void LateUpdate() => log.Add(name + " late");
        protected internal override void OnDisable() => log.Add(name + " off");
        protected internal override void OnDestroy() => log.Add(name + " end");
        /// <summary>
        /// Logs before it yields, so StartRoutine, which runs up to the first yield, has already
        /// logged word0.
        /// </summary>
        public IEnumerator Count(string word, object? wait = null)
        {
            for (int i = 0; i < 3; i++)
            {
                log.Add($"{word}{i}");
                yield return wait;
            }
        }
    }

    string Logged()
    {
        string all = string.Join(", ", _log);
        _log.Clear();
        return all;
    }

    [Fact]
    public void Life_runs_in_order()
    {
        // Order decides before the tree does: b has 0 and a has 5, so the child wakes, starts and
        // updates before its parent. OnDestroy comes the other way round, parent first.
        var parent = new SceneObject("parent")
        {
            Components = [new Speaker(_log, "a", 5)], Children = [new SceneObject("child") { Components = [new Speaker(_log, "b")] }]
        };
        Assert.Empty(_log);
        _world.Add(parent);
        Assert.Equal("b awake, b on, a awake, a on", Logged());
        _world.Step(0.02f);
        Assert.Equal("b start, a start, b update, a update, b late, a late", Logged());
        parent.Get<Speaker>()!.Enabled = false;
        _world.Step(0.02f);
        Assert.Equal("a off, b update, b late", Logged());
        // a is already disabled and gets no second OnDisable. Destroy works at once, without a
        // Step, and a second call adds nothing.
        parent.Active = false;
        parent.Destroy();
        parent.Destroy();
        Assert.Equal("b off, a end, b end", Logged());
        Assert.Null(_world.Find<Speaker>(true));
    }

    [Fact]
    public void Routines_outlive_their_component_but_not_their_object()
    {
        var speaker = new Speaker([], "x");
        var host = _world.Add(new SceneObject("host") { Components = [speaker] });
        var inner = new Speaker(_log, "y");
        inner.Object = host;
        var routine = speaker.StartRoutine(inner.Count("n"));
        Assert.Equal("n0", Logged());
        speaker.Enabled = false;
        _world.Step(0.02f);
        Assert.Equal("n1", Logged());
        // Deactivating the object ends the routine for good: n2 was still to come, yet it counts
        // as finished.
        host.Active = false;
        _world.Step(0.02f);
        Assert.Empty(_log);
        Assert.True(routine.IsFinished);
    }

    [Fact]
    public void Waits_follow_their_clock()
    {
        var speaker = new Speaker([], "x");
        _world.Add(new SceneObject { Components = [speaker] });
        speaker.StartRoutine(new Speaker(_log, "").Count("game", Wait.Seconds(0.5f)));
        speaker.StartRoutine("real", new Speaker(_log, "").Count("real", Wait.RealSeconds(0.5f)));
        Logged();
        // With the scale at 0 just the real clock moves, so 0.6 seconds complete the real wait of
        // 0.5 and leave the game wait untouched. Back at 1, the next 0.6 seconds release game1;
        // game2 would need more time.
        Time.Scale = 0;
        _world.Run(0.6f);
        Assert.Equal("real1", Logged());
        speaker.StopRoutine("real");
        Time.Scale = 1;
        _world.Run(0.6f);
        Assert.Equal("game1", Logged());
    }

    [Fact]
    public void What_a_routine_has_made_is_ready_for_the_one_that_waits()
    {
        var speaker = new Speaker([], "x");
        _world.Add(new SceneObject { Components = [speaker] });
        speaker.StartRoutine(Wait());
        _world.Run(0.1f);
        // Start has to run before the waiting routine goes on, though the object was made by
        // another routine in the middle of a run. The check covers only the beginning because
        // updates follow within the 0.1 seconds.
        Assert.StartsWith("made awake, made on, made start, waited", Logged());

        IEnumerator Make()
        {
            yield return null;
            _world.Add(new SceneObject { Components = [new Speaker(_log, "made")] });
        }
        IEnumerator Wait()
        {
            yield return speaker.StartRoutine(Make());
            _log.Add("waited");
        }
    }

    [Fact]
    public void One_failing_callback_does_not_stop_the_others()
    {
        var faults = new List<Exception>();
        // Hooked up before Add, since Awake fails during it. One step then brings the faults to
        // two, so a failed Awake does not keep Update from being called.
        _world.UnhandledException += faults.Add;
        _world.Add(new SceneObject { Components = [new Failing(), new Speaker(_log, "b")] });
        _world.Step(0.02f);
        Assert.Equal("b awake, b on, b start, b update, b late", Logged());
        Assert.Equal(2, faults.Count);
    }

    sealed class Failing : Component
    {
        protected internal override void Awake() => throw new InvalidOperationException("one");
        protected internal override void Update() => throw new InvalidOperationException("two");
    }

    sealed class Pointer : Component
    {
        public SceneObject? Inside, Outside;
        public List<int> Numbers = [];
        public HashSet<SceneObject> Known = [];
        public Action? Pressed;
        public int Count;
        public void Press() => Count++;
    }

    [Fact]
    public void Clones_point_into_themselves()
    {
        var outside = new SceneObject("outside");
        var pointer = new Pointer { Outside = outside, Numbers = [1, 2] };
        // Bound to the original; the copy's delegate must call the copy, which the counts 0 and 1
        // show at the end.
        pointer.Pressed = pointer.Press;
        var original = new SceneObject("thing") { LocalPosition = new(1, 2, 3), Components = [pointer], Children = [new SceneObject("part")] };
        pointer.Inside = original.Find("part");
        pointer.Known.UnionWith([pointer.Inside!, outside]);
        var copy = _world.Instantiate(original).Get<Pointer>()!;
        copy.Numbers.Add(3);
        copy.Pressed!();
        Assert.Equal("thing(Clone)", copy.Name);
        Assert.Equal(new Vector3(1, 2, 3), copy.Transform.Position);
        Assert.Same(copy.Object.Find("part"), copy.Inside);
        Assert.Same(outside, copy.Outside);
        Assert.True(copy.Known.SetEquals([copy.Inside!, outside]));
        Assert.Equal((2, 0, 1), (pointer.Numbers.Count, pointer.Count, copy.Count));
    }

    [Fact]
    public void World_places_survive_a_change_of_parent()
    {
        var parent = _world.Add(new SceneObject { LocalPosition = new(10, 0, 0), LocalAngles = new(0, 90, 0), LocalScale = new(2, 2, 2) });
        var child = _world.Add(new SceneObject { LocalPosition = new(0, 0, 6) });
        // The offset from the parent is (-10, 0, 6). Turned back by 90 degrees it is (-6, 0, -10),
        // and divided by the scale of 2 it gives (-3, 0, -5).
        child.SetParent(parent);
        Assert.True(Vector3.Distance(child.Position, new(0, 0, 6)) < 1e-4f);
        Assert.True(Vector3.Distance(child.LocalPosition, new(-3, 0, -5)) < 1e-4f, child.LocalPosition.ToString());
        parent.LocalPosition += new Vector3(0, 5, 0);
        Assert.Equal(5, child.Position.Y, 4);
        // A scale of zero cannot be divided out, so placing the child in the world must not end in
        // NaN.
        parent.LocalScale = Vector3.Zero;
        child.Position = new(1, 1, 1);
        Assert.False(float.IsNaN(child.Position.X));
    }

    static readonly Scoped<int> counter = new(7);
    static int plain = 5;
    static List<int> Made => field ??= [1];

    [Fact]
    public void A_new_world_starts_afresh()
    {
        _world.Dispose();
        // Content names the assembly whose plain statics are put back along with Scoped values;
        // the list behind Made is dropped, so the next read builds [1] again.
        var options = new WorldOptions { Content = typeof(WorldTests).Assembly };
        using (new World(options))
        {
            counter.Value++;
            plain++;
            Made.Add(2);
            Assert.Equal((8, 6, 2), (counter.Value, plain, Made.Count));
        }
        using var next = new World(options);
        Assert.Equal((7, 5, 1), (counter.Value, plain, Made.Count));
    }

    [Fact]
    public void SlicedWorkRestsWheneverItsTimeIsUp()
    {
        int made = 0;
        var work = new SlicedWork(() =>
        {
            for (; made < 3; made++) _ = new SceneObject();
            throw new InvalidDataException();
        });
        // Work rests inside the SceneObject constructor, the only thing the loop calls. The first
        // Go stops in object one, the second finishes it and stops in object two, so made is 1.
        work.Go(0);
        work.Go(0);
        Assert.Equal((1, false), (made, work.IsDone));
        // An exception in the work comes out of Go, and the work then counts as done.
        Assert.Throws<InvalidDataException>(() => work.Go(double.PositiveInfinity));
        Assert.Equal((3, true), (made, work.IsDone));

        var endless = new SlicedWork(static () => { while (true) _ = new SceneObject(); });
        endless.Go(1);
        endless.GiveUp();
        Assert.True(endless.IsDone);

        // a program that is killed tells nobody, and still no thread may hold on to its world
        var forgotten = new SlicedWork(static () => { while (true) _ = new SceneObject(); });
        forgotten.Go(1);
        _world.Dispose();
        Assert.True(forgotten.IsDone);
    }
}
