using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>What libraries have freed, but the C library keeps for later.</summary>
public static class SpareMemory
{
    /// <summary>Gives it back to the system while the game goes on. Loading and a long run leave a tenth of all the game holds.</summary>
    public static void GiveBack()
    {
        if (World.Current.Options.HasWindow && OperatingSystem.IsLinux()) Task.Run(Trim);
    }

    /// <summary>
    /// Drawing without a graphics card takes and frees 20 MB in each picture. Whenever these happen to lie at the end of all memory, the C
    /// library returns them to the system, and the next picture waits 100 ms to get them again.
    /// </summary>
    public static void KeepForPictures()
    {
        const int TrimThreshold = -1, MapThreshold = -3;
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            mallopt(TrimThreshold, 64 << 20);
            mallopt(MapThreshold, 1 << 20);
        }
        catch (EntryPointNotFoundException) { }

        [DllImport("libc")] static extern int mallopt(int name, int value);
    }

    static void Trim()
    {
        try { malloc_trim(0); }
        catch (EntryPointNotFoundException) { }             // another C library, which doesn't keep it

        [DllImport("libc")] static extern int malloc_trim(nint keep);
    }
}
