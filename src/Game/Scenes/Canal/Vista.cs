namespace LarderLane;

/// <summary>What lies beside a stretch of the canal city, or what it is remembered by.</summary>
enum Vista { Street, Masks, Church, Campanile, Canal, Bridge, Gondolas, Pier, Boatyard }
