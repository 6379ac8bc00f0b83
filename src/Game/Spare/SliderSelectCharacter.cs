/*
 * Remembers the direction of the last wide enough drag event; the end of a drag clears IsSlider
 * but leaves m_Dir standing.
 */
namespace LarderLane;

/// <summary>Tells which way a finger goes across it.</summary>
public sealed class SliderSelectCharacter : Component, IDrag, IDragEnd
{
    public enum SliderDirect { Right, Left, None }

    const float Far = 45;

    public bool IsSlider;
    public SliderDirect m_Dir = SliderDirect.None;

    public void OnDrag(PointerEvent e)
    {
        // Looks at this event's Delta alone: -60 gives Right, 60 gives Left, and 45 is still
        // ignored.
        if (MathF.Abs(e.Delta.X) <= Far) return;
        m_Dir = e.Delta.X < 0 ? SliderDirect.Right : SliderDirect.Left;
        IsSlider = true;
    }

    public void OnDragEnd(PointerEvent e) => SliderAction();
    public void SliderAction() => IsSlider = false;
}
