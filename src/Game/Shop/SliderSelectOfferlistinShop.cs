namespace LarderLane;

/// <summary>Turns the pages of the shop's offers by swipes. What goes up or down is left to the list around it.</summary>
public sealed class SliderSelectOfferlistinShop : Component, IDragFilter, IDrag, IDragEnd
{
    /// <summary>Of one movement, in pixels of a picture that is 1080 wide.</summary>
    const float LeastStep = 45, PixelsAUnit = 3;

    public ShopScreen curScreen = null!;
    public bool IsSlider;
    public SliderDirect m_Dir = SliderDirect.None;

    public bool WantsDrag(PointerEvent e)
    {
        var way = e.Position - e.PressPosition;
        return MathF.Abs(way.X) > MathF.Abs(way.Y);
    }

    public void OnDrag(PointerEvent e)
    {
        float step = e.Delta.X * PixelsAUnit;
        if (MathF.Abs(step) <= LeastStep) return;
        m_Dir = step < 0 ? SliderDirect.Right : SliderDirect.Left;
        IsSlider = true;
    }

    public void OnDragEnd(PointerEvent e) => SliderAction();

    public void SliderAction()
    {
        if (!IsSlider) return;
        IsSlider = false;
        curScreen.OfferListChange(m_Dir == SliderDirect.Right);
    }
}
