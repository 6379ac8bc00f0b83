namespace LarderLane;

/// <summary>A rope's end: taking it does nothing by itself.</summary>
public sealed class RopePickUp : IPickup;
