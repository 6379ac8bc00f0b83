namespace LarderLane;

/// <summary>The curved runway.</summary>
public sealed partial class CurvedRunway : RunMode<CurvedRunway>
{
    public bool isActive;
    public Spline? spline;
    public CurvedCameraConfig? curvedCameraConfig;
    public AudioSource? curvedAudioSource;

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
