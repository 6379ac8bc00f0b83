namespace LarderLane;

// What the account service says of campaigns and of the battle pass.
public static partial class LocalDB
{
    public const string Activekey = "Activitynew";

    public static string? BattlePassData;
    public static bool getCampaignData { get; private set; }
    public static string? CampaignData { get; private set; }

    /// <summary>The campaign data as an object, none when it is missing or something else.</summary>
    public static JsonObject? CampaignDict { get; private set; }

    public static void RequestBattlePassData() => VornCloud.Instance.RequestBattlePassDataAES(static answer =>
    {
        if (answer == "") return;
        BattlePassData = answer;
        BattlePassSeason.Read(answer)?.Begin();         // metres that are run from now on belong to it
    });

    public static void RequestCampaignData()
    {
        if (!HasNetwork || !getAppStartServiceTime) return;
        VornCloud.Instance.RequestCampaignDataAES(XGlobal.instance.GetLocalLang(), static answer =>
        {
            if (answer != "") ReadCampaignData(answer);
        });
    }

    /// <summary>The same when something has ended; then no answer means that nothing goes on.</summary>
    public static void RenewCampaignData(Action done) => VornCloud.Instance.RequestCampaignDataAES(XGlobal.instance.GetLocalLang(), answer =>
    {
        ReadCampaignData(answer);
        done();
    });

    static void ReadCampaignData(string answer)
    {
        getCampaignData = answer != "";
        CampaignData = getCampaignData ? answer : null;
        CampaignDict = Json.Parse(answer) as JsonObject;
        Campaigns.Read(CampaignDict);
        if (getCampaignData) CollectionManage.Instance.RequestCollectionInfo(answer);
        MainScreen.instance?.ShowCampaigns();
    }

    /// <summary>Whether the campaign data lists an activity that goes on now.</summary>
    public static bool isInActivityTime() => HasNetwork && CurrentActivities().Any();

    public static IEnumerable<JsonObject> CurrentActivities() =>
        CampaignDict?["msg"] is JsonValue message && message.ToString() == "success" && CampaignDict["data"] is JsonArray entries
            ? entries.OfType<JsonObject>().Where(static e => e["title"]?.ToString().Contains(Activekey) == true) : [];

    public static void SetLocalCollectionTime(string data)
    {
        PlayerPrefsSelfSelf.SetString("LocalCampaignData", data);
        var end = DateTime.UnixEpoch;
        foreach (var activity in CurrentActivities())
            if (long.TryParse(activity["end_time"]?.ToString(), out long milliseconds))
                end = DateTime.UnixEpoch.AddMilliseconds(milliseconds - ServerTimeToAmericaTime * 1000);
        PlayerPrefsSelfSelf.SetString("LocalCollectionEndTime", Utils.DateTimeToString(Time.UtcDate + (end - GetServerNow(Time.UtcDate))));
    }
}
