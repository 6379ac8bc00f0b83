namespace LarderLane;

/// <summary>What a stretch of the harbour town is remembered by.</summary>
enum Sight { None, Fountain, Bandstand, WalkBridge, Lanterns, Flags, Stalls, Station, Wheel, Steamer, Cranes, Lighthouse, Regatta, Roofs }
