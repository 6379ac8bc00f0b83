using System.Diagnostics;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using LarderLane.Service;

namespace LarderLane.Bench;

/// <summary>How long the account service takes with many players in one ranking: Bench accounts.</summary>
static class AccountLoad
{
    const int Players = 10_000, Requests = 300;
    const string Word = "bench";

    public static async Task Measure()
    {
        string folder = Directory.CreateTempSubdirectory("larder-lane-bench-").FullName;
        var options = new ServiceOptions { DataFile = Path.Combine(folder, "accounts.db"), AppId = "", TokenWord = Word, EnvelopeSecret = Word };
        string board = "";
        using (var service = new AccountService(options))
        {
            var random = new Random(1);
            for (int i = 1; i <= Players; i++)
            {
                service.Answer("/User/myid", Fields.OfForm("uuid=" + i));
                string record = Uri.EscapeDataString($$"""{"playerName":"Player {{i}}","country":"PT","playerLvl":"12","characterindex":"1","picturlurl":"","language":"4"}""");
                service.Answer("/Appdata/hcommit", Fields.OfForm($"{Proof(i)}&rk=PlayerRecord&json={record}"));
                service.Answer("/Appdata/setRankList", Fields.OfForm($"{Proof(i)}&rank_tag=1&rank_type=week&date=1&score={random.Next(1, 500_000)}"));
            }
            board = "&rank_tag=1&rank_type=week&date=1&order=1";
        }
        using (var server = new AccountServer(options))
        using (var client = new HttpClient { BaseAddress = new(server.Address) })
        {
            await Annoy(server.Address);
            foreach (int silent in (int[])[0, 300, 1000]) await Crowd(client, server.Address, silent);
            foreach (string command in (string[])["getRankList", "getLevel", "setRankList"])
            {
                var times = new double[Requests];
                for (int i = -20; i < Requests; i++)
                {
                    long begin = Stopwatch.GetTimestamp();
                    using var form = new StringContent(Proof(i + 21) + board + "&score=" + (i + 20) * 1000);
                    using var answer = await client.PostAsync("/Appdata/" + command, form);
                    string text = await answer.Content.ReadAsStringAsync();
                    if (!text.Contains("\"status\":1")) throw new InvalidOperationException(text);
                    if (i >= 0) times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
                }
                Array.Sort(times);
                Console.WriteLine($"{command} among {Players} players: {times[Requests / 2]:0.0} ms, {times[Requests * 95 / 100]:0.0} ms for one in twenty");
            }
        }
        Directory.Delete(folder, true);
    }

    /// <summary>A thousand ask for the ranking in the same moment, beside others who have come in and say nothing.</summary>
    static async Task Crowd(HttpClient client, string address, int silent)
    {
        const int asking = 1000;
        var guests = Enumerable.Range(0, silent).Select(static _ => new TcpClient()).ToList();
        foreach (var guest in guests) await guest.ConnectAsync("127.0.0.1", new Uri(address).Port);
        long begin = Stopwatch.GetTimestamp();
        await client.GetStringAsync("/api/index/gettime");
        double first = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        begin = Stopwatch.GetTimestamp();
        int refused = 0;
        double[] times = await Task.WhenAll(Enumerable.Range(1, asking).Select(async i =>
        {
            try
            {
                using var form = new StringContent(Proof(i) + "&rank_tag=1&rank_type=week&date=1&order=1");
                using var answer = await client.PostAsync("/Appdata/getRankList", form);
                if (!(await answer.Content.ReadAsStringAsync()).Contains("\"status\":1")) Interlocked.Increment(ref refused);
            }
            catch (HttpRequestException) { Interlocked.Increment(ref refused); }
            return Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }));
        guests.ForEach(static guest => guest.Dispose());
        Array.Sort(times);
        Console.WriteLine($"beside {silent} who say nothing: one answer {first:0.0} ms; of {asking} at once {refused} refused, half after {times[asking / 2]:0} ms, all after {times[^1]:0} ms");
    }

    /// <summary>Noise, cut off anywhere: whoever sends it gets no answer, and the others theirs.</summary>
    static async Task Annoy(string address)
    {
        const int requests = 10_000;
        var random = new Random(1);
        string[] starts = ["", "GET ", "POST /Appdata/hcommit HTTP/1.1\r\nContent-Length: 40\r\n\r\n", "POST / HTTP/1.1\r\nContent-Length: -5\r\n\r\n", "\r\n\r\n"];
        long begin = Stopwatch.GetTimestamp();
        for (int i = 0; i < requests; i++)
        {
            byte[] noise = new byte[random.Next(200)];
            random.NextBytes(noise);
            using var guest = new TcpClient();
            await guest.ConnectAsync("127.0.0.1", new Uri(address).Port);
            await guest.GetStream().WriteAsync((byte[])[.. Encoding.ASCII.GetBytes(starts[i % starts.Length]), .. noise]);
        }
        Console.WriteLine($"{requests} malformed requests in {Stopwatch.GetElapsedTime(begin).TotalSeconds:0.0} s; the answers after them:");
    }

    static string Proof(int player)
    {
        string user = $"{100000 + player}";
        return $"user_id={user}&uuid={player}&stamp=0&token={Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(user + Word + player + "0")))}";
    }
}
