namespace LarderLane.Engine;

/// <summary>Children side by side, from the left.</summary>
public sealed class RowLayout : LineLayout
{
    private protected override Axis Axis => Axis.Horizontal;
}
