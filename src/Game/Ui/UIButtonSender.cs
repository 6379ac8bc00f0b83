namespace LarderLane;

/// <summary>Base of parts that do something on one kind of touch.</summary>
public class UIButtonSender : Component, IPointerClick, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    public enum Trigger { OnClick, OnMouseOver, OnMouseOut, OnPress, OnRelease }

    public Trigger trigger;

    public virtual void OnClick()
    {
        if (trigger == Trigger.OnClick) Send();
    }

    public virtual void OnHover(bool over)
    {
        if (trigger == (over ? Trigger.OnMouseOver : Trigger.OnMouseOut)) Send();
    }

    /// <summary>Press and release are told apart by the receiver.</summary>
    public virtual void OnPress(bool pressed)
    {
        if (trigger == Trigger.OnPress) Send(pressed);
    }

    public virtual void Send() { }
    public virtual void Send(bool pressed) { }

    void IPointerClick.OnPointerClick(PointerEvent e) => OnClick();
    void IPointerEnter.OnPointerEnter(PointerEvent e) => OnHover(true);
    void IPointerExit.OnPointerExit(PointerEvent e) => OnHover(false);
    void IPointerDown.OnPointerDown(PointerEvent e) => OnPress(true);
    void IPointerUp.OnPointerUp(PointerEvent e) => OnPress(false);
}
