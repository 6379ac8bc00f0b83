using System.Numerics;
using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>The one vertex of the game, 24 bytes, as it lies in the model files and on the graphics card.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct Vertex
{
    public Vector3 Position;
    public sbyte NormalX, NormalY, NormalZ, Unused;
    public ushort U, V;      // 0..1
    public uint Color;       // red: how open the place is to the sky; alpha: below 1 it shines by itself

    public Vertex(Vector3 position, Vector3 normal, Vector2 uv)
    {
        Position = position;
        Normal = normal;
        U = (ushort)(Math.Clamp(uv.X, 0, 1) * 65535 + .5f);
        V = (ushort)(Math.Clamp(uv.Y, 0, 1) * 65535 + .5f);
        Color = uint.MaxValue;
    }

    public Vector3 Normal
    {
        readonly get => new Vector3(NormalX, NormalY, NormalZ) / 127;
        set
        {
            var n = value.LengthSquared() > 0 ? Vector3.Normalize(value) * 127 : default;
            (NormalX, NormalY, NormalZ) = ((sbyte)MathF.Round(n.X), (sbyte)MathF.Round(n.Y), (sbyte)MathF.Round(n.Z));
        }
    }

    public readonly Vertex Moved(in Matrix4x4 place) => this with
    {
        Position = Vector3.Transform(Position, place),
        Normal = Vector3.TransformNormal(Normal, place),
    };
}
