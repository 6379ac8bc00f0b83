namespace LarderLane;

/// <summary>What stands in the way, and what leads over it.</summary>
partial class Stretch
{
    const float Width = 17, Carriage = 60, Roof = 29, RampLength = 38, JumpReach = 24, Margin = 8;

    /// <summary>To be jumped over.</summary>
    public Stretch JumpBarrier(Lane lane, float z) => Solid("blocker_jump", kit.JumpBarrier, lane, z, 0, 10, 10, Tags.HitBarrier, Tags.JumpBarrier);

    /// <summary>To be rolled under; nobody jumps as high as its sign.</summary>
    public Stretch RollBar(Lane lane, float z)
    {
        Solid("blocker_roll", kit.RollBar, lane, z, 8, 36, 10, Tags.HitBarrier, Tags.RollBarrier);
        _scripts.Add(_root.Children[^2].Add(new SeeThrough()));
        return this;
    }

    /// <summary>Makes the runner stumble; jumping is better.</summary>
    public Stretch Block(Lane lane, float z) => Solid("blocker_standard", kit.Block, lane, z, 0, 7, 10, Tags.HitBarrier, Tags.JumpBarrier);

    /// <summary>Two boxes that take a good jump.</summary>
    public Stretch Boxes(Lane lane, float z)
    {
        var boxes = Obstacle("powerbox", lane, z, 0, 15, 11, Tags.HitBarrier);
        foreach (float side in (ReadOnlySpan<float>)[-4.2f, 4.2f]) kit.Show(kit.Boxes, new(side, 0, 5.5f)).SetParent(boxes, false);
        return Add(boxes).Passing(Tags.JumpHighBarrier, lane, z, 11);
    }

    /// <summary>A bush makes stumble who runs through it.</summary>
    public Stretch Bush(Lane lane, float z)
    {
        var bush = kit.Show(kit.Bush, At(lane, z));
        bush.Name = "bush";
        bush.Layer = Layers.Obstacle;
        bush.Add(new FlagObject());
        bush.Add(Switched(new BoxCollider { Center = new(0, 4.5f, 5), Size = new(Width, 9, 8), IsTrigger = true }));
        return Add(bush);
    }

    /// <summary>A car can be jumped onto and over.</summary>
    public Stretch Car(Lane lane, float z) => Solid("car", kit.Car, lane, z, 0, 17, 25, Tags.HitSmallCar, Tags.JumpHighBarrier);

    /// <summary>A parked tram. Its roof carries whoever gets there.</summary>
    public Stretch Train(Lane lane, float z, int carriages = 1)
    {
        var train = Obstacle("train", lane, z, 0, Roof, Carriage * carriages, Tags.HitTrain);
        AddCarriages(train, carriages);
        return Add(train).Passing(Tags.JumpTrain, lane, z, Carriage * carriages);
    }

    /// <summary>A ramp with a tram behind it: the way up.</summary>
    public Stretch Ramp(Lane lane, float z, int carriages = 1)
    {
        var ramp = kit.Show(kit.Ramp, At(lane, z));
        float slope = MathF.Sqrt(RampLength * RampLength + Roof * Roof);
        new SceneObject("Slope")
        {
            Tag = Tags.Ground, LocalAngles = new(-MathF.Atan2(Roof, RampLength) * Maths.Degrees, 0, 0),
            Components = [new BoxCollider { Center = new(0, -1, slope / 2), Size = new(Width, 2, slope) }],
        }.SetParent(ramp, false);
        // who comes from the side bumps into its body, which stays clear of everybody on the slope
        foreach (var (from, height) in (ReadOnlySpan<(float, float)>)[(13, 7), (25, 15)])
            new SceneObject("side")
            {
                Tag = Tags.HitTrain, Layer = Layers.Obstacle,
                Components = [Switched(new BoxCollider
                {
                    Center = new(0, height / 2, (from + RampLength) / 2), Size = new(Width, height, RampLength - from)
                })]
            }.SetParent(ramp, false);
        ramp.Add(new FlagObject());
        return Add(ramp).Train(lane, z + RampLength, carriages);
    }

    /// <summary>A tram that comes towards the runner and meets him at z. "speed" is a share of his own.</summary>
    public Stretch MovingTrain(Lane lane, float z, int carriages = 2, float speed = 0.6f) =>
        Add(Moving(lane, z, carriages, new() { speed = speed, trainCount = carriages }));

    /// <summary>A tram that comes, brakes and waits with its front at z when the runner is near.</summary>
    public Stretch StoppingTrain(Lane lane, float z, int carriages = 2, int distance = 120) =>
        Add(Moving(lane, z, carriages,
            new() { speed = 0.6f, trainCount = carriages, willStop = true, distanceWhenStop = distance, type = LarderLane.MovingTrain.Type.Across }));

    SceneObject Moving(Lane lane, float z, int carriages, MovingTrain train)
    {
        var set = new SceneObject("Carriages") { Children = [MakeHeadLight()] };
        AddCarriages(set, carriages);
        var anchor = Obstacle("train", lane, z, 0, Roof, Carriage * carriages, Tags.HitMovingTrain, false);
        new SceneObject("Body") { Children = [set] }.SetParent(anchor, false);
        anchor.Add(new TrackObject());
        anchor.Add(train);
        anchor.Add(new AudioSource { Clip = Resources.Load<AudioClip>("Sounds/train_pass"), SpatialBlend = 0.5f });
        return anchor;
    }

    /// <summary>Glow round the lamps tells from afar that this tram moves.</summary>
    static SceneObject MakeHeadLight()
    {
        var glow = Glow(new(0, 6, -1.5f), new(0.75f, 1, 0.4f));
        foreach (float side in (ReadOnlySpan<float>)[-5.5f, 5.5f]) Glow(new(side / 0.75f, 0.6f, 0), new(0.45f, 1, 0.85f), 0).SetParent(glow, false);
        return glow;

        static SceneObject Glow(Vector3 at, Vector3 size, float pitch = -90) => new("Head Light")
        {
            LocalPosition = at, LocalAngles = new(pitch, 0, 0), LocalScale = size,
            Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/Forest/light_pool"), CastsShadow = false, Tint = new(4, 4, 4) }],
        };
    }

    void AddCarriages(SceneObject train, int carriages)
    {
        string tram = kit.Trams[_tram++ % kit.Trams.Length];
        for (int i = 0; i < carriages; i++)
        {
            var carriage = kit.Show(i == 0 ? tram : tram + "_middle", new(0, 0, Carriage * i));
            _scripts.Add(carriage.Add(new SeeThrough { length = Carriage * (carriages - i), ownLaneOnly = true }));
            carriage.SetParent(train, false);
        }
    }

    Stretch Solid(string name, string model, Lane lane, float z, float from, float to, float depth, string tag, string passing)
    {
        var obstacle = Obstacle(name, lane, z, from, to, depth, tag);
        obstacle.Add(new MeshRenderer { Model = kit.Model(model) });
        return Add(obstacle).Passing(passing, lane, z, depth);
    }

    SceneObject Obstacle(string name, Lane lane, float z, float from, float to, float depth, string tag, bool switched = true)
    {
        var box = new BoxCollider { Center = new(0, (from + to) / 2, depth / 2), Size = new(Width, to - from, depth) };
        if (switched) Switched(box);
        return new(name) { Tag = tag, Layer = Layers.Obstacle, LocalPosition = At(lane, z), Components = [new FlagObject(), box] };
    }

    /// <summary>Notices who gets past.</summary>
    Stretch Passing(string tag, Lane lane, float z, float depth) => Add(new("Passing")
    {
        Tag = tag, LocalPosition = At(lane, z - Margin),
        Components = [Switched(new BoxCollider
        {
            Center = new(0, JumpReach, depth / 2 + Margin), Size = new(Width, 2 * JumpReach, depth + 2 * Margin), IsTrigger = true
        })],
    });
}
