namespace LarderLane;

// The account: every installation has one, with or without a social login.
public sealed partial class XGlobal
{
    const float SecondsBetweenLogins = 5, SecondsToReadProfile = 1, SecondsToMail = 2.5f;
    const int ShortestProfile = 6, ShortestSocialId = 5;

    /// <summary>The language was changed and the player's public record doesn't know yet.</summary>
    public static bool VornPlayerLanguageCodeIsChange;

    /// <summary>The player's own record, none before he has logged in.</summary>
    public VornPlayer? myselfPlayer;

    public string myRealFbUid = "", myFbName = "", myFbImgUrl = "";
    public List<string> friendList = [];

    bool userSigning, userSigned;

    public void LoginVornCloud()
    {
        if (userSigning || userSigned) return;
        userSigning = true;
        DelayInvoke.delayDo(() => userSigning = false, SecondsBetweenLogins);
        InitMyFbData(false);
        DelayInvoke.delayDo(() =>
        {
            var platform = fbLoginState && myRealFbUid != "" ? PlatFormType.facebook : PlatFormType.none;
            VornCloud.Instance.UserLoginAES(answer => OnAccountLogin(answer, platform), platform, myRealFbUid, 1);
        }, SecondsToReadProfile);
    }

    void OnAccountLogin(string answer, PlatFormType platform)
    {
        if (myselfPlayer != null)
        {
            userSigned = true;
            myselfPlayer.UpdateUid(answer);
            TakeOver();
        }
        else if (VornUserTable.CreateMyselfUserTable(answer) is { } record)
        {
            userSigned = true;
            myselfPlayer = new(record, 0, isMe: true);
            SetMySelfLanguageCode();
            myselfPlayer.SaveUserCharacterIndex(PlayerInfo.Instance.currentCharacter, null);
            VornCloud.Instance.RequestAllJsonDataAES(stored =>
            {
                GlobalInit.Log("query myself user data back");
                record.UpdateUserData(stored);
                TakeOver();
                RequestHighScoreRankList();
            }, LocalDB.serverTime, LocalDB.uniqueCloudUid, VornCloud.Instance.GetDeviceUid(), "PlayerRecord", 1);
            DelayInvoke.delayDo(() =>
            {
                RequestMailData(null);
                RequestNoticeData(static () => MainScreen.instance?.ShowNews());
            }, SecondsToMail);
        }
        if (platform == PlatFormType.facebook) GlobalInit.Log($"FB User Login Server Call Back::::{answer}, {myRealFbUid}");

        void TakeOver()
        {
            BestRuns.Send();
            InitMyFbData(true);
            if (platform == PlatFormType.facebook) GameCloudDataManager.Instance.RequestServerGameData(null);
        }
    }

    /// <summary>Reads who has logged in to the social network, and perhaps brings the public record up to date with it.</summary>
    public void InitMyFbData(bool asyncPlayer)
    {
        CheckFriends(false);
        if (fbLoginState && SocialText(LumoSdk.Instance.Me()) is JsonObject me)
        {
            GlobalInit.Log("XGlobal, initMyFbData:::: " + Json.Write(me));
            myRealFbUid = me["id"]?.ToString() is { Length: >= ShortestSocialId } id ? id : "";
            myFbName = me["name"]?.ToString() ?? LocalDB.playerChangedName;
            myFbImgUrl = me["picture"]?.ToString() ?? "";
        }
        else UseTouristInfo();

        if (myselfPlayer is not { } self) return;
        self.playerLevel = GetPlayerCurLevel();
        if (!asyncPlayer) return;
        bool isUnchanged = (myRealFbUid == "" || myRealFbUid == self.fbUid) && self.name == myFbName
            && (myFbImgUrl == "" || myFbImgUrl == self.avatarUrl)
            && self.countryCode == LocalDB.countryCode && friendList.Count == 0;
        if (isUnchanged) return;
        (self.fbUid, self.name, self.countryCode, self.languageCode) = (myRealFbUid, myFbName, LocalDB.countryCode, LocalDB.LanguageCode);
        if (myFbImgUrl != "") self.avatarUrl = myFbImgUrl;
        self.SaveAllUserInfo(() => GlobalInit.Log($"XGlobal, save myself user data completed, uid:::: {self.uid}, fbUid:::: {myRealFbUid}"));
    }

    /// <summary>How the player is called in front of others.</summary>
    public string ShownName => fbLoginState && myFbName != "" ? myFbName : LocalDB.playerChangedName;

    /// <summary>Gives the player another name, here and in his public record. False when it is none, or the one he has.</summary>
    public bool Rename(string typed)
    {
        string name = typed.Trim();
        if (name == "" || name == LocalDB.playerChangedName) return false;
        LocalDB.UpdatePlayerChangedName(name);
        PlayerInfo.Instance.SaveSoon();
        if (!fbLoginState) UseTouristInfo();
        myselfPlayer?.SaveUserName(name, null);
        return true;
    }

    public void UseTouristInfo() => (myRealFbUid, myFbName, myFbImgUrl) = ("", LocalDB.playerChangedName, "");

    public void CheckFriends(bool savePlayer)
    {
        if (!fbLoginState) friendList.Clear();
        else if (SocialText(LumoSdk.Instance.GetFriends()) is JsonArray { Count: > 0 } friends)
        {
            friendList.Clear();
            friendList.AddRange(friends.OfType<JsonObject>().Select(static f => f["id"]?.ToString() ?? "").Where(static id => id != ""));
        }
        if (friendList.Count == 0 || myselfPlayer == null) return;
        myselfPlayer.friendList = friendList;
        if (savePlayer) myselfPlayer.SaveUserFriendList(null);
    }

    static JsonNode? SocialText(string text) => text.Length >= ShortestProfile ? Json.Parse(text) : null;

    public void SetMySelfLanguageCode()
    {
        if (myselfPlayer == null || !VornPlayerLanguageCodeIsChange) return;
        string code = LocalDB.LanguageCode;
        myselfPlayer.SaveUserLanguageCode(code, () =>
        {
            GlobalInit.Log("XGlobal, save myself user data completed, LanguageCode" + code);
            VornPlayerLanguageCodeIsChange = false;
        });
    }

    // ---- the own place in the week's rankings

    public void RequestMyselfRankIdx(string rankTag, Action<int>? found) => VornCloud.Instance.RequestUserRankIdxAES(
        answer => found?.Invoke(NumberIn(answer) ?? -1),
        LocalDB.serverTime, LocalDB.uniqueCloudUid, VornCloud.Instance.GetDeviceUid(), new(rankTag, RankType.week, GetWeekDate()), 1);

    public void RequestMyselfRankScore(string rankTag, Action<int>? found) => VornCloud.Instance.RequestUserScoreAES(answer =>
    {
        var score = NumberIn(answer);
        if (score is { } known) PlayerInfo.Instance.WeekhighestScore = known;
        myselfPlayer?.score = score ?? PlayerInfo.Instance.WeekhighestScore;
        found?.Invoke(score ?? -1);
    }, LocalDB.serverTime, LocalDB.uniqueCloudUid, VornCloud.Instance.GetDeviceUid(), new(rankTag, RankType.week, GetWeekDate()), 1);

    static int? NumberIn(string answer) => (CloudAnswer.DataOf(answer) as JsonValue)?.ToString().AsNumber();
}
