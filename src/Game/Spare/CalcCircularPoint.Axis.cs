/*
 * Names the axis a circle lies around; CalcCenterOffset picks its plane by it.
 */
namespace LarderLane;

public sealed partial class CalcCircularPoint
{
    public enum Axis { X, Y, Z }
}
