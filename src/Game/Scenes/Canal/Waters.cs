namespace LarderLane;

/// <summary>What a stretch of the lagoon is remembered by.</summary>
enum Waters { Mixed, Isles, Ruins, Open, Regatta, Lighthouses }
