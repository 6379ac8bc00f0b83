using LarderLane.Service;

namespace LarderLane;

/// <summary>Where the accounts are: at the address of the settings or, without one, in a service that the game brings along.</summary>
sealed class AccountHost : Component
{
    static AccountHost Instance => field ??= Kept.Make<AccountHost>("AccountHost");

    AccountServer? _server;
    string _address = "";

    /// <summary>Empty when there is no service.</summary>
    public static string Address => Instance._address;

    /// <summary>Lets the service open its data beside the start of the game.</summary>
    public static void Begin() => _ = Instance;

    protected override void Awake()
    {
        string chosen = GameSettings.Current.accountServer.TrimEnd('/');
        if (chosen == "") BringAlong();
        else if (Uri.TryCreate(chosen, UriKind.Absolute, out var uri) && uri is { Scheme: "https" } or { Scheme: "http", IsLoopback: true })
            _address = chosen;
        else Log.Error("The account server needs an https address.");
    }

    void BringAlong()
    {
        var world = World.Current;
        var ahead = Time.UtcDate - DateTime.UtcNow;
        try
        {
            _server = new(Options(DataFiles.FullPath("accounts.db"), () => DateTime.UtcNow + ahead),
                fault => world.Post(() => Log.Error("The accounts can't be opened: " + fault)));
            _address = _server.Address;
        }
        catch (System.Net.Sockets.SocketException fault) { Log.Error("The account service has no address: " + fault.Message); }
    }

    internal static ServiceOptions Options(string file, Func<DateTime> clock) => new()
    {
        DataFile = file, Clock = clock,
        AppId = VornCloud.Instance.GetAppid(), TokenWord = GameSettings.Current.tokenWord, EnvelopeSecret = GameSettings.Current.envelopeSecret,
        Seed = Resources.Load<string>("Text/service") ?? "{}",
        Country = Device.Country is { Length: 2 } country ? country : "US",
    };

    protected override void OnDestroy() => _server?.Dispose();
}
