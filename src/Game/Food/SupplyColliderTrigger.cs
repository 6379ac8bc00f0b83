namespace LarderLane;

/// <summary>Tells the dinner table when the dish that is being dragged has reached this part of it.</summary>
public sealed class SupplyColliderTrigger : Component
{
    public RectTransform? dragged;
    bool _isOver;

    protected override void Update()
    {
        bool isOver = dragged is { Object.IsActiveInHierarchy: true }
            && ((RectTransform)Transform).ToShare(dragged.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };
        if (isOver && !_isOver && DinnerScreen.instace is { } table) table.triggleBtn = true;
        _isOver = isOver;
    }
}
