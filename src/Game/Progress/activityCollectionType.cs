namespace LarderLane;

/// <summary>Event items. The names are stored keys.</summary>
public enum activityCollectionType
{
    CollectionGetNum2, CollectionGetNum1, CollectionGetNum0, None,
}
