/*
 * Turns an index into an offset from the circle's centre, in the plane across the chosen axis.
 */
namespace LarderLane;

/// <summary>Even places on a circle around an axis.</summary>
public sealed partial class CalcCircularPoint(int count, CalcCircularPoint.Axis axis = CalcCircularPoint.Axis.Z, float radius = 1)
{
    public Vector3 CalcCenterOffset(int index)
    {
        // The angle is index / count of a full turn: with count 4, index 1 on axis Z lies at about
        // (0, radius, 0).
        var (sin, cos) = MathF.SinCos(index * MathF.PI * 2 / count);
        return radius * axis switch { Axis.X => new(0, cos, sin), Axis.Y => new(cos, 0, sin), Axis.Z => new(cos, sin, 0), _ => Vector3.Zero };
    }
}
