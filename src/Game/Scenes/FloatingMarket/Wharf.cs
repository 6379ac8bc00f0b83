namespace LarderLane;

/// <summary>What a stretch of the floating market is remembered by.</summary>
enum Wharf { Homes, Stalls, Boats, Hall, Gardens, Spires, Lanterns, Canal, Gate }
