using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A finger, or the mouse with its left button down (number 0), as it stands in this frame.</summary>
/// <param name="Position">In pixels of the picture, from its lower left corner.</param>
/// <param name="Delta">The way since the previous frame.</param>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Delta)
{
    public bool IsDown => Phase < TouchPhase.Ended;
}
