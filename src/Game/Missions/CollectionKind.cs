namespace LarderLane;

/// <summary>What an event lets the player collect: its picture and the scenery that goes with it. Its number is its place in the list.</summary>
public sealed record CollectionKind(string Item, Sprite Scenery)
{
    public static readonly CollectionKind[] All =
        [new("SnowGlobe", EventScenery.Winter), new("Seashell", EventScenery.Sea), new("Lantern", EventScenery.Night)];

    public Sprite Icon => Icons.Get(Item)!;

    /// <summary>The event's name as a text's key.</summary>
    public string Title => "Event_" + Item;
}
