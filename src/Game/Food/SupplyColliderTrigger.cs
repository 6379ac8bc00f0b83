namespace LarderLane;

/// <summary>Tells the dinner table when the dish that is being dragged has reached the character.</summary>
public sealed class SupplyColliderTrigger : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (DinnerScreen.instace is { } table) table.triggleBtn = true;
    }
}
