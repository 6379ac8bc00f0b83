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

    public readonly Vertex Moved(in Matrix4x4 place) => this with
    {
        Position = Vector3.Transform(Position, place),
        Normal = PackNormal(Vector3.TransformNormal(UnpackNormal(Normal), place)),
    };
}
