namespace LarderLane;

/// <summary>A pause that goes on while the program is closed. The interval is in seconds.</summary>
public sealed class TimeCoolDown(string prefsKey, int interval)
{
    readonly Stored<DateTime> next = new(prefsKey);

    public DateTime NextFreeDTime { get => next; set => next.Value = value; }

    public bool IsCoolingDownOver() => Time.Date > NextFreeDTime;
    public string GetCoolingDownTime() => (NextFreeDTime - Time.Date).ToString(@"mm\:ss");
    public void SetFreeTime() => NextFreeDTime = Time.Date.AddSeconds(interval);
}
