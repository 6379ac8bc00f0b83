using System.Diagnostics;

namespace LarderLane.Bots;

/// <summary>
/// How long people of each skill run in each city, where their runs end, and what they bring home. A game fills a process, so several
/// play side by side.
/// </summary>
static class People
{
    const int Deadliest = 2;
    const float WorthALook = 2;

    /// <summary>What ends fewer runs than this on the average says nothing: chance would decide.</summary>
    const float Enough = 2;

    public static async Task Report(int runs, int sideBySide, int firstSeed)
    {
        var outcomes = new Outcome[Skill.All.Length * Atlas.Scenes.Count()];
        await Parallel.ForAsync(0, outcomes.Length, new ParallelOptions { MaxDegreeOfParallelism = sideBySide }, async (i, stop) =>
        {
            string skill = Skill.All[i % Skill.All.Length].Name, city = Atlas.Scenes.ElementAt(i / Skill.All.Length);
            using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["people", skill, city, $"{runs}", $"{firstSeed + i}"]) { RedirectStandardOutput = true })!;
            outcomes[i] = Outcome.Read(await game.StandardOutput.ReadToEndAsync(stop));
        });

        Console.WriteLine("| from | who | seconds (quarters) | power-ups a minute | runs without | coins a minute | ends most runs, times the average |");
        Console.WriteLine("|---|---|---|---|---|---|---|");
        foreach (var outcome in outcomes)
        {
            var lengths = outcome.Lengths.Order().ToList();
            var finds = outcome.Finds;
            var worst = Dangers(outcomes.Where(other => other.Skill == outcome.Skill)).Where(piece => piece.Name.StartsWith(outcome.City + ":")).Take(Deadliest);
            Console.WriteLine($"| {outcome.City} | {outcome.Skill} | **{lengths[runs / 2]:f0}** ({lengths[runs / 4]:f0} to {lengths[runs * 3 / 4]:f0}) "
                + $"| {finds.PerMinute(finds.PowerUps)} | {100f * outcome.WithoutPowerUp / runs:f0} % | {finds.PerMinute(finds.Coins)} "
                + $"| {string.Join(", ", worst.Select(static piece => $"{piece.Name.Split(": ")[1]} {piece.Danger:f1}"))} |");
        }
        Console.WriteLine("\nWhere people of all skills end more often than elsewhere:");
        foreach (var (name, danger, places) in Dangers(outcomes).TakeWhile(static piece => piece.Danger > WorthALook))
            Console.WriteLine($"{danger:f1} {name}, at {string.Join(' ', places.Order())}");
        foreach (var skill in outcomes.GroupBy(static outcome => outcome.Skill))
            Console.WriteLine($"{skill.Key}, a minute: {string.Join("; ", skill.Select(static outcome => $"{outcome.City} {outcome.Finds}"))}");
    }

    /// <summary>How many times the average a piece ends runs, and where on it. Each skill counts by its own average.</summary>
    static List<(string Name, float Danger, List<int> Places)> Dangers(IEnumerable<Outcome> outcomes)
    {
        var expected = new Dictionary<string, float>();
        var deaths = new Dictionary<string, List<int>>();
        foreach (var skill in outcomes.GroupBy(static outcome => outcome.Skill))
        {
            float usual = skill.Sum(static outcome => outcome.Deaths.Values.Sum(static places => places.Count)) / (float)skill.Sum(static outcome => outcome.Visits.Values.Sum());
            foreach (var outcome in skill)
            {
                foreach (var (name, count) in outcome.Visits)
                    expected[name] = expected.GetValueOrDefault(name) + usual * count;
                foreach (var (name, places) in outcome.Deaths) deaths[name] = [.. deaths.GetValueOrDefault(name, []), .. places];
            }
        }
        return [.. deaths.Where(piece => expected[piece.Key] >= Enough)
            .Select(piece => (piece.Key, piece.Value.Count / expected[piece.Key], piece.Value)).OrderByDescending(static piece => piece.Item2)];
    }
}
