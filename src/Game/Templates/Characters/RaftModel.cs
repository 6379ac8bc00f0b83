namespace LarderLane;

/// <summary>The raft that carries the runner. Its sail swells in the wind, and water sprays from under its sides.</summary>
static class RaftModel
{
    public static SceneObject Make(ClipPlayer runner)
    {
        var player = new ClipPlayer
        {
            DefaultClip = new Clip("raft_drift", 1.6f, WrapMode.Loop).Turn("sail", (0, new(-3, 0, 0)), (0.8f, new(4, 0, 0)), (1.6f, new(-3, 0, 0))),
        };
        var raft = new SceneObject("Raft")
        {
            Components = [new SkinnedRenderer { Model = Resources.Load<Model>("Models/Props/raft") }, player,
                new RaftRendering { own = ClipLists.OfRaft(runner, player) }],
            Children = [new("sail") { LocalPosition = new(0, 3.2f, 6.2f) }, Spray(-1), Spray(1)],
        };
        raft.SetLayer(Layers.Character);
        return raft;
    }

    static SceneObject Spray(int side)
    {
        var spray = Particles.Splash();
        (spray.Loops, spray.Emission, spray.Burst, spray.Size, spray.Speed) = (true, 24, 0, (0.5f, 1.3f), (7, 13));
        return new("Spray") { LocalPosition = new(side * 4.5f, 0.5f, 5), LocalAngles = new(-50, side * 60, 0), Components = [spray] };
    }
}
