namespace LarderLane.Engine;

/// <summary>Draws a model that does not move in itself. However often a model stands in the picture, it costs one call.</summary>
public class MeshRenderer : Renderer
{
    Model? _model;
    string? _part;
    MeshData? _mesh;
    Batch? _batch;

    /// <summary>Place in the list of pieces, -1 while not drawn.</summary>
    internal int Index = -1;

    public Model? Model { get => _model; set { _model = value; Forget(); } }

    /// <summary>A named part of the model, around its own pivot; the whole model when there is none.</summary>
    public string? Part { get => _part; set { _part = value; Forget(); } }

    public bool CastsShadow { get; set; } = true;

    /// <summary>Whether it keeps its colours while the world is grey.</summary>
    public bool KeepsColor { get; set; }

    /// <summary>The mesh of the model, or one of its own that was made by code.</summary>
    public MeshData? Mesh
    {
        get => _mesh ??= Model?.Mesh(Part);
        set { Forget(); _mesh = value; }
    }

    public override Bounds Bounds => (Mesh?.Bounds ?? default).Transformed(Transform.Matrix);

    internal Surface Surface => Material.On(Mesh!);

    internal Batch BatchIn(Pieces pieces)
    {
        var surface = Surface;
        return _batch != null && _batch.Surface == surface ? _batch : _batch = pieces.BatchOf(Mesh!, surface);
    }

    void Forget()
    {
        _mesh = null;
        _batch = null;
        if (Awoken) Drawing.Pieces.Forget(this);
    }

    protected internal override void OnEnable() => Drawing.Pieces.Add(this);
    protected internal override void OnDisable() => Drawing.Pieces.Remove(this);
}
