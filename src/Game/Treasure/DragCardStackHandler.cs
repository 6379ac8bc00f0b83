namespace LarderLane;

/// <summary>The list in which the opened stacks can be looked at again.</summary>
public sealed class DragCardStackHandler : Component
{
    public OpenCardPopup cardPopup = null!;
    public SnapList scrollPositionController = null!;

    public void Show() => UpdateData();
    public void Hide() => Object.Active = false;

    public void UpdateData()
    {
        var stacks = cardPopup.GetCardStackItemList();
        if (stacks.Count == 0) return;
        if (stacks.Count is 2 or 3)
        {
            foreach (var stack in stacks) stack.StandInRow(stacks.Count);
            return;
        }
        scrollPositionController.Place = static (cell, place) =>
        {
            cell.Active = place is >= 0 and <= 1;
            cell.Get<CardStackItem>()!.UpdatePosition(place);
        };
        Object.Active = true;
        scrollPositionController.UseCells(stacks.Select(static stack => stack.Object));
        if (cardPopup.CurrentBag != CardBagType.None) scrollPositionController.JumpTo(stacks.Count);
    }
}
