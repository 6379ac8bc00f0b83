namespace LarderLane;

/// <summary>Where a stretch of the mine lies, and what it is remembered by.</summary>
enum Diggings { Tunnel, Gems, Tools, Bridge, Falls, Pillars, Broken }
