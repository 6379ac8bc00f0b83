namespace LarderLane;

/// <summary>
/// The bar at the end of the tow's rope. It is turned along the rope, between the runner's hands or on its way from the shark and back.
/// </summary>
public sealed class TowHandle : Component
{
    const float SecondsBack = 0.5f;

    public Transform left = null!, right = null!;

    /// <summary>0 at the shark, 1 in the hands.</summary>
    public float reach = 1;
    public bool isHeld = true;

    protected override int Order => -50;

    public void Show(bool on)
    {
        Object.SetActive(on);
        (reach, isHeld) = (1, true);
    }

    protected override void LateUpdate()
    {
        if (!isHeld) reach = MathF.Max(0, reach - Time.Delta / SecondsBack);
        var hands = (left.Position + right.Position) / 2;
        if (SharkRun.Instance.RopeEnd is not { } shark)
        {
            Transform.Position = hands;
            return;
        }
        Transform.Position = Maths.Lerp(shark, hands, reach);
        if (reach > 0) Transform.LookAt(shark);
    }
}
