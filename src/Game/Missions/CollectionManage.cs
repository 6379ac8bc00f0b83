namespace LarderLane;

/// <summary>The packs that a campaign offers.</summary>
public sealed partial class CollectionManage
{
    /// <summary>Something that is offered for a while.</summary>
    public sealed class Pack
    {
        public bool CheckTryRole() => false;            // [Later] whether the time for it has come
    }

    public static CollectionManage Instance => field ??= new();

    /// <summary>The character that can be tried now.</summary>
    public Pack? TryRolePack => null;

    public void RequestCollectionInfo(string campaign) { }      // [Later] reads the packs from the campaign's text
}
