using LarderLane.Gallery;

// Saves pictures of scenery, characters, effects and the interface: Gallery FOLDER [NAME…] [--size 540x960] [--plain]
string folder = "pictures";
int width = 540, height = 960;
bool shadows = true;
var names = new List<string>();
for (int i = 0; i < args.Length; i++)
{
    if (args[i] == "--plain") shadows = false;
    else if (args[i] == "--size" && i + 1 < args.Length && args[++i].Split('x') is [var w, var h]) (width, height) = (int.Parse(w), int.Parse(h));
    else names.Add(args[i]);
}
if (names.Count > 0)
{
    folder = names[0];
    names.RemoveAt(0);
}
Directory.CreateDirectory(folder);
using var window = Window.Open("Gallery", width, height, out string? problem);
if (window == null)
{
    Console.Error.WriteLine(problem);
    return 1;
}
foreach (var (name, set) in Sets.All.Concat(InterfaceSets.All))
{
    if (names.Count > 0 && !names.Contains(name)) continue;
    using var world = new World(new() { HasWindow = true });
    Drawing.Shadows = shadows;
    window.Feed();
    set();
    for (int i = 0; i < 45; i++)
    {
        world.Step(1 / 60f);
        if (i > 20) window.Show();      // what is painted for its final size comes with the first pictures
    }
    window.SaveNext(Path.Combine(folder, name + ".png"));
    window.Show();
    Console.WriteLine($"{name}: {Drawing.Counts.Calls} calls, {Drawing.Counts.Pieces} pieces");
    Drawing.Close();
}
return 0;
