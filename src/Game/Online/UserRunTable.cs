namespace LarderLane;

/// <summary>Figures of a player's best run of the week, as the account service keeps them.</summary>
public sealed class UserRunTable
{
    public int runtime, getcoin, curlevel, revivetimes, headfly = -1, doublecoinstimes, doublescoretimes;
    public string version = "1.0";

    public void SetValue(int seconds, int coins, int level, int revives, int headStart, int doubleCoins, int doubleScores)
    {
        (runtime, getcoin, curlevel, revivetimes, headfly, doublecoinstimes, doublescoretimes) =
            (seconds, coins, level, revives, headStart, doubleCoins, doubleScores);
        version = LumoSdk.Instance.GetConfig(LumoSdk.CONFIG_KEY_VERSION_NAME);
    }

    public string GetUserRunTableAllJsonData()
    {
        int[] figures = [runtime, getcoin, curlevel, revivetimes, headfly, doublecoinstimes, doublescoretimes];
        var record = new JsonObject { [nameof(UserRunData.version)] = version };
        for (int i = 0; i < figures.Length; i++)
            record[(UserRunData.runtime + i).ToString()] = figures[i].ToString();
        return Json.Write(record);
    }
}
