namespace LarderLane;

/// <summary>The camera's framing for each way of moving.</summary>
[CopiedWithOwner]
public sealed class CameraFollowPlayerConfig
{
    public CameraConfig BoundConfig = new(), FlyingConfig = new(), NormalConfig = new(), OverdriveConfig = new(), SpringConfig = new(),
        TunnelCenterConfig = new(), WallConfig = new(), SpeedUpEndless = new(), SpeedDownEndless = new(), FallingTunnelConfig = new(),
        FallingTunnelEndConfig = new(), FallingStartConfig = new(), FallingEndEndConfig = new();

    public void ApplyNewConfig(CameraFollowPlayerConfig other)
    {
        NormalConfig.ApplyNewConfig(other.NormalConfig);
        FlyingConfig.ApplyNewConfig(other.FlyingConfig);
        SpringConfig.ApplyNewConfig(other.SpringConfig);
        TunnelCenterConfig.ApplyNewConfig(other.TunnelCenterConfig);
        OverdriveConfig.ApplyNewConfig(other.OverdriveConfig);
    }

    public static CameraFollowPlayerConfig GetNewCameraFollowPlayerConfig() => new();
}
