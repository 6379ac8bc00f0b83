namespace LarderLane.Engine;

/// <summary>Shows what lies below its object only inside its rectangle, and lets it be tapped only there.</summary>
public sealed class ClipMask : InterfacePart
{
    public float Radius { get; set; }

    /// <summary>Width over which the edge fades.</summary>
    public float Softness { get; set; }
}
