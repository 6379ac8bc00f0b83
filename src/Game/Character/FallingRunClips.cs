namespace LarderLane;

/// <summary>Falling through the tunnel, and running on at its end.</summary>
public sealed class FallingRunClips : RunClips
{
    public List<Clip> falling = [], fallingLanding = [];
    public List<string>? falling_name, fallingLanding_name;

    public List<string> Falling => falling_name ??= ClipNames.Of(falling);
    public List<string> FallingLanding => fallingLanding_name ??= ClipNames.Of(fallingLanding);

    public override IEnumerable<List<Clip>> Lists => [.. base.Lists, falling, fallingLanding];
}
