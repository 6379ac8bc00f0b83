namespace LarderLane;

/// <summary>The account service. An empty answer means that there was none.</summary>
public sealed partial class VornCloud
{
    public static VornCloud Instance => field ??= new();

    /// <summary>Answers instead of the service, for tests: what it is asked, and the answer.</summary>
    public static Func<RequestCommand, string>? StandIn;

    // [Later] asks the service; until then this machine tells the time
    static string Ask(RequestCommand command) => StandIn?.Invoke(command) ?? command switch
    {
        RequestCommand.GetServerTime => LocalDB.GetCurTimeSeconds().ToString(System.Globalization.CultureInfo.InvariantCulture),
        RequestCommand.GetCampaignInfo => LocalCampaign.Answer(),
        _ => "",
    };

    public string GetDeviceUid() => Device.Id;
    public void RequestServerSecTime(Action<string> answer) => answer(Ask(RequestCommand.GetServerTime));
    public void RequestCampaignDataAES(int language, Action<string> answer) => answer(Ask(RequestCommand.GetCampaignInfo));
    public void RequestBattlePassDataAES(Action<string> answer) { }

    public void VerifyCDKey(string userId, string code, Action<string> answer) => answer(Ask(RequestCommand.VerifyCDKey));

    public IEnumerator RequestCountryCode(string? address, Action<string> answer)
    {
        yield break;        // [Later] asks a public service where this address is
    }

    public void UploadJsonDataAES(Action<string> answer, long stamp, string userId, string deviceId, string table, string json, long lifetime,
        int apiVersion) =>
        answer(Ask(RequestCommand.UploadJsonData));

    /// <summary>Enters a score into a ranking. The answer comes also when there is no service.</summary>
    public void SubmitScoreAES(Action<string>? answer, long stamp, string userId, string deviceId, string tag, RankType span, string spanTag,
        int score, long lifetime, int apiVersion)
    {
        string text = Ask(RequestCommand.UploadScore);
        answer?.Invoke(text);
    }
}
