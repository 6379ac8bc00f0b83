namespace LarderLane;

/// <summary>A player's public record. The account service keeps it as texts under the names of <see cref="VornUserData"/>.</summary>
public sealed class VornUserTable(string uid = "")
{
    const int ShortestFriendId = 6;

    /// <summary>Longer ones would run across the rows of a ranking.</summary>
    public const int LongestName = 20;

    public string fbUid = "", name = "", avatarUrl = "", country = "";
    public int playerLevel;
    public List<string>? friendList;
    public int rankScore = -1, rankIdx = -1;
    public string languageCode = "";
    public int characterindex;
    public string uid = uid;

    // ---- reading

    /// <summary>The own record after a login; none when that has failed.</summary>
    public static VornUserTable? CreateMyselfUserTable(string answer)
    {
        if (CloudAnswer.UserIdIn(answer) is { Length: > 0 } id) return new(id);
        GlobalInit.LogError("Create Myself, server crashed? " + XGlobal.serverCrashed);
        return null;
    }

    public static VornUserTable CreateUserTableByUid(string uid) => new(uid);

    /// <summary>Takes over what the service says; what it doesn't say stays.</summary>
    public void SetUserData(string user, JsonNode? record)
    {
        if (user == "" || record is not JsonObject values) return;
        uid = user;
        foreach (var (key, value) in values)
        {
            string text = value?.ToString() ?? "";
            switch (key)
            {
                case nameof(VornUserData.facebookID): fbUid = text; break;
                case nameof(VornUserData.playerName): name = Text.Line(text, LongestName); break;
                case nameof(VornUserData.picturlurl): avatarUrl = text; break;
                case nameof(VornUserData.country): country = text; break;
                case nameof(VornUserData.language): languageCode = text; break;
                case nameof(VornUserData.playerLvl): playerLevel = text.AsNumber() ?? playerLevel; break;
                case nameof(VornUserData.characterindex): characterindex = text.AsNumber() ?? characterindex; break;
                case nameof(VornUserData.score): rankScore = text.AsNumber() ?? rankScore; break;
                case nameof(VornUserData.friendList) when text.Length >= ShortestFriendId: friendList = [.. text.Split(',')]; break;
            }
        }
    }

    /// <summary>Takes over the own record out of an answer.</summary>
    public void UpdateUserData(string answer) => SetUserData(uid, (CloudAnswer.DataOf(answer) as JsonObject)?[uid]);

    /// <summary>The players of a ranking in its order; none when there was no sound answer.</summary>
    public static List<VornUserTable>? NewSetUserTableListByUserData(string answer) =>
        CloudAnswer.DataOf(answer) is JsonArray { Count: 0 } ? [] : CreateUserTableListByUserData(answer);

    public static List<VornUserTable>? CreateUserTableListByUserData(string answer)
    {
        if (CloudAnswer.DataOf(answer) is not JsonObject players) return null;
        var list = new List<VornUserTable>();
        foreach (var (id, record) in players)
        {
            if (id == "" || record is not JsonObject) continue;
            var player = new VornUserTable(id);
            player.SetUserData(id, record);
            list.Add(player);
        }
        return list;
    }

    /// <summary>The players of an answer that names only their scores.</summary>
    public static List<VornUserTable>? CreateUserTableListByRankScore(string answer) => CloudAnswer.DataOf(answer) is not JsonObject scores ? null :
        [.. from entry in scores where entry.Value is JsonValue value && value.TryGetValue(out int _)
            select new VornUserTable(entry.Key) { rankScore = (int)entry.Value! }];

    /// <summary>Brings players up to date whom the answer lists in the same places.</summary>
    public static void SetUserTableListByUserData(List<VornUserTable> players, string answer)
    {
        if (CloudAnswer.DataOf(answer) is not JsonObject records) return;
        foreach (var (player, (id, record)) in players.Zip(records))
            if (player.uid == id) player.SetUserData(id, record);
    }

    // ---- friends

    public void AddUniqueFriend(string id)
    {
        if (friendList?.Contains(id) != true) AddFriend(id);
    }

    public void AddFriend(string id)
    {
        if (id.Length >= ShortestFriendId) (friendList ??= []).Add(id);
    }

    // ---- writing

    static readonly VornUserData[] stored =
    [
        VornUserData.facebookID, VornUserData.playerName, VornUserData.picturlurl, VornUserData.country, VornUserData.playerLvl,
        VornUserData.characterindex, VornUserData.language, VornUserData.friendList,
    ];

    public string GetUserTableAllJsonData() => JsonOf(stored);

    // an upload of one value leaves the others as they are
    public string GetUserTableFriendListJsonData() => JsonOf(VornUserData.friendList);
    public string GetUserTableNameJsonData() => JsonOf(VornUserData.playerName);
    public string GetUserTablePlayerLevelJsonData() => JsonOf(VornUserData.playerLvl);
    public string GetUserTableLanguageJsonData() => JsonOf(VornUserData.language);
    public string GetUserTablePlayerCharacterIndexJsonData() => JsonOf(VornUserData.characterindex);

    string JsonOf(params ReadOnlySpan<VornUserData> keys)
    {
        var record = new JsonObject();
        foreach (var key in keys) record[key.ToString()] = TextOf(key);
        return Json.Write(record);
    }

    string TextOf(VornUserData key) => key switch
    {
        VornUserData.facebookID => fbUid,
        VornUserData.playerName => name,
        VornUserData.picturlurl => avatarUrl,
        VornUserData.country => country,
        VornUserData.playerLvl => playerLevel.ToString(),
        VornUserData.characterindex => characterindex.ToString(),
        VornUserData.language => languageCode,
        VornUserData.friendList => string.Join(',', friendList ?? []),
        _ => throw new ArgumentOutOfRangeException(nameof(key)),
    };

    public static VornUserTable CloneUserTable(VornUserTable from) => new(from.uid)
    {
        name = from.name, avatarUrl = from.avatarUrl, country = from.country, rankScore = from.rankScore, playerLevel = from.playerLevel,
        languageCode = from.languageCode, characterindex = from.characterindex,
    };
}
