namespace LarderLane;

/// <summary>What a stretch of the frontier town is remembered by.</summary>
enum Outlook { Street, Hall, Tower, Canyon, Arch, Outskirts, Pump, Gate }
