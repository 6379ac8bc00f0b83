using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A scrolled list of any length that keeps only as many cells as can be seen. Each cell is filled for its row before it is drawn;
/// rows may have different heights.
/// </summary>
public sealed class LoopList : ScrollView
{
    readonly record struct Shown(int Row, SceneObject Cell);

    /// <summary>Room beyond the edges that is filled already.</summary>
    const float Ahead = 40;

    [NotCopied] List<Shown>? _shown;
    [NotCopied] Stack<SceneObject>? _spare;
    [NotCopied] List<ILayout>? _layouts;
    [NotCopied] float[]? _starts;           // of each row, and the end of the last one
    Vector2 _view;
    int _count;
    bool _isPlacing;

    /// <summary>The template of all cells.</summary>
    public SceneObject? Cell { get; set; }

    /// <summary>Fills a cell for a row.</summary>
    public Action<SceneObject, int>? Fill { get; set; }

    public Axis Axis
    {
        get => Horizontal ? Axis.Horizontal : Axis.Vertical;
        set => (Horizontal, Vertical) = (value == Axis.Horizontal, value == Axis.Vertical);
    }

    public float Spacing { get; set; }

    /// <summary>Room before the first and behind the last row.</summary>
    public float Padding { get; set; }

    /// <summary>How many rows there are. Takes effect with the next <see cref="Refill"/> or <see cref="Refresh"/>.</summary>
    public int Count { get; set; }

    /// <summary>Fills the list anew, with the given row at its beginning.</summary>
    public void Refill(int fromRow = 0)
    {
        Clear();
        if (Count == 0 || Cell == null) return;
        SetCount(Count);
        Stop();
        // twice, because the row before it may turn out to have another height
        for (int i = 0; i < 2; i++)
        {
            Offset = _starts![Math.Clamp(fromRow, 0, _count - 1)] - (fromRow <= 0 ? 0 : Padding);
            Place();
        }
        ScrollBy(default);
    }

    /// <summary>Fills the visible cells again, where they are.</summary>
    public void Refresh()
    {
        if (_starts == null)
        {
            Refill();
            return;
        }
        if (_count != Count) SetCount(Count);
        for (int i = _shown!.Count - 1; i >= 0; i--)
            if (_shown[i].Row >= _count) Recycle(i);
            else FillCell(_shown[i], _starts![_shown[i].Row + 1] <= Offset);
        Place();
        ScrollBy(default);
    }

    /// <summary>Takes all cells away.</summary>
    public void Clear()
    {
        for (int i = (_shown ??= []).Count - 1; i >= 0; i--) Recycle(i);
        (_starts, _count) = (null, 0);
    }

    /// <summary>Scrolls by canvas units, towards the end of the list when positive.</summary>
    public void ScrollBy(float offset) => ScrollBy(Horizontal ? new(-offset, 0) : new Vector2(0, offset));

    /// <summary>The cell that shows a row now, if any does.</summary>
    public SceneObject? CellOf(int row)
    {
        foreach (var shown in _shown ?? [])
            if (shown.Row == row) return shown.Cell;
        return null;
    }

    /// <summary>The first row that is at least partly in view.</summary>
    public int FirstRow => _starts == null ? 0 : RowAt(Offset);

    // ---- geometry along the axis, from the beginning of the content

    float Room => Horizontal ? Rect.Width : Rect.Height;

    /// <summary>How far the view has moved into the content.</summary>
    float Offset
    {
        get => Horizontal ? Rect.Rect.X - Area.X : Area.Y + Area.Height - Rect.Rect.Y - Rect.Height;
        set
        {
            float way = value - Offset;
            Content!.LocalPosition += Horizontal ? new Vector3(-way, 0, 0) : new(0, way, 0);
        }
    }

    int RowAt(float offset)
    {
        int found = Array.BinarySearch(_starts!, 0, _count, offset);
        return Math.Clamp(found < 0 ? ~found - 1 : found, 0, Math.Max(0, _count - 1));
    }

    void SetCount(int count)
    {
        var before = _starts;
        int known = before == null ? 0 : Math.Min(_count, count);
        var template = (RectTransform)Cell!.Transform;
        float usual = Horizontal ? template.Width : template.Height;
        _starts = new float[count + 1];
        _starts[0] = Padding;
        for (int i = 0; i < count; i++) _starts[i + 1] = _starts[i] + (i < known ? before![i + 1] - before[i] : usual + Spacing);
        _count = count;
        MeasureContent();
    }

    void MeasureContent()
    {
        if (Content == null)
        {
            var content = new SceneObject("Content", new RectTransform().Stretch()) { Layer = Object.Layer };
            Content = (RectTransform)content.Transform;
            content.SetParent(Object, false);
        }
        // it grows away from its beginning
        Content.Pivot = Horizontal ? new(0, 0.5f) : new(0.5f, 1);
        Content.AnchorMin = Horizontal ? Vector2.Zero : new(0, 1);
        Content.AnchorMax = Horizontal ? new(0, 1) : Vector2.One;
        float length = _starts![_count] - (_count > 0 ? Spacing : 0) + Padding;
        Content.SizeDelta = Horizontal ? new(length, 0) : new(0, length);
    }

    // ---- cells

    private protected override void OnMoved() => Place();

    protected internal override void LateUpdate()
    {
        base.LateUpdate();
        if (_starts != null && _view != Rect.Size) Place();
    }

    /// <summary>Recycles the cells that left the view and fills those that enter it.</summary>
    void Place()
    {
        if (_starts == null || _isPlacing || _count == 0) return;
        _isPlacing = true;
        _view = Rect.Size;
        float offset = Offset;
        for (int i = _shown!.Count - 1; i >= 0; i--)
            if (_starts[_shown[i].Row + 1] < offset - Ahead || _starts[_shown[i].Row] > offset + Room + Ahead) Recycle(i);
        // Upwards from the first row in view, then downwards: real heights become known on the way.
        if (_shown.Count == 0) Show(RowAt(offset));
        int first = int.MaxValue;
        foreach (var shown in _shown) first = Math.Min(first, shown.Row);
        while (first > 0 && _starts[first] > Offset - Ahead) Show(--first, isAbove: true);
        for (int row = first + 1; row < _count && _starts[row] < Offset + Room + Ahead; row++)
            if (CellOf(row) == null) Show(row);
        _isPlacing = false;
    }

    void Show(int row, bool isAbove = false)
    {
        var cell = (_spare ??= []).Count > 0 ? _spare.Pop() : NewCell();
        cell.SetActive(true);
        var shown = new Shown(row, cell);
        _shown!.Add(shown);
        FillCell(shown, isAbove);
    }

    SceneObject NewCell()
    {
        var cell = Cell!.Clone();
        cell.Name = Cell.Name;
        cell.Active = true;
        cell.SetParent(Content!.Object, false);
        var rect = (RectTransform)cell.Transform;
        if (Horizontal) (rect.AnchorMin, rect.AnchorMax) = (new(0, rect.AnchorMin.Y), new(0, rect.AnchorMax.Y));
        else (rect.AnchorMin, rect.AnchorMax) = (new(rect.AnchorMin.X, 1), new(rect.AnchorMax.X, 1));
        return cell;
    }

    /// <param name="isAbove">What is in view lies behind this row and stays where it is, whatever height the row turns out to have.</param>
    void FillCell(Shown shown, bool isAbove)
    {
        try { Fill?.Invoke(shown.Cell, shown.Row); }
        catch (Exception fault) { World.Current.Report(fault, this); }
        var rect = (RectTransform)shown.Cell.Transform;
        (_layouts ??= []).Clear();
        foreach (var layout in shown.Cell.GetAllInChildren(_layouts)) layout.Arrange();
        float length = (Horizontal ? rect.Width : rect.Height) + Spacing, change = length - (_starts![shown.Row + 1] - _starts[shown.Row]);
        if (MathF.Abs(change) > 0.01f)
        {
            float offset = Offset;
            for (int i = shown.Row + 1; i <= _count; i++) _starts[i] += change;
            MeasureContent();
            Offset = isAbove ? offset + change : offset;
            foreach (var other in _shown!) Put(other);
        }
        else Put(shown);
    }

    void Put(Shown shown)
    {
        var rect = (RectTransform)shown.Cell.Transform;
        float start = _starts![shown.Row];
        rect.AnchoredPosition = Horizontal ? new(start + rect.Width * rect.Pivot.X, rect.AnchoredPosition.Y)
            : new(rect.AnchoredPosition.X, -start - rect.Height * (1 - rect.Pivot.Y));
    }

    void Recycle(int index)
    {
        var cell = _shown![index].Cell;
        _shown.RemoveAt(index);
        if (cell.IsDestroyed) return;
        cell.SetActive(false);
        (_spare ??= []).Push(cell);
    }
}
