namespace LarderLane;

/// <summary>What a stretch of the great wall is remembered by.</summary>
enum Rampart { Town, Palace, Market, Cherries, Kites, Drums, Clouds, Crags, Gate, Covered }
