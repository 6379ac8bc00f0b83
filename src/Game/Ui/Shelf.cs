namespace LarderLane;

/// <summary>Shows all its cells at once, in one row or in two, as large as its place lets them be.</summary>
public sealed class Shelf : Component
{
    const float Gap = 10;

    readonly List<SceneObject> _cells = [];

    /// <summary>The template; a cell fills itself in <see cref="ScrollCellCallBack.ScrollCellIndex"/>.</summary>
    public SceneObject Cell = null!;

    public void Fill(int count)
    {
        Vector2 gap = new(Gap), place = ((RectTransform)Transform).Size + gap, cell = ((RectTransform)Cell.Transform).Size;
        int rows = SizeIn(1) < SizeIn(2) ? 2 : 1, columns = (count + rows - 1) / rows;
        var step = cell * SizeIn(rows) + gap;
        while (_cells.Count < count)
        {
            _cells.Add(Cell.Clone());
            _cells[^1].Name = Cell.Name;
            _cells[^1].SetParent(Object, false);
        }
        for (int i = 0; i < _cells.Count; i++)
        {
            _cells[i].Active = i < count;
            if (i >= count) continue;
            int row = i / columns, inRow = Math.Min(columns, count - row * columns);
            _cells[i].LocalPosition = new((i % columns - (inRow - 1) / 2f) * step.X, ((rows - 1) / 2f - row) * step.Y, 0);
            _cells[i].LocalScale = new(SizeIn(rows));
            _cells[i].Get<ScrollCellCallBack>()!.ScrollCellIndex(i);
        }

        float SizeIn(int rows)
        {
            var room = (place / new Vector2(Math.Max(1, (count + rows - 1) / rows), rows) - gap) / cell;
            return Math.Min(1, Math.Min(room.X, room.Y));
        }
    }
}
