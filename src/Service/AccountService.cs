using System.Text.Json.Nodes;

namespace LarderLane.Service;

/// <summary>Answers the games' questions, whichever way they come. Nothing that somebody sends can harm anything but his own account.</summary>
public sealed class AccountService : IDisposable
{
    const int Good = 1, Refused = 0, CodeAccepted = 200, MostFriends = 500, LongestEnvelope = 512 << 10, LongestFriends = 32 << 10;

    /// <summary>What rankings show of a player. Nobody can make a ranking too long for the others.</summary>
    const string PublicRecord = "PlayerRecord";
    const int LongestPublicRecord = 1000;

    readonly Lock _oneByOne = new();
    readonly ServiceOptions _options;
    readonly Database _data;
    readonly Accounts _accounts;
    readonly Records _records;
    readonly Pictures _portraits, _seasons;
    readonly Rivals _rivals;
    readonly Boards _boards;
    readonly Mail _mail;
    readonly Friends _friends;
    readonly Reports _reports;
    readonly Codes _codes;
    readonly Seed _seed;
    string _week = "";

    /// <summary>Recent enough for numbers that fit into 32 bits for a long time.</summary>
    static readonly DateTime firstNumber = new(2020, 1, 1);

    public AccountService(ServiceOptions options)
    {
        _options = options;
        _seed = new(options.Seed);
        _data = Database.Open(options.DataFile);
        _data.CountFrom((long)(options.Clock() - firstNumber).TotalSeconds);
        _accounts = new(_data, options);
        _records = new(_data, Now);
        _portraits = new(Path.Combine(options.Pictures, "Portraits"), "/portraits/", options.PublicAddress);
        _seasons = new(Path.Combine(options.Pictures, "Seasons"), "/seasons/", options.PublicAddress);
        _rivals = new(_data, _seed, _portraits, Now);
        _boards = new(_data, _rivals, Now);
        _mail = new(_data, _seed, Now);
        _friends = new(_data, Now, options.FriendCoins);
        _reports = new(_data, Now);
        _codes = new(_data, _seed);
    }

    long Now() => (long)(_options.Clock() - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>The answer to a command; none when there is no such command.</summary>
    public string? Answer(string path, Fields form)
    {
        lock (_oneByOne)
        {
            try
            {
                BeginWeek();
                return path.Split('/') switch
                {
                    ["", "api", "index", "gettime"] => $"{Now()}",
                    ["", "json", ..] => new JsonObject { ["countryCode"] = _options.Country }.ToJsonString(),
                    ["", "api", "campaign", "getCampaignInfo"] =>
                        new JsonObject { ["status"] = Good, ["msg"] = "success", ["data"] = _seed.Campaigns(_options.Clock()) }.ToJsonString(),
                    ["", "api", "Email", "getEmailInfo" or "getMultiEmailInfo"] =>
                        Status(Good, _mail.List(_accounts.Sender(form), form.Text("lid"))),
                    ["", "api", "Email", "delEmailInfo" or "delMultiEmailInfo"] =>
                        Status(_mail.Delete(_accounts.Sender(form), form.Number("id", 0, long.MaxValue)) ? Good : Refused),
                    ["", "api", "Notice", "getNotInfo"] => News("notices", form),
                    ["", "api", "Active", "getActiveInfo" or "getMultiActiveInfo"] => News("activities", form),
                    ["", "api", "battlepass", "getinfo"] => _seed.Season(_options.Clock(), _seasons) is { } season
                        ? new JsonObject { ["status"] = Good, ["msg"] = "success", ["data"] = season }.ToJsonString() : Status(Refused),
                    ["", "api", "Friend", "visit"] => Status(Good, _friends.Visit(_accounts.Sender(form), form)),
                    ["", "api", "Friend", "send"] => Status(_friends.Send(_accounts.Sender(form), form) ? Good : Refused),
                    ["", "api", "Dot", "OnEventVer"] => Noted(_reports.NoteEvent(form)),
                    ["", "api", "Response", "addResponse"] => Noted(_reports.NoteSuggestion(form)),
                    ["", "api", "Redcode", "authRedCode"] =>
                        _codes.Redeem(_accounts.Sender(form), form) is { } goods ? Status(CodeAccepted, goods) : Status(Refused),
                    ["", "User" or "Appdata", var command] => Answer(command, form, ""),
                    ["", "Gameuser" or "Gameappdata", var command] => Unseal(command, form),
                    _ => null,
                };
            }
            catch (RefusedException) { return Status(Refused); }
        }
    }

    /// <summary>Whoever asks first in a new week, or after a start, lets the postman go round and the old things be thrown away.</summary>
    void BeginWeek()
    {
        string week = Boards.WeekOf(Now());
        if (week == _week) return;
        _mail.DeliverPrizes(week);                  // before their rankings go
        _boards.DropOld();
        _records.DropExpired();
        _week = week;
    }

    /// <summary>A rival's portrait, when the path is that of one.</summary>
    public byte[]? Picture(string path) => _portraits.Read(path) ?? _seasons.Read(path);

    string? Unseal(string command, Fields form) =>
        Envelope.Open(_options.EnvelopeSecret, form.Text("ciphertext", LongestEnvelope)) is { } inner
            ? Answer(command, Fields.OfJson(inner.Text), inner.Proof) : throw _accounts.Unfitting("envelope");

    string? Answer(string command, Fields fields, string proof)
    {
        if (command == "myid") return Status(Good, $"{_accounts.Login(fields, proof)}");
        long user = _accounts.Sender(fields);
        switch (command)
        {
            case "commit": _records.SetText(user, fields); return Status(Good);
            case "hcommit": _records.Merge(user, fields); return Status(Good);
            case "get": return Status(Good, _records.Read(user, fields.Text("rk"))[""]?.DeepClone());
            case "hgetall": return Status(Good, new JsonObject { [user.ToString()] = _records.Read(user, fields.Text("rk")) });
            case "hget":
                string member = fields.Text("sk");
                var value = _records.Read(user, fields.Text("rk"))[member]?.DeepClone();
                return Status(Good, new JsonObject { [user.ToString()] = new JsonObject { [member] = value } });

            case "setRankList" or "setFixedLenRank":
                if (!_boards.Submit(user, fields)) return Status(Refused);
                _mail.DeliverLate(user, _boards.Named(fields), _boards);
                return Status(Good);
            case "deleteRankUser": _boards.Leave(user, fields); return Status(Good);
            case "getScore": return Found(_boards.ScoreOf(user, _boards.Named(fields)));
            case "getLevel": return Found(_boards.PlaceOf(user, _boards.Named(fields)));
            case "getRankList": return Players(_boards.List(fields));
            case "getRankRange": return Players(_boards.Around(user, fields));
            case "getRankList_withScore":
                return List(_boards.Between(fields), static row => new() { ["level"] = row.Place, ["score"] = $"{row.Score}" });
            case "getFriendsRank":
                string[] friends = fields.Text("fb_id", LongestFriends, mayBeEmpty: true).Split(',');
                return Players(_boards.Of(friends.Take(MostFriends).Select(_accounts.OfSocial).OfType<long>(), fields));
            default: return null;
        }
    }

    /// <summary>What the games have reported, for the operator.</summary>
    public IReadOnlyList<string> ReadReports()
    {
        lock (_oneByOne) return _reports.List();
    }

    static string Noted(bool isNoted) => Status(isNoted ? Good : Refused);

    string News(string kind, Fields form) => Status(Good, _seed.News(kind, form.Text("lid"), _options.Clock()));

    string Players(List<Boards.Row> rows) => List(rows, row =>
    {
        var player = _rivals.Record(row.User) ?? _records.Read(row.User, PublicRecord, LongestPublicRecord);
        player["score"] = $"{row.Score}";
        return player;
    });

    /// <summary>Players by their ids, in the ranking's order; an empty list is one of another kind.</summary>
    static string List(List<Boards.Row> rows, Func<Boards.Row, JsonObject> show) => Status(Good, rows.Count == 0 ? new JsonArray() :
        new JsonObject(rows.Select(row => KeyValuePair.Create($"{row.User}", (JsonNode?)show(row)))));

    static string Found(long? number) => number is { } found ? Status(Good, found) : Status(Refused);
    static string Status(int status, JsonNode? data = null)
    {
        var answer = new JsonObject { ["status"] = status };
        if (data != null) answer["data"] = data;
        return answer.ToJsonString();
    }

    public void Dispose()
    {
        lock (_oneByOne) _data.Dispose();
    }
}
