namespace LarderLane;

/// <summary>A zone of the track that speeds the runner up or slows him down for a while.</summary>
public sealed class SpeedChangeConfig : Component
{
    public SpeedChangeType changeType;
    public float targetSpeed, addSpeed;

    /// <summary>Seconds until the new speed is reached, and until the old one is back.</summary>
    public float changeDuration = 1, endDuration = 1;

    public float particleShowSpeed = 1, particleHideSpeed = 1;

    /// <summary>Share of the change: from 0 to 1 while inside, from 1 to 0 after leaving.</summary>
    public Curve speedToTargetCurved = Curve.Ease(0, 1), speedToNormalCurved = Curve.Ease(1, 0);

    public SprintAudioType audioType;
    public CameraConfig currentCameraConfig = new();

    /// <summary>How fast the camera follows into and out of the zone's framing.</summary>
    public float startCameraSpeed = 1, endCameraSpeed = 1;
}
