namespace LarderLane.Engine;

/// <summary>
/// A wheel of cells that comes to rest on one of them. It moves no cell itself: each is told its place, 0.5 when it is the chosen one
/// and one <see cref="Interval"/> more or less for each neighbour, and shows itself accordingly.
/// </summary>
public sealed class SnapList : InterfacePart, IDragFilter, IDragBegin, IDrag, IDragEnd, IPointerScroll
{
    const float SnapSeconds = 0.12f, ThrowSeconds = 0.18f;

    [NotCopied] List<(SceneObject Cell, int Index)>? _cells;
    [NotCopied] Stack<SceneObject>? _spare;
    float _position, _target, _speed, _smoothSeconds = SnapSeconds, _lastPlace;
    int _selected = -1;
    bool _isDragged, _ownsCells = true;

    public int Count { get; set; }

    /// <summary>Distance between the places of two neighbours.</summary>
    public float Interval { get; set; } = 0.2f;

    /// <summary>How far a finger moves for one cell, in world units.</summary>
    public float DragLength { get; set; } = 60;
    public Axis Axis { get; set; } = Axis.Vertical;

    /// <summary>The template of the cells; only those with places from 0 to 1 exist. None when the game brings its own.</summary>
    public SceneObject? Cell { get; set; }
    public Action<SceneObject, int>? Fill { get; set; }

    /// <summary>Tells a cell its place.</summary>
    public Action<SceneObject, float>? Place { get; set; }

    /// <summary>Called when another cell has become the chosen one.</summary>
    public Action<int>? Selected { get; set; }

    /// <summary>Where the list stands, in cells; between two numbers while it moves.</summary>
    public float Position => _position;
    public int Index => Math.Clamp((int)MathF.Round(_position), 0, Math.Max(0, Count - 1));

    /// <summary>Uses cells that are there already, one for each index.</summary>
    public void UseCells(IEnumerable<SceneObject> cells)
    {
        _ownsCells = false;
        _cells = [.. cells.Select(static (cell, index) => (cell, index))];
        Count = _cells.Count;
        Show();
    }

    /// <summary>Stands on a cell at once.</summary>
    public void JumpTo(int index)
    {
        _position = _target = Limit(index);
        _speed = 0;
        Show();
        Select();
    }

    /// <summary>Glides to a cell.</summary>
    public void GlideTo(int index, float seconds = 0.3f)
    {
        _target = Limit(index);
        _smoothSeconds = MathF.Max(0.02f, seconds / 3);
    }

    float Limit(float position) => Math.Clamp(position, 0, Math.Max(0, Count - 1));

    // ---- pointer

    public bool WantsDrag(PointerEvent e)
    {
        var way = e.Position - e.PressPosition;
        return IsActiveAndEnabled && MathF.Abs(way.X) > MathF.Abs(way.Y) == (Axis == Axis.Horizontal);
    }

    public void OnDragBegin(PointerEvent e)
    {
        _isDragged = true;
        _speed = 0;
        _lastPlace = Along(e);
    }

    public void OnDrag(PointerEvent e)
    {
        float way = (_lastPlace - Along(e)) / DragLength;
        _lastPlace = Along(e);
        float beyond = _position - Limit(_position);
        if (beyond * way > 0) way *= MathF.Max(0, 0.5f - MathF.Abs(beyond));
        _position += way;
        _speed = way / MathF.Max(0.001f, Time.UnscaledDelta);
        Show();
    }

    public void OnDragEnd(PointerEvent e)
    {
        _isDragged = false;
        _target = MathF.Round(Limit(_position + _speed * ThrowSeconds));
        _smoothSeconds = SnapSeconds;
    }

    public void OnPointerScroll(PointerEvent e, float notches) => GlideTo((int)MathF.Round(_target) - Math.Sign(notches), 0.25f);

    /// <summary>The first cell is on the left or on top.</summary>
    float Along(PointerEvent e) => Axis == Axis.Horizontal ? e.Position.X : -e.Position.Y;

    // ---- moving

    protected internal override void LateUpdate()
    {
        if (_isDragged || _position == _target) return;
        _position = Maths.SmoothDamp(_position, _target, ref _speed, _smoothSeconds, Time.UnscaledDelta);
        if (MathF.Abs(_position - _target) < 0.002f)
        {
            _target = _position = MathF.Round(_target);
            _speed = 0;
        }
        Show();
        if (_position == _target) Select();
    }

    void Select()
    {
        if (Count == 0 || _selected == Index) return;
        _selected = Index;
        Selected?.Invoke(_selected);
    }

    void Show()
    {
        if (_ownsCells && Cell != null) ChooseCells();
        for (int i = 0; i < _cells?.Count; i++) Place?.Invoke(_cells[i].Cell, 0.5f + (_cells[i].Index - _position) * Interval);
        InterfaceSystem.MarkChanged();
    }

    /// <summary>Keeps a cell for each index that has a place from 0 to 1.</summary>
    void ChooseCells()
    {
        _cells ??= [];
        _spare ??= [];
        float reach = 0.5f / Interval;
        int first = Math.Max(0, (int)MathF.Ceiling(_position - reach)), last = Math.Min(Count - 1, (int)MathF.Floor(_position + reach));
        for (int i = _cells.Count - 1; i >= 0; i--)
        {
            if (_cells[i].Index >= first && _cells[i].Index <= last) continue;
            _cells[i].Cell.SetActive(false);
            _spare.Push(_cells[i].Cell);
            _cells.RemoveAt(i);
        }
        for (int index = first; index <= last; index++)
        {
            if (HasCell(index)) continue;
            var cell = _spare.Count > 0 ? _spare.Pop() : World.Current.Instantiate(Cell!, Object);
            cell.SetActive(true);
            _cells.Add((cell, index));
            Fill?.Invoke(cell, index);
        }
    }

    bool HasCell(int index)
    {
        foreach (var known in _cells!)
            if (known.Index == index) return true;
        return false;
    }
}
