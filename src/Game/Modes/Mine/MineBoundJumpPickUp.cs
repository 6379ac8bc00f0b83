namespace LarderLane;

/// <summary>Throws the runner out of his mine cart towards the next one; the empty cart stays behind.</summary>
public sealed class MineBoundJumpPickUp : BoundJumpPickup
{
    public Transform? EndTrans;
    public Renderer? MineCarMesh;

    protected override bool HasSound => false;

    public override void OnActivate()
    {
        base.OnActivate();
        ShowCart(false);
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        ShowCart(false);
    }

    protected override void Jump(Game game)
    {
        game.PickupMineBound(jumpHeight, jumpDistance, totalDistance, Transform.Position.Y, IsOutCtl, curJumpSpeed, EndPos, EndTrans);
        ShowCart(true);
    }

    void ShowCart(bool on)
    {
        if (MineCarMesh != null) MineCarMesh.Enabled = on;
    }
}
