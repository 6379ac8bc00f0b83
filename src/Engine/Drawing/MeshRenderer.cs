namespace LarderLane.Engine;

/// <summary>Draws a model that does not move in itself. However often a model stands in the picture, it costs one call.</summary>
public class MeshRenderer : Renderer
{
    public Model? Model { get; set; }

    /// <summary>A named part of the model, around its own pivot; the whole model when there is none.</summary>
    public string? Part { get; set; }

    public bool CastsShadow { get; set; } = true;

    /// <summary>Whether it keeps its colours while the world is grey.</summary>
    public bool KeepsColor { get; set; }

    public override Bounds Bounds => (Model?.Mesh(Part)?.Bounds ?? default).Transformed(Transform.Matrix);
}
