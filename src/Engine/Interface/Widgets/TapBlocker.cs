namespace LarderLane.Engine;

/// <summary>An invisible wall against taps, as large as its rectangle.</summary>
public sealed class TapBlocker : Graphic;
