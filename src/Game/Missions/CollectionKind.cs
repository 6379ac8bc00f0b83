namespace LarderLane;

/// <summary>
/// What an event lets the player collect: its picture, its body and template on the track, and the scenery that goes with it. Its number is
/// its place in the list.
/// </summary>
public sealed record CollectionKind(string Item, string Model, string Template, Sprite Scenery)
{
    public static readonly CollectionKind[] All =
    [
        new("SnowGlobe", "snow_globe", GameNode.Pickup_Activity_0, EventScenery.Winter),
        new("Seashell", "seashell", GameNode.Pickup_Activity_1, EventScenery.Sea),
        new("Lantern", "lantern", GameNode.Pickup_Activity_2, EventScenery.Night),
    ];

    public Sprite Icon => Icons.Get(Item)!;

    /// <summary>The event's name as a text's key.</summary>
    public string Title => "Event_" + Item;
}
