using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using LarderLane.Service;

namespace LarderLane.Tests;

public sealed class AccountServiceTests : IDisposable
{
    const string Secret = "a secret", Word = "spoons";

    readonly string _folder = Directory.CreateTempSubdirectory("larder-lane-test-").FullName;
    DateTime _now = new(2025, 3, 10, 12, 0, 0, DateTimeKind.Utc);
    AccountService _service;

    public AccountServiceTests() => _service = new(Options());

    public void Dispose()
    {
        _service.Dispose();
        Directory.Delete(_folder, true);
    }

    ServiceOptions Options() => new()
    {
        DataFile = Path.Combine(_folder, "accounts.db"), AppId = "app", TokenWord = Word, EnvelopeSecret = Secret, Clock = () => _now,
        Seed = """
            {
                "codes": { "SOUP": [{ "goods_num": "7" }] }, "campaigns": [{ "title": "One", "turns": [{ "goods": ["a"] }, { "goods": ["b"] }] }],
                "letters": { "WeekRankReward": { "title": "Prize" }, "Hello": { "title": { "4": "Hello", "15": "Hallo" } } },
                "prizes": { "1:1": { "goods": "gold" }, "2:-1": { "goods": "silver" } }
            }
            """,
    };

    static string Form(params (string Name, string Value)[] fields) =>
        string.Join('&', fields.Select(static f => f.Name + "=" + Uri.EscapeDataString(f.Value)));

    JsonObject Ask(string path, params (string, string)[] fields) => (JsonObject)JsonNode.Parse(_service.Answer(path, Fields.OfForm(Form(fields)))!)!;

    string Login(string device) => Ask("/User/myid", ("uuid", device))["data"]!.ToString();

    static (string, string)[] Proof(string user, string device) =>
    [
        ("user_id", user), ("uuid", device), ("stamp", "0"),
        ("token", Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(user + Word + "app" + device + "0"))))
    ];

    JsonObject As(string user, string device, string path, params (string, string)[] fields) => Ask(path, [.. Proof(user, device), .. fields]);

    static int Status(JsonObject answer) => (int)answer["status"]!;

    [Fact]
    public void Only_his_own_devices_speak_for_a_player()
    {
        string anna = Login("anna's"), ben = Login("ben's");
        Assert.NotEqual(anna, ben);
        Assert.True(anna.Length >= 6);
        Assert.Equal(anna, Login("anna's"));
        Assert.Equal(1, Status(As(anna, "anna's", "/Appdata/hcommit", ("rk", "Tag"), ("json", """{"a":"1"}"""))));
        Assert.Equal(0, Status(As(anna, "ben's", "/Appdata/hgetall", ("rk", "Tag"))));
        Assert.Equal(0, Status(Ask("/Appdata/hgetall", ("user_id", anna), ("uuid", "anna's"), ("stamp", "0"), ("token", "guess"), ("rk", "Tag"))));

        // a social account is the same on every device, for those who can prove that it is theirs
        string social = Envelope.IdOf("anna's proof");
        Assert.Equal(anna, Sealed("anna's", "anna's proof"));
        Assert.Equal(anna, Sealed("anna's new one", "anna's proof"));
        Assert.Null(Sealed("ben's", "ben's proof"));
        Assert.Null(Sealed("ben's", ""));
        Assert.Equal(0, Status(Ask("/User/myid", ("uuid", "ben's"), ("plat", "facebook"), ("plat_id", social))));

        string? Sealed(string device, string proof)
        {
            var inner = new JsonObject { ["uuid"] = device, ["plat"] = "facebook", ["plat_id"] = social };
            return Ask("/Gameuser/myid", ("ciphertext", Envelope.Close(Secret, inner.ToJsonString(), proof)))["data"]?.ToString();
        }
    }

    [Fact]
    public void Records_merge_expire_and_survive()
    {
        string anna = Login("a");
        As(anna, "a", "/Appdata/hcommit", ("rk", "Tag"), ("json", """{"one":"1","two":"2"}"""));
        As(anna, "a", "/Appdata/hcommit", ("rk", "Tag"), ("json", """{"two":"ü"}"""));
        As(anna, "a", "/Appdata/hcommit", ("rk", "Short"), ("json", """{"x":"1"}"""), ("expire", "60"));
        _service.Dispose();
        _service = new(Options());
        Assert.Equal(("1", "ü"), (Read("Tag")["one"]!.ToString(), Read("Tag")["two"]!.ToString()));
        Assert.Single(Read("Short"));
        _now = _now.AddSeconds(60);
        Assert.Empty(Read("Short"));

        JsonObject Read(string tag) => (JsonObject)As(anna, "a", "/Appdata/hgetall", ("rk", tag))["data"]![anna]!;
    }

    [Fact]
    public void A_ranking_keeps_the_best_scores_in_their_order()
    {
        (string, string)[] board = [("rank_tag", "1"), ("rank_type", "week"), ("date", "202511")];
        Assert.Empty((JsonArray)As(Login("a"), "a", "/Appdata/getRankList", [.. board, ("order", "1")])["data"]!);
        foreach (var (device, score) in (ReadOnlySpan<(string, int)>)[("a", 50), ("b", 70), ("c", 50), ("a", 20), ("b", 90)])
        {
            _now = _now.AddSeconds(1);
            As(Login(device), device, "/Appdata/setRankList", [.. board, ("score", score.ToString())]);
        }
        Assert.Equal([Login("b"), Login("a"), Login("c")],
            ((JsonObject)As(Login("a"), "a", "/Appdata/getRankList", [.. board, ("order", "1")])["data"]!).Select(static row => row.Key));
        Assert.Equal(50, (int)As(Login("a"), "a", "/Appdata/getScore", board)["data"]!);
        Assert.Equal(3, (int)As(Login("c"), "c", "/Appdata/getLevel", board)["data"]!);

        // by its tag alone it is this week's, and the place is that of the best below a score
        var place = (JsonObject)As(Login("a"), "a", "/Appdata/getRankList_withScore", ("rank_key", "1"), ("order", "2"), ("num", "1"),
            ("start_score", "1"), ("end_score", "89"))["data"]!;
        Assert.Equal((Login("a"), 2), (place.Single().Key, (int)place.Single().Value!["level"]!));
    }

    [Fact]
    public void Nobody_makes_the_rankings_heavy_for_the_others()
    {
        string anna = Login("a"), fat = string.Join(',', Enumerable.Range(0, 30).Select(static i => $"\"{i}\":\"{new string('x', 1800)}\""));
        As(anna, "a", "/Appdata/hcommit", ("rk", "PlayerRecord"), ("json", $$"""{"playerName":"Anna",{{fat}}}"""));
        int[] answers = [.. Enumerable.Range(0, 41).Select(i =>
            Status(As(anna, "a", "/Appdata/setRankList", ("rank_key", $"{i % 40}"), ("score", "5"))))];
        Assert.Equal((1, 0, 1), (answers[0], answers[39], answers[40]));
        string ranking = As(anna, "a", "/Appdata/getRankList", ("rank_key", "0"), ("order", "1")).ToJsonString();
        Assert.Contains("Anna", ranking);
        Assert.InRange(ranking.Length, 1, 1200);
    }

    [Fact]
    public void Rivals_let_nobody_run_alone()
    {
        _service.Dispose();
        string names = string.Join(',', Enumerable.Range(0, 200).Select(static i => $"\"Runner {i}\""));
        var options = Options() with { Seed = $$"""{ "rivals": { "PT": [{{names}}] } }""" };
        _service = new(options);
        int last = 151;
        foreach (int score in (int[])[500, 1500, 5000, 20000, 80000, 10_000_000])       // a first run, and what years of practice bring
        {
            As(Login("a"), "a", "/Appdata/setRankList", ("rank_tag", "1"), ("rank_type", "week"), ("date", "202511"), ("score", $"{score}"));
            int place = (int)As(Login("a"), "a", "/Appdata/getLevel", ("rank_key", "1"))["data"]!;
            Assert.InRange(place, 1, last - 1);
            last = place;
        }
        Assert.Equal(1, last);

        string[] week = Names();
        Assert.Equal(151, week.Length);
        _service.Dispose();
        _service = new(options);
        Assert.Equal(week, Names());
        _now = _now.AddDays(7);
        Assert.NotEqual(week, Names());

        string[] Names() => [.. ((JsonObject)As(Login("a"), "a", "/Appdata/getRankList", ("rank_key", "1"), ("order", "1"), ("num", "1000"))["data"]!)
            .Select(static row => row.Value!["playerName"]?.ToString() ?? "")];
    }

    [Theory]
    [InlineData(1741568400, "202510")]
    [InlineData(1741591800, "202511")]
    [InlineData(1735560000, "202453")]          // a Monday in December
    [InlineData(1735819200, "202453")]          // and its Thursday in January
    public void Weeks_begin_on_Monday_morning(long seconds, string week) => Assert.Equal(week, Boards.WeekOf(seconds));

    [Fact]
    public void A_code_counts_once_and_campaigns_take_turns()
    {
        string anna = Login("a");
        string[] codes = ["STEW", "soup", "SOUP"];
        Assert.Equal([0, 200, 0], codes.Select(code => Status(As(anna, "a", "/api/Redcode/authRedCode", ("redcode", code)))));
        int[] tries = [.. ((string[])["one", "one", "two"]).Select(ticket =>
            Status(As(Login("b"), "b", "/api/Redcode/authRedCode", ("redcode", "SOUP"), ("ticket", ticket))))];
        Assert.Equal([200, 200, 0], tries);                     // the second asks for an answer that got lost
        string first = Campaign();
        _now = _now.AddDays(7);
        Assert.NotEqual(first, Campaign());

        string Campaign() => Ask("/api/campaign/getCampaignInfo")["data"]![0]!["goods"]![0]!.ToString();
    }

    /// <summary>The first to ask in a new week brings everybody his prize, also after a long holiday, and each letter comes and goes once.</summary>
    [Fact]
    public void A_finished_week_pays_its_prizes_once()
    {
        foreach (var (device, score) in (ReadOnlySpan<(string, int)>)[("a", 50), ("b", 70)])
            foreach (string week in (string[])["202511", "202451"])                         // nobody plays in a week that is long over
                As(Login(device), device, "/Appdata/setRankList", ("rank_tag", "1"), ("rank_type", "week"), ("date", week),
                    ("score", score.ToString()));
        Assert.Equal(["Hello"], Mail("a").Select(static letter => letter.Value!["efrom"]!.ToString()));
        Assert.Equal("Hallo", Mail("a", "15").Single().Value!["emails"]!["eTitle"]!.ToString());

        _now = _now.AddDays(40);
        for (int i = 0; i < 2; i++)
        {
            _service.Dispose();
            _service = new(Options());
            Assert.Equal([("1", "gold", "week:202511")], Prizes("b"));
        }
        string id = Mail("a").First(static letter => letter.Value!["type"]!.ToString() != "").Key;
        Assert.Equal([0, 1, 0], ((string[])["b", "a", "a"]).Select(device => Status(As(Login(device), device, "/api/Email/delMultiEmailInfo", ("id", id)))));
        _now = _now.AddDays(7);
        Assert.Empty(Prizes("a"));
        Assert.Single(Prizes("b"));
        foreach (int wrong in (int[])[400, -400])               // a clock is ahead for one start
        {
            _now = _now.AddDays(wrong);
            Assert.Equal(wrong < 0, Prizes("b").Any());
        }
        Assert.Equal(0, Status(Ask("/api/Email/getMultiEmailInfo", ("uid", Login("a")), ("lid", "4"))));

        // games remember which letters they have read, so a file that is begun anew takes no number again
        _service.Dispose();
        File.Delete(Options().DataFile);
        _service = new(Options());
        Assert.True(int.Parse(Mail("a").Single().Key) > int.Parse(id));
    }

    /// <summary>Each line: how many days the clock is off, for one start in the middle of the week.</summary>
    [Theory]
    [InlineData(-400)]
    [InlineData(-8)]
    [InlineData(8)]
    [InlineData(70)]
    public void A_wrong_clock_neither_ends_a_week_nor_pays_its_prize_again(int wrong)
    {
        Run("a", 50);
        Run("b", 70);
        StartsWithPrize(wrong);
        Assert.False(StartsWithPrize(0));
        Run("a", 90);
        _now = _now.AddDays(7);
        Assert.Equal([("1", "gold", "week:202511")], Prizes("a"));
        Assert.Equal([("2", "silver", "week:202511")], Prizes("b"));
        TakePrize("a");
        Assert.DoesNotContain(true, ((int[])[400, wrong, 0]).Select(StartsWithPrize));
        Assert.Single(Prizes("b"));

        bool StartsWithPrize(int daysOff)
        {
            var date = _now;
            _now = date.AddDays(daysOff);
            _service.Dispose();
            _service = new(Options());
            bool hasPrize = Prizes("a").Any();
            _now = date;
            return hasPrize;
        }
    }

    JsonObject Mail(string device, string language = "4") =>
        (JsonObject)As(Login(device), device, "/api/Email/getMultiEmailInfo", ("lid", language))["data"]!;

    IEnumerable<(string, string, string)> Prizes(string device) => Mail(device).Select(static letter => letter.Value!)
        .Where(static letter => letter["efrom"]!.ToString() == "WeekRankReward")
        .Select(static letter => (letter["rank"]!.ToString(), letter["goods"]!.ToString(), letter["type"]!.ToString()));

    void Run(string device, int score) => As(Login(device), device, "/Appdata/setRankList",
        ("rank_tag", "1"), ("rank_type", "week"), ("date", "202511"), ("score", $"{score}"));

    void TakePrize(string device) => As(Login(device), device, "/api/Email/delMultiEmailInfo",
        ("id", Mail(device).First(static letter => letter.Value!["type"]!.ToString() != "").Key));

    /// <summary>Somebody has played without a network: his points come when the prizes of their week have gone out.</summary>
    [Fact]
    public void Late_points_bring_the_prize_of_their_week()
    {
        Run("a", 50);
        Run("b", 70);
        _now = _now.AddDays(14);
        Assert.Equal([("2", "silver", "week:202511")], Prizes("a"));
        Run("a", 90);
        Run("c", 80);
        Assert.Equal([("1", "gold", "week:202511")], Prizes("a"));
        Assert.Equal([("2", "silver", "week:202511")], Prizes("c"));
        TakePrize("a");
        Run("a", 95);
        Assert.Empty(Prizes("a"));
        _now = _now.AddDays(28);
        Run("d", 100);
        Assert.Empty(Prizes("d"));
    }

    [Fact]
    public async Task It_stays_up_whatever_it_is_sent()
    {
        using var server = new AccountServer(Options() with { DataFile = "" });
        using var client = new HttpClient { BaseAddress = new(server.Address), Timeout = TimeSpan.FromSeconds(5) };
        var random = new Random(1);
        string[] paths = ["/User/myid", "/Appdata/hcommit", "/Gameuser/myid", "/Gameappdata/getRankList", "/api/Redcode/authRedCode", "/",
            "/../x", "/json/"];
        string deep = new('[', 5000);
        string[] bodies = ["", "&&=&%", "uuid=%00", "ciphertext=AAAA", "ciphertext=" + new string('A', 5000), "uuid=a&plat_id='; DROP TABLE users;--",
            "user_id=1&uuid=a&stamp=1&token=" + new string('x', 200), "json=" + deep];
        await Parallel.ForEachAsync(Enumerable.Range(0, 400), async (i, cancel) =>
        {
            string path = paths[i % paths.Length], body = bodies[i / paths.Length % bodies.Length];
            using var answer = await client.PostAsync(path, new StringContent(body), cancel);
        });
        string[] starts = ["", "GET", "POST / HTTP/1.1\r\nContent-Length: 99999999999\r\n\r\n", "POST / HTTP/1.1\r\nContent-Length: -1\r\n\r\n",
            "POST / HTTP/1.1\r\nContent-Length: 50\r\n\r\nshort", "\r\n\r\n"];
        foreach (string start in starts)
        {
            using var raw = new TcpClient();
            await raw.ConnectAsync("127.0.0.1", new Uri(server.Address).Port, TestContext.Current.CancellationToken);
            byte[] noise = new byte[random.Next(1, 20000)];
            random.NextBytes(noise);
            await raw.GetStream().WriteAsync((byte[])[.. Encoding.ASCII.GetBytes(start), .. noise], TestContext.Current.CancellationToken);
        }
        var idle = new List<TcpClient>();
        for (int i = 0; i < 300; i++)
        {
            idle.Add(new());
            await idle[i].ConnectAsync("127.0.0.1", new Uri(server.Address).Port, TestContext.Current.CancellationToken);
        }
        string[] clocks = await Task.WhenAll(Enumerable.Range(0, 1000).Select(_ => client.GetStringAsync("/api/index/gettime", TestContext.Current.CancellationToken)));
        idle.ForEach(static guest => guest.Dispose());
        Assert.All(clocks, static clock => Assert.Equal("1741608000", clock));
        Assert.Equal("127.0.0.1", await client.GetStringAsync("/ip", TestContext.Current.CancellationToken));
    }

    [Fact]
    public async Task What_it_has_confirmed_outlives_a_kill()
    {
        const int kills = 4;
        var cancel = TestContext.Current.CancellationToken;
        string settings = Path.Combine(_folder, "service.json");
        await File.WriteAllTextAsync(settings, JsonSerializer.Serialize(Options() with { DataFile = Path.Combine(_folder, "killed.db") }), cancel);
        var random = new Random(1);
        int confirmed = 0;
        string user = "";
        for (int i = 0; i <= kills; i++)
        {
            using var process = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "LarderLane.Service"), [settings])
            {
                RedirectStandardInput = true, RedirectStandardOutput = true
            })!;
            using var client = new HttpClient { BaseAddress = new((await process.StandardOutput.ReadLineAsync(cancel))!) };
            user = (await Post("/User/myid"))["data"]!.ToString();
            // the last one may have been on its way
            Assert.InRange((int?)(await Post("/Appdata/getScore"))["data"] ?? 0, confirmed, confirmed + 1);
            if (i < kills) _ = Task.Delay(random.Next(5, 100), cancel).ContinueWith(_ => process.Kill(), cancel);
            else process.StandardInput.Close();
            try
            {
                while (true) confirmed = Status(await Post("/Appdata/setRankList", confirmed + 1)) == 1 ? confirmed + 1 : confirmed;
            }
            catch (HttpRequestException) { }
            await process.WaitForExitAsync(cancel);

            async Task<JsonObject> Post(string path, int score = 0)
            {
                using var form = new StringContent(Form([.. Proof(user, "a"), ("rank_tag", "9"), ("rank_type", "week"), ("date", "1"), ("score", $"{score}")]));
                using var answer = await client.PostAsync(path, form, cancel);
                return (JsonObject)JsonNode.Parse(await answer.Content.ReadAsStringAsync(cancel))!;
            }
        }
        Assert.True(confirmed > 0);
    }

    /// <summary>The example beside the program holds; each row puts a slip into it, the last one none, but there the port is taken.</summary>
    [Theory]
    [InlineData("AppId", "AppID", "'AppID'")]
    [InlineData("ladles\",", "ladles\"", "accounts.json")]
    [InlineData("service.json", "none.json", "none.json")]
    [InlineData("accounts.db", "accounts.db", "Port")]
    public async Task An_operator_reads_what_is_wrong(string right, string wrong, string told)
    {
        var cancel = TestContext.Current.CancellationToken;
        using var taken = new TcpListener(IPAddress.Loopback, 0);
        taken.Start();
        string settings = Path.Combine(_folder, "accounts.json"), example = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "accounts.json"));
        File.WriteAllText(settings, example.Replace("8450", $"{((IPEndPoint)taken.LocalEndpoint).Port}").Replace(right, wrong));
        using var process = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "LarderLane.Service"), [settings])
        {
            RedirectStandardError = true, WorkingDirectory = Path.GetDirectoryName(Resources.AssetsFolder)
        })!;
        string said = await process.StandardError.ReadToEndAsync(cancel);
        await process.WaitForExitAsync(cancel);
        Assert.Equal(1, process.ExitCode);
        Assert.Contains(told, Assert.Single(said.TrimEnd().Split('\n')));
    }

    /// <summary>Games with another word are refused. The operator hears of it once, unless others prove that his word is right.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void An_operator_hears_that_the_games_have_other_words(bool areOthersRight, int told)
    {
        var said = new List<string>();
        string anna = Login("anna's"), ben = Login("ben's");
        _service.Dispose();
        _service = new(Options() with { TokenWord = "forks", Warn = said.Add });
        Assert.Equal(0, Status(As(anna, "nobody's", "/Appdata/getScore")));
        Assert.Empty(said);
        if (areOthersRight)
        {
            string token = Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(ben + "forksappben's0")));
            Ask("/Appdata/hgetall", ("user_id", ben), ("uuid", "ben's"), ("stamp", "0"), ("token", token), ("rk", "Tag"));
        }
        for (int i = 0; i < 3; i++) Assert.Equal(0, Status(As(anna, "anna's", "/Appdata/hgetall", ("rk", "Tag"))));
        Assert.Equal(told, said.Count);
    }

    [Fact]
    public void Damage_costs_few_their_results_and_gives_nobody_the_account_of_another()
    {
        const int players = 200;
        string file = Path.Combine(_folder, "accounts.db");
        var all = Enumerable.Range(0, players).Select(i => (Device: $"device {i}", User: Login($"device {i}"))).ToList();
        (string, string)[] board = [("rank_tag", "1"), ("rank_type", "week"), ("date", "202511")];
        foreach (var (device, user) in all)
        {
            As(user, device, "/Appdata/hcommit", ("rk", "PlayerRecord"), ("json", """{"playerName":"Anna","country":"PT"}"""));
            As(user, device, "/Appdata/setRankList", [.. board, ("score", user)]);
        }
        _service.Dispose();
        byte[] whole = File.ReadAllBytes(file);
        for (int page = 4096; page < whole.Length; page += 4096)
        {
            byte[] damaged = [.. whole];
            damaged[page + 8] ^= 8;                             // it says where the first row of the page lies
            AssertMostAreThere(damaged);
        }
        AssertMostAreThere([.. whole[..4096], .. new byte[4096], .. whole[8192..]]);        // the list of all accounts
        AssertMostAreThere(whole[..^8192]);

        void AssertMostAreThere(byte[] damaged)
        {
            File.WriteAllBytes(file, damaged);
            File.WriteAllText(file + ".new", "what an earlier start had saved when it was stopped");
            _service = new(Options());
            Assert.InRange(all.Count(player => Status(As(player.User, player.Device, "/Appdata/getScore", board)) == 1), players / 2, players);
            Assert.DoesNotContain(Login("new"), all.Select(static player => player.User));
            Assert.Equal(1, Status(As(Login("new"), "new", "/Appdata/getRankList", [.. board, ("order", "1")])));
            _service.Dispose();
        }
    }

    [Fact]
    public void Damaged_data_is_kept_aside()
    {
        _service.Dispose();
        File.WriteAllText(Path.Combine(_folder, "accounts.db"), "no database, whatever its name may say about it");
        _service = new(Options());
        Assert.True(Login("a").Length >= 6);
        Assert.True(File.Exists(Path.Combine(_folder, "accounts.db.damaged")));
    }
}
