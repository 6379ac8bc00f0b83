namespace LarderLane;

/// <summary>What a new player does to come to the next step.</summary>
public enum Deed
{
    FoundBag, LearnedToRun, OpenedBag, SawMap, BuiltRoom, SawTable, ReadLevel, OrderedDish,
    FoundBox, SawBoxes, OpenedBox, SawCharacters, Trained, Rated, TookGift,
}
