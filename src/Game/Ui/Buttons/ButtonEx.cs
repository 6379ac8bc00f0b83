/*
 * Paints lists of texts and images in one of two colours. Pointer events switch the pressed
 * colours by themselves, while the colours for a usable or unusable button change only when
 * updateBtnInteractiveState is called. Both ways do nothing without a button or with useStateTxt
 * off.
 */
namespace LarderLane;

/// <summary>Recolours texts and images of a button while it is pressed, and when it can't be used.</summary>
public sealed class ButtonEx : UGUIEx, IPointerDown, IPointerUp, IPointerExit
{
    public sealed record BtnStateTxt(Text? txt, Color normalColor, Color btnPressColor);
    public sealed record BtnStateImg(Image? img, Color normalColor, Color btnPressColor);
    public sealed record BtnInteractableTxt(Text? txt, Color interactableColor, Color nonInteractiveColor);
    public sealed record BtnInteractableImg(Image? img, Color interactableColor, Color nonInteractiveColor);

    public Button? btn;
    /// <summary>
    /// Despite its name it governs images too, and both kinds of recolouring.
    /// </summary>
    public bool useStateTxt;
    public BtnStateTxt[] stateTxts = [];
    public BtnInteractableTxt[] interactableTxts = [];
    public BtnStateImg[] stateImgs = [];
    public BtnInteractableImg[] interactableImgs = [];

    public void OnPointerDown(PointerEvent e) => SetPressed(true);
    public void OnPointerUp(PointerEvent e) => SetPressed(false);
    /// <summary>
    /// Leaving the button changes nothing; the pressed colours stay until the pointer is released.
    /// </summary>
    public void OnPointerExit(PointerEvent e) { }

    void SetPressed(bool pressed)
    {
        if (btn == null || !useStateTxt) return;
        foreach (var part in stateTxts) Paint(part.txt, pressed ? part.btnPressColor : part.normalColor);
        foreach (var part in stateImgs) Paint(part.img, pressed ? part.btnPressColor : part.normalColor);
    }

    /// <summary>
    /// Reads Interactable at the moment of the call, so call it after each change of that value.
    /// </summary>
    public void updateBtnInteractiveState()
    {
        if (btn == null || !useStateTxt) return;
        foreach (var part in interactableTxts) Paint(part.txt, btn.Interactable ? part.interactableColor : part.nonInteractiveColor);
        foreach (var part in interactableImgs) Paint(part.img, btn.Interactable ? part.interactableColor : part.nonInteractiveColor);
    }

    static void Paint(Graphic? part, Color color)
    {
        // Entries without a text or image are passed over.
        if (part != null) part.Color = color;
    }
}
