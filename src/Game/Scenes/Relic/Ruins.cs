namespace LarderLane;

/// <summary>What a stretch of the temple street is remembered by.</summary>
enum Ruins { Street, Gate, Vines, Grove, Heads, Waterfall, Serpent, Pyramids }
