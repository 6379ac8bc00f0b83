namespace LarderLane;

/// <summary>An older way to report events. It has no server of its own any more: what still comes this way goes with all the others.</summary>
public sealed class NexoTrackEvent
{
    public static NexoTrackEvent Instance => field ??= new();

    public void OnEvent(string uniqueUid, string event1, string event2, string event3, PurchaseType purchaseType, int countRecord)
    {
        if (uniqueUid != "") NexoCloud.Instance.Statistics(event1, event2, event3, 0, countRecord);
    }
}
