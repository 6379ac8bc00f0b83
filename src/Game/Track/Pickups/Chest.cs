namespace LarderLane;

/// <summary>What chests hold: fixed prizes for the first ones a player ever opens, then whatever the tables say.</summary>
public static partial class Chest
{
    /// <summary>Sizes of chests.</summary>
    public enum Type { Normal, Super, Mini }

    const int GrandPrize = 5000;

    sealed class Tables
    {
        public List<PrizeEntry>[] Prizes = [];
        public Dictionary<CharacterType, int> CharacterWeights = [];
    }

    static Tables tables => field ??= Load();

    public static CelebrationReward? Roll(Type type)
    {
        if (RewardOfFirstOpen(type) is { } first) return first;
        if (RollFromPrizeEntry(type) is not { } entry) return null;
        int amount = Rng.Range(entry.min, entry.max);
        switch (entry.itemType)
        {
            case CelebrationRewardType.coins:
                if (amount >= GrandPrize) TasksManager.Instance.PlayerDidThis(MissionType.ChestGrandPrize);
                return Reward(CelebrationRewardType.coins, amount);
            case CelebrationRewardType.keys:
                return Reward(CelebrationRewardType.keys, amount);
            case CelebrationRewardType.powerup:
                return Reward(CelebrationRewardType.powerup, amount, entry.propType);
            case CelebrationRewardType.symbol:
                var shards = Reward(CelebrationRewardType.symbol, amount);
                shards.characterType = GetRandomCharacterSymbolType([.. tables.CharacterWeights.Keys]);
                return shards;
            default:
                return null;
        }
    }

    /// <summary>Counts an opened chest, and answers its prize when it is one of the first.</summary>
    public static CelebrationReward? RewardOfFirstOpen(Type type)
    {
        var player = PlayerInfo.Instance;
        switch (type)
        {
            case Type.Normal:
                switch (++player.amountOfChestesOpened)
                {
                    case 1: return Reward(CelebrationRewardType.coins, 1000);
                    case 2: return Reward(CelebrationRewardType.symbol, 1);
                    case 3: return Reward(CelebrationRewardType.powerup, 2, PropType.scorebooster);
                }
                if (player.hasReceivedFirstMBKey) return null;
                player.hasReceivedFirstMBKey = true;
                return Reward(CelebrationRewardType.keys, 1);
            case Type.Mini:
                return ++player.amountOfMiniChestesOpened switch
                {
                    1 => Reward(CelebrationRewardType.powerup, 1, PropType.scorebooster),
                    2 => Reward(CelebrationRewardType.keys, 1),
                    _ => null,
                };
            default:
                if (player.hasReceivedFirstSMBKey)
                {
                    player.amountOfSuperChestesOpened++;
                    return null;
                }
                player.hasReceivedFirstSMBKey = true;
                return Reward(CelebrationRewardType.keys, 2);
        }
    }

    static CelebrationReward Reward(CelebrationRewardType type, int amount, PropType powerup = PropType.none) =>
        new() { rewardType = type, amount = amount, powerupType = powerup };

    public static PrizeEntry? RollFromPrizeEntry(Type type)
    {
        var prizes = tables.Prizes;
        if ((int)type >= prizes.Length) return null;
        float roll = Rng.Value * prizes[(int)type].Sum(static entry => entry.weight);
        return prizes[(int)type].Find(entry => (roll -= entry.weight) <= 0);
    }

    public static CharacterType GetRandomCharacterSymbolType(IReadOnlyList<CharacterType> characters)
    {
        var weights = tables.CharacterWeights;
        int roll = Rng.Range(0, characters.Sum(character => weights.GetValueOrDefault(character)));
        foreach (var character in characters)
            if ((roll -= weights.GetValueOrDefault(character)) < 0) return character;
        return CharacterType.Quillo;
    }

    /// <summary>
    /// "Text/Chest" is a list of texts, one a kind of chest; each holds a list of texts, one a prize. "Text/CharacterSymbolWeight"
    /// says whose shards come how often.
    /// </summary>
    static Tables Load()
    {
        var read = new Tables();
        if (Json.Parse(Resources.Load<string>("Text/Chest")) is JsonArray kinds)
            read.Prizes = [.. kinds.Select(static kind =>
                ((JsonArray)JsonNode.Parse((string)kind!)!).Select(static entry => PrizeEntry.Parse((string)entry!)).ToList())];
        if (Json.Parse(Resources.Load<string>("Text/CharacterSymbolWeight")) is JsonObject weights)
            foreach (var (name, weight) in weights)
                if (Enum.TryParse(name, out CharacterType character)) read.CharacterWeights[character] = (int)weight!;
        return read;
    }

    public sealed class PrizeEntry
    {
        public CelebrationRewardType itemType;
        public float weight;
        public int min, max;
        public PropType propType;

        public static PrizeEntry Parse(string text)
        {
            var read = new PrizeEntry();
            var entry = (JsonObject)JsonNode.Parse(text)!;
            _ = Enum.TryParse(entry["itemType"]?.ToString(), out read.itemType);
            _ = Enum.TryParse(entry["powerupType"]?.ToString(), out read.propType);
            _ = float.TryParse(entry["weight"]?.ToString(), out read.weight);
            read.min = (int?)entry["min"] ?? 0;
            read.max = (int?)entry["max"] ?? 0;
            return read;
        }
    }
}
