namespace LarderLane;

/// <summary>A player as the account service knows him. Setting a value changes nothing there; the Save operations do.</summary>
public sealed class VornPlayer
{
    const string PublicRecord = "PlayerRecord", RunRecord = "PlayerRunStats";

    public int index;
    public bool isMe, isRevenge;
    public VornUserTable? userTable;
    public UserRunTable userruntable = new();

    public VornPlayer(VornUserTable? record, int row, bool isMe = false, bool isRevenge = false)
    {
        (userTable, index, this.isMe, this.isRevenge) = (record, row, isMe, isRevenge);
        rankIdx = row;
    }

    public string uid => userTable?.uid ?? "";
    public string fbUid { get => userTable?.fbUid ?? ""; set => userTable?.fbUid = value; }
    public string name { get => userTable?.name ?? ""; set => userTable?.name = value; }
    public string avatarUrl { get => userTable?.avatarUrl ?? ""; set => userTable?.avatarUrl = value; }
    public string countryCode { get => userTable?.country ?? ""; set => userTable?.country = value; }
    public int score { get => userTable?.rankScore ?? 0; set => userTable?.rankScore = value; }

    /// <summary>The place in a ranking; -1 without a record.</summary>
    public int rankIdx { get => userTable?.rankIdx ?? -1; set => userTable?.rankIdx = value; }
    public int playerLevel { get => userTable?.playerLevel ?? 1; set => userTable?.playerLevel = value; }
    public string languageCode { get => userTable?.languageCode ?? ""; set => userTable?.languageCode = value; }
    public int characterindex { get => userTable?.characterindex ?? 0; set => userTable?.characterindex = value; }
    public List<string>? friendList { get => userTable?.friendList; set => userTable?.friendList = value; }

    public void AddToFriendList(string id) => userTable?.AddUniqueFriend(id);
    public void FetchObjComplete(Action? done) => done?.Invoke();

    /// <summary>Takes the user id out of the answer to a later login.</summary>
    public void UpdateUid(string answer)
    {
        if (CloudAnswer.UserIdIn(answer) is { Length: > 0 } id) userTable?.uid = id;
        GlobalInit.LogError("Update Uid, server crashed? " + XGlobal.serverCrashed);
    }

    /// <summary>The players of a ranking with their places; none when there was no sound answer.</summary>
    public static List<VornPlayer>? Ranking(string answer) =>
        VornUserTable.NewSetUserTableListByUserData(answer)?.Select(static (record, i) => new VornPlayer(record, i + 1)).ToList();

    public static VornPlayer? ClonePlayer(VornPlayer? player) =>
        player == null ? null : new(player.userTable is { } record ? VornUserTable.CloneUserTable(record) : null, 0);

    // ---- uploads; the action runs only when the service has taken it

    public void SaveAllUserInfo(Action? done)
    {
        if (userTable == null) GlobalInit.LogError("UserTable is NULL");
        else Upload(PublicRecord, userTable.GetUserTableAllJsonData(), "ALL USER data save complete", done);
    }

    public void SaveUserFriendList(Action? done) => Save(userTable?.GetUserTableFriendListJsonData(), "user FriendList save complete", done);

    public void SaveUserName(string name, Action? done)
    {
        this.name = name;
        Save(userTable?.GetUserTableNameJsonData(), "user NAME save complete", done);
    }

    public void SaveUserLevel(int level, Action? done)
    {
        playerLevel = level;
        Save(userTable?.GetUserTablePlayerLevelJsonData(), "user LEVEL save complete", done);
    }

    public void SaveUserLanguageCode(string code, Action? done)
    {
        languageCode = code;
        Save(userTable?.GetUserTableLanguageJsonData(), "user LANGUAGE save complete", done, "====lanague:" + code);
    }

    public void SaveUserCharacterIndex(int character, Action? done)
    {
        characterindex = character;
        Save(userTable?.GetUserTablePlayerCharacterIndexJsonData(), "user _CharacterIndex save complete", done);
    }

    /// <summary>Tells the service about a run.</summary>
    public void SubUserRunInfo(Action? done, int seconds, int coins, int level, int revives, int headStart, int doubleCoins, int doubleScores)
    {
        userruntable.SetValue(seconds, coins, level, revives, headStart, doubleCoins, doubleScores);
        Upload(RunRecord, userruntable.GetUserRunTableAllJsonData(), " USER run data sub complete", done);
    }

    void Save(string? json, string note, Action? done, string detail = "")
    {
        if (json != null) Upload(PublicRecord, json, note, done, detail);
    }

    void Upload(string table, string json, string note, Action? done, string detail = "") => VornCloud.Instance.UploadJsonDataAES(answer =>
    {
        if (answer == "") return;
        GlobalInit.Log($"{note}, isMe: {isMe}{detail}");
        if (CloudAnswer.Read(answer) is { Status: CloudAnswer.Good }) done?.Invoke();
    }, LocalDB.serverTime, uid, VornCloud.Instance.GetDeviceUid(), table, json, -1, 1);
}
