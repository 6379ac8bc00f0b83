using System.Text;
using Field = System.Collections.Generic.KeyValuePair<string, string?>;

namespace LarderLane;

/// <summary>
/// Asks the account service. Each command exists in a signed form and, with a name that ends in "AES", in a sealed one. An empty answer
/// means that there was none.
/// </summary>
public sealed partial class VornCloud
{
    public const int KeyDebug = 1;
    public const string DEVICE_CLOUD_UID_KEY = "UidDvC";

    static readonly Stored<string> storedDevice = new(DEVICE_CLOUD_UID_KEY);
    static readonly Stored<int> urlTag = new("ServerUrlTag"), newUrlTag = new("NewServerUrlTag");

    public static VornCloud Instance => field ??= new();
    public static string? deviceUid;

    public string appid = "";
    public string ServerUrl_back => AccountHost.Address;

    /// <summary>The backup selectors turn when a login or a campaign stays without answer; so far both values lead to the same place.</summary>
    public int UrlTag { get => urlTag; set => urlTag.Value = value; }
    public int NewUrlTag { get => newUrlTag; set => newUrlTag.Value = value; }
    public string ServerUrl => ServerUrl_back;
    public string NewServerUrl => ServerUrl_back;

    /// <summary>Who asks, by which device, and the last known clock of the server.</summary>
    readonly record struct Sender(long Stamp, string? User, string? Device);

    /// <summary>The name of this installation. It is all that a player without a social login has to prove who he is: it stays out of logs.</summary>
    public string GetDeviceUid()
    {
        if (!string.IsNullOrEmpty(deviceUid)) return deviceUid;
        deviceUid = storedDevice.Value;
        if (deviceUid != "") return deviceUid;
        deviceUid = Device.Id.ToLowerInvariant();
        GlobalInit.Log("GetDeviceUid: ..." + deviceUid[^4..]);
        SaveDeviceCloudUid(deviceUid);
        return deviceUid;
    }

    public void SaveDeviceCloudUid(string id) => storedDevice.Value = id;
    public string GetAppid() => appid != "" ? appid : appid = LumoSdk.Instance.GetConfig(LumoSdk.CONFIG_KEY_APP_ID);
    public string GetDebugStr() => KeyDebug.ToString();

    static string Version => LumoSdk.Instance.GetConfig(LumoSdk.CONFIG_KEY_VERSION_CODE);
    // ---- addresses

    public string GetUrlNormal(RequestCommand command) => ServerUrl + command switch
    {
        RequestCommand.GetUniqueUid => "/User/myid",
        RequestCommand.UploadFile => "/Upload",
        RequestCommand.GetFileUrl => "/Upload/getFile",
        RequestCommand.GetRankRewardInfo => "/api/section/getAwardInfo",
        RequestCommand.VerifyCDKey => "/api/Redcode/authRedCode",
        RequestCommand.GetServerTime => "/api/index/gettime",
        RequestCommand.GetMail => "/api/Email/getEmailInfo",
        RequestCommand.GetMultiLangMail => "/api/Email/getMultiEmailInfo",
        RequestCommand.DelMail => "/api/Email/delEmailInfo",
        RequestCommand.DelMultiLangMail => "/api/Email/delMultiEmailInfo",
        RequestCommand.GetNotice => "/api/Notice/getNotInfo",
        RequestCommand.GetActivity => "/api/Active/getActiveInfo",
        RequestCommand.GetMultiLangActivity => "/api/Active/getMultiActiveInfo",
        RequestCommand.GetBattlePassInfo => "/api/battlepass/getinfo",
        _ => DataPath("/Appdata/", command),
    };

    public string GetUrlAES(RequestCommand command) => ServerUrl + command switch
    {
        RequestCommand.GetUniqueUid => "/Gameuser/myid",
        RequestCommand.UploadFile => "/Upload/file",
        RequestCommand.GetFileUrl => "/Upload/getGameFile",
        RequestCommand.GetBattlePassInfo => "/api/battlepass/getinfo",
        _ => DataPath("/Gameappdata/", command),
    };

    public string GetNewUrlAES(RequestCommand command) =>
        NewServerUrl + (command == RequestCommand.GetCampaignInfo ? "/api/campaign/getCampaignInfo" : "");

    static string DataPath(string folder, RequestCommand command) => command switch
    {
        RequestCommand.UploadStringData => folder + "commit",
        RequestCommand.UploadJsonData => folder + "hcommit",
        RequestCommand.GetStringData => folder + "get",
        RequestCommand.GetJsonData => folder + "hget",
        RequestCommand.GetAllInnerJsonData => folder + "hgetall",
        RequestCommand.UploadScore => folder + "setRankList",
        RequestCommand.GetDynamicRankList => folder + "getRankRange",
        RequestCommand.GetRankList => folder + "getRankList",
        RequestCommand.GetUserScore => folder + "getScore",
        RequestCommand.GetUserRankIdx => folder + "getLevel",
        RequestCommand.GetFriendRankList => folder + "getFriendsRank",
        RequestCommand.UploadScoreLimitCount => folder + "setFixedLenRank",
        RequestCommand.DeleteRankUserData => folder + "deleteRankUser",
        RequestCommand.GetRankListWithScore => folder + "getRankList_withScore",
        _ => "",
    };

    // ---- requests

    void Signed(RequestCommand command, Action<string>? answer, Sender from, IEnumerable<Field> own, byte[]? file = null) =>
        Post(GetUrlNormal(command), answer, [new("app_id", GetAppid()), .. Proof(from), .. own, new("version", Version), new("debug", "test")], file);

    void Sealed(RequestCommand command, Action<string>? answer, Sender from, int apiVersion, IEnumerable<Field> own, byte[]? file = null) =>
        Post(GetUrlAES(command), answer,
        [
            new("app_id", GetAppid()), new("version", Version), new("user_id", from.User), Seal([.. Proof(from), .. own], apiVersion),
            new("debug", "1")
        ], file);

    static Field Seal(IEnumerable<Field> inner, int apiVersion)
    {
        IEnumerable<Field> all = [.. inner, new("version", Version), .. apiVersion == 1 ? (Field[])[] : [new("v_api", apiVersion.ToString())]];
        return new("ciphertext", LumoSdk.Instance.EncodeParams(InnerJson(all)));
    }

    Field[] Proof(Sender from)
    {
        string stamp = $"{from.Stamp}";
        string token = LumoSdk.CalculateMD5Hash(from.User + GameSettings.Current.tokenWord + GetAppid() + from.Device + stamp);
        return [new("user_id", from.User), new("uuid", from.Device), new("stamp", stamp), new("token", token)];
    }

    static void Post(string address, Action<string>? answer, Field[] fields, byte[]? file = null, bool ignoresCrash = false) =>
        VornHttpHelper.Instance.MakeRequest(AccountHost.Address == "" ? "" : address, answer,
            [.. fields.Select(static f => KeyValuePair.Create(f.Key, f.Value ?? ""))], file, ignoresCrash);

    /// <summary>All values are texts, and everything but plain letters is spelled in four lower-case digits.</summary>
    internal static string InnerJson(IEnumerable<Field> fields)
    {
        var text = new StringBuilder("{");
        foreach (var (name, value) in fields)
        {
            if (text.Length > 1) text.Append(',');
            Quote(text, name);
            text.Append(':');
            if (value == null) text.Append("null");
            else Quote(text, value);
        }
        return text.Append('}').ToString();

        static void Quote(StringBuilder text, string value)
        {
            const string special = "\"\\\b\f\n\r\t", spelled = "\"\\bfnrt";
            text.Append('"');
            foreach (char letter in value)
                if (special.IndexOf(letter) is >= 0 and var i) text.Append('\\').Append(spelled[i]);
                else if (letter is >= ' ' and <= '~') text.Append(letter);
                else text.Append($"\\u{(int)letter:x4}");
            text.Append('"');
        }
    }

    static Action<string> Logged(string prefix, Action<string>? answer) => text =>
    {
        GlobalInit.Log(prefix + text);
        answer?.Invoke(text);
    };
}
