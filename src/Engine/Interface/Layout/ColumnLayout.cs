namespace LarderLane.Engine;

/// <summary>Children below each other, from the top.</summary>
public sealed class ColumnLayout : LineLayout
{
    private protected override Axis Axis => Axis.Vertical;
}
