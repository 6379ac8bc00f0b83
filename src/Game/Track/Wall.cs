namespace LarderLane;

/// <summary>A wall beside the track on which the runner can run once.</summary>
public sealed partial class Wall : BaseO
{
    public SwipeDir swipeDir;
    public BoxCollider? bCollider;
    public float height;
    public Bounds bounds;

    /// <summary>Keeps the authored side.</summary>
    public bool IsFixedWall;

    public BoxCollider? Collider => bCollider;
    public float Height => height;
    public Bounds Bounds => bounds;

    public override void OnActivate()
    {
        if (bCollider == null) return;
        bCollider.Enabled = true;
        bounds = bCollider.Bounds;
        if (!IsFixedWall) swipeDir = Transform.LocalPosition.X > 0 ? SwipeDir.Right : SwipeDir.Left;
    }

    public override void OnDeactivate() => OnTrigger();

    public void OnTrigger()
    {
        if (bCollider != null) bCollider.Enabled = false;
    }
}
