namespace LarderLane;

/// <summary>Pauses by their names.</summary>
public sealed class WatchFreeViewSystem
{
    public static WatchFreeViewSystem Instance => field ??= new();

    readonly Dictionary<string, TimeCoolDown> times = [];

    /// <summary>One that is known stays as it is.</summary>
    public void AddNewTime(string key, int interval) => times.TryAdd(key, new(key, interval));

    public void RemoveTime(string key) => times.Remove(key);
    public void SetFreeTime(string key) => times.GetValueOrDefault(key)?.SetFreeTime();
    public string GetCoolingDownTime(string key) => times.GetValueOrDefault(key)?.GetCoolingDownTime() ?? "";
    public bool IsCoolingDownOver(string key) => times.GetValueOrDefault(key)?.IsCoolingDownOver() == true;
}
