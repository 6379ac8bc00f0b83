using System.Text.Json.Nodes;

namespace LarderLane.Service;

/// <summary>
/// Runners who keep the week's rankings company, so that everybody has somebody to catch up with. Each week others come, but who runs
/// well does so every week. Only their scores are stored; no device speaks for them, and no prize is sent to them.
/// </summary>
sealed class Rivals
{
    public const long FirstId = 1_000_000_000;
    const int EachWeek = 150, HighestLevel = 100, Characters = 3;

    /// <summary>Points that a run brings for each of the runner's levels: the poorest and the best.</summary>
    const double LeastPoints = 230, MostPoints = 4000;

    /// <summary>How far luck moves somebody between the worst and the best.</summary>
    const double Luck = 0.15;

    static readonly string[] tags = ["1", "2"];

    readonly record struct Runner(string Name, string Country, double Skill);

    readonly Database _data;
    readonly Func<long> _now;
    readonly Pictures _pictures;
    readonly Runner[] _all;
    readonly string[] _portraits;
    readonly HashSet<string> _joined = [];

    public Rivals(Database data, Seed seed, Pictures portraits, Func<long> now)
    {
        (_data, _now, _pictures) = (data, now, portraits);
        _portraits = [.. portraits.Names];
        new Random(_portraits.Length).Shuffle(_portraits);              // neighbours in a ranking rarely look alike
        var people = seed.Rivals.ToArray();
        new Random(people.Length).Shuffle(people);
        _all = [.. people.Select((person, i) => new Runner(person.Name, person.Country, (i + 0.5) / people.Length))];
    }

    /// <summary>Puts them into the running week's ranking unless they are there.</summary>
    public void Join(string board, string week)
    {
        string? tag = Array.Find(tags, tag => board == $"{tag}|week|{week}");
        if (tag == null || !_joined.Add(board) || _data.Number("SELECT 1 FROM scores WHERE board = @0 AND user >= @1 LIMIT 1", board, FirstId) != null) return;
        var form = new Random(int.Parse(week));
        long[] scores = [.. _all.Select(runner => Score(runner, form))];        // whoever stands in both rankings has run once
        int[] runners = [.. Enumerable.Range(0, _all.Length)];
        new Random(int.Parse(week + tag)).Shuffle(runners);
        _data.Whole(() =>
        {
            foreach (int i in runners.Take(EachWeek))
                _data.Run("INSERT INTO scores(board, user, score, at) VALUES(@0, @1, @2, @3)", board, FirstId + i, scores[i], _now());
            return true;
        });
    }

    static long Score(Runner runner, Random random)
    {
        double form = runner.Skill + (random.NextDouble() * 2 - 1) * Luck;
        return (long)(Level(runner) * LeastPoints * Math.Pow(MostPoints / LeastPoints, form));
    }

    static int Level(Runner runner) => (int)Math.Pow(HighestLevel, runner.Skill);

    /// <summary>The public record of one of them; none for players.</summary>
    public JsonObject? Record(long user)
    {
        if (user < FirstId || user - FirstId >= _all.Length) return null;
        int number = (int)(user - FirstId);
        var runner = _all[number];
        return new()
        {
            ["playerName"] = runner.Name, ["country"] = runner.Country, ["playerLvl"] = $"{Level(runner)}", ["characterindex"] = $"{number % Characters}",
            ["picturlurl"] = _portraits.Length > 0 ? _pictures.AddressOf(_portraits[number % _portraits.Length]) : "",
        };
    }
}
