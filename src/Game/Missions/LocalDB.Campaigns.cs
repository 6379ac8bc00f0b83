namespace LarderLane;

// What the account service says of campaigns and of the battle pass.
public static partial class LocalDB
{
    public const string Activekey = "Activitynew";

    public static string? BattlePassData;
    public static void RequestBattlePassData() => VornCloud.Instance.RequestBattlePassDataAES(static answer =>
    {
        if (answer == "") return;
        BattlePassData = answer;
        BattlePassSeason.Read(answer)?.Begin();         // metres that are run from now on belong to it
    });

    // ---- other names of what Campaigns knows

    public static bool getCampaignData => Campaigns.Answer != "";
    public static string? CampaignData => getCampaignData ? Campaigns.Answer : null;
    public static JsonObject? CampaignDict => Json.Parse(CampaignData) as JsonObject;
    public static void RequestCampaignData() => Campaigns.Ask();
    public static bool isInActivityTime() => Campaigns.Event != null;

    public static void SetLocalCollectionTime(string data)
    {
        PlayerPrefsSelfSelf.SetString("LocalCampaignData", data);
        PlayerPrefsSelfSelf.SetString("LocalCollectionEndTime", Utils.DateTimeToString(ActiveBtnInMain.endActivityTime
            + (Time.UtcDate - GetServerNow(Time.UtcDate))));
    }
}
