using LarderLane.Service;

namespace LarderLane;

/// <summary>Where the accounts are: at the address of the settings or, without one, in a service that the game brings along.</summary>
sealed class AccountHost : Component
{
    static AccountHost Instance => field ??= Kept.Make<AccountHost>("AccountHost");

    Task<AccountServer?>? _server;
    string _address = "";
    bool _isNear;

    /// <summary>Empty when there is no service.</summary>
    public static string Address => Instance._server is { } server ? server.Result?.Address ?? "" : Instance._address;

    /// <summary>The service runs on this machine, so it answers without any network.</summary>
    public static bool IsNear => Instance._isNear;

    /// <summary>Lets the service start beside the game, long before anybody asks.</summary>
    public static void Begin() => _ = Instance;

    protected override void Awake()
    {
        string chosen = GameSettings.Current.accountServer.TrimEnd('/');
        if (chosen == "") BringAlong();
        else if (Uri.TryCreate(chosen, UriKind.Absolute, out var uri) && uri is { Scheme: "https" } or { Scheme: "http", IsLoopback: true })
            (_address, _isNear) = (chosen, uri.IsLoopback);
        else Log.Error("The account server needs an https address.");
    }

    void BringAlong()
    {
        _isNear = true;
        var world = World.Current;
        var options = Options(DataFiles.FullPath("accounts.db"), static () => Time.UtcDate);
        _server = Task.Run(() =>
        {
            try
            {
                var server = new AccountServer(options, Report);
                Envelope.Close("", "");             // the first one takes longer than a frame
                return server;
            }
            catch (Exception fault)             // no port, no file handle: the game does without
            {
                Report(fault.Message);
                return null;
            }
        });
        world.Ended += () => _server.Result?.Dispose();

        void Report(string fault) => world.Post(() => Log.Error("There is no account service: " + fault));
    }

    internal static ServiceOptions Options(string file, Func<DateTime> clock) => new()
    {
        DataFile = file, Clock = clock,
        AppId = VornCloud.Instance.GetAppid(), TokenWord = GameSettings.Current.tokenWord, EnvelopeSecret = GameSettings.Current.envelopeSecret,
        FriendCoins = RemoteSetting.Of(RemoteSetting.FriendRewardsCoins.Key).Split(',')[^1].AsNumber() ?? 0,
        Seed = Resources.Load<string>("Text/service") ?? "{}", Pictures = Resources.AssetsFolder,
        Country = Device.Country is { Length: 2 } country ? country : "US",
    };
}
