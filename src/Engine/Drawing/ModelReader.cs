using System.Numerics;
using SharpGLTF.Schema2;
using SharpGLTF.Validation;

namespace LarderLane.Engine;

/// <summary>
/// Reads a GLB and mirrors x once: (x,y,z) -> (-x,y,z) for points and normals, (x,y,z,w) -> (x,-y,-z,w) for turns. The order of a
/// triangle's corners stays: the left-handed camera mirrors a second time, so front faces stay counter-clockwise.
/// </summary>
static class ModelReader
{
    public const int MaxJoints = 64;

    static readonly Matrix4x4 mirrorX = Matrix4x4.CreateScale(-1, 1, 1);

    public static Model Read(string file)
    {
        var root = ModelRoot.Load(file, new ReadSettings { Validation = ValidationMode.Skip });
        var nodes = new List<Node>();
        foreach (var node in root.DefaultScene.VisualChildren) Collect(node);
        void Collect(Node node)
        {
            nodes.Add(node);
            foreach (var child in node.VisualChildren) Collect(child);
        }

        var parts = new ModelNode[nodes.Count];
        for (int i = 0; i < parts.Length; i++)
        {
            var (node, local) = (nodes[i], nodes[i].LocalTransform.GetDecomposed());
            parts[i] = new(node.Name ?? "", nodes.IndexOf(node.VisualParent), Mirror(local.Translation), Mirror(local.Rotation), local.Scale,
                node.Mesh == null ? null : ReadMesh(node))
                { Rest = mirrorX * node.WorldMatrix * mirrorX };
        }
        var skin = root.LogicalSkins.FirstOrDefault();
        var joints = skin == null ? [] : Enumerable.Range(0, skin.JointsCount).Select(skin.GetJoint).ToArray();
        if (joints.Length > MaxJoints) throw new InvalidDataException($"{file} has {joints.Length} bones; at most {MaxJoints}.");
        return new Model
        {
            Name = Path.GetFileNameWithoutExtension(file),
            Nodes = parts,
            Joints = [.. joints.Select(j => nodes.IndexOf(j.Item1))],
            InverseBind = [.. joints.Select(static j => mirrorX * j.Item2 * mirrorX)],
            Clips = ClipReader.Read(root, nodes, Resources.Existing(Path.ChangeExtension(file, null), ".json")),
        };
    }

    static MeshData ReadMesh(Node node)
    {
        var vertices = new List<Vertex>(node.Mesh.Primitives.Sum(static part => part.GetVertexAccessor("POSITION").Count));
        var indices = new List<int>(node.Mesh.Primitives.Sum(static part => part.IndexAccessor?.Count ?? 0));
        foreach (var part in node.Mesh.Primitives)
        {
            int first = vertices.Count;
            var positions = part.GetVertexAccessor("POSITION").AsVector3Array();
            var normals = part.GetVertexAccessor("NORMAL").AsVector3Array();
            var uvs = part.GetVertexAccessor("TEXCOORD_0")?.AsVector2Array();
            var colors = part.GetVertexAccessor("COLOR_0")?.AsColorArray();
            var joints = part.GetVertexAccessor("JOINTS_0")?.AsVector4Array();
            var weights = part.GetVertexAccessor("WEIGHTS_0")?.AsVector4Array();
            for (int i = 0; i < positions.Count; i++)
            {
                var vertex = new Vertex(Mirror(positions[i]), Mirror(normals[i]), uvs?[i] ?? default);
                if (colors != null) vertex.Color = ((Color)colors[i]).Packed;
                if (joints != null && weights != null) (vertex.Joints, vertex.Weights) = PackJoints(joints[i], weights[i]);
                vertices.Add(vertex);
            }
            foreach (var (a, b, c) in part.GetTriangleIndices())
            {
                indices.Add(first + a);
                indices.Add(first + b);
                indices.Add(first + c);
            }
        }
        string surface = node.Mesh.Primitives[0].Material?.Name ?? "";
        return new MeshData([.. vertices], [.. indices], node.Skin != null)
        {
            Shading = surface switch { "light" => Shading.Light, "water" => Shading.Water, "metal" => Shading.Metal, _ => Shading.Toy },
            NeedsPicture = surface == "picture",
        };
    }

    /// <summary>Bytes that add up to exactly 255, or the mesh would shrink a little.</summary>
    static (uint, uint) PackJoints(Vector4 joints, Vector4 weights)
    {
        uint j = 0, w = 0;
        float sum = Vector4.Dot(weights, Vector4.One);
        int left = 255, heaviest = 0;
        for (int i = 0; i < 4; i++)
        {
            int share = (int)(weights[i] / sum * 255);
            left -= share;
            if (weights[i] > weights[heaviest]) heaviest = i;
            j |= (uint)joints[i] << i * 8;
            w |= (uint)share << i * 8;
        }
        return (j, w + ((uint)left << heaviest * 8));
    }

    static Vector3 Mirror(Vector3 v) => v with { X = -v.X };
    static Quaternion Mirror(Quaternion q) => new(q.X, -q.Y, -q.Z, q.W);
}
