using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Draws a model whose bones or parts move. The bones are scene objects below this one, made when it awakes: clips and code
/// turn them alike, and things can be hung on them.
/// </summary>
public sealed partial class SkinnedRenderer : Renderer
{
    SceneObject[] _bones = [];
    Model? _model;

    /// <summary>Another model with the same bone names, such as a costume, takes the bones over as they are.</summary>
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

    /// <summary>Names of the meshes that are not drawn, such as "eyes_closed".</summary>
    public HashSet<string> Hidden { get; init; } = [];

    public bool CastsShadow { get; set; } = true;

    /// <summary>The scene object that moves with a bone or named part.</summary>
    public SceneObject? Bone(string name) => (Model?.NodeIndex(name) ?? -1) is >= 0 and var index && index < _bones.Length ? _bones[index] : null;

    public void Show(string mesh, bool on = true)
    {
        if (on) Hidden.Remove(mesh);
        else Hidden.Add(mesh);
    }

    public override Bounds Bounds => (Model?.Bounds ?? default).Transformed(Transform.Matrix);

    protected internal override void Awake() => FindBones();

    void FindBones()
    {
        if (Model is not { } model) return;
        var bones = new SceneObject[model.Nodes.Length];
        for (int i = 0; i < bones.Length; i++)
        {
            var node = model.Nodes[i];
            var parent = node.Parent < 0 ? Object : bones[node.Parent];
            bones[i] = parent.Find(node.Name) ?? Grow(node, parent);
        }
        _bones = bones;
    }

    SceneObject Grow(ModelNode node, SceneObject parent)
    {
        var bone = new SceneObject(node.Name) { Layer = Object.Layer, LocalPosition = node.Position, LocalScale = node.Scale };
        bone.Transform.LocalRotation = node.Rotation;
        bone.SetParent(parent, false);
        return bone;
    }
}
