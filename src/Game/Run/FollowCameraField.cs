namespace LarderLane;

/// <summary>Gives one camera the view of another.</summary>
public sealed class FollowCameraField : Component
{
    public Camera? sourceCam, targetCam;

    protected override void Update()
    {
        if (sourceCam != null && targetCam != null) sourceCam.FieldOfView = targetCam.FieldOfView;
    }
}
