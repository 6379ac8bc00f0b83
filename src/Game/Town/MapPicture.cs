namespace LarderLane;

/// <summary>A picture that stands upright on the map, on its lower edge. It is in memory only as long as it is shown.</summary>
public sealed class MapPicture : Component
{
    static readonly MeshData sheet = new(
        [Corner(-0.5f, 0), Corner(0.5f, 0), Corner(-0.5f, 1), Corner(0.5f, 1)], [0, 1, 2, 1, 3, 2]);

    readonly Texture? _texture;
    readonly MeshRenderer _face;

    /// <summary>For each unit of the map; small windows read a half or a quarter of them.</summary>
    float _pixels;

    MapPicture(string path)
    {
        _texture = Resources.Load<Texture>(path);
        if (_texture != null) _texture.Shrinks = true;
        _face = new() { Mesh = sheet, Material = new(Shading.Plain, path) { Texture = _texture }, CastsShadow = false, KeepsColor = true };
    }

    /// <param name="rect">Left, top, width and height in the map's picture.</param>
    /// <param name="depth">How far behind the map's middle it stands, seen from the camera.</param>
    public static MapPicture Make(string path, ReadOnlySpan<float> rect, float depth)
    {
        var picture = new MapPicture(path);
        picture._pixels = MathF.Round((picture._texture?.Width ?? 0) / rect[2]);
        _ = new SceneObject(Path.GetFileName(path))
        {
            LocalPosition = MapView.OnSheet(rect[0] + rect[2] / 2, rect[1] + rect[3], depth),
            LocalScale = new Vector3(rect[2], rect[3], 1) / new Vector3(MapView.Unit, MapView.Unit, 1), Components = [picture, picture._face],
        };
        return picture;
    }

    static Vertex Corner(float x, float y) => new(new(x, y, 0), -Vector3.UnitZ, new(x + 0.5f, 1 - y));

    public bool IsReady => !Object.IsActiveInHierarchy || _texture is not { IsReady: false };
    public Color Tint { get => _face.Tint; set => _face.Tint = value; }

    /// <summary>Of the whole map. At 0 it isn't drawn at all, or the frame would wait for a file that is still being read.</summary>
    public float Alpha
    {
        set
        {
            _face.Material.Color = new(1, 1, 1, value);
            _face.Enabled = value > 0;
        }
    }

    public void Prepare()
    {
        if (Object.Active) OnEnable();
    }

    /// <summary>It lies around the map: an upright window shows nothing of it, unless the ground shakes.</summary>
    public bool IsBeyond { get; set; }

    /// <summary>The share of its pixels that the window can show.</summary>
    float Seen
    {
        get
        {
            const float least = 0.25f, enough = 0.625f;
            if (IsBeyond && Canvas.Room is { X: < MapView.Width + 1, Y: < MapView.Height + 1 }) return least;
            float share = 1;
            while (share > least && _pixels * share * enough > Picture.Width / MapView.Width) share /= 2;
            return share;
        }
    }

    protected override void OnEnable()
    {
        if (_texture == null) return;
        _texture.Detail = Seen;
        _texture.Prepare();
    }

    /// <summary>The window has grown.</summary>
    protected override void Update()
    {
        if (_texture == null || Seen <= _texture.Detail) return;
        _texture.Unload();
        OnEnable();
    }

    protected override void OnDisable() => _texture?.Unload();
}
