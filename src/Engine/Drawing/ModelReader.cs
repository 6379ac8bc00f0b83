using System.Buffers;
using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace LarderLane.Engine;

/// <summary>
/// Reads the GLBs that our scripts make and mirrors x once: (x,y,z) -> (-x,y,z) for points and normals, (x,y,z,w) -> (x,-y,-z,w) for
/// turns. The order of a triangle's corners stays: the left-handed camera mirrors a second time, so front faces stay counter-clockwise.
/// </summary>
sealed class ModelReader
{
    public const int MaxJoints = 64;
    const int HeadSize = 20, ChunkHead = 8;

    static readonly Matrix4x4 mirrorX = Matrix4x4.CreateScale(-1, 1, 1);

    readonly string _file;
    readonly JsonElement _root, _accessors, _views;
    readonly byte[] _bytes;
    readonly int _data;

    ModelReader(string file, byte[] bytes, JsonElement root, int data)
    {
        (_file, _bytes, _root, _data) = (file, bytes, root, data);
        (_accessors, _views) = (root.GetProperty("accessors"), root.GetProperty("bufferViews"));
    }

    public static Model Read(string file)
    {
        using var handle = File.OpenHandle(file);
        int size = (int)RandomAccess.GetLength(handle);
        byte[] bytes = ArrayPool<byte>.Shared.Rent(size);
        try
        {
            for (int read = 0, n; read < size; read += n)
                if ((n = RandomAccess.Read(handle, bytes.AsSpan(read, size - read), read)) == 0)
                    throw new InvalidDataException($"{file} is too short.");
            int text = BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(12));
            using var json = JsonDocument.Parse(bytes.AsMemory(HeadSize, text));
            return new ModelReader(file, bytes, json.RootElement, HeadSize + text + ChunkHead).Read();
        }
        finally { ArrayPool<byte>.Shared.Return(bytes); }
    }

    Model Read()
    {
        var all = _root.GetProperty("nodes").EnumerateArray().ToArray();
        var (order, parents) = (new List<int>(all.Length), new List<int>(all.Length));
        Collect(_root.GetProperty("scenes")[0].GetProperty("nodes"), -1);
        void Collect(JsonElement children, int parent)
        {
            foreach (var child in children.EnumerateArray())
            {
                int at = order.Count;
                order.Add(child.GetInt32());
                parents.Add(parent);
                if (all[order[at]].TryGetProperty("children", out var below)) Collect(below, at);
            }
        }

        var nodes = new ModelNode[order.Count];
        for (int i = 0; i < nodes.Length; i++)
        {
            var node = all[order[i]];
            var place = Mirror(Numbers(node, "translation", new(0, 0, 0, 0)).AsVector3());
            var turn = Mirror(Numbers(node, "rotation", new(0, 0, 0, 1)).AsQuaternion());
            var size = Numbers(node, "scale", Vector4.One).AsVector3();
            var rest = Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(place);
            nodes[i] = new(node.GetProperty("name").GetString()!, parents[i], place, turn, size,
                node.TryGetProperty("mesh", out var mesh) ? ReadMesh(_root.GetProperty("meshes")[mesh.GetInt32()]) : null)
                { Rest = parents[i] < 0 ? rest : rest * nodes[parents[i]].Rest };
        }
        var (joints, inverse) = ReadSkin(order);
        return new Model
        {
            Name = Path.GetFileNameWithoutExtension(_file), Nodes = nodes, Joints = joints, InverseBind = inverse,
            Clips = _root.TryGetProperty("animations", out var clips)
                ? ClipReader.Read(this, clips, order, nodes, Resources.Existing(Path.ChangeExtension(_file, null), ".json")) : [],
        };
    }

    (int[], Matrix4x4[]) ReadSkin(List<int> order)
    {
        if (!_root.TryGetProperty("skins", out var skins)) return ([], []);
        int[] joints = [.. skins[0].GetProperty("joints").EnumerateArray().Select(j => order.IndexOf(j.GetInt32()))];
        if (joints.Length > MaxJoints) throw new InvalidDataException($"{_file} has {joints.Length} bones; at most {MaxJoints}.");
        var inverse = Values<Matrix4x4>(skins[0].GetProperty("inverseBindMatrices").GetInt32()).ToArray();
        for (int i = 0; i < inverse.Length; i++) inverse[i] = mirrorX * inverse[i] * mirrorX;
        return (joints, inverse);
    }

    MeshData ReadMesh(JsonElement mesh)
    {
        if (!mesh.TryGetProperty("extras", out var extras) || !extras.TryGetProperty("reach", out var reach))
            throw new InvalidDataException($"{_file} is not finished; run art/build.sh finish.");
        var part = mesh.GetProperty("primitives")[0];
        var attributes = part.GetProperty("attributes");
        int first = attributes.GetProperty("POSITION").GetInt32();
        int[] corners = [.. extras.GetProperty("corners").EnumerateArray().Select(static n => n.GetInt32())];
        var place = new MeshPlace(_file, Start(first), _accessors[first].GetProperty("count").GetInt32(), Start(part.GetProperty("indices").GetInt32()),
            corners.Sum(), attributes.TryGetProperty("JOINTS_0", out var pulls) ? Start(pulls.GetInt32()) : null);
        string? surface = _root.GetProperty("materials")[part.GetProperty("material").GetInt32()].GetProperty("name").GetString();
        return new MeshData(corners, place, new(Corner("min", "max"), Corner("max", "min")), reach.GetSingle())
        {
            Shading = surface switch
            {
                "light" => Shading.Light, "water" => Shading.Water, "metal" => Shading.Metal, "dappled" => Shading.Dappled, _ => Shading.Toy,
            },
            NeedsPicture = surface == "picture",
        };

        Vector3 Corner(string name, string acrossName) =>
            Numbers(_accessors[first], name, default).AsVector3() with { X = -Numbers(_accessors[first], acrossName, default).X };
    }

    /// <summary>The numbers behind an accessor.</summary>
    public ReadOnlySpan<T> Values<T>(int accessor) where T : unmanaged =>
        MemoryMarshal.Cast<byte, T>(_bytes.AsSpan(Start(accessor)))[.._accessors[accessor].GetProperty("count").GetInt32()];

    int Start(int accessor)
    {
        var facts = _accessors[accessor];
        return _data + Offset(_views[facts.GetProperty("bufferView").GetInt32()]) + Offset(facts);
        static int Offset(JsonElement of) => of.TryGetProperty("byteOffset", out var offset) ? offset.GetInt32() : 0;
    }

    static Vector4 Numbers(JsonElement node, string name, Vector4 usual)
    {
        if (!node.TryGetProperty(name, out var numbers)) return usual;
        int i = 0;
        foreach (var number in numbers.EnumerateArray()) usual[i++] = number.GetSingle();
        return usual;
    }

    public static Vector3 Mirror(Vector3 v) => v with { X = -v.X };
    public static Quaternion Mirror(Quaternion q) => new(q.X, -q.Y, -q.Z, q.W);
}
