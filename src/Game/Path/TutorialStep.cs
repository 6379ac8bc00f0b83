namespace LarderLane;

/// <summary>What new players are being led to. The numbers are stored.</summary>
public enum TutorialStep
{
    FirstRun, CardBag, Map, Building, NewLevel,
    Cooking = 10, Purchase = 12,
    Basket, Boxes, OpenBox, Characters, Skills,
    Free, Rated, Complete,

    /// <summary>The day on which this is reached counts as the player's first.</summary>
    FirstDay,
}
