using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A mesh in memory. It reaches the graphics card when it is first drawn.</summary>
public sealed class MeshData
{
    public const int MaxVertices = 65536;

    readonly Func<MeshContent>? _read;
    MeshContent? _content;
    GpuMesh? _gpu;
    Gpu? _closing;

    public MeshData(Vertex[] vertices, int[] indices, Pull[]? pulls = null)
        : this(new MeshContent(vertices, Array.ConvertAll(indices, static i => (ushort)i), pulls), [indices.Length]) { }

    /// <param name="corners">How many corners each level of detail has, from the full mesh to the coarsest.</param>
    /// <param name="read">Gets the content, now and whenever it is needed again.</param>
    internal MeshData(int[] corners, Func<MeshContent> read) : this(read(), corners) => _read = read;

    /// <summary>A mesh whose measures are known before anybody needs its content.</summary>
    internal MeshData(int[] corners, MeshPlace place, in Bounds bounds, float radius) =>
        (Corners, _read, Skinned, Bounds, Radius) = (corners, place.Read, place.Pulls != null, bounds, radius);

    MeshData(MeshContent content, int[] corners)
    {
        var vertices = content.Vertices;
        if (vertices.Length > MaxVertices) throw new ArgumentException($"{vertices.Length} vertices in one mesh; at most {MaxVertices}.");
        (_content, Corners) = (content, corners);
        Skinned = content.Pulls != null;
        var box = Bounds.None;
        foreach (ref readonly var vertex in vertices.AsSpan()) box = box.With(vertex.Position);
        Bounds = vertices.Length == 0 ? default : box;
        float reach = 0;
        foreach (ref readonly var vertex in vertices.AsSpan()) reach = MathF.Max(reach, Vector3.DistanceSquared(vertex.Position, Bounds.Center));
        Radius = MathF.Sqrt(reach);
    }

    public bool Skinned { get; }
    public Bounds Bounds { get; }

    /// <summary>What it is made of, unless a material says otherwise.</summary>
    public Shading Shading { get; init; }

    /// <summary>Shows a picture of its own instead of the palette; not drawn before it has got one.</summary>
    public bool NeedsPicture { get; init; }

    /// <summary>Reach from the middle of the bounds.</summary>
    public float Radius { get; }

    public ReadOnlySpan<Vertex> Vertices => Content.Vertices;

    /// <summary>The corners of the full mesh's triangles.</summary>
    public ReadOnlySpan<ushort> Indices => IndicesAt(0);

    internal int[] Corners { get; }
    internal MeshContent Content => _content ??= _read!();

    /// <summary>The level itself, or the one before it where no coarser mesh was worth having.</summary>
    internal int LevelAt(int level)
    {
        level = Math.Min(level, Corners.Length - 1);
        while (level > 0 && Corners[level] == 0) level--;
        return level;
    }

    internal ReadOnlySpan<ushort> IndicesAt(int level) => Content.Indices.AsSpan(FirstCorner(level), Corners[level]);

    internal int FirstCorner(int level)
    {
        int first = 0;
        for (int i = 0; i < level; i++) first += Corners[i];
        return first;
    }

    internal bool IsSent => _gpu != null;

    /// <summary>The graphics card's copy. The one in memory goes when it can be had again.</summary>
    internal GpuMesh Gpu(Gpu gpu)
    {
        if (_gpu != null) return _gpu;
        _gpu = new GpuMesh(this);
        if (_closing != gpu) gpu.OnClose(Unload);
        _closing = gpu;
        if (_read != null) _content = null;
        return _gpu;
    }

    /// <summary>Takes it off the graphics card until somebody sees it again.</summary>
    internal void Unload()
    {
        _gpu?.Unload();
        _gpu = null;
    }
}
