namespace LarderLane;

/// <summary>
/// Stands behind <see cref="LumoSdk"/> on the desktop: remote configuration with the game's own values, videos that are drawn here,
/// and a store in which nothing is charged. Its answers reach the game as messages between frames, like a real one's.
/// </summary>
sealed class LocalSdk : ISdkLayer
{
    /// <summary>Hears every analytics event, for tests and tools.</summary>
    public static Action<string, string?>? Tracked;

    // asked every second, also in a run, where nothing may be allocated
    static readonly object yes = true, no = false;

    readonly GameSettings _settings = GameSettings.Current;

    public static ISdkLayer Open()
    {
        FriendsStandIn.Begin();
        return new LocalSdk();
    }

    public object? Call(string method, params ReadOnlySpan<object?> arguments)
    {
        switch (method)
        {
            case "hasRewardAd": return _settings is { sdk: true, adverts: "simulate" };
            case "showRewardAd":
                if (arguments is [string tag, int id]) ShowVideo(tag, id);
                else ShowVideo("Default", (int)arguments[0]!);
                return null;

            case "pay":
                Sell((int)arguments[0]!);
                return null;
            case "getPaymentData" or "getRemoteConfigString" or "getRemoteConfigInt" when !_settings.sdk: return null;
            case "getPaymentData": return TestStore.PriceOf((int)arguments[0]!);

            case "trackEvent":
                Tracked?.Invoke((string)arguments[0]!, (string?)arguments[1]);
                return null;
            case "getRemoteConfigString": return RemoteSetting.Of((string)arguments[0]!);
            case "getRemoteConfigInt":
                return RemoteSetting.Of((string)arguments[0]!).AsNumber() ?? 0;
            case "getConfig": return Config((int)arguments[0]!);

            case "isNetworkConnected": return _settings.network == "online" || _settings.network != "offline" && Device.IsOnline ? yes : no;
            case "hasNotch": return false;
            case "getNotchHeight": return 0;
            case "isLogin": return TestLogin.IsLoggedIn;
            case "login": TestLogin.Show(entered => Answer("onReceiveLoginResult", entered ? "0" : "1")); return null;
            case "logout": TestLogin.IsLoggedIn = false; return null;
            case "friends": return FriendsStandIn.Friends;
            case "pushMessage": FriendsStandIn.Send((string)arguments[6]!, (string)arguments[11]!); return null;
            case "me": return TestLogin.Profile;
            case "encodeParams": return Service.Envelope.Close(_settings.envelopeSecret, (string)arguments[0]!, TestLogin.Proof);
            case "toast": TipManager.ShowTip(TipMode.Normal, arguments[0]); return null;
            case "rate": if (_settings.storePage != "") Browser.Open(_settings.storePage); return null;
            case "onQuit": LeaveQuestion.Ask(); return null;
            default: return null;                   // banners and notices of the program's life mean nothing here
        }
    }

    static void ShowVideo(string tag, int reward) => VideoStandIn.Show(finished =>
    {
        if (finished) Answer("onReceiveReward", $"0|{reward}|{tag}");
        Answer("onVideoAdClosed", tag);
    });

    void Sell(int product)
    {
        string billing = product.ToString();
        if (!_settings.HasStore) Answer("onPaymentFail", billing);
        // told at once, not between frames: from the moment that somebody has paid, the game must know it whatever happens
        else TestStore.Show(product, result => LumoSdkListener.Instance.Receive(result switch
        {
            PaymentResult.Success => "onPaymentSuccess",
            PaymentResult.Cancel => "onPaymentCanceled",
            _ => "onPaymentFail",
        }, billing));
    }

    string Config(int id) => id switch
    {
        LumoSdk.CONFIG_KEY_APP_ID => "larder-lane",
        LumoSdk.CONFIG_KEY_LEADER_BOARD_URL => _settings.accountServer,
        LumoSdk.CONFIG_KEY_LANGUAGE => Device.Language,
        LumoSdk.CONFIG_KEY_COUNTRY => _settings.country != "" ? _settings.country : Device.Country,
        LumoSdk.CONFIG_KEY_API_VERSION or LumoSdk.CONFIG_KEY_VERSION_CODE => "1",
        LumoSdk.CONFIG_KEY_VERSION_NAME => "1.0.0",
        LumoSdk.CONFIG_KEY_PACKAGE_NAME => "larder.lane",
        LumoSdk.CONFIG_KEY_UUID => Device.Id,
        _ => "0",
    };

    static void Answer(string message, string text) => World.Current.Post(() => LumoSdkListener.Instance.Receive(message, text));
}
