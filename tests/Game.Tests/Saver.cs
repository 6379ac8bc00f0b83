using System.Diagnostics;
using System.IO.MemoryMappedFiles;

namespace LarderLane.Tests;

/// <summary>
/// A process that saves without end until somebody kills it: the test program, told to run only what is below. What has been saved
/// is noted in memory that outlives the process.
/// </summary>
public sealed class Saver
{
    public const int Files = 100;
    const string Order = "LARDER_LANE_SAVE_INTO", Notes = "reported", Begun = "begun";

    static string Program =>
        Path.Combine(AppContext.BaseDirectory, typeof(Saver).Assembly.GetName().Name + (OperatingSystem.IsWindows() ? ".exe" : ""));

    public static Process Start(string folder) =>
        Process.Start(new ProcessStartInfo(Program, ["-explicit", "only", "-class", typeof(Saver).FullName!])
        {
            Environment = { [Order] = folder }, RedirectStandardOutput = true, RedirectStandardError = true
        })!;

    /// <summary>Whether every file has been saved once.</summary>
    public static bool HasBegun(string folder) => File.Exists(Path.Combine(folder, Begun));

    public static int[] ReportedSaves(string folder)
    {
        byte[] notes = File.ReadAllBytes(Path.Combine(folder, Notes));
        return [.. Enumerable.Range(0, Files).Select(i => BitConverter.ToInt32(notes, i * 4))];
    }

    [Fact(Explicit = true)]
    public void SaveUntilKilled()
    {
        string folder = Environment.GetEnvironmentVariable(Order)!;
        using var world = new World(new() { DataFolder = folder });
        using var notes = MemoryMappedFile.CreateFromFile(Path.Combine(folder, Notes), FileMode.Create, null, Files * 4);
        using var reported = notes.CreateViewAccessor();
        using var begun = new CountdownEvent(Files);
        string secret = GameSettings.Current.profileSecret;

        SaveProfile(0);                                         // while it has the processor for itself
        for (int i = 1; i < Files; i++)
        {
            int file = i;
            Begin(() => SaveForEver(file, count => FileUtil.Save($"{file}/localdata", [.. BitConverter.GetBytes(count), .. new byte[2000]], secret)));
        }
        SaveForEver(0, SaveProfile);

        void SaveForEver(int file, Action<int> save)
        {
            for (int count = 1; ; count++)
            {
                save(count);
                reported.Write(file * 4, count);
                if (count > 1) continue;
                if (begun.Signal()) File.WriteAllText(Path.Combine(folder, Begun), "");
                begun.Wait();                                   // all together, or the first ones would starve the others
            }
        }

        static void Begin(ThreadStart work) => new Thread(work) { IsBackground = true }.Start();
    }

    static void SaveProfile(int count)
    {
        PlayerInfo.Instance.amountOfCoins = count;
        Storage.SetInt("saves", count);
        PlayerInfo.Instance.Save();
        Storage.Commit();
    }
}
