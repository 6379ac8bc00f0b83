using Field = System.Collections.Generic.KeyValuePair<string, string?>;

namespace LarderLane;

// Plain questions: the time, codes, mail, news and campaigns.
public sealed partial class VornCloud
{
    public void RequestServerSecTime(Action<string>? answer) =>
        Post(GetUrlNormal(RequestCommand.GetServerTime), answer, [], ignoresCrash: AccountHost.Address != "");

    public void RequestRankRewardInfo(Action<string>? answer, string tag, int language, RankType span) =>
        Ask(RequestCommand.GetRankRewardInfo, answer, new("tag", "allrank"), new("lid", language.ToString()), new("type", span.ToString()));

    /// <summary>Whoever has heard no answer asks again with the same ticket.</summary>
    public void VerifyCDKey(string userId, string code, Action<string>? answer, string ticket = "") =>
        AskAs(userId, RequestCommand.VerifyCDKey, answer, [new("redcode", code), .. ticket == "" ? (Field[])[] : [new("ticket", ticket)]]);

    public void RequestMail(string userId, int language, Action<string>? answer) => News(RequestCommand.GetMail, userId, language, answer);
    public void RequestMultiLangMail(string userId, int language, Action<string>? answer) =>
        News(RequestCommand.GetMultiLangMail, userId, language, answer);
    public void DeleteMail(string userId, string mail, Action<string>? answer) =>
        AskAs(userId, RequestCommand.DelMail, answer, new Field("id", mail));
    public void DeleteMultiLangMail(string userId, string mail, Action<string>? answer) =>
        AskAs(userId, RequestCommand.DelMultiLangMail, answer, new Field("id", mail));
    public void RequestNotice(string userId, int language, Action<string>? answer) => News(RequestCommand.GetNotice, userId, language, answer);
    public void RequestActivity(string userId, int language, Action<string>? answer) => News(RequestCommand.GetActivity, userId, language, answer);
    public void RequestMultiLangActivity(string userId, int language, Action<string>? answer) =>
        News(RequestCommand.GetMultiLangActivity, userId, language, answer);

    public void RequestBattlePassDataAES(Action<string>? answer) => Ask(RequestCommand.GetBattlePassInfo, answer, new Field("version", Version));

    public void RequestCampaignDataAES(int language, Action<string>? answer) =>
        Post(GetNewUrlAES(RequestCommand.GetCampaignInfo), Logged("RequestCampaignInfo: ", text =>
        {
            if (text == "") NewUrlTag = NewUrlTag == 0 ? 1 : 0;
            answer?.Invoke(text);
        }), [new("appid", GetAppid()), new("lid", language.ToString())]);

    /// <summary>Asks something about the player's friends.</summary>
    internal void AskFriends(string command, Action<string>? answer, params ReadOnlySpan<Field> own) =>
        Post($"{ServerUrl}/api/Friend/{command}", answer,
            [new("appid", GetAppid()), .. own, .. Proof(new(LocalDB.serverTime, LocalDB.uniqueCloudUid, GetDeviceUid()))]);

    void News(RequestCommand command, string userId, int language, Action<string>? answer) =>
        AskAs(userId, command, answer, new Field("lid", language.ToString()));

    void Ask(RequestCommand command, Action<string>? answer, params ReadOnlySpan<Field> own) =>
        Post(GetUrlNormal(command), answer, [new("appid", GetAppid()), .. own]);

    /// <summary>Everybody can read a user's id in the rankings: what is his alone needs the device's word too.</summary>
    void AskAs(string userId, RequestCommand command, Action<string>? answer, params ReadOnlySpan<Field> own) =>
        Ask(command, answer, [new("uid", userId), .. own, .. Proof(new(LocalDB.serverTime, userId, GetDeviceUid())).Skip(1)]);

    /// <summary>Asks where an address is, or this machine without one.</summary>
    public IEnumerator RequestCountryCode(string? address, Action<string> answer) => LookUp("RequestCountryCode", "/json/" + address, answer);

    /// <summary>Asks by which address others see this machine.</summary>
    public IEnumerator RequestIpAddress(Action<string> answer) => LookUp("RequestIpAddress", "/ip", answer);

    /// <summary>Asks what public services can answer as well as ours. Without an answer nobody is called.</summary>
    IEnumerator LookUp(string name, string path, Action<string> answer)
    {
        string service = GameSettings.Current.countryService is { Length: > 0 } chosen ? chosen.TrimEnd('/') : ServerUrl;
        var request = Http.Get(service + path);
        yield return request;
        GlobalInit.Log(request.Succeeded ? $"{name} success:\n{request.Text}" : $"{name} error:\n{request.Fault}");
        if (request.Succeeded) answer(request.Text);
    }
}
