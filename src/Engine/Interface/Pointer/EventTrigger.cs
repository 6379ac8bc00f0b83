namespace LarderLane.Engine;

/// <summary>Pointer events of an object for handlers that are added in code.</summary>
public sealed class EventTrigger : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IPointerClick, IDragBegin, IDrag, IDragEnd
{
    public Action<PointerEvent>? Down { get; set; }
    public Action<PointerEvent>? Up { get; set; }
    public Action<PointerEvent>? Enter { get; set; }
    public Action<PointerEvent>? Exit { get; set; }
    public Action<PointerEvent>? Click { get; set; }
    public Action<PointerEvent>? DragBegin { get; set; }
    public Action<PointerEvent>? Drag { get; set; }
    public Action<PointerEvent>? DragEnd { get; set; }

    public void OnPointerDown(PointerEvent e) => Down?.Invoke(e);
    public void OnPointerUp(PointerEvent e) => Up?.Invoke(e);
    public void OnPointerEnter(PointerEvent e) => Enter?.Invoke(e);
    public void OnPointerExit(PointerEvent e) => Exit?.Invoke(e);
    public void OnPointerClick(PointerEvent e) => Click?.Invoke(e);
    public void OnDragBegin(PointerEvent e) => DragBegin?.Invoke(e);
    public void OnDrag(PointerEvent e) => Drag?.Invoke(e);
    public void OnDragEnd(PointerEvent e) => DragEnd?.Invoke(e);
}
