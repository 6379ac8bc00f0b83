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
        const int TrimThreshold = -1;
        Arrange(TrimThreshold, 64 << 20);
    }

    /// <summary>
    /// Threads that rarely need any don't each collect a store of their own, and what is large, such as a tune, never lies in a store but goes
    /// back when it is freed. To be called before there are many threads.
    /// </summary>
    public static void KeepStoresSmall()
    {
        const int MapThreshold = -3, MostStores = -8;
        Arrange(MostStores, 2);
        Arrange(MapThreshold, 1 << 20);
    }

    static void Arrange(int what, int value)
    {
        if (!OperatingSystem.IsLinux()) return;
        try { mallopt(what, value); }
        catch (EntryPointNotFoundException) { }             // another C library, with rules of its own

        [DllImport("libc")] static extern int mallopt(int name, int value);
    }

    static void Trim()
    {
        try { malloc_trim(0); }
        catch (EntryPointNotFoundException) { }             // another C library, which doesn't keep it

        [DllImport("libc")] static extern int malloc_trim(nint keep);
    }
}
