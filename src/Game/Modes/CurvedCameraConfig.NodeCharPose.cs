namespace LarderLane;

public partial class CurvedCameraConfig
{
    /// <summary>What the rider does from a camera node on.</summary>
    public enum NodeCharPose
    {
        CurvedNormal, CurvedJump, CurvedFly, CurvedFlyToHang, CurvedHangTime, CurvedLanding, CurvedRoll, CurvedRollToRun,
        CurvedSprint, None,
    }
}
