namespace LarderLane;

/// <summary>The ring of a swing.</summary>
public sealed class SwingPickup : IPickup;                          // [Later] the swing itself
