using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace LarderLane.Tests;

/// <summary>
/// What this program does instead of testing when it is started with a folder to write in: it counts in the store and in a file,
/// and says each number that it was promised to keep, until somebody ends it.
/// </summary>
static class Writer
{
    public const string Variable = "LARDER_LANE_WRITES_IN";

#pragma warning disable CA2255      // the test runner owns Main
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void WriteIfAsked()
    {
        if (Environment.GetEnvironmentVariable(Variable) is not { Length: > 0 } folder) return;
        using var world = new World(new() { DataFolder = folder });
        int count = Storage.GetInt("count");
        string file = DataFiles.ReadText("records/file") ?? "";
        bool whole = Storage.GetText("copy") == Copy(count) && file == Copy(Number(file)) && !Directory.GetFiles(folder, "*broken*").Any();
        Console.WriteLine(whole ? $"{count} {Number(file)}" : "damaged");
        for (var life = Stopwatch.StartNew(); life.Elapsed.TotalSeconds < 10;)       // nobody may be left to end it
        {
            count++;
            DataFiles.WriteAtomically("records/file", Copy(count));
            Storage.SetInt("count", count);
            Storage.SetText("copy", Copy(count));
            if (!Storage.Commit()) Environment.Exit(3);
            Console.WriteLine($"{count} {count}");
        }
        Environment.Exit(0);
    }

    static int Number(string copy) => copy.Length == 0 ? 0 : int.Parse(copy.Split(' ')[0]);

    /// <summary>Long enough to be torn when it is not written as a whole.</summary>
    static string Copy(int count) => count == 0 ? "" : string.Join(' ', Enumerable.Repeat(count, 3000));
}
