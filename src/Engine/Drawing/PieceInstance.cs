using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// One place at which a mesh is drawn: three rows of its matrix and a tint, whose alpha is 2 higher for what keeps its colour in a grey world.
/// </summary>
struct PieceInstance
{
    public Vector4 Row0, Row1, Row2, Tint;

    public void Place(in Matrix4x4 m, float start = 0)
    {
        Row0 = new(m.M11, m.M21, m.M31, m.M41);
        Row1 = new(m.M12, m.M22, m.M32, m.M42);
        Row2 = new(m.M13, m.M23, m.M33, m.M43 - start);
    }
}
