namespace LarderLane;

/// <summary>
/// Reports named events to the publisher's statistics; nobody waits for an answer. Nothing leaves the machine unless the settings ask
/// for statistics, but for what the player himself writes to us.
/// </summary>
public sealed partial class NexoCloud
{
    public static NexoCloud Instance => field ??= new();

    /// <summary>Hears every event, for tests and tools.</summary>
    public static Action<string, int>? Listener;

    static string Server => GameSettings.Current.statisticsServer is { Length: > 0 } chosen ? chosen.TrimEnd('/') : AccountHost.Address;

    public string trackEventUrl => Server + "/api/Dot/OnEventVer";
    public string addResponseUrl => Server + "/api/Response/addResponse";

    /// <summary>Sends the first of the names that is not empty.</summary>
    public void Statistics(string event1, string event2, string event3, int version = 0, int number = 0, Action<string>? answer = null)
    {
        var (field, name) = event1 != "" ? ("event1", event1) : event2 != "" ? ("event2", event2) : ("event3", event3);
        Listener?.Invoke(name, number);
        if (!GameSettings.Current.analytics || Server == "") return;
        List<KeyValuePair<string, string>> fields = [new("appid", GetAppid()), new("uid", GetUid())];
        if (name != "") fields.Add(new(field, name));
        fields.Add(new("version", Version));
        fields.Add(new("num_count", number.ToString()));
        NexoHttpHelper.Instance.MakeRequest(trackEventUrl, null, fields);
    }

    public void Statistics(string name, int number = 0) => Statistics("", "", name, 0, number);

    /// <summary>Tells the advertising kit too what has happened, and how much of it.</summary>
    public void Report(string name, int number = 0)
    {
        LumoSdk.Instance.TrackEvent(name, number == 0 ? null : $"{name},{number}");
        Statistics(name, number);
    }

    /// <summary>The same for those numbers that the kit knows without a comma.</summary>
    public void RecordPoint(string key, int num)
    {
        LumoSdk.Instance.TrackEvent(key, key + num);
        Statistics(key, num);
    }

    /// <summary>Sends what the player suggests. His address stays here.</summary>
    public void AddResponse(string Email, string Response, string playName, Action<string>? listener)
    {
        if (Server == "") listener?.Invoke("");
        else NexoHttpHelper.Instance.MakeRequest(addResponseUrl, listener,
        [
            new("appid", GetAppid()), new("uid", GetUid()), new("nickname", playName), new("version", Version),
            new("email", " "), new("response", Response),
        ]);
    }

    static string Version => LumoSdk.Instance.GetConfig(LumoSdk.CONFIG_KEY_VERSION_CODE);
    public string GetAppid() => LumoSdk.Instance.GetConfig(LumoSdk.CONFIG_KEY_APP_ID) is { Length: > 0 } id ? id : "1000";

    /// <summary>Made of the device's name, which itself opens the player's account and goes nowhere else.</summary>
    public string GetUid()
    {
        if (TopRunManager.GetDeviceUid() is "" or TopRunManager.NoId)
            TopRunManager.UpdateDeviceUid(LumoSdk.CalculateMD5Hash("statistics " + Device.Id));
        return TopRunManager.GetDeviceUid();
    }

    public string GetUrl_New(RequestCommand command)
    {
        switch (command)
        {
            case RequestCommand.Statistics: return trackEventUrl;
            case RequestCommand.addResponse: return addResponseUrl;
            default:
                GlobalInit.Log("command != RequestCommand.Statistics");
                return "";
        }
    }
}
