namespace LarderLane;

/// <summary>Kinds of tunnel and stair triggers.</summary>
public enum TunnelType
{
    Tunnel, Upstair, Downstair, None, StartTunnel, EndTunnel, FallingUpTunnel, FallingEndUpTunnel, MineExitTunnel,
}
