namespace LarderLane;

/// <summary>The start of a curved runway: its way, and how the camera goes along.</summary>
public partial class CurvedCameraConfig : BaseO
{
    /// <summary>What the rider does from a camera node on.</summary>
    public enum NodeCharPose
    {
        CurvedNormal, CurvedJump, CurvedFly, CurvedFlyToHang, CurvedHangTime, CurvedLanding, CurvedRoll, CurvedRollToRun,
        CurvedSprint, None,
    }

    /// <summary>The side to which the camera starts to circle.</summary>
    public enum StartAroundDirection { Left, Right }

    public List<CameraChangeNodeConfig> CameraChangeNodes = [];
}
