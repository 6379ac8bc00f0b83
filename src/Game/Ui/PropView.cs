namespace LarderLane;

/// <summary>
/// A solid thing in a screen: it stands behind whatever follows it in the tree and before whatever comes earlier. Its scene is a place
/// of its own, far below the world, where more can be put on <see cref="Stand"/>.
/// </summary>
public sealed class PropView : Component
{
    const float Depth = -6000, Spacing = 600, FieldOfView = 24, SecondsOfFarewell = 0.2f;

    static int _scenes;

    static readonly Look light = new()
    {
        Sun = new(-0.5f, 0.9f, -0.8f), SunColor = new(0.72f, 0.62f, 0.46f), HazeNear = 4000, HazeFar = 8000, Rim = 0.6f, Shine = 0.16f,
    };

    string _model = "";

    /// <summary>Everything that is seen; its origin lies on the ground. Made when it is first asked for, which a template must not do.</summary>
    public SceneObject Stand => field ??= MakeScene();

    public Camera Eye
    {
        get
        {
            _ = Stand;
            return field!;
        }
        private set;
    }

    /// <summary>How many units of the scene the view shows from top to bottom, and how high above the ground its middle lies; by itself
    /// what the model needs.</summary>
    public float Height { get; set; }
    public float Middle { get; set; }

    /// <summary>How far the eye looks down, in degrees.</summary>
    public float Tilt { get; set; } = 12;

    /// <summary>How far the thing is turned to the side, in degrees.</summary>
    public float Turn { get; set; }

    /// <summary>The clip that plays whenever the view appears.</summary>
    public string Clip { get; set; } = "";

    public SceneObject? Thing { get; private set; }
    public ClipPlayer? Player => Thing?.Get<ClipPlayer>();

    /// <summary>A model of the props, such as "bag_03", or of another folder, such as "World/gem".</summary>
    public string Model
    {
        get => _model;
        set
        {
            if (_model == value) return;
            _model = value;
            if (Object is { IsLive: true }) Exchange();
        }
    }

    protected override void Awake()
    {
        Object.Get<CameraView>()!.Camera = Eye;
        Exchange();
    }

    protected override void OnEnable()
    {
        Stand.Parent!.Active = true;
        if (Clip != "") Player?.Play(Clip);
    }

    protected override void OnDisable() => Leave(this, Stand.Parent!);

    /// <summary>What is switched off remains in sight for a moment.</summary>
    internal static void Leave(Component part, SceneObject seen) => DelayInvoke.delayDo(() =>
    {
        if (!part.IsDestroyed && !part.IsActiveAndEnabled) seen.Active = false;
    }, SecondsOfFarewell, true);

    protected override void OnDestroy() => Stand.Parent!.Destroy();

    /// <summary>Plays a clip, and another one after it.</summary>
    public void Play(string clip, string then = "")
    {
        Player?.CrossFade(clip, 0.1f);
        if (then != "") Player?.CrossFadeQueued(then, 0.1f);
    }

    /// <summary>Where a place of the interface lies in the scene, and how large a canvas unit is there; what has a negative z lies nearer.</summary>
    public (Vector3 Place, float Unit) Locate(Vector3 place)
    {
        float rootScale = Transform.Scale.Y, high = ((RectTransform)Transform).Rect.Height * rootScale, unit = Height / high;
        float distance = Distance + place.Z * unit;
        var aside = place - Transform.Position;
        unit *= distance / Distance;
        var eye = Eye.Transform;
        return (eye.Position + eye.Forward * distance + (eye.Right * aside.X + eye.Up * aside.Y) * unit, unit * rootScale);
    }

    /// <summary>A prop that moves, to be put on a stand.</summary>
    public static SceneObject Prop(string model)
    {
        var shape = Resources.Load<Model>((model.Contains('/') ? "Models/" : "Models/Props/") + model);
        return new(model)
        {
            Layer = Layers.PopupModels, LocalAngles = new(0, 180, 0),           // props look along +z, and the eye too
            Components = [new SkinnedRenderer { Model = shape }, new ClipPlayer { Clips = shape?.Clips ?? [], RealTime = true }],
        };
    }

    float Distance => Height / 2 / MathF.Tan(FieldOfView / 2 * Maths.Radians);

    SceneObject MakeScene()
    {
        var eye = Eye = new()
        {
            Enabled = false, ClearMode = ClearMode.Depth, LayerMask = Layers.Mask(Layers.PopupModels), FieldOfView = FieldOfView, ShadowLength = 0,
            Near = 5, Far = 1500, Look = light,
        };
        var stand = new SceneObject("Stand") { Layer = Layers.PopupModels, LocalAngles = new(0, Turn, 0) };
        World.Current.Add(new SceneObject("Scene of " + Object.Name) { LocalPosition = new(_scenes++ * Spacing, Depth, 0), Active = false }
            .Holding(stand, new SceneObject("Eye") { Components = [eye] }));
        return stand;
    }

    void Exchange()
    {
        Thing?.Destroy();
        Thing = null;
        if (_model != "")
        {
            Thing = Prop(_model);
            Thing.SetParent(Stand, false);
            if (Thing.Get<SkinnedRenderer>()!.Model is { } shape) Frame(shape.Bounds);
        }
        if (Clip != "" && Object.IsActiveInHierarchy) Player?.Play(Clip);
        Eye.Object.LocalAngles = new(Tilt, 0, 0);
        Eye.Object.LocalPosition = new Vector3(0, Middle, 0) - Eye.Transform.Forward * Distance;
    }

    void Frame(Bounds thing)
    {
        const float room = 1.25f;                   // clips reach further than the model at rest
        Thing!.Add(new BlobShadow { Size = MathF.Max(thing.Size.X, thing.Size.Z) * 0.62f });
        if (Height > 0) return;
        var view = ((RectTransform)Transform).Rect;
        Height = MathF.Max(thing.Size.Y, thing.Size.X * view.Height / view.Width) * room;
        Middle = thing.Size.Y / 2;
    }
}
