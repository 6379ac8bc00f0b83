/*
 * Checks how the profile is laid out on disk and that it comes through restarts, damage, locked
 * files and killed processes. A restart is played by closing one GameWorld and opening another on
 * the same folder; the damage test clears the loaded PlayerInfo instead. Besides the profile file
 * there are numbered copies, a text in Storage from which it can be restored, and a .bad file in
 * which a damaged profile is set aside. FileUtil frames the content with its length and a hash,
 * and the tests use it to write and read such files themselves.
 */
using System.Reflection;
using System.Text;

namespace LarderLane.Tests;

/// <summary>The player's profile on disk: what stands there, and that nothing that happens to it takes more than it must.</summary>
public sealed class ProfileFileTests
{
    /// <summary>
    /// The secret is hashed together with the content. It has to be the one the game uses, or the
    /// hash test fails and the file written by the restart test is not accepted.
    /// </summary>
    const string FileName = "localdata", Secret = "5z44TxuSmdqAtiKpWmFGWP9hdOII5CxRjzsFhNtBU65wSpMLm1Q75";

    [Fact]
    public void A_new_profile_is_written_byte_for_byte_as_promised()
    {
        using var game = GameWorld.Empty();
        PlayerInfo.Instance.SaveIfDirty();

        // The first save leaves the profile alone in the folder, without a numbered copy or any
        // other file beside it.
        Assert.Equal([FileName], Directory.GetFiles(game.Folder, FileName + "*").Select(Path.GetFileName));
        byte[] file = File.ReadAllBytes(Path.Combine(game.Folder, FileName));
        using var reader = new BinaryReader(new MemoryStream(file));
        // The frame is 4 bytes for the hash length, 20 for the hash and 4 for the content length,
        // so the content begins at 28. A file of 1000 bytes must therefore give 972 as its length.
        Assert.Equal(20, reader.ReadInt32());
        byte[] hash = reader.ReadBytes(20);
        int length = reader.ReadInt32();
        Assert.Equal(file.Length - 28, length);
        // The hash covers the secret followed by the content, but not the frame itself.
        Assert.Equal(System.Security.Cryptography.SHA1.HashData([.. Encoding.UTF8.GetBytes(Secret), .. file[28..]]), hash);

        // The content begins with this number; the restart test writes it as well when it builds a
        // file by hand.
        Assert.Equal(1, reader.ReadInt32());
        // The run data is taken from the living profile and not spelled out. All the dates are the
        // moment at which the empty world's clock stands.
        string identity = PlayerInfo.Instance.TopRunData.ToJson(), now = "03/10/2026 12:00:00", zeros = string.Join(',', Enumerable.Repeat("0", 20)),
            no = string.Join(',', Enumerable.Repeat("False", 20));
        (string, string)[] expected =
        [
            ("AmountOfCoins", "0"), ("HighestScore", "0"), ("DailyLandingPayedOut", "False"), ("CurrentCharacter", "0"), ("CurrentMissionSet", "-1"),
            ("LastShowFreeUpgradeDate", now), ("LastOpenCardDate", now), ("LastFirstOpenBoxDate", now), ("FreeUpgradeCount", "3"),
            ("AmountOfMysteryBoxesOpened", "0"),
            ("LotteryRemainCount", "2"), ("LotteryLastDateTime", now), ("ShowNeedIngredientVideoTime", now), ("LastEnterSpaceDate", now),
            ("AmountOfSuperMysteryBoxesOpened", "0"), ("HasFirstMBKey", "False"), ("HasFirstSMBKey", "False"), ("TutorialCompleted", "False"),
            ("NewPendingTopRunList", ""), ("TopRunData", identity), ("DoubleCoins", "False"), ("FirstInstallDate", now),
            ("LastShowWatchVideoPopupDate", now),
            ("LastShowHelmetPopupDate", now), ("NumberOfRunsSinceLastGuideline", "0"), ("HasShownHelmetPopup", "False"), ("WeeklyHighestScore", "0"),
            ("BattlePassMeter", "0"), ("MenuSliderShow", "True"), ("ShouldShowHelmetPopup", "False"), ("HasShownMission1Popup", "False"),
            ("ShouldShowMission1Popup", "False"), ("ShouldShownPlayerMenuPopup", "False"), ("HasShownPlayerMenuPopup", "False"),
            ("ShouldShowMission2Popup", "False"),
            ("HasShownKeysPopup", "False"), ("AchievementProgress", zeros), ("AchievementRewardPayedOut", no), ("DailyLandingInRow", "0"),
            ("DailyLandingLastPayoutDayOfYear", "0"), ("MissionCompletedSum", "0"), ("HasHelmetsBeenSeen", ""), ("UnlockedHelmetTypes", ""),
            ("UnreportedGames", "0"),
            ("UnreportedGamesTimestamp", "0"), ("HistoryOfInapp", ""), ("HasCharacterBeenSeen", ""), ("AmountOfKeys", "4"),
            ("CharacterThemesUnlocked", ""),
            ("CharacterLastSelectedThemes", ""), ("CharacterThemesSeen", ""), ("PendingRewards", ""), ("RemoteNotificationsEnabled", "True"),
            ("NumberOfRuns", "0"),
            ("Stats", ""), ("AmountOfMiniMysteryBoxesOpened", "0"),
        ];
        // A count comes first, then as many pairs of key and value. The order is compared too, so
        // a key that is added, moved or renamed fails here. The pairs are read while they are
        // compared, which is why the sections must be checked in the order of the file.
        Assert.Equal(expected, Enumerable.Range(0, reader.ReadInt32()).Select(_ => (reader.ReadString(), reader.ReadString())));
        Assert.Equal([("helmet", 3), ("headstart500", 0), ("headstart2000", 0), ("chest", 0), ("scorebooster", 0)],
            Enumerable.Range(0, reader.ReadInt32()).Select(_ => (reader.ReadString(), reader.ReadInt32())));
        // Nothing may follow the last section.
        Assert.Equal(file.Length, reader.BaseStream.Position);
    }

    [Fact]
    public void Everything_owned_survives_a_restart_and_an_unreadable_value_costs_only_itself()
    {
        string folder = NewFolder();
        // Nothing here calls Save: whatever is set has to be on disk by the time the world is
        // closed.
        using (GameWorld.Empty(folder))
        {
            var player = PlayerInfo.Instance;
            player.amountOfCoins = 1234;
            player.amountOfKeys = 56;
            player.IncreaseUpgradeAmount(PropType.headstart500, 7);
            player.UnlockTheme(CharacterType.Quillo, 3);
            player.UnlockTheme(CharacterType.Tamsy, 6);
            player.InitCurrentTaskSet(2, 3, true);
            player.SetCurrentTaskProgress(1, 9);
            // Slot 7, read back below under that number. Together with slot 1 it shows that
            // progress is kept slot by slot.
            player.SetCurrentTaskProgress(3 + 4, 11);
            player.stats[Stat.KeysCollected] = 12;
            RewardManager.AddRewardToUnlock(new CelebrationReward
            {
                CelebrationRewardOrigin = CelebrationRewardOrigin.Chest, rewardType = CelebrationRewardType.coins, amount = 500
            });
        }
        using (GameWorld.Empty(folder))
        {
            var player = PlayerInfo.Instance;
            // The 3 helmets were not touched: they are what a new profile starts with.
            Assert.Equal((1234, 56, 7, 3),
                (player.amountOfCoins, player.amountOfKeys, player.GetUpgradeAmount(PropType.headstart500),
                    player.GetUpgradeAmount(PropType.helmet)));
            Assert.True(player.IsThemeUnlockedForCharacter(CharacterType.Quillo, 3) && player.IsThemeUnlockedForCharacter(CharacterType.Tamsy, 6));
            Assert.Equal((9, 11, 12, 500),
                (player.GetCurrentTaskProgress(1), player.GetCurrentTaskProgress(7), player.stats[Stat.KeysCollected],
                    player.pendingRewards.Single().amount));

            // the same file with nonsense in four places
            using var bytes = new MemoryStream();
            using var writer = new BinaryWriter(bytes);
            writer.Write(1);
            // Bad values stand next to good ones, some within the same text, so that it shows how
            // little is lost. Most keys are missing altogether and must not stop the loading
            // either.
            FileUtil.WriteEnumStringDictionary(writer, new Dictionary<PlayerInfo.Key, string>
            {
                [PlayerInfo.Key.AmountOfCoins] = "1234", [PlayerInfo.Key.AmountOfKeys] = "lots", [PlayerInfo.Key.Stats] = "KeysCollected=x;PickupPowerup=4",
                [PlayerInfo.Key.AchievementProgress] = "1,two,3", [PlayerInfo.Key.CharacterThemesUnlocked] = "Quillo-3;Bexel",
                [PlayerInfo.Key.LastOpenCardDate] = "soon",
                [PlayerInfo.Key.PendingRewards] = "Nonsense,coins,1,Quillo,0,normal,helmPower,none,1,1,0,;Chest,coins,500,Quillo,0,normal,helmPower,none,7,1,0,",
            });
            FileUtil.WriteEnumIntDictionary(writer, new Dictionary<PropType, int> { [PropType.helmet] = 8 });
            // Written while this world is still open. Closing it must not put its own profile over
            // the file, or the next world would find 7 headstarts and 3 helmets again.
            FileUtil.Save("/" + FileName, bytes.ToArray(), Secret);
        }
        using (GameWorld.Empty(folder))
        {
            var player = PlayerInfo.Instance;
            // "lots" falls back to the 4 keys of a new profile and KeysCollected=x to 0, while
            // PickupPowerup=4 from the same text is kept.
            Assert.Equal((1234, 4, 8, 0, 4),
                (player.amountOfCoins, player.amountOfKeys, player.GetUpgradeAmount(PropType.helmet), player.stats[Stat.KeysCollected],
                    player.stats[Stat.PickupPowerup]));
            Assert.True(player.IsThemeUnlockedForCharacter(CharacterType.Quillo, 3));
            // The reward with the unknown origin is dropped, and the one behind it in the same
            // list survives.
            Assert.Equal((0, 500), (player.GetCurrentTaskProgress(4), player.pendingRewards.Single().amount));
        }
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Flipped bytes, cut files, wrong lengths: the start never fails, the damaged file is kept, and what it held comes out of a numbered
    /// copy or out of the store.
    /// </summary>
    [Fact]
    public void Ten_thousand_damaged_files_neither_stop_the_start_nor_cost_anything()
    {
        string folder = NewFolder();
        using var game = GameWorld.Empty(folder);
        string file = Path.Combine(game.Folder, FileName), copy = file + ".3", aside = file + ".bad";
        PlayerInfo.Instance.amountOfCoins = 777;
        PlayerInfo.Instance.Save();
        const string key = "ProfileUnderWay";
        // Taken after the save, when the store holds what is needed to restore the profile without
        // a copy.
        string inStore = Storage.GetText(key);
        // as after a restart, but ten thousand times as fast
        var profile = typeof(PlayerInfo).GetField("instance", BindingFlags.Static | BindingFlags.NonPublic)!;
        byte[] good = File.ReadAllBytes(file);
        // A fixed seed, so that a failing round comes back with the same damage on the next run.
        var chance = new Random(7);
        for (int i = 0; i < 10_000; i++)
        {
            byte[] damaged = Damage(good, chance);
            // The two ways back are tested apart: even rounds have a good copy and an empty store,
            // odd rounds have the text in the store and no copy.
            bool hasCopy = i % 2 == 0;
            File.WriteAllBytes(file, damaged);
            if (hasCopy) File.WriteAllBytes(copy, good);
            Storage.SetText(key, hasCopy ? "" : inStore);
            // With the field empty, the next use of Instance has to load the profile from the
            // damaged file.
            profile.SetValue(null, null);
            Assert.Equal(777, PlayerInfo.Instance.amountOfCoins);
            // What could not be read is set aside byte for byte, not thrown away.
            Assert.Equal(damaged, File.ReadAllBytes(aside));
            // Both are removed so that the next round has only its own file and its own way back.
            File.Delete(aside);
            if (hasCopy) File.Delete(copy);
        }
        Directory.Delete(folder, true);
    }

    /// <summary>A virus scanner holds the profile, or the store, first for a moment and then for good.</summary>
    [Theory]
    [InlineData(FileName)]
    [InlineData("store")]
    public void A_locked_file_is_waited_for_and_never_replaced(string name)
    {
        string folder = NewFolder(), file = Path.Combine(folder, name);
        using (GameWorld.Empty(folder))
        {
            PlayerInfo.Instance.amountOfCoins = 777;
            Storage.SetInt("eggs", 12);
            PlayerInfo.Instance.Save();
        }
        // With FileShare.None nobody else can open the file until this stream is closed.
        FileStream Hold() => new(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None);

        var scanner = Hold();
        // The timer lets go after 200 milliseconds on another thread, while this one is already
        // opening the world. Getting the right values shows that the start waited for the file.
        using (new Timer(_ => scanner.Dispose(), null, 200, Timeout.Infinite))
        using (GameWorld.Empty(folder)) Assert.Equal((777, 12), (PlayerInfo.Instance.amountOfCoins, Storage.GetInt("eggs")));

        // This time the file is held throughout, and the short patience makes the world give up
        // waiting soon.
        using (Hold())
        using (GameWorld.Empty(folder, prepare: static () => DataFiles.Patience.Value = 0.1))
        {
            Assert.Equal((777, 12), (PlayerInfo.Instance.amountOfCoins, Storage.GetInt("eggs")));       // out of the copies
            PlayerInfo.Instance.amountOfCoins = 5;
            Storage.SetInt("eggs", 1);
            PlayerInfo.Instance.Save();
            // While the file is locked a commit reports failure. The 5 and the 1 set above must
            // not reach the disk.
            Assert.True(DataFiles.IsLocked && !Storage.Commit());
        }
        // With the lock gone the old values are back, so nothing was written over the held file or
        // its partner. A locked file is not a damaged one either, hence no .bad below.
        using (GameWorld.Empty(folder)) Assert.Equal((777, 12), (PlayerInfo.Instance.amountOfCoins, Storage.GetInt("eggs")));
        Assert.Empty(Directory.GetFiles(folder, "*.bad"));
        Directory.Delete(folder, true);
    }

    /// <summary>In memory where that can be had: thousands of files take their time on a disk.</summary>
    static string NewFolder()
    {
        const string memory = "/dev/shm";
        // The new Guid keeps tests that run side by side out of each other's folders. /dev/shm is
        // a file system in memory on Linux; elsewhere the usual temporary folder is used.
        return Directory.CreateDirectory(Path.Combine(Directory.Exists(memory) ? memory : Path.GetTempPath(), "larder-lane-test-" + Guid.NewGuid())).FullName;
    }

    static byte[] Damage(byte[] good, Random chance)
    {
        // Works on a copy, because the caller uses the good bytes again in every round.
        byte[] bytes = [.. good];
        switch (chance.Next(4))
        {
            case 0:
                // Flips one bit: the shift by 0 to 7 chooses which one in the byte.
                bytes[chance.Next(bytes.Length)] ^= (byte)(1 << chance.Next(8));
                break;
            case 1:
                // Cuts the file to between 0 bytes and one less than all, so an empty file is
                // among the cases and a whole one is not.
                return bytes[..chance.Next(bytes.Length)];
            case 2:
                // Overwrites one of the two lengths in the frame, at 0 or at 24. The unchecked
                // cast makes large numbers negative, 4294967294 becoming -2, so that negative
                // lengths are tried too.
                BitConverter.TryWriteBytes(bytes.AsSpan(chance.Next(2) * 24), unchecked((int)chance.NextInt64(uint.MaxValue)));
                break;
            default:
                // Fills the beginning with random bytes, at least one, and leaves at least the
                // last byte as it was.
                chance.NextBytes(bytes.AsSpan(0, chance.Next(1, bytes.Length)));
                break;
        }
        return bytes;
    }

    /// <summary>
    /// Processes that do nothing but save are killed at random moments; each saves 100 files at once. Whatever had been reported as
    /// saved must be there.
    /// </summary>
    [Fact]
    public async Task A_thousand_killed_saves_lose_nothing()
    {
        const int processes = 10;
        string root = NewFolder();
        // Added to from several tasks at once, hence the Interlocked.Add.
        int saves = 0;
        await Parallel.ForAsync(0, processes, new ParallelOptions { MaxDegreeOfParallelism = 4 }, async (i, _) =>
        {
            string folder = Directory.CreateDirectory(Path.Combine(root, i.ToString())).FullName;
            using var process = Saver.Start(folder);
            // The kill must not come before the first save. After 30 seconds it goes on
            // regardless, and the count at the end tells whether enough was saved.
            var patience = DateTime.UtcNow.AddSeconds(30);
            while (!Saver.HasBegun(folder) && DateTime.UtcNow < patience) await Task.Delay(5, CancellationToken.None);
            // Between 1 and 39 milliseconds, seeded with the number of the process so that the
            // processes differ.
            await Task.Delay(new Random(i).Next(1, 40), CancellationToken.None);
            process.Kill();
            // The reports are read only when the process is gone and can add nothing more.
            await process.WaitForExitAsync(CancellationToken.None);
            Interlocked.Add(ref saves, Saver.ReportedSaves(folder).Sum());
        });
        for (int i = 0; i < processes; i++)
        {
            string folder = Path.Combine(root, i.ToString());
            using var game = GameWorld.Empty(folder);
            int[] reported = Saver.ReportedSaves(folder);
            // A process may die after a save but before reporting it, so one more than reported is
            // allowed. With 41 reported, 41 or 42 may be there, while 40 would be a lost save.
            // Report 0 stands for both the profile and the store.
            Assert.InRange(PlayerInfo.Instance.amountOfCoins, reported[0], reported[0] + 1);
            Assert.InRange(Storage.GetInt("saves"), reported[0], reported[0] + 1);
            // The other files bypass PlayerInfo: each has its own folder, and its content begins
            // with the number of the save.
            for (int file = 1; file < Saver.Files; file++)
                Assert.InRange(BitConverter.ToInt32(FileUtil.Load($"{file}/{FileName}", Secret)), reported[file], reported[file] + 1);
            // No kill may leave a half-written file that has to be set aside.
            Assert.Empty(Directory.GetFiles(folder, "*.bad", SearchOption.AllDirectories));
        }
        // With 10 processes and 100 files more than 2000 saves are needed, over two for each file
        // on average. Fewer would let the checks above pass without having tested much.
        Assert.True(saves > processes * Saver.Files * 2, $"Only {saves} saves: the kills came too early to mean anything.");
        Directory.Delete(root, true);
    }
}
