using System.Diagnostics;
using LarderLane.Bots;

// Lets the bot play: dotnet run -c Release --project tests/Bot [minutes of game time] [first seed] [seeds] [powers | a city such as West]
// How far people get, as a table: dotnet run -c Release --project tests/Bot -- people [runs of each skill in each city] [games side by side] [first seed]
if (args is ["people", var skill, var home, var count, var number])
{
    Console.Write(Outcome.Of(Array.Find(Skill.All, who => who.Name == skill)!, home, int.Parse(count), int.Parse(number)).Write());
    return 0;
}
if (args is ["people", .. var numbers])
{
    int Number(int place, int usual) => numbers.Length > place ? int.Parse(numbers[place]) : usual;
    await People.Report(Number(0, 100), Number(1, 4), Number(2, 1));
    return 0;
}
float minutes = args.Length > 0 ? float.Parse(args[0]) : 60;
int first = args.Length > 1 ? int.Parse(args[1]) : 1, seeds = args.Length > 2 ? int.Parse(args[2]) : 6;
bool good = true;
for (int seed = first; seed < first + seeds; seed++)
{
    var watch = Stopwatch.StartNew();
    using var trial = new Trial(seed) { HasPowerUps = args is [_, _, _, "powers"], City = args is [_, _, _, not "powers" and var city] ? city : "" };
    trial.Run(minutes * 60 / seeds);
    Console.WriteLine($"seed {seed}: {trial.Summary}  ({watch.Elapsed.TotalSeconds:f0} s)");
    foreach (string fault in trial.Faults.Take(10)) Console.WriteLine("  " + fault);
    good &= trial.Faults.Count == 0;
}
return good ? 0 : 1;
