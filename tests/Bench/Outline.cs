namespace LarderLane.Bench;

/// <summary>
/// Models of one triangle a part, in the same places and as large as the real ones. Drawn with them, a street costs what it takes to
/// say what to draw, also where the processor does the work of the graphics card.
/// </summary>
static class Outline
{
    public static void Replace(SceneObject street)
    {
        var thin = new Dictionary<string, Model>();
        foreach (var piece in street.GetAllInChildren<MeshRenderer>()) piece.Model = Of(piece.Model!);
        foreach (var runner in street.GetAllInChildren<SkinnedRenderer>()) runner.Model = Of(runner.Model!);

        Model Of(Model model) => thin.TryGetValue(model.Name, out var known) ? known : thin[model.Name] = new Model
        {
            Name = model.Name, Joints = model.Joints, InverseBind = model.InverseBind, Clips = model.Clips,
            Nodes = [.. model.Nodes.Select(static n => n with { Mesh = n.Mesh is { Vertices.Length: > 0 } mesh ? Triangle(mesh) : n.Mesh })],
        };
    }

    static MeshData Triangle(MeshData mesh)
    {
        var corner = mesh.Vertices[0];
        return new([corner with { Position = mesh.Bounds.Min }, corner with { Position = mesh.Bounds.Max }, corner], [0, 1, 2],
            mesh.Skinned ? [.. Enumerable.Repeat(new Pull { Shares = 255 }, 3)] : null);
    }
}
