namespace LarderLane;

/// <summary>What kind of machine this is, as far as the game draws less on slow ones.</summary>
public sealed class DeviceInfo
{
    public static DeviceInfo Instance => field ??= new();

    public PerformanceLevel performanceLevel = IsLowPerformance(Device.Cores, Device.Processor, Device.MemoryMegabytes) ? PerformanceLevel.Low
        : PerformanceLevel.High;
    public string deviceModel = Device.Name;
    public float dpi = 300;
    public FormFactor formFactor = FormFactor.small;
    public bool isHighres;

    /// <summary>With few cores, only processors of a late revision ("… rev 6 …") and enough memory count as fast.</summary>
    internal static bool IsLowPerformance(int cores, string processor, int megabytes)
    {
        if (cores > 3) return false;
        int at = processor.IndexOf("rev", StringComparison.Ordinal);
        string[] words = at < 0 ? [] : processor[(at + 3)..].Trim().Split(' ', 2);
        return !(words.Length == 2 && int.TryParse(words[0], out int revision) && cores >= 2 && revision >= 6 && megabytes >= 512);
    }
}
