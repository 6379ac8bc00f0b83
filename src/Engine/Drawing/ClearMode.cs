namespace LarderLane.Engine;

/// <summary>What a camera does with the picture before it draws.</summary>
public enum ClearMode
{
    Sky,
    Color,
    /// <summary>Keeps what is there and draws in front of it.</summary>
    Depth,
    Nothing,
}
