using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Children one after the other along an axis.</summary>
public abstract class LineLayout : LayoutGroup
{
    public float Spacing { get; set; }

    /// <summary>Gives children their preferred length along the line, and flexible ones a share of the room left over.</summary>
    public bool SizesAlong { get; set; }

    /// <summary>Makes children as wide as the line itself.</summary>
    public bool FillsAcross { get; set; }

    public bool Reversed { get; set; }

    private protected abstract Axis Axis { get; }
    public override Vector2 PreferredSize => default;
    public override void Arrange() { }
}

public sealed class RowLayout : LineLayout
{
    private protected override Axis Axis => Axis.Horizontal;
}

public sealed class ColumnLayout : LineLayout
{
    private protected override Axis Axis => Axis.Vertical;
}
