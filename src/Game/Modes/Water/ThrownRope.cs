namespace LarderLane;

/// <summary>The rope on its way from the leaping shark to the runner, and in his hands until the shark swims.</summary>
public sealed class ThrownRope : Component
{
    const int Parts = 30;

    public LineRenderer line = null!;

    /// <summary>How far it has come.</summary>
    public float reach;

    protected override void LateUpdate()
    {
        if (Character.Instance.characterModel is not { towHandle: { } handle, sharkLine_R: { } eye }) return;
        if (SharkRun.Instance.RopeEnd is not { } shark) return;
        handle.reach = reach;
        TowRope.Lay(line, Parts + 1, Parts, (eye.Position, eye.Position), shark, SharkRun.Instance.lineCurve, 12 * (1 - reach) + 2);
    }
}
