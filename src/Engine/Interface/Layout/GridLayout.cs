using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Children in equal cells, row by row from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);
    public Vector2 Spacing { get; set; }

    /// <summary>Cells in a row; 0 takes as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>Centres a last row that is not full.</summary>
    public bool CentresLastRow { get; set; }

    /// <summary>The number of rows that the children fill.</summary>
    public int Rows => (Placed.Count + ColumnsNow - 1) / ColumnsNow;

    int ColumnsNow =>
        Columns > 0 ? Columns : Math.Max(1, (int)((((RectTransform)Transform).Width - Left - Right + Spacing.X + 0.01f) / (CellSize.X + Spacing.X)));

    public override Vector2 PreferredSize
    {
        get
        {
            int columns = Columns > 0 ? Columns : Math.Min(ColumnsNow, Placed.Count);
            return new(Extent(columns, CellSize.X, Spacing.X) + Left + Right, Extent(Rows, CellSize.Y, Spacing.Y) + Top + Bottom);
        }
    }

    public override void Arrange()
    {
        var own = ((RectTransform)Transform).Size;
        int columns = ColumnsNow;
        var children = Placed;
        float x = Left + Start(AlignX, own.X - Left - Right, Extent(Math.Min(columns, children.Count), CellSize.X, Spacing.X));
        float y = Top + Start(AlignY, own.Y - Top - Bottom, Extent((children.Count + columns - 1) / columns, CellSize.Y, Spacing.Y));
        for (int i = 0; i < children.Count; i++)
        {
            int row = i / columns, missing = Math.Max(0, (row + 1) * columns - children.Count);
            float shift = CentresLastRow && row > 0 ? missing * (CellSize.X + Spacing.X) / 2 : 0;
            children[i].Size = CellSize;
            Put(children[i], x + shift + i % columns * (CellSize.X + Spacing.X), y + row * (CellSize.Y + Spacing.Y));
        }
    }

    static float Extent(int cells, float size, float spacing) => Math.Max(0, cells * (size + spacing) - spacing);
}
