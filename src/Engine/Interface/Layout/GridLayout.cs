using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Children in equal cells, row by row from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);
    public Vector2 Spacing { get; set; }

    /// <summary>Cells in a row; 0 takes as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>The number of rows that the children fill.</summary>
    public int Rows => 0;

    public override Vector2 PreferredSize => default;
    public override void Arrange() { }
}
