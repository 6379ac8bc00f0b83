using LarderLane.Bench;
using LarderLane.Gallery;

// Saves pictures of the game's scenery, characters and effects: Gallery FOLDER [NAME…] [--size 540x960] [--plain]
string folder = args.FirstOrDefault(static a => !a.StartsWith('-')) ?? "pictures";
string[] wanted = [.. args.Where(static a => !a.StartsWith('-')).Skip(1)];
Directory.CreateDirectory(folder);
using var window = Window.Open("Gallery", 540, 960, out string? problem);
if (window == null)
{
    Console.Error.WriteLine(problem);
    return 1;
}
foreach (var (name, set) in Sets.All)
{
    if (wanted.Length > 0 && !wanted.Contains(name)) continue;
    using var world = new World(new() { HasWindow = true });
    Drawing.Shadows = !args.Contains("--plain");
    set();
    for (int i = 0; i < 45; i++) world.Step(1 / 60f);
    window.Feed();
    window.SaveNext(Path.Combine(folder, name + ".png"));
    window.Show();
    Console.WriteLine($"{name}: {Drawing.Counts.Calls} calls, {Drawing.Counts.Pieces} pieces");
}
return 0;
