namespace LarderLane;

/// <summary>Touching the bag or box opens it.</summary>
public sealed class DragOpenCardHandler : Component, IPointerDown, IPointerUp
{
    public OpenCardPopup? cardPopup;
    public OpenSymbolCardPopUp? symbolCardPopup;
    public bool readyDragOpen;

    public void Show() => Switch(true);
    public void Hide() => Switch(false);

    void Switch(bool on)
    {
        Object.Active = on;
        readyDragOpen = false;
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (cardPopup is { CurrentBag: not CardBagType.None })
        {
            readyDragOpen = true;
            cardPopup.StartOpenCardBag();
        }
        if (symbolCardPopup is { curCardBagType: not CardBagType.None })
        {
            readyDragOpen = true;
            symbolCardPopup.StartOpenCardBag();
        }
    }

    public void OnPointerUp(PointerEvent e) => readyDragOpen = false;
}
