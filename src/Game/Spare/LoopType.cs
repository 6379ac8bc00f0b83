namespace LarderLane;

/// <summary>The loops and jingles of the run.</summary>
public enum LoopType
{
    flypack, magnet, revive, unlock, start, chestopen, chestshow, ingame, topmenu, none,
}
