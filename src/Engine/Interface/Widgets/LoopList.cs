namespace LarderLane.Engine;

/// <summary>
/// A scrolled list of any length that keeps only as many cells as can be seen. Each cell is filled for its row before it is drawn;
/// rows may have different heights.
/// </summary>
public sealed class LoopList : Component
{
    /// <summary>The template of all cells.</summary>
    public SceneObject? Cell { get; set; }

    /// <summary>Fills a cell for a row.</summary>
    public Action<SceneObject, int>? Fill { get; set; }
    public Axis Axis { get; set; } = Axis.Vertical;
    public float Spacing { get; set; }
    public float Padding { get; set; }

    /// <summary>How many rows there are. Takes effect with the next <see cref="Refill"/> or <see cref="Refresh"/>.</summary>
    public int Count { get; set; }

    /// <summary>Fills the list anew, with the given row at its beginning.</summary>
    public void Refill(int fromRow = 0) { }

    /// <summary>Fills the visible cells again, where they are.</summary>
    public void Refresh() { }

    /// <summary>Takes all cells away.</summary>
    public void Clear() { }

    /// <summary>Scrolls by canvas units, towards the end of the list when positive.</summary>
    public void ScrollBy(float offset) { }

    /// <summary>The cell that shows a row now, if any does.</summary>
    public SceneObject? CellOf(int row) => null;
}
