namespace LarderLane;

/// <summary>Lies on a card in a list: hands drags along the list on to it, keeps those across it, and tells the way of both.</summary>
public sealed class CDragOnCard : Component, IDragBegin, IDrag, IDragEnd
{
    public enum DragPosition { Left, Right, Up, Down }

    public ScrollView m_ScrollRect = null!;
    public DragPosition m_dragPosition;
    public Action<DragPosition>? DragCallBack;

    /// <summary>The present drag stays with the card.</summary>
    public bool isSelf;

    public bool isVertical => m_ScrollRect.Vertical;

    public void OnDragBegin(PointerEvent e)
    {
        var way = e.Position - e.PressPosition;
        isSelf = isVertical ? MathF.Abs(way.X) > MathF.Abs(way.Y) : MathF.Abs(way.X) < MathF.Abs(way.Y);
        m_dragPosition = isVertical ? way.Y > 0 ? DragPosition.Up : DragPosition.Down : way.X > 0 ? DragPosition.Right : DragPosition.Left;
        GlobalInit.Log(m_dragPosition switch
        {
            DragPosition.Up => "上拖",
            DragPosition.Down => "下拖",
            DragPosition.Right => "右移",
            _ => "左移",
        });
        if (!isSelf) m_ScrollRect.OnDragBegin(e);
    }

    public void OnDrag(PointerEvent e)
    {
        if (!isSelf) m_ScrollRect.OnDrag(e);
    }

    public void OnDragEnd(PointerEvent e)
    {
        if (!isSelf) m_ScrollRect.OnDragEnd(e);
        DragCallBack?.Invoke(m_dragPosition);
    }
}
