namespace LarderLane;

// Progress of missions and of the daily sign-in.
public static partial class LocalDB
{
    public static void SaveMissionProgressData() { }        // [Later] writes the progress that is only kept in memory
}
