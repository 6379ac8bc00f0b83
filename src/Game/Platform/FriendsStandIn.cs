using Field = System.Collections.Generic.KeyValuePair<string, string?>;

namespace LarderLane;

/// <summary>
/// Stands in for the network of friends: it asks the account service who they are, and brings their messages. A gift comes again at every
/// start until the player has taken it, and the next one only then.
/// </summary>
sealed class FriendsStandIn : Component
{
    const float SecondsBetweenVisits = 30;

    static readonly Stored<int> lastTaken = new("FriendGiftTaken");

    static int brought;

    /// <summary>A list with their ids.</summary>
    public static string Friends { get; private set; } = "";

    public static void Begin() => Kept.Make<FriendsStandIn>("FriendsStandIn");

    public static void Send(string user, string message) =>
        VornCloud.Instance.AskFriends("send", null, new Field("to", user), new Field("message", message));

    /// <summary>The caller saves, together with the goods.</summary>
    public static void NoteTaken(XGlobal.FriendsGift gift) => lastTaken.Value = Math.Max(lastTaken, gift.giftID.AsNumber() ?? 0);

    protected override void Start() => StartRoutine(Visits());

    IEnumerator Visits()
    {
        var pause = Wait.RealSeconds(1);                // one for all times: a run makes no garbage
        while (true)
        {
            while (!TestLogin.IsLoggedIn || XGlobal.instance.myselfPlayer == null || Game.Instance is { IsInGame.Value: true })
                yield return pause;
            VornCloud.Instance.AskFriends("visit", Take, new Field("last", lastTaken.Value.ToString()));
            yield return Wait.RealSeconds(SecondsBetweenVisits);
        }
    }

    static void Take(string answer)
    {
        if (CloudAnswer.DataOf(answer) is not JsonObject news) return;
        Friends = Json.Write(news["friends"]);
        if (news["message"] is not JsonObject message || (message["mID"]?.ToString().AsNumber() ?? 0) is var id && id <= Math.Max(lastTaken, brought)) return;
        brought = id;
        LumoSdkListener.Instance.Receive("onReceiveNotificationData", Json.Write(message));
    }
}
