namespace LarderLane;

public sealed partial class GlobalInit
{
    /// <summary>Opens a shard box: the popup reads which one, and how many steps it has.</summary>
    public void OpenBoxPop(CardBagType type, int openCount)
    {
        PlayerInfo.Instance.SortAllBox();
        new BagRequest(type, Count: openCount).Open();
    }
}
