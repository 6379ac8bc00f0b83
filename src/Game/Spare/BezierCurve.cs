/*
 * Computes points on a quadratic Bezier curve, from given positions or from three transforms.
 */
namespace LarderLane;

/// <summary>Points of a bend between two places.</summary>
public sealed class BezierCurve : Component
{
    public Transform start = null!, end = null!, center = null!;
    public Vector3[] CurRealPoint = [];

    public static Vector3[] GetPathPoints(Vector3 start, Vector3 end, Vector3 control, int count)
    {
        // Both ends are included, so a count of 10 gives 11 points.
        var points = new Vector3[count + 1];
        for (int i = 0; i <= count; i++)
        {
            float t = i / (float)count;
            // At t = 0.5 this weighs start, control and end as 1/4, 1/2, 1/4.
            points[i] = Vector3.Lerp(Vector3.Lerp(start, control, t), Vector3.Lerp(control, end, t), t);
        }
        return points;
    }

    public void GegRealPoint() => CurRealPoint = GetPathPoints(start.Position, end.Position, center.Position - 10 * Vector3.UnitY, 10);
}
