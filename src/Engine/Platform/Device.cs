using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>Facts about the machine and its owner's settings.</summary>
public static class Device
{
    public static string Name => Environment.MachineName;
    public static string System => RuntimeInformation.OSDescription;
    public static int Cores => Environment.ProcessorCount;

    /// <summary>The processor's description in its maker's words, empty when the system doesn't tell.</summary>
    public static string Processor { get; } = Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER") ??
        (File.Exists("/proc/cpuinfo")
            ? File.ReadLines("/proc/cpuinfo").FirstOrDefault(static l => l.StartsWith("model name"))?.Split(':', 2)[^1].Trim() : null) ?? "";
    public static int MemoryMegabytes => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>The owner's language and country, such as "en-GB"; "en" when nothing is set.</summary>
    public static string Locale { get; } = FindLocale();
    public static string Language => Locale.Split('-')[0];
    public static string Country => Locale.Split('-').Skip(1).FirstOrDefault(static part => part.Length == 2) ?? "";

    /// <summary>Makes a machine with a network say that it has none, for tests and tours.</summary>
    public static bool Unplugged { get; set; }

    static volatile bool online = true;
    static long lookedAt = -LookAgain;
    const int LookAgain = 2000;         // milliseconds

    /// <summary>
    /// Whether a network is there at all; it need not lead anywhere. Screens ask in every frame, and looking takes longer than one:
    /// it is done aside, and a change is known two seconds later. A game that nobody plays finds the same on every machine.
    /// </summary>
    public static bool IsOnline
    {
        get
        {
            if (Unplugged) return false;
            if (!World.Current.Options.InRealTime) return true;
            if (Environment.TickCount64 - lookedAt < LookAgain) return online;
            lookedAt = Environment.TickCount64;
            Task.Run(static () => online = global::System.Net.NetworkInformation.NetworkInterface.GetIsNetworkAvailable());
            return online;
        }
    }

    /// <summary>A random name for this installation, made once and kept with the player's data.</summary>
    public static string Id
    {
        get
        {
            if (Storage.GetText("device") is { Length: > 0 } known) return known;
            string made = Guid.NewGuid().ToString("N");
            Storage.SetText("device", made);
            return made;
        }
    }

    /// <summary>The program runs without the system's culture data, so the settings are read from where they stand.</summary>
    static string FindLocale()
    {
        string? set = ((string[])["LC_ALL", "LC_MESSAGES", "LANG"]).Select(Environment.GetEnvironmentVariable)
            .FirstOrDefault(static value => value is { Length: >= 2 } and not ("POSIX" or ['C', ..]));
        return (set ?? Desktop.Locale ?? "en").Split('.', '@')[0].Replace('_', '-');
    }
}
