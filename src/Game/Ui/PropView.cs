namespace LarderLane;

/// <summary>
/// A solid thing in a screen: it stands behind whatever follows it in the tree and before whatever comes earlier. Its scene is a place
/// of its own, far below the world, where more can be put on <see cref="Stand"/>.
/// </summary>
public sealed class PropView : Component
{
    const float Depth = -6000, Spacing = 600, FieldOfView = 24;

    static int _scenes;

    static readonly Look light = new()
    {
        Sun = new(-0.5f, 0.9f, -0.8f), SunColor = new(0.72f, 0.62f, 0.46f), HazeNear = 4000, HazeFar = 8000, Rim = 0.6f, Shine = 0.16f,
    };

    SceneObject? _scene;
    string _model = "";

    /// <summary>Everything that is seen; its origin lies on the ground.</summary>
    public SceneObject Stand { get; } = new("Stand") { Layer = Layers.PopupModels };

    public Camera Eye { get; } = new()
    {
        Enabled = false, ClearMode = ClearMode.Depth, LayerMask = Layers.Mask(Layers.PopupModels), FieldOfView = FieldOfView, ShadowLength = 0,
        Near = 5, Far = 1500, Look = light,
    };

    /// <summary>How many units of the scene the view shows from top to bottom, and how high above the ground its middle lies; by itself
    /// what the model needs.</summary>
    public float Height { get; set; }
    public float Middle { get; set; }

    /// <summary>How far the eye looks down, in degrees.</summary>
    public float Tilt { get; set; } = 12;

    /// <summary>The clip that plays whenever the view appears.</summary>
    public string Clip { get; set; } = "";

    public SceneObject? Thing { get; private set; }
    public ClipPlayer? Player => Thing?.Get<ClipPlayer>();

    /// <summary>A model of the props, such as "bag_03". Its scene is made when the view first appears.</summary>
    public string Model
    {
        get => _model;
        set
        {
            if (_model == value) return;
            _model = value;
            if (_scene != null) Exchange();
        }
    }

    protected override void Awake()
    {
        _scene = new SceneObject("Scene of " + Object.Name) { LocalPosition = new(_scenes++ * Spacing, Depth, 0), Active = false }
            .Holding(Stand, new SceneObject("Eye") { Components = [Eye] });
        World.Current.Add(_scene);
        Object.Get<CameraView>()!.Camera = Eye;
        Exchange();
    }

    protected override void OnEnable()
    {
        _scene!.Active = true;
        if (Clip != "") Player?.Play(Clip);
    }

    protected override void OnDisable() => _scene!.Active = false;
    protected override void OnDestroy() => _scene?.Destroy();

    /// <summary>Plays a clip, and another one after it.</summary>
    public void Play(string clip, string then = "")
    {
        Player?.CrossFade(clip, 0.1f);
        if (then != "") Player?.CrossFadeQueued(then, 0.1f);
    }

    /// <summary>A prop that moves, to be put on a stand.</summary>
    public static SceneObject Prop(string model)
    {
        var shape = Resources.Load<Model>("Models/Props/" + model);
        return new(model)
        {
            Layer = Layers.PopupModels, LocalAngles = new(0, 180, 0),           // props look along +z, and the eye too
            Components = [new SkinnedRenderer { Model = shape }, new ClipPlayer { Clips = shape?.Clips ?? [], RealTime = true }],
        };
    }

    void Exchange()
    {
        Thing?.Destroy();
        Thing = null;
        if (_model != "")
        {
            Thing = Prop(_model);
            Thing.SetParent(Stand, false);
            Frame(Thing.Get<SkinnedRenderer>()!.Model!.Bounds);
        }
        float distance = Height / 2 / MathF.Tan(FieldOfView / 2 * Maths.Radians);
        Eye.Object.LocalAngles = new(Tilt, 0, 0);
        Eye.Object.LocalPosition = new Vector3(0, Middle, 0) - Eye.Transform.Forward * distance;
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
