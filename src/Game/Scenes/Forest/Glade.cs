namespace LarderLane;

/// <summary>What a stretch of the wood is remembered by.</summary>
enum Glade { Wood, Treetops, Mushrooms, Village, Spring, Canopy, Bridge, Gate }
