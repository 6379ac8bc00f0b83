namespace LarderLane;

/// <summary>How a vector lies: X leads, X trails both others, or neither.</summary>
public enum VectorDir
{
    X, Y, Z,
}
