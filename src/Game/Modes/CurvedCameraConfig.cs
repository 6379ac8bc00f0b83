namespace LarderLane;

/// <summary>The start of a curved runway: its way, and how the camera goes along.</summary>
public partial class CurvedCameraConfig : BaseO
{
    public List<CameraChangeNodeConfig> CameraChangeNodes = [];
}
