namespace LarderLane;

/// <summary>The packs that a campaign offers.</summary>
public sealed partial class CollectionManage
{
    static readonly Scoped<CollectionManage> _instance = new(() => new CollectionManage());
    public static CollectionManage Instance => _instance.Value;

    public void RequestCollectionInfo(string campaign) { }      // [Later] reads the packs from the campaign's text
}
