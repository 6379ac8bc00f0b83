/*
 * Lists workloads for the engine, as pairs of a name and a function that fills a given world and
 * returns the work to do before a frame. The set-up runs once per call, and the returned action
 * keeps its state, such as falling speed or frame number, in captured variables, so a second call
 * starts afresh. RunThrough builds on AddBoxes, while Dance needs only its character model.
 */
namespace LarderLane.Bench;

/// <summary>What is measured: each case fills a world and says what happens before every frame.</summary>
static class Cases
{
    public static readonly (string Name, Func<World, Action> Prepare)[] All =
    [
        ("nothing", _ => () => { }),
        ("a street of 1000 colliders, nobody there", world => { AddBoxes(world); return () => { }; }),
        ("a runner with five colliders on it, and a ray", RunThrough),
        ("twelve characters cross-fading, bones read", Dance),
    ];

    static void AddBoxes(World world)
    {
        var street = new SceneObject("street") { Components = [new BoxCollider { Center = new(0, -1, 1000), Size = new(60, 2, 4000) }] };
        for (int i = 0; i < 1000; i++)
            new SceneObject("box")
            {
                // Three lanes at x = -20, 0 and 20, with a box every 2 units: box 10 gets (0, 3,
                // 20), box 11 gets (20, 43, 22).
                LocalPosition = new(20 * (i % 3 - 1), i % 5 == 0 ? 3 : 43, 2 * i),
                Components = [new BoxCollider { Size = new(14, 6, 3), IsTrigger = i % 2 == 0 }],
            }.SetParent(street, false);
        world.Add(street);
    }

    static Action RunThrough(World world)
    {
        AddBoxes(world);
        var controller = new MotionController { Center = new(0, 6, 0), Height = 12, Radius = 1.8f, StepOffset = 5 };
        var runner = new SceneObject("runner") { Components = [controller] };
        foreach (int radius in new[] { 2, 2, 10, 30 })
            new SceneObject("zone")
            {
                Components = [new CapsuleCollider { Center = new(0, 7, 0), Height = 10, Radius = radius, IsTrigger = true }],
            }.SetParent(runner, false);
        world.Add(runner);
        float fall = 0;
        return () =>
        {
            // Grounding is that of the last Move: on the ground a steady -3 presses the runner
            // down, in the air the speed grows by 3 a frame.
            fall = controller.IsGrounded ? -3 : fall - 3;
            if (runner.Position.Z > 1900)
            {
                runner.Position = default;
                controller.Teleported();
            }
            controller.Move(new Vector3(0, fall, 220) / 60);
            Physics.Raycast(runner.Position, -Vector3.UnitY, 100, out _);
        };
    }

    static Action Dance(World world)
    {
        var model = Resources.Load<Model>("Models/Characters/quillo")!;
        var bones = new List<Transform>();
        var players = new ClipPlayer[12];
        for (int i = 0; i < players.Length; i++)
        {
            players[i] = new() { Clips = model.Clips };
            var body = world.Add(new SceneObject("dancer") { Components = [new SkinnedRenderer { Model = model }, players[i]] });
            bones.AddRange(model.Nodes.Select(n => body.FindDeep(n.Name)!.Transform));
            players[i].Play("Run1");
        }
        int frame = 0;
        return () =>
        {
            // frame is already one higher in the body, which the division absorbs: call 0 gives 1
            // / 15 = 0 and Run1, call 15 gives 16 / 15 = 1 and jump.
            if (frame++ % 15 == 0)
                foreach (var player in players) player.CrossFade(frame / 15 % 2 == 0 ? "Run1" : "jump", 0.25f);
            foreach (var bone in bones) _ = bone.Matrix;
        };
    }
}
