using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Draws a model whose bones or parts move. The bones are scene objects below this one, made when it awakes: clips and code
/// turn them alike, and things can be hung on them.
/// </summary>
public sealed class SkinnedRenderer : Renderer
{
    Transform[] _bones = [];
    Model? _model;

    /// <summary>Another model with the same bone names, such as a costume, takes the bones over as they stand.</summary>
    public Model? Model
    {
        get => _model;
        set
        {
            if (_model == value) return;
            _model = value;
            if (Awoken) FindBones();
        }
    }

    /// <summary>The object that has the bones below it, so that several models can share them; its own object when there is none.</summary>
    public SceneObject? Skeleton { get; init; }

    /// <summary>What lies beyond this plane is not drawn, as when somebody walks through a painted door: where it faces, and its distance from the middle
    /// of the world.</summary>
    public Vector4 Cut { get; set; }

    /// <summary>Names of the meshes that are not drawn, such as "eyes_closed".</summary>
    public HashSet<string> Hidden { get; init; } = [];

    readonly Dictionary<string, Material> _materials = [];

    /// <summary>Gives one mesh a surface of its own, such as the picture on a card.</summary>
    public void SetMaterial(string mesh, Material material) => _materials[mesh] = material;

    /// <summary>The surface of a mesh; none while it waits for its picture.</summary>
    internal Material? MaterialOf(ModelNode node) =>
        _materials.Count > 0 && _materials.TryGetValue(node.Name, out var own) ? own : node.Mesh!.NeedsPicture && Material.Texture == null ? null : Material;

    internal bool Draws(int node) =>
        _model!.Nodes[node].Mesh != null && (Hidden.Count == 0 || !Hidden.Contains(_model.Nodes[node].Name))
            && _bones[node].Object.IsActiveInHierarchy;

    public bool CastsShadow { get; set; } = true;

    /// <summary>Whether it keeps its colours while the world is grey.</summary>
    public bool KeepsColor { get; set; } = true;

    /// <summary>The scene object that moves with a bone or named part.</summary>
    public SceneObject? Bone(string name) =>
        (Model?.NodeIndex(name) ?? -1) is >= 0 and var index && index < _bones.Length ? _bones[index].Object : null;

    public void Show(string mesh, bool on = true)
    {
        if (on) Hidden.Remove(mesh);
        else Hidden.Add(mesh);
    }

    public override Bounds Bounds => (Model?.Bounds ?? default).Transformed(Transform.Matrix);

    protected internal override void Awake() => FindBones();
    protected internal override void OnEnable() => Drawing.Skins.Add(this);
    protected internal override void OnDisable() => Drawing.Skins.Remove(this);

    /// <summary>Three rows for each joint of the skin, from the rest pose to the world.</summary>
    internal int ReadJoints(Span<Vector4> rows, float start)
    {
        var model = _model!;
        for (int i = 0; i < model.Joints.Length; i++)
        {
            var m = model.InverseBind[i] * _bones[model.Joints[i]].Matrix;
            rows[i * 3] = new(m.M11, m.M21, m.M31, m.M41);
            rows[i * 3 + 1] = new(m.M12, m.M22, m.M32, m.M42);
            rows[i * 3 + 2] = new(m.M13, m.M23, m.M33, m.M43 - start);
        }
        return model.Joints.Length * 3;
    }

    internal ref readonly Transform BoneAt(int node) => ref _bones[node];

    void FindBones()
    {
        if (Model is not { } model) return;
        var lost = Skeleton == null ? null : Array.Find(model.Nodes, node => node.Parent < 0 && Skeleton.FindDeep(node.Name) == null);
        _bones = model.BonesBelow(Skeleton ?? Object);
        GetInParents<ClipPlayer>()?.Rebind();
        // a report, since what has no bones at all would end the drawing
        if (lost != null) World.Current.Report(new InvalidOperationException($"{Skeleton!.Name} has no {lost.Name}, on which a worn model hangs."), this);
    }
}
