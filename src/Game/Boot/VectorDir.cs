namespace LarderLane;

/// <summary>The axis along which a vector is longest.</summary>
public enum VectorDir
{
    X, Y, Z,
}
