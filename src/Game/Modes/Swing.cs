namespace LarderLane;

/// <summary>Flying off a sling.</summary>
public sealed partial class Swing : RunMode<Swing>
{
    /// <summary>Stores the next flight.</summary>
    public void SetSwingData(float height, float distance, Curve heightCurve, Clip clip, float speed, Curve speedCurve, Transform sling) { }    // [Later]

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
