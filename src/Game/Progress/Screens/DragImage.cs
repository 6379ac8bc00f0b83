namespace LarderLane;

/// <summary>Where a swipe turns the carousel: to the left the next one comes.</summary>
public sealed class DragImage : Component, IDragBegin, IDrag
{
    const float Far = 30;

    public Action<int> Swiped = null!;

    float _way;

    public void OnDragBegin(PointerEvent e) => _way = 0;

    public void OnDrag(PointerEvent e)
    {
        if (MathF.Abs(_way) > Far) return;
        _way += e.Delta.X;
        if (MathF.Abs(_way) > Far) Swiped(_way < 0 ? 1 : -1);
    }
}
