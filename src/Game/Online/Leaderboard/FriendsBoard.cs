/*
 * Asks the service for this week's scores of the player and his friends, and finds his own place
 * in the answer. Request gathers the ids, and the callback passes the answer to Read and then to
 * ShowAnswer; without an account or any ids, ShowAnswer comes without asking.
 */
namespace LarderLane;

/// <summary>The friends from the social network, on the first board's scores.</summary>
public sealed class FriendsBoard : WeekBoard
{
    const float MomentWithoutFriends = 0.5f;

    protected override string Title => "FB RANK";
    protected override string Colon => ":::: ";
    protected override float SecondsOfRest => 5;

    public override void Request()
    {
        Begin();
        var hub = XGlobal.instance;
        if (hub.myselfPlayer is not { } self)
        {
            ShowAnswer();
            return;
        }
        self.rankIdx = -1;
        if (self.friendList is not { Count: > 1 }) hub.CheckFriends(true);
        // The player's own id is added so that he is ranked among his friends. Empty ids and
        // duplicates are dropped, so an empty string means there is nobody to ask for.
        var friends = (self.friendList is { Count: > 1 } known ? known : hub.friendList).Append(self.fbUid).Where(static id => id != "").Distinct();
        string ids = string.Join(',', friends);
        if (ids == "")
        {
            WaitAtMost(MomentWithoutFriends, ShowAnswer);
            return;
        }
        WaitAtMost(Patience, ShowAnswer);
        VornCloud.Instance.RequestFriendRankListAES(answer =>
        {
            GlobalInit.Log("request FB RANK back json data:::: " + answer);
            Read(answer);
            ShowAnswer();
        }, LocalDB.serverTime, LocalDB.uniqueCloudUid, VornCloud.Instance.GetDeviceUid(),
            new(XGlobal.XReadOnly.NORMAL_GLOBAL_RANK_TAG, RankType.week, hub.GetWeekDate()), RankOrder.Desc, ids, PlatFormType.facebook, 1);
    }

    /// <summary>Somebody who has just logged in learns only now who his friends are.</summary>
    protected override void ReadAgain()
    {
        if (Players.Count == 0) Request();
        else ShowAnswer();
    }

    /// <summary>
    /// The list counts from 0 and places from 1: index 0 becomes place 1, and -1 means he isn't in
    /// it.
    /// </summary>
    protected override void FindOwnPlace() =>
        OwnPlace = Players.FindIndex(static player => player.uid == LocalDB.uniqueCloudUid) is >= 0 and var row ? row + 1 : -1;
}
