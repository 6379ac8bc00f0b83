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

    static void Trim()
    {
        try { malloc_trim(0); }
        catch (EntryPointNotFoundException) { }             // another C library, which doesn't keep it

        [DllImport("libc")] static extern int malloc_trim(nint keep);
    }
}
