namespace LarderLane;

/// <summary>What a stretch of the hall is remembered by.</summary>
enum Cave { Mushrooms, Crystals, Pillars, Springs, Sunken, Roots, Gate }
