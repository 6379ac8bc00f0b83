namespace LarderLane;

/// <summary>Reports named events to the publisher's statistics; nobody waits for an answer.</summary>
public sealed partial class NexoCloud
{
    public static NexoCloud Instance => field ??= new();

    /// <summary>Hears every event, for tests and tools.</summary>
    public static Action<string, int>? Listener;

    /// <summary>Sends the first of the names that is not empty.</summary>
    public void Statistics(string event1, string event2, string event3, int version = 0, int number = 0, Action<string>? answer = null) =>
        Listener?.Invoke(event1 != "" ? event1 : event2 != "" ? event2 : event3, number);         // [Later] sends it

    public void Statistics(string name, int number = 0) => Statistics("", "", name, 0, number);

    /// <summary>Reports a number to the advertising kit too.</summary>
    public void RecordPoint(string key, int num)
    {
        LumoSdk.Instance.TrackEvent(key, key + num);
        Statistics(key, num);
    }
}
