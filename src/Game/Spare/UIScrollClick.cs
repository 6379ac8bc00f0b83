/*
 * Both kinds of tap end in a ScrollClicked call on the target; the public OnClick prefers the
 * first touch to the pointer.
 */
namespace LarderLane;

/// <summary>Tells a list where it was tapped.</summary>
public sealed class UIScrollClick : Component, IPointerClick
{
    public SceneObject? target;

    public void OnClick() => OnClick(Input.Touches.Count > 0 ? Input.Touches[0].Position : Input.PointerPosition);

    void OnClick(Vector2 screenPosition) => target?.Call("ScrollClicked", screenPosition);

    void IPointerClick.OnPointerClick(PointerEvent e) => OnClick(e.ScreenPosition);
}
