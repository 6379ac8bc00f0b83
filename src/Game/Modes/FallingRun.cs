namespace LarderLane;

/// <summary>Falling through the tunnel below the ruins.</summary>
public sealed partial class FallingRun : RunMode<FallingRun>
{
    public static FallingRun Instace => Instance;

    public bool isActive, isInStumble, canController;
    public Vector3 fallingShadowSize = Vector3.One;

    public void StartUpstair(float stairLength, float slopeOfTunnel) { }        // [Later]
    public void StartEndUpstair(float stairLength, float slopeOfTunnel) { }     // [Later]
    public void EndUpstair() { }                                                // [Later]
    public void ResetFalling() => isActive = false;                             // [Later] puts the tunnel back

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
