using System.Collections.Concurrent;
using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Meshes, bones and clips of one file, loaded by a path such as "Models/World/tram_blue".</summary>
public sealed class Model
{
    /// <summary>Meshes and poses never change, so a process reads each file once, whatever worlds come and go.</summary>
    static readonly ConcurrentDictionary<string, Lazy<Model?>> known = new();

    static readonly ConcurrentQueue<MeshData> readAhead = new();

    /// <summary>By their parts. Whoever touches it locks it.</summary>
    Dictionary<string, MeshData?> _merged = [];
    Bounds? _bounds;

    public required string Name { get; init; }
    public required ModelNode[] Nodes { get; init; }

    /// <summary>The bones that pull the skin: their nodes, and the way from the skin into each bone's space.</summary>
    public int[] Joints { get; init; } = [];
    public Matrix4x4[] InverseBind { get; init; } = [];

    /// <summary>How the model can move; give them to a <see cref="ClipPlayer"/> on the object with the bones, or above it.</summary>
    public Clip[] Clips { get; init; } = [];

    public bool IsSkinned => Joints.Length > 0;

    /// <summary>The box around the whole model at rest.</summary>
    public Bounds Bounds => _bounds ??= Measure();

    internal static Model? Open(string path)
    {
        var file = known.GetOrAdd(path, static path => new(() => File.Exists(path + ".glb") ? ModelReader.Read(path + ".glb") : null)).Value;
        return file == null ? null : new Model
        {
            Name = file.Name, Nodes = file.Nodes, Joints = file.Joints, InverseBind = file.InverseBind, _merged = file._merged,
            // events and wrap modes may be changed, and belong to one world
            Clips = Array.ConvertAll(file.Clips, static c => new Clip(c.Name, c.Length, c.Bones, c.Frames, c.WrapMode, c.FrameRate)),
        };
    }

    /// <summary>
    /// Reads models on other threads and sends them to the graphics card, a few with each picture, so that nobody has to wait when they
    /// are needed: those of the first scenes before any world, those of a city before its gate.
    /// </summary>
    /// <param name="soonSeen">Otherwise they are only opened, and their meshes follow when somebody sees them.</param>
    public static Task ReadAhead(IEnumerable<string> paths, bool soonSeen = true) => Task.Run(() => Parallel.ForEach(paths, path =>
    {
        if (Open(Path.Combine(Resources.AssetsFolder, path)) is { } model && soonSeen) model.SendSoon();
    }));

    /// <summary>The same for models that are open.</summary>
    public static Task ReadAhead(IEnumerable<Model> models) => Task.Run(() => Parallel.ForEach(models, static model => model.SendSoon()));

    void SendSoon()
    {
        var meshes = Nodes.Select(static node => node.Mesh).OfType<MeshData>();
        if (!IsSkinned) meshes = [Mesh()!, .. meshes.Count() > 1 ? meshes : []];             // some show only their parts
        foreach (var mesh in meshes)
            if (!mesh.IsSent && mesh.Content.Vertices.Length > 0) readAhead.Enqueue(mesh);
    }

    /// <summary>
    /// Takes the models of a folder off the graphics card, because nobody will see them for a while. Who sees one after all waits until it is
    /// read again. This happens in the middle of a run: it neither asks the disk nor leaves garbage.
    /// </summary>
    /// <param name="stays">By its name, what is seen elsewhere, too.</param>
    public static void PutAway(string folder, Predicate<string> stays)
    {
        string start = Path.Combine(Resources.AssetsFolder, folder) + "/";
        foreach (var (path, opened) in known)
        {
            if (!path.StartsWith(start, StringComparison.Ordinal) || opened is not { IsValueCreated: true, Value: { } model } || stays(model.Name)) continue;
            foreach (var node in model.Nodes) node.Mesh?.Unload();
            lock (model._merged)
                foreach (var (_, mesh) in model._merged) mesh?.Unload();
        }
    }

    internal static void SendAhead(Gpu gpu)
    {
        const int EnoughForPicture = 10_000;                    // vertices
        for (int sent = 0; sent < EnoughForPicture && readAhead.TryDequeue(out var mesh); sent += mesh.Gpu(gpu).VertexCount) { }
    }

    /// <summary>Reads one model on another thread while the game goes on.</summary>
    public static void ReadSoon(string path) => Task.Run(() => Open(Path.Combine(Resources.AssetsFolder, path)));

    public Clip? Clip(string name) => Array.Find(Clips, c => c.Name == name);

    public int NodeIndex(string name) => Array.FindIndex(Nodes, n => n.Name == name);

    /// <summary>The whole model as one rigid mesh, or one part with all below it around its own pivot.</summary>
    public MeshData? Mesh(string? part = null)
    {
        lock (_merged)
        {
            if (!_merged.TryGetValue(part ?? "", out var mesh)) _merged[part ?? ""] = mesh = Merge(part ?? "");
            return mesh;
        }
    }

    /// <summary>The objects below a root that stand for this model's bones and parts, one for each node. What is missing grows.
    /// Parts that hang on nothing may stand on any bone there, as shoes do.</summary>
    public Transform[] BonesBelow(SceneObject root)
    {
        var bones = new Transform[Nodes.Length];
        for (int i = 0; i < bones.Length; i++)
        {
            var node = Nodes[i];
            var parent = node.Parent < 0 ? root : bones[node.Parent].Object;
            bones[i] = (parent.Find(node.Name) ?? (node.Parent < 0 ? root.FindDeep(node.Name) : null) ?? Grow(node, parent)).Transform;
        }
        return bones;
    }

    static SceneObject Grow(ModelNode node, SceneObject parent)
    {
        var bone = new SceneObject(node.Name) { Layer = parent.Layer, LocalPosition = node.Position, LocalScale = node.Scale };
        bone.Transform.LocalRotation = node.Rotation;
        bone.SetParent(parent, false);
        return bone;
    }

    Bounds Measure()
    {
        var box = Bounds.None;
        foreach (var node in Nodes)
            if (node.Mesh is { NeedsPicture: false } mesh) box = box.With(mesh.Skinned ? mesh.Bounds : mesh.Bounds.Transformed(node.Rest));
        return box.Size.X < 0 ? default : box;
    }

    MeshData? Merge(string part)
    {
        int root = part.Length == 0 ? -1 : NodeIndex(part);
        if (part.Length > 0 && root < 0)
        {
            Log.Error($"The model {Name} has no part \"{part}\".");
            return null;
        }
        var inside = new bool[Nodes.Length];
        var pivot = Matrix4x4.Identity;
        if (root >= 0) Matrix4x4.Invert(Nodes[root].Rest, out pivot);
        var parts = new List<(MeshData Mesh, Matrix4x4 Place)>();
        for (int i = 0; i < Nodes.Length; i++)
        {
            var node = Nodes[i];
            inside[i] = root < 0 || i == root || node.Parent >= 0 && inside[node.Parent];
            if (inside[i] && node.Mesh is { } mesh && (!mesh.NeedsPicture || i == root)) parts.Add((mesh, mesh.Skinned ? pivot : node.Rest * pivot));
        }
        if (parts is [({ Skinned: false, NeedsPicture: false } only, { IsIdentity: true })]) return only;         // most props: no second copy

        int[] corners = new int[parts.Count == 0 ? 1 : parts.Max(static part => part.Mesh.Corners.Length)];
        for (int level = 0; level < corners.Length; level++) corners[level] = parts.Sum(part => part.Mesh.Corners[part.Mesh.LevelAt(level)]);
        return new MeshData(corners, () => Join(parts, corners)) { Shading = parts.Count > 0 ? parts[^1].Mesh.Shading : Shading.Toy };
    }

    static MeshContent Join(List<(MeshData Mesh, Matrix4x4 Place)> parts, int[] corners)
    {
        var vertices = new Vertex[parts.Sum(static part => part.Mesh.Vertices.Length)];
        int at = 0;
        foreach (var (mesh, place) in parts)
            foreach (ref readonly var vertex in mesh.Vertices) vertices[at++] = place.IsIdentity ? vertex : vertex.Moved(place);
        var indices = new ushort[corners.Sum()];
        at = 0;
        for (int level = 0; level < corners.Length; level++)
        {
            int first = 0;
            foreach (var (mesh, _) in parts)
            {
                foreach (ushort index in mesh.IndicesAt(mesh.LevelAt(level))) indices[at++] = (ushort)(first + index);
                first += mesh.Vertices.Length;
            }
        }
        return new(vertices, indices);
    }
}
