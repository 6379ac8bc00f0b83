namespace LarderLane;

/// <summary>What comes along the lanes by itself.</summary>
partial class Stretch
{
    /// <summary>How far behind its meeting place an animal waits; its lane is free so far.</summary>
    const float WaitingPlace = 130;

    /// <summary>It warns as soon as it starts.</summary>
    const float HeardFrom = 900;

    /// <summary>Waits in the lane until the runner is near, then runs at him and meets him at z. "speed" is a share of his own.</summary>
    public Stretch Animal(string model, Lane lane, float z, float height, float speed = 0.45f, string? call = null)
    {
        var shape = kit.Model(model);
        var player = new ClipPlayer { Clips = shape?.Clips ?? [], PlaysDefault = false };
        var body = new SceneObject("Body") { LocalPosition = new(0, 0, WaitingPlace), Components = [player, new SkinnedRenderer { Model = shape }] };
        var legs = StandStill(body);
        if (call != null) body.Add(Sounds.Placed(call, false, HeardFrom));
        float depth = (shape?.Bounds.Max.Z ?? 0) / (1 + speed);             // both move: the runner is past it sooner
        var anchor = Obstacle("animal", 0, height, depth, Tags.HitMovingSmallCar, false).Holding(body, Passing(Tags.JumpHighBarrier, depth));
        return Lay(lane, z, anchor.With(new TrackObject(), new MovingAnimal { speed = speed, anim = player, runClip = "run", animationActivator = legs }));
    }

    /// <summary>Whoever is stopped by the runner's crash does not run on the spot.</summary>
    internal static AnimationActivator StandStill(SceneObject creature)
    {
        var legs = new AnimationActivator { deactive = true };
        creature.With(new TrackObject(), legs);
        return legs;
    }

    /// <summary>Rolls towards the runner, too big to be jumped over.</summary>
    public Stretch Boulder(Lane lane, float z)
    {
        const float radius = 9, speed = 0.5f;
        var ball = kit.Show(kit.Boulder, new(0, radius, radius), size: kit.Model(kit.Boulder) is { Bounds.Max.Y: var size } ? radius / size : 1);
        ball.Add(Scripted(new Rolling { radius = radius }));
        var anchor = Obstacle("boulder", 0, 2.5f * radius, 2 * radius, Tags.HitMovingSmallCar, false)
            .Holding(new SceneObject("Body") { Components = [Sounds.Placed("boulder_roll", true)], Children = [ball] });
        return Lay(lane, z, anchor.With(new TrackObject(), new MovingTrain { speed = speed, trainCount = 1, halfLengthOfEachSection = (int)radius }));
    }
}
