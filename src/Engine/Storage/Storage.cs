namespace LarderLane.Engine;

/// <summary>The persistent key-value store: numbers and texts under opaque keys.</summary>
public static class Storage
{
    public static void Commit() { }
}
