/*
 * Turns progress into texts and back through one sequence of entries, each with a key, a reader
 * and a parser. Write runs the readers into the caller's dictionary; Apply runs the parsers,
 * gathers the actions they give back and runs them after its loop. Number is the basic entry,
 * Stock builds on it for amounts that are set by adding, and Skins and Mission put several values
 * into one text with commas. No progress is kept here: it is read from and handed to PlayerInfo,
 * LocalDB and GameCloudDataManager.
 */
using System.Globalization;
using static LarderLane.GameDataType;

namespace LarderLane;

/// <summary>
/// The player's progress as a list of texts by their names, for other devices. Each value is named once, with how it is read here and how it
/// is set there.
/// </summary>
static class ProgressRecord
{
    const int LowestStock = -99999999;

    static readonly (GameDataType Name, PropType Powerup)[] upgrades =
    [
        (JetpackUpgrade, PropType.flypack), (MagnetUpgrade, PropType.coinmagnet), (JumpShoeUpgrade, PropType.supershoes),
        (MultiScoreUpgrade, PropType.doubleMultiplier),
    ];

    /// <summary>"Parse" answers how to take a text over, and nothing when the text can't be right.</summary>
    readonly record struct Entry(string Key, Func<string> Read, Func<string, Action?> Parse);

    public static void Write(Dictionary<string, string> record)
    {
        foreach (var entry in Entries()) record[entry.Key] = entry.Read();
    }

    /// <summary>Takes over all that a record holds or, when anything in it is wrong, nothing.</summary>
    public static bool Apply(Dictionary<string, string> record)
    {
        // Parsing and changing are two passes: a change made inside the first loop would stay when
        // a later text turns out to be wrong.
        var changes = new List<Action>();
        foreach (var entry in Entries())
        {
            // A key that the record lacks is no error; the value on this device stays as it is.
            if (!record.TryGetValue(entry.Key, out string? text)) continue;
            if (entry.Parse(text) is not { } change)
            {
                GlobalInit.LogError($"Nothing of the saved progress is taken over: {entry.Key} can't be \"{text}\"");
                return false;
            }
            changes.Add(change);
        }
        foreach (var change in changes) change();
        return true;
    }

    /// <summary>
    /// Keys join names of GameDataType with enum numbers or positions, such as "MagnetUpgrade_2_0"
    /// for character 2 in skin 0. Renaming or renumbering those members makes existing records miss
    /// their values or reach the wrong ones.
    /// </summary>
    static IEnumerable<Entry> Entries()
    {
        var player = PlayerInfo.Instance;
        yield return Number(GameDataType.Coin, () => player.amountOfCoins, value => player.amountOfCoins = value);
        yield return Number(Gem, () => player.amountOfKeys, value => player.amountOfKeys = value);
        yield return Stock(Exp, LocalDB.GetCharacterExp, LocalDB.UpdateCharacterExp);
        for (var type = IngredientType.Cereal; type <= IngredientType.Egg; type++)
        {
            // A for loop has a single variable for all its rounds, so lambdas that captured it
            // would all see its final value, one past Egg. The foreach loops below get a new
            // variable each round and need no copy.
            var own = type;
            yield return Stock($"{GameDataType.Ingredient}_{(int)own}", () => LocalDB.GetIngredientCount(own),
                amount => LocalDB.UpdateIngredientCount(own, amount));
        }
        foreach (var symbol in Enum.GetValues<SymbolType>())
            if (symbol != SymbolType.None)
                yield return Stock($"{GameDataType.CharacterSymbol}_{(int)symbol}", () => LocalDB.GetSymbolCount(symbol),
                    amount => LocalDB.UpdateSymbolCount(symbol, amount));
        foreach (var bag in Enum.GetValues<CardBagType>())
            if (bag != CardBagType.None)
                foreach (bool isOne in (bool[])[true, false])
                    yield return Stock($"{GameDataType.CardBag}_{(int)bag}_{(isOne ? 1 : 10)}", () => LocalDB.GetCardBagCount(bag, isOne),
                        amount => LocalDB.UpdateCardBagCount(bag, amount, isOne));
        for (var type = CharacterType.Quillo; type <= CharacterType.Tamsy; type++)
        {
            var own = type;
            yield return Number($"{CharacterUnlock}_{(int)own}", () => player.IsCollectionComplete(own, 0) ? 1 : 0,
                value => LocalDB.UpdateCharacterUnlockedState(own, value > 0));
        }
        foreach (var row in GlobalData.Instance.characterThemeDataList)
        {
            // Skin 0 comes on top of the listed themes: a character with 3 themes has skins 0 to
            // 3, which makes 16 entries with the four upgrades.
            for (int i = 0; i <= row.themeDataList.Count; i++)
            {
                int skin = i;
                foreach (var (name, powerup) in upgrades)
                    yield return Number($"{name}_{(int)row.characterType}_{skin}",
                        () => LocalDB.GetCharacterPropLevel(row.characterType, skin, powerup),
                        level => LocalDB.UpdateCharacterPropLevel(row.characterType, skin, powerup, level));
            }
            yield return Skins(row);
        }
        yield return Number(HighestScore, () => player.highestScore, value => player.highestScore = value);
        yield return Number(WeekHighScore, () => player.WeekhighestScore, GameCloudDataManager.SubmitWeekHighScore);
        yield return Number(LevelRewardClaim, LocalDB.GetLastLevelRewardClaimedLevel, LocalDB.UpdateLastLevelRewardClaimedLevel);
        var achievements = GlobalData.Instance.achievementDataList;
        // The key holds the place in the list, not the type, so moving an achievement gives it the
        // progress saved for another.
        for (int i = 0; i < achievements.Count; i++) yield return Mission(achievements[i].type, i);
    }

    static Entry Number(object name, Func<int> read, Action<int> write) =>
        new($"{name}", () => $"{read()}", text => Amount(text) is { } value ? () => write(value) : null);

    /// <summary>What is only ever added to is emptied first.</summary>
    static Entry Stock(object name, Func<int> read, Action<int> add) => Number(name, read, value =>
    {
        // This counts on `add` stopping at zero: 7 in stock then goes to 0, and a saved 12 ends as
        // 12, not 19.
        add(LowestStock);
        add(value);
    });

    static Entry Skins(CharacterThemeData row)
    {
        var player = PlayerInfo.Instance;
        return new($"{CharacterThemeUnlock}_{(int)row.characterType}",
            () => player.AllUnLockCharacters.TryGetValue(row.characterType, out var skins) ? string.Join(',', skins.Order()) : "",
            text =>
            {
                int?[] skins = [.. text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(Amount)];
                // A piece that is no number becomes null, and null <= Count is false, so with 3
                // themes both "0,x" and "0,4" refuse the record. An empty text passes and leaves
                // no skin unlocked.
                return !Array.TrueForAll(skins, skin => skin <= row.themeDataList.Count) ? null : () =>
                {
                    player.LockCharacterAllTheme(row.characterType);
                    foreach (int? skin in skins) player.UnlockTheme(row.characterType, skin!.Value);
                };
            });
    }

    static Entry Mission(MissionType type, int index)
    {
        const MissionContentType list = MissionContentType.Achieve;
        return new($"{Achievement}_{index}",
            () => $"{LocalDB.GetMissionProgress(type, list, index)},{(LocalDB.IsMissionRewardGetted(type, list, index) ? 1 : 0)}",
            text =>
            {
                // A text without a comma changes nothing but lets the rest of the record through,
                // whereas "5,x" refuses it all. "5,1" sets progress 5 and marks the reward as
                // claimed.
                if (text.Split(',') is not [var progress, var claimed, ..]) return static () => { };
                return Amount(progress) is not { } done || Amount(claimed) is not { } isClaimed ? null : () =>
                {
                    LocalDB.UpdateMissionProgress(type, list, index, LowestStock);
                    LocalDB.UpdateMissionProgress(type, list, index, done);
                    LocalDB.UpdateMissionRewardGetted(type, list, index, isClaimed > 0);
                };
            });
    }
    /// <summary>
    /// Digits alone are accepted: "", "-5", " 5" and numbers beyond the range of int give null.
    /// </summary>
    static int? Amount(string text) => int.TryParse(text, NumberStyles.None, null, out int number) ? number : null;
}
