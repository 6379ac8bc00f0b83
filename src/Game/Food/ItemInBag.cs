namespace LarderLane;

/// <summary>Something in the bag. It tells about itself as long as a finger rests on it.</summary>
public sealed class ItemInBag : Component, IPointerDown, IPointerUp
{
    const float Above = 66;

    public BagDinnerPopup bdp = null!;

    string _title = "", _text = "";

    public void Show(Sprite? icon, int count, Tone tone, string title, string text)
    {
        Object.Active = true;
        var cell = Get<GoodsCell>()!;
        cell.Show(icon, count, tone);
        cell.Amount.Object.Active = true;               // of a single piece, too
        (_title, _text) = (title, text);
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (e.Id == 0) bdp.Tell(_title, _text, Transform.ToWorld(new(0, Above, 0)));
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (e.Id == 0) bdp.BagitemInfo.Active = false;
    }
}
