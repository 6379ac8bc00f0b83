namespace LarderLane;

/// <summary>What stands in the way, and what leads over it.</summary>
partial class Stretch
{
    internal const float Width = 17;
    const float Carriage = 60, Roof = 29, RampLength = 38, JumpReach = 24, Margin = 8, BeforeRoofsEnd = 14;

    /// <summary>To be jumped over.</summary>
    public Stretch JumpBarrier(Lane lane, float z) => Bar(lane, z, false);

    /// <summary>To be rolled under; nobody jumps as high as its sign.</summary>
    public Stretch RollBar(Lane lane, float z) => Bar(lane, z, true);

    Stretch Bar(Lane lane, float z, bool isRoll)
    {
        var bar = MakeBar(isRoll);
        bar.LocalPosition = At(lane, z);
        if (z >= Trench.To) _bars.Add((bar, isRoll, false));       // nobody jumps in an underpass, or just before it
        return Lay(bar);
    }

    SceneObject MakeBar(bool isRoll)
    {
        if (!isRoll) return Solid("blocker_jump", kit.JumpBarrier, 0, 10, 10, Tags.HitBarrier, Tags.JumpBarrier);
        var bar = Solid("blocker_roll", kit.RollBar, 8, 36, 10, Tags.HitBarrier, Tags.RollBarrier);
        _scripts.Add(bar.Add(new SeeThrough()));
        return bar;
    }

    /// <summary>Makes the runner stumble; jumping is better.</summary>
    public Stretch Block(Lane lane, float z) => Lay(lane, z, Solid("blocker_standard", kit.Block, 0, 7, 10, Tags.HitBarrier, Tags.JumpBarrier));

    /// <summary>Two boxes that take a good jump.</summary>
    public Stretch Boxes(Lane lane, float z)
    {
        var boxes = Obstacle("powerbox", 0, 15, 11, Tags.HitBarrier).Holding(Passing(Tags.JumpHighBarrier, 11));
        foreach (float side in (ReadOnlySpan<float>)[-4.2f, 4.2f]) kit.Show(kit.Boxes, new(side, 0, 5.5f)).SetParent(boxes, false);
        return Lay(lane, z, boxes);
    }

    /// <summary>A bush makes stumble who runs through it.</summary>
    public Stretch Bush(Lane lane, float z)
    {
        var bush = kit.Show(kit.Bush, At(lane, z));
        bush.Name = "bush";
        bush.Layer = Layers.Obstacle;
        bush.Add(new FlagObject());
        bush.Add(Switched(new BoxCollider { Center = new(0, 4.5f, 5), Size = new(Width, 9, 8), IsTrigger = true }));
        return Lay(bush);
    }

    /// <summary>A car can be jumped onto and over.</summary>
    public Stretch Car(Lane lane, float z) => Lay(lane, z, Solid("car", kit.Car, 0, 17, 25, Tags.HitSmallCar, Tags.JumpHighBarrier));

    /// <summary>Too tall to be jumped over. The model's origin is in its middle.</summary>
    internal Stretch Tall(string model, Lane lane, float z, float height, float depth = 10, float size = 1, Action<SceneObject>? more = null)
    {
        var figure = new SceneObject("Figure") { LocalPosition = new(0, 0, depth / 2), Children = [kit.Show(model, default, size: size)] };
        more?.Invoke(figure);
        return Lay(lane, z, Obstacle("figure", 0, height, depth, Tags.HitBarrier).Holding(figure));
    }

    /// <summary>A parked tram. Its roof carries whoever gets there.</summary>
    public Stretch Train(Lane lane, float z, int carriages = 1)
    {
        var train = Obstacle("train", 0, Roof, Carriage * carriages, Tags.HitTrain).Holding(Passing(Tags.JumpTrain, Carriage * carriages));
        AddCarriages(train, carriages);
        _carriers.Add((train, Carriage * carriages));
        return Lay(lane, z, train);
    }

    /// <summary>A ramp with a tram behind it: the way up. At the end of a long one may lie a bag of cards.</summary>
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
        _carriers.Add((ramp, RampLength));
        Lay(ramp).Train(lane, z + RampLength, carriages);
        return carriages < 2 || _isExact ? this : Cards(lane, z + RampLength + carriages * Carriage - BeforeRoofsEnd, Roof);
    }

    /// <summary>A tram that comes towards the runner and meets him at z. "speed" is a share of his own.</summary>
    public Stretch MovingTrain(Lane lane, float z, int carriages = 2, float speed = 0.6f) =>
        Lay(lane, z, Moving(carriages, new() { speed = speed, trainCount = carriages }));

    /// <summary>A tram that comes, brakes and waits with its front at z when the runner is near.</summary>
    public Stretch StoppingTrain(Lane lane, float z, int carriages = 2, int distance = 120) =>
        Lay(lane, z, Moving(carriages,
            new() { speed = 0.6f, trainCount = carriages, willStop = true, distanceWhenStop = distance, type = LarderLane.MovingTrain.Type.Across }));

    SceneObject Moving(int carriages, MovingTrain train)
    {
        var set = new SceneObject("Carriages") { Children = [MakeHeadLight()] };
        AddCarriages(set, carriages);
        var anchor = Obstacle("train", 0, Roof, Carriage * carriages, Tags.HitMovingTrain, false);
        new SceneObject("Body") { Components = [Sounds.Placed("train_pass", true)], Children = [set] }.SetParent(anchor, false);
        anchor.Add(new TrackObject());
        anchor.Add(train);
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

    SceneObject Solid(string name, string model, float from, float to, float depth, string tag, string passing) =>
        Obstacle(name, from, to, depth, tag).With(new MeshRenderer { Model = kit.Model(model) }).Holding(Passing(passing, depth));

    internal SceneObject Obstacle(string name, float from, float to, float depth, string tag, bool switched = true)
    {
        var box = new BoxCollider { Center = new(0, (from + to) / 2, depth / 2), Size = new(Width, to - from, depth) };
        if (switched) Switched(box);
        return new(name) { Tag = tag, Layer = Layers.Obstacle, Components = [new FlagObject(), box] };
    }

    /// <summary>Notices who gets past.</summary>
    SceneObject Passing(string tag, float depth) => new("Passing")
    {
        Tag = tag,
        Components = [Switched(new BoxCollider
        {
            Center = new(0, JumpReach, depth / 2), Size = new(Width, 2 * JumpReach, depth + 2 * Margin), IsTrigger = true
        })],
    };
}
