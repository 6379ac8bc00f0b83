namespace LarderLane;

/// <summary>Falling through the tunnel, and running on at its end.</summary>
public sealed class FallingRunClips() : RunClips([.. Steps, .. Stumbles, Motion.Falling, Motion.FallingLanding])
{
    public List<Clip> falling => this[Motion.Falling];
    public List<Clip> fallingLanding => this[Motion.FallingLanding];
}
