using System.Numerics;
using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>The one vertex of the game, 32 bytes; rigid meshes leave joints and weights at zero.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct Vertex
{
    public Vector3 Position;
    public uint Normal;      // 10-10-10-2, signed
    public ushort U, V;      // 0..1
    public uint Color;       // red: how open the place is to the sky; alpha: below 1 it shines by itself
    public uint Joints;      // 4 x byte
    public uint Weights;     // 4 x byte, sum 255

    public Vertex(Vector3 position, Vector3 normal, Vector2 uv)
    {
        Position = position;
        Normal = PackNormal(normal);
        U = (ushort)(Math.Clamp(uv.X, 0, 1) * 65535 + .5f);
        V = (ushort)(Math.Clamp(uv.Y, 0, 1) * 65535 + .5f);
        Color = uint.MaxValue;
    }

    public static uint PackNormal(Vector3 n)
    {
        n = n.LengthSquared() > 0 ? Vector3.Normalize(n) * 511 : default;
        return ((uint)(int)MathF.Round(n.X) & 1023) | ((uint)(int)MathF.Round(n.Y) & 1023) << 10 | ((uint)(int)MathF.Round(n.Z) & 1023) << 20;
    }

    public static Vector3 UnpackNormal(uint n) => new Vector3((int)(n << 22) >> 22, (int)(n << 12) >> 22, (int)(n << 2) >> 22) / 511;
}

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

    /// <summary>Reach from the middle of the bounds.</summary>
    public float Radius { get; }

    GpuMesh? _gpu;

    internal GpuMesh Gpu(Gpu gpu) => _gpu?.Gpu == gpu ? _gpu : _gpu = new GpuMesh(gpu, this);
}
