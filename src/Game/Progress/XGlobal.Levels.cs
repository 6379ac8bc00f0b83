namespace LarderLane;

/// <summary>The player's level, which follows from experience alone. An older, gentler curve stays to carry old players over.</summary>
public sealed partial class XGlobal
{
    /// <summary>How steep each stretch of levels is: the last level of the stretch, and the rates of both curves.</summary>
    static readonly (int LastLevel, int Rate, int OlderRate)[] stretches =
        [(2, 1, 1), (10, 3, 2), (30, 5, 3), (50, 7, 4), (70, 10, 5), (90, 15, 6), (99, 20, 7), (int.MaxValue, 300, 100)];

    public static int GetLevelRateByLevel(int level) => stretches[StretchOf(level)].Rate;
    public static int GetOlderLeveRateByLevel(int level) => stretches[StretchOf(level)].OlderRate;

    static int StretchOf(int level)
    {
        int i = 0;
        while (level > stretches[i].LastLevel) i++;
        return i;
    }

    /// <summary>The experience that leads from the level before to this one.</summary>
    public int CalcExpOneLevel(int level) => Cost(level, GetLevelRateByLevel);

    /// <summary>The experience that leads from the beginning to this level.</summary>
    public int CalcExpAllLevl(int level) => Total(level, GetLevelRateByLevel);
    public int CalcOlderExpAllLevel(int level) => Total(level, GetOlderLeveRateByLevel);

    /// <summary>One more than the level that the experience reaches.</summary>
    public int CalcLevelByExp(int exp) => LevelAfter(exp, GetLevelRateByLevel);
    public int CalcOlderLevelByExp(int exp) => LevelAfter(exp, GetOlderLeveRateByLevel);

    public int GetPlayerCurLevel() => CalcLevelByExp(LocalDB.GetCharacterExp()) - 1;
    public int GetOlderPlayerLevel() => CalcOlderLevelByExp(LocalDB.GetCharacterExp()) - 1;

    /// <summary>How much of the way from a level to the next is done.</summary>
    public float GetPlayerCurLevelUpPercent(int level) => (LocalDB.GetCharacterExp() - CalcExpAllLevl(level)) / (float)CalcExpOneLevel(level + 1);
    public float GetPlayerCurLevelUpPercent() => GetPlayerCurLevelUpPercent(GetPlayerCurLevel());
    public float GetPlayerCoinBooster() => GetPlayerCurLevel() + 1;

    static int Cost(int level, Func<int, int> rate) => level < 2 ? 0 : rate(level) * (level + 1);

    static int Total(int level, Func<int, int> rate)
    {
        long total = 0;
        for (; level >= 2 && total < int.MaxValue; level--) total += Cost(level, rate);
        return (int)Math.Min(total, int.MaxValue);
    }

    static int LevelAfter(int exp, Func<int, int> rate)
    {
        int level = 1;
        while (exp >= 0) exp -= Cost(++level, rate);
        return level;
    }
}
