namespace LarderLane.Engine;

/// <summary>Finds which colliders touch, and tells their objects.</summary>
public sealed class Contacts
{
    internal void Step() { }
}
