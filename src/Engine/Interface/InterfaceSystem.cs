using System.Numerics;

namespace LarderLane.Engine;

/// <summary>All canvases of the world: what they show, how they are laid out and what the pointer does to them.</summary>
public sealed class InterfaceSystem
{
    readonly List<Canvas> _canvases = [];
    readonly List<Pressable> _springs = [];
    readonly List<(SceneObject Object, float Left)> _leaving = [];
    readonly PointerSystem _pointer;
    readonly LayoutSystem _layout = new();
    InterfacePicture? _picture;
    Vector2 _room;
    string _language = "en";

    internal InterfaceSystem() => _pointer = new(this);

    /// <summary>Called before the own action of each click; the game plays its sound here.</summary>
    public Action<Pressable>? Clicked { get; set; }

    /// <summary>Finds the sprites that texts name with <c>&lt;icon=name&gt;</c>.</summary>
    public Func<string, Sprite?>? FindIcon { get; set; }

    /// <summary>The language of all texts that name no other, such as "en" or "zh-CN".</summary>
    public string Language
    {
        get => _language;
        set
        {
            if (_language == value) return;
            _language = value;
            LanguageVersion++;
            MarkChanged();
        }
    }

    /// <summary>Languages that can't be written here completely, for tours; each is one line in the log.</summary>
    public IReadOnlyCollection<string> MissingFonts => Typesetter.Fonts.Missing;

    /// <summary>The text field that takes what is typed.</summary>
    public TextField? Focus { get; internal set; }

    /// <summary>Leaves no painting for later, as when the picture is going to be saved.</summary>
    internal bool PaintsAtOnce { get; set; }

    internal int LanguageVersion { get; private set; }
    internal Typesetter Typesetter { get => field ??= new(); }
    internal bool IsChanged { get; set; } = true;
    internal LayoutSystem Layouts => _layout;

    /// <summary>Something is seen differently from now on.</summary>
    internal static void MarkChanged()
    {
        if (World.Exists) World.Current.Interface.IsChanged = World.Current.Interface._layout.IsDue = true;
    }

    // ---- canvases

    internal void Add(Canvas canvas)
    {
        _canvases.Add(canvas);
        Drawing.Add(canvas);
        MarkChanged();
    }

    internal void Remove(Canvas canvas)
    {
        _canvases.Remove(canvas);
        Drawing.Remove(canvas);
        MarkChanged();
    }

    /// <summary>The canvases that are drawn for themselves, lowest first; among equals the one that appeared first.</summary>
    internal List<Canvas> Layers
    {
        get
        {
            field ??= [];
            field.Clear();
            foreach (var canvas in _canvases)
            {
                if (!canvas.IsLayer) continue;
                int at = field.Count;
                while (at > 0 && field[at - 1].Order > canvas.Order) at--;
                field.Insert(at, canvas);
            }
            return field;
        }
    }

    internal void Draw(Canvas canvas, in PictureArea area)
    {
        if (_picture?.IsUsable != true) _picture = new(this);
        _picture.Draw(canvas, area);
    }

    // ---- farewells

    const float FarewellSeconds = 0.14f;

    /// <summary>Lets the picture of something that is being switched off stay for a moment, shrink a little and fade.</summary>
    internal void SayFarewell(SceneObject target)
    {
        if (target.IsActiveInHierarchy) _leaving.Add((target, FarewellSeconds));
    }

    /// <summary>How much is left of the picture of something that has been switched off, from 1 to 0.</summary>
    internal float Remains(SceneObject target)
    {
        foreach (var (leaving, left) in _leaving)
            if (leaving == target) return left / FarewellSeconds;
        return 0;
    }

    void StepFarewells()
    {
        if (_leaving.Count == 0) return;
        for (int i = _leaving.Count - 1; i >= 0; i--)
        {
            var (target, left) = _leaving[i];
            left -= Time.UnscaledDelta;
            if (left <= 0 || target.Active || target.IsDestroyed) _leaving.RemoveAt(i);
            else _leaving[i] = (target, left);
        }
        MarkChanged();
    }

    // ---- pointer

    /// <summary>The object that a tap at a point of the shared world would reach.</summary>
    public SceneObject? TopmostAt(Vector3 point) => HitTest.Topmost(Layers, new(point.X, point.Y));

    /// <summary>Taps the middle of an object. False when something else is in the way, or nothing takes the tap.</summary>
    public bool Tap(SceneObject target) => _pointer.Tap(target);

    /// <summary>A point of the shared world in pixels of the picture, for feeding touches.</summary>
    public static Vector2 ToScreen(Vector3 point) =>
        new((point.X / (Canvas.Width * Canvas.RootScale) + 0.5f) * Picture.Width, (point.Y / (Canvas.Height * Canvas.RootScale) + 0.5f) * Picture.Height);

    public static Vector3 FromScreen(Vector2 pixel) =>
        new((pixel.X / Picture.Width - 0.5f) * Canvas.Width * Canvas.RootScale, (pixel.Y / Picture.Height - 0.5f) * Canvas.Height * Canvas.RootScale, 0);

    // ---- each frame

    internal void Spring(Pressable pressable)
    {
        if (!_springs.Contains(pressable)) _springs.Add(pressable);
    }

    internal void HandleInput()
    {
        StepFarewells();
        _pointer.Step();
        for (int i = _springs.Count - 1; i >= 0; i--)
            if (!_springs[i].IsActiveAndEnabled || !_springs[i].Move(Time.UnscaledDelta)) _springs.RemoveAt(i);
    }

    internal void Layout()
    {
        if (_room != Canvas.Room)
        {
            _room = Canvas.Room;
            foreach (var canvas in _canvases) canvas.Fit();
            MarkChanged();
        }
        _layout.Step();
    }
}
