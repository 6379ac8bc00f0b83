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
    readonly JsonElement _root;
    readonly unsafe byte* _data;
    readonly int _length;

    /// <summary>
    /// Where behind the text the numbers of each accessor begin, and how many they are. Who asks the text for the hundredth accessor makes it
    /// read from the first.
    /// </summary>
    readonly (int Start, int Count)[] _numbers;
    readonly int _afterText;

    unsafe ModelReader(string file, JsonElement root, int afterText, byte* data, int length)
    {
        (_file, _root, _afterText, _length) = (file, root, afterText, length);
        _data = data;
        int[] views = [.. root.GetProperty("bufferViews").EnumerateArray().Select(Offset)];
        _numbers = [.. root.GetProperty("accessors").EnumerateArray().Select(facts =>
            (views[facts.GetProperty("bufferView").GetInt32()] + Offset(facts), facts.GetProperty("count").GetInt32()))];

        static int Offset(JsonElement of) => of.TryGetProperty("byteOffset", out var offset) ? offset.GetInt32() : 0;
    }

    public static unsafe Model Read(string file)
    {
        using var handle = File.OpenHandle(file);
        Span<byte> head = stackalloc byte[HeadSize];
        Fill(head, 0);
        int size = BinaryPrimitives.ReadInt32LittleEndian(head[12..]), afterText = HeadSize + size + ChunkHead;
        byte[] text = ArrayPool<byte>.Shared.Rent(size);
        try
        {
            Fill(text.AsSpan(0, size), HeadSize);
            using var json = JsonDocument.Parse(text.AsMemory(0, size));
            bool moves = json.RootElement.TryGetProperty("skins", out _) || json.RootElement.TryGetProperty("animations", out _);
            using var data = new Scratch<byte>(moves ? (int)RandomAccess.GetLength(handle) - afterText : 0);        // meshes read theirs later
            Fill(data.Span, afterText);
            fixed (byte* start = data.Span) return new ModelReader(file, json.RootElement, afterText, start, data.Span.Length).Read();
        }
        finally { ArrayPool<byte>.Shared.Return(text); }

        void Fill(Span<byte> bytes, int offset)
        {
            for (int read = 0, n; read < bytes.Length; read += n)
                if ((n = RandomAccess.Read(handle, bytes[read..], offset + read)) == 0) throw new InvalidDataException($"{file} is too short.");
        }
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
        var facts = _root.GetProperty("accessors")[first];
        var place = new MeshPlace(_file, Start(first), _numbers[first].Count, Start(part.GetProperty("indices").GetInt32()),
            corners.Sum(), attributes.TryGetProperty("JOINTS_0", out var pulls) ? Start(pulls.GetInt32()) : null);
        string? surface = _root.GetProperty("materials")[part.GetProperty("material").GetInt32()].GetProperty("name").GetString();
        return new MeshData(corners, place, new(Corner("min", "max"), Corner("max", "min")), reach.GetSingle())
        {
            Shading = surface switch
            {
                "light" => Shading.Light,
                "water" => Shading.Water,
                "metal" => Shading.Metal,
                "dappled" => Shading.Dappled,
                _ => Shading.Toy,
            },
            NeedsPicture = surface == "picture",
        };

        int Start(int accessor) => _afterText + _numbers[accessor].Start;
        Vector3 Corner(string name, string acrossName) =>
            Numbers(facts, name, default).AsVector3() with { X = -Numbers(facts, acrossName, default).X };
    }

    /// <summary>The numbers behind an accessor.</summary>
    public unsafe ReadOnlySpan<T> Values<T>(int accessor) where T : unmanaged =>
        MemoryMarshal.Cast<byte, T>(new ReadOnlySpan<byte>(_data, _length)[_numbers[accessor].Start..])[.._numbers[accessor].Count];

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
