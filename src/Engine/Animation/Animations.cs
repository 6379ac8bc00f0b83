namespace LarderLane.Engine;

/// <summary>Moves everything that plays clips, once a frame after the routines.</summary>
public sealed class Animations
{
    internal void Sample(float seconds) { }
}
