/*
 * Checks what the store and the data files keep on disk, using a temporary folder for each test.
 * Opening a new World over the same folder plays the part of restarting the program, so values
 * read afterwards have to come from the files. The last test goes further: it starts this same
 * executable as child processes that write, kills them, and compares what the next one finds with
 * what was promised.
 */
using System.Diagnostics;

namespace LarderLane.Tests;

public sealed class StorageTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("larder-lane-test-").FullName;
    World? _world;

    World Open()
    {
        _world?.Dispose();
        _world = new World(new() { DataFolder = _folder });
        Log.Silent.Value = true;
        return _world;
    }

    public void Dispose()
    {
        _world?.Dispose();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void What_was_committed_lasts_and_nothing_else()
    {
        Open();
        Storage.SetInt("whole", -5);
        Storage.SetFloat("real", 0.1f);
        Storage.SetText("text", "Käse\n火");
        Storage.SetText("gone", "x");
        Storage.Delete("gone");
        Storage.Commit();
        // Set after the commit, so the next world must still read -5.
        Storage.SetInt("whole", 7);

        Open();
        Assert.Equal((-5, 0.1f, "Käse\n火"), (Storage.GetInt("whole"), Storage.GetFloat("real"), Storage.GetText("text")));
        Assert.Equal((9, false, true), (Storage.GetInt("text", 9), Storage.Has("gone"), Storage.Has("real")));
        Storage.SetInt("whole", 8);
        // Quit commits too: 8 is there afterwards without a Commit.
        _world!.Quit();

        Open();
        Assert.Equal(8, Storage.GetInt("whole"));
        // CommitSoon takes the values of the moment it is called: 9 lasts, the 10 set after it is
        // lost. Below, a Commit that follows a CommitSoon wins, so 12 stays and not 11.
        Storage.SetInt("whole", 9);
        Storage.CommitSoon();
        Storage.SetInt("whole", 10);
        Open();
        Assert.Equal(9, Storage.GetInt("whole"));
        Storage.SetInt("whole", 11);
        Storage.CommitSoon();
        Storage.SetInt("whole", 12);
        Storage.Commit();
        Open();
        Assert.Equal(12, Storage.GetInt("whole"));
        Storage.DeleteAll();
        Storage.Commit();
        Open();
        Assert.Empty(Storage.Keys);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_damaged_store_is_kept_aside_and_costs_nothing_while_its_copy_is_whole(int damaged)
    {
        Open();
        Storage.SetText("name", "Quillo");
        Storage.Commit();
        Storage.SetInt("coins", 5);
        Storage.Commit();
        byte[] bytes = [];
        // With damaged = 1 the Skip leaves only store; with 2 both files are hit, store last, so
        // bytes ends as the damaged store in either case. Later the one .bad file must equal it
        // byte for byte.
        foreach (string file in new[] { "store.copy", "store" }.Skip(2 - damaged).Select(name => Path.Combine(_folder, name)))
        {
            bytes = File.ReadAllBytes(file);
            bytes[14] ^= 1;
            File.WriteAllBytes(file, bytes);
        }

        Open();
        Assert.Equal(damaged == 1 ? ("Quillo", 5) : ("", 0), (Storage.GetText("name"), Storage.GetInt("coins")));
        Storage.SetInt("coins", 6);
        Assert.True(Storage.Commit());
        Assert.Equal(bytes, File.ReadAllBytes(Assert.Single(Directory.GetFiles(_folder, "*.bad"))));
        Open();
        Assert.Equal(6, Storage.GetInt("coins"));
    }

    [Theory]
    [InlineData("../secret")]
    [InlineData("a/../../secret")]
    [InlineData("/../secret")]
    [InlineData("")]
    public void Files_stay_in_the_data_folder(string path)
    {
        Open();
        Assert.Throws<ArgumentException>(() => DataFiles.WriteAtomically(path, "x"));
    }

    [Fact]
    public void A_data_folder_may_end_with_a_slash()
    {
        using var world = new World(new() { DataFolder = _folder + Path.DirectorySeparatorChar });
        DataFiles.WriteAtomically("Rank/week", "x");
        Assert.Equal("x", File.ReadAllText(Path.Combine(_folder, "Rank", "week")));
    }

    /// <summary>Several writers at a time, each ended at a random moment and started again on its own data.</summary>
    [Fact]
    public async Task Ending_the_program_at_any_moment_loses_nothing()
    {
        const int writers = 8, endings = 25;
        await Task.WhenAll(Enumerable.Range(0, writers).Select(writer => Task.Run(() =>
        {
            var chance = new Random(writer);
            (int Store, int File) kept = default;
            string folder = Directory.CreateDirectory(Path.Combine(_folder, $"writer{writer}")).FullName;
            for (int i = 0; i < endings; i++)
            {
                // The variable makes the child's module initializer write instead of running
                // tests.
                using var child = Process.Start(new ProcessStartInfo(Environment.ProcessPath!)
                {
                    RedirectStandardOutput = true,
                    Environment = { [Writer.Variable] = folder },
                })!;
                string first = child.StandardOutput.ReadLine() ?? "nothing";
                Assert.Matches("^[0-9]+ [0-9]+$", first);
                var begun = Numbers(first);
                // More than was promised is allowed: a child killed between its commit and its
                // line leaves 13 where 12 was the last number heard. Less is a loss.
                Assert.True(begun.Store >= kept.Store && begun.File >= kept.File, $"{kept} was promised, {begun} is there");
                kept = begun;
                for (int seen = chance.Next(4); seen > 0; seen--) kept = Numbers(child.StandardOutput.ReadLine()!);
                Thread.Sleep(chance.Next(4));
                child.Kill();
                // What follows the last newline is empty or a line cut off by the kill, so it is
                // dropped and not counted as a promise.
                foreach (string line in child.StandardOutput.ReadToEnd().Split('\n')[..^1]) kept = Numbers(line);
            }
            Assert.True(kept.Store > endings, "the writers hardly wrote");
        })));

        static (int Store, int File) Numbers(string line) => line.Split(' ') is [var a, var b] ? (int.Parse(a), int.Parse(b)) : default;
    }
}
