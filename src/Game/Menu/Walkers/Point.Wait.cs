namespace LarderLane;

public abstract partial class Point
{
    /// <summary>Holds the walker until somebody lets him go on.</summary>
    public sealed class Wait : Point
    {
        public override void OnStart(PointsManager walker)
        {
            walker.Wait = true;
            walker.TargetAnim?.Stop();
        }
    }
}
