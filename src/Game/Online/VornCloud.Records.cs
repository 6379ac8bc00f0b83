using Field = System.Collections.Generic.KeyValuePair<string, string?>;

namespace LarderLane;

// Logging in, and what a player keeps with the service. Each upload can name the seconds that it lasts.
public sealed partial class VornCloud
{
    public void UserLogin(Action<string>? answer, PlatFormType platform, string platformId) =>
        Post(GetUrlNormal(RequestCommand.GetUniqueUid), Logged("UserLogin: ", answer),
            [new("app_id", GetAppid()), .. Login(platform, platformId), new("version", Version), new("debug", "test")]);

    public void UserLoginAES(Action<string>? answer, PlatFormType platform, string platformId, int apiVersion) =>
        Post(GetUrlAES(RequestCommand.GetUniqueUid), Logged("UserLoginAES: ", text =>
        {
            if (text == "") UrlTag = UrlTag == 0 ? 1 : 0;
            answer?.Invoke(text);
        }), [new("app_id", GetAppid()), new("version", Version), Seal(Login(platform, platformId), apiVersion), new("debug", "1")]);

    Field[] Login(PlatFormType platform, string platformId) => platform == PlatFormType.none || platformId == ""
        ? [new("uuid", GetDeviceUid())] : [new("uuid", GetDeviceUid()), new("plat", platform.ToString()), new("plat_id", platformId)];

    static Field[] Life(long seconds) => seconds > 0 ? [new("expire", seconds.ToString())] : [];

    public void UploadStringData(Action<string>? answer, long stamp, string userId, string deviceId, string table, string? text, long lifetime) =>
        Signed(RequestCommand.UploadStringData, Logged("UploadStringData: ", answer), new(stamp, userId, deviceId),
            [new("rk", table), new("rv", text), .. Life(lifetime)]);

    public void UploadStringDataAES(Action<string>? answer, long stamp, string userId, string deviceId, string table, string? text, long lifetime,
        int apiVersion) =>
        Sealed(RequestCommand.UploadStringData, Logged("UploadStringDataAES: ", answer), new(stamp, userId, deviceId), apiVersion,
            [new("rk", table), new("rv", text), .. Life(lifetime)]);

    public void UploadJsonData(Action<string>? answer, long stamp, string userId, string deviceId, string table, string json, long lifetime) =>
        Signed(RequestCommand.UploadJsonData, Logged("UploadJsonData: ", answer), new(stamp, userId, deviceId),
            [new("rk", table), new("json", json), .. Life(lifetime)]);

    public void UploadJsonDataAES(Action<string>? answer, long stamp, string userId, string deviceId, string table, string json, long lifetime,
        int apiVersion) =>
        Sealed(RequestCommand.UploadJsonData, Logged("UploadJsonDataAES: ", answer), new(stamp, userId, deviceId), apiVersion,
            [new("rk", table), new("json", json), .. Life(lifetime)]);

    public void RequestStringData(Action<string>? answer, long stamp, string userId, string deviceId, string table) =>
        Signed(RequestCommand.GetStringData, answer, new(stamp, userId, deviceId), [new("rk", table)]);

    public void RequestStringDataAES(Action<string>? answer, long stamp, string userId, string deviceId, string table, int apiVersion) =>
        Sealed(RequestCommand.GetStringData, answer, new(stamp, userId, deviceId), apiVersion, [new("rk", table)]);

    public void RequestJsonData(Action<string>? answer, long stamp, string userId, string deviceId, string table, string member) =>
        Signed(RequestCommand.GetJsonData, answer, new(stamp, userId, deviceId), [new("rk", table), new("sk", member)]);

    public void RequestJsonDataAES(Action<string>? answer, long stamp, string userId, string deviceId, string table, string member, int apiVersion) =>
        Sealed(RequestCommand.GetJsonData, answer, new(stamp, userId, deviceId), apiVersion, [new("rk", table), new("sk", member)]);

    public void RequestAllJsonData(Action<string>? answer, long stamp, string userId, string deviceId, string table) =>
        Signed(RequestCommand.GetAllInnerJsonData, answer, new(stamp, userId, deviceId), [new("rk", table)]);

    public void RequestAllJsonDataAES(Action<string>? answer, long stamp, string userId, string deviceId, string table, int apiVersion) =>
        Sealed(RequestCommand.GetAllInnerJsonData, answer, new(stamp, userId, deviceId), apiVersion, [new("rk", table)]);

    public void UploadUserFile(Action<string>? answer, long stamp, string userId, string deviceId, string name, byte[] file, long lifetime) =>
        Signed(RequestCommand.UploadFile, Logged("UploadUserFile: ", answer), new(stamp, userId, deviceId),
            [new("file_name", name), new("expire", lifetime.ToString())], file);

    public void UploadUserFileAES(Action<string>? answer, long stamp, string userId, string deviceId, string name, byte[] file, long lifetime,
        int apiVersion) =>
        Sealed(RequestCommand.UploadFile, Logged("UploadUserFileAES: ", answer), new(stamp, userId, deviceId), apiVersion,
            [new("file_name", name), new("expire", lifetime.ToString())], file);

    public void RequestUserFileUrl(Action<string>? answer, long stamp, string userId, string deviceId, string name) =>
        Signed(RequestCommand.GetFileUrl, Logged("RequestUserFileUrl: ", answer), new(stamp, userId, deviceId), [new("file_name", name)]);

    public void RequestUserFileUrlAES(Action<string>? answer, long stamp, string userId, string deviceId, string name, int apiVersion) =>
        Sealed(RequestCommand.GetFileUrl, Logged("RequestUserFileUrlAES: ", answer), new(stamp, userId, deviceId), apiVersion,
            [new("file_name", name)]);
}
