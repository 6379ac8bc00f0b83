namespace LarderLane;

/// <summary>What a new player is being led to. The numbers are stored.</summary>
public enum TutorialStep
{
    FirstRun = 0,

    /// <summary>A first bag of cards came from the street.</summary>
    CardBag = 1,

    /// <summary>To the first room of the city, which costs what the player has, and to the level that it brings.</summary>
    Map = 2, Building = 3, NewLevel = 4,

    Cooking = 10,

    /// <summary>Something is bought for the coins that are there, however few.</summary>
    Purchase = 12,

    /// <summary>A run with a basket, and a box to take home.</summary>
    Basket = 13,

    Boxes = 14, OpenBox = 15, Characters = 16, Skills = 17,

    /// <summary>Everything is open.</summary>
    Free = 18,

    Rated = 19, Complete = 20,

    /// <summary>The day on which this is reached counts as the player's first.</summary>
    FirstDay = 21,
}
