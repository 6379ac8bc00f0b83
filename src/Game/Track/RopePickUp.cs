namespace LarderLane;

/// <summary>A rope's end: taking it does nothing by itself.</summary>
public sealed class RopePickUp : IPickup;   // [Later] on the streets of the other cities
