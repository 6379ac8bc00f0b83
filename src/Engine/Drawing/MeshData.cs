using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A mesh in memory. It reaches the graphics card when it is first drawn.</summary>
public sealed class MeshData
{
    public const int MaxVertices = 65536;

    public MeshData(Vertex[] vertices, int[] indices, bool skinned = false)
    {
        if (vertices.Length > MaxVertices) throw new ArgumentException($"{vertices.Length} vertices in one mesh; at most {MaxVertices}.");
        Vertices = vertices;
        Indices = Array.ConvertAll(indices, static i => (ushort)i);
        Skinned = skinned;
        var box = Bounds.None;
        foreach (ref readonly var vertex in vertices.AsSpan()) box = box.With(vertex.Position);
        Bounds = vertices.Length == 0 ? default : box;
        foreach (ref readonly var vertex in vertices.AsSpan()) Radius = MathF.Max(Radius, Vector3.Distance(vertex.Position, Bounds.Center));
    }

    public Vertex[] Vertices { get; }
    public ushort[] Indices { get; }
    public bool Skinned { get; }
    public Bounds Bounds { get; }

    /// <summary>What it is made of, unless a material says otherwise.</summary>
    public Shading Shading { get; init; }

    /// <summary>Shows a picture of its own instead of the palette; not drawn before it has got one.</summary>
    public bool NeedsPicture { get; init; }

    /// <summary>Reach from the middle of the bounds.</summary>
    public float Radius { get; }

    GpuMesh? _gpu;
    volatile MeshData[]? _coarser;
    bool _asked;

    /// <summary>A copy with less detail for things far away. Another thread makes it; until then there is none.</summary>
    internal MeshData? AtLevel(int level)
    {
        if (_coarser is { } ready) return ready[level - 1];
        if (!_asked) Task.Run(() => _coarser = [.. Enumerable.Range(1, MeshDetail.Levels).Select(l => MeshDetail.Simplify(this, l))]);
        _asked = true;
        return null;
    }

    internal GpuMesh Gpu(Gpu gpu) => _gpu?.Gpu == gpu ? _gpu : _gpu = new GpuMesh(gpu, this);
}
