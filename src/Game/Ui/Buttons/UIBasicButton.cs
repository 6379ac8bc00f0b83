/*
 * Turns five pointer events into one action: each handler compares its event with the chosen
 * trigger and calls Send only on a match. Derived buttons override Send to act, or a handler to
 * change the matching.
 */
namespace LarderLane;

/// <summary>Base of buttons that act on one kind of touch, the release too.</summary>
public class UIBasicButton : Component, IPointerClick, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    public enum Trigger { OnClick, OnMouseOver, OnMouseOut, OnPress, OnRelease }

    public Trigger trigger;

    public virtual void OnClick()
    {
        if (trigger == Trigger.OnClick) Send();
    }

    public virtual void OnHover(bool over)
    {
        // One handler covers both directions: with OnMouseOut chosen, entering does nothing and
        // leaving sends.
        if (trigger == (over ? Trigger.OnMouseOver : Trigger.OnMouseOut)) Send();
    }

    public virtual void OnPress(bool pressed)
    {
        if (trigger == (pressed ? Trigger.OnPress : Trigger.OnRelease)) Send();
    }

    public virtual void Send() { }

    void IPointerClick.OnPointerClick(PointerEvent e) => OnClick();
    void IPointerEnter.OnPointerEnter(PointerEvent e) => OnHover(true);
    void IPointerExit.OnPointerExit(PointerEvent e) => OnHover(false);
    void IPointerDown.OnPointerDown(PointerEvent e) => OnPress(true);
    void IPointerUp.OnPointerUp(PointerEvent e) => OnPress(false);
}
